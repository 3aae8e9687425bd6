using System.Text;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>Outlines in a few words, y down. Every call gives a new one; none is changed later.</summary>
static class Shape
{
    public static SKPath Svg(string data) => SKPath.ParseSvgPathData(data) ?? throw new FormatException($"no outline: {data}");

    /// <summary>By its left upper corner, with round corners.</summary>
    public static SKPath Box(float x, float y, float width, float height, float radius = 0) =>
        Build(path => path.AddRoundRect(SKRect.Create(x, y, width, height), radius, radius));

    public static SKPath Box(SKRect box, float radius = 0) => Box(box.Left, box.Top, box.Width, box.Height, radius);

    public static SKPath Circle(float x, float y, float radius) => Build(path => path.AddCircle(x, y, radius));

    public static SKPath Oval(float x, float y, float radiusX, float radiusY) =>
        Build(path => path.AddOval(new SKRect(x - radiusX, y - radiusY, x + radiusX, y + radiusY)));

    /// <summary>An open piece of a circle; degrees run clockwise from the right.</summary>
    public static SKPath Arc(float x, float y, float radius, float from, float sweep) =>
        Build(path => path.AddArc(new SKRect(x - radius, y - radius, x + radius, y + radius), from, sweep));

    public static SKPath Segment(float x1, float y1, float x2, float y2) => Build(path =>
    {
        path.MoveTo(x1, y1);
        path.LineTo(x2, y2);
    });

    /// <summary>Corners as x, y, x, y, ...</summary>
    public static SKPath Polygon(params float[] corners)
    {
        var points = new SKPoint[corners.Length / 2];
        for (var i = 0; i < points.Length; i++)
            points[i] = new(corners[2 * i], corners[2 * i + 1]);
        return Build(path => path.AddPoly(points, true));
    }

    public static SKPath Star(float x, float y, float radius, int points = 5, float inner = 0.56f)
    {
        var corners = new float[4 * points];
        for (var i = 0; i < 2 * points; i++)
        {
            var angle = MathF.PI * (i / (float)points - 0.5f);
            var reach = i % 2 == 0 ? radius : radius * inner;
            corners[2 * i] = x + reach * MathF.Cos(angle);
            corners[2 * i + 1] = y + reach * MathF.Sin(angle);
        }
        return Polygon(corners);
    }

    /// <summary>A star with round tips; the radius is the one it is seen with.</summary>
    public static SKPath SoftStar(float x, float y, float radius) => Star(x, y, radius * 0.86f).Fattened(radius * 0.28f);

    /// <summary>A four-pointed twinkle with hollow sides.</summary>
    public static SKPath Twinkle(float x, float y, float radius) => Svg(
        $"M0,{-radius}Q{radius * 0.13f},{-radius * 0.13f},{radius},0Q{radius * 0.13f},{radius * 0.13f},0,{radius}Q{-radius * 0.13f},{radius * 0.13f},{-radius},0Q{-radius * 0.13f},{-radius * 0.13f},0,{-radius}Z").Moved(x, y);

    /// <summary>A round seal with a wavy rim; no lobes give a plain disc.</summary>
    public static SKPath Seal(float x, float y, float radius, int lobes, float depth = 0.045f)
    {
        if (lobes == 0)
            return Circle(x, y, radius);
        var corners = new float[2 * 24 * lobes];
        for (var i = 0; i < corners.Length / 2; i++)
        {
            var turn = i / (corners.Length / 2f);
            var reach = radius * (1 + depth * MathF.Cos(MathF.Tau * turn * lobes));
            corners[2 * i] = x + reach * MathF.Sin(MathF.Tau * turn);
            corners[2 * i + 1] = y - reach * MathF.Cos(MathF.Tau * turn);
        }
        return Polygon(corners);
    }

    public static SKPath Moved(this SKPath path, float x, float y) => path.By(SKMatrix.CreateTranslation(x, y));

    public static SKPath Turned(this SKPath path, float degrees, float x = 0, float y = 0) =>
        path.By(SKMatrix.CreateRotationDegrees(degrees, x, y));

    public static SKPath Scaled(this SKPath path, float x, float y) => path.By(SKMatrix.CreateScale(x, y));

    public static SKPath Scaled(this SKPath path, float factor) => path.Scaled(factor, factor);

    public static SKPath By(this SKPath path, SKMatrix matrix)
    {
        var moved = new SKPath(path);
        moved.Transform(matrix);
        return moved;
    }

    /// <summary>What a round pen of this width covers when it follows the line.</summary>
    public static SKPath Stroked(this SKPath path, float width, SKStrokeCap cap = SKStrokeCap.Round)
    {
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round, StrokeCap = cap };
        return (pen.GetFillPath(path) ?? throw new ArgumentException("an empty line")).Simplify() ?? path;
    }

    /// <summary>Grown by half the width on every side, which also rounds the corners.</summary>
    public static SKPath Fattened(this SKPath path, float width) => path.Plus(path.Stroked(width));

    public static SKPath Plus(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Union) ?? path;

    public static SKPath Minus(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Difference) ?? path;

    public static SKPath And(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Intersect) ?? path;

    /// <summary>Everything but the shape, as far as art can reach.</summary>
    public static SKPath Outside(this SKPath path)
    {
        using var builder = new SKPathBuilder();
        builder.AddRect(new SKRect(-4000, -4000, 4000, 4000));
        builder.AddPath(path);
        var outside = builder.Detach();
        outside.FillType = SKPathFillType.EvenOdd;
        return outside;
    }

    static SKPath Build(Action<SKPathBuilder> draw)
    {
        using var builder = new SKPathBuilder();
        draw(builder);
        return builder.Detach();
    }
}
