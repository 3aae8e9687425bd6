using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>The fishing float: thumb of every slider and switch, marker of the tension, and the O of the wordmark.</summary>
static class FloatArt
{
    static readonly Color Outline = Color.Hex("0F3550");

    /// <summary>Fits the egg into the rectangle; the antenna stands out above it.</summary>
    public static void Paint(SKCanvas canvas, float width, float height)
    {
        canvas.Save();
        canvas.Translate(width / 2, height / 2);
        Paint(canvas, MathF.Min(width, height) / 2.2f);
        canvas.Restore();
    }

    /// <summary>All of it with its antenna, for the task bar.</summary>
    public static void Icon(SKCanvas canvas, float width, float height)
    {
        canvas.Save();
        canvas.Translate(width / 2, height / 2);
        canvas.RotateDegrees(14);
        var radius = MathF.Min(width, height) / 3.1f;
        canvas.Translate(0, 0.28f * radius);
        Paint(canvas, radius);
        canvas.Restore();
    }

    /// <summary>Around the origin, upright.</summary>
    public static void Paint(SKCanvas canvas, float r, bool on = true)
    {
        var egg = Shape.Svg("M0,-1.05C0.56,-1.05,0.96,-0.56,0.96,-0.02C0.96,0.56,0.54,1.05,0,1.05C-0.54,1.05,-0.96,0.56,-0.96,-0.02C-0.96,-0.56,-0.56,-1.05,0,-1.05Z").Scaled(r);
        var antenna = Shape.Segment(0, -1.0f * r, 0, -1.49f * r);
        canvas.Line(antenna, on ? Outline : Outline.Lighter(0.22f), 0.58f * r);
        canvas.Line(egg, on ? Outline : Outline.Lighter(0.22f), 0.34f * r);
        canvas.Line(antenna, on ? Palette.Sun : Palette.Slate, 0.26f * r);
        canvas.Line(Shape.Segment(0, -1.42f * r, 0, -1.49f * r), on ? Color.White : Palette.Slate.Lighter(), 0.26f * r);

        var cap = on ? Palette.Coral : Color.Hex("9FB0B9");
        canvas.Fill(egg, cap.Lighter(0.28f), cap);
        canvas.Inside(egg, () =>
        {
            canvas.Fill(Band(r, 0.10f, 2), on ? Palette.Paper : Color.Hex("E7E5D8"));
            canvas.Fill(Band(r, 0.46f, 2), on ? Palette.Belly : Color.Hex("8598A3"));
            canvas.Fill(egg.Moved(-0.17f * r, -0.15f * r).Outside(), Outline.WithAlpha(0.26f));
        });
        canvas.Line(Shape.Arc(-0.02f * r, -0.08f * r, 0.70f * r, 186, 48), Color.White.WithAlpha(0.93f), 0.155f * r);
    }

    /// <summary>Everything from this height down, with an edge that sags in the middle.</summary>
    static SKPath Band(float r, float top, float bottom) => Shape.Svg(
        $"M-1.2,{top}Q0,{top + 0.09f},1.2,{top}L1.2,{bottom}L-1.2,{bottom}Z").Scaled(r);
}
