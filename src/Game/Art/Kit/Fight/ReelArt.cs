/*
 * Paints the separate pictures that make up a reel, so that whoever stacks them can turn some and
 * leave others still. Rim, Disc, Plate and Crank draw through Centred, where 1 is half the layer's
 * shorter side, so their numbers are shares of the radius. Cap and Knob only move the origin and
 * multiply by their own r instead, while Flames sets its own scale. The skin number picks a colour
 * from Skins, and Line darkens the same entry, so the layers of one reel need the same number.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>
/// The reel in layers of one size, back to front: rim, disc, plate, crank, and then cap and knob. Only disc and crank
/// turn; all light lies on the layers that stand still. The crank points to the right at 0 degrees, and the knob belongs
/// at <see cref="KnobReach"/> of the radius.
/// </summary>
public static class ReelArt
{
    public const float Size = 272;

    /// <summary>Where the knob's middle lies, as a share of half the size.</summary>
    public const float KnobReach = 0.79f;

    /// <summary>
    /// The skin number is an index into this list, so its order is part of the contract: 0 to 4 are
    /// valid and anything else throws.
    /// </summary>
    internal static readonly Color[] Skins = [Color.Hex("2C97B5"), Palette.Leaf, Palette.Grape, Palette.Coral, Color.Hex("E5A23A")];

    static readonly Color Silver = Color.Hex("E8EFF3"), Shade = Color.Hex("A3B9C7"), Yellow = Color.Hex("F0CE58"), Thread = Color.Hex("FFE7A0");

    /// <summary>
    /// Works from the outside in, each circle covering the middle of the one before. What stays
    /// visible is a dark edge from 1 to 0.972, the metal band down to 0.865, and a dark floor of
    /// which Disc, ending at 0.845, leaves a thin seam.
    /// </summary>
    internal static void Rim(SKCanvas canvas, float width, float height, int skin) => Centred(canvas, width, height, () =>
    {
        var line = Line(skin);
        canvas.Shadow(Shape.Circle(0, 0, 1), 0.07f, 0.07f, 0.45f);
        canvas.Fill(Shape.Circle(0, 0, 1), line);
        canvas.Fill(Shape.Circle(0, 0, 0.972f), Sweep());
        // One mark at the top, turned in steps of 6 degrees, so that 60 of them close the circle;
        // i = 15 lands at 90 degrees.
        for (var i = 0; i < 60; i++)
            canvas.Line(Shape.Segment(0, -0.925f, 0, -0.96f).Turned(6 * i), line.WithAlpha(0.42f), 0.014f);
        canvas.Line(Shape.Circle(0, 0, 0.895f), line.WithAlpha(0.55f), 0.014f);
        canvas.Fill(Shape.Circle(0, 0, 0.865f), line);
    });

    internal static void Disc(SKCanvas canvas, float width, float height, int skin) => Centred(canvas, width, height, () =>
    {
        var (color, line) = (Skins[skin], Line(skin));
        canvas.Fill(Shape.Circle(0, 0, 0.845f), color.Lighter(0.32f));
        canvas.Fill(Shape.Circle(0, 0, 0.815f), color);
        canvas.Line(Shape.Circle(0, 0, 0.795f), Yellow, 0.022f);
        var window = Window();
        for (var i = 0; i < 6; i++)
        {
            // Each opening is turned from the same window, which points to the right, so they sit
            // at 30, 90, 150 degrees and so on to 330.
            var opening = window.Turned(60 * i + 30);
            // Stroked before the fill, which then hides the inner half of the line and leaves
            // about 0.0175 outside the opening.
            canvas.Line(opening, line, 0.035f);
            canvas.Fill(opening, Thread);
            canvas.Inside(opening, () =>
            {
                // Ten whole circles from 0.44 to 0.773; the clip leaves only the arcs within the
                // opening, which look like wound thread.
                for (var r = 0.44f; r < 0.78f; r += 0.037f)
                    canvas.Line(Shape.Circle(0, 0, r), Color.Hex("C99F55").WithAlpha(0.75f), 0.009f);
                canvas.Line(opening, line.WithAlpha(0.35f), 0.05f);
            });
        }
    });

    /// <summary>The light on the disc, and the hub in its middle.</summary>
    internal static void Plate(SKCanvas canvas, float width, float height, int skin) => Centred(canvas, width, height, () =>
    {
        var disc = Shape.Circle(0, 0, 0.845f);
        // Clear in the middle, so the skin's own colour stays while the upper left gets lighter
        // and the lower right darker.
        canvas.Fill(disc, Painting.Across(-0.6f, -0.6f, 0.6f, 0.6f, Color.White.WithAlpha(0.16f), Color.White.WithAlpha(0), Skins[skin].Darker(0.7f).WithAlpha(0.22f)));
        canvas.Line(Shape.Arc(0, 0, 0.705f, 204, 42), Color.White.WithAlpha(0.72f), 0.042f);
        canvas.Line(Shape.Arc(0, 0, 0.705f, 254, 3), Color.White.WithAlpha(0.72f), 0.042f);
        canvas.Fill(Shape.Circle(0, 0, 0.386f), Line(skin));
        canvas.Fill(Shape.Circle(0, 0, 0.365f), Painting.Across(-0.25f, -0.25f, 0.25f, 0.25f, Color.White, Silver, Shade));
        // Runs from dark to light, against the ring around it, so that the middle of the hub looks
        // sunken.
        canvas.Fill(Shape.Circle(0, 0, 0.295f), Painting.Across(-0.2f, -0.2f, 0.2f, 0.2f, Shade, Silver));
    });

    /// <summary>
    /// The arm starts at the origin, because it turns about the layer's middle, and ends at
    /// KnobReach: on a layer of 272 that is 0.79 * 136, or about 107 from the middle. Its shading
    /// runs from edge to edge and turns with it.
    /// </summary>
    internal static void Crank(SKCanvas canvas, float width, float height, int skin) => Centred(canvas, width, height, () =>
    {
        var arm = Shape.Polygon(0, -0.105f, KnobReach, -0.085f, KnobReach, 0.085f, 0, 0.105f);
        canvas.Line(arm, Line(skin), 0.04f);
        canvas.Fill(arm, Painting.Across(0, -0.105f, 0, 0.105f, Shade, Color.White, Silver, Shade));
    });

    internal static void Cap(SKCanvas canvas, float width, float height)
    {
        var r = MathF.Min(width, height) / 2;
        canvas.Translate(width / 2, height / 2);
        canvas.Fill(Shape.Circle(0, 0, r), Color.Hex("7B4A3E"));
        var face = Shape.Circle(0, 0, r * 0.87f);
        canvas.Fill(face, Palette.Sun.Lighter(0.3f), Palette.Sun);
        canvas.Glint(-0.69f * r, -0.69f * r, 0.69f * r, 0.12f * r);
        // The little fish is drawn with its nose at x = -15. The negative x scale mirrors it, so
        // the nose ends up at the right, at 0.435 of r.
        canvas.Fill(Shape.Svg("M-15,0C-10,-10,3,-10,9,-2L16,-8Q14,0,16,8L9,2C3,10,-10,10,-15,0Z").Scaled(-r * 0.029f, r * 0.029f), Color.Hex("FFFBEA"));
    }

    internal static void Knob(SKCanvas canvas, float width, float height)
    {
        var r = MathF.Min(width, height) / 2;
        canvas.Translate(width / 2, height / 2);
        var ball = Shape.Circle(0, 0, r * 0.91f);
        canvas.Shadow(Shape.Circle(0, 0, r), 0.14f * r, 0.12f * r, 0.35f);
        canvas.Fill(Shape.Circle(0, 0, r), Palette.Coral.Darker(0.72f));
        canvas.Fill(ball, Palette.Coral.Lighter(0.34f), Palette.Coral);
        // Paints what a copy of the ball, moved to the upper left, no longer covers, which leaves
        // a crescent of shade at the lower right.
        canvas.Inside(ball, () => canvas.Fill(ball.Moved(-0.13f * r, -0.16f * r).Outside(), Color.Hex("8A2F4A").WithAlpha(0.42f)));
        canvas.Fill(Shape.Circle(0, 0, 0.48f * r), Palette.Coral, Palette.Coral.Lighter(0.24f));
        canvas.Line(Shape.Circle(0, 0, 0.51f * r), Palette.Coral.Darker(0.32f).WithAlpha(0.8f), 0.08f * r);
        canvas.Glint(-0.72f * r, -0.72f * r, 0.72f * r, 0.14f * r);
    }

    /// <summary>The ring of flames behind the reel in power mode. It may turn.</summary>
    internal static void Flames(SKCanvas canvas, float width, float height)
    {
        canvas.Translate(width / 2, height / 2);
        // Only the width sets the scale. Half of it is 1.25 units and the tall flames reach 1.24
        // before fattening, so a layer lower than it is wide would cut them off.
        canvas.Scale(width / 2 / 1.25f);
        canvas.Glow(0, 0, 1.55f, Color.Hex("FFB65A").WithAlpha(0.5f), true);
        var ring = Shape.Circle(0, 0, 0.98f);
        // Tall and low flames take turns, and the even count keeps that up where the circle
        // closes. They are merged into one path so that the outline runs around the whole and not
        // between them. The division must stay in floats: whole degrees would give 25 instead of
        // 25.7 and leave a gap.
        for (var i = 0; i < 14; i++)
            ring = ring.Plus(Shape.Svg(i % 2 == 0 ? "M-0.22,-0.9Q-0.15,-1.02,-0.09,-1.14Q-0.03,-1.24,0.05,-1.24Q0.08,-1.08,0.22,-0.9Z" : "M-0.2,-0.9Q-0.13,-1.0,-0.07,-1.09Q0,-1.16,0.06,-1.13Q0.1,-1.02,0.2,-0.9Z").Turned(i * 360f / 14));
        ring = ring.Fattened(0.03f);
        canvas.Line(ring, Color.Hex("8E3348"), 0.045f);
        // The stops are shares of 1.26: yellow holds to about 0.98, the edge of the ring, and full
        // orange is reached only at the tips.
        canvas.Fill(ring, SKShader.CreateRadialGradient(new(0, 0), 1.26f,
            [Color.Hex("FFF3A0").Skia(), Color.Hex("FFD23F").Skia(), Color.Hex("FF6A3D").Skia()], [0.78f, 0.88f, 1], SKShaderTileMode.Clamp));
    }

    static Color Line(int skin) => Skins[skin].Darker(0.72f);

    /// <summary>
    /// Goes out along the outer arc from -15.5 to 15.5 degrees and back along the inner one from
    /// 11.5 to -11.5. The opposite sweeps are what make it a closed piece of a ring; fattening then
    /// widens it.
    /// </summary>
    static SKPath Window()
    {
        using var path = new SKPathBuilder();
        path.AddArc(new(-0.70f, -0.70f, 0.70f, 0.70f), -15.5f, 31);
        path.ArcTo(new(-0.50f, -0.50f, 0.50f, 0.50f), 11.5f, -23, false);
        path.Close();
        return path.Detach().Fattened(0.09f);
    }

    /// <summary>
    /// Nine colours lie 45 degrees apart, and the first and last are both Shade, so no seam shows
    /// where the sweep closes. An even number of colours would end on the light one and leave a
    /// hard edge.
    /// </summary>
    static SKShader Sweep()
    {
        var colors = new SKColor[9];
        for (var i = 0; i < colors.Length; i++)
            colors[i] = (i % 2 == 0 ? Shade : Color.Hex("F4F8FA")).Skia();
        return SKShader.CreateSweepGradient(new(0, 0), colors, null, SKMatrix.CreateRotationDegrees(22));
    }

    static void Centred(SKCanvas canvas, float width, float height, Action draw) =>
        Scenery.At(canvas, width / 2, height / 2, MathF.Min(width, height) / 2, draw);
}
