using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>
/// Turns parts into an icon. One outline goes around the whole, and every part is shaded by the same rule, so that all
/// icons look drawn by one hand.
/// </summary>
static class IconPainter
{
    public const float Box = 68;
    const float Outline = 6.8f, InnerLine = 2.6f;

    /// <summary>Fits the icon into this rectangle.</summary>
    public static void Paint(SKCanvas canvas, float width, float height, IReadOnlyList<IconPart> parts)
    {
        canvas.Save();
        canvas.Translate(width / 2, height / 2);
        canvas.Scale(MathF.Min(width, height) / Box);
        Paint(canvas, parts, Palette.Line);
        canvas.Restore();
    }

    /// <summary>Around the origin, in the icon's own units.</summary>
    public static void Paint(SKCanvas canvas, IReadOnlyList<IconPart> parts, Color line)
    {
        foreach (var part in parts)
            if (part.Sort is IconPart.Kind.Solid)
                canvas.Line(part.Path, line, Outline);
            else if (part.Sort is IconPart.Kind.Tube)
                canvas.Line(part.Path, line, part.Width + Outline);
        foreach (var part in parts)
            Paint(canvas, part, line.WithAlpha(0.9f));
    }

    static void Paint(SKCanvas canvas, in IconPart part, Color line)
    {
        switch (part.Sort)
        {
            case IconPart.Kind.Solid:
                canvas.Line(part.Path, line, InnerLine);
                Raised(canvas, part.Path, part.Color);
                break;
            case IconPart.Kind.Tube:
                canvas.Line(part.Path, line, part.Width + InnerLine);
                canvas.Line(part.Path, part.Color, part.Width);
                canvas.Line(part.Path.Moved(-part.Width * 0.14f, -part.Width * 0.16f), Color.White.WithAlpha(0.62f), part.Width * 0.25f);
                break;
            case IconPart.Kind.Mark:
                canvas.Fill(part.Path, part.Color);
                break;
            default:
                canvas.Line(part.Path, part.Color, part.Width);
                break;
        }
    }

    /// <summary>A shape with light along its upper left and shade along its lower right edge.</summary>
    public static void Raised(SKCanvas canvas, SKPath path, Color color)
    {
        var box = path.TightBounds;
        var depth = Math.Clamp(0.11f * MathF.Min(box.Width, box.Height), 1, 4.2f);
        canvas.Fill(path, Painting.Diagonal(box, color.Lighter(0.34f), color));
        canvas.Inside(path, () =>
        {
            canvas.Fill(path.Moved(-depth, -1.15f * depth).Outside(), color.Darker(0.55f).WithAlpha(0.62f));
            canvas.Fill(path.Moved(0.62f * depth, 0.75f * depth).Outside(), Color.White.WithAlpha(0.62f));
        });
    }
}
