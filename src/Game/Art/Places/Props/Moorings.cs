/*
 * Builds harbour pieces for a scene: posts, piers, lanterns, lamps, strings of lights and gulls.
 * Most of it is laid directly in world coordinates; post shafts and lanterns are modelled at the
 * origin and then moved, so their colours go by local heights. Pier sets its posts through Post,
 * and Post turns its shaft through the private Lathe. Lantern and Lamp add a halo to the caller's
 * collection beside their glowing mesh. Where a seed is taken, the draws come in a fixed order, so
 * adding or moving one changes all that follow.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Piers, posts, lamps and the birds above them.</summary>
static class Moorings
{
    static readonly Color Wood = Color.Hex("A8664A"), Dark = Color.Hex("4E3040");

    /// <summary>A post in the water; wound with rope and capped with snow when asked.</summary>
    public static void Post(this MeshData mesh, Vector3 at, float height, float radius, Color? wood = null, bool rope = false, Color? snow = null)
    {
        var light = wood ?? Wood;
        var dark = Color.Mix(light, new(30, 14, 44), 0.6f);
        // The shoulder point is doubled so that the flat top doesn't share it with the bevel. The
        // colours run from 0 to height because Lathe moves the shaft only after it is dressed.
        mesh.Lathe(
            [new(radius, -0.8f), new(radius, height - radius * 0.25f), new(radius * 0.85f, height), new(radius * 0.85f, height),
                new(0, height + radius * 0.12f)],
            18, MeshTools.Rise(dark, light, 0, height), at);
        // Three separate rings, not a spiral, 0.52 radii apart. Of the 21 points the last falls on
        // the first and closes the ring; the small sine tilts it.
        if (rope)
            for (var turn = 0; turn < 3; turn++)
            {
                var middle = at + Vector3.UnitY * (height * 0.72f - turn * radius * 0.52f);
                mesh.Tube([.. Enumerable.Range(0, 21).Select(i =>
                    middle + new Vector3(MathF.Cos(i * MathF.Tau / 20), 0.06f * MathF.Sin(i * MathF.Tau / 20),
                        MathF.Sin(i * MathF.Tau / 20)) * radius * 1.10f)],
                    _ => radius * 0.22f, 8, MeshTools.Rise(Color.Hex("A87858"), Color.Hex("F6D2A8"), middle.Y - radius * 0.2f,
                        middle.Y + radius * 0.2f));
            }
        // A flattened ball over the head, wider than the post. It is built in place, so its
        // colours need world heights, unlike those of the shaft.
        if (snow is { } white)
            mesh.Ball(at + Vector3.UnitY * (height + radius * 0.05f), new(radius * 1.18f, radius * 0.62f, radius * 1.18f), 18, 10,
                MeshTools.Rise(Color.Mix(white, new(60, 90, 170), 0.4f), white, at.Y + height - radius * 0.4f, at.Y + height + radius * 0.5f));
    }

    /// <summary>
    /// Turns the shape in a mesh of its own and then moves it, so dress sees positions from before
    /// the move. The call inside has no place to pass and goes to the mesh's own Lathe.
    /// </summary>
    static void Lathe(this MeshData mesh, ReadOnlySpan<Vector2> profile, int sides, Dress dress, Vector3 at)
    {
        var moved = new MeshData().Lathe(profile, sides, vertex => dress(vertex));
        mesh.Append(moved, Matrix4x4.CreateTranslation(at));
    }

    /// <summary>Planks between two points with posts on both sides. Heights are those of the deck.</summary>
    public static void Pier(this MeshData mesh, Vector3 from, Vector3 to, float width, int planks, int posts, int seed, Color? wood = null)
    {
        var chance = new Chance(seed);
        var light = wood ?? Color.Hex("C87A5E");
        // The ends must differ, and not just in height, or along and side have no direction.
        var along = Vector3.Normalize(to - from);
        var side = Vector3.Normalize(Vector3.Cross(along, Vector3.UnitY));
        var step = (to - from) / planks;
        for (var plank = 0; plank < planks; plank++)
        {
            // Planks lie in the middle of their step and up to 0.008 higher or lower, which makes
            // the deck uneven.
            var middle = from + step * (plank + 0.5f) + Vector3.UnitY * chance.Between(-0.008f, 0.008f);
            // Every third plank leans to dark brown, the others to a pale tone, by 0.28 at most.
            var tone = Color.Mix(light, plank % 3 == 0 ? Color.Hex("7A4444") : Color.Hex("F0B48A"), chance.Between(0, 0.28f));
            // Half the width, half the depth and the thickness. With 0.44 to either side a plank
            // fills 88% of its step: over 4 units with 10 planks it is 0.352 deep and leaves a gap
            // of 0.048.
            var (half, deep, thick) = (side * width * chance.Between(0.49f, 0.52f), step * 0.44f, Vector3.UnitY * 0.05f);
            mesh.Grid(1, 1, (u, v) => middle + half * (2 * u - 1) + deep * (2 * v - 1), MeshTools.Plain(tone));
            // Below the top come the edge towards to and the two ends. The edge towards from and
            // the underside get no face, so to should be the end nearer to the viewer.
            mesh.Grid(1, 1, (u, v) => middle + half * (2 * u - 1) + deep - thick * v, MeshTools.Plain(Color.Mix(tone, Dark, 0.55f)));
            mesh.Grid(1, 1, (u, v) => middle + half + deep * (2 * u - 1) - thick * v, MeshTools.Plain(Color.Mix(tone, Dark, 0.45f)));
            mesh.Grid(1, 1, (u, v) => middle - half + deep * (2 * u - 1) - thick * v, MeshTools.Plain(Color.Mix(tone, Dark, 0.45f)));
        }
        foreach (var edge in (float[])[-0.5f, 0.5f])
        {
            // Two beams carry the planks, 0.4 widths from the middle and 0.10 lower.
            mesh.Tube(from + side * width * edge * 0.8f - Vector3.UnitY * 0.10f, to + side * width * edge * 0.8f - Vector3.UnitY * 0.10f,
                0.05f, 5, MeshTools.Plain(Dark));
            for (var post = 0; post < posts; post++)
            {
                // The shares keep equal distances from both ends: four posts run from 0.35 / 3.7 ≈
                // 0.09 to 3.35 / 3.7 ≈ 0.91, and a single one stands at 0.35 / 0.7 = 0.5.
                var foot = Vector3.Lerp(from, to, (post + 0.35f) / (posts - 0.3f)) + side * width * edge * 1.06f;
                // Post counts from the water, so the deck's height above it is added to the 0.30
                // that shows over the planks.
                mesh.Post(foot with { Y = Water.Level }, foot.Y - Water.Level + 0.30f, 0.075f, Color.Hex("6E4650"));
            }
        }
    }

    /// <summary>A lantern hanging from an arm of its post.</summary>
    public static void Lantern(this MeshData mesh, Vector3 at, float size, ICollection<Halo> halos)
    {
        var (metal, glass) = (Color.Hex("7A4E38"), Color.Hex("FFD45A"));
        var lamp = new MeshData();
        lamp.Lathe([new(0, 0), new(0.34f, 0), new(0.34f, 0), new(0.36f, 0.08f), new(0.36f, 0.08f), new(0.30f, 0.10f)], 6, MeshTools.Plain(metal));
        lamp.Lathe([new(0.27f, 0.09f), new(0.32f, 0.70f)], 6, vertex =>
            vertex with { Color = Color.Mix(Color.Hex("FF9A30"), glass, vertex.Uv.Y), Glow = 1 });
        // The bars lean outwards with the glass and keep 0.02 outside it at both ends.
        for (var bar = 0; bar < 6; bar++)
        {
            var (sin, cos) = MathF.SinCos(bar * MathF.Tau / 6);
            lamp.Tube(new(0.29f * cos, 0.08f, 0.29f * sin), new(0.34f * cos, 0.72f, 0.34f * sin), 0.026f, 5, MeshTools.Plain(metal));
        }
        lamp.Lathe([new(0.44f, 0.70f), new(0.30f, 0.84f), new(0.10f, 1.02f), new(0.06f, 1.12f), new(0, 1.14f)], 6,
            MeshTools.Rise(metal, Color.Hex("C08A5A"), 0.6f, 1.1f));
        // Scaled first, then moved, so the drop isn't scaled twice. The model is 1.14 tall and
        // hangs 1.16 down, which leaves its tip 0.02 sizes under at.
        mesh.Append(lamp, Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(at - Vector3.UnitY * size * 1.16f));
        // 0.75 sizes below at is 0.41 in the model, about the middle of the glass.
        halos.Add(new(at - Vector3.UnitY * size * 0.75f, Color.Hex("FFB04AC0"), size * 2.6f));
    }

    /// <summary>A street lamp with a round light.</summary>
    public static void Lamp(this MeshData mesh, Vector3 at, float height, ICollection<Halo> halos)
    {
        mesh.Tube(at, at + Vector3.UnitY * height, height * 0.018f, 6, MeshTools.Plain(Color.Hex("4A3450")));
        mesh.Ball(at + Vector3.UnitY * height, new(height * 0.065f), 10, 8, MeshTools.Plain(Color.Hex("FFF0A8"), 1));
        halos.Add(new(at + Vector3.UnitY * height, Color.Hex("FFC860B0"), height * 0.32f));
    }

    /// <summary>Small lights on a sagging cord.</summary>
    public static void LightString(this MeshData mesh, Vector3 from, Vector3 to, int lights)
    {
        // The term 4t(1 - t) is 0 at the ends and 1 in the middle, so the cord sags by 0.25 there,
        // however long it is.
        Vector3 Cord(float t) => Vector3.Lerp(from, to, t) - Vector3.UnitY * 0.25f * 4 * t * (1 - t);
        mesh.Tube([.. Enumerable.Range(0, 11).Select(i => Cord(i / 10f))], _ => 0.008f, 4, MeshTools.Plain(Color.Hex("4A3450")));
        // The half step keeps lights off the ends: five of them hang at 0.1, 0.3, 0.5, 0.7 and
        // 0.9.
        for (var light = 0; light < lights; light++)
            mesh.Ball(Cord((light + 0.5f) / lights) - Vector3.UnitY * 0.03f, new(0.055f), 6, 5, MeshTools.Plain(Color.Hex("FFF0B0"), 1));
    }

    /// <summary>Birds far off: two bent wings and a body.</summary>
    public static void Gulls(this MeshData mesh, Vector3 at, int count, float size, int seed)
    {
        var chance = new Chance(seed);
        for (var gull = 0; gull < count; gull++)
        {
            // The flock spreads in proportion to size: 3.4 * 1.6 = 5.44 sizes to either side, but
            // 1.92 up or down.
            var middle = at + new Vector3(chance.Between(-1, 1) * 3.4f, chance.Between(-1, 1) * 1.2f, chance.Between(-2, 2)) * size * 1.6f;
            var (big, bend) = (size * chance.Between(0.75f, 1.1f), chance.Between(0.10f, 0.40f));
            mesh.Ball(middle, new Vector3(0.09f, 0.07f, 0.20f) * big, 8, 6, MeshTools.Plain(Color.Hex("FDFBFF")));
            // From body to tip, u bends the wing up to its highest at about 0.6, then down to half
            // of that. Both wings get the same upward normal, since mirroring reverses the order
            // of points. Sway is 0 at the body, so they stay attached.
            foreach (var side in (int[])[-1, 1])
                mesh.Grid(6, 1, (u, v) =>
                {
                    var width = 0.13f * (1 - u * 0.85f);
                    return middle + new Vector3(side * u * 0.75f, bend * MathF.Sin(u * 2.6f), (v - 0.5f) * width + 0.10f * u * u) * big;
                }, vertex => vertex with
                {
                    Color = Color.Mix(Color.Hex("FFFFFF"), Color.Hex("5A6478"),
                    Noise.Step(0.7f, 0.95f, vertex.Uv.X)),
                    Normal = Vector3.UnitY,
                    Sway = 0.05f * vertex.Uv.X * vertex.Uv.X
                });
        }
    }
}
