using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using System.Text;

namespace Ostrelle.Engine;

/// <summary>
/// Draws widgets with the graphics card. Sprites and letters are painted on first use and kept; in a steady frame only
/// textured quads remain.
/// </summary>
public sealed class Painter2D : IPainter2D, IDisposable
{
    /// <summary>While the player drags the window's edge, everything is stretched; only the final size is painted for.</summary>
    const int FramesUntilRepainted = 8;

    /// <summary>From the line that letters stand on to the middle of the capitals, in text sizes.</summary>
    const float CapitalMiddle = 0.345f;

    readonly QuadBatch batch = new();
    readonly Stack<PixelClip> clips = [];
    Sheets sheets;
    GlyphAtlas glyphs;
    SpriteAtlas sprites;
    ScreenView view;
    PixelClip clip;
    int paintedFor;
    int framesInNewSize;
    long drawnMoment;
    bool isPaintingAhead, isPreparing;

    internal Painter2D(in ScreenView view)
    {
        this.view = view;
        MakeSheets();
        PaintAhead.HasPainter = true;
    }

    /// <summary>What the last frame took from the graphics card.</summary>
    public int DrawCalls => batch.DrawCalls;

    internal bool HasStandIns => sprites.HasStandIns;

    /// <summary>Other threads have enough to paint.</summary>
    internal bool IsBusy => sprites.IsBusy;

    /// <summary>Pixels a unit that sprites and letters are painted with.</summary>
    float Density => paintedFor / Screen.Height;

    internal void Begin(in ScreenView newView, ChangedParts? overLast)
    {
        var isNewTick = drawnMoment != Moment.Number;
        drawnMoment = Moment.Number;
        framesInNewSize = newView.Height == paintedFor ? 0 : framesInNewSize + (isNewTick ? 1 : 0);
        view = newView;
        if (framesInNewSize > FramesUntilRepainted)
        {
            FreeSheets();
            MakeSheets();
        }
        clip = new(view.Left, view.Bottom, view.Width, view.Height);
        clips.Clear();
        if (isNewTick)
            sprites.NextFrame();
        batch.Begin(sheets, overLast);
        isPaintingAhead = true;
        PaintAhead.Step(this);
        isPaintingAhead = false;
    }

    /// <summary>The sprites that are about to be drawn for the first time are painted side by side and not one after the other.</summary>
    internal void Prepare(Action<IPainter2D> draw)
    {
        isPreparing = true;
        draw(this);
        isPreparing = false;
    }

    /// <summary>Draws what was gathered so far. Needed before anybody else draws into the same frame.</summary>
    public void Flush() => batch.Flush();

    internal void End() => batch.End();

    public void Sprite(SpriteArt art, in Matrix3x2 place, float width, float height, Color tint, in Part part)
    {
        if (tint.A == 0 || width <= 0 || height <= 0 || part.Right <= part.Left || part.Top <= part.Bottom)
            return;
        var bleed = art.BleedAt(width, height);
        if (!IsSeen(place, width / 2 + bleed, height / 2 + bleed))
            return;
        if (isPaintingAhead || isPreparing)
        {
            sprites.Prepare(art, width, height, Density);
            return;
        }
        var sprite = sprites.Find(art, width, height, Density, Detail(place));

        // Uncut sides take the room for shadows along, but half a pixel, which keeps the neighbours out.
        var edge = sprite.Edge - 0.5f;
        var left = part.Left <= 0 ? -edge : part.Left * sprite.Width;
        var right = part.Right >= 1 ? sprite.Width + edge : part.Right * sprite.Width;
        var top = part.Top >= 1 ? -edge : (1 - part.Top) * sprite.Height;
        var bottom = part.Bottom <= 0 ? sprite.Height + edge : (1 - part.Bottom) * sprite.Height;

        var shown = art.HasNeighbours && IsUpright(place) ? Fit(place, ref width, ref height) : Snap(place, width, height);
        var (unitX, unitY) = (width / sprite.Width, height / sprite.Height);
        var box = new Box(left * unitX - width / 2, height / 2 - bottom * unitY, right * unitX - width / 2, height / 2 - top * unitY);
        var (u, v) = (sprite.Left + sprite.Edge, sprite.Top + sprite.Edge);
        var (across, down) = (sprite.TextureSize.X, sprite.TextureSize.Y);
        var source = new Source(sprite.Texture, sprite.Layer, new((u + left) / across, (v + bottom) / down, (u + right) / across, (v + top) / down));
        Quad(source, ToClip(shown), box, Premultiply(tint), Premultiply(tint));
    }

