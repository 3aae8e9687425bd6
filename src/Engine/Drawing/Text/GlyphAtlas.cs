using Raylib_cs;
using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>Where one letter in one size and layer lies: its box around the pen point (shares of the text size, y up) and in the texture.</summary>
readonly record struct GlyphCell(int Key, float Left, float Bottom, float Right, float Top, float TextureLeft, float TextureTop, float TextureRight, float TextureBottom);

/// <summary>
/// White masks of letters, drawn on first use. A mask serves every colour. There is a layer for the letter's body and
/// one for each width of outline.
/// </summary>
sealed unsafe class GlyphAtlas : IDisposable
{
    const int Largest = 320;
    const float Fattening = 0.02f; // also rounds the corners, which makes the scripts look related
    const float DenseOutline = 0.8f;

    static readonly int[] Buckets = [16, 24, 36, 54, 81, 122, 183];

    readonly AtlasPage page = new(PixelFormat.UncompressedGrayAlpha);
    readonly SKBitmap mask = new(new SKImageInfo(Largest, Largest, SKColorType.Alpha8, SKAlphaType.Premul));
    readonly SKCanvas canvas;
    readonly ushort[] pixels = new ushort[Largest * Largest];
    readonly SKPaint pen = new() { IsAntialias = true, Color = SKColors.White, Style = SKPaintStyle.StrokeAndFill, StrokeJoin = SKStrokeJoin.Round };
    int round = 1;

    public GlyphAtlas() => canvas = new(mask);

    public uint Texture => page.Texture;

    /// <summary>Set when a letter found no room. The atlas is then to be cleared as soon as nothing drawn from it is pending.</summary>
    public bool Full { get; private set; }

    public void Clear()
    {
        page.Clear();
        round++;
        Full = false;
    }

    /// <summary>The smallest size that needs hardly any enlarging.</summary>
    public static int Bucket(float pixels)
    {
        var bucket = 0;
        while (bucket < Buckets.Length - 1 && Buckets[bucket] < 0.94f * pixels)
            bucket++;
        return bucket;
    }

    public static int Layer(float outline) => (int)(outline * 100 + 0.5f);

    /// <summary>The letter's cell, drawn now if it is new. Without room the cell is empty.</summary>
    public GlyphCell Find(Letter letter, int bucket, int layer)
    {
        var key = round << 16 | layer << 8 | bucket;
        foreach (ref readonly var cell in letter.Cells.AsSpan())
            if (cell.Key == key)
                return cell;
        if (Full)
            return default;
        var made = Draw(letter, Buckets[bucket], layer / 100f) with { Key = key };
        if (!Full)
            letter.Cells = [.. letter.Cells.Where(cell => cell.Key >> 16 == round), made];
        return made;
    }

    public void Dispose()
    {
        page.Dispose();
        canvas.Dispose();
        mask.Dispose();
        pen.Dispose();
    }

    GlyphCell Draw(Letter letter, int size, float outline)
    {
        using var shape = letter.Shape();
        if (shape.IsEmpty)
            return default;
        var scale = size / FontFace.Em;
        var stroke = outline == 0 ? Fattening : letter.Dense ? outline * DenseOutline : outline;
        var ink = shape.TightBounds;
        var edge = stroke * size / 2 + 1.5f;
        var (left, top) = ((int)MathF.Floor(ink.Left * scale - edge), (int)MathF.Floor(ink.Top * scale - edge));
        var width = Math.Min(Largest, (int)MathF.Ceiling(ink.Right * scale + edge) - left);
        var height = Math.Min(Largest, (int)MathF.Ceiling(ink.Bottom * scale + edge) - top);
        if (!page.TryAdd(width, height, out var x, out var y))
        {
            Full = true;
            return default;
        }
        canvas.Clear();
        canvas.Save();
        canvas.Translate(-left, -top);
        canvas.Scale(scale);
        pen.StrokeWidth = stroke * FontFace.Em;
        canvas.DrawPath(shape, pen);
        canvas.Restore();
        Upload(x, y, width, height);

        // Half a pixel less on each side, all of it empty, keeps the neighbours out.
        const float Texel = 1f / AtlasPage.Size, Half = 0.5f;
        return new(0, (left + Half) / size, -(top + height - Half) / size, (left + width - Half) / size, -(top + Half) / size,
            (x + Half) * Texel, (y + Half) * Texel, (x + width - Half) * Texel, (y + height - Half) * Texel);
    }

    /// <summary>Both channels hold the mask: white multiplied by its alpha.</summary>
    void Upload(int left, int top, int width, int height)
    {
        var rows = mask.GetPixelSpan();
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                pixels[y * width + x] = (ushort)(rows[y * mask.RowBytes + x] * 0x101);
        fixed (ushort* data = pixels)
            page.Write(left, top, width, height, data);
    }
}
