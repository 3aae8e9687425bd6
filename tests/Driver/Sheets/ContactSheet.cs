/*
 * Scales each given picture into a cell of 240 by 360, writes its file name below and saves the
 * grid as one PNG. The folder overload sorts its paths and passes them on, while the array
 * overload keeps the order it gets, so a caller decides with order and columns what stands side by
 * side.
 */
using SkiaSharp;

namespace Ostrelle.Driver;

/// <summary>All pictures of a folder side by side with their names, for a look at everything at once.</summary>
static class ContactSheet
{
    const int Width = 240, Height = 360, Label = 20;

    public static void Write(string folder, string file) => Write([.. Directory.GetFiles(folder, "*.png").Order(StringComparer.Ordinal)], file);

    public static void Write(string[] pictures, string file, int columns = 8)
    {
        // Rounds up: 17 pictures in 8 columns make (17 + 7) / 8 = 3 rows.
        var rows = (pictures.Length + columns - 1) / columns;
        using var surface = SKSurface.Create(new SKImageInfo(columns * Width, Math.Max(rows, 1) * (Height + Label)));
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        using var font = new SKFont { Size = 11 };
        surface.Canvas.Clear(new SKColor(0xFF16344A));
        foreach (var (at, path) in pictures.Index())
        {
            var (x, y) = (at % columns * Width, at / columns * (Height + Label));
            using var picture = SKImage.FromEncodedData(path);
            // The smaller ratio keeps the proportions inside a margin of 2; a picture of 640 by
            // 960 gets min(236 / 640, 356 / 960) = 0.369.
            var scale = Math.Min((Width - 4f) / picture.Width, (Height - 4f) / picture.Height);
            surface.Canvas.DrawImage(picture, SKRect.Create(x + 2, y + 2, picture.Width * scale, picture.Height * scale), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            var name = Path.GetFileNameWithoutExtension(path);
            surface.Canvas.DrawText(name.Length > 40 ? name[^40..] : name, x + Width / 2, y + Height + 12, SKTextAlign.Center, font, ink);
        }
        using var data = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
    }
}
