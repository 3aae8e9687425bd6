/*
 * Paints the passing effects of the game into a box of the given width and height, from its upper
 * left corner: backdrops, rays, water rings, pointers and frames. Each painter works out its
 * outlines from that size and stacks them through Painting, shadow and dark outline first, face
 * and highlights last. The backdrops with rays share one wedge painter, and the veiled frame ends
 * by drawing the plain one over itself. Nothing is remembered between calls, so the same arguments
 * give the same picture.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>Light, shade and movement: what is laid over or behind other things for a moment.</summary>
static class EffectArt
{
    /// <summary>Behind a result: light from one point, a little above the middle.</summary>
    public static void Burst(SKCanvas canvas, float width, float height, Color color)
    {
        var (x, y) = (width / 2, height * 0.30f);
        var screen = Shape.Box(0, 0, width, height);
        // The sea colour has its own hand-set run; any other colour gets one derived from its
        // shades, light in the middle and dark outside.
        Color[] colors = color == Palette.Sea5
            ? [Color.Hex("D9FBF3"), Color.Hex("6FDDE2"), Color.Hex("1FA3CC"), Color.Hex("0F5E92")]
            : [color.Lighter(0.85f), color.Lighter(0.4f), color.Darker(0.1f), color.Darker(0.6f)];
        // From 0.30 of the height, a radius of 0.72 ends at 1.02, so the darkest colour is reached
        // just below the lower edge.
        canvas.Fill(screen, SKShader.CreateRadialGradient(new(x, y), height * 0.72f, [.. colors.Select(Painting.Skia)], [0, 0.25f, 0.58f, 1], SKShaderTileMode.Clamp));
        canvas.Inside(screen, () => Wedges(canvas, x, y, height, 18, Color.White.WithAlpha(0.14f)));
    }

    /// <summary>Runs across the screen behind a shout: bites, warnings, success.</summary>
    public static void Band(SKCanvas canvas, float width, float height, Color color)
    {
        // Both edges rise by 0.12 of the height towards the right. The face below rises as much
        // but is 0.74 thick instead of 0.88, which leaves a dark border of 0.07 above and below.
        var body = Shape.Polygon(0, height * 0.12f, width, 0, width, height * 0.88f, 0, height);
        canvas.Shadow(body, 5, 4, 0.35f);
        canvas.Fill(body, color.Darker(0.66f));
        var face = Shape.Polygon(0, height * 0.19f, width, height * 0.07f, width, height * 0.81f, 0, height * 0.93f);
        canvas.Fill(face, color.Lighter(0.3f), color);
        canvas.Inside(face, () =>
        {
            canvas.Waves(new(0, 0, width, height), 0.16f, 40);
            // Each stripe leans right by the full height, at 45 degrees. The first starts that far
            // to the left, so its upper end still reaches the left corner.
            for (var x = -height; x < width + height; x += 52)
                canvas.Fill(Shape.Polygon(x, height, x + 20, height, x + 20 + height, 0, x + height, 0), Color.White.WithAlpha(0.07f));
        });
        canvas.Line(Shape.Segment(2, height * 0.22f, width - 2, height * 0.10f), Color.White.WithAlpha(0.6f), 2.5f);
    }

    /// <summary>Rays alone, to turn slowly behind something precious.</summary>
    public static void Rays(SKCanvas canvas, float width, float height)
    {
        var r = MathF.Min(width, height) / 2;
        // The fade below multiplies all that is already on its layer. Without a layer of their own
        // for the rays, it would also wipe out the scene behind them.
        canvas.SaveLayer();
        Wedges(canvas, width / 2, height / 2, r, 12, Color.Hex("FFF6D0").WithAlpha(0.75f));
        using var fade = SKShader.CreateRadialGradient(new(width / 2, height / 2), r, [SKColors.Black, SKColors.Transparent], [0.2f, 1], SKShaderTileMode.Clamp);
        // DstIn keeps the rays only as far as the gradient is opaque: fully up to 0.2 of the
        // radius, then less and less until nothing is left at its end. The black itself is never
        // seen.
        using var paint = new SKPaint { Shader = fade, BlendMode = SKBlendMode.DstIn };
        canvas.DrawRect(0, 0, width, height, paint);
        canvas.Restore();
    }

    static void Wedges(SKCanvas canvas, float x, float y, float reach, int count, Color color)
    {
        // A wedge takes half of its share of the circle, so rays and gaps are equally wide. With
        // 12 rays each has 30 degrees: 15 of light, 7.5 on either side of its axis, and 15 free.
        // The count must be at least 2, as the tangent has no use at 90 degrees.
        var half = reach * MathF.Tan(MathF.PI / count / 2);
        for (var i = 0; i < count; i++)
            canvas.Fill(Shape.Polygon(0, 0, reach, -half, reach, half).Turned(i * 360f / count).Moved(x, y), color);
    }

    /// <summary>A picture of a product or a prize, on soft rays of its colour.</summary>
    public static void Showcase(SKCanvas canvas, float width, float height, Color color)
    {
        var box = Shape.Box(0, 0, width, height, MathF.Min(16, height / 3));
        var pale = Color.Mix(color, Color.White, 0.62f);
        canvas.Fill(box, Color.Mix(pale, Palette.Paper, 0.35f), Color.Mix(color, Color.White, 0.42f));
        // No corner is further from the middle than 0.71 of the longer side, so rays of that full
        // length fill the box at any proportion.
        canvas.Inside(box, () => Wedges(canvas, width / 2, height / 2, MathF.Max(width, height), 12, Color.White.WithAlpha(0.34f)));
    }

    /// <summary>So far the vignette goes on beyond the screen: painted small and stretched, its own edge would show.</summary>
    public const float VignetteSpill = 12;

    /// <summary>Colour creeping in from the edges of the screen.</summary>
    public static void Vignette(SKCanvas canvas, float width, float height, Color color)
    {
        // A circle of radius 1 is stretched into an oval around the middle. The sides lie at 0.5 /
        // 0.68 = 0.74, where the colour has barely begun, the upper and lower edges at 0.81, and
        // the corners beyond 1, at the full 0.62.
        using var shader = SKShader.CreateRadialGradient(new(0, 0), 1, [color.WithAlpha(0).Skia(), color.WithAlpha(0).Skia(), color.WithAlpha(0.62f).Skia()],
            [0, 0.72f, 1], SKShaderTileMode.Clamp, SKMatrix.CreateScaleTranslation(width * 0.68f, height * 0.62f, width / 2, height / 2));
        // Only the painted box grows by the spill; the oval still follows the screen's size.
        // Painting starts at negative coordinates, so the canvas needs that room around it.
        canvas.Fill(Shape.Box(-VignetteSpill, -VignetteSpill, width + 2 * VignetteSpill, height + 2 * VignetteSpill), shader);
    }

    /// <summary>Makes white text readable over any scene.</summary>
    public static void TopShade(SKCanvas canvas, float width, float height) =>
        canvas.Fill(Shape.Box(0, 0, width, height), Painting.Across(0, 0, 0, height, Color.Hex("0A2C46").WithAlpha(0.55f), Color.Hex("0A2C46").WithAlpha(0)));

    public static void Glow(SKCanvas canvas, float width, float height, Color color) =>
        canvas.Glow(width / 2, height / 2, MathF.Min(width, height) / 2, color.WithAlpha(0.8f));

    public static void Twinkle(SKCanvas canvas, float width, float height, Color color) =>
        canvas.Fill(Shape.Twinkle(width / 2, height / 2, MathF.Min(width, height) / 2), color);

    /// <summary>Scattered paper; the middle stays free.</summary>
    public static void Confetti(SKCanvas canvas, float width, float height)
    {
        // The fixed seed gives the same scatter at every painting. Pieces draw from one sequence,
        // so another test or an extra draw moves all the later ones.
        var random = new Random(7);
        Color[] colors = [Palette.Coral, Palette.Sun, Palette.Leaf, Palette.Grape, Palette.Rose, Color.White];
        for (var i = 0; i < 46; i++)
        {
            var (x, y) = (random.NextSingle(), random.NextSingle());
            if (MathF.Abs(x - 0.5f) < 0.3f && MathF.Abs(y - 0.5f) < 0.34f)
                continue;
            // A half turn maps the box onto itself, so angles below 180 are enough.
            var piece = i % 3 == 0 ? Shape.Circle(0, 0, 4) : Shape.Box(-6.5f, -3.2f, 13, 6.4f, 1.5f).Turned(random.Next(180));
            canvas.Fill(piece.Moved(x * width, y * height), colors[i % colors.Length]);
        }
    }

    /// <summary>A ring on the water, seen from a low angle.</summary>
    public static void Ripple(SKCanvas canvas, float width, float height)
    {
        canvas.Line(Shape.Oval(width / 2, height / 2, width / 2 - 2, height / 2 - 2), Color.White.WithAlpha(0.85f), 3);
        canvas.Line(Shape.Oval(width / 2, height / 2, width * 0.3f, height * 0.3f), Color.White.WithAlpha(0.55f), 2);
    }

    /// <summary>A place on the water to cast at. The chosen one shines and carries an arrow.</summary>
    public static void CastSpot(SKCanvas canvas, float width, float height, bool on)
    {
        var (x, y, rx, ry) = (width / 2, height * 0.76f, width * 0.42f, height * 0.18f);
        var color = on ? Palette.Sun : Color.White;
        if (on)
            canvas.Glow(x, y, width * 0.5f, Palette.Sun.WithAlpha(0.55f), true);
        canvas.Fill(Shape.Oval(x, y, rx, ry), color.WithAlpha(on ? 0.34f : 0.16f));
        canvas.Line(Shape.Oval(x, y, rx, ry), color.WithAlpha(on ? 1 : 0.8f), on ? 4 : 2.5f);
        canvas.Line(Shape.Oval(x, y, rx * 0.55f, ry * 0.55f), color.WithAlpha(0.7f), 2);
        if (!on)
            return;
        // Fattened before scaling, so the round corners grow with the arrow, and moved last, so
        // the offset is in canvas units. The drawing has its natural size at a width of 84.
        var arrow = Shape.Svg("M-7,-26L7,-26L7,-12L16,-12L0,6L-16,-12L-7,-12Z").Fattened(3).Scaled(width / 84).Moved(x, y - height * 0.2f);
        canvas.Line(arrow, Palette.Coral.Darker(0.7f), 4.5f);
        canvas.Fill(arrow, Palette.Coral.Lighter(0.34f), Palette.Coral);
    }

    /// <summary>The bonus that a cast spot carries.</summary>
    public static void CastBonus(SKCanvas canvas, float width, float height, int grade)
    {
        // The grade is an index into the palette's seven colours, from 0 to 6; others throw.
        var color = Palette.Grades[grade];
        // The point starts at 0.84, a little inside the plate that ends at 0.86, so the union is
        // one outline without a seam.
        var body = Shape.Box(0, 0, width, height * 0.86f, height * 0.24f).Plus(Shape.Polygon(width * 0.38f, height * 0.84f, width * 0.62f, height * 0.84f, width / 2, height));
        canvas.Shadow(body, 2, 2, 0.3f);
        canvas.Line(body, color.Darker(0.68f), 4);
        canvas.Fill(body, Color.White, color.Lighter(0.72f));
        Scenery.At(canvas, width * 0.14f, height * 0.07f, 1, () => GradeArt.Paint(canvas, width * 0.72f, height * 0.72f, grade));
    }

    /// <summary>The hand that shows what to do; the finger's tip is at the upper left.</summary>
    public static void Hand(SKCanvas canvas, float width, float height) => Scenery.At(canvas, 0, 0, MathF.Min(width, height) / 100, () =>
    {
        var glove = Shape.Svg("M16,12C22,6,30,9,33,15L45,39C49,33,56,32,60,37C65,32,72,33,75,39C81,36,87,39,88,46C92,60,90,76,80,86L55,92C44,88,35,76,24,65C17,58,22,49,31,52L36,55L17,23C15,19,14,15,16,12Z");
        canvas.Shadow(glove, 6, 5, 0.35f);
        canvas.Line(glove, Palette.Line, 8);
        canvas.Fill(glove, Color.White, Color.Hex("FFE9CF"));
        canvas.Line(Shape.Svg("M48,42L55,57M62,40L67,54M76,42L79,54"), Color.Hex("D8B48C"), 3);
        // Painted after the glove to cover its open wrist. It reaches below 100, so the hand needs
        // some room under its square.
        var cuff = Shape.Polygon(52, 90, 83, 82, 88, 97, 58, 104).Fattened(3);
        canvas.Line(cuff, Palette.Line, 7);
        canvas.Fill(cuff, Palette.Coral.Lighter(0.2f), Palette.Coral);
    });

    /// <summary>Three arrows to swipe along, pointing up.</summary>
    public static void Swipe(SKCanvas canvas, float width, float height)
    {
        for (var i = 0; i < 3; i++)
        {
            // The arrows' ends lie at 0.28, 0.56 and 0.84 of the height, each tip 0.18 higher. The
            // upper one is the brightest, and the white fades to 0.72 and 0.44 further down.
            var y = height * (0.28f + 0.28f * i);
            using var open = new SKPathBuilder();
            open.MoveTo(width * 0.16f, y);
            open.LineTo(width / 2, y - height * 0.18f);
            open.LineTo(width * 0.84f, y);
            using var line = open.Detach();
            canvas.Line(line, Palette.Sea9.WithAlpha(0.8f), width * 0.24f);
            canvas.Line(line, Color.White.WithAlpha(1 - 0.28f * i), width * 0.13f);
        }
    }

    /// <summary>Drawn around what a lesson talks about, or what is chosen.</summary>
    public static void Spotlight(SKCanvas canvas, float width, float height)
    {
        var ring = Shape.Box(3, 3, width - 6, height - 6, MathF.Min(24, MathF.Min(width, height) / 2 - 3));
        canvas.Line(ring, Palette.Sun.WithAlpha(0.4f), 11);
        canvas.Line(ring, Palette.Sun, 5);
        canvas.Line(ring, Color.White, 1.8f);
    }

    /// <summary>The same between shades: its corners are as dark as they are.</summary>
    public static void Focus(SKCanvas canvas, float width, float height)
    {
        // This must stay the same outline as the ring in Spotlight, which then covers the seam.
        // The clip cuts the huge outside down to the box, so the veil fills just the corners and
        // the narrow margin.
        var hole = Shape.Box(3, 3, width - 6, height - 6, MathF.Min(24, MathF.Min(width, height) / 2 - 3));
        canvas.Inside(Shape.Box(0, 0, width, height, 0), () => canvas.Fill(hole.Outside(), Palette.Veil));
        Spotlight(canvas, width, height);
    }
}
