/*
 * Grows palms, pines and round-crowned trees in world positions, out of tubes, balls, grids and
 * the five-vertex Leaf. Palm hangs fronds on its crown, and Frond sets its leaflets with Leaf;
 * RoundTree first collects balls along its branches and then has Crown scatter leaves over them.
 * One Chance per tree, made from the seed, supplies the variation, so adding or moving a draw
 * changes what follows it in that tree. Trunks start 0.2 below the foot, so that no gap opens on
 * sloping ground.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Palms, pines and trees with round crowns.</summary>
static class Trees
{
    /// <summary>The crown hangs where the trunk leans to.</summary>
    public static void Palm(this MeshData mesh, Vector3 foot, float height, Vector2 lean, int seed)
    {
        var chance = new Chance(seed);
        var crown = foot + new Vector3(lean.X, height, lean.Y);
        // The middle point has 40% of the height but just 22% of the lean, so the trunk starts
        // steep and bends more towards the crown.
        var path = MeshTools.Curve([foot - Vector3.UnitY * 0.2f, foot + new Vector3(lean.X * 0.22f, height * 0.4f, lean.Y * 0.22f), crown], 16);
        var thick = height * 0.045f;
        // The remainder of t * 15 climbs from 0 to 1 fifteen times, which swells the trunk into
        // rings. The colour uses the same 15, so change both together.
        mesh.Tube(path, t => thick * (1.25f - 0.6f * t) * (1 + 0.13f * (t * 15 % 1)), 10, vertex => vertex with
        {
            Color = Color.Mix(Color.Hex("7A5236"), Color.Hex("C99C66"), vertex.Uv.Y * 0.6f + 0.4f * (vertex.Uv.Y * 15 % 1)),
        });
        for (var nut = 0; nut < 4; nut++)
            mesh.Ball(crown + new Vector3(MathF.Cos(nut * 1.7f), -0.9f, MathF.Sin(nut * 1.7f)) * thick * 1.3f, new(thick * 0.95f), 8, 6,
                MeshTools.Plain(Color.Hex("8A5A34")));
        const int Fronds = 13;
        for (var frond = 0; frond < Fronds; frond++)
        {
            var rising = frond % 2 == 0;
            var side = (frond + chance.Between(-0.25f, 0.25f)) * MathF.Tau / Fronds;
            mesh.Frond(crown, side, height * chance.Between(0.40f, 0.50f), rising ? 0.62f : 0.22f, rising ? 0.78f : 0.74f,
                0.9f + 0.1f * chance.Next());
        }
    }

    /// <summary>A bent rib with pointed leaflets on both sides that hang and lean outwards.</summary>
    static void Frond(this MeshData mesh, Vector3 crown, float side, float length, float rise, float fall, float light)
    {
        const int Leaflets = 26;
        var (sin, cos) = MathF.SinCos(side);
        var way = new Vector3(cos, 0, sin);
        var across = new Vector3(-sin, 0, cos);
        // A parabola: with a rise of 0.62 and a fall of 0.78 the rib peaks at t = 0.4, about 0.12
        // lengths above the crown, and ends 0.16 below it.
        Vector3 Rib(float t) => crown + length * (way * (t - 0.12f * t * t) + Vector3.UnitY * (rise * t - fall * t * t));
        mesh.Tube([Rib(0), Rib(0.3f), Rib(0.65f), Rib(0.98f)], t => length * 0.012f * (1.2f - t), 4, MeshTools.Plain(Color.Hex("7FAF3E")));
        for (var leaflet = 0; leaflet < Leaflets; leaflet++)
        {
            var t = 0.06f + 0.94f * leaflet / (Leaflets - 1f);
            var at = Rib(t);
            // For the last leaflet t is 1 and the rib is read at 1.02; the formula goes on past
            // the tip, so there is still a direction.
            var along = Vector3.Normalize(Rib(t + 0.02f) - at);
            // The sine's argument stays between 0.17 and 0.92 of pi, so the base of the power is
            // positive; a negative one would give NaN. Leaflets are longest, 0.34 lengths, just
            // before the middle.
            var reach = length * (0.30f * MathF.Pow(MathF.Sin(MathF.PI * (0.12f + t * 0.80f)), 0.7f) + 0.04f);
            var root = length * 0.0125f * along;
            for (var half = -1; half <= 1; half += 2)
            {
                var tip = at + reach * Vector3.Normalize(across * half + along * 0.55f - Vector3.UnitY * (0.50f + 0.45f * t));
                var normal = Vector3.Normalize(Vector3.UnitY + across * half * 0.55f + way * 0.15f);
                mesh.Leaf(at - root, at + root, tip, normal, Color.Hex("1F7A38"),
                    Color.Mix(Color.Hex("3FA842"), Color.Hex("8CD24C"), light * (1 - t * 0.5f)), 0.02f * t);
            }
        }
    }

    /// <summary>One pointed leaf with a fold, from its root to its tip.</summary>
    public static void Leaf(this MeshData mesh, Vector3 left, Vector3 right, Vector3 tip, Vector3 normal, Color root, Color end, float sway = 0)
    {
        // Taken before the vertices are added: the triangles count from here, since the mesh may
        // already hold others.
        var first = mesh.Vertices.Count;
        var middle = Vector3.Lerp((left + right) / 2, tip, 0.45f);
        var half = (right - left) * 0.75f;
        mesh.Vertices.Add(new(left, normal, root, Sway: sway * 0.6f));
        mesh.Vertices.Add(new(right, normal, root, Sway: sway * 0.6f));
        mesh.Vertices.Add(new(middle - half, normal, Color.Mix(root, end, 0.55f), Sway: sway));
        mesh.Vertices.Add(new(middle + half, normal, Color.Mix(root, end, 0.55f), Sway: sway));
        mesh.Vertices.Add(new(tip, normal, end, Sway: sway * 1.3f));
        mesh.Triangle(first, first + 1, first + 2);
        mesh.Triangle(first + 1, first + 3, first + 2);
        mesh.Triangle(first + 2, first + 3, first + 4);
    }

    /// <summary>Stacked skirts, every second corner longer and lower. Snow lies on what looks up.</summary>
    public static void Pine(this MeshData mesh, Vector3 foot, float height, Color dark, Color light, int seed, Color? snow = null)
    {
        const int Skirts = 5, Corners = 14;
        var chance = new Chance(seed);
        var width = height * chance.Between(0.25f, 0.30f);
        mesh.Tube(foot - Vector3.UnitY * 0.2f, foot + Vector3.UnitY * height * 0.2f, height * 0.022f, 6,
            MeshTools.Plain(Color.Hex("5A4038")), capped: false);
        for (var skirt = 0; skirt < Skirts; skirt++)
        {
            var share = skirt / (float)Skirts;
            var low = height * (0.13f + 0.72f * share);
            // The skirts overlap: the first spans 0.13 to 0.49 of the height, and the second
            // starts at 0.274. The cap holds back the last one, which would end at 1.01.
            var high = MathF.Min(height, low + height * (0.36f - 0.07f * share));
            var reach = width * (1.05f - 0.82f * share);
            var turn = chance.Next();
            Vector3 Point(float u, float v)
            {
                // At u = 1 the remainder leads back to corner 0, which closes the ring. Corners
                // must stay even, or two long corners would meet there.
                var corner = (int)MathF.Round(u * Corners) % Corners;
                var longer = corner % 2 == 0 ? 1f : 0.72f;
                var (sin, cos) = MathF.SinCos((corner + turn) * MathF.Tau / Corners);
                var radius = reach * longer * MathF.Pow(1 - v, 0.85f) + 0.004f;
                // Bottom row only: long corners drop by 0.28 * 0.09 = 0.025 heights, short ones by
                // 0.
                var drop = v < 0.01f ? (longer - 0.72f) * height * 0.09f : 0;
                return foot + new Vector3(cos * radius, float.Lerp(low, high, v) - drop, sin * radius);
            }
            mesh.Grid(Corners, 3, Point, vertex =>
            {
                var color = Color.Mix(dark, light, share * 0.55f + 0.45f * (1 - vertex.Uv.Y) * (1 - share * 0.3f));
                // Snow goes by the place within the skirt, not by the normal: 0.06 at the lowest
                // hem, 0.81 at the top of that skirt, and at most 0.85.
                if (snow is { } white)
                    color = Color.Mix(color, white, Math.Clamp(0.06f + 0.75f * MathF.Pow(vertex.Uv.Y, 1.5f) + 0.20f * share, 0, 0.85f));
                return vertex with { Color = color, Sway = 0.006f * share };
            });
        }
    }

    /// <summary>Half as many leaves do beyond this.</summary>
    const float FarAway = -34;

    /// <summary>Bent branches with clouds of leaves. The leaves take the light of the ball they sit on: soft inside, ragged outside.</summary>
    public static void RoundTree(this MeshData mesh, Vector3 foot, float height, Color dark, Color light, int seed, Color? bark = null,
        int leaves = 90)
    {
        var chance = new Chance(seed);
        var wood = bark ?? Color.Hex("6B4636");
        var fork = foot + new Vector3(chance.Between(-0.08f, 0.08f), 0.36f, 0) * height;
        mesh.Tube(MeshTools.Curve([foot - Vector3.UnitY * 0.2f, Vector3.Lerp(foot, fork, 0.5f) + chance.Way() * height * 0.03f, fork], 5),
            t => height * (0.042f - 0.014f * t), 8, MeshTools.Rise(wood, Color.Mix(wood, Color.White, 0.25f), foot.Y, foot.Y + height * 0.5f));
        const int Branches = 5;
        // Sizes are shares of the height. Two balls per branch and one on top make 11, so 90
        // leaves a ball come to 990, or 495 beyond FarAway.
        var balls = new List<(Vector3 At, float Size)>();
        for (var branch = 0; branch < Branches; branch++)
        {
            var (sin, cos) = MathF.SinCos((branch + chance.Between(-0.2f, 0.2f)) * MathF.Tau / Branches);
            var end = fork + new Vector3(cos * 0.36f, chance.Between(0.14f, 0.34f), sin * 0.36f) * height;
            mesh.Tube(MeshTools.Curve([fork, Vector3.Lerp(fork, end, 0.5f) + new Vector3(cos * 0.03f, -0.03f, sin * 0.03f) * height, end], 4),
                t => height * (0.024f - 0.012f * t), 6, MeshTools.Plain(wood));
            balls.Add((end, chance.Between(0.17f, 0.21f)));
            balls.Add((end + new Vector3(-sin, 0.4f, cos) * height * 0.13f, chance.Between(0.15f, 0.19f)));
        }
        balls.Add((fork + Vector3.UnitY * height * 0.46f, 0.21f));
        foreach (var (at, size) in balls)
            mesh.Crown(at, size * height, dark, light, ref chance, foot.Z < FarAway ? leaves / 2 : leaves, foot.Y + height * 0.45f, height * 0.62f);
    }

    /// <summary>
    /// The chance comes by ref, so that a crown goes on drawing where the last one stopped instead
    /// of repeating its leaves.
    /// </summary>
    static void Crown(this MeshData mesh, Vector3 at, float size, Color dark, Color light, ref Chance chance, int leaves, float low, float span)
    {
        var radii = new Vector3(size * 1.12f, size * 0.66f, size * 1.12f);
        Color Tone(Vector3 point, float around) =>
            Color.Mix(dark, light, Math.Clamp((point.Y - low) / span * 0.55f + around * 0.45f + 0.05f, 0, 1));
        mesh.Ball(at, radii * 0.88f, 12, 8, vertex => vertex with { Color = Tone(vertex.Position, vertex.Normal.Y * 0.5f + 0.35f), Sway = 0.008f });
        for (var leaf = 0; leaf < leaves; leaf++)
        {
            var way = chance.Way();
            // Spread around the inner ball's 0.88, so that some leaves sink in while others stick
            // out and break up its smooth edge.
            var point = at + radii * way * chance.Between(0.86f, 1.04f);
            // This and side are at right angles to each other and to way, so the leaf lies along
            // the ball; outward lifts only its tip.
            var along = Vector3.Normalize(Vector3.Cross(way, chance.Way())) * size * 0.17f;
            var side = Vector3.Normalize(Vector3.Cross(along, way)) * size * 0.085f;
            var outward = way * size * chance.Between(0.02f, 0.14f);
            var tone = Tone(point, way.Y * 0.5f + 0.4f + chance.Between(-0.16f, 0.30f));
            mesh.Leaf(point - side - along, point + side - along, point + along + outward, way, tone, tone, 0.012f);
        }
    }
}
