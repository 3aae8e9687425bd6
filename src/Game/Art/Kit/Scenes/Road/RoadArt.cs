using Ostrelle.Engine;
using Ostrelle.Protocol;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>
/// The quest road: a long way up along a shore, painted in pieces that fit together. Piece n shows the stages from
/// n x <see cref="StagesInPiece"/>, counted from 0.
/// </summary>
public static class RoadArt
{
    public const int StagesInPiece = 8;
    public const float Step = 108, Width = 640, PieceHeight = StagesInPiece * Step;

    /// <summary>The first stage stands this high above the foot of the first piece.</summary>
    public const float FirstStage = 54;

    const float Cell = 30;

    /// <summary>The road swings to and fro, one way in each half of its wave.</summary>
    const float Swing = 1.02f, SwingStart = 0.6f;

    /// <summary>Where a stage stands: from the left edge, and above the foot of the road.</summary>
    public static (float X, float Y) Stage(int index) => (RoadX(index), FirstStage + index * Step);

    static float StageAt(float up) => (up - FirstStage) / Step;

    static float RoadX(float stage)
    {
        var x = 320 + 178 * MathF.Sin(Swing * stage + SwingStart) + 26 * MathF.Sin(2.3f * stage);
        return float.Lerp(x, RoadEnd.X, RoadEnd.Nearness(stage));
    }

    static float ShoreX(float stage) => RoadX(stage) + 168 + 12 * MathF.Sin(3.3f * stage) + 5 * MathF.Sin(5.9f * stage) - RoadEnd.Cape(stage);

    internal static void Piece(SKCanvas canvas, float width, float height, int number)
    {
        canvas.Save();
        canvas.Scale(width / Width, height / PieceHeight);
        canvas.ClipRect(new(0, 0, Width, PieceHeight));
        var foot = number * PieceHeight;
        // From here on y is the height above the foot of the whole road, downwards negative.
        canvas.Translate(0, PieceHeight + foot);
        Ground(canvas, foot);
        Sea(canvas, foot);
        Road(canvas, foot);
        if (StageAt(foot + PieceHeight) > RoadRules.Stages)
            RoadEnd.Paint(canvas);
        for (var cell = (int)((foot + PieceHeight + RoadThing.Depth) / Cell) + 1; cell > (foot - RoadThing.Height) / Cell; cell--)
            Things(canvas, cell);
        canvas.Restore();
    }

    static Color Mixed(float stage, Func<RoadLand, Color> color)
    {
        var (here, next, share) = RoadLand.At(stage);
        return Color.Mix(color(here), color(next), share);
    }

    /// <summary>A colour of the land, which changes on the way up.</summary>
    static SKShader Upwards(float foot, Func<RoadLand, Color> color) => Painting.Across(0, -foot, 0, -foot - PieceHeight,
        [.. Enumerable.Range(0, 4 * StagesInPiece + 1).Select(i => Mixed(StageAt(foot + i * Step / 4), color))]);

    /// <summary>Where a water ends the land passes into the next one hill by hill.</summary>
    static void Ground(SKCanvas canvas, float foot)
    {
        var (hill, latest) = (Step / 5, default(Color));
        for (var i = (int)((foot + PieceHeight) / hill) + 2; i > foot / hill - 2; i--)
        {
            var color = Mixed(StageAt(i * hill), static land => land.Meadow);
            if (color != latest)
                canvas.Fill(Hill(-i * hill, i, -foot + 1), latest = color);
        }
        for (var i = (int)(foot / 110) - 1; i < (foot + PieceHeight) / 110 + 2; i++)
        {
            var random = Dice(i + 5000);
            var (x, up) = (random.Next(-20, 460), 110 * i + random.Next(70));
            canvas.Fill(Shape.Oval(x, -up, random.Next(70, 160), random.Next(18, 38)), Mixed(StageAt(up - Step / 5), static land => land.Patch).WithAlpha(0.5f));
        }
    }

