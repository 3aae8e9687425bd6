/*
 * Draws trees, buildings, sea marks, clouds and a boat with a bear straight onto a Skia canvas.
 * Apart from the gull, a drawing is written in small units of its own, with the foot at 0, 0 and y
 * negative upwards, and goes as a lambda to At, which moves and scales the canvas around it. A
 * height or width from the caller is divided by the drawing's own measure to get the scale; some
 * methods take the scale itself or keep it at 1. Within a drawing, later calls cover earlier ones,
 * so the order of lines is the order of depth.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>
/// Things that stand in painted landscapes. They have no outlines, so that the interface stays in front. Each stands with
/// its foot on x, y.
/// </summary>
static class Scenery
{
    static readonly Color Bark = Color.Hex("8B5A3C");
    static readonly Color Wall = Color.Hex("FFF1DA");

    /// <summary>
    /// The crown's top circle is centred at -30 with radius 14, so the tree is 44 units tall and a
    /// height of 88 gives a scale of 2.
    /// </summary>
    public static void RoundTree(SKCanvas canvas, float x, float y, float height, Color leaf) => At(canvas, x, y, height / 44, () =>
    {
        canvas.Fill(Shape.Box(-2.5f, -16, 5, 16, 1.6f), Bark);
        // The circles are joined to one path so that the shading below runs once over the whole
        // crown, with no seams between them. The triangle nicks the underside above the trunk.
        var crown = Shape.Circle(0, -30, 14).Plus(Shape.Circle(-9.5f, -19.5f, 9.5f)).Plus(Shape.Circle(9.5f, -18.5f, 10.5f)).Plus(Shape.Circle(0, -21, 8))
            .Minus(Shape.Polygon(-3, -8, 0, -14, 3, -8));
        canvas.Fill(crown, Painting.Diagonal(crown.TightBounds, leaf.Lighter(0.22f), leaf.Darker(0.16f)));
        canvas.Fill(Shape.Circle(-4.5f, -33, 5.6f), Color.White.WithAlpha(0.24f));
    });

    public static void Pine(SKCanvas canvas, float x, float y, float height, Color leaf, bool snow = false) => At(canvas, x, y, height / 60, () =>
    {
        canvas.Fill(Shape.Box(-2.5f, -10, 5, 10, 1.5f), Bark);
        // Lowest tier first, so that each one covers the tip of the tier beneath: the first
        // reaches up to -34, the second comes down to -22.
        foreach (var (top, foot, half) in new[] { (-34f, -7f, 17f), (-47f, -22f, 13.5f), (-60f, -37f, 10f) })
        {
            var tier = Shape.Polygon(0, top, half, foot, 0, foot + 3.5f, -half, foot).Fattened(2);
            canvas.Fill(tier, Painting.Diagonal(tier.TightBounds, leaf.Lighter(0.16f), leaf.Darker(0.22f)));
            // The snow is cut wider than the tier and trimmed to it: on the lowest tier its left
            // corner lies 17 * 0.7 = 11.9 out, where the slope before fattening is 8.2. Inside the
            // loop it also goes under the next tier.
            if (snow)
                canvas.Inside(tier, () => canvas.Fill(Shape.Polygon(0, top - 3, half * 0.62f, top + 15, half * 0.2f, top + 11, -half * 0.25f, top + 16, -half * 0.7f, top + 13), Color.Hex("F4FBFF")));
        }
    });

    public static void Palm(SKCanvas canvas, float x, float y, float height, Color leaf, float lean = 8) => At(canvas, x, y, height / 70, () =>
    {
        var trunk = Shape.Svg($"M0,0Q{lean * 0.2f},-30,{lean},-52");
        canvas.Line(trunk, Color.Hex("A87248"), 5);
        canvas.Line(trunk.Moved(-1.2f, 0), Color.Hex("C9935F"), 1.6f);
        // Angles are degrees with y pointing down, so -92 stands nearly upright and 150 hangs to
        // the lower left. The darkest fronds come first and lie at the back.
        foreach (var (turn, reach, tone) in new[] { (-165f, 25f, 0.24f), (-15f, 25f, 0.24f), (150f, 24f, 0.16f), (30f, 24f, 0.16f), (-135f, 24f, 0.02f), (-45f, 25f, 0.02f), (-92f, 20f, 0f) })
        {
            var frond = Shape.Svg($"M0,0Q{reach * 0.5f},{-reach * 0.42f},{reach},{reach * 0.22f}Q{reach * 0.5f},{-reach * 0.04f},0,0Z").Fattened(1.6f);
            // A frond is built pointing right with its arch towards negative y. Turned to the left
            // it would arch downwards, so it is mirrored first: 150 has a cosine of -0.87 and is
            // flipped, 30 has 0.87 and is not. This has to happen before the turn and the move,
            // while the base is still at 0, 0.
            if (MathF.Cos(turn * MathF.PI / 180) < 0)
                frond = frond.Scaled(1, -1);
            frond = frond.Turned(turn).Moved(lean, -53);
            canvas.Fill(frond, Painting.Diagonal(frond.TightBounds, leaf.Darker(tone).Lighter(0.16f), leaf.Darker(tone + 0.1f)));
        }
        canvas.Fill(Shape.Circle(lean - 2.5f, -50, 2.6f).Plus(Shape.Circle(lean + 2.5f, -49, 2.6f)), Color.Hex("8A5530"));
    });

    /// <summary>
    /// The roof runs from -25 to 25, hence the 50. The height follows from the width: with the
    /// ridge at -47, a house 100 wide is 94 tall.
    /// </summary>
    public static void House(SKCanvas canvas, float x, float y, float width, Color roof, bool lit = false) => At(canvas, x, y, width / 50, () =>
    {
        canvas.Fill(Shape.Box(-20, -26, 40, 26, 1.5f), Wall);
        canvas.Fill(Shape.Box(3.5f, -26, 16.5f, 26, 1.5f), Color.Hex("E9D2B2"));
        canvas.Fill(Shape.Polygon(-25, -25, -11.5f, -47, 16.5f, -47, 25, -25), roof);
        canvas.Fill(Shape.Polygon(6, -25, 16.5f, -47, 25, -25), roof.Darker(0.22f));
        canvas.Fill(Shape.Box(-13, -18, 9, 9, 1.4f), lit ? Color.Hex("FFE27A") : Color.Hex("5C8BAC"));
        canvas.Fill(Shape.Box(8, -16, 7.5f, 16, 1.5f), Color.Hex("A8704A"));
        // Drawn last to spill over the wall, and centred on the window: -13 + 9 / 2 = -8.5 and -18
        // + 9 / 2 = -13.5.
        if (lit)
            canvas.Glow(-8.5f, -13.5f, 20, Color.Hex("FFD56A").WithAlpha(0.5f), true);
    });

    public static void Lighthouse(SKCanvas canvas, float x, float y, float height, bool night = false) => At(canvas, x, y, height / 132, () =>
    {
        var tower = Shape.Polygon(-10.5f, -98, 10.5f, -98, 14.8f, 0, -14.8f, 0);
        // Stripes and shade are plain boxes wider than the tower, and the clip gives them its
        // taper. The shade goes on last so that it darkens white and coral alike.
        canvas.Inside(tower, () =>
        {
            canvas.Fill(Shape.Box(-20, -100, 40, 100), Color.White, Palette.Cream);
            foreach (var top in new[] { -87f, -55f, -23f })
                canvas.Fill(Shape.Box(-20, top, 40, 16), Palette.Coral.Lighter(0.1f), Palette.Coral);
            canvas.Fill(Shape.Box(3.5f, -100, 20, 100), Color.Hex("4B5570").WithAlpha(0.22f));
        });
        canvas.Fill(Shape.Box(-4, -15, 8, 15, 3), Bark);
        canvas.Fill(Shape.Box(-8, -117, 16, 14), Color.Hex("FFF0A0"));
        canvas.Fill(Shape.Box(-14, -104, 28, 6, 2), Color.Hex("7C8F95"));
        canvas.Fill(Shape.Svg("M-11.5,-117Q-6,-126,0,-126.5Q6,-126,11.5,-117Z"), Palette.Coral);
        canvas.Fill(Shape.Circle(0, -130, 2.7f), Palette.Sun);
        canvas.Glow(0, -110, night ? 62 : 44, Color.Hex("FFF3B0").WithAlpha(night ? 0.7f : 0.42f), true);
    });

    public static void Bridge(SKCanvas canvas, float x, float y) => At(canvas, x, y, 1, () =>
    {
        canvas.Line(Shape.Svg("M-64,4Q0,-44,64,4"), Color.Hex("B4433C"), 9, SKStrokeCap.Butt);
        canvas.Line(Shape.Svg("M-64,-12Q0,-60,64,-12"), Color.Hex("E4584B"), 4);
        for (var i = -3; i <= 3; i++)
            canvas.Line(Shape.Segment(i * 18, -36 + i * i * 4.0f, i * 18, -20 + i * i * 4.0f), Color.Hex("E4584B"), 4);
    });

    public static void Ruin(SKCanvas canvas, float x, float y) => At(canvas, x, y, 1, () =>
    {
        var stone = Color.Hex("C9C3A2");
        // Each block is 16 high but set less than that above the one before, so they overlap by 2,
        // 3 and 5 units and leave no gap.
        foreach (var (left, top, width) in new[] { (-34f, -16f, 68f), (-26f, -30f, 52f), (-18f, -43f, 36f), (-9f, -54f, 18f) })
            canvas.Fill(Shape.Box(left, top, width, 16, 2), Painting.Across(left, 0, left + width, 0, stone.Lighter(0.3f), stone.Darker(0.24f)));
        canvas.Fill(Shape.Box(-5, -14, 10, 14, 4), Color.Hex("5C5A55"));
    });

    /// <summary>
    /// Here size is the scale itself and not a height: 1 gives a berg 100 wide that rises 62 above
    /// y.
    /// </summary>
    public static void Iceberg(SKCanvas canvas, float x, float y, float size) => At(canvas, x, y, size, () =>
    {
        canvas.Fill(Shape.Oval(0, 2, 58, 8), Color.White.WithAlpha(0.45f));
        canvas.Fill(Shape.Polygon(-50, 2, -36, -30, -14, -26, 2, -62, 26, -40, 36, -16, 50, 2), Color.White, Color.Hex("BFE6F6"));
        canvas.Fill(Shape.Polygon(2, -62, 26, -40, 36, -16, 50, 2, 8, 2, 14, -28), Color.Hex("7DB9DC").WithAlpha(0.5f));
    });

    public static void Buoy(SKCanvas canvas, float x, float y, float size, Color color) => At(canvas, x, y, size, () =>
    {
        canvas.Line(Shape.Svg("M-15,2Q0,8,15,2"), Color.White.WithAlpha(0.8f), 2);
        canvas.Fill(Shape.Svg("M-10,2L-6,-16L6,-16L10,2Q0,6,-10,2Z"), color.Lighter(0.2f), color.Darker(0.1f));
        canvas.Fill(Shape.Svg("M-8,-6L8,-6L9,-1L-9,-1Z"), Color.White);
        canvas.Line(Shape.Segment(0, -16, 0, -32), Color.White, 2);
        canvas.Fill(Shape.Polygon(0, -33, 14, -28, 0, -23), color);
    });

    public static void Cloud(SKCanvas canvas, float x, float y, float width, Color top, Color bottom) => At(canvas, x, y, width / 124, () =>
    {
        var cloud = Shape.Circle(-44, -16, 18).Plus(Shape.Circle(-16, -30, 24)).Plus(Shape.Circle(14, -24, 19)).Plus(Shape.Circle(40, -13, 15)).Plus(Shape.Box(-46, -22, 86, 20, 9));
        canvas.Fill(cloud, top, bottom);
    });

    /// <summary>
    /// Drawn without At, so the path is scaled first and moved after; the other way round would
    /// scale x and y too. The size is half the wingspan and also sets the stroke: 10 gives a bird
    /// 20 wide with a line of 2.4.
    /// </summary>
    public static void Gull(SKCanvas canvas, float x, float y, float size) =>
        canvas.Line(Shape.Svg("M-10,-2Q-6,-5,-1,0Q5,-5,10,-2").Scaled(size / 10).Moved(x, y), Color.White.WithAlpha(0.9f), size * 0.24f);

    /// <summary>The bear in the boat, as long as the width; the water line lies on y.</summary>
    public static void Boat(SKCanvas canvas, float x, float y, float width) => At(canvas, x, y, width / 176, () =>
    {
        canvas.Fill(Shape.Oval(-2, 0, 92, 17), Color.Hex("125F88").WithAlpha(0.45f));
        canvas.Fill(Shape.Svg("M-72,-33Q0,-46,80,-33L60,-22L-56,-22Z"), Color.Hex("8A4A3A"));
        // The bear goes between the inside of the boat and the hull. Its body ends at -30, the
        // height to which the hull's rim sags in the middle, so the hull drawn next closes the
        // edge.
        Bear(canvas);
        var hull = Shape.Svg("M-85,-36Q0,-24,86,-36Q76,-8,54,0Q48,3,40,3L-44,3Q-52,3,-58,0Q-78,-10,-85,-36Z");
        canvas.Fill(hull, Color.Hex("FF8A72"), Color.Hex("E8604E"));
        canvas.Inside(hull, () =>
        {
            canvas.Line(Shape.Svg("M-82,-18Q0,-6,82,-18"), Color.Hex("B4463F").WithAlpha(0.5f), 3);
            canvas.Fill(Shape.Svg("M-90,-40Q0,-28,90,-40L90,-28Q0,-15,-90,-28Z"), Color.White);
            canvas.Fill(Shape.Box(-90, -4, 180, 10), Color.Hex("2A6F96").WithAlpha(0.55f));
            canvas.Fill(Shape.Polygon(44, -40, 92, -40, 92, 8, 28, 8), Color.Hex("5A3560").WithAlpha(0.16f));
        });
        canvas.Line(Shape.Svg("M-112,-1Q-92,7,-70,1M62,4Q86,10,112,1M-48,14Q0,24,46,14"), Color.White.WithAlpha(0.82f), 3);
        canvas.Line(Shape.Svg("M106,5Q130,11,152,5"), Color.White.WithAlpha(0.82f), 2);
        // This move is undone by the Restore in At and not here, so the float has to stay the last
        // thing drawn. It lies just below the end of the fishing line, which Bear leaves at 128,
        // -18.
        canvas.Translate(130, -6);
        FloatArt.Paint(canvas, 8);
    });

    /// <summary>
    /// Works in the units Boat has set up, so it belongs inside Boat's drawing. Rod and line come
    /// first, to lie behind the body; the paw comes last, to close over the rod's lower end.
    /// </summary>
    static void Bear(SKCanvas canvas)
    {
        canvas.Line(Shape.Segment(22, -54, 91, -116), Color.Hex("6B4430"), 4.6f);
        canvas.Line(Shape.Segment(21, -55, 90, -117), Color.Hex("D99A5E"), 1.6f);
        canvas.Line(Shape.Svg("M92,-116Q120,-74,128,-18"), Color.White, 1.8f);
        var body = Shape.Svg("M-25,-30L-25,-50Q-25,-66,-8,-68L2,-68Q17,-64,17,-48L17,-30Z");
        canvas.Fill(body, Color.Hex("2E7CC6"));
        canvas.Inside(body, () =>
        {
            canvas.Fill(Shape.Box(-30, -52, 50, 7).Plus(Shape.Box(-30, -37, 50, 7)), Color.White);
            canvas.Fill(Shape.Box(3, -70, 20, 42), Color.Hex("123F78").WithAlpha(0.3f));
        });
        var fur = Color.Hex("D9A06A");
        canvas.Fill(Shape.Circle(-18, -97, 8).Plus(Shape.Circle(16, -97, 7)), fur.Darker(0.16f));
        canvas.Fill(Shape.Svg("M-22,-84C-22,-100,-14,-104,-2,-104C12,-104,19,-98,19,-82C19,-68,10,-62,-2,-62C-14,-62,-22,-70,-22,-84Z"), Painting.Across(-22, -90, 19, -80, fur.Lighter(0.2f), fur));
        canvas.Fill(Shape.Box(1.5f, -84, 19, 14.5f, 7), Color.Hex("FFE8CE"));
        canvas.Fill(Shape.Circle(15.5f, -81, 3.8f), Palette.Ink);
        canvas.Fill(Shape.Circle(6, -88, 2.8f), Palette.Ink);
        canvas.Fill(Shape.Circle(-4, -77, 4.3f), Color.Hex("F58A78").WithAlpha(0.7f));
        canvas.Fill(Shape.Svg("M-19,-100L-19,-106Q-19,-116,-9,-116L5,-116Q16,-116,16,-106L16,-100Z"), Color.Hex("FFDF6E"), Palette.Sun);
        canvas.Fill(Shape.Box(-19, -103, 35, 5), Palette.Coral);
        canvas.Fill(Shape.Box(-32, -99, 61, 9, 4), Color.Hex("E39B1E"));
        canvas.Fill(Shape.Box(-32, -99, 61, 4.5f, 2), Color.Hex("FFDC66"));
        canvas.Line(Shape.Svg("M-13,-58Q-3,-44,17,-49"), Color.Hex("1F5E9E"), 12);
        canvas.Line(Shape.Svg("M-12,-60Q-2,-46,17,-50"), Color.Hex("4496DC"), 10.5f);
        canvas.Fill(Shape.Circle(21, -49, 6.6f), Color.Hex("F2BC84"));
    }

    /// <summary>
    /// Moves before it scales, so x and y count in the caller's units: with x 100 and scale 2 the
    /// foot lands at 100 and not at 200. Line widths inside draw are scaled as well. Save and
    /// Restore keep the change from what the caller draws next.
    /// </summary>
    public static void At(SKCanvas canvas, float x, float y, float scale, Action draw)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        draw();
        canvas.Restore();
    }
}
