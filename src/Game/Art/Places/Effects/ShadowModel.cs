using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>A fish below the surface as one sees it from above: a soft dark shape that lies flat on the water, along x.</summary>
public static class ShadowModel
{
    public const string Name = "EFFECT_Shadow";

    static readonly Color Ink = new(6, 34, 58);

    public static void Register() => Models.Register(Name, Build);

    static Model Build()
    {
        var mesh = new MeshData().Grid(40, 10, (u, v) => new(u * 1.18f, 0, (2 * v - 1) * HalfWidth(u * 1.18f)), vertex =>
        {
            var edge = 1 - MathF.Pow(MathF.Abs(2 * vertex.Uv.Y - 1), 1.6f);
            return vertex with { Color = Ink.WithAlpha(0.52f * edge * Noise.Step(0, 0.08f, vertex.Uv.X) * (1 - Noise.Step(0.84f, 1, vertex.Uv.X))), Glow = 1 };
        });
        return new(mesh, new Material { SeeThrough = true });
    }

    /// <summary>Head, body with its side fins, thin root and the tail.</summary>
    static float HalfWidth(float x)
    {
        var body = x < 1 ? 0.11f * MathF.Pow(MathF.Sin(MathF.PI * MathF.Pow(x, 0.62f)), 0.8f) : 0;
        var fins = 0.05f * MathF.Exp(-MathF.Pow((x - 0.34f) / 0.07f, 2));
        var tail = 0.07f * Noise.Step(0.92f, 1.18f, x);
        // seen from low over the water it would be a mere line
        return 1.7f * (0.02f + body + fins + tail);
    }
}
