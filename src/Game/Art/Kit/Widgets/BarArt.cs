/*
 * Paints progress bars and sliders as separate layers: an empty well, and a liquid to lay over it.
 * The liquid is painted as if full; showing a share of it is left to whoever draws the sprite, as
 * SheetPen.Cut does. All measures follow from the height, so a longer bar gets more waves, not
 * stretched ones.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>Bars in two sprites of one size: the well, and the liquid that is cut to what the bar shows.</summary>
static class BarArt
{
    public static void DarkWell(SKCanvas canvas, float width, float height)
    {
        var well = Shape.Box(0, 0, width, height, height / 2);
        // The line goes first so that the fill covers its inner part. At height 24 it is 3.84
        // thick, and from height 25 up it stays at 4.
        canvas.Line(well, Color.Hex("0C2C46"), MathF.Min(4, height * 0.16f));
        canvas.Fill(well, Color.Hex("0E3450"), Color.Hex("1D5170"));
    }

    public static void SandWell(SKCanvas canvas, float width, float height)
    {
        var well = Shape.Box(0, 0, width, height, height / 2);
        canvas.Fill(well, Color.Hex("E2CB9A"), Color.Hex("F0E2C0"));
    }

    /// <summary>Sand with a line around it.</summary>
    public static void SliderWell(SKCanvas canvas, float width, float height)
    {
        // Drawn before the sand, which would otherwise lose part of its edge to the line.
        canvas.Line(Shape.Box(0, 0, width, height, height / 2), Color.Hex("C6A468"), 2.5f);
        SandWell(canvas, width, height);
    }

    public static void Liquid(SKCanvas canvas, float width, float height, Color color)
    {
        // Leaves the rim of the well visible: 2.88 on each side at height 24.
        var inset = 0.12f * height;
        var box = new SKRect(inset, inset, width - inset, height - inset);
        var body = Shape.Box(box, box.Height / 2);
        canvas.Fill(body, color.Lighter(0.30f), color);
        // Wave runs past the right end and has square corners, so it must be held inside the round
        // body.
        canvas.Inside(body, () => canvas.Fill(Wave(box, height), Color.White.WithAlpha(0.26f)));
        var dash = box.Top + box.Height * 0.24f;
        // The shine ends after 3.2 heights or at 45% of a short bar. At 320 by 24 it runs from
        // 14.88 to 79.68.
        var end = MathF.Min(box.Left + height * 3.2f, box.Left + box.Width * 0.45f);
        // Skips the shine where it would be a mere dot: at height 24, when the box is under about
        // 29.3 wide.
        if (end > box.Left + height * 0.55f)
            canvas.Line(Shape.Segment(box.Left + height * 0.5f, dash, end, dash), Color.White.WithAlpha(0.75f), MathF.Max(1.2f, height * 0.085f));
    }

    /// <summary>The lighter upper part of the liquid, down to a surface with small waves.</summary>
    static SKPath Wave(SKRect box, float height)
    {
        using var path = new SKPathBuilder();
        var (length, rise, level) = (1.1f * height, 0.08f * height, box.MidY - 0.02f * height);
        path.MoveTo(box.Left, box.Top);
        path.LineTo(box.Left, level);
        for (var x = box.Left; x < box.Right; x += length)
        {
            // One dip and one crest per round. A quadratic curve reaches only half way to its
            // control point, so twice the rise gives the full rise.
            path.QuadTo(x + length / 4, level + 2 * rise, x + length / 2, level);
            path.QuadTo(x + length * 0.75f, level - 2 * rise, x + length, level);
        }
        // The last wave can end up to one length beyond the box, so the path closes from there.
        path.LineTo(box.Right + length, box.Top);
        path.Close();
        return path.Detach();
    }
}
