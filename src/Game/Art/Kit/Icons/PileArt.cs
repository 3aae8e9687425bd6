using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>
/// What a store pack holds, as a pile that grows with its number: 0 to 9 bucks, 10 to 19 coins, 20 to 29 energy.
/// </summary>
static class PileArt
{
    static readonly string[] Kinds = ["bucks", "coin", "energy"];

    /// <summary>Back to front: how far to the side, how high, and how the piece leans.</summary>
    static readonly (float X, float Y, float Turn)[] Places =
    [
        (0, 8, -4), (-27, 10, -6), (27, 10, 8), (-12, -9, -10), (16, -10, 5), (-42, 4, -12), (42, 4, 10), (2, -25, 3), (-26, -14, -4), (32, -15, 9),
    ];

    public static void Paint(SKCanvas canvas, float width, float height, int number)
    {
        var icon = Icons.Find(Kinds[Math.Min(number / 10, Kinds.Length - 1)])!;
        var places = Places[..(number % 10 + 1)].OrderBy(place => place.Y).ToArray();
        var fit = places.Length < 3 ? 1.15f : places.Length < 6 ? 0.92f : 0.8f;
        canvas.Save();
        canvas.Translate(width / 2, height * (places.Length < 4 ? 0.42f : 0.56f));
        canvas.Scale(MathF.Min(width / 120, height / 84) * fit);
        foreach (var (x, y, turn) in places)
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(turn);
            canvas.Scale(0.82f);
            IconPainter.Paint(canvas, icon, Palette.Line);
            canvas.Restore();
        }
        canvas.Restore();
    }
}
