/*
 * Build makes a short-lived RodModel whose Handle, Butt and Blank add their shapes to two shared
 * meshes, grip and blank, and then joins these with the parts of ReelModel. The guides, their
 * bindings and the tip ring go into the blank's mesh and so belong to the part that bends.
 * Positions are x values on the straight rod. LineWay uses the same Radius, GuideRadius and Guides
 * as the rings do, which keeps the line in their middle when a size changes.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>
/// Builds rods: straight along x with the butt at 0, guides and reel on the upper side, the reel's handle towards the viewer.
/// The blank bends with the model's spine; "handle" and "spool" turn about the reel's axis.
/// </summary>
public sealed class RodModel
{
    public const float Length = 2.15f;

    /// <summary>
    /// The blank starts at 0.54, just inside the front grip that ends at 0.545, and the last metal
    /// band hides the joint.
    /// </summary>
    const float BlankFrom = 0.54f, GripRadius = 0.030f;
    /// <summary>
    /// The gaps shrink from 0.26 to 0.12 towards the tip. Values must not lie below BlankFrom,
    /// where Radius would take a power of a negative number and give NaN. LineWay's initialiser
    /// reads this array, and static initialisers run in the order of the text, so it has to stay
    /// above it.
    /// </summary>
    static readonly float[] Guides = [0.72f, 0.98f, 1.21f, 1.42f, 1.61f, 1.78f, 1.93f, 2.05f];

    readonly RodShape shape;
    readonly MeshData grip = new(), blank = new();
    readonly Dress metal;

    RodModel(RodShape shape)
    {
        this.shape = shape;
        metal = MeshTools.Plain(shape.Metal);
    }

    public static Model Build(RodShape shape)
    {
        var rod = new RodModel(shape);
        rod.Handle();
        rod.Butt();
        rod.Blank();
        var reel = new ReelModel(shape).Build(new Vector3(0.355f, 0.090f, 0));
        // The fin is a flat sheet, so a grip that carries it is not a closed body.
        return new([
            new ModelPart("grip", rod.grip, new() { Gloss = 0.25f }) { IsClosed = shape.Butt != RodButt.Fin },
            new ModelPart("blank", rod.blank, new() { Gloss = 1, Sheen = shape.Sheen }) { IsClosed = true },
            .. reel,
        ]);
    }

    /// <summary>The place of the drawn line's first point on the straight rod.</summary>
    public static Vector3 Tip => new(Length, 0.012f, 0);

    /// <summary>The way of the line on the straight rod: off the reel, through the guides, to the tip.</summary>
    public static Vector3[] LineWay { get; } = [new(0.36f, 0.165f, 0), .. Guides.Select((at, number) => new Vector3(at, Radius(at) + 1.2f * GuideRadius(number), 0)), Tip];

    /// <summary>
    /// From 0.027 at the first guide down to 0.013 at the eighth; a number of 14 or more would turn
    /// it negative.
    /// </summary>
    static float GuideRadius(int number) => 0.027f - 0.0020f * number;

    /// <summary>About 1.7 times as thick as a real one: thinner rods vanish.</summary>
    static float Radius(float x) => float.Lerp(0.0195f, 0.0055f, MathF.Pow((x - BlankFrom) / (Length - BlankFrom), 0.8f));

    void Handle()
    {
        // A rib is about 0.026 long and a step about 0.005, so some five steps draw one rib; far
        // fewer would lose the ribs.
        Turned(grip, RodPaint.Grip(shape), 44, 0.025f, 0.26f, x => GripRadius * (1 + 0.10f * MathF.Sin((x - 0.02f) * 13)) * Rib(x));
        Turned(grip, RodPaint.Grip(shape), 18, 0.445f, 0.545f, x => float.Lerp(GripRadius * 1.02f, 0.021f, (x - 0.445f) / 0.1f) * Rib(x));
        // The bare metal seat between the two grips, under the reel at 0.355.
        Turned(grip, MeshTools.Plain(shape.Metal), 6, 0.26f, 0.445f, _ => 0.0215f);
        // Bands over the seams at 0.26, 0.445 and 0.545. At a band's ends the root is about 0.47,
        // so 0.034 falls to 0.016 and sinks below the seat's 0.0215, which leaves no open edge.
        // The floor of 0.2 keeps the root's argument positive.
        foreach (var at in (ReadOnlySpan<float>)[0.265f, 0.44f, 0.55f])
            Turned(grip, metal, 6, at - 0.011f, at + 0.011f, x => (at > 0.5f ? 0.025f : 0.034f) * MathF.Sqrt(Math.Max(0.2f, 1 - MathF.Pow((x - at) / 0.0125f, 2))));
    }

    float Rib(float x) => shape.Grip == RodGrip.Ribbed ? 1 + 0.06f * MathF.Sin(x * 240) : 1;

    /// <summary>
    /// Lays a tube along x. The tube asks for its radius by share of the path, and the lerp turns
    /// that back into x, so callers can write their profiles in rod positions.
    /// </summary>
    static void Turned(MeshData mesh, Dress dress, int steps, float from, float to, Func<float, float> radius, int sides = 14)
    {
        var path = Enumerable.Range(0, steps + 1).Select(step => new Vector3(float.Lerp(from, to, step / (float)steps), 0, 0)).ToArray();
        mesh.Tube(path, v => radius(float.Lerp(from, to, v)), sides, dress, capped: true);
    }

    void Blank()
    {
        // marks are painted corner by corner, a plain rod needs no more than its bend does
        var steps = shape.Surface is RodSurface.Plain or RodSurface.TwoTone or RodSurface.Wave or RodSurface.Bamboo ? 90 : 280;
        var path = Enumerable.Range(0, steps + 1).Select(step => new Vector3(float.Lerp(BlankFrom, Length, step / (float)steps), 0, 0)).ToArray();
        // Bulge gets the same share v that the paint reads as along, so bamboo's thick knots fall
        // on its dark bands.
        blank.Tube(path, v => Radius(float.Lerp(BlankFrom, Length, v)) * RodPaint.Bulge(shape.Surface, v), 10, RodPaint.Of(shape));
        foreach (var (number, at) in Guides.Index())
            Guide(at, GuideRadius(number));
        blank.Ball(new(Length, 0, 0), new(0.012f, 0.009f, 0.009f), 10, 8, MeshTools.Plain(shape.Wrap));
        blank.Ring(Tip, Vector3.UnitX, 0.010f, 0.0032f, MeshTools.Plain(shape.Guide, shape.GuideGlow), 12);
    }

    /// <summary>A ring on a foot between two bindings of thread.</summary>
    void Guide(float at, float radius)
    {
        // Heights start from the blank's surface. The ring's centre sits 1.2 radii above it, as in
        // LineWay, which leaves 0.2 radii of air below the ring for the two struts to bridge.
        var rod = Radius(at);
        var ring = MeshTools.Plain(shape.Guide, shape.GuideGlow);
        var thread = MeshTools.Plain(shape.Wrap);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            Turned(blank, thread, 2, at + side * radius * 0.9f - 0.013f, at + side * radius * 0.9f + 0.013f, _ => rod * 1.28f, sides: 8);
            blank.Tube(new Vector3(at + side * radius * 0.85f, rod, 0), new Vector3(at, rod + radius * 0.45f, 0), 0.0035f, 4, ring);
        }
        blank.Ring(new(at, rod + radius * 1.2f, 0), Vector3.Normalize(new(1, 0.18f, 0)), radius, 0.0046f, ring, 12);
    }

    void Butt()
    {
        var gem = MeshTools.Plain(shape.Gem, 0.25f);
        switch (shape.Butt)
        {
            case RodButt.Cap:
                grip.Ball(new(0.022f, 0, 0), new(0.020f, 0.033f, 0.033f), 18, 10, metal);
                break;
            case RodButt.Ball:
                grip.Ball(new(0.012f, 0, 0), new(0.034f, 0.036f, 0.036f), 18, 12, gem);
                break;
            case RodButt.Gem:
                grip.Ring(new(0.022f, 0, 0), Vector3.UnitX, 0.030f, 0.008f, metal);
                // Six sides give the stone its facets: almost a point at the back, widest in the
                // middle, and a little narrower where it enters the metal ring.
                grip.Tube([new(-0.035f, 0, 0), new(-0.012f, 0, 0), new(0.02f, 0, 0)], v => v == 0 ? 0.001f : v < 0.9f ? 0.033f : 0.026f, 6, gem);
                break;
            case RodButt.Crown:
                Points(7, 0.045f, 0.020f);
                grip.Ball(new(0.005f, 0, 0), new(0.028f, 0.026f, 0.026f), 16, 10, gem);
                break;
            case RodButt.Claw:
                Points(4, 0.062f, -0.022f);
                grip.Ball(new(-0.010f, 0, 0), new(0.026f), 16, 10, gem);
                break;
            case RodButt.Fin:
                grip.Ball(new(0.022f, 0, 0), new(0.020f, 0.033f, 0.033f), 18, 10, metal);
                grip.Grid(12, 4, (u, v) =>
                {
                    // u fans the sheet out by 0.95 radians to either side. The reach is 0.085 at
                    // the outer edges but half that in the middle, which cuts the fork of a tail.
                    var (sin, cos) = MathF.SinCos((2 * u - 1) * 0.95f);
                    var reach = 0.085f * v * (0.5f + 0.5f * MathF.Abs(2 * u - 1));
                    return new(0.018f - cos * reach, (2 * u - 1) * 0.014f + sin * reach, 0);
                }, gem);
                break;
        }
    }

    /// <summary>Spikes around the butt, leaning outwards or, with a negative lean, closing around a stone.</summary>
    void Points(int count, float length, float lean)
    {
        grip.Ring(new(0.024f, 0, 0), Vector3.UnitX, 0.031f, 0.009f, metal);
        for (var point = 0; point < count; point++)
        {
            var (sin, cos) = MathF.SinCos(point * MathF.Tau / count);
            var out_ = new Vector3(0, cos, sin);
            // Just a positive lean widens the middle point. The crown's tips end 0.050 from the
            // axis and the claw's, with -0.022, at 0.008. The radius tapers to 0.05 of 0.0095, so
            // the tip stays a little above zero.
            grip.Tube(
                [new Vector3(0.024f, 0, 0) + out_ * 0.030f, new Vector3(0.024f - length * 0.55f, 0, 0) + out_ * (0.036f + Math.Max(lean, 0) * 0.3f), new Vector3(0.024f - length, 0, 0) + out_ * (0.030f + lean)],
                v => 0.0095f * (1.05f - v), 6, metal);
        }
    }
}