    public void Text(ReadOnlySpan<char> line, TextStyle style, in Matrix3x2 place, Color tint, TextAlign align)
    {
        if (tint.A == 0 || line.IsEmpty || !IsSeen(place, line.Length * style.Size, style.Size))
            return;
        Letters(line, style, place, tint, align);
        if (!glyphs.IsFull)
            return;
        // some found no room: all others make way, and the line is drawn whole over what there is of it
        Flush();
        glyphs.Clear();
        Letters(line, style, place, tint, align);
    }

    void Letters(ReadOnlySpan<char> line, TextStyle style, in Matrix3x2 place, Color tint, TextAlign align)
    {
        var start = align == TextAlign.Left ? 0 : Fonts.Measure(line, style) * (align == TextAlign.Center ? -0.5f : -1);
        var bucket = GlyphAtlas.Bucket(style.Size * Density * Detail(place));
        var matrix = Matrix3x2.CreateScale(style.Size) * ToClip(SnapLine(Matrix3x2.CreateTranslation(start, -CapitalMiddle * style.Size) * place));

        // All outlines before any body, or each letter would cut into its neighbour.
        if (style.Outline is { } outline)
        {
            var layer = GlyphAtlas.Layer(style.OutlineWidth);
            // fading, it goes first: it would show through the letters
            var color = outline * tint * Color.White.WithAlpha(tint.A / 255f);
            if (style.Drop > 0)
                Row(line, bucket, layer, Matrix3x2.CreateTranslation(0, -style.Drop) * matrix, color, color);
            Row(line, bucket, layer, matrix, color, color);
        }
        Row(line, bucket, 0, matrix, style.Top * tint, (style.Bottom ?? style.Top) * tint);
    }

    public void Picture(Texture texture, in Matrix3x2 place, float width, float height, Color tint)
    {
        var box = new Box(-width / 2, -height / 2, width / 2, height / 2);
        var source = new Source(texture.Id, 0, texture.BottomUp ? new(0, 0, 1, 1) : new(0, 1, 1, 0));
        Quad(source, ToClip(place), box, Premultiply(tint), Premultiply(tint));
    }

    public void Fill(in Matrix3x2 place, float width, float height, Color color)
    {
        if (IsUpright(place))
            Quad(glyphs.White, ToClip(Matrix3x2.Identity), SnapEdges(place, width, height), Premultiply(color), Premultiply(color));
        else
            Quad(glyphs.White, ToClip(place), new(-width / 2, -height / 2, width / 2, height / 2), Premultiply(color), Premultiply(color));
    }

    public void PushClip(float left, float bottom, float right, float top)
    {
        clips.Push(clip);
        var scale = view.PixelsPerUnit;
        var x0 = Math.Max(clip.Left, view.Left + (int)MathF.Round((left + Screen.Width / 2) * scale));
        var y0 = Math.Max(clip.Bottom, view.Bottom + (int)MathF.Round((bottom + Screen.Height / 2) * scale));
        var x1 = Math.Min(clip.Left + clip.Width, view.Left + (int)MathF.Round((right + Screen.Width / 2) * scale));
        var y1 = Math.Min(clip.Bottom + clip.Height, view.Bottom + (int)MathF.Round((top + Screen.Height / 2) * scale));
        clip = new(x0, y0, Math.Max(0, x1 - x0), Math.Max(0, y1 - y0));
    }

    public void PopClip() => clip = clips.Pop();

    public void Dispose()
    {
        PaintAhead.Forget();
        Afterimage.Forget();
        batch.Dispose();
        FreeSheets();
    }

    [MemberNotNull(nameof(sheets), nameof(glyphs), nameof(sprites))]
    void MakeSheets()
    {
        (paintedFor, framesInNewSize) = (view.Height, 0);
        sheets = new(Density);
        glyphs = new(sheets.Letters);
        sprites = new(sheets.Sprites);
    }

    void FreeSheets()
    {
        glyphs.Dispose();
        sprites.Dispose();
        sheets.Dispose();
    }

    void Row(ReadOnlySpan<char> line, int bucket, int layer, in Matrix3x2 matrix, Color top, Color bottom)
    {
        var (high, low) = (Premultiply(top), Premultiply(bottom));
        var pen = matrix;
        foreach (var rune in line.EnumerateRunes())
        {
            var letter = Fonts.Find(rune);
            var cell = glyphs.Find(letter, bucket, layer);
            if (cell.Ink.Right > cell.Ink.Left)
                Quad(cell.Source, pen, cell.Ink, high, low);
            pen.M31 += letter.Advance * pen.M11;
            pen.M32 += letter.Advance * pen.M12;
        }
    }

