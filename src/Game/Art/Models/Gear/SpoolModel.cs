/*
 * Builds a spool of line as two parts, the plates and the wound line, since they differ in gloss
 * and sheen. Plate and Wind model around the y axis, with Half as the place where the plates begin
 * and the winding ends. Turned then gives both meshes the same rotation, without which they would
 * come apart.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Builds spools of line, turned so that both the face and the wound line show.</summary>
static class SpoolModel
{
    const float Half = 0.24f, Radius = 0.5f;

    public static Model Build(SpoolShape shape)
    {
        var (plates, line) = (new MeshData(), new MeshData());
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            Plate(plates, shape, side);
        Wind(line, shape);
        return new(
            new ModelPart("spool", Turned(plates), new() { Gloss = 0.9f }),
            new ModelPart("line", Turned(line), new() { Gloss = 0.7f, Sheen = shape.Sheen }));
    }

    static MeshData Turned(MeshData mesh)
    {
        var turned = new MeshData();
        // Applied from left to right: the axis is laid towards the viewer, swung sideways, then
        // tilted. Another order gives another view.
        turned.Append(mesh, Matrix4x4.CreateRotationX(-MathF.PI / 2) * Matrix4x4.CreateRotationY(0.72f) * Matrix4x4.CreateRotationX(-0.30f));
        return turned;
    }

    static void Plate(MeshData mesh, SpoolShape shape, float side)
    {
        // The cosine closes after one round because Notches is a whole number; the rim swings by
        // 4.5 percent, from 0.4775 to 0.5225.
        float Rim(float around) => Radius * (1 + (shape.Notches == 0 ? 0 : 0.045f * MathF.Cos(around * MathF.Tau * shape.Notches)));
        ReadOnlySpan<(float Out, float High)> profile = [(0, 0), (0.94f, 0), (1, 0.25f), (1, 0.75f), (0.94f, 1), (0.80f, 1), (0.77f, 0.72f), (0, 0.72f)];
        const int sides = 72;
        var points = new Vector3[profile.Length * (sides + 1)];
        for (var at = 0; at < points.Length; at++)
        {
            // Rows hold 73 points for 72 sides. The second remainder sends the last column back to
            // 0, so the seam closes exactly.
            var around = at % (sides + 1) % sides / (float)sides;
            var (out_, high) = profile[at / (sides + 1)];
            var (sin, cos) = MathF.SinCos(around * MathF.Tau);
            // For the other plate both y and z change sign; one flip alone would turn its surface
            // inside out.
            points[at] = new(cos * out_ * Rim(around), side * (Half + high * 0.09f), -side * sin * out_ * Rim(around));
        }
        mesh.Grid(sides, profile.Length - 1, points, vertex => vertex with
        {
            Color = vertex.Uv.Y > 0.80f ? shape.Face : shape.Plate,
        });
        // The recessed face lies at 0.0648 above Half, so the ornament at 0.068 just clears it.
        var face = side * (Half + 0.068f);
        if (shape.Star > 0)
            mesh.Grid(shape.Star * 2, 1, (u, v) =>
            {
                // Rounding restores the whole corner number that the parity test needs. Star 5
                // gives ten corners, 36 degrees apart, in turn 0.34 and 0.19 from the centre.
                var corner = (int)MathF.Round(u * shape.Star * 2);
                var (sin, cos) = MathF.SinCos(corner * MathF.PI / shape.Star);
                var reach = v * (corner % 2 == 0 ? 0.34f : 0.19f);
                return new(cos * reach, face + side * 0.02f * (1 - v), sin * reach);
            }, MeshTools.Plain(shape.Mark, shape.Glow * 0.5f));
        else
            mesh.Ring(new(0, face, 0), Vector3.UnitY, 0.25f, 0.022f, MeshTools.Plain(shape.Mark), 36);
        mesh.Ball(new(0, face, 0), new(0.10f, 0.035f, 0.10f), 18, 8, MeshTools.Plain(Color.Hex("2A2A3A")));
    }

    /// <summary>Turns of line lie side by side, and a loose end hangs out.</summary>
    static void Wind(MeshData mesh, SpoolShape shape)
    {
        // Thicker line makes fewer turns: Thick 1 gives 20, 1.5 gives 13. Thick must be above 0.
        var turns = (int)(20 / shape.Thick);
        mesh.Grid(48, turns * 6, (u, v) =>
        {
            // Adding u moves the ridge on by one turn per round, so the line climbs as a helix and
            // joins up at the seam.
            var turn = (v * turns + u) % 1;
            var radius = 0.37f + 0.020f * shape.Thick * MathF.Abs(MathF.Sin(turn * MathF.PI)) + 0.02f * MathF.Sin(v * MathF.PI);
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            return new(cos * radius, float.Lerp(-Half, Half, v), -sin * radius);
        }, vertex => vertex with { Color = Strand(shape, vertex.Uv.X * 12 + vertex.Uv.Y * turns * 3), Glow = shape.Glow });
        // The loose end starts about 0.40 from the axis, within the surface of the winding, so it
        // seems to come out of it.
        var end = MeshTools.Curve([new(0.10f, -0.05f, 0.385f), new(0.36f, 0.02f, 0.40f), new(0.58f, 0.10f, 0.34f), new(0.66f, 0.02f, 0.52f), new(0.80f, 0.10f, 0.46f)], 8);
        mesh.Tube(end, _ => 0.011f * shape.Thick, 6, vertex => vertex with { Color = Strand(shape, vertex.Uv.Y * 22), Glow = shape.Glow });
    }

    /// <summary>
    /// The phase swings back and forth with period 2: Second at 0, Line at 1. The winding's 12 is
    /// even, so its colours meet at the seam.
    /// </summary>
    static Color Strand(SpoolShape shape, float phase) => Color.Mix(shape.Line, shape.Second, Noise.Step(0.35f, 0.65f, MathF.Abs(phase % 2 - 1)));
}
