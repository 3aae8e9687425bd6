/*
 * Turns a LureShape into a model of two parts, the painted body and a clear one. Build makes a
 * LureModel, runs the builder that Kinds holds for its kind, and then hands the shape and the half
 * height left behind to LureSkin for the painting. The builders share the mesh and helpers for
 * body, eyes and feathers. Pieces that take no paint point at the blank spot of the skin and show
 * their own colour.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Builds lures: about 1 long along x, the ring for the line at 0, hooks below.</summary>
sealed class LureModel
{
    static readonly Dictionary<LureKind, Action<LureModel>> Kinds = new()
    {
        [LureKind.Spoon] = lure => lure.Spoon(),
        [LureKind.Popper] = lure => lure.Popper(),
        [LureKind.Minnow] = lure => lure.Minnow(),
        [LureKind.Spinner] = lure => lure.Spinner(),
        [LureKind.Jig] = lure => lure.Jig(),
        [LureKind.Shad] = lure => lure.Shad(),
    };

    readonly LureShape shape;
    readonly MeshData mesh = new();
    /// <summary>
    /// Filled by Minnow alone, for its diving lip; for the other kinds this part stays empty.
    /// </summary>
    readonly MeshData clear = new();
    readonly Dress metal;
    /// <summary>
    /// The body's half height along its length, which the skin is painted by. Each builder replaces
    /// this default, through Body or directly.
    /// </summary>
    Func<float, float> halfHeight = _ => 0.1f;

    LureModel(LureShape shape)
    {
        this.shape = shape;
        metal = Blank(shape.Metal);
    }

    public static Model Build(LureShape shape)
    {
        var lure = new LureModel(shape);
        // Has to run before the skin is made, because the builder sets the halfHeight that
        // LureSkin receives.
        Kinds[shape.Kind](lure);
        var skin = new LureSkin(shape, lure.halfHeight);
        var material = new Material
        {
            Skin = skin.Paint,
            GlowSkin = shape.Glow == default ? null : skin.PaintGlow,
            SkinSize = 512,
            Gloss = 1.1f,
            Sheen = shape.Sheen,
        };
        return new(new ModelPart("body", lure.mesh, material), new ModelPart("clear", lure.clear, new() { Gloss = 1.3f, SeeThrough = true }));
    }

    static Dress Blank(Color colour, float glow = 0) => vertex => vertex with { Color = colour, Uv = SkinMap.Blank, Glow = glow };

    /// <summary>A bent leaf of metal, its painted face to the side.</summary>
    void Spoon()
    {
        // The leaf is cupped by 0.9 * y * y, about 0.025 at its highest edge of 0.165, and the
        // sine and cosine terms bend it along its length.
        Body(0.08f, 0.92f, t => 0.165f * Leaf(t, 0.85f), _ => 0.022f,
            t => 0.05f * MathF.Sin(t * MathF.Tau), (t, y) => 0.9f * y * y - 0.05f * MathF.Cos(t * MathF.Tau));
        mesh.Ring(new(0.04f, 0, 0), Vector3.UnitZ, 0.045f, 0.009f, metal);
        mesh.Ring(new(0.955f, -0.005f, 0), Vector3.UnitZ, 0.042f, 0.009f, metal);
        mesh.Treble(new(1.02f, -0.03f, 0), new(0.75f, -0.8f, 0), 0.30f, metal);
    }

    /// <summary>A fat body with a cup for a face, and feathers behind.</summary>
    void Popper()
    {
        // Blunt in front and closed behind: 1 at t 0, about 0.8 at 0.5 and 0 at 1.
        static float Round(float t) => MathF.Sqrt(Math.Max(0, 1 - MathF.Pow(t, 2.6f))) * (1 - 0.25f * t);
        Body(0.05f, 0.75f, t => 0.137f * Round(t), t => 0.122f * Round(t));
        // The cup begins with the body's own front radii, 0.137 and 0.122, and sinks 0.09 at its
        // middle. Change these with the body's, or a gap opens at the rim.
        mesh.Grid(24, 6, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            var reach = 1 - v;
            return new Vector3(0.05f + 0.09f * (1 - reach * reach), cos * 0.137f * reach, sin * 0.122f * reach);
        }, Blank(shape.Accent));
        mesh.Ring(new(0.05f, 0, 0), Vector3.UnitX, 0.128f, 0.012f, Blank(Color.Mix(shape.Accent, Color.White, 0.35f)), 28);
        mesh.Ring(new(0.03f, 0, 0), Vector3.UnitZ, 0.032f, 0.008f, metal);
        Eyes(0.17f, 0.045f, 0.040f);
        Feathers(new(0.73f, 0, 0), 34, 0.30f, 0.36f, Vector3.UnitX);
        mesh.Treble(new(0.42f, -0.15f, 0), new(0.12f, -1, 0), 0.30f, metal);
    }

    void Minnow()
    {
        // Only the stretch from 0.03 to 0.97 of the leaf is used, so the ends stay blunt instead
        // of running to a point. A lean of 0.72 puts the fullest place near 0.38.
        Body(0.06f, 0.92f, t => 0.100f * Leaf(0.03f + 0.94f * t, 0.72f), t => 0.062f * Leaf(0.03f + 0.94f * t, 0.68f));
        Eyes(0.165f, 0.028f, 0.034f);
        mesh.Ring(new(0.035f, 0.005f, 0), Vector3.UnitZ, 0.032f, 0.007f, metal);
        // The lip runs from under the chin forwards and down to x -0.06, y -0.215, and narrows to
        // 65 percent of its width.
        clear.Grid(8, 5, (u, v) => new Vector3(0.10f - 0.16f * v, -0.045f - 0.17f * v, (u * 2 - 1) * 0.055f * (1 - 0.35f * v * v)),
            vertex => vertex with { Color = new(214, 240, 255, 150) });
        mesh.Treble(new(0.40f, -0.115f, 0), new(0.08f, -1, 0), 0.26f, metal);
        mesh.Treble(new(0.95f, -0.02f, 0), new(0.25f, -1, 0), 0.24f, metal);
    }

    /// <summary>A turning blade on a wire with beads.</summary>
    void Spinner()
    {
        mesh.Tube(new Vector3(0.06f, 0, 0), new Vector3(0.80f, 0, 0), 0.008f, 6, metal);
        mesh.Ring(new(0.03f, 0, 0), Vector3.UnitZ, 0.036f, 0.009f, metal);
        var leaf = new MeshData();
        // Set directly instead of through Body, because the painted blade goes into a mesh of its
        // own that is turned before it joins the lure.
        halfHeight = t => 0.105f * Leaf(t, 1.2f);
        leaf.Skinned(0, 0.46f, halfHeight, _ => 0.010f, null, (t, y) => 1.8f * y * y + 0.05f * MathF.Sin(t * MathF.PI));
        mesh.Append(leaf, Matrix4x4.CreateRotationZ(0.55f) * Matrix4x4.CreateTranslation(0.27f, 0.02f, -0.05f));
        mesh.Tube([new(0.27f, 0, 0), new(0.25f, 0.03f, -0.03f), new(0.29f, 0.04f, -0.04f)], _ => 0.007f, 6, metal);
        for (var bead = 0; bead < 6; bead++)
        {
            // The first five beads alternate between 0.034 and 0.042; the last is larger and sits
            // 0.02 further back to make room.
            var radius = bead == 5 ? 0.062f : 0.034f + 0.008f * (bead % 2);
            mesh.Ball(new(0.42f + bead * 0.062f + (bead == 5 ? 0.02f : 0), 0, 0), new(radius), 14, 9, Blank(bead % 2 == 0 ? shape.Accent : shape.Second));
        }
        Feathers(new(0.80f, 0, 0), 34, 0.30f, 0.42f, Vector3.UnitX);
        mesh.Treble(new(0.83f, -0.03f, 0), new(0.35f, -1, 0), 0.27f, metal);
    }

    /// <summary>A round head with a skirt of rubber threads around a big hook.</summary>
    void Jig()
    {
        // An ellipse, used for both height and width, so the head is round. The floor of 0.001
        // leaves a radius of about 0.005 at the ends instead of none.
        halfHeight = t => 0.15f * MathF.Sqrt(Math.Max(0.001f, 4 * t * (1 - t)));
        mesh.Skinned(0.02f, 0.32f, halfHeight, halfHeight);
        Eyes(0.13f, 0.03f, 0.046f);
        mesh.Ring(new(0.09f, 0.175f, 0), Vector3.UnitZ, 0.036f, 0.010f, metal);
        mesh.Tube(new Vector3(0.29f, 0, 0), new Vector3(0.37f, 0, 0), 0.055f, 14, Blank(Color.Mix(shape.Accent, Color.Hex("201018"), 0.6f)));
        Feathers(new(0.34f, 0, 0), 96, 0.62f, 0.52f, new(1, -0.10f, 0));
        mesh.Hook(new(0.30f, 0.02f, 0), Vector3.Normalize(new(1, 0.12f, 0)), Vector3.Normalize(new(-0.1f, 1, 0)), 0.62f, 0.014f, metal);
    }

    /// <summary>A soft ringed fish with a paddle that beats.</summary>
    void Shad()
    {
        // The head swells over the first fifth, until t * 4.5 + 0.07 reaches 1 near t 0.21; from
        // there the body thins towards the tail, to 38 percent of its height.
        Body(0.04f, 0.70f, t => 0.125f * MathF.Pow(Math.Min(1, t * 4.5f + 0.07f), 0.6f) * (1 - 0.62f * t * t) * Ripple(t), t => 0.095f * MathF.Pow(Math.Min(1, t * 4.5f + 0.07f), 0.6f) * (1 - 0.66f * t * t) * Ripple(t));
        var soft = Blank(shape.Flank);
        mesh.Tube(MeshTools.Curve([new(0.68f, 0, 0), new(0.76f, 0.005f, 0), new(0.84f, 0.01f, 0)], 5), v => 0.040f - 0.012f * MathF.Sin(v * MathF.PI), 12, soft);
        mesh.Ball(new(0.90f, 0.01f, 0), new(0.075f, 0.125f, 0.028f), 18, 12, vertex => vertex with
        {
            Color = Color.Mix(shape.Flank, shape.Accent, Noise.Step(0.84f, 0.92f, vertex.Position.X)),
            Uv = SkinMap.Blank,
        });
        Eyes(0.135f, 0.035f, 0.036f);
        mesh.Ring(new(0.03f, 0.03f, 0), Vector3.UnitZ, 0.036f, 0.009f, metal);
        mesh.Hook(new(0.26f, 0.05f, 0), Vector3.Normalize(new(0.75f, 0.65f, 0)), Vector3.Normalize(new(-0.65f, 0.75f, 0)), 0.40f, 0.012f, metal);
    }

    /// <summary>Pointed at both ends and fullest in the middle, or nearer to the front where the lean is below 1.</summary>
    static float Leaf(float t, float lean) => MathF.Pow(Math.Max(0, MathF.Sin(MathF.PI * MathF.Pow(t, lean))), 0.7f);

    /// <summary>
    /// The sixth power turns the sine into narrow grooves, up to 5 percent deep, at five places
    /// from about t 0.42 to 0.91. At 0.35 the groove is almost nothing, so the start leaves no
    /// visible step.
    /// </summary>
    static float Ripple(float t) => t < 0.35f ? 1 : 1 - 0.05f * MathF.Pow(MathF.Abs(MathF.Sin(t * 26)), 6);

    void Body(float from, float to, Func<float, float> height, Func<float, float> width, Func<float, float>? sway = null, Func<float, float, float>? bow = null)
    {
        halfHeight = height;
        mesh.Skinned(from, to, height, width, sway, bow);
    }

    /// <summary>
    /// Call it after the body is in the mesh, since the eyes find their depth from the vertices
    /// already there.
    /// </summary>
    void Eyes(float x, float y, float radius)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // Takes the outermost vertex within 0.03 of the eye's place in x and y, or 0.05 where
            // there is none.
            var depth = mesh.Vertices.Where(vertex => MathF.Abs(vertex.Position.X - x) < 0.03f && MathF.Abs(vertex.Position.Y - y) < 0.03f)
                .Select(vertex => MathF.Abs(vertex.Position.Z)).DefaultIfEmpty(0.05f).Max();
            mesh.Grid(18, 5, (u, v) =>
            {
                var (sin, cos) = MathF.SinCos(u * MathF.Tau);
                // v 0 is the top of the dome and v 1 its edge, which sinks 0.008 below the depth
                // found so that it does not float over the body.
                var (ring, height) = MathF.SinCos(v * MathF.PI / 2);
                return new Vector3(x + cos * ring * radius, y + sin * ring * radius, side * (depth - 0.008f + height * radius * 0.45f));
            }, vertex => vertex with
            {
                Uv = SkinMap.Eye + new Vector2(vertex.Position.X - x, y - vertex.Position.Y) / radius * SkinMap.EyeRadius,
                Glow = 0.25f,
            });
        }
    }

    /// <summary>Hair in the lure's two colours, spreading and sagging.</summary>
    void Feathers(Vector3 root, int count, float length, float spread, Vector3 way)
    {
        for (var hair = 0; hair < count; hair++)
        {
            // The shape's seed is part of each hash, so lures with different seeds can get
            // different hair.
            float Random(int what) => Noise.Hash(hair, what, shape.Seed);
            // Steps of the golden angle, about 137.5 degrees, together with the square root below,
            // spread the hairs evenly over a disc instead of crowding its middle.
            var (sin, cos) = MathF.SinCos(hair * 2.39996f);
            var aside = new Vector3(0, cos, sin) * MathF.Sqrt((hair + 0.5f) / count);
            var reach = length * (0.75f + 0.35f * Random(1));
            var start = root + aside * spread * 0.10f;
            var wave = new Vector3(0, Random(2) - 0.5f, Random(3) - 0.5f) * 0.10f;
            // The wave is added at the second point and taken away at the third, which gives each
            // hair a slight S; the last point also sags by 0.08 of the reach.
            var path = MeshTools.Curve(
            [
                start,
                start + (way * 0.33f + aside * spread * 0.52f + wave) * reach,
                start + (way * 0.68f + aside * spread * 0.72f - wave) * reach,
                start + (way + aside * spread * 0.70f + wave * 2 - Vector3.UnitY * 0.08f) * reach,
            ], 3);
            // Of every five hairs one is a pale second colour, two are accent and two the plain
            // second colour.
            var colour = (hair % 5) switch { 0 => Color.Mix(shape.Second, Color.White, 0.5f), < 3 => shape.Accent, _ => shape.Second };
            mesh.Tube(path, v => 0.0085f * (1.1f - 0.7f * v), 4, Blank(colour));
        }
    }
}
