/*
 * Adds eyes, barbels and thorns to the mesh it is given. Each piece asks the outline for a point
 * on the skin, by place along the body, share from back (0) to belly (1) and side (-1 or 1), and
 * grows from there, mostly along the skin's normal. Head to tail is growing x. Barbels and thorns
 * take a blank spot of the skin texture and colour their vertices instead, while the eyes map onto
 * the painted eye.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>What sits on the skin: eyes, barbels and thorns.</summary>
sealed class FishDetails(FishShape shape, FishOutline outline, MeshData mesh)
{
    public void Eyes()
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            Eye(side);
    }

    /// <summary>A flattened half ball, turned a little forward.</summary>
    void Eye(float side)
    {
        // Turns a height into the share around the body: 0 gives 0.5, the middle of the flank, and
        // 0.5 gives a third. The clamp keeps the eye between about 0.14 and 0.86, off the ridge
        // and the keel.
        var across = MathF.Acos(Math.Clamp(shape.EyeHeight, -0.9f, 0.9f)) / MathF.PI;
        var foot = outline.Skin(shape.EyeAt, across, side);
        var normal = outline.SkinNormal(shape.EyeAt, across, side);
        // The pull to the side also keeps the normal from standing upright, where the next line
        // would have no length to normalize.
        normal = Vector3.Normalize(normal + new Vector3(-0.12f, 0, side * 1.1f));
        var up = Vector3.Normalize(Vector3.UnitY - normal * normal.Y);
        // The factor makes this point along growing x on both sides, although the normals are
        // opposite.
        var forward = Vector3.Cross(up, normal) * side;
        var radius = shape.Eye;
        mesh.Grid(20, 6, (u, v) =>
        {
            // The other eye is a mirror image, so it is walked around the other way; otherwise its
            // faces would point inwards.
            var (sin, cos) = MathF.SinCos(-side * u * MathF.Tau);
            var (ring, height) = MathF.SinCos(v * MathF.PI / 2);
            // At v = 0 the pole stands 0.46 of the radius above the skin; at v = 1 the rim lies
            // 0.16 below it, so no gap shows where the skin curves away.
            return foot + (forward * cos + up * sin) * ring * radius + normal * ((height * 0.62f - 0.16f) * radius);
        }, vertex =>
        {
            var from = vertex.Position - foot;
            // Projects the ball flat onto the eye's plane, so the rim falls on the unit circle and
            // the painted pupil is not stretched.
            var place = new Vector2(Vector3.Dot(from, forward), -Vector3.Dot(from, up)) / radius;
            return vertex with { Uv = SkinMap.Eye + place * SkinMap.EyeRadius, Glow = 0.25f };
        });
    }

    public void Barbels()
    {
        var colour = Color.Mix(shape.Flank, shape.Lips, 0.5f);
        for (var pair = 0; pair < shape.Barbels.Pairs; pair++)
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                // The first pair sits highest and foremost; later ones start 0.018 further back
                // each, lower down, and are 0.7 as long.
                var foot = outline.Skin(0.012f + 0.018f * pair, pair == 0 ? 0.62f : 0.80f, side);
                var length = shape.Barbels.Length * (pair == 0 ? 1 : 0.7f);
                // The offsets scale with the length: the path leaves slightly forwards, sinks, and
                // trails back towards the tail.
                var path = MeshTools.Curve(
                [
                    foot,
                    foot + new Vector3(-0.12f, -0.42f, 0.22f * side) * length,
                    foot + new Vector3(0.10f, -0.85f, 0.30f * side) * length,
                    foot + new Vector3(0.42f, -1.08f, 0.26f * side) * length,
                ], 5);
                // The tube thins from about 0.005 to nearly nothing; 1.05 instead of 1 keeps the
                // end from closing to a zero radius.
                mesh.Tube(path, v => 0.0048f * (1.05f - v), 6, vertex => vertex with { Color = colour, Uv = SkinMap.Blank });
            }
    }

    public void Thorns()
    {
        var light = Color.Hex("E8DCC8");
        for (var row = 0; row < shape.ThornRows; row++)
        {
            // From the fourth row on the places repeat, because of the remainder.
            var across = new[] { 0.015f, 0.30f, 0.62f }[row % 3];
            var length = shape.Thorn * (row == 0 ? 1 : 0.55f);
            // The first row runs along the ridge, so one side is enough; both would set two thorns
            // almost in the same spot.
            for (var at = 0; at < 13; at++)
                foreach (var side in row == 0 ? (ReadOnlySpan<float>)[1] : [-1, 1])
                {
                    // Thirteen thorns from 0.25 to 0.91 of the body.
                    var t = 0.25f + at * 0.055f;
                    var foot = outline.Skin(t, across, side);
                    var normal = row == 0 ? Vector3.UnitY : outline.SkinNormal(t, across, side);
                    // The sine swells the row from 0.65 at its ends to 1 at the seventh thorn. The
                    // hash varies the size by place and seed, so it needs no random state.
                    var size = length * (0.65f + 0.35f * MathF.Sin(MathF.PI * at / 12f)) * (0.8f + 0.4f * Noise.Hash(at, row, shape.Seed));
                    // Starts 0.01 under the skin to hide the open root and bends towards the tail.
                    mesh.Tube(
                        [foot - normal * 0.01f, foot + (normal * 0.55f + Vector3.UnitX * 0.12f) * size, foot + (normal * 0.9f + Vector3.UnitX * 0.62f) * size],
                        v => size * 0.16f * (1 - 0.94f * v), 6,
                        vertex => vertex with { Color = Color.Mix(shape.Back, light, vertex.Uv.Y * vertex.Uv.Y), Uv = SkinMap.Blank });
                }
        }
    }
}
