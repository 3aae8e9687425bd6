using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>One letter in one size and layer. <paramref name="Ink"/> lies around the pen point, in shares of the text size, y up.</summary>
readonly record struct GlyphCell(int Key, Box Ink, Source Source);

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

    readonly SKBitmap mask = new(new SKImageInfo(Largest, Largest, SKColorType.Alpha8, SKAlphaType.Premul));
    readonly uint[] pixels = new uint[Largest * Largest];
    readonly SKPaint pen = new() { IsAntialias = true, Color = SKColors.White, Style = SKPaintStyle.StrokeAndFill, StrokeJoin = SKStrokeJoin.Round };
    readonly Sheet sheet;
    LetterPage page = null!;

    // Letters outlive an atlas: their cells are valid for the round they were drawn in.
    static int rounds;
    int round;

    public GlyphAtlas(Sheet sheet)
    {
        this.sheet = sheet;
        Clear();
    }

    /// <summary>Set when a letter found no room. The atlas is then to be cleared as soon as nothing drawn from it is pending.</summary>
    public bool IsFull { get; private set; }

    /// <summary>For plain fills, so that they need no other texture.</summary>
    public Source White { get; private set; }

    public void Clear()
    {
        page = new(Sheets.Width, sheet.Rows, sheet.FirstRow);
        round = ++rounds;
        IsFull = false;
        MakeWhite();
    }

    /// <summary>Which painted size serves a wanted one. Small letters are taken larger and shrunk, which keeps them sharp between pixels.</summary>
    public static int Bucket(float pixels)
    {
        var least = pixels * (pixels < 30 ? 1.35f : 0.94f);
        var bucket = 0;
        while (bucket < Buckets.Length - 1 && Buckets[bucket] < least)
            bucket++;
        return bucket;
    }

    public static int Layer(float outline) => Math.Clamp((int)(outline * 100 + 0.5f), 1, 255);

    /// <summary>The letter's cell, drawn now if it is new. Without room the cell is empty.</summary>
    public GlyphCell Find(Letter letter, int bucket, int layer)
    {
        var key = round << 16 | layer << 8 | bucket;
        foreach (ref readonly var cell in letter.Cells.AsSpan())
            if (cell.Key == key)
                return cell;
        if (IsFull)
            return default;
        var made = Draw(letter, Buckets[bucket], layer / 100f) with { Key = key };
        if (!IsFull)
            letter.Cells = [.. letter.Cells.Where(cell => cell.Key >> 16 == round), made];
        return made;
    }

    public void Dispose()
    {
        mask.Dispose();
        pen.Dispose();
    }

    GlyphCell Draw(Letter letter, int size, float outline)
    {
        using var shape = letter.Shape();
        if (shape.IsEmpty)
            return default;
        var scale = size / FontFace.Em;
        var stroke = outline == 0 ? Fattening : letter.IsDense ? outline * DenseOutline : outline;
        var bounds = shape.TightBounds;
        var edge = stroke * size / 2 + 1.5f;
        var (left, top) = ((int)MathF.Floor(bounds.Left * scale - edge), (int)MathF.Floor(bounds.Top * scale - edge));
        var width = Math.Min(Largest, (int)MathF.Ceiling(bounds.Right * scale + edge) - left);
        var height = Math.Min(Largest, (int)MathF.Ceiling(bounds.Bottom * scale + edge) - top);
        if (!page.TryAdd(width, height, out var x, out var y))
        {
            IsFull = true;
            return default;
        }
        using var canvas = new SKCanvas(mask);
        canvas.Clear();
        canvas.Translate(-left, -top);
        canvas.Scale(scale);
        pen.StrokeWidth = stroke * FontFace.Em;
        canvas.DrawPath(shape, pen);
        Upload(x, y, width, height);

        // Half a pixel less on each side, all of it empty, keeps the neighbours out.
        const float Half = 0.5f;
        var ink = new Box((left + Half) / size, -(top + height - Half) / size, (left + width - Half) / size, -(top + Half) / size);
        return new(0, ink, At(x + Half, y + height - Half, x + width - Half, y + Half));
    }

    void MakeWhite()
    {
        const int Side = 4;
        page.TryAdd(Side, Side, out var left, out var top);
        var white = stackalloc uint[Side * Side];
        new Span<uint>(white, Side * Side).Fill(uint.MaxValue);
        sheet.Write(left, top, Side, Side, white);
        White = At(Side / 2f, Side / 2f, Side / 2f, Side / 2f);
    }

    /// <summary>In pixels of the sheet.</summary>
    Source At(float left, float bottom, float right, float top) =>
        new(QuadBatch.FromSheets, sheet.Layer, new(left / sheet.Size.X, bottom / sheet.Size.Y, right / sheet.Size.X, top / sheet.Size.Y));

    /// <summary>White, multiplied by the mask.</summary>
    void Upload(int left, int top, int width, int height)
    {
        var rows = mask.GetPixelSpan();
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                pixels[y * width + x] = rows[y * mask.RowBytes + x] * 0x01010101u;
        fixed (uint* data = pixels)
            sheet.Write(left, top, width, height, data);
    }
}
