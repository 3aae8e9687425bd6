/*
 * Builds four finds that can hang on the hook, with shapes worked out in code and no stored mesh.
 * Each public method fills one or more MeshData from grids, turned profiles, tubes, rings and
 * boxes, and wraps them in a Model. Pieces that need their own material or movement become named
 * ModelParts, such as the pearl, the lid and the glass. Colours are set per vertex while a piece
 * is made, before it is turned or moved into place.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>What else can hang on the hook: an old can, a pearl in its shell, a treasure chest, a bottle with a letter.</summary>
static class FindModels
{
    static readonly Material Shiny = new() { Gloss = 1.1f };

    public static Model Can()
    {
        var mesh = new MeshData();
        const int rows = 40, sides = 40;
        mesh.Grid(sides, rows, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            // Small ridges ring the can near the bottom and the top; between and beyond those two
            // bands the wall is smooth.
            var ridge = v is > 0.08f and < 0.2f or > 0.8f and < 0.92f ? 0.012f * MathF.Cos(v * 210) : 0;
            // A soft dent centred at u 0.68, v 0.55 takes at most 0.10 off the radius of 0.36,
            // which leaves 0.26 at its deepest point.
            var dent = 0.10f * MathF.Exp(-22 * (MathF.Pow(u - 0.68f, 2) + MathF.Pow((v - 0.55f) * 0.7f, 2)));
            return new((0.36f + ridge - dent) * cos, (v - 0.5f) * 0.98f, -(0.36f + ridge - dent) * sin);
        }, vertex => vertex with { Color = CanColour(vertex.Uv.X, vertex.Uv.Y) });
        var tin = MeshTools.Plain(Color.Hex("B4BCC2"));
        // The rims sit at the ends of the wall, since (v - 0.5) * 0.98 runs from -0.49 to 0.49.
        foreach (var end in (ReadOnlySpan<float>)[-0.49f, 0.49f])
            mesh.Ring(new(0, end, 0), Vector3.UnitY, 0.365f, 0.022f, tin, 40);
        mesh.Lathe([new(0, -0.48f), new(0.36f, -0.48f)], 32, tin);
        // The dark disc lies 0.19 below the upper rim, so the can looks open. Its profile runs
        // from the edge inwards, against the bottom's, so that the two discs wind opposite ways.
        mesh.Lathe([new(0.35f, 0.30f), new(0, 0.30f)], 32, MeshTools.Plain(Color.Hex("3A4448")));
        // the lid stands open on a last bit of tin
        var lid = new MeshData().Lathe([new(0, 0), new(0.33f, 0), new(0.345f, 0.012f), new(0.33f, 0.024f), new(0, 0.024f)], 32, tin);
        // The order matters: the lid first shifts until its edge is at the origin, then turns
        // about that edge by 1.15 radians, about 66 degrees, and only then moves to the rim.
        // Turning first would swing it about its middle.
        mesh.Append(lid, Matrix4x4.CreateTranslation(0.35f, 0, 0) * Matrix4x4.CreateRotationZ(1.15f) * Matrix4x4.CreateTranslation(-0.36f, 0.49f, 0));
        for (var weed = 0; weed < 5; weed++)
        {
            // Each strand starts a little further along the rim, near radius 0.36, and hangs 0.06
            // lower at its end than the one before.
            var at = new Vector3(0.30f - 0.05f * weed, 0.50f, -0.22f - 0.03f * weed);
            mesh.Tube(MeshTools.Curve([at, at + new Vector3(0.10f, -0.04f, -0.10f), at + new Vector3(0.13f, -0.30f - 0.05f * weed, -0.15f), at + new Vector3(0.09f, -0.52f - 0.06f * weed, -0.13f)], 5),
                v => 0.022f * (1.05f - v), 6, MeshTools.Rise(Color.Hex("2E6E2E"), Color.Hex("7EC84A"), -0.2f, 0.5f));
        }
        var turned = new MeshData();
        turned.Append(mesh, Matrix4x4.CreateRotationY(0.75f));
        return new(turned, new Material { Gloss = 0.7f });
    }

    static Color CanColour(float around, float up)
    {
        var rust = Noise.Step(0.52f, 0.62f, Noise.Fractal(around * 9, up * 6, 4, 3));
        // The label fills heights 0.24 to 0.76, with a cream band from 0.38 to 0.62 and red on
        // both sides of it: 0.3 is red, 0.5 cream, 0.1 bare tin. Rust then covers at most 80
        // percent of whichever colour was chosen.
        var label = up is > 0.24f and < 0.76f ? MathF.Abs(up - 0.5f) < 0.12f ? Color.Hex("FFF4DC") : Color.Hex("E8503A") : Color.Hex("C2CACE");
        return Color.Mix(label, Color.Hex("9A5226"), rust * 0.8f);
    }

    public static Model Pearl()
    {
        var mesh = new MeshData();
        foreach (var upper in (ReadOnlySpan<bool>)[false, true])
        {
            var half = new MeshData().Grid(132, 14, (u, v) =>
            {
                // The fan opens 1.25 radians to either side. At v 0 the reach is 0, so that whole
                // row meets in one point at the hinge, while eleven waves along u scallop the
                // edge.
                var angle = (u - 0.5f) * 2.5f;
                var (sin, cos) = MathF.SinCos(angle);
                var reach = v * 0.62f * (1 + 0.035f * MathF.Cos(u * MathF.Tau * 11)) * (0.86f + 0.14f * MathF.Cos(angle));
                // The bowl is deepest near v 0.46 and comes back up to the rim at v 1, where the
                // sine's argument reaches pi. Min stops rounding from pushing it past that.
                return new(sin * reach, -0.22f * MathF.Sin(MathF.PI * Math.Min(1, 0.08f + v * 0.92f)) - 0.014f * v * MathF.Cos(u * MathF.Tau * 11), -cos * reach);
            }, vertex => vertex with { Color = Color.Mix(Color.Hex("FFDCE6"), Color.Hex("F28AA8"), Noise.Step(0.62f, 1, vertex.Uv.Y)) });
            // The upper half is the same bowl turned over about Z, then tipped up by 0.95 radians.
            // Both halves turn about the origin, where their hinge is, so the shift to z 0.30 must
            // come last.
            var open = upper ? Matrix4x4.CreateRotationZ(MathF.PI) * Matrix4x4.CreateRotationX(0.95f) : Matrix4x4.CreateRotationX(-0.08f);
            mesh.Append(half, open * Matrix4x4.CreateTranslation(0, 0, 0.30f));
        }
        var pearl = new MeshData().Ball(new(0, -0.03f, -0.03f), new(0.175f), 32, 20, MeshTools.Plain(Color.Hex("E8DED8")));
        return new(new ModelPart("shell", mesh, new() { Gloss = 0.6f, Sheen = 0.15f }), new ModelPart("pearl", pearl, new() { Gloss = 1.2f, Sheen = 0.3f }));
    }

    public static Model TreasureBox()
    {
        var (box, lid, gold) = (new MeshData(), new MeshData(), new MeshData());
        var wood = Planks(0.09f);
        var brass = MeshTools.Plain(Color.Hex("F2B83A"));
        box.Box(new(0, -0.22f, 0), new(1, 0.40f, 0.62f), wood);
        // a lid of arched planks
        lid.Grid(1, 14, (u, v) => Arch(u, v, 0.33f, 0.5f), wood);
        lid.Fan(new(-0.5f, 0, 0), Side(-0.5f), wood).Fan(new(0.5f, 0, 0), Side(0.5f), wood);
        lid.Box(new(0, 0, 0), new(1.0f, 0.02f, 0.62f), wood);
        foreach (var at in (ReadOnlySpan<float>)[-0.42f, 0, 0.42f])
        {
            // The brass arch has radius 0.35 against 0.33 for the wood, so it stands clear of the
            // planks instead of lying in the same surface.
            lid.Grid(2, 14, (u, v) => Arch(u, v, 0.35f, 0.045f) + new Vector3(at, 0, 0), brass);
            box.Box(new(at, -0.22f, 0), new(0.09f, 0.425f, 0.65f), brass);
        }
        box.Box(new(0, -0.03f, 0), new(1.03f, 0.05f, 0.65f), brass);
        lid.Box(new(0, 0.015f, 0), new(1.03f, 0.04f, 0.65f), brass);
        box.Box(new(0, -0.12f, -0.34f), new(0.17f, 0.17f, 0.05f), brass);
        box.Ball(new(0, -0.11f, -0.37f), new(0.028f, 0.034f, 0.015f), 12, 8, MeshTools.Plain(Color.Hex("3A2418")));
        // The second number given to Noise.Hash keeps the coin's place and its two tilts
        // independent of each other.
        for (var coin = 0; coin < 46; coin++)
        {
            var place = new Vector3((Noise.Hash(coin, 1) - 0.5f) * 0.86f, 0.01f + 0.11f * Noise.Hash(coin, 2), (Noise.Hash(coin, 3) - 0.5f) * 0.50f);
            // Ninths are tested before sevenths, so coin 0, which fits both, is red. Of the 46
            // pieces 6 are red, 6 blue and 34 gold.
            var disc = new MeshData().Lathe([new(0, 0), new(0.062f, 0), new(0.066f, 0.008f), new(0.062f, 0.016f), new(0, 0.016f)], 14, MeshTools.Plain(Color.Hex(coin % 9 == 0 ? "F24A6A" : coin % 7 == 0 ? "5AD8F2" : "FFD23A"), 0.25f));
            gold.Append(disc, Matrix4x4.CreateRotationX(Noise.Hash(coin, 4) - 0.5f) * Matrix4x4.CreateRotationZ(Noise.Hash(coin, 5) - 0.5f) * Matrix4x4.CreateTranslation(place));
        }
        // The lid is modelled shut, with its pivot on the lower back edge: the chest is 0.62 deep
        // and its lock is on the minus z side, so the hinge lies at z 0.31.
        return new(
            new ModelPart("box", box, new() { Gloss = 0.5f }),
            new ModelPart("gold", gold, Shiny),
            new ModelPart("lid", lid, new() { Gloss = 0.5f }) { Pivot = new(0, 0, 0.31f) });

        static Vector3 Arch(float u, float v, float radius, float half)
        {
            // v runs from the front edge over the top to the back. With radius 0.33 the arch is
            // about 0.24 high and 0.31 deep to each side, which matches the box below.
            var (sin, cos) = MathF.SinCos(v * MathF.PI);
            return new((u * 2 - 1) * half, sin * radius * 0.72f, -cos * radius * 0.94f);
        }

        // Fifteen points make the same 14 steps as the lid's grid, so the end walls meet its edge
        // point for point.
        static Vector3[] Side(float x) => [.. Enumerable.Range(0, 15).Select(at => Arch(0.5f, at / 14f, 0.33f, 0) + new Vector3(x, 0, 0))];
    }

    static Dress Planks(float width) => vertex =>
    {
        // Mixing height and depth gives both upright and level faces their stripes. Floor keeps
        // the planks on either side of zero apart, which a plain cast to int would join.
        var place = vertex.Position.Y + vertex.Position.Z * 0.6f;
        var plank = MathF.Floor(place / width);
        return vertex with { Color = Color.Mix(Color.Hex("8E4E26"), Color.Hex("B87040"), Noise.Hash((int)plank)) };
    };

    public static Model Bottle()
    {
        var (inside, glass) = (new MeshData(), new MeshData());
        // Each point is a radius and a height. The outline is closed at the bottom and open at the
        // lip, where the cork, at most 0.076 wide, fits the opening of 0.078.
        ReadOnlySpan<Vector2> outline =
        [
            new(0, -0.60f), new(0.20f, -0.60f), new(0.235f, -0.57f), new(0.24f, -0.50f), new(0.24f, 0.05f), new(0.225f, 0.15f),
            new(0.16f, 0.25f), new(0.095f, 0.33f), new(0.082f, 0.40f), new(0.080f, 0.54f), new(0.10f, 0.55f), new(0.10f, 0.60f), new(0.078f, 0.61f),
        ];
        // Upright walls get an alpha of 0.30 and level faces such as the bottom 0.55.
        glass.Lathe(outline, 36, vertex => vertex with { Color = Color.Hex("7AE0B8").WithAlpha(0.30f + 0.25f * MathF.Abs(vertex.Normal.Y)) });
        inside.Lathe([new(0, 0.46f), new(0.070f, 0.46f), new(0.076f, 0.66f), new(0.070f, 0.69f), new(0, 0.69f)], 20, MeshTools.Rise(Color.Hex("A8743E"), Color.Hex("D8A86A"), 0.46f, 0.69f));
        // the letter: a roll of paper with a red ribbon
        var letter = new MeshData().Grid(40, 8, (u, v) =>
        {
            // The paper winds 2.2 turns while its radius grows from 0.07 to 0.115, so its layers
            // lie about 0.02 apart. The ribbon's 0.118 just clears the outer one.
            var (sin, cos) = MathF.SinCos(u * MathF.Tau * 2.2f);
            var radius = 0.07f + 0.045f * u;
            return new(cos * radius, (v - 0.5f) * 0.62f, sin * radius);
        }, vertex => vertex with { Color = Color.Mix(Color.Hex("FFF2CC"), Color.Hex("E2BE84"), MathF.Pow(MathF.Abs(vertex.Uv.Y * 2 - 1), 6)) });
        letter.Ring(Vector3.Zero, Vector3.UnitY, 0.118f, 0.018f, MeshTools.Plain(Color.Hex("E8323A")), 24);
        inside.Append(letter, Matrix4x4.CreateRotationZ(0.10f) * Matrix4x4.CreateTranslation(0, -0.20f, 0));
        return new(new ModelPart("letter", inside, new() { Gloss = 0.2f }), new ModelPart("glass", glass, new() { Gloss = 1.4f, SeeThrough = true }));
    }
}
