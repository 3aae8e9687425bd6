using System.Numerics;
using System.Runtime.InteropServices;
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>What all skins share: painting pixel by pixel, and the eye.</summary>
static class SkinPixels
{
    public static Vector3 Rgb(Color colour) => new Vector3(colour.R, colour.G, colour.B) / 255;

    /// <summary>Fills a band of the skin, all its width. The function gets the column and how far down the band a pixel is, 0 to 1.</summary>
    public static void Fill(SKCanvas canvas, int width, int height, float top, Func<int, float, Vector4> pixel)
    {
        var pixels = new uint[width * height];
        Parallel.For(0, height, y =>
        {
            for (var x = 0; x < width; x++)
                pixels[y * width + x] = Pack(pixel(x, (y + 0.5f) / height));
        });
        using var image = SKImage.FromPixelCopy(
            new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul), MemoryMarshal.AsBytes(pixels.AsSpan()));
        using var paint = new SKPaint { BlendMode = SKBlendMode.Src };
        canvas.DrawImage(image, 0, top, new SKSamplingOptions(SKFilterMode.Nearest), paint);
    }

    /// <summary>Dark rim, an iris that is lighter below, a wide pupil, one big and one small spark.</summary>
    public static void Eye(SKCanvas canvas, float size, Color iris)
    {
        var middle = new SKPoint(SkinMap.Eye.X * size, SkinMap.Eye.Y * size);
        var radius = SkinMap.EyeRadius * size;
        using var paint = new SKPaint { IsAntialias = true };
        void Disc(float x, float y, float share, SKColor colour)
        {
            paint.Color = colour;
            canvas.DrawCircle(middle.X + x * radius, middle.Y + y * radius, share * radius, paint);
        }
        Disc(0, 0, 1.09f, new SKColor(14, 18, 28));
        using (var light = SKShader.CreateLinearGradient(
            middle with { Y = middle.Y - radius * 0.8f }, middle with { Y = middle.Y + radius * 0.8f },
            [Color.Mix(iris, Color.Hex("3A1C08"), 0.45f).Skia(), iris.Skia(), Color.Mix(iris, Color.White, 0.45f).Skia()], [0, 0.5f, 1], SKShaderTileMode.Clamp))
        {
            paint.Color = SKColors.White;
            paint.Shader = light;
            canvas.DrawCircle(middle, radius * 0.84f, paint);
            paint.Shader = null;
        }
        Disc(0, 0, 0.52f, new SKColor(10, 12, 20));
        Disc(-0.22f, -0.26f, 0.20f, SKColors.White);
        Disc(0.22f, 0.24f, 0.09f, new SKColor(255, 255, 255, 200));
    }

    static uint Pack(Vector4 colour)
    {
        var value = Vector4.Clamp(colour, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        return (uint)value.X | (uint)value.Y << 8 | (uint)value.Z << 16 | (uint)value.W << 24;
    }
}
