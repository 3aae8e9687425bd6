/*
 * Paints the 32 by 32 pictures behind the "Particle/" names that particle styles ask for. Register
 * ties each name to a painter through Add, and the painters draw in fractions of the size they are
 * given. A style finds its picture only by the name, so a name changed here must change in the
 * styles as well.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>The small pictures that particles are made of. All are white or pale: the style's colour tints them.</summary>
public static class ParticleArt
{
    public static void Register()
    {
        Add("Particle/Soft", (canvas, size) => Disc(canvas, size, (0, 255), (0.25f, 170), (0.6f, 50), (1, 0)));
        Add("Particle/Drop", (canvas, size) => Disc(canvas, size, (0, 255), (0.62f, 245), (0.80f, 190), (1, 0)));
        Add("Particle/Spark", PaintSpark);
        Add("Particle/Foam", PaintFoam);
        Add("Particle/Petal", PaintPetal);
    }

    static void Add(string name, Action<SKCanvas, float> paint) =>
        Sprites.Register(name, new(32, 32, (canvas, width, _) => paint(canvas, width)));

    /// <summary>
    /// Alphas must lie within 0 to 255 because of the cast, and positions must rise from 0 to 1.
    /// The last alpha of 0 lets the disc end without a rim. Between stops the alpha blends: Soft
    /// has 110 at 0.425, midway between 170 and 50.
    /// </summary>
    static void Disc(SKCanvas canvas, float size, params (float At, int Alpha)[] steps)
    {
        using var shade = SKShader.CreateRadialGradient(
            new(size / 2, size / 2), size / 2,
            [.. steps.Select(step => SKColors.White.WithAlpha((byte)step.Alpha))],
            [.. steps.Select(step => step.At)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shade, IsAntialias = true };
        canvas.DrawCircle(size / 2, size / 2, size / 2, paint);
    }

    static void PaintSpark(SKCanvas canvas, float size)
    {
        Disc(canvas, size, (0, 150), (0.3f, 40), (1, 0));
        var (middle, thin) = (size / 2, size * 0.045f);
        using var path = new SKPathBuilder();
        path.MoveTo(middle, 0);
        // Offsets from the middle, tips and waist points in turn. The top tip is the starting
        // point above, and filling closes the outline.
        foreach (var (x, y) in ((float, float)[])[(thin, -thin), (middle, 0), (thin, thin), (0, middle), (-thin, thin), (-middle, 0), (-thin, -thin)])
            path.LineTo(middle + x, middle + y);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        using var star = path.Detach();
        canvas.DrawPath(star, paint);
    }

    static void PaintFoam(SKCanvas canvas, float size)
    {
        var chance = new Chance(4);
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha(210), IsAntialias = true };
        // The farthest reach is 0.72 + 0.24 = 0.96 of the size, so no bubble is cut off at the
        // picture's edge.
        for (var bubble = 0; bubble < 9; bubble++)
            canvas.DrawCircle(size * chance.Between(0.28f, 0.72f), size * chance.Between(0.30f, 0.70f), size * chance.Between(0.08f, 0.24f), paint);
    }

    static void PaintPetal(SKCanvas canvas, float size)
    {
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.DrawOval(size * 0.5f, size * 0.5f, size * 0.46f, size * 0.26f, paint);
    }
}
