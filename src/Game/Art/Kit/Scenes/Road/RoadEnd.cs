/*
 * Shapes and paints the end of the quest road. RoadArt bends the road towards X by Nearness, pulls
 * the shoreline in by Cape, stops the road at Square and scatters nothing where Covers holds.
 * Paint sets the Monument on Square, after ground, sea and road, so that it lies on top of them.
 * The positions along the road hang on LastStage and move with RoadRules.Stages.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>Behind its last stage the quest road ends on a cape, at a golden fish.</summary>
static class RoadEnd
{
    /// <summary>From the left edge.</summary>
    public const float X = 320;

    /// <summary>Counted as stages are.</summary>
    public const float Square = LastStage + 1.55f;

    /// <summary>
    /// Past the last stage the road is centred after 1.3, the monument stands at 1.55 and the land
    /// ends at 3.1; keep that order.
    /// </summary>
    const float LastStage = RoadRules.Stages - 1, Tip = LastStage + 3.1f;

    static readonly Color Gold = Color.Hex("FFC93C"), Stone = Color.Hex("F2E6D2");

    static readonly Color[] Bunting = [Palette.Coral, Palette.Sun, Palette.Sea3, Palette.Rose];

    /// <summary>In gold, which keeps its colour at night.</summary>
    static readonly RoadThing Monument = RoadThing.Group(
        (new(Paving), 0, 0, 1), (Pole, -96, -8, 1), (Pole, 96, -8, 1), (new(null, Pedestal, Fish), 0, -4, 1),
        (RoadThings.LampPost, -62, 26, 1), (RoadThings.LampPost, 62, 26, 1));

    static RoadThing Pole => new(null, static (canvas, _, _) => canvas.Line(Shape.Segment(0, 0, 0, -120), RoadThings.Wood, 5));

    /// <summary>How far the road has turned to its end, from 0 to 1.</summary>
    public static float Nearness(float stage)
    {
        // Eases in and out, so the road gets no kink: 0.65 past the last stage gives 0.5.
        var share = Math.Clamp((stage - LastStage) / 1.3f, 0, 1);
        return share * share * (3 - 2 * share);
    }

    /// <summary>How far the land draws back from the water until there is none.</summary>
    public static float Cape(float stage)
    {
        // The clamp also keeps the root below from a negative number.
        var share = Math.Clamp((stage - LastStage - 1) / (Tip - LastStage - 1), 0, 1);
        // A quarter of an ellipse, for a rounded tip: halfway it takes about 102, at the tip 760,
        // which puts the shore beyond the left edge.
        return 760 * (1 - MathF.Sqrt(1 - share * share));
    }

    /// <summary>Nothing else stands here.</summary>
    public static bool Covers(float stage) => stage > LastStage + 0.9f;

    /// <summary>
    /// The fixed seed gives the same numbers in each piece that shows the monument.
    /// </summary>
    public static void Paint(SKCanvas canvas) =>
        Monument.Paint(canvas, X, -RoadArt.FirstStage - Square * RoadArt.Step, RoadLand.At(LastStage).Here, new(0));

    static void Paving(SKCanvas canvas, RoadLand land, Random random)
    {
        canvas.Fill(Shape.Oval(-2, 7, 124, 50), land.Shadow.WithAlpha(0.4f));
        canvas.Fill(Shape.Oval(0, 0, 122, 48), land.WayEdge);
        canvas.Fill(Shape.Oval(0, -2, 118, 45), land.Way.Lighter(0.3f), land.Way);
        canvas.Line(Shape.Oval(0, -2, 92, 34), land.WayEdge.WithAlpha(0.4f), 4);
        canvas.Line(Shape.Oval(0, -2, 60, 21), land.WayEdge.WithAlpha(0.4f), 4);
    }

    static void Pedestal(SKCanvas canvas, RoadLand land, Random random)
    {
        // From the bottom step up, each reaching 2 into the one below, so that no gap shows.
        foreach (var (half, top, height) in new[] { (46f, -10f, 16f), (36f, -24f, 16f), (24f, -52f, 30f) })
            canvas.Fill(Shape.Box(-half, top, 2 * half, height, 4), Painting.Across(-half, 0, half, 0, Color.White, Stone, Stone.Darker(0.3f)));
    }

    /// <summary>
    /// Handed over as Light, so it is painted after the dusk tint, and only on land that has a
    /// Dusk.
    /// </summary>
    static void Fish(SKCanvas canvas)
    {
        canvas.Glow(0, -92, 130, Gold.WithAlpha(0.6f), true);
        for (var i = 0; i < 11; i++)
        {
            // The string hangs in a parabola: 0 at both ends, 26 lower at the middle flag, where i
            // is 5.
            var (x, sag) = (-84 + 16.8f * i, 26 * (1 - MathF.Pow((i - 5) / 5f, 2)));
            canvas.Fill(Shape.Polygon(x - 7, -122 + sag, x + 7, -122 + sag, x, -106 + sag), Bunting[i % Bunting.Length]);
        }
        var fish = Shape.Svg(Icons.SmallFish).Scaled(4.1f).Turned(38).Moved(2, -98);
        canvas.Fill(fish, Painting.Diagonal(fish.TightBounds, Color.Hex("FFF3B0"), Gold, Color.Hex("E8922A")));
        // Shades only the lower right rim: what the fish leaves uncovered when moved up and left.
        canvas.Inside(fish, () => canvas.Fill(fish.Moved(-6, -9).Outside(), Color.Hex("B4582A").WithAlpha(0.34f)));
        canvas.Fill(Shape.Circle(-24, -124, 5), Color.Hex("6B3A20"));
        foreach (var (x, y, size) in new[] { (-62f, -134f, 12f), (58f, -142f, 15f), (70f, -74f, 9f), (-58f, -66f, 8f) })
            canvas.Fill(Shape.Twinkle(x, y, size), Color.Hex("FFF6CC"));
    }
}
