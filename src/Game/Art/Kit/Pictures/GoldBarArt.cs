/*
 * Paints two separate pictures for the gold bar event, the pile by Body and the string above it by
 * Title. Both take the same winter flag, so a caller has to pass one value to both for them to
 * match. Nothing is kept between calls.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>The gold bar event: a pile of bars, and a string of pennants above it. In winter it snows, and the string carries lights.</summary>
static class GoldBarArt
{
    static readonly Color[] Colors = [Palette.Coral, Palette.Sun, Palette.Leaf, Palette.Sky, Palette.Rose];

    /// <summary>From the lowest row up, so that the upper bars lie in front.</summary>
    static readonly (float X, float Y)[] Pile = [(-1.5f, 0), (-0.5f, 0), (0.5f, 0), (1.5f, 0), (-1, 1), (0, 1), (1, 1), (-0.5f, 2), (0.5f, 2), (0, 3)];

    public static void Body(SKCanvas canvas, float width, float height, bool isWinter) => canvas.Inside(Shape.Box(0, 0, width, height, 24), () =>
    {
        EffectArt.Burst(canvas, width, height, isWinter ? Palette.Grape : Palette.Sea5);
        canvas.Waves(new(0, height * 0.6f, width, height), 0.2f, 52);
        // A place in Pile is counted in steps of 66 across and 36 up. These are fixed units, so
        // only the foot of the pile follows the target's size; the top bar, in row 3, is 108 above
        // it.
        foreach (var (x, y) in Pile)
            Scenery.At(canvas, width / 2 + x * 66, height * 0.76f - y * 36, 1.12f, () => IconPainter.Paint(canvas, Icons.Find("gold_bar")!, Palette.Line));
        if (isWinter)
            Snow(canvas, width, height);
        else
            EffectArt.Confetti(canvas, width, height);
    });

    public static void Title(SKCanvas canvas, float width, float height, bool isWinter)
    {
        const int count = 12;
        canvas.Line(Shape.Svg($"M4,8Q{width / 2},{height * 0.66f},{width - 4},8"), Palette.Sea9, 4);
        for (var i = 0; i < count; i++)
        {
            var t = (i + 0.5f) / count;
            // the same curve as the string's
            var (x, y) = (4 + t * (width - 8), 8 * (1 - 2 * t * (1 - t)) + 2 * t * (1 - t) * height * 0.66f);
            // Both shapes hang from the point on the string: a light starts 2 units below it, and
            // a pennant has its upper edge on it.
            var piece = (isWinter ? Shape.Oval(0, 13, 8, 11) : Shape.Svg("M-15,0L15,0L0,27Z").Fattened(1)).Moved(x, y);
            canvas.Line(piece, Palette.Sea9, 5);
            canvas.Fill(piece, Colors[i % Colors.Length].Lighter(0.3f), Colors[i % Colors.Length]);
            if (isWinter)
                canvas.Fill(Shape.Circle(x - 3, y + 9, 2.5f), Color.White.WithAlpha(0.85f));
        }
    }

    static void Snow(SKCanvas canvas, float width, float height)
    {
        // The fixed seed puts the flakes in the same places at each repaint, so the snow does not
        // jump.
        var random = new Random(24);
        for (var i = 0; i < 60; i++)
            canvas.Fill(Shape.Circle(random.NextSingle() * width, random.NextSingle() * height, 2 + 3 * random.NextSingle()), Color.White.WithAlpha(0.85f));
    }
}
