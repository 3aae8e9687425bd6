/*
 * Builds the fins as thin grids and adds them to the mesh. In each grid s runs along the fin and v
 * from the root (0) to the tip (1); the outline gives the root, a form or tail curve or a cosine
 * gives the length, and a small wave keeps the sheet from being flat. Build makes the back and
 * belly fins, the tail, then both paired fins on each side. InCell then moves the texture
 * coordinates into the part of the skin map for that kind of fin.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Fins are sheets between a line inside the body and a line of tips; how long they are along that line is their form.</summary>
sealed class FishFins(FishShape shape, FishOutline outline, MeshData mesh)
{
    /// <summary>
    /// The share of its length that the edge loses just before the next spine.
    /// </summary>
    const float SpineNotch = 0.26f;

    /// <summary>
    /// The share of the fin's length at s, from front 0 to back 1: Triangle climbs from 0 to 1 at
    /// 0.22 and falls to 0.22 at the end. A form without an entry fails at the lookup. Sail needs
    /// its lower limit because the sine of a rounded pi can fall just below 0, and a broken power
    /// of a negative number is NaN.
    /// </summary>
    static readonly Dictionary<FinForm, Func<float, float>> Forms = new()
    {
        [FinForm.Triangle] = s => s < 0.22f ? MathF.Pow(s / 0.22f, 0.7f) : 1 - 0.78f * (s - 0.22f) / 0.78f,
        [FinForm.Sail] = s => 0.12f + 0.88f * MathF.Pow(Math.Max(0, MathF.Sin(MathF.PI * MathF.Pow(s, 0.72f))), 0.6f),
        [FinForm.Band] = s => MathF.Pow(Math.Min(1, Math.Min(s / 0.12f, (1 - s) / 0.05f + 0.25f)), 0.6f),
        [FinForm.Sickle] = s => 0.16f + 0.84f * MathF.Pow(1 - s, 2.4f),
        [FinForm.Backswept] = s => 0.35f + 0.65f * s,
        [FinForm.Round] = s => 0.35f + 0.65f * MathF.Sqrt(MathF.Sin(MathF.PI * (0.12f + 0.80f * s))),
    };

    /// <summary>
    /// The reach at k, from 1 at the top to -1 at the bottom. Powers take the absolute value, since
    /// a negative base would give NaN. Only Shark differs by side: 1.10 at the upper tip, 0.58 at
    /// the lower.
    /// </summary>
    static readonly Dictionary<TailForm, Func<float, float>> Tails = new()
    {
        [TailForm.Forked] = k => 0.52f + 0.48f * MathF.Pow(MathF.Abs(k), 1.25f),
        [TailForm.Moon] = k => 0.26f + 0.74f * MathF.Pow(MathF.Abs(k), 2.1f),
        [TailForm.Round] = k => 1 - 0.1f * k * k,
        [TailForm.Straight] = k => 0.86f + 0.1f * MathF.Abs(k),
        [TailForm.Lyre] = k => 0.50f + 0.22f * MathF.Abs(k) + 0.62f * MathF.Pow(MathF.Abs(k), 7),
        [TailForm.Shark] = k => (k > 0 ? 0.80f : 0.28f) * MathF.Pow(MathF.Abs(k), 1.6f) + 0.30f,
        [TailForm.Veil] = k => 0.50f + 0.62f * MathF.Pow(MathF.Abs(MathF.Sin(0.62f * MathF.PI * k)), 1.3f),
        [TailForm.Pointed] = k => 1 - 0.55f * MathF.Abs(k),
    };

    public void Build(int fineness)
    {
        foreach (var fin in shape.Fins)
            Middle(fin, fineness);
        TailFan(fineness);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            Paired(shape.Pectoral, side, 0.55f, fineness);
            Paired(shape.Pelvic, side, 0.30f, fineness);
        }
    }

    void Middle(Fin fin, int fineness)
    {
        var up = fin.Belly ? -1 : 1;
        // Four columns for each spine keep the notches visible; otherwise long fins get more. With
        // fineness 20 and a fin from 0.25 to 0.75 the second term is 30, so 6 spines leave it at
        // 30 and 10 raise it to 40.
        var columns = Math.Max(fin.Spines * 4, (int)(fineness * Math.Clamp((fin.To - fin.From) * 3, 0.5f, 2)));
        var cell = fin.Belly ? FinCell.Belly : FinCell.Back;
        mesh.Grid(columns, 5, (s, v) =>
        {
            var t = float.Lerp(fin.From, fin.To, s);
            var height = outline.Middle(t) + up * (fin.Belly ? outline.Bottom(t) : outline.Top(t));
            // Notch is a saw: 1 at a spine, falling to 0.74 just before the next, then back to 1.
            // With no spines it stays 1.
            var length = fin.Length * Forms[fin.Form](s) * Notch(s, fin.Spines);
            var lean = fin.Lean * (0.6f + 0.6f * s);
            // The root is sunk into the body to leave no slit at the skin, but by at most 0.3 of
            // the depth, so that it does not pierce a flat fish.
            var root = new Vector3(t, height - up * Math.Min(0.02f, shape.Depth * 0.3f), 0);
            // Dividing by the length of the leaning direction keeps a slanted fin as long as an
            // upright one.
            var out_ = new Vector3(lean, up, 0) * length * v / MathF.Sqrt(1 + lean * lean);
            // The wave is 0 at the root, which stays in the body's middle plane, and weaker on
            // fins shorter than 0.125.
            return root + out_ + new Vector3(0, 0, 0.010f * v * v * MathF.Sin(s * 12 + v * 2) * Math.Min(length * 8, 1));
        }, InCell(cell));
    }

    /// <summary>The skin between two spines hangs back a little.</summary>
    static float Notch(float s, int spines) => spines == 0 ? 1 : 1 - SpineNotch * (s * spines % 1);

    void TailFan(int fineness)
    {
        var tail = shape.Tail;
        var length = Tails[tail.Form];
        var (top, bottom) = (outline.Top(1), outline.Bottom(1));
        mesh.Grid(fineness + 12, 7, (s, v) =>
        {
            // Runs from 1 at the top to -1 at the bottom, as the tail curves expect.
            var k = 1 - 2 * s;
            var reach = tail.Length * length(k);
            var (sin, cos) = MathF.SinCos(k * tail.Spread);
            // Starts a little before the body's end at 1 and within 0.92 of its height, so the
            // seam lies inside. Both distances are positive; the sign of k picks the direction.
            var root = new Vector3(0.985f, outline.Middle(1) + k * 0.92f * (k > 0 ? top : bottom), 0);
            // Bends only the tips backwards: it grows with the square of k and v, so the middle
            // and the root stay put.
            var curl = tail.Form is TailForm.Moon or TailForm.Lyre ? 0.10f * tail.Length * k * k * v * v : 0;
            return root + new Vector3(cos * reach * v + curl, sin * reach * v, 0.006f * v * MathF.Sin(s * 11));
        }, InCell(FinCell.Tail));
    }

    void Paired(PairedFin fin, float side, float outwards, int fineness)
    {
        // A length of 0 or less means that the fish has no such fin.
        if (fin.Length <= 0)
            return;
        var foot = outline.Skin(fin.At, fin.Height, side);
        var normal = outline.SkinNormal(fin.At, fin.Height, side);
        var back = Vector3.Normalize(new Vector3(0.80f, -0.62f, 0) + normal * outwards);
        // The cross product flips its sense on the mirrored side, so k runs the other way there.
        var across = Vector3.Normalize(Vector3.Cross(normal, back));
        mesh.Grid(fineness / 2 + 4, 4, (s, v) =>
        {
            var k = 2 * s - 1;
            var (sin, cos) = MathF.SinCos(k * fin.Spread);
            // The side in the cosine makes up for that: the longest ray is at k = 0.31 on one side
            // and -0.31 on the other, which is the same place on the fish.
            var reach = fin.Length * (0.72f + 0.28f * MathF.Cos(k * 1.6f - 0.5f * side));
            // The root is a short line just under the skin, 0.16 of the length to either side of
            // the foot.
            var root = foot - normal * 0.004f + across * k * fin.Length * 0.16f;
            return root + (back * cos + across * sin) * reach * v + normal * (0.014f * v * MathF.Cos(k * 3));
        }, InCell(FinCell.Paired));
    }

    /// <summary>
    /// Expects the vertex to still carry the grid's own s and v as its texture coordinates.
    /// </summary>
    static Dress InCell(FinCell cell) => vertex => vertex with { Uv = SkinMap.Fin(cell, vertex.Uv.X, vertex.Uv.Y) };
}
