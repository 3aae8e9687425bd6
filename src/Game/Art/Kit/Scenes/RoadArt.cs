/*
 * Paints the road piece by piece and tells where its stages stand. Piece maps the asked size to a
 * field of 640 by 864, then lays down ground, patches, sea, road and props, each over what came
 * before. Shapes follow from the height above the foot of the whole road, or from a seed tied to
 * it, so neighbouring pieces agree at their border. Stage and the painted road share RoadX, which
 * keeps the stages on the road. Disc and Pin stand apart and are drawn in a box of their own.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>
/// The quest road: a long way up along a shore, painted in pieces that fit together. Piece n shows the stages from
/// n x <see cref="StagesInPiece"/>, counted from 0.
/// </summary>
public static class RoadArt
{
    public const int StagesInPiece = 8;
    /// <summary>
    /// PieceHeight comes to 864, a multiple of both the 6 between points in Line and the 27 between
    /// marks in Road. That lets both run on evenly from piece to piece.
    /// </summary>
    public const float Step = 108, Width = 640, PieceHeight = StagesInPiece * Step;

    /// <summary>The first stage stands this high above the foot of the first piece.</summary>
    public const float FirstStage = 54;

    const float Cell = 30;

    /// <summary>
    /// Meadows, Leaves and Groves are indexed by the same place number, so they must keep one
    /// length and order.
    /// </summary>
    static readonly Color[] Meadows = [.. "A6E08B B9E294 9FDDA0 A9D6A0 D5E59C E9D58C 8FD68C CDBB95 E4F0F0".Split(' ').Select(Color.Hex)];
    static readonly Color[] Leaves = [.. "4FA673 3F9070 57B36B 3C7F72 F59AB5 E98540 37985A 6C8F55 4F9A96".Split(' ').Select(Color.Hex)];
    static readonly Grove[] Groves = [Grove.Round, Grove.Pine, Grove.Round, Grove.Pine, Grove.Round, Grove.Round, Grove.Palm, Grove.Palm, Grove.SnowPine];

    /// <summary>Where a stage stands: from the left edge, and above the foot of the road.</summary>
    public static (float X, float Y) Stage(int index) => (RoadX(index), FirstStage + index * Step);

    /// <summary>
    /// Two waves around the middle, together at most 204 to either side, so the road stays between
    /// 116 and 524. Stage 0 lies at about 420.
    /// </summary>
    static float RoadX(float stage) => 320 + 178 * MathF.Sin(1.02f * stage + 0.6f) + 26 * MathF.Sin(2.3f * stage);

    /// <summary>
    /// Keeps 151 to 185 to the right of the road. Where this passes 640, the shore lies outside the
    /// picture.
    /// </summary>
    static float ShoreX(float stage) => RoadX(stage) + 168 + 12 * MathF.Sin(3.3f * stage) + 5 * MathF.Sin(5.9f * stage);

    internal static void Piece(SKCanvas canvas, float width, float height, int number)
    {
        canvas.Save();
        canvas.Scale(width / Width, height / PieceHeight);
        canvas.ClipRect(new(0, 0, Width, PieceHeight));
        // Piece 1 has its foot at 864, so a thing 1000 up is drawn at y -1000 and lands 136 above
        // the lower edge.
        var foot = number * PieceHeight;
        // From here on y is the height above the foot of the whole road, downwards negative.
        canvas.Translate(0, PieceHeight + foot);
        Ground(canvas, foot);
        Patches(canvas, foot);
        Sea(canvas, foot);
        Road(canvas, foot);
        // From the top down, so that nearer things cover those behind. The loop runs past both
        // ends, for piece 0 from strip 32 to -2, because things rooted outside can reach in.
        for (var cell = (int)((foot + PieceHeight) / Cell) + 4; cell > foot / Cell - 3; cell--)
            Props(canvas, cell);
        canvas.Restore();
    }

    /// <summary>
    /// The reverse of the height in Stage: 54 gives 0 and 162 gives 1. Heights below the first
    /// stage give negative numbers.
    /// </summary>
    static float StageAt(float up) => (up - FirstStage) / Step;

    /// <summary>The land changes slowly from place to place, as the maps do.</summary>
    static (int Place, float Next) Region(float up)
    {
        // A region is 46 stages long. The upper limit, 7.999, keeps place + 1 a valid index in
        // Meadow.
        var at = Math.Clamp(StageAt(up) / 46, 0, Meadows.Length - 1.001f);
        // The blend stays 0 for four fifths of a region, then rises towards 1: stage 41.4 gives
        // 0.9 regions and a blend of 0.5.
        return ((int)at, Math.Clamp((at - (int)at - 0.8f) * 5, 0, 1));
    }

    static Color Meadow(float up)
    {
        var (place, next) = Region(up);
        var color = Color.Mix(Meadows[place], Meadows[place + 1], next);
        return Color.Mix(color, Color.Hex("7FD08A"), 0.22f + 0.22f * MathF.Sin(up / 260));
    }

    static void Ground(SKCanvas canvas, float foot)
    {
        // Samples run from the top down, as the gradient does. The first is taken at the same
        // height as the last one of the next piece, so the colours meet.
        var colors = Enumerable.Range(0, 17).Select(i => Meadow(foot + PieceHeight * (1 - i / 16f))).ToArray();
        canvas.Fill(Shape.Box(0, -foot - PieceHeight - 1, Width, PieceHeight + 2), Painting.Across(0, -foot - PieceHeight, 0, -foot, colors));
    }

    static void Patches(SKCanvas canvas, float foot)
    {
        for (var i = (int)(foot / 150) - 1; i < (foot + PieceHeight) / 150 + 2; i++)
        {
            var random = Dice(i + 5000);
            canvas.Fill(Shape.Oval(random.Next(-20, 420), -150 * i - random.Next(90), random.Next(70, 150), random.Next(20, 38)), Color.Hex("E9F5A8").WithAlpha(0.38f));
        }
    }

    static void Sea(SKCanvas canvas, float foot)
    {
        var shore = Line(foot, ShoreX);
        // The shore is closed around the right side, outside the picture, so that the other edges
        // of the sea stay hidden.
        using var builder = new SKPathBuilder(shore);
        builder.LineTo(Width + 60, -foot - PieceHeight - 80);
        builder.LineTo(Width + 60, -foot + 80);
        builder.Close();
        using var sea = builder.Detach();
        // The strokes lie half on each side of the shore, and the sea then covers their right
        // half. That leaves 26, 13 and 6 on land, so the sea must be filled after them.
        canvas.Line(shore, Color.Hex("FFEFC2"), 52);
        canvas.Line(shore, Color.Hex("F3DDA0"), 26);
        canvas.Line(shore, Color.White, 12);
        canvas.Fill(sea, Painting.Across(300, 0, Width, 0, Color.Hex("8FEBE2"), Color.Hex("86E4E0"), Color.Hex("2FA5CC")));
        canvas.Inside(sea, () => canvas.Waves(new(240, -foot - PieceHeight - 36, Width + 10, -foot + 36), 0.42f, 48));
    }

    static void Road(SKCanvas canvas, float foot)
    {
        var way = Line(foot, RoadX);
        canvas.Line(way.Moved(-3, 8), Color.Hex("3F7A48").WithAlpha(0.35f), 50);
        canvas.Line(way, Color.Hex("BC8B55"), 50);
        canvas.Line(way, Color.Hex("F6E0AF"), 43);
        for (var i = (int)(foot / 27) - 1; i < (foot + PieceHeight) / 27 + 1; i++)
        {
            var stage = StageAt(i * 27);
            // The angle is measured from straight up, so the sideways change comes first: none
            // gives 0, and one equal to the climb of 21.6 gives 45 degrees.
            var turn = MathF.Atan2(RoadX(stage + 0.1f) - RoadX(stage - 0.1f), 0.2f * Step) * 180 / MathF.PI;
            canvas.Fill(Shape.Box(-4.5f, -7, 9, 14, 4.5f).Turned(turn).Moved(RoadX(stage), -27 * i), Color.Hex("DDB877"));
        }
    }

    static SKPath Line(float foot, Func<float, float> x)
    {
        using var builder = new SKPathBuilder();
        // The overhang of 80 puts the ends of the line outside the clip.
        for (var up = foot - 80; up <= foot + PieceHeight + 80; up += 6)
            if (up == foot - 80)
                builder.MoveTo(x(StageAt(up)), -up);
            else
                builder.LineTo(x(StageAt(up)), -up);
        return builder.Detach();
    }

    /// <summary>Each strip of land has its own dice, so that neighbouring pieces agree on what stands on their border.</summary>
    static void Props(SKCanvas canvas, int cell)
    {
        // Dice lets the product wrap and shifts it right by one, so the seed is not negative, even
        // for strips below 0.
        var (up, random) = (cell * Cell, Dice(cell));
        var (road, shore) = (RoadX(StageAt(up)), ShoreX(StageAt(up)));
        var (place, _) = Region(up);
        var x = 20 + random.NextSingle() * 560;
        // A sea thing needs over 240 of water and a strip number divisible by 14. On land, a spot
        // too near road or shore leaves the strip empty. The road is also tested 55 higher,
        // because a thing rises from its foot and would hide the road behind it.
        if (shore < 400 && cell % 14 == 0)
            SeaThing(canvas, (shore + Width) / 2 + 24, -up, cell / 14);
        else if (MathF.Abs(x - road) > 78 && MathF.Abs(x - RoadX(StageAt(up + 55))) > 66 && x < shore - 56)
            LandThing(canvas, x, -up, random.Next(10), place, random);
    }

    /// <summary>Neighbouring seeds would give neighbouring numbers.</summary>
    static Random Dice(int seed) => new((int)((uint)seed * 2654435761u >> 1));

    static void LandThing(SKCanvas canvas, float x, float y, int kind, int place, Random random)
    {
        // Of the ten kinds, 0 to 5 are trees, 6 is a house, 7 is plain grass, and 8 and 9 are
        // grass with a flower.
        if (kind < 6)
        {
            var height = random.Next(52, 78);
            canvas.Fill(Shape.Oval(x, y, height * 0.42f, height * 0.12f), Color.Hex("2F6B45").WithAlpha(0.28f));
            if (Groves[place] == Grove.Round)
                Scenery.RoundTree(canvas, x, y, height, Leaves[place]);
            else if (Groves[place] == Grove.Palm)
                Scenery.Palm(canvas, x, y, height * 1.3f, Leaves[place]);
            else
                Scenery.Pine(canvas, x, y, height * 1.15f, Leaves[place], Groves[place] == Grove.SnowPine);
        }
        else if (kind == 6)
        {
            canvas.Fill(Shape.Oval(x, y, 42, 11), Color.Hex("2F6B45").WithAlpha(0.28f));
            Scenery.House(canvas, x, y, 64, new[] { Palette.Coral, Palette.Sky, Palette.Sun }[random.Next(3)]);
        }
        else
            Tuft(canvas, x, y, kind);
    }

    static void Tuft(SKCanvas canvas, float x, float y, int kind)
    {
        canvas.Line(Shape.Svg("M-7,-8L-3,0L0,-11L3,0L8,-9").Moved(x, y), Color.Hex("4FAE63"), 3.4f);
        if (kind == 7)
            return;
        canvas.Fill(Shape.Circle(x + 10, y - 12, 4), Color.White);
        canvas.Fill(Shape.Circle(x + 10, y - 12, 1.7f), Palette.Sun);
    }

    static void SeaThing(SKCanvas canvas, float x, float y, int kind)
    {
        if (kind % 2 == 0)
        {
            Scenery.Boat(canvas, x - 20, y, 78);
            return;
        }
        canvas.Fill(Shape.Oval(x, y + 4, 70, 27), Color.White.WithAlpha(0.55f));
        canvas.Fill(Shape.Oval(x, y, 64, 23), Color.Hex("F3DDA0"));
        canvas.Fill(Shape.Oval(x, y - 5, 57, 19), Color.Hex("A9DE83"), Color.Hex("5DB871"));
        Scenery.RoundTree(canvas, x - 32, y - 4, 50, Leaves[0]);
        Scenery.Lighthouse(canvas, x + 8, y - 8, 128);
    }

    /// <summary>A stage, flat on the ground. Its number is a label.</summary>
    internal static void Disc(SKCanvas canvas, float width, float height, Color color)
    {
        // The lower 9 of the height are the disc's thickness, so the height must be more than 9. A
        // size of 80 by 59 gives a face of 80 by 50.
        var (rx, ry, x) = (width / 2, (height - 9) / 2, width / 2);
        var line = color.Darker(0.68f);
        var body = Shape.Oval(x, ry, rx, ry).Plus(Shape.Oval(x, ry + 9, rx, ry)).Plus(Shape.Box(0, ry, width, 9));
        canvas.Shadow(body, 4, 4, 0.3f);
        canvas.Line(body, line, 3.5f);
        canvas.Fill(body, color.Darker(0.4f));
        var face = Shape.Oval(x, ry, rx, ry);
        canvas.Line(face, line, 2);
        canvas.Fill(face, color.Lighter(0.32f), color);
        canvas.Line(Shape.Oval(x, ry, rx * 0.8f, ry * 0.78f), Color.White.WithAlpha(0.42f), width * 0.035f);
        // The round arc is scaled into an oval before it is stroked, so the line keeps an even
        // thickness.
        var glint = Shape.Arc(0, 0, 1, 196, 42).Scaled(rx * 0.88f, ry * 0.86f).Moved(x, ry);
        canvas.Line(glint, Color.White.WithAlpha(0.95f), width * 0.052f);
    }

    /// <summary>The point under a player's picture that stands on a stage.</summary>
    internal static void Pin(SKCanvas canvas, float width, float height)
    {
        var tip = Shape.Polygon(0, 0, width, 0, width / 2, height);
        canvas.Line(tip, Palette.Coral.Darker(0.7f), 3);
        canvas.Fill(tip, Color.White);
    }
}
