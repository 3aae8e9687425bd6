using Ostrelle.Engine;
using Ostrelle.Game.Art;
using SkiaSharp;

namespace Ostrelle.Driver;

/// <summary>Lays out sprites and texts on a sheet: y down, from the upper left corner.</summary>
sealed class SheetPen(SKCanvas canvas)
{
    static readonly SKTypeface Face = SKTypeface.FromFamilyName("NanumSquareRound", SKFontStyleWeight.ExtraBold, SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);

    public SKCanvas Canvas => canvas;

    /// <summary>A piece as it is by nature, shrunk into the rectangle.</summary>
    public void Shrunk(string name, SKRect place)
    {
        var art = Sprites.Get(name);
        canvas.Save();
        canvas.Translate(place.Left, place.Top);
        canvas.Scale(place.Width / art.Width);
        art.Paint(canvas, art.Width, art.Height);
        canvas.Restore();
    }

    /// <summary>The engine's own letters need a window, so sheets write with a plain pen.</summary>
    public void Text(string text, float x, float y, TextStyle style, TextAlign align = TextAlign.Left)
    {
        using var font = Font(style.Size);
        x -= align == TextAlign.Left ? 0 : font.MeasureText(text) * (align == TextAlign.Center ? 0.5f : 1);
        using var path = font.GetTextPath(text, new SKPoint(x, y + 0.345f * style.Size));
        if (path.IsEmpty)
            return;
        if (style.Outline is { } outline)
        {
            canvas.Line(path.Moved(0, style.Drop * style.Size), outline, style.OutlineWidth * style.Size);
            canvas.Line(path, outline, style.OutlineWidth * style.Size);
        }
        canvas.Fill(path, style.Top, style.Bottom ?? style.Top);
    }

    static SKFont Font(float size) => new(Face, size) { Hinting = SKFontHinting.None };
}
