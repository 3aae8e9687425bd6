/*
 * Paints an underwater scene and, apart from it, the wrapping of a gift box. Paint stretches a
 * fixed 640 by 960 design to the size asked for and works from back to front: water, light beams,
 * sand, plants, bubbles. Weed and Coral borrow Scenery.At to stand at their places, while
 * GiftPaper needs none of this and measures in shares of the width and height it is given.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>Under water: the tank of the aquarium.</summary>
static class SeabedArt
{
    public static void Paint(SKCanvas canvas, float width, float height)
    {
        canvas.Save();
        canvas.Scale(width / 640, height / 960);
        // Set after the scaling, so the rectangle counts in design units. It is needed because the
        // beams start at -10 and the leftmost slants out to about -190.
        canvas.ClipRect(new(0, 0, 640, 960));
        // The fixed seed gives the same picture at each repaint. Beams and bubbles draw from this
        // one sequence, so an extra call to it shifts everything placed after.
        var random = new Random(9);
        Color[] water = [Color.Hex("B4F3EC"), Color.Hex("63D2DC"), Color.Hex("2DA3C6"), Color.Hex("1878A6")];
        canvas.Fill(Shape.Box(0, 0, 640, 960), Painting.Across(0, 0, 0, 960, water));
        for (var i = 0; i < 6; i++)
        {
            var x = 40 + 110 * i + random.Next(40);
            canvas.Fill(Shape.Polygon(x, -10, x + 34, -10, x - 90, 760, x - 230, 760), Painting.Across(0, 0, 0, 760, Color.White.WithAlpha(0.24f), Color.White.WithAlpha(0)));
        }
        Hills(canvas);
        foreach (var (x, y, size) in new[] { (60f, 900f, 1.5f), (118f, 930f, 1f), (540f, 915f, 1.6f), (596f, 945f, 1.1f), (470f, 950f, 0.8f) })
            Weed(canvas, x, y, size, Color.Hex("3FBF86"));
        Coral(canvas, 190, 938, Palette.Rose);
        Coral(canvas, 410, 946, Palette.Coral.Lighter(0.15f));
        for (var i = 0; i < 26; i++)
            Bubble(canvas, random.Next(640), random.Next(60, 880), 3 + 9 * random.NextSingle());
        canvas.Restore();
    }

    static void Hills(SKCanvas canvas)
    {
        canvas.Fill(Shape.Svg("M0,840Q90,770,190,830T400,806T640,850L640,960L0,960Z"), Color.Hex("3C9DBE"));
        canvas.Fill(Shape.Svg("M0,900Q130,846,290,886T640,872L640,960L0,960Z"), Color.Hex("FFE9B8"), Color.Hex("EFC988"));
    }

    static void Weed(SKCanvas canvas, float x, float y, float size, Color color) => Scenery.At(canvas, x, y, size, () =>
    {
        // The darkest stalk comes first and lies at the back; the tall middle one with share 0
        // ends up in front.
        foreach (var (way, share) in new[] { ("M-14,4Q-30,-30,-16,-56T-20,-104", 0.25f), ("M14,4Q30,-26,16,-52T24,-92", 0.12f), ("M0,4Q-16,-36,0,-72T0,-140", 0f) })
        {
            canvas.Line(Shape.Svg(way), color.Darker(share + 0.15f), 12);
            canvas.Line(Shape.Svg(way).Moved(-1.6f, 0), color.Darker(share).Lighter(0.12f), 7);
        }
    });

    static void Coral(SKCanvas canvas, float x, float y, Color color) => Scenery.At(canvas, x, y, 1, () =>
    {
        // All branches form one path, so the wide dark stroke is finished before the narrow light
        // one starts and no dark edge crosses a fork.
        var branches = Shape.Svg("M0,0L0,-46M0,-20Q-24,-26,-24,-52M0,-26Q22,-30,24,-62M-24,-40Q-38,-44,-38,-58M24,-46Q38,-50,38,-66");
        canvas.Line(branches, color.Darker(0.3f), 14);
        canvas.Line(branches.Moved(-1.5f, -1), color.Lighter(0.1f), 9);
    });

    static void Bubble(SKCanvas canvas, float x, float y, float r)
    {
        canvas.Fill(Shape.Circle(x, y, r), Color.White.WithAlpha(0.14f));
        canvas.Line(Shape.Circle(x, y, r), Color.White.WithAlpha(0.5f), 1.5f);
        canvas.Fill(Shape.Circle(x - 0.35f * r, y - 0.35f * r, 0.22f * r), Color.White.WithAlpha(0.8f));
    }

    /// <summary>The paper of a prize box, with its ribbon crossing in the middle.</summary>
    public static void GiftPaper(SKCanvas canvas, float width, float height, int kind)
    {
        // Kinds 0 to 4 have their own pair; any other number, negative ones included, gets the
        // last.
        var (paper, ribbon) = kind switch
        {
            0 => (Palette.Sea5, Palette.Cream),
            1 => (Palette.Coral, Palette.Cream),
            2 => (Palette.Grape, Palette.Sun),
            3 => (Palette.Sun, Palette.Coral),
            4 => (Palette.Leaf, Palette.Cream),
            _ => (Palette.Rose, Palette.Sun),
        };
        var box = new SKRect(0, 0, width, height);
        canvas.Fill(Shape.Box(box), paper.Lighter(0.2f), paper);
        canvas.Save();
        canvas.ClipRect(box);
        canvas.Waves(box, 0.3f, width / 6);
        canvas.Fill(Shape.Box(width * 0.41f, 0, width * 0.18f, height).Plus(Shape.Box(0, height * 0.41f, width, height * 0.18f)), ribbon);
        // Both boxes reach past the paper and the clip hides their outer sides, so just the
        // ribbon's edges in the upper left and lower right quarters get a line.
        canvas.Line(Shape.Box(-9, -9, width * 0.41f + 9, height * 0.41f + 9).Plus(Shape.Box(width * 0.59f, height * 0.59f, width, height)), ribbon.Darker(0.25f).WithAlpha(0.6f), width * 0.012f);
        canvas.Restore();
    }
}
