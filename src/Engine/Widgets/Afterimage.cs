using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>How the picture of a hidden panel leaves the screen.</summary>
public readonly record struct Farewell(float Time, float Scale = 1);

/// <summary>
/// What is still seen of a panel that has just been hidden. The panel itself is gone at once: it takes no presses and answers
/// no questions. Only its last picture fades, at its old place among the others.
/// </summary>
sealed class Afterimage : IPainter2D
{
    delegate void Stroke(IPainter2D painter, in Matrix3x2 move, Color tint);

    static readonly List<Afterimage> All = [];
    static readonly List<uint> UnusedTextures = [];

    readonly List<Stroke> strokes = [];
    readonly Farewell farewell;
    readonly (int Layer, int Opening) place;
    readonly double start = GameTime.RealNow;

    /// <summary>In its own place and size: a veil or a page's ground.</summary>
    bool isStill;

    Afterimage(Panel panel, Farewell farewell) => (this.farewell, place) = (farewell, (panel.Layer, panel.Opening));

    float Age => (float)(GameTime.RealNow - start) / farewell.Time;

    /// <summary>Must be called while the panel's widgets still are as they were last drawn.</summary>
    public static void Keep(Panel panel, Farewell farewell)
    {
        if (GameLoop.IsResetting || !PaintAhead.HasPainter)
            return;
        var image = new Afterimage(panel, farewell);
        UiTree.DrawAgain(panel, image, widget => image.isStill = widget.HidesAll || widget is Veil);
        if (image.strokes.Count > 0)
            All.Add(image);
    }

    /// <summary>The lowest first.</summary>
    public static IReadOnlyList<Afterimage> Living()
    {
        All.RemoveAll(static image => image.Age is >= 1 or < 0);
        if (All.Count == 0)
            FreeTextures();
        All.Sort(static (a, b) => a.place.CompareTo(b.place));
        return All;
    }

    /// <summary>Its widget is gone, but it may still be seen here.</summary>
    public static void FreeWhenUnseen(uint texture) => UnusedTextures.Add(texture);

    /// <summary>Nobody draws any more.</summary>
    public static void Forget()
    {
        All.Clear();
        FreeTextures();
    }

    public bool LiesBelow(Panel? panel) => place.CompareTo((panel?.Layer ?? 0, panel?.Opening ?? 0)) < 0;

    public void Draw(IPainter2D painter)
    {
        var way = Eases.QuadIn(Age);
        var move = Matrix3x2.CreateScale(1 + (farewell.Scale - 1) * way);
        foreach (var stroke in strokes)
            stroke(painter, move, Color.White.WithAlpha(1 - way));
    }

    static void FreeTextures()
    {
        UnusedTextures.ForEach(GlTexture.Free);
        UnusedTextures.Clear();
    }

    void IPainter2D.Sprite(SpriteArt art, in Matrix3x2 place, float width, float height, Color tint, in Part part)
    {
        var (where, cut, still) = (place, part, isStill);
        strokes.Add((IPainter2D painter, in Matrix3x2 move, Color fade) => painter.Sprite(art, still ? where : where * move, width, height, tint * fade, cut));
    }

    void IPainter2D.Text(ReadOnlySpan<char> line, TextStyle style, in Matrix3x2 place, Color tint, TextAlign align)
    {
        var (text, where) = (line.ToString(), place);
        strokes.Add((IPainter2D painter, in Matrix3x2 move, Color fade) => painter.Text(text, style, where * move, tint * fade, align));
    }

    void IPainter2D.Picture(Texture texture, in Matrix3x2 place, float width, float height, Color tint)
    {
        var where = place;
        strokes.Add((IPainter2D painter, in Matrix3x2 move, Color fade) => painter.Picture(texture, where * move, width, height, tint * fade));
    }

    void IPainter2D.Fill(in Matrix3x2 place, float width, float height, Color color)
    {
        var (where, still) = (place, isStill);
        strokes.Add((IPainter2D painter, in Matrix3x2 move, Color fade) => painter.Fill(still ? where : where * move, width, height, color * fade));
    }

    void IPainter2D.PushClip(float left, float bottom, float right, float top) =>
        strokes.Add((IPainter2D painter, in Matrix3x2 move, Color _) => painter.PushClip(left * move.M11, bottom * move.M22, right * move.M11, top * move.M22));

    void IPainter2D.PopClip() => strokes.Add(static (IPainter2D painter, in Matrix3x2 _, Color _) => painter.PopClip());
}
