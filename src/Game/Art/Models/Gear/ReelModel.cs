/*
 * Builds the reel as three parts, so that spool and handle can turn apart from the frame. Frame,
 * Spool and Handle model around the y axis at the origin, and Part then moves their meshes onto
 * the rod with one shared matrix. Half, the distance from the centre to a plate's inner side, ties
 * the three together: plates, bars, line and shaft start or end there.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>The drum reel on a rod: two rimmed plates, wound line between them, and arms with knobs.</summary>
sealed class ReelModel(RodShape shape)
{
    const float Half = 0.070f, PlateRadius = 0.090f;

    readonly Dress plate = MeshTools.Plain(shape.Plate);

    public IEnumerable<ModelPart> Build(Vector3 middle)
    {
        // built around the y axis, the handle at its foot, then laid across the rod
        var place = Matrix4x4.CreateScale(0.82f) * Matrix4x4.CreateRotationX(MathF.PI / 2) * Matrix4x4.CreateTranslation(middle);
        var gloss = new Material { Gloss = 0.9f };
        yield return Part("reel", Frame(), place, middle, gloss);
        yield return Part("spool", Spool(), place, middle, new() { Gloss = 0.35f });
        yield return Part("handle", Handle(), place, middle, gloss);
    }

    /// <summary>
    /// The matrix carries the local origin to the pivot, so a part that turns about its pivot stays
    /// on the reel's axis.
    /// </summary>
    static ModelPart Part(string name, MeshData mesh, Matrix4x4 place, Vector3 pivot, Material material)
    {
        var placed = new MeshData();
        placed.Append(mesh, place);
        return new(name, placed, material) { Pivot = pivot, Bends = false, IsClosed = true };
    }

    MeshData Frame()
    {
        var mesh = new MeshData();
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // Sorted so that the profile below climbs in y on both sides: side -1 gives -0.086 to
            // -0.070, side 1 gives 0.070 to 0.086.
            var (inner, outer) = (side * Half, side * (Half + 0.016f));
            var (low, high) = (Math.Min(inner, outer), Math.Max(inner, outer));
            mesh.Lathe([new(0, low), new(PlateRadius - 0.006f, low), new(PlateRadius, low + 0.005f), new(PlateRadius, high - 0.005f), new(PlateRadius - 0.006f, high), new(0, high)], 28, plate);
            Face(mesh, side);
        }
        for (var bar = 0; bar < 3; bar++)
        {
            // The bars stand at 0.080 from the axis, within the plates' 0.090 and clear of the
            // wound line, which stays below 0.068.
            var (sin, cos) = MathF.SinCos(bar * MathF.Tau / 3 + 0.5f);
            mesh.Tube(new Vector3(cos * 0.080f, -Half, sin * 0.080f), new Vector3(cos * 0.080f, Half, sin * 0.080f), 0.006f, 8, MeshTools.Plain(shape.Metal));
        }
        mesh.Box(new(0, 0, 0.083f), new(0.10f, 0.040f, 0.018f), MeshTools.Plain(shape.Metal));
        return mesh;
    }

    /// <summary>A painted disc, a ring of studs in the ornament's colour, and a boss in the middle.</summary>
    void Face(MeshData mesh, float side)
    {
        // The disc lies 0.002 above the plate, and its edge dips 0.002 into it, so no gap shows.
        // Its points, too, are listed with rising y for either side.
        var at = side * (Half + 0.018f);
        mesh.Lathe(side > 0 ? [new(0.070f, at - 0.004f), new(0.066f, at), new(0, at)] : [new(0, at), new(0.066f, at), new(0.070f, at + 0.004f)], 28, MeshTools.Plain(shape.Face));
        for (var stud = 0; stud < 10; stud++)
        {
            var (sin, cos) = MathF.SinCos(stud * MathF.Tau / 10);
            mesh.Ball(new(cos * 0.053f, at, sin * 0.053f), new(0.0095f, 0.005f, 0.0095f), 8, 4, MeshTools.Plain(shape.Inlay, shape.GuideGlow * 0.6f));
        }
        mesh.Ball(new(0, at, 0), new(0.034f, 0.014f, 0.034f), 16, 6, MeshTools.Plain(shape.Inlay, shape.GuideGlow * 0.3f));
        mesh.Ring(new(0, at, 0), Vector3.UnitY, 0.036f, 0.0045f, MeshTools.Plain(shape.Metal), 20);
    }

    MeshData Spool()
    {
        var mesh = new MeshData();
        var dark = Color.Mix(shape.Line, Color.Hex("6A4A30"), 0.35f);
        var profile = new Vector2[41];
        // Odd points stand 0.0022 higher, which makes the ridges of the line, and the sine swells
        // the middle by 0.005.
        for (var at = 0; at < profile.Length; at++)
            profile[at] = new(0.060f + 0.0022f * (at % 2) + 0.005f * MathF.Sin(at * MathF.PI / 40), float.Lerp(-Half, Half, at / 40f));
        // The 40 belongs to the 41 points of the profile: even rows, the grooves, turn dark and
        // the ridges keep the line's colour. Change both together.
        return mesh.Lathe(profile, 22, vertex => vertex with { Color = MathF.Round(vertex.Uv.Y * 40) % 2 == 0 ? dark : shape.Line });
    }

    MeshData Handle()
    {
        var mesh = new MeshData();
        var metal = MeshTools.Plain(shape.Metal);
        // Negative y is the side that ends up towards the viewer. The arms lie at -0.122 and the
        // shaft runs on to -0.130, past their joint.
        var out_ = -(Half + 0.052f);
        mesh.Tube(new Vector3(0, -Half, 0), new Vector3(0, out_ - 0.008f, 0), 0.012f, 12, metal);
        // Arms are spread evenly: two knobs stand opposite each other, and with 0 the bare shaft
        // remains.
        for (var knob = 0; knob < shape.Knobs; knob++)
        {
            var (sin, cos) = MathF.SinCos(knob * MathF.Tau / shape.Knobs + 0.6f);
            var end = new Vector3(cos * 0.074f, out_, sin * 0.074f);
            mesh.Tube(new Vector3(0, out_, 0), end, 0.0085f, 10, metal);
            mesh.Tube(end, end - Vector3.UnitY * 0.022f, 0.007f, 8, metal);
            mesh.Ball(end - Vector3.UnitY * 0.042f, new(0.023f, 0.030f, 0.023f), 16, 10, MeshTools.Plain(shape.Knob));
        }
        return mesh;
    }
}
