/*
 * Builds and animates a splash out of four copies of one crown model and three particle systems.
 * Make assembles the object; Play, also called on enabling, sets the clock to zero, restarts the
 * systems and poses the crowns. Update then advances the clock and calls Shape until Length is
 * reached. Shape works out the whole pose from the clock and the order of the crowns, so nothing
 * else is carried from frame to frame.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>
/// Water thrown up where something breaks the surface: crowns inside each other, drops, mist and foam. It plays whenever its
/// object is shown, and again with <see cref="Play"/>.
/// </summary>
public sealed class WaterSplash : Component
{
    const string CrownModel = "EFFECT_Crown";
    const int Crowns = 4;
    const float Length = 1.1f;

    /// <summary>
    /// Starts at the end, so Update does nothing before the first Play.
    /// </summary>
    float time = Length;

    /// <summary>Radius in metres.</summary>
    public float Size { get; set; } = 0.4f;

    public static void Register() => Models.Register(CrownModel, BuildCrown);

    /// <summary>A splash to be placed on the water.</summary>
    public static SceneObject Make(string name, float size, SceneObject? parent = null)
    {
        var root = new SceneObject(name, parent);
        for (var crown = 0; crown < Crowns; crown++)
            new SceneObject("crown", root).Add<ModelRenderer>().Model = CrownModel;
        foreach (var style in Styles(size))
        {
            // These systems do not start by themselves, as Play restarts them together with the
            // crowns.
            var shower = new SceneObject("shower", root);
            var system = shower.Add<ParticleSystem>();
            (system.Style, system.PlaysOnEnable) = (style, false);
            shower.Add<WorldParticles>();
        }
        // The styles already have the size worked in, so a later change of Size alters the crowns
        // alone.
        root.Add<WaterSplash>().Size = size;
        return root;
    }

    public void Play()
    {
        time = 0;
        foreach (var shower in Object.AllInChildren<ParticleSystem>())
            shower.Restart();
        Shape();
    }

    public override void OnEnabled() => Play();

    public override void Update()
    {
        if (time >= Length)
            return;
        time += GameTime.Delta;
        Shape();
    }

    /// <summary>The inner crowns rise higher and later than the outer ones, then all fall back.</summary>
    void Shape()
    {
        var at = 0;
        foreach (var crown in Object.AllInChildren<ModelRenderer>())
        {
            // Each crown starts 0.035 s after the one before and runs for 0.935 s. The last ends
            // at 0.105 + 0.935 = 1.04 s, before Length, so the final call of Shape hides them all.
            var share = Math.Clamp((time - at * 0.035f) / (Length * 0.85f), 0, 1);
            // The power moves the peak forward to a share of about 0.28: a quick rise and a slow
            // fall.
            var rise = MathF.Sin(MathF.PI * MathF.Pow(share, 0.55f));
            var width = Size * (1.15f - 0.22f * at) * (0.55f + 0.65f * MathF.Sqrt(share));
            // The small floor keeps the height scale from reaching zero.
            crown.Object.LocalScale = new(width, MathF.Max(Size * (1.0f + 0.35f * at) * rise, 0.001f), width);
            // The crowns share one model; without the turn their tongues would stand in line.
            crown.Object.LocalAngles = new(0, at * 47, 0);
            // Stays opaque up to a share of about 0.55, then fades.
            crown.Tint = Color.White.WithAlpha(share is 0 or 1 ? 0 : MathF.Min(1, (1 - share) * 2.2f));
            at++;
        }
    }

    static IEnumerable<ParticleStyle> Styles(float size)
    {
        // Speeds grow with the root of the size, so heights grow with the size itself. For 0.4 it
        // is about 1.98, and the fastest drop, at 2.1 times that, can climb about 0.88 m.
        var reach = MathF.Sqrt(size * 9.8f);
        yield return new()
        {
            Sprite = "Particle/Drop", Burst = 150, Most = 150, Life = (0.5f, 1.0f), Size = (0.012f, 0.055f), Speed = (reach * 0.5f, reach * 2.1f),
            Direction = Vector3.UnitY, Spread = 0.42f, Gravity = new(0, -9.8f, 0), Stretch = 0.25f, Area = new(size, 0.02f, size),
            To = new(235, 248, 255, 200),
        };
        yield return new()
        {
            Sprite = "Particle/Soft", Burst = 14, Most = 14, Life = (0.5f, 0.9f), Size = (size * 0.8f, size * 1.5f), Speed = (0.1f, reach * 0.5f),
            Direction = Vector3.UnitY, Spread = 0.6f, Growth = 1.6f, Area = new(size, size * 0.3f, size), From = new(255, 255, 255, 46), Drag = 0.8f,
        };
        yield return new()
        {
            Sprite = "Particle/Foam", Burst = 46, Most = 46, Life = (0.9f, 1.8f), Size = (0.05f, 0.16f), Speed = (0.2f, size * 1.8f),
            Direction = Vector3.UnitX, Spread = 0.99f, Area = new(size * 2, 0.01f, size * 2), From = new(255, 255, 255, 220), Drag = 0.9f,
            Gravity = new(0, -0.05f, 0),
        };
    }

    /// <summary>Seventeen tongues of uneven height around a ring of radius 1, clearer below than at their tips.</summary>
    static Model BuildCrown()
    {
        const int Tongues = 17, Steps = 6;
        var chance = new Chance(8);
        var heights = new float[Tongues];
        for (var i = 0; i < Tongues; i++)
            heights[i] = 0.25f + 0.75f * MathF.Pow(chance.Next(), 1.6f);
        float Height(float u)
        {
            // The fraction runs through one arch per tongue and is 0 between tongues, leaving the
            // rim of 0.16. At u = 1 the index would be 17; the remainder brings it back to 0 and
            // the ring closes.
            var at = u * Tongues;
            var tongue = MathF.Pow(MathF.Sin(MathF.PI * (at - MathF.Floor(at))), 1.4f);
            return 0.16f + heights[(int)at % Tongues] * tongue;
        }
        var mesh = new MeshData().Grid(Tongues * Steps, 3, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            var height = Height(u) * v;
            var radius = 0.62f + 0.42f * height * height + 0.10f * v;
            return new(cos * radius, height, sin * radius);
        }, vertex => vertex with { Color = Color.White.WithAlpha(0.07f + 0.50f * vertex.Uv.Y * vertex.Uv.Y), Glow = 0.55f });
        for (var tongue = 0; tongue < Tongues; tongue++)
            for (var bead = 0; bead < 3; bead++)
            {
                var (sin, cos) = MathF.SinCos((tongue + 0.5f + chance.Between(-0.2f, 0.2f)) * MathF.Tau / Tongues);
                // Beads hang above the tip, which lies at 0.16 + the tongue's height. For a height
                // of 1 that is 1.16, with beads at 1.22, 1.35 and 1.48.
                var height = 0.2f + heights[tongue] * (1.02f + 0.13f * bead);
                var radius = 0.74f + 0.42f * height * height;
                mesh.Ball(new(cos * radius, height, sin * radius), new(0.034f - 0.007f * bead), 4, 2,
                    MeshTools.Plain(Color.White.WithAlpha(0.9f), 0.55f));
            }
        return new(mesh, new Material { SeeThrough = true, Gloss = 0.6f });
    }
}
