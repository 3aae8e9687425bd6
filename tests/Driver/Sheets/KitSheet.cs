/*
 * Paints interface pieces with their names below them, on as many numbered pages as they need.
 * Write collects the names, Arrange gives each piece a page and a rectangle, and Save opens a
 * surface on which Names paints one page. Places are counted in units of a 1280 by 1400 page, and
 * the scale changes only the pixels of the file.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using SkiaSharp;

namespace Ostrelle.Driver;

/// <summary>Contact sheets of the interface art, painted without a window: every piece with its name.</summary>
static class KitSheet
{
    const float Width = 1280, Height = 1400;

    /// <summary>Writes all sheets as pictures into the folder.</summary>
    public static void Write(string folder, float scale = 1)
    {
        UiKit.Register();
        Directory.CreateDirectory(folder);
        var pages = Arrange([.. UiKit.FamilySamples.Concat(Sprites.Names.ToArray()).Distinct()]);
        // The lambda captures the loop variable, so Save has to call it before it returns, as it
        // does.
        for (var i = 0; i < pages.Count; i++)
            Save(Path.Combine(folder, $"names-{i + 1}.png"), Width, Height, scale, pen => Names(pen, pages[i]));
    }

    static void Names(SheetPen pen, List<(string Name, SKRect Place)> pieces)
    {
        pen.Canvas.Clear(new(0x9F, 0xCF, 0xD8));
        foreach (var (name, place) in pieces)
        {
            pen.Shrunk(name, place);
            pen.Text(name, place.MidX, place.Bottom + 14, new(10, Palette.Ink), TextAlign.Center);
        }
    }

    static List<List<(string, SKRect)>> Arrange(string[] names)
    {
        List<List<(string, SKRect)>> pages = [[]];
        var (x, y, row) = (16f, 16f, 0f);
        // False sorts before true, so names that begin with "icon" come last.
        foreach (var name in names.OrderBy(name => name.StartsWith("icon", StringComparison.Ordinal)).ThenBy(name => name, StringComparer.Ordinal))
        {
            var art = Sprites.Get(name);
            var fit = MathF.Min(1, MathF.Min(180 / art.Width, 130 / art.Height));
            var (width, height) = (art.Width * fit, art.Height * fit);
            // Estimates the width of the name: 20 letters ask for 14 + 108 = 122, and a narrower
            // piece is centred in that cell.
            var cell = MathF.Max(width, 14 + 5.4f * name.Length);
            if (x + cell > Width)
                (x, y, row) = (16, y + row + 34, 0);
            // Tested after the line break above, because a new row may be the one that no longer
            // fits; the 30 keeps room for the name.
            if (y + height + 30 > Height)
            {
                pages.Add([]);
                (x, y, row) = (16, 16, 0);
            }
            pages[^1].Add((name, SKRect.Create(x + (cell - width) / 2, y, width, height)));
            (x, row) = (x + cell + 14, MathF.Max(row, height));
        }
        return pages;
    }

    static void Save(string path, float width, float height, float scale, Action<SheetPen> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)(width * scale), (int)(height * scale)));
        surface.Canvas.Scale(scale);
        draw(new(surface.Canvas));
        using var picture = surface.Snapshot();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(path);
        data.SaveTo(file);
    }
}
