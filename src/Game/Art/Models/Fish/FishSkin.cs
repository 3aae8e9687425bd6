/*
 * Computes a fish's colours pixel by pixel in bands of one canvas: the body on top, four fin cells
 * below it, and then the eye. Paint gives full colour; PaintGlow gives light on black in the same
 * layout. Both Rows overloads turn pixels into places and call a colour method for them, and body
 * pixels with the same x share a Column worked out beforehand. BodyColour lays ground, patterns,
 * scales, side line and head over each other in that order, and FinColour calls it too, through
 * BodyEnd, for the root of the tail.
 */
using System.Numerics;
using Ostrelle.Engine;
using SkiaSharp;
using static Ostrelle.Game.Art.SkinPixels;

namespace Ostrelle.Game.Art;

/// <summary>Paints a fish's skin, laid out as <see cref="SkinMap"/> says: flank, scales, gill, fins and eye, or only what glows.</summary>
public sealed class FishSkin(FishShape shape)
{
    static readonly Vector3 Ink = Rgb(Color.Hex("0C1420"));

    readonly FishOutline outline = new(shape);
    readonly Vector3 back = Rgb(shape.Back), flank = Rgb(shape.Flank), belly = Rgb(shape.Belly);
    readonly Vector3 finRoot = Rgb(shape.FinRoot), accent = Rgb(shape.Accent);
    /// <summary>
    /// Converted once here, as the pixel methods read them again and again. The fallback for a
    /// missing Edge never shows, because Cover then returns a rim of 0.
    /// </summary>
    readonly (Pattern Pattern, Vector3 Color, Vector3 Edge)[] patterns =
        [.. shape.Patterns.Select(pattern => (pattern, Rgb(pattern.Color), Rgb(pattern.Edge ?? pattern.Color)))];

    public void Paint(SKCanvas canvas, float size)
    {
        canvas.Clear(SKColors.White);
        Rows(canvas, size, SkinMap.BodyShare, 0, BodyColour);
        Rows(canvas, size, SkinMap.FinShare, SkinMap.BodyShare, FinColour);
        SkinPixels.Eye(canvas, size, shape.Iris);
    }

    public void PaintGlow(SKCanvas canvas, float size)
    {
        canvas.Clear(SKColors.Black);
        var glow = Rgb(shape.Glow);
        Rows(canvas, size, SkinMap.BodyShare, 0, (column, across) => new(glow * GlowAt(column, across), 1));
        if (shape.FinPattern.Glow > 0)
            Rows(canvas, size, SkinMap.FinShare, SkinMap.BodyShare, (_, u, v) =>
                new(glow * shape.FinPattern.Glow * Noise.Step(0.80f, 1, SkinMap.Unmargin(v)), 1));
    }

    /// <summary>What a whole column of pixels shares.</summary>
    readonly record struct Column(float Along, float HalfHeight, float ScaleAlong);

    delegate Vector4 BodyPixel(Column column, float across);
    delegate Vector4 FinPixel(FinCell cell, float u, float v);

    void Rows(SKCanvas canvas, float size, float share, float top, BodyPixel pixel)
    {
        var columns = Columns((int)size);
        Fill(canvas, (int)size, (int)(size * share), size * top, (x, v) => pixel(columns[x], v));
    }

    static void Rows(SKCanvas canvas, float size, float share, float top, FinPixel pixel) =>
        Fill(canvas, (int)size, (int)(size * share), size * top, (x, v) =>
        {
            // The whole part of u picks the cell and the rest is the place inside it: at size
            // 1024, x = 300 gives 1.17, so cell 1 at 0.17. The order of FinCell must match the
            // cells from left to right.
            var u = (x + 0.5f) / (int)size * 4;
            return pixel((FinCell)(int)u, u % 1, v);
        });

    /// <summary>Scales keep their form: they shrink where the body does.</summary>
    Column[] Columns(int size)
    {
        var columns = new Column[size];
        var scaleAlong = 0f;
        for (var x = 0; x < size; x++)
        {
            var t = (x + 0.5f) / size;
            var half = (outline.Top(t) + outline.Bottom(t)) / 2;
            // A running sum, because the density changes with the height and the rows must not
            // jump. With 22 scales a half height of 0.15 gives about 59 scales per body length,
            // and 0.04 gives about 184. The 0.012 keeps the divisor above 0 where the body has no
            // height.
            scaleAlong += shape.Scales / (2.3f * (half + 0.012f)) / size;
            columns[x] = new(t, half, scaleAlong);
        }
        return columns;
    }

