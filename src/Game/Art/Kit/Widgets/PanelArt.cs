/*
 * Paints the surfaces that other content lies on, each over a rectangle from the origin to the
 * given width and height. The layers go from back to front: shadow, outline, body, details clipped
 * to the body, then rim and glint, and a later layer hides part of an earlier one. Windows with
 * and without a title share one hull, and both the hull and the result panel lay the same paper
 * sheet inside. Shadows, outer outlines and the bubble's tail go beyond the rectangle, so the
 * canvas needs room around it. Nothing is kept between calls.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>Windows, sheets, cards and wells: everything that other things lie on.</summary>
static class PanelArt
{
    public const float Bleed = 44;
    /// <summary>
    /// Both the top of the sheet and the sign by which the hull knows that it has a title. Waves
    /// appear only if exactly this value is passed as the top.
    /// </summary>
    const float TitleBand = 66;

    /// <summary>A window: a paper sheet in a coloured hull, with room for a title above it.</summary>
    public static void Window(SKCanvas canvas, float width, float height, Color color) => Hull(canvas, width, height, color, TitleBand);

    /// <summary>The same without a title.</summary>
    public static void Bare(SKCanvas canvas, float width, float height, Color color) => Hull(canvas, width, height, color, 11);

    /// <summary>
    /// The sheet starts at the given top, 9 units in from the sides and 11 up from the bottom. At
    /// 400 by 300 with a title it covers 9 to 391 across and 66 to 289 down.
    /// </summary>
    static void Hull(SKCanvas canvas, float width, float height, Color color, float top)
    {
        // The sheet's corners are 25, which is this less the 9 units at the sides, so both curves
        // run parallel.
        const float radius = 34;
        var hull = Shape.Box(0, 0, width, height, radius);
        canvas.Shadow(hull, 12, 14, 0.42f);
        canvas.Line(hull, color.Darker(0.55f), 5);
        canvas.Fill(hull, color.Lighter(0.12f), color.Darker(0.4f));
        canvas.Inside(hull, () =>
        {
            // The exact comparison holds because the constant arrives unchanged. The waves run 12
            // units below the sheet's top, so they also fill the gaps beside its round upper
            // corners.
            if (top == TitleBand)
                canvas.Waves(new(8, 4, width - 8, TitleBand + 12), 0.10f);
            // What lies outside a hull 7 units shorter, clipped to the real one, is a dark strip
            // along the bottom that follows the corners and gives thickness.
            canvas.Fill(Shape.Box(0, 0, width, height - 7, radius).Outside(), color.Darker(0.62f).WithAlpha(0.5f));
        });
        canvas.Rim(new(0, 0, width, height - 5), radius, 3, 0.65f, 0.06f);
        // SKRect takes edges, not a width and height as Shape.Box does with four numbers. The
        // sheet comes after the waves and the rim because it must cover them.
        Sheet(canvas, new(9, top, width - 9, height - 11), 25, color);
        canvas.Glint(9, 9, 25, 5);
    }

    /// <summary>
    /// The surrounding colour only tints the outline; the paper is the same in every hull.
    /// </summary>
    static void Sheet(SKCanvas canvas, SKRect box, float radius, Color around)
    {
        var sheet = Shape.Box(box, radius);
        canvas.Line(sheet, around.Darker(0.5f).WithAlpha(0.55f), 3);
        canvas.Fill(sheet, Palette.Paper, Palette.PaperLow);
        canvas.Inside(sheet, () =>
        {
            // A shade of 9 units that fades downwards, as if the hull's edge threw it. Its corners
            // are square, so it relies on the clip to stay within the sheet's round ones.
            var shade = new SKRect(box.Left, box.Top, box.Right, box.Top + 9);
            canvas.Fill(Shape.Box(shade), Painting.Downwards(shade, Palette.Edge.WithAlpha(0.6f), Palette.Edge.WithAlpha(0)));
        });
    }

    /// <summary>The paper that fills a whole screen under its tabs; it runs out of the picture below.</summary>
    public static void Page(SKCanvas canvas, float width, float height)
    {
        var sheet = Shape.Box(0, 0, width, height, 26);
        canvas.Shadow(sheet, 6, 8, 0.35f);
        canvas.Line(sheet, Palette.Sea9, 5);
        canvas.Fill(sheet, Palette.Paper, Palette.PaperLow);
        // Two wide and set in by one, with the radius one less, so the light line lies wholly
        // inside the paper's edge.
        canvas.Line(Shape.Box(1, 1, width - 2, height - 2, 25), Color.White.WithAlpha(0.6f), 2);
    }

    /// <summary>The sheet of a result: a hull edge that shows above and at the sides.</summary>
    public static void Result(SKCanvas canvas, float width, float height)
    {
        var hull = Shape.Box(0, 0, width, height, 36);
        canvas.Shadow(hull, -2, 12, 0.35f);
        canvas.Line(hull, Palette.Sea9, 5);
        canvas.Fill(hull, Palette.Sea5.Lighter(0.12f), Palette.Sea5.Darker(0.4f));
        canvas.Rim(new(0, 0, width, height), 36, 2.5f, 0.5f, 0.06f);
        // Leaves 9 units of hull on all four sides; the lower edge is painted too, unless the
        // caller puts it out of view.
        Sheet(canvas, new(9, 9, width - 9, height - 9), 28, Palette.Sea5);
    }

    /// <summary>Behind whole screens: deep water with waves.</summary>
    public static void Water(SKCanvas canvas, float width, float height)
    {
        var box = new SKRect(0, 0, width, height);
        canvas.Fill(Shape.Box(box), Painting.Across(0, 0, 0, height, Color.Hex("1B7C9C"), Color.Hex("2BA3BF"), Color.Hex("1B86A8"), Color.Hex("125F88"), Color.Hex("0E4C78")));
        // Clipped to the box, so that waves crossing its border do not spill out.
        canvas.Inside(Shape.Box(box), () => canvas.Waves(box, 0.06f, 44));
    }

    /// <summary>
    /// Has no outline: a full-height box in the edge colour lies under a face 4 units shorter, and
    /// the part left uncovered looks like the card's thickness.
    /// </summary>
    public static void Card(SKCanvas canvas, float width, float height)
    {
        var radius = Corner(width, height, 18);
        canvas.Shadow(Shape.Box(0, 0, width, height, radius), 3, 4, 0.13f);
        canvas.Fill(Shape.Box(0, 0, width, height, radius), Palette.Edge);
        var face = new SKRect(0, 0, width, height - 4);
        canvas.Fill(Shape.Box(face, radius), Color.Hex("FFFEF9"), Color.Hex("FFFAEC"));
        canvas.Rim(face, radius, 2, 1, 0.9f);
    }

    /// <summary>
    /// Built like the plain card, with a stronger edge of 5 units and a yellow ring of 4 around the
    /// pale face.
    /// </summary>
    public static void Selected(SKCanvas canvas, float width, float height)
    {
        var radius = Corner(width, height, 18);
        canvas.Shadow(Shape.Box(0, 0, width, height, radius), 4, 5, 0.22f);
        canvas.Fill(Shape.Box(0, 0, width, height, radius), Palette.Sun.Darker(0.3f));
        var face = new SKRect(0, 0, width, height - 5);
        canvas.Fill(Shape.Box(face, radius), Palette.Sun.Lighter(0.1f), Palette.Sun);
        // Shrinks the rectangle in place, so the yellow fill must come first. At 200 by 60 it goes
        // from 0–200 by 0–55 to 4–196 by 4–51, and the radius from 18 to 14 keeps the ring evenly
        // wide.
        face.Inflate(-4, -4);
        canvas.Fill(Shape.Box(face, radius - 4), Color.Hex("FFFEF9"), Color.Hex("FFFAEC"));
    }

    /// <summary>A well in paper, for amounts.</summary>
    public static void Inset(SKCanvas canvas, float width, float height)
    {
        var well = Shape.Box(0, 0, width, height, Corner(width, height, 14));
        canvas.Fill(well, Palette.Sand, Palette.Sand.Lighter(0.25f));
        // The outside of the well moved down by 3 leaves, within the clip, a strip along the top:
        // the shadow of the upper lip.
        canvas.Inside(well, () => canvas.Fill(well.Moved(0, 3).Outside(), Color.Hex("D3B983")));
    }

    /// <summary>A dark pane over scenes.</summary>
    public static void Glass(SKCanvas canvas, float width, float height)
    {
        var radius = Corner(width, height, 16);
        canvas.Fill(Shape.Box(0, 0, width, height, radius), Color.Hex("0C3450").WithAlpha(0.70f));
        // Drawn over the pane and set in by half its width, so it adds nothing to the outer size.
        canvas.Line(Shape.Box(1, 1, width - 2, height - 2, radius - 1), Color.White.WithAlpha(0.30f), 2);
    }

    /// <summary>A soft dark strip under a hint.</summary>
    public static void Hint(SKCanvas canvas, float width, float height) =>
        canvas.Fill(Shape.Box(0, 0, width, height, height / 2), Color.Hex("0C3450").WithAlpha(0.55f));

    /// <summary>A coloured notice on paper.</summary>
    public static void Notice(SKCanvas canvas, float width, float height, Color color)
    {
        var radius = Corner(width, height, 14);
        canvas.Fill(Shape.Box(0, 0, width, height, radius), Color.Mix(color, Palette.Paper, 0.72f));
        canvas.Line(Shape.Box(1, 1, width - 2, height - 2, radius - 1), color.Lighter(0.2f), 2);
    }

    /// <summary>A large coloured card with waves, for offers and memberships.</summary>
    public static void Banner(SKCanvas canvas, float width, float height, Color color)
    {
        var radius = Corner(width, height, 20);
        var box = new SKRect(0, 0, width, height);
        var body = Shape.Box(box, radius);
        canvas.Shadow(body, 4, 5, 0.28f);
        canvas.Line(body, color.Darker(0.72f), 4);
        // The slanted axis, from 0.3 of the height at the left to 0.7 at the right, tilts the
        // colour bands across the card.
        canvas.Fill(body, Painting.Across(0, height * 0.3f, width, height * 0.7f, color.Lighter(0.38f), color.Darker(0.08f), Color.Mix(color, Palette.Sky, 0.65f).Darker(0.12f)));
        // Goes between fill and rim: waves before the fill would be hidden, and after the rim
        // would cross it.
        canvas.Inside(body, () => canvas.Waves(box, 0.12f));
        canvas.Rim(box, radius, 2.5f, 0.6f, 0.12f);
        canvas.Glint(7, 7, radius - 6, 4);
    }

    /// <summary>White, for texts to type and lists to open.</summary>
    public static void Field(SKCanvas canvas, float width, float height)
    {
        var radius = Corner(width, height, 14);
        canvas.Fill(Shape.Box(0, 0, width, height, radius), Color.Hex("FFFEF9"));
        // Centred 0.75 inside the edge, so the 1.5 wide line ends exactly at the rectangle.
        canvas.Line(Shape.Box(0.75f, 0.75f, width - 1.5f, height - 1.5f, radius - 0.75f), Color.Hex("CDAF6E"), 1.5f);
    }

    /// <summary>A pale frame with a strong line, for hints over the road.</summary>
    public static void Framed(SKCanvas canvas, float width, float height)
    {
        var body = Shape.Box(0, 0, width, height, Corner(width, height, 20));
        canvas.Shadow(body, 6, 7, 0.3f);
        // The fill covers the inner half, so 2.5 units of the line show, all outside the
        // rectangle.
        canvas.Line(body, Palette.Sea7, 5);
        canvas.Fill(body, Color.Hex("FFFEF9"), Palette.Paper);
    }

    /// <summary>A speech bubble whose tail points down, at a quarter of its width.</summary>
    public static void Bubble(SKCanvas canvas, float width, float height)
    {
        var x = width * 0.25f;
        // The tail starts 2 units above the lower edge, so both shapes overlap and join into one
        // outline without a seam. At 200 by 80 its base runs from 39 to 61 and its tip is at 50,
        // 94. From a width of 104 the base clears the largest corner of 15.
        var body = Shape.Box(0, 0, width, height, Corner(width, height, 15)).Plus(Shape.Polygon(x - 11, height - 2, x + 11, height - 2, x, height + 14));
        canvas.Shadow(body, 3, 4, 0.25f);
        canvas.Line(body, Palette.Sea9, 4);
        canvas.Fill(body, Color.White, Palette.Sea1);
    }

    /// <summary>
    /// No radius may exceed half the shorter side, or opposite corners would meet. With a limit of
    /// 18, 200 by 60 gives 18 but 200 by 24 gives 12, which makes round ends.
    /// </summary>
    static float Corner(float width, float height, float most) => MathF.Min(most, MathF.Min(width, height) / 2);
}
