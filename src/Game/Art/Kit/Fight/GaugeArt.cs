using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>
/// The gauges of a fight, each as a bed and a lit layer of the same size. The lit one is cut to the value: tension from
/// the left, rope from below, fever from the left by <see cref="FeverShare"/>.
/// </summary>
public static class GaugeArt
{
    /// <summary>Where the seven grade marks stand on the tension gauge, as shares of its width.</summary>
    public static readonly float[] GradeMarks = [0.15f, 0.26f, 0.37f, 0.49f, 0.61f, 0.76f, 0.90f];

    /// <summary>The fever arc's sprite; the reel's middle lies on its middle line, this far below its upper edge.</summary>
    public const float FeverWidth = 392, FeverHeight = 172, FeverDrop = 196;

    const float FeverRadius = 176, From = 196, Sweep = 148;

    static readonly Color Bed = Color.Hex("0D2E47");

    /// <summary>The share of the sprite's width that shows this amount.</summary>
    public static float FeverShare(float amount) => amount <= 0 ? 0 : amount >= 1 ? 1 : (FeverPoint(amount).X + FeverWidth / 2) / FeverWidth;

    /// <summary>Where the flame on the end of the arc stands, from the reel's middle, y up.</summary>
    public static (float X, float Y) FeverPoint(float amount)
    {
        var (sin, cos) = MathF.SinCos((From + Sweep * Math.Clamp(amount, 0, 1)) * MathF.PI / 180);
        return (FeverRadius * cos, -FeverRadius * sin);
    }

    internal static void Tension(SKCanvas canvas, float width, float height, bool lit)
    {
        var edge = height * 0.14f;
        var inner = Shape.Box(edge, edge, width - 2 * edge, height - 2 * edge, height / 2 - edge);
        if (lit)
        {
            canvas.Fill(inner, Colours(width));
            canvas.Inside(inner, () => canvas.Fill(Shape.Box(0, height * 0.62f, width, height), Color.Hex("2A2050").WithAlpha(0.10f)));
            canvas.Line(Shape.Segment(height * 1.3f, height * 0.34f, width - height * 0.7f, height * 0.34f), Color.White.WithAlpha(0.62f), height * 0.12f);
            Ticks(canvas, width, height);
            return;
        }
        var bed = Shape.Box(0, 0, width, height, height / 2);
        canvas.Line(bed, Color.Hex("0A2740"), 5);
        canvas.Fill(bed, Bed, Color.Hex("1A4564"));
        canvas.Fill(inner, Colours(width));
        canvas.Fill(inner, Bed.WithAlpha(0.62f));
        canvas.Inside(inner, () =>
        {
            for (var x = width * 0.90f; x < width; x += 13)
                canvas.Line(Shape.Segment(x + 8, 0, x - 4, height), Color.White.WithAlpha(0.14f), 5);
        });
        Ticks(canvas, width, height);
    }

    static void Ticks(SKCanvas canvas, float width, float height)
    {
        foreach (var mark in GradeMarks)
            canvas.Line(Shape.Segment(width * mark, height * 0.68f, width * mark, height + 8), Color.White, 2.8f);
    }

    static SKShader Colours(float width) => SKShader.CreateLinearGradient(new(0, 0), new(width, 0),
        [.. new[] { "38B6E8", "4FCB86", "FFD23F", "FF8F3F", "E83B4B" }.Select(text => Color.Hex(text).Skia())], [0, 0.34f, 0.62f, 0.8f, 1], SKShaderTileMode.Clamp);

