/*
 * Shapes a rock by pulling the points of a ball in to the nearest of 17 planes, then paints it by
 * its height over the water, so it has to be built at its final place and not moved afterwards.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Rocks: balls cut by random planes.</summary>
static class Stones
{
    /// <summary>Light top, dark foot, a wet line just above the water. What covers it (moss, snow) lies on the flat tops only.</summary>
    public static void Rock(this MeshData mesh, Vector3 at, Vector3 size, int seed, Color dark, Color light, Color? cover = null)
    {
        const int Cuts = 17;
        var chance = new Chance(seed);
        var planes = new (Vector3 Way, float Distance)[Cuts];
        for (var cut = 0; cut < Cuts; cut++)
            planes[cut] = (chance.Way(), chance.Between(0.72f, 1));
        // Replaces one random plane by a nearly level one at 0.7, so that there is a flat top for
        // the cover to lie on.
        planes[0] = (Vector3.Normalize(new(0.1f, 1, 0.15f)), 0.7f);
        Vector3 Point(float u, float v)
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            var (ring, height) = MathF.SinCos(v * MathF.PI);
            var way = new Vector3(ring * cos, -height, -ring * sin);
            var radius = 1.12f;
            // A plane at 0.8 is met at 0.8 / cosine: 0.8 straight on, but 1.6 at a cosine of 0.5,
            // where the ball's 1.12 stays. Planes seen edge-on or from behind are skipped, which
            // also keeps the divisor away from zero.
            foreach (var (normal, distance) in planes)
                if (Vector3.Dot(way, normal) is var cosine and > 0.05f)
                    radius = MathF.Min(radius, distance / cosine);
            return at + way * radius * size;
        }
        mesh.Grid(44, 28, Point, vertex =>
        {
            var height = (vertex.Position.Y - at.Y) / size.Y * 0.5f + 0.5f;
            var color = Color.Mix(dark, light, Math.Clamp(height * 0.75f + vertex.Normal.Y * 0.25f, 0, 1));
            if (cover is { } top)
                color = Color.Mix(color, top, Noise.Step(0.72f, 0.90f, vertex.Normal.Y) * Noise.Step(0.45f, 0.65f, height));
            // Fully wet up to 0.06 above the water, dry from 0.11. It comes after the cover, so
            // moss and snow darken too.
            var wet = Noise.Step(0.11f, 0.06f, vertex.Position.Y - Water.Level);
            return vertex with { Color = Color.Mix(color, Color.Mix(dark, new(10, 14, 30), 0.5f), wet * 0.85f) };
        });
    }
}
