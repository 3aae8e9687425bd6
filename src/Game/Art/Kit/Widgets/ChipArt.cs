/*
 * Paints small interface pieces straight onto the caller's canvas, each filling a rectangle from
 * the origin to the given width and height. The methods keep no state and work back to front:
 * shadow, outline, fill, then highlights, so the order of calls decides what stays visible. An
 * outline drawn before its fill keeps just its outer half and reaches past the rectangle; a line
 * drawn after the fill is set in by half its width to stay within it. Shapes that must end flat
 * are built too tall and then cut off at the height.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>Small things that sit on others: chips, red dots, pills, tabs, ribbons, switches.</summary>
static class ChipArt
{
    public static void Chip(SKCanvas canvas, float width, float height, Color color)
    {
        // A radius of half the height turns both ends into half circles.
        var body = Shape.Box(0, 0, width, height, height / 2);
        canvas.Shadow(body, 1.5f, 1.5f, 0.2f);
        // Drawn before the fill, which covers the inner half: of 2.6 units, 1.3 remain around the
        // chip.
        canvas.Line(body, color.Darker(0.6f), 2.6f);
        canvas.Fill(body, color.Lighter(0.26f), color);
        canvas.Rim(new(0, 0, width, height), height / 2, 1.2f, 0.45f);
    }

    /// <summary>Something new waits here.</summary>
    public static void RedDot(SKCanvas canvas, float width, float height)
    {
        var r = MathF.Min(width, height) / 2;
        // The white ring is 2.5 wide and centred on the disc's edge, so the radius gives up 1.25
        // to end the ring at the rectangle: at 20 by 20 the disc has radius 8.75 and the ring
        // reaches 10.
        var disc = Shape.Circle(width / 2, height / 2, r - 1.25f);
        canvas.Shadow(disc, 1.5f, 1.5f, 0.35f);
        canvas.Line(disc, Color.White, 2.5f);
        canvas.Fill(disc, Color.Hex("FF6A5E"), Color.Hex("E5303F"));
        // Place and size of the gleam are shares of the radius, so it stays at the upper left at
        // any size.
        canvas.Fill(Shape.Circle(width / 2 - 0.32f * r, height / 2 - 0.36f * r, 0.15f * r), Color.White.WithAlpha(0.85f));
    }

    /// <summary>The dark bed of an amount at the top of a screen.</summary>
    public static void Pill(SKCanvas canvas, float width, float height)
    {
        var radius = height / 2;
        var body = Shape.Box(0, 0, width, height, radius);
        canvas.Fill(body, Color.Hex("0B2E49").WithAlpha(0.86f), Color.Hex("17496A").WithAlpha(0.86f));
        // Set in by half of its 1.5 width and drawn after the fill, so the whole line shows within
        // the pill. Dark above and light below makes the bed look sunken.
        canvas.Line(Shape.Box(0.75f, 0.75f, width - 1.5f, height - 1.5f, radius - 0.75f),
            Painting.Downwards(new(0, 0, width, height), Color.Hex("08243C").WithAlpha(0.7f), Color.White.WithAlpha(0.28f)), 1.5f);
    }

    /// <summary>A see-through disc under a side button's icon.</summary>
    public static void Disc(SKCanvas canvas, float width, float height)
    {
        var r = MathF.Min(width, height) / 2;
        canvas.Fill(Shape.Circle(width / 2, height / 2, r), Color.Hex("0C3450").WithAlpha(0.62f));
        // Half of the 1.8 line is taken off the radius, so the ring ends where the disc does.
        canvas.Line(Shape.Circle(width / 2, height / 2, r - 0.9f), Color.White.WithAlpha(0.30f), 1.8f);
    }

    public static void IdleTab(SKCanvas canvas, float width, float height)
    {
        var tab = TabShape(width, height);
        canvas.Line(tab, Palette.Sea9, 3);
        canvas.Fill(tab, Palette.Sea7.Lighter(0.02f), Palette.Sea7.Darker(0.18f));
        // The smaller tab leaves 3.5 units at the left, top and right. Its lower edge lands at
        // height + 11.5, outside the clip, so the light line stays open at the bottom.
        canvas.Inside(tab, () => canvas.Line(TabShape(width - 7, height + 8).Moved(3.5f, 3.5f), Color.White.WithAlpha(0.26f), 1.8f));
    }

    /// <summary>Nine units taller than the idle ones, and without a line below, so that it runs into its sheet.</summary>
    public static void ActiveTab(SKCanvas canvas, float width, float height)
    {
        var tab = TabShape(width, height);
        canvas.Save();
        // Leaves 8 units of room for the line at the top and sides but cuts at the height. There
        // the outer half of the line is clipped and the fill covers the inner half, which opens
        // the tab to its sheet.
        canvas.ClipRect(new(-8, -8, width + 8, height));
        canvas.Line(tab, Palette.Sea7.WithAlpha(0.75f), 3);
        canvas.Fill(tab, Color.White, Palette.Paper);
        canvas.Restore();
        // Follows the restore and the fill: painted earlier, the stripe would vanish under the
        // paper.
        canvas.Line(Shape.Segment(width * 0.13f, 8, width * 0.87f, 8), Palette.Coral, 5);
    }

    /// <summary>
    /// The box is 24 too tall with corners of 18, so its lower corners begin to round at height +
    /// 6. The second box cuts at the height, above them, which leaves round corners at the top and
    /// a straight bottom.
    /// </summary>
    static SKPath TabShape(float width, float height) =>
        Shape.Box(0, 0, width, height + 24, 18).And(Shape.Box(-1, -1, width + 2, height + 1));

    /// <summary>A band with two tails, raised in the middle.</summary>
    public static void Ribbon(SKCanvas canvas, float width, float height, Color color)
    {
        // Rise and tails shrink with the ribbon. At 300 by 60 the rise is 7.8, the tail 37.2, and
        // the band runs from about 23 to 277 across and from 7.8 to 53 down at its ends.
        var rise = MathF.Min(9, height * 0.13f);
        var tail = MathF.Min(height * 0.62f, width * 0.13f);
        var (left, right, top, bottom) = (tail * 0.62f, width - tail * 0.62f, rise, height - rise * 0.9f);
        var dark = color.Darker(0.66f);
        // The second matrix mirrors around the middle, x to width - x, so one polygon serves both
        // tails.
        foreach (var side in new[] { SKMatrix.Identity, SKMatrix.CreateScale(-1, 1, width / 2, 0) })
        {
            // The last point is the notch, halfway down the outer edge. The inner edge reaches a
            // full tail's length under the band, which is painted later and hides the join.
            var end = Shape.Polygon(0, top + height * 0.10f, left + tail, top + height * 0.10f, left + tail, height, 0, height, tail * 0.46f, (height + top + height * 0.10f) / 2).By(side);
            canvas.Shadow(end, 4, 4, 0.2f);
            canvas.Line(end, dark, 4);
            canvas.Fill(end, color.Darker(0.22f), color.Darker(0.42f));
        }
        // A quadratic curve passes halfway between its ends and its control point. With ends at
        // rise and control at -rise, the upper edge just touches 0 in the middle; the lower edge
        // lifts by the same rise.
        var band = Shape.Svg(
            $"M{left},{top}Q{width / 2},{-rise},{right},{top}L{right},{bottom}Q{width / 2},{bottom - 2 * rise},{left},{bottom}Z");
        canvas.Shadow(band, 4, 4, 0.28f);
        canvas.Line(band, dark, 5);
        canvas.Fill(band, color.Lighter(0.26f), color);
        canvas.Line(Shape.Svg($"M{left + 9},{top + 7}Q{width / 2},{-rise + 7},{right - 9},{top + 7}"), Color.White.WithAlpha(0.6f), 2.5f);
    }

    /// <summary>The whole switch; its words are labels.</summary>
    public static void Switch(SKCanvas canvas, float width, float height, bool on)
    {
        var body = Shape.Box(0, 0, width, height, height / 2);
        var color = on ? Palette.Leaf : Palette.Slate;
        canvas.Line(body, color.Darker(0.6f), 3);
        canvas.Fill(body, color.Darker(0.18f), color);
        canvas.Save();
        // The thumb's centre sits 0.52 of the height from its end: at height 40, at x = 20.8 when
        // off and width - 20.8 when on.
        canvas.Translate(on ? width - height * 0.52f : height * 0.52f, height / 2);
        // Turned after the move, so the float tips to the left around its own centre and not
        // around the switch's corner.
        if (!on)
            canvas.RotateDegrees(-40);
        // Takes the overload with a radius and a state. At height 40 the egg reaches 21.8 from its
        // centre against the body's 20, so it stands out a little even without its antenna.
        FloatArt.Paint(canvas, height * 0.52f, on);
        canvas.Restore();
    }

    /// <summary>
    /// The state changes the radius alone: in a 12 by 12 box it is 6 when on and about 4 when off.
    /// </summary>
    public static void Pip(SKCanvas canvas, float width, float height, Color color, bool on) =>
        canvas.Fill(Shape.Circle(width / 2, height / 2, MathF.Min(width, height) / 2 * (on ? 1 : 0.66f)), color);

    /// <summary>The bar at the bottom of the lobby, which carries its menu.</summary>
    public static void Dock(SKCanvas canvas, float width, float height)
    {
        // The lower corners, 24 round, lie within the extra 40 units, so the clip below removes
        // them and the bar ends straight.
        var body = Shape.Box(0, 0, width, height + 40, 24);
        canvas.Save();
        canvas.ClipRect(new(-20, -20, width + 20, height));
        canvas.Shadow(body, -3, 5, 0.3f);
        canvas.Line(body, Palette.Sea9, 4);
        canvas.Fill(body, Painting.Across(0, 0, 0, height, Palette.Sea7.Lighter(0.06f), Palette.Sea7.Darker(0.35f)));
        // The colour fades out by y = 26, so the light line follows the top and its corners and
        // vanishes down the sides.
        canvas.Line(Shape.Box(0, 2, width, height + 40, 23), Painting.Across(0, 0, 0, 26, Palette.Sea3.WithAlpha(0.9f), Palette.Sea3.WithAlpha(0)), 3);
        canvas.Restore();
    }

    /// <summary>
    /// Rounds by half the shorter side, so it serves for lying and standing dividers alike.
    /// </summary>
    public static void Divider(SKCanvas canvas, float width, float height) =>
        canvas.Fill(Shape.Box(0, 0, width, height, MathF.Min(width, height) / 2), Palette.Edge);
}
