using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// The water's own colour around the viewer, and its depth as alpha. Shallows and foam fit the shore because they come from
/// the land's own function.
/// </summary>
static unsafe class WaterBottom
{
    const int Size = 256;
    public const float Near = 4, Length = 154, Width = 24, Deepest = 6;

    public static Color[] Measure(Func<float, float, float> ground, Water water)
    {
        var colors = new Color[Size * Size];
        Parallel.For(0, Size, row =>
        {
            // Finer near the viewer, where the shore is seen best; water.frag reads it back the same way.
            var share = (row + 0.5f) / Size;
            var ahead = Length * share * share;
            for (var column = 0; column < Size; column++)
                colors[row * Size + column] = At(-ground(((column + 0.5f) / Size - 0.5f) * (Width + ahead), Near - ahead), water);
        });
        return colors;
    }

    public static uint Upload(Color[] colors)
    {
        fixed (Color* first = colors)
            return GlTexture.Make(Size, Size, Gl.Rgba8, Gl.Rgba, Gl.UnsignedByte, first, mips: false);
    }

    /// <summary>From shallow to deep, with the ground shining through clear water.</summary>
    static Color At(float depth, Water water)
    {
        var hidden = 1 - MathF.Exp(-MathF.Max(depth, 0) * water.Density);
        var body = Vector3.Lerp(water.Shallow.ToVector3(), water.Deep.ToVector3(), hidden);
        var bed = water.Bed.ToVector3() * water.Shallow.ToVector3() * 1.15f;
        return Vector3.Lerp(body, bed, (1 - hidden) * 0.35f * water.Clear).ToColor().WithAlpha(depth / Deepest);
    }
}