    float GlowAt(Column column, float girth)
    {
        var at = Place(column, girth);
        var sum = 0f;
        for (var i = 0; i < patterns.Length; i++)
            if (patterns[i].Pattern.Glow > 0)
                sum += patterns[i].Pattern.Glow * PatternPainter.Cover(patterns[i].Pattern, at, shape.Seed + i * 31).Mark;
        return Math.Min(sum, 1);
    }

    /// <summary>
    /// Turns the way around the girth into height as seen from the side: a girth of 0.25 is only
    /// 0.15 down from the back. Patterns use this height, while scales use the girth itself.
    /// </summary>
    static SkinPlace Place(Column column, float girth) => new(column.Along, 0.5f - 0.5f * MathF.Cos(girth * MathF.PI), column.HalfHeight);

    Vector4 BodyColour(Column column, float girth)
    {
        var at = Place(column, girth);
        var colour = Ground(at);
        // Patterns fade out between 0.78 and 0.98 towards the belly, except those whose Low is 1
        // or more.
        var lowBelly = 1 - Noise.Step(0.78f, 0.98f, at.Across);
        for (var i = 0; i < patterns.Length; i++)
        {
            var (mark, rim) = PatternPainter.Cover(patterns[i].Pattern, at, shape.Seed + i * 31);
            var fade = patterns[i].Pattern.Low >= 1 ? 1 : lowBelly;
            // The rim also covers the inside of a mark, so it has to go on before the mark's own
            // colour.
            colour = Vector3.Lerp(colour, patterns[i].Edge, rim * fade);
            colour = Vector3.Lerp(colour, patterns[i].Color, mark * fade);
        }
        colour *= 0.97f + 0.06f * Noise.Value(at.Along * 240, girth * 120, shape.Seed);
        if (shape.Scales > 0)
            colour = Scale(colour, column, girth);
        colour = SideLine(colour, at);
        return new(Head(colour, at), 1);
    }

    /// <summary>Dark back, flank, pale belly, with soft steps that noise moves.</summary>
    Vector3 Ground(SkinPlace at)
    {
        var moved = at.Across + 0.14f * (Noise.Fractal(at.Along * 9, at.Across * 5, 2, shape.Seed) - 0.5f);
        var colour = Vector3.Lerp(back, flank, Noise.Step(0.06f, 0.40f, moved));
        return Vector3.Lerp(colour, belly, Noise.Step(0.58f, 0.84f, moved));
    }

    /// <summary>Rows of arcs, each a dark free edge with a light arc just before it; the scale nearer to the head lies on top.</summary>
    Vector3 Scale(Vector3 colour, Column column, float girth)
    {
        const float radius = 0.66f;
        var across = girth * shape.Scales;
        var row = (int)MathF.Floor(across);
        var (front, share) = (float.MaxValue, 0f);
        // Only the row at or above this place and the next one can matter. In the closer row the
        // distance is at most 0.5, so reach is at least 0.557; that is more than half the spacing
        // of 1, and no gap is left.
        for (var near = row; near <= row + 1; near++)
        {
            var high = across - near;
            var reach = MathF.Sqrt(Math.Max(0, radius * radius - high * high * 0.5f));
            var shift = (near & 1) * 0.5f;
            // The foremost scale of the row that still reaches this place; odd rows are shifted by
            // half a scale. At ScaleAlong 10.3 and across 4.2, row 4 gives the middle 10 and row 5
            // gives 10.5, so row 4 wins and share is about 0.50.
            var middle = MathF.Ceiling(column.ScaleAlong - reach - shift) + shift;
            if (middle >= front)
                continue;
            front = middle;
            share = MathF.Sqrt((column.ScaleAlong - middle) * (column.ScaleAlong - middle) + high * high * 0.5f) / radius;
        }
        // Scales fade in just behind the gill, which leaves the head smooth.
        var strength = shape.ScaleInk * Noise.Step(shape.Gill, shape.Gill + 0.05f, column.Along);
        var dark = Noise.Step(0.80f, 0.97f, share);
        var light = Noise.Step(0.50f, 0.74f, share) * (1 - dark);
        colour *= 1 - dark * strength * 1.5f;
        return colour + (Vector3.One - colour) * light * strength * 0.55f;
    }

    Vector3 SideLine(Vector3 colour, SkinPlace at)
    {
        var height = 0.40f - 0.07f * MathF.Sin(MathF.PI * Math.Clamp((at.Along - 0.2f) / 0.6f, 0, 1)) + 0.10f * at.Along;
        // Measured in body lengths, so the line keeps its thickness where the body narrows.
        var near = 1 - Noise.Step(0.001f, 0.005f, MathF.Abs(at.Across - height) * 2 * at.HalfHeight);
        return Vector3.Lerp(colour, Ink, near * shape.SideLine * Noise.Step(shape.Gill, shape.Gill + 0.04f, at.Along));
    }

