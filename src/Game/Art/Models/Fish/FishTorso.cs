/*
 * Adds skin, throat, lips and teeth to a mesh that the caller passes in. Build lays the skin grid
 * first and then takes the ring at t = 0 as the rim of the mouth. Throat, lips and teeth all start
 * from that ring, so they stay on the edge of the skin when the shape changes.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>The closed body of a fish with its open mouth: jaws, lips, throat and teeth.</summary>
sealed class FishTorso(FishShape shape, FishOutline outline, MeshData mesh)
{
    static readonly Color Throat = Color.Hex("5A1420");
    static readonly Color ThroatRim = Color.Hex("B4524E");
    static readonly Color Ivory = Color.Hex("FFF6E2");

    public void Build(int rings, int sides)
    {
        mesh.Grid(sides, rings, (u, v) => Ring(Along(v), u), OnSkin);
        // The modulo makes the last point the same as the first, so the ring closes exactly.
        var rim = Enumerable.Range(0, sides + 1).Select(at => Ring(0, at % sides / (float)sides)).ToArray();
        Mouth(rim, sides);
        if (shape.Teeth > 0)
            Bite(sides);
    }

    /// <summary>More rings where the head is: the jaws need them.</summary>
    static float Along(float v) => MathF.Pow(v, 1.25f);

    /// <summary>Once around the body, from the back over the near flank and the belly.</summary>
    Vector3 Ring(float t, float around) =>
        around <= 0.5f ? outline.Skin(t, around * 2) : outline.Skin(t, 2 - around * 2, -1);

    static Vertex OnSkin(Vertex vertex)
    {
        // Folds the ring in half: 0.25 and 0.75 both give 0.5, so the two flanks share one painted
        // side. Along must be the same as for the positions, or the paint would slide along the
        // body.
        var across = 1 - MathF.Abs(1 - 2 * vertex.Uv.X);
        return vertex with { Uv = SkinMap.Body(Along(vertex.Uv.Y), across) };
    }

    void Mouth(Vector3[] rim, int sides)
    {
        var back = new Vector3(shape.Deep * 1.7f + 0.012f, outline.Middle(0.05f), 0);
        mesh.Grid(sides, 4, (u, v) =>
        {
            // Rounding finds the rim point of this column even when u * sides falls just below a
            // whole number.
            var edge = rim[(int)MathF.Round(u * sides)];
            return Vector3.Lerp(edge, back, v) with { X = float.Lerp(edge.X, back.X, MathF.Pow(v, 0.8f)) };
        }, vertex => vertex with { Color = Color.Mix(ThroatRim, Throat, Math.Min(vertex.Uv.Y * 2.4f, 1)), Uv = SkinMap.Blank });
        var lips = Color.Mix(shape.Lips, shape.Flank, 0.45f);
        if (shape.Lip > 0)
            mesh.Tube(rim, _ => shape.Lip, 8, vertex => vertex with { Color = lips, Uv = SkinMap.Blank });
    }

    /// <summary>Cones along both jaws, the longest in front.</summary>
    void Bite(int sides)
    {
        var count = Math.Min(sides, 26);
        for (var at = 0; at < count; at++)
        {
            var around = (at + 0.5f) / count;
            var foot = Ring(0, around);
            var upper = MathF.Cos(around * MathF.Tau);
            // No teeth near the corners, where neither jaw is above the other. With 26 places,
            // this leaves out 6 and 19.
            if (MathF.Abs(upper) < 0.2f)
                continue;
            var length = shape.Teeth * (0.55f + 0.45f * MathF.Abs(upper)) * (at % 2 == 0 ? 1 : 0.62f);
            var tip = foot + new Vector3(length * 0.18f, -MathF.Sign(upper) * length, -foot.Z * 0.12f);
            mesh.Tube([foot, Vector3.Lerp(foot, tip, 0.5f), tip], v => length * 0.17f * (1 - 0.95f * v), 5,
                vertex => vertex with { Color = Ivory, Uv = SkinMap.Blank });
        }
    }
}
