using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>
/// The rod in the player's hand, as the fishing screen shows it: it goes from the calm hold to the raised one of a fight and
/// bends towards what pulls. Its places are those of a camera at (0, 1.5, 1.5) that looks out over the water.
/// </summary>
public sealed class HeldRod : Component
{
    static readonly Vector3 CalmButt = new(-0.34f, 0.60f, 0.06f), CalmWay = new(0.20f, 0.22f, -1);
    static readonly Vector3 FightButt = new(-0.30f, 0.56f, 0.10f), FightWay = new(0.10f, 0.86f, -0.62f);

    /// <summary>So near to the eye and in the sun, white grips and reels would have no shape.</summary>
    static readonly Color Shade = Color.Hex("C8C8CC");

    readonly Spine spine = new() { End = RodModel.Length };
    readonly Vector3[] lineWay = new Vector3[RodModel.LineWay.Length];
    ModelRenderer rod = null!;
    LineRenderer3D line = null!;

    /// <summary>The model's name, "ROD_101".</summary>
    public string Rod { get => rod.Model; set => rod.Model = value; }

    /// <summary>Where the line leaves the rod, in the world.</summary>
    public Vector3 Tip => Vector3.Transform(spine.At(RodModel.Tip.X), Object.World);

    public override void Created()
    {
        rod = Object.Get<ModelRenderer>() ?? Object.Add<ModelRenderer>();
        (rod.Spine, rod.Tint) = (spine, Shade);
        if (Object.Find("hand") is null)
            new SceneObject("hand", Object).Add<ModelRenderer>().Model = "HAND";
        line = Object.Get<LineRenderer3D>() ?? Object.Add<LineRenderer3D>();
        Hold(0, 0.16f, new(0, -1.2f, -8));
    }

    /// <summary>Raised runs from 0, waiting, to 1, fighting; load from about 0.1 at rest to 1 in a hard fight.</summary>
    public void Hold(float raised, float load, Vector3 pulledTo) => Hold(raised, load, pulledTo, Quaternion.Identity);

    /// <summary>The same, turned about the hand.</summary>
    public void Hold(float raised, float load, Vector3 pulledTo, Quaternion turn)
    {
        var way = Vector3.Normalize(Vector3.Lerp(CalmWay, FightWay, raised));
        // the reel looks up and at the player
        var up = Vector3.UnitY * 0.6f + Vector3.UnitZ;
        up = Vector3.Normalize(up - way * Vector3.Dot(up, way));
        var side = Vector3.Cross(way, up);
        Object.LocalPosition = Vector3.Lerp(CalmButt, FightButt, raised);
        Object.LocalRotation = turn * Quaternion.CreateFromRotationMatrix(new(
            way.X, way.Y, way.Z, 0, up.X, up.Y, up.Z, 0, side.X, side.Y, side.Z, 0, 0, 0, 0, 1));
        Matrix4x4.Invert(Object.World, out var inwards);
        spine.Bend(Vector3.Transform(pulledTo, inwards), load * 1.12f);
        for (var i = 0; i < lineWay.Length; i++)
            lineWay[i] = Vector3.Transform(spine.At(RodModel.LineWay[i]), Object.World);
        line.SetPoints(lineWay, 2 * lineWay.Length);
    }

    /// <summary>Turns the reel's handle and the wound line, in degrees.</summary>
    public void TurnReel(float handle, float spool)
    {
        rod.Pose.Turn("handle", Turn(handle));
        rod.Pose.Turn("spool", Turn(spool));
    }

    static Quaternion Turn(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, degrees * MathF.PI / 180);
}