    internal static void Fever(SKCanvas canvas, float width, float height, bool lit)
    {
        canvas.Scale(width / FeverWidth, height / FeverHeight);
        canvas.Translate(FeverWidth / 2, FeverDrop);
        var arc = Shape.Arc(0, 0, FeverRadius, From, Sweep);
        if (!lit)
        {
            canvas.Line(arc, Color.Hex("0B2A42"), 34);
            canvas.Line(arc, Color.Hex("174C6E"), 26);
            canvas.Line(arc, Color.Hex("133F5E"), 20);
            Notches(canvas, Color.Hex("0B2A42"));
            return;
        }
        canvas.Line(arc, Painting.Across(-FeverRadius, 0, FeverRadius, 0, Color.Hex("FF5A46"), Color.Hex("FF8A3A"), Color.Hex("FFB03A"), Color.Hex("FFE05A")), 20);
        canvas.Line(Shape.Arc(0, 0, FeverRadius + 4.5f, From + 2, Sweep - 4), Color.White.WithAlpha(0.45f), 3);
        Notches(canvas, Color.Hex("8E3A30").WithAlpha(0.6f));
    }

    static void Notches(SKCanvas canvas, Color color)
    {
        for (var i = 1; i < 4; i++)
            canvas.Line(Shape.Segment(FeverRadius - 9.5f, 0, FeverRadius + 9.5f, 0).Turned(From + i * Sweep / 4), color, 2.4f);
    }

    /// <summary>The distance to the fish, as a rope that runs down to the reel.</summary>
    internal static void Rope(SKCanvas canvas, float width, float height, bool lit)
    {
        var box = Shape.Box(0, 0, width, height, width * 0.2f);
        if (lit)
            canvas.Fill(Shape.Box(width * 0.14f, 0, width * 0.72f, height, width * 0.1f), Painting.Across(0, 0, width, 0, Palette.Sea3.Lighter(0.3f), Color.Hex("35BFE0")));
        else
        {
            canvas.Line(box, Color.Hex("0C2C46"), 3);
            canvas.Fill(box, Color.Hex("0E3450"), Color.Hex("164462"));
        }
        for (var y = 30f; y < height - 10; y += 40)
            canvas.Line(Shape.Segment(width * 0.28f, y, width * 0.72f, y), Color.White.WithAlpha(0.45f), 1.8f);
    }

    /// <summary>It is pulled down towards the reel, head first.</summary>
    internal static void RopeFish(SKCanvas canvas, float width, float height)
    {
        canvas.RotateDegrees(-90, width / 2, height / 2);
        IconPainter.Paint(canvas, width, height, Icons.Find("fish")!);
    }

    /// <summary>The plate of a number that travels along the rope; its point is on the right.</summary>
    internal static void Meter(SKCanvas canvas, float width, float height)
    {
        var point = height * 0.16f;
        var body = Shape.Box(0, 0, width - point, height, height * 0.42f).Plus(Shape.Polygon(width - point - 2, height * 0.34f, width, height * 0.5f, width - point - 2, height * 0.66f));
        canvas.Shadow(body, 3, 3, 0.3f);
        canvas.Line(body, Color.Hex("0F3550"), 4);
        canvas.Fill(body, Color.White, Palette.Sea1);
    }

    /// <summary>A place for a buff or a quick item: see-through, with a light rim.</summary>
    internal static void Slot(SKCanvas canvas, float width, float height)
    {
        var body = Shape.Box(0, 0, width, height, 12);
        canvas.Fill(body, Color.Hex("0C3450").WithAlpha(0.62f));
        canvas.Line(Shape.Box(1, 1, width - 2, height - 2, 11), Color.White.WithAlpha(0.28f), 2);
    }

    /// <summary>The round window in which the hooked fish looks out.</summary>
    internal static void Porthole(SKCanvas canvas, float width, float height)
    {
        var r = MathF.Min(width, height) / 2;
        canvas.Translate(width / 2, height / 2);
        canvas.Shadow(Shape.Circle(0, 0, r), 3, 3, 0.35f);
        canvas.Fill(Shape.Circle(0, 0, r), Color.Hex("0F3550"));
        canvas.Fill(Shape.Circle(0, 0, r - 2.5f), Color.White);
        canvas.Fill(Shape.Circle(0, 0, r - 5.5f), Color.Hex("E6FAF4"), Color.Hex("8FDCE0"));
    }
}