    void Quad(in Source source, in Matrix3x2 matrix, in Box box, uint top, uint bottom)
    {
        if (isPaintingAhead)
            return;
        var right = new Vector2(matrix.M11, matrix.M12);
        var up = new Vector2(matrix.M21, matrix.M22);
        var origin = new Vector2(matrix.M31, matrix.M32);
        var part = source.Part;
        var corners = batch.Add(source.Texture, clip);
        corners[0] = new(origin + right * box.Left + up * box.Top, new(part.Left, part.Top, source.Layer), top);
        corners[1] = new(origin + right * box.Left + up * box.Bottom, new(part.Left, part.Bottom, source.Layer), bottom);
        corners[2] = new(origin + right * box.Right + up * box.Bottom, new(part.Right, part.Bottom, source.Layer), bottom);
        corners[3] = new(origin + right * box.Right + up * box.Top, new(part.Right, part.Top, source.Layer), top);
    }

    /// <summary>Long lists draw all their rows. What lies outside the clip shall cost nothing, least of all its painting.</summary>
    bool IsSeen(in Matrix3x2 place, float halfWidth, float halfHeight)
    {
        if (isPaintingAhead)
            return true;
        var scale = view.PixelsPerUnit;
        var x = (place.M31 + Screen.Width / 2) * scale + view.Left;
        var y = (place.M32 + Screen.Height / 2) * scale + view.Bottom;
        var reachX = (MathF.Abs(place.M11) * halfWidth + MathF.Abs(place.M21) * halfHeight) * scale + 1;
        var reachY = (MathF.Abs(place.M12) * halfWidth + MathF.Abs(place.M22) * halfHeight) * scale + 1;
        return clip.Width > 0 && clip.Height > 0
            && x + reachX > clip.Left && x - reachX < clip.Left + clip.Width
            && y + reachY > clip.Bottom && y - reachY < clip.Bottom + clip.Height;
    }

    static Matrix3x2 ToClip(in Matrix3x2 place)
    {
        const float X = 2f / Screen.Width, Y = 2f / Screen.Height;
        return new(place.M11 * X, place.M12 * Y, place.M21 * X, place.M22 * Y, place.M31 * X, place.M32 * Y);
    }

    /// <summary>Upright sprites in their own size start on a whole pixel, or they would look soft.</summary>
    Matrix3x2 Snap(in Matrix3x2 place, float width, float height)
    {
        if (!IsUpright(place) || Math.Abs(place.M11 - 1) > 0.001f || Math.Abs(place.M22 - 1) > 0.001f)
            return place;
        var scale = view.PixelsPerUnit;
        return place with
        {
            M31 = MathF.Round((place.M31 - width / 2) * scale) / scale + width / 2,
            M32 = MathF.Round((place.M32 - height / 2) * scale) / scale + height / 2,
        };
    }

    /// <summary>Stretches it by less than a pixel, so that it ends where its neighbours begin.</summary>
    Matrix3x2 Fit(in Matrix3x2 place, ref float width, ref float height)
    {
        var edges = SnapEdges(place, width, height);
        (width, height) = (edges.Right - edges.Left, edges.Top - edges.Bottom);
        return Matrix3x2.CreateTranslation(edges.Left + width / 2, edges.Bottom + height / 2);
    }

    /// <summary>Pieces that meet shall neither leave a line between them nor lie over each other.</summary>
    Box SnapEdges(in Matrix3x2 place, float width, float height)
    {
        var scale = view.PixelsPerUnit;
        var (reachX, reachY) = (place.M11 * width / 2, place.M22 * height / 2);
        return new(Whole(place.M31 - reachX), Whole(place.M32 - reachY), Whole(place.M31 + reachX), Whole(place.M32 + reachY));

        // a little more than half: both must find the same pixel, though each has reckoned the edge in its own way
        float Whole(float edge) => MathF.Floor(edge * scale + 0.51f) / scale;
    }

    static bool IsUpright(in Matrix3x2 place) => place.M12 == 0 && place.M21 == 0;

    /// <summary>Upright lines stand on a whole pixel, which keeps small letters sharp.</summary>
    Matrix3x2 SnapLine(in Matrix3x2 place)
    {
        var scale = view.PixelsPerUnit;
        return IsUpright(place) ? place with { M32 = MathF.Round(place.M32 * scale) / scale } : place;
    }

    /// <summary>How much larger than usual something is painted. Small changes, as when a window springs open, need no new painting.</summary>
    static float Detail(in Matrix3x2 place)
    {
        var scale = MathF.Sqrt(place.M11 * place.M11 + place.M12 * place.M12);
        return scale switch { > 2 => 3, > 1.4f => 2, > 1.15f => 1.4f, > 0.5f => 1, _ => 0.5f };
    }

    static uint Premultiply(Color c) =>
        (uint)(c.R * c.A / 255 | c.G * c.A / 255 << 8 | c.B * c.A / 255 << 16 | c.A << 24);
}
