/*
 * Draws named sprites and text in an ordinary typeface onto one SkiaSharp canvas, which the caller
 * supplies and this class never disposes. Put, Shrunk and Cut each save the canvas, change it and
 * restore it, so no shift, scale or clip outlives a call. Mid and Button place their pieces
 * through Put. Text works differently: it turns letters into paths and paints those at absolute
 * sheet coordinates.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>Lays out sprites and texts on a sheet: y down, from the upper left corner.</summary>
public sealed class SheetPen(SKCanvas canvas)
{
    static readonly SKTypeface Face = SKTypeface.FromFamilyName("NanumSquareRound", SKFontStyleWeight.ExtraBold, SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);

    public SKCanvas Canvas => canvas;

    public void Put(string name, float x, float y, float width, float height)
    {
        canvas.Save();
        canvas.Translate(x, y);
        Sprites.Get(name).Paint(canvas, width, height);
        canvas.Restore();
    }

    /// <summary>A piece as it is by nature, shrunk into the rectangle.</summary>
    public void Shrunk(string name, SKRect place)
    {
        // One factor, taken from the widths, scales both axes and keeps the proportions: a piece
        // 640 by 960 in a place 160 wide is scaled by 0.25 and comes out 240 high.
        var art = Sprites.Get(name);
        canvas.Save();
        canvas.Translate(place.Left, place.Top);
        canvas.Scale(place.Width / art.Width);
        art.Paint(canvas, art.Width, art.Height);
        canvas.Restore();
    }

    /// <summary>A square piece around its middle.</summary>
    public void Mid(string name, float x, float y, float size) => Put(name, x - size / 2, y - size / 2, size, size);

    /// <summary>A layer of a bar, cut at a share of its width.</summary>
    public void Cut(string name, float x, float y, float width, float height, float share)
    {
        canvas.Save();
        // The clip is 40 taller at each end so that what the piece paints above and below its box
        // survives. The piece is still painted at full width, so its round ends are cut and not
        // squeezed: 320 wide with a share of 0.25 shows the first 80.
        canvas.ClipRect(new(x, y - 40, x + width * share, y + height + 40));
        Put(name, x, y, width, height);
        canvas.Restore();
    }

    public void Button(string color, float x, float y, float width, float height, string text, string? icon = null)
    {
        Put("button/" + color, x, y, width, height);
        Palette.TryGet(color, out var own);
        var size = Math.Clamp(0.38f * height, 15, 33);
        // Centres on the face, not the whole button, because the lip takes up the bottom: at
        // height 64 the lip is 6.4 and the middle lies at 28.8.
        var middle = y + (height - ButtonArt.Lip(height)) / 2;
        // The icon is 1.62 sizes wide and 0.3 more is the gap before the text. Both are centred as
        // one group, so the text starts at half of width - length + picture.
        var (picture, length) = (icon is null ? 0 : size * 1.92f, Width(text, size));
        if (icon is not null)
            Mid(icon, x + (width - length - picture) / 2 + size * 0.81f, middle, size * 1.62f);
        Text(text, x + (width - length + picture) / 2, middle, TextStyles.ButtonOn(own) with { Size = size });
    }

    /// <summary>The engine's own letters need a window, so sheets write with a plain pen.</summary>
    public void Text(string text, float x, float y, TextStyle style, TextAlign align = TextAlign.Left)
    {
        using var font = Font(style.Size);
        x -= align == TextAlign.Left ? 0 : font.MeasureText(text) * (align == TextAlign.Center ? 0.5f : 1);
        // Text is placed by its baseline, and 0.345 of the size below y puts the letters roughly
        // around y.
        using var path = font.GetTextPath(text, new SKPoint(x, y + 0.345f * style.Size));
        // Empty text and plain spaces have no outline to paint.
        if (path.IsEmpty)
            return;
        if (style.Outline is { } outline)
        {
            // The dropped outline goes first, then the one in place, then the fill, so each covers
            // the one before.
            canvas.Line(path.Moved(0, style.Drop * style.Size), outline, style.OutlineWidth * style.Size);
            canvas.Line(path, outline, style.OutlineWidth * style.Size);
        }
        canvas.Fill(path, style.Top, style.Bottom ?? style.Top);
    }

    static float Width(string text, float size)
    {
        using var font = Font(size);
        return font.MeasureText(text);
    }

    /// <summary>
    /// Each call makes a new font that the caller must dispose. Without hinting the letters keep
    /// their true shape at every size.
    /// </summary>
    static SKFont Font(float size) => new(Face, size) { Hinting = SKFontHinting.None };
}
