/*
 * Paints outlines onto a Skia canvas as fills, pen lines, shadows, glows and gradients, which
 * callers stack from back to front. The simple fills and lines make one paint per call and dispose
 * it; the rim, the glint and the waves build an outline first and end in those same lines. No
 * state is kept between calls, and whatever moves or clips the canvas puts it back before
 * returning.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>The strokes that the whole interface is painted with. Light comes from the upper left, always.</summary>
static class Painting
{
    static readonly Color ShadowColor = Color.Hex("0A2A44");

    public static SKColor Skia(this Color color) => new(color.R, color.G, color.B, color.A);

    public static void Fill(this SKCanvas canvas, SKPath path, Color color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color.Skia() };
        canvas.DrawPath(path, paint);
    }

    /// <summary>From the upper to the lower edge of the shape.</summary>
    public static void Fill(this SKCanvas canvas, SKPath path, Color top, Color bottom) =>
        canvas.Fill(path, Downwards(path.TightBounds, top, bottom));

    /// <summary>
    /// Only the paint is disposed here. The shader stays with the caller, who may hold it in a
    /// using of its own.
    /// </summary>
    public static void Fill(this SKCanvas canvas, SKPath path, SKShader shader)
    {
        using var paint = new SKPaint { IsAntialias = true, IsDither = true, Shader = shader };
        canvas.DrawPath(path, paint);
    }

    /// <summary>A round pen along the line.</summary>
    public static void Line(this SKCanvas canvas, SKPath path, Color color, float width, SKStrokeCap cap = SKStrokeCap.Round)
    {
        using var paint = Pen(width, cap);
        paint.Color = color.Skia();
        canvas.DrawPath(path, paint);
    }

    public static void Line(this SKCanvas canvas, SKPath path, SKShader shader, float width, SKStrokeCap cap = SKStrokeCap.Round)
    {
        using var paint = Pen(width, cap);
        paint.Shader = shader;
        canvas.DrawPath(path, paint);
    }

    /// <summary>The wet edge of everything raised: bright above, gone below.</summary>
    public static void Rim(this SKCanvas canvas, SKRect box, float radius, float width, float top = 0.75f, float bottom = 0)
    {
        // A pen covers half its width on either side of its line, so the line moves inwards by
        // that half to keep the rim within the box. With width 4 and radius 12 the line runs 2
        // inside with radius 10, and its outer edge meets the box again. The box is a struct, so
        // the caller's stays as it was.
        box.Inflate(-width / 2, -width / 2);
        canvas.Line(Shape.Box(box, MathF.Max(0, radius - width / 2)),
            Downwards(box, Color.White.WithAlpha(top), Color.White.WithAlpha(bottom)), width);
    }

    public static void Shadow(this SKCanvas canvas, SKPath path, float down, float blur, float alpha)
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { IsAntialias = true, Color = ShadowColor.WithAlpha(alpha).Skia(), MaskFilter = soft };
        // The canvas is moved instead of the path, so the caller can paint the same path over its
        // shadow afterwards.
        canvas.Save();
        canvas.Translate(0, down);
        canvas.DrawPath(path, paint);
        canvas.Restore();
    }

    /// <summary>Light that fades outwards. Over a blue scene ordinary mixing turns yellow grey, so it is screened.</summary>
    public static void Glow(this SKCanvas canvas, float x, float y, float radius, Color color, bool screened = false)
    {
        // A is a byte but WithAlpha takes a share, hence the division by 255. The rim keeps the
        // hue and loses only its alpha, so the light doesn't darken on its way out.
        using var shader = SKShader.CreateRadialGradient(new(x, y), radius,
            [color.Skia(), color.WithAlpha(color.A / 255f * 0.45f).Skia(), color.WithAlpha(0).Skia()], [0, 0.5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, IsDither = true, Shader = shader, BlendMode = screened ? SKBlendMode.Screen : SKBlendMode.SrcOver };
        canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>What is drawn meanwhile shows only inside the shape.</summary>
    public static void Inside(this SKCanvas canvas, SKPath path, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(path, SKClipOperation.Intersect, true);
        draw();
        canvas.Restore();
    }

    /// <summary>The two short white arcs that mark everything wet and raised, inside a corner of this radius.</summary>
    public static void Glint(this SKCanvas canvas, float left, float top, float radius, float width, float alpha = 0.95f)
    {
        var white = Color.White.WithAlpha(alpha);
        // Both arcs lie on the corner's quarter circle, which runs from 180 to 270 degrees: a long
        // one from 188 to 226, then a dot from 240 to 246.
        canvas.Line(Shape.Arc(left + radius, top + radius, radius, 188, 38), white, width);
        canvas.Line(Shape.Arc(left + radius, top + radius, radius, 240, 6), white, width);
    }

    /// <summary>The only pattern of the interface.</summary>
    public static void Waves(this SKCanvas canvas, SKRect area, float alpha, float pitch = 30)
    {
        using var builder = new SKPathBuilder();
        var row = 0;
        // Odd rows start half a pitch further left, so the waves are staggered like bricks. Rows
        // and waves start or end a little outside the area, so callers clip if the edge matters.
        // Both loops step by the pitch, which must be above 0.
        for (var y = area.Top + pitch * 0.4f; y < area.Bottom + pitch * 0.3f; y += pitch * 0.62f, row++)
            for (var x = area.Left - pitch * (row % 2 == 0 ? 0.25f : 0.75f); x < area.Right; x += pitch)
            {
                builder.MoveTo(x, y);
                builder.QuadTo(x + pitch * 0.27f, y - pitch * 0.36f, x + pitch * 0.54f, y);
            }
        using var waves = builder.Detach();
        canvas.Line(waves, Color.White.WithAlpha(alpha), pitch * 0.075f);
    }

    public static SKShader Downwards(SKRect box, Color top, Color bottom) =>
        Across(box.Left, box.Top, box.Left, box.Bottom, top, bottom);

    public static SKShader Diagonal(SKRect box, params Color[] colors) =>
        Across(box.Left, box.Top, box.Right, box.Bottom, colors);

    /// <summary>
    /// Without positions the colours are spread evenly: four of them stand at 0, 1/3, 2/3 and 1.
    /// Beyond the two points the end colours go on.
    /// </summary>
    public static SKShader Across(float x1, float y1, float x2, float y2, params Color[] colors) =>
        SKShader.CreateLinearGradient(new(x1, y1), new(x2, y2), [.. colors.Select(Skia)], SKShaderTileMode.Clamp);

    static SKPaint Pen(float width, SKStrokeCap cap) => new()
    {
        IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = cap, StrokeJoin = SKStrokeJoin.Round,
    };
}