    /// <summary>Gill cover, a blush on the cheek and a shaded socket for the eye. The cover runs from back to belly: a short arc would read as a smile.</summary>
    Vector3 Head(Vector3 colour, SkinPlace at)
    {
        // The cover reaches at most 0.038 behind Gill and its shadow another 0.022, so nothing of
        // it is cut off at 0.08.
        if (at.Along > shape.Gill + 0.08f)
            return colour;
        var cover = shape.Gill + 0.038f * MathF.Sin(MathF.PI * at.Across) - at.Along;
        var visible = Noise.Step(0.03f, 0.16f, at.Across);
        if (cover > 0)
            colour += (Vector3.One - colour) * (0.14f * visible * MathF.Exp(-cover / 0.012f));
        // Positive is on the cover, negative behind it. The shadow is 0.005 wide in front of the
        // edge and 0.022 behind, which makes the cover seem to lie on top.
        colour = Vector3.Lerp(colour, colour * 0.45f, visible * 0.62f * (1 - Noise.Step(0, cover > 0 ? 0.005f : 0.022f, MathF.Abs(cover))));

        var cheek = new Vector2(shape.EyeAt + 0.055f, 0.30f * at.HalfHeight);
        colour = Vector3.Lerp(colour, accent, 0.32f * MathF.Exp(-Vector2.DistanceSquared(at.Flat, cheek) / 0.0016f));

        var eye = new Vector2(shape.EyeAt, -shape.EyeHeight * at.HalfHeight);
        // Distance in eye radii: the shade is full up to 0.95 and gone at 1.55. The eye's y is
        // negative because Flat counts downwards from the middle.
        var socket = Vector2.Distance(at.Flat, eye) / shape.Eye;
        return colour * (1 - 0.42f * (1 - Noise.Step(0.95f, 1.55f, socket)));
    }

    Vector4 FinColour(FinCell cell, float u, float v)
    {
        var (along, out_) = (SkinMap.Unmargin(u), SkinMap.Unmargin(v));
        var marks = shape.FinPattern;
        var colour = Vector3.Lerp(finRoot, accent, Noise.Step(0.12f, 0.92f, out_ + 0.14f * (Noise.Value(along * 7, out_ * 3, shape.Seed) - 0.5f)));
        if (cell == FinCell.Tail)
            colour = Vector3.Lerp(BodyEnd(along), colour, Noise.Step(0.02f, 0.30f, out_));
        var ink = Rgb(marks.Color);
        // The limits are reversed, so ink is full within 0.25 of a cell's point and gone beyond
        // 0.35.
        if (marks.Dots > 0)
            colour = Vector3.Lerp(colour, ink, 0.85f * Noise.Step(0.05f, -0.05f, Noise.Cells(new(along * marks.Dots, out_ * marks.Dots * 0.7f), shape.Seed).Nearest - 0.30f));
        if (marks.Lines > 0)
            colour = Vector3.Lerp(colour, ink, 0.8f * Noise.Step(0.2f, 0.5f, MathF.Sin(out_ * marks.Lines * MathF.Tau + 1.5f * Noise.Value(along * 5, 0, shape.Seed))));
        if (marks.Rim > 0)
            colour = Vector3.Lerp(colour, ink, Noise.Step(1 - marks.Rim, 1 - marks.Rim * 0.6f, out_));

        // Thirty rays across the fin: 1 on the dark lines between them, 0 on the light ridge in
        // the middle of each.
        var ray = MathF.Abs(along * 30 % 1 - 0.5f) * 2;
        colour *= 1 - marks.Rays * Noise.Step(0.45f, 1, ray);
        colour += (Vector3.One - colour) * 0.16f * Noise.Step(0.5f, 0, ray);
        var alpha = cell == FinCell.Paired ? 0.94f - 0.16f * out_ : 1 - 0.24f * out_;
        return new(colour, alpha);
    }

    /// <summary>The tail takes over the colours of the body where it grows out of it.</summary>
    Vector3 BodyEnd(float along)
    {
        // Undoes the cosine in Place, so that the height on the body becomes 0.04 + 0.92 * along.
        // The tail's root thus runs through the body's colours from back to belly, just short of
        // both ends.
        var girth = MathF.Acos((1 - 2 * along) * 0.92f) / MathF.PI;
        var colour = BodyColour(new(0.99f, (outline.Top(1) + outline.Bottom(1)) / 2, 0), girth);
        return new(colour.X, colour.Y, colour.Z);
    }
}
