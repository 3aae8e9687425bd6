/*
 * Grows bushes, grass, reeds, water lilies and fallen petals straight into the mesh of a scene, in
 * world coordinates. Shapes vary through a Chance made from the caller's seed: the same seed and
 * arguments repeat a plant, and an added draw changes what comes after it. Grass is Bush with
 * other settings, and Lily may set a Flower on its leaf. Blades that move carry a Sway that is 0
 * at the root, which keeps them in place there.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Small growth near the viewer: it does most of the storytelling there.</summary>
static class Plants
{
    /// <summary>Arching leaves around a middle: a bush when wide, a tuft of grass when small.</summary>
    public static void Bush(this MeshData mesh, Vector3 at, float size, int seed, Color dark, Color light, int leaves = 15,
        float width = 0.12f, float upright = 0.5f)
    {
        var chance = new Chance(seed);
        for (var leaf = 0; leaf < leaves; leaf++)
        {
            // Each leaf gets a random angle within its own sector, so they spread all around
            // without a large bare side.
            var (sin, cos) = MathF.SinCos((leaf + chance.Next()) * MathF.Tau / leaves);
            var way = new Vector3(cos, 0, sin);
            var length = size * chance.Between(0.7f, 1.1f);
            var lift = chance.Between(upright, upright + 0.75f);
            // The middle line of a leaf: outwards by way, up by lift, pulled down by the square.
            // With upright 0.5 the tip ends one length out and between 0.25 below and 0.5 above
            // the root; with 1.25 it is 0.55 out and 0.5 to 1.25 up. Past about 2.17 the leaves
            // would lean inwards.
            Vector3 Rib(float t) => at + length * (way * (0.15f + 0.85f * t) * t * (1.3f - upright * 0.6f) + Vector3.UnitY * (lift * t - 0.75f * t * t));
            var across = new Vector3(-sin, 0, cos) * size * width;
            var tone = chance.Between(0, 0.35f);
            // The sine makes the blade a third of its full width at the root, widest at v 0.43 and
            // pointed at the tip; Min stops rounding from passing the tip. The last term lifts
            // both edges, so the leaf folds along its rib.
            mesh.Grid(2, 4, (u, v) => Rib(v) + across * (2 * u - 1) * MathF.Sin(MathF.PI * MathF.Min(v * 0.88f + 0.12f,
                1)) + Vector3.UnitY * MathF.Abs(2 * u - 1) * size * width * 0.35f, vertex => vertex with
                {
                    Color = Color.Mix(dark, light, vertex.Uv.Y * 0.8f + tone),
                    Normal = Vector3.Normalize(Vector3.UnitY * 1.2f + way * 0.7f),
                    Sway = 0.02f * vertex.Uv.Y * size,
                });
        }
    }

    /// <summary>
    /// Nine narrow, steep leaves. The given colour is that of the tips, and the roots get a darker
    /// mix of it.
    /// </summary>
    public static void Grass(this MeshData mesh, Vector3 at, float size, int seed, Color? color = null) =>
        mesh.Bush(at, size, seed, Color.Mix(color ?? Color.Hex("3E8F34"), Color.Hex("123A22"), 0.35f), color ?? Color.Hex("8FD050"), 9,
            0.10f, upright: 1.25f);

    /// <summary>Stems with brown heads among long blades.</summary>
    public static void Reeds(this MeshData mesh, Vector3 at, float height, int stems, float spread, int seed)
    {
        var chance = new Chance(seed);
        for (var stem = 0; stem < stems; stem++)
        {
            var foot = at + new Vector3(chance.Between(-1, 1), 0, chance.Between(-0.7f, 0.7f)) * spread;
            var tall = height * chance.Between(0.62f, 1);
            var lean = new Vector3(chance.Between(-0.14f, 0.14f), 1, chance.Between(-0.1f, 0.1f));
            var tip = foot + lean * tall;
            // Three of five stems carry a head and two are blades; ten stems give six and four.
            if (stem % 5 < 3)
            {
                mesh.Tube(foot, tip, 0.011f, 5, MeshTools.Rise(Color.Hex("2E5A34"), Color.Hex("86A84A"), foot.Y, tip.Y), capped: false);
                var way = Vector3.Normalize(lean);
                // The head follows the lean of its stem and has a fixed size, whatever the height.
                // It is thin at both ends, to grow out of the stem and close again.
                mesh.Tube([tip - way * 0.02f, tip, tip + way * 0.10f, tip + way * 0.20f, tip + way * 0.215f], t =>
                    t is < 0.1f or > 0.9f ? 0.006f : 0.030f, 8, MeshTools.Plain(Color.Hex("7A3A26")), capped: true);
            }
            else
            {
                var side = new Vector3(0.022f, 0, 0.01f);
                var bow = new Vector3(chance.Between(-0.3f, 0.3f), 0, 0) * tall;
                // The bow grows with the square of v, so the blade leaves its foot straight and
                // bends towards the tip, where the width reaches 0.
                mesh.Grid(1, 6, (u, v) => Vector3.Lerp(foot, tip, v) + bow * v * v + side * (2 * u - 1) * (1 - v * v), vertex => vertex with
                {
                    Color = Color.Mix(Color.Hex("24502E"), Color.Hex("8DB04C"), vertex.Uv.Y),
                    Sway = 0.03f * vertex.Uv.Y * vertex.Uv.Y,
                });
            }
        }
    }

    /// <summary>A floating leaf with its notch, and a flower on it if wanted.</summary>
    public static void Lily(this MeshData mesh, Vector3 at, float size, int seed, bool flower)
    {
        var chance = new Chance(seed);
        var turn = chance.Next() * MathF.Tau;
        var rim = new Vector3[25];
        for (var i = 0; i < rim.Length; i++)
        {
            // The 24 steps leave out 0.44 radians, about 25 degrees. The rim isn't closed, and
            // this gap is the notch, turned at random.
            var (sin, cos) = MathF.SinCos(turn + 0.22f + i * (MathF.Tau - 0.44f) / 24);
            rim[i] = at + new Vector3(cos, 0.02f, sin) * size * (1 + 0.02f * MathF.Sin(i * 2.1f));
        }
        var color = Color.Mix(Color.Hex("4F8E38"), Color.Hex("7BA63E"), chance.Next());
        mesh.Fan(at + Vector3.UnitY * 0.012f, rim, vertex =>
            vertex with { Color = Color.Mix(Color.Mix(color, Color.Hex("3E7A34"), 0.45f), color, vertex.Uv.Y), Normal = Vector3.UnitY });
        if (flower)
            mesh.Flower(at + new Vector3(0, 0.02f, 0), size * 0.42f);
    }

    static void Flower(this MeshData mesh, Vector3 at, float size)
    {
        for (var petal = 0; petal < 16; petal++)
        {
            // Nine outer petals 40 degrees apart, then seven inner ones. The inner ones are
            // shifted by 0.3 and stand steeper: 0.55 out and 0.83 up, against 0.85 and 0.47.
            var inner = petal >= 9;
            var (sin, cos) = MathF.SinCos(petal * MathF.Tau / (inner ? 7 : 9) + (inner ? 0.3f : 0));
            var way = new Vector3(cos, inner ? 1.5f : 0.55f, sin) * size * (inner ? 0.55f : 0.85f);
            var side = new Vector3(-sin, 0, cos) * size * 0.10f;
            mesh.Leaf(at - side, at + side, at + way, Vector3.Normalize(new(cos, 1, sin)), Color.Hex("FFC9DC"), Color.Hex("FFFFFF"));
        }
        mesh.Ball(at + Vector3.UnitY * size * 0.12f, new(size * 0.14f), 6, 4, MeshTools.Plain(Color.Hex("FFC83C")));
    }

    /// <summary>Petals or leaves that have fallen on the water.</summary>
    public static void Fallen(this MeshData mesh, int count, float size, int seed, Color first, Color second)
    {
        var chance = new Chance(seed);
        for (var petal = 0; petal < count; petal++)
        {
            // Distances run from 3 to 20, and the power crowds them near the viewer: a draw of 0.5
            // gives 3 + 17 * 0.33 ≈ 8.6.
            var far = 3.0f + 17 * MathF.Pow(chance.Next(), 1.6f);
            // The strip widens with distance, from 1.9 to either side at 3 to 9 at 20. Places
            // count from the world's origin, as there is no at; z runs from -2.5 to -19.5.
            var at = new Vector3(chance.Between(-0.42f, 0.42f) * (far + 1.5f), Water.Level + 0.012f, 1.5f - far - 1);
            var (sin, cos) = MathF.SinCos(chance.Next() * MathF.Tau);
            var rim = new Vector3[9];
            // The ninth point repeats the first and closes the rim. Odd points reach 12% further.
            for (var i = 0; i < rim.Length; i++)
            {
                var (s, c) = MathF.SinCos(i * MathF.Tau / 8);
                var round = size * (1 + 0.12f * (i % 2));
                // An oval, 0.55 as wide as long, turned by the random angle. Its two long ends
                // curl up by 0.09.
                rim[i] = at + new Vector3(cos * c - sin * s * 0.55f, 0.15f * c * c * 0.6f, sin * c + cos * s * 0.55f) * round;
            }
            var color = Color.Mix(first, second, chance.Next());
            mesh.Fan(at, rim, vertex => vertex with { Color = color, Normal = Vector3.UnitY, Glow = 0.15f });
        }
    }
}