    static SKPath Hill(float top, int number, float foot)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, foot);
        for (var x = 0; x <= Width; x += 16)
            builder.LineTo(x, top - 26 - 17 * MathF.Sin(x / 95f + 1.9f * number) - 6 * MathF.Sin(x / 41f + number));
        builder.LineTo(Width, foot);
        return builder.Detach();
    }

    static void Sea(SKCanvas canvas, float foot)
    {
        var shore = Line(foot, ShoreX);
        using var builder = new SKPathBuilder(shore);
        builder.LineTo(Width + 60, -foot - PieceHeight - 80);
        builder.LineTo(Width + 60, -foot + 80);
        builder.Close();
        using var sea = builder.Detach();
        canvas.Line(shore, Upwards(foot, static land => land.Beach), 52);
        canvas.Line(shore, Upwards(foot, static land => land.WetBeach), 26);
        canvas.Line(shore, Upwards(foot, static land => land.Foam), 12);
        canvas.Fill(sea, Upwards(foot, static land => land.Shallow));
        using var outwards = Painting.Across(330, 0, Width, 0, Color.Clear, Color.White);
        canvas.Fill(sea, SKShader.CreateCompose(Upwards(foot, static land => land.Deep), outwards, SKBlendMode.DstIn));
        canvas.Inside(sea, () => canvas.Waves(new(-48, -foot - PieceHeight - 36, Width + 10, -foot + 36), 0.24f, 48));
    }

    static void Road(SKCanvas canvas, float foot)
    {
        var way = Line(foot, RoadX, RoadEnd.Square);
        canvas.Line(way.Moved(-3, 8), Upwards(foot, static land => land.Shadow.WithAlpha(0.35f)), 50);
        canvas.Line(way, Upwards(foot, static land => land.WayEdge), 50);
        canvas.Line(way, Upwards(foot, static land => land.Way), 43);
        for (var i = (int)(foot / 27) - 1; i < (foot + PieceHeight) / 27 + 1 && StageAt(i * 27) < RoadEnd.Square; i++)
        {
            var stage = StageAt(i * 27);
            var turn = MathF.Atan2(RoadX(stage + 0.1f) - RoadX(stage - 0.1f), 0.2f * Step) * 180 / MathF.PI;
            canvas.Fill(Shape.Box(-4.5f, -7, 9, 14, 4.5f).Turned(turn).Moved(RoadX(stage), -27 * i), Mixed(stage, static land => Color.Mix(land.Way, land.WayEdge, 0.4f)));
        }
    }

    static SKPath Line(float foot, Func<float, float> x, float last = float.MaxValue)
    {
        using var builder = new SKPathBuilder();
        for (var up = foot - 80; up <= foot + PieceHeight + 80 && StageAt(up) < last; up += 6)
            if (up == foot - 80)
                builder.MoveTo(x(StageAt(up)), -up);
            else
                builder.LineTo(x(StageAt(up)), -up);
        return builder.Detach();
    }

    /// <summary>Each strip of land has its own dice, so that neighbouring pieces agree on what stands on their border.</summary>
    static void Things(SKCanvas canvas, int cell)
    {
        var (stage, random) = (StageAt(cell * Cell), Dice(cell));
        if (RoadEnd.Covers(stage))
            return;
        var (here, next, share) = RoadLand.At(stage);
        var (land, up) = (random.NextSingle() < share ? next : here, cell * Cell);
        var (swing, greatX, greatUp) = GreatPlace(stage);
        if (cell == (int)MathF.Floor(greatUp / Cell))
            Pick(IsInland(swing) ? land.Sights.Inland : land.Sights.Bays, swing / 2).Paint(canvas, greatX, -greatUp, land, random);
        Scatter(land.Sights.Ground, x => IsLand(stage, x));
        if (cell % 3 == 0)
            Scatter(land.Sights.Afloat, x => x > ShoreX(stage) + 46);

        void Scatter(RoadThing[] things, Func<float, bool> isRight)
        {
            for (var attempt = 0; attempt < 4; attempt++)
            {
                var x = 10 + random.NextSingle() * 610;
                if (!isRight(x) || MathF.Abs(up - greatUp) < 60 && MathF.Abs(x - greatX) < 120)
                    continue;
                Pick(things, random.Next(60)).Paint(canvas, x, -up, land, random);
                return;
            }
        }
    }

    /// <summary>Far enough from the road, also from where it goes on behind a tree, and from the water.</summary>
    static bool IsLand(float stage, float x) => MathF.Abs(x - RoadX(stage)) > 78 && MathF.Abs(x - RoadX(stage + 0.5f)) > 66
        && x < MathF.Min(ShoreX(stage), ShoreX(stage + 0.4f)) - 56;

    /// <summary>The nearest of the widest places: left of the road where it swings to the right, and in the bay where it swings back.</summary>
    static (int Swing, float X, float Up) GreatPlace(float stage)
    {
        var swing = (int)MathF.Round((Swing * stage + SwingStart) / MathF.PI - 0.5f);
        var widest = ((swing + 0.5f) * MathF.PI - SwingStart) / Swing;
        return (swing, IsInland(swing) ? RoadX(widest) - 310 : ShoreX(widest) + 172, FirstStage + Step * widest);
    }

    static bool IsInland(int swing) => swing % 2 == 0;

    static RoadThing Pick(RoadThing[] things, int number) => things[Math.Abs(number) % things.Length];

    /// <summary>Neighbouring seeds would give neighbouring numbers.</summary>
    static Random Dice(int seed) => new((int)((uint)seed * 2654435761u >> 1));

    /// <summary>A stage, flat on the ground. Its number is a label.</summary>
    internal static void Disc(SKCanvas canvas, float width, float height, Color color)
    {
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
