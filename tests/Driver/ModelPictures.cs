/*
 * Draws registered models into PNG files, either one by itself or whole families on contact
 * sheets. Sheets groups the names, cuts each family into portions and hands them to Sheet, which
 * sets pictures from ModelShot in a grid over a colour gradient, with the names beneath. The steps
 * that take a stage read its window before the first picture is taken.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Driver;

/// <summary>Pictures of models: one by itself, or all on contact sheets, to see whether they belong together and whether two are alike.</summary>
static class ModelPictures
{
    const int SheetWidth = 1440, Label = 22, RowsOnSheet = 8;

    public static void One(Stage stage, Words words)
    {
        var (name, file) = (words.Next("a model's name"), words.Next("a file"));
        // Checked first, so that a misspelt name fails with a clear message before the window is
        // touched.
        if (!Models.Has(name))
            throw new StepFailed($"there is no model '{name}'");
        // The value is thrown away; the property is read for what its getter does.
        _ = stage.Window;
        var yaw = words.HasMore ? words.Number("yaw") : 0;
        ModelShot.Save(new(Models.Get(name)), file, yaw: yaw, pitch: words.HasMore ? words.Number("pitch") : 0);
    }

    public static void Sheets(Stage stage, Words words)
    {
        _ = stage.Window;
        Sheets(words.Next("a folder"), words.HasMore ? words.Next("a family") : null);
    }

    /// <summary>A sheet for each family: what stands before the _ in the names, and all lures together.</summary>
    public static void Sheets(string folder, string? only)
    {
        // "FS_012" belongs to FS and "0_Spoon" to LURE, while a name without exactly one
        // underscore goes to REST. LANDED is left out unless it is asked for by name.
        var families = Models.Names
            .Order(StringComparer.Ordinal)
            .GroupBy(name => name.Split('_') is [var family, _] ? char.IsDigit(family[0]) ? "LURE" : family : "REST")
            .Where(family => only is null ? family.Key != "LANDED" : family.Key == only);
        Directory.CreateDirectory(folder);
        foreach (var family in families)
        {
            var (width, height) = family.Key == "ROD" ? (720, 90) : (240, 170);
            // Eight rows fill a sheet: at 240 wide that makes 6 columns and 48 models, at 720 wide
            // 2 columns and 16 rods. What is left over goes on a further, shorter sheet.
            foreach (var (at, names) in family.Chunk(SheetWidth / width * RowsOnSheet).Index())
            {
                Sheet(names, width, height, false, Path.Combine(folder, $"{family.Key}-{at + 1}.png"));
                // Fish get a second sheet with the same models as silhouettes, in the same places,
                // so the two can be laid side by side.
                if (family.Key == "FS")
                    Sheet(names, width, height, true, Path.Combine(folder, $"{family.Key}-{at + 1}-unknown.png"));
            }
        }
    }

    static void Sheet(string[] names, int width, int height, bool unknown, string file)
    {
        var columns = SheetWidth / width;
        // Rounds up to whole rows: 13 names in 6 columns give (13 + 5) / 6 = 3 rows, each 170 + 22
        // high, so 576 in all.
        var sheetHeight = (names.Length + columns - 1) / columns * (height + Label);
        using var surface = SKSurface.Create(new SKImageInfo(SheetWidth, sheetHeight));
        using var water = SKShader.CreateLinearGradient(
            new(0, 0), new(0, sheetHeight), [new SKColor(0xFF2F9FC8), new SKColor(0xFF12427E)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = water };
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        using var font = new SKFont { Size = 14 };
        surface.Canvas.DrawPaint(paint);
        foreach (var (at, name) in names.Index())
        {
            // Fills row by row: in 6 columns the name at 7 stands in the second column of the
            // second row, at (240, 192).
            var (x, y) = (at % columns * width, at / columns * (height + Label));
            // Taken at twice the size and scaled down when drawn, which smooths the edges.
            using var picture = ModelShot.Take(new(Models.Get(name)) { Silhouette = unknown }, width * 2, height * 2, pitch: 5);
            using var image = SKImage.FromBitmap(picture);
            surface.Canvas.DrawImage(image, SKRect.Create(x, y, width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            surface.Canvas.DrawText(name, x + width / 2, y + height + 12, SKTextAlign.Center, font, ink);
        }
        using var data = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
    }
}
