/*
 * Paints the boards of four events. Wheel, marble ring and bingo are laid out around zero in a
 * square of Size units, fitted to the shorter side of the target, while the gold fish picture
 * works directly in the target's width and height. WheelPrizes feeds both the wheel and the ring,
 * so reordering it changes both boards. Marble and Bingo share the base that Board paints.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>The boards of the live events: wheel, marble ring, bingo, gold fish.</summary>
public static class EventArt
{
    /// <summary>
    /// The square in which the three boards are drawn, so coordinates run from -280 to 280.
    /// </summary>
    public const float Size = 560;

    /// <summary>The prizes of the wheel, clockwise from the top; each fills 36 degrees.</summary>
    public static readonly string[] WheelPrizes = ["coin", "energy", "clover", "bucks", "gotcha", "coin", "scent", "ticket", "line_guard", "gold_ticket"];

    /// <summary>
    /// Five colours go twice round the ten sectors, so opposite ones match and neighbours differ.
    /// </summary>
    static readonly Color[] Sectors = [Palette.Coral, Palette.Sun, Palette.Leaf, Palette.Sky, Palette.Grape];

    /// <summary>The squares of the marble ring from the middle of the board, y up. The first is the start.</summary>
    public static readonly (float X, float Y)[] MarbleSquares = Ring();

    /// <summary>
    /// Walks along the bottom to the right, up, back along the top and down, starting at the lower
    /// left. Five steps of 88 make a side of 440, so each side leaves its last corner to the next
    /// one. Square 7 has side 1 and step 176, which gives (220, -44).
    /// </summary>
    static (float, float)[] Ring()
    {
        var squares = new (float, float)[20];
        for (var i = 0; i < squares.Length; i++)
        {
            var (side, step) = (i / 5, i % 5 * 88f);
            squares[i] = side switch { 0 => (-220 + step, -220), 1 => (220, -220 + step), 2 => (220 - step, 220), _ => (-220, 220 - step) };
        }
        return squares;
    }

    internal static void Wheel(SKCanvas canvas, float width, float height) => Scenery.At(canvas, width / 2, height / 2, MathF.Min(width, height) / Size, () =>
    {
        canvas.Shadow(Shape.Circle(0, 0, 268), 8, 8, 0.35f);
        canvas.Fill(Shape.Circle(0, 0, 272), Palette.Sea9);
        canvas.Fill(Shape.Circle(0, 0, 266), Palette.Sun.Lighter(0.3f), Palette.Sun.Darker(0.12f));
        for (var i = 0; i < 10; i++)
        {
            var (color, turn) = (Sectors[i % 5], 36 * i);
            using var builder = new SKPathBuilder();
            builder.MoveTo(0, 0);
            // Angles run clockwise from the right, so -90 is the top. With false the arc is joined
            // to the centre by a line, and Close adds the other edge.
            builder.ArcTo(new SKRect(-240, -240, 240, 240), -90 + turn, 36, false);
            builder.Close();
            using var sector = builder.Detach();
            canvas.Fill(sector, SKShader.CreateRadialGradient(new(0, 0), 240, [color.Lighter(0.5f).Skia(), color.Skia()], SKShaderTileMode.Clamp));
            canvas.Line(sector, Color.White.WithAlpha(0.75f), 4);
        }
        // A second pass, so that no later sector paints over a prize or a peg. The 18 degrees
        // bring the prize to the middle of its sector, with its top outwards, while the pegs sit
        // on the borders.
        for (var i = 0; i < 10; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(36 * i + 18);
            canvas.Fill(Shape.Circle(0, -162, 42), Color.White.WithAlpha(0.35f));
            Scenery.At(canvas, 0, -162, 1.08f, () => IconPainter.Paint(canvas, Icons.Find(WheelPrizes[i])!, Palette.Line));
            canvas.Restore();
            canvas.Fill(Shape.Circle(0, -253, 6.5f).Turned(36 * i), Color.White);
        }
        canvas.Line(Shape.Circle(0, 0, 241), Palette.Sea9, 5);
        canvas.Fill(Shape.Circle(0, 0, 54), Palette.Sea9);
        canvas.Fill(Shape.Circle(0, 0, 49), Color.White, Palette.Sea1);
        Scenery.At(canvas, 0, 0, 1, () => IconPainter.Paint(canvas, Icons.Find("star")!, Palette.Line));
    });

    internal static void Marble(SKCanvas canvas, float width, float height) => Scenery.At(canvas, width / 2, height / 2, MathF.Min(width, height) / Size, () =>
    {
        Board(canvas, Palette.Sea5);
        var sea = Shape.Box(-168, -168, 336, 336, 26);
        // The clip is set before the move, in board coordinates. Restore must come before the
        // outline, or its outer half would be cut off.
        canvas.Save();
        canvas.ClipPath(sea, SKClipOperation.Intersect, true);
        canvas.Translate(-168, -168);
        BackdropArt.Card(canvas, 336, 336, 101);
        canvas.Restore();
        canvas.Line(sea, Palette.Sea9, 4);
        for (var i = 0; i < MarbleSquares.Length; i++)
        {
            var (x, y) = MarbleSquares[i];
            var color = i == 0 ? Palette.Coral : Sectors[(i + 1) % 5];
            // The squares have y up and the canvas has y down, hence the minus. A square of 82 at
            // steps of 88 leaves a gap of 6.
            var square = Shape.Box(x - 41, -y - 41, 82, 82, 14);
            canvas.Line(square, color.Darker(0.66f), 3.5f);
            canvas.Fill(square, color.Darker(0.4f));
            // The face is 6 units shorter than the square, so the darker colour shows below it as
            // the edge of a raised tile.
            canvas.Fill(Shape.Box(x - 41, -y - 41, 82, 76, 14), color.Lighter(0.42f), color.Lighter(0.08f));
            canvas.Rim(SKRect.Create(x - 41, -y - 41, 82, 76), 14, 2);
            // The start has no prize, and the others take the wheel's list in turn: square 1 is
            // "energy", and square 10 comes back to the first entry, "coin".
            var icon = i == 0 ? "home" : WheelPrizes[i % 10];
            Scenery.At(canvas, x, -y - 2, i % 5 == 0 ? 1 : 0.82f, () => IconPainter.Paint(canvas, Icons.Find(icon)!, Palette.Line));
        }
    });

    /// <summary>Five rows of five; the right column and the lower row hold the prizes of their lines.</summary>
    internal static void Bingo(SKCanvas canvas, float width, float height, Color color) => Scenery.At(canvas, width / 2, height / 2, MathF.Min(width, height) / Size, () =>
    {
        Board(canvas, color);
        for (var i = 0; i < 25; i++)
        {
            var (x, y) = (-208 + i % 5 * 104f, -208 + i / 5 * 104f);
            var (last, line) = (i == 24, i % 5 == 4 || i >= 20);
            var square = Shape.Box(x - 47, y - 47, 94, 94, 16);
            canvas.Fill(square, line ? Palette.Sun.Darker(0.3f) : Palette.Edge);
            canvas.Fill(Shape.Box(x - 47, y - 47, 94, 89, 16), line ? Palette.Sun.Lighter(0.55f) : Color.White, line ? Palette.Sun.Lighter(0.2f) : Palette.Paper);
            // Tickets move on by 1 across and by 3 down, modulo 7, so neighbours differ. i = 18 is
            // column 3, row 3, and gives (3 + 9) % 7 = 5. The corner at 24 is tested first, as it
            // also counts as part of a line.
            var icon = last ? Icons.Find("chest")! : line ? Icons.Find("gift")! : Icons.BingoTicket((i % 5 + i / 5 * 3) % 7);
            Scenery.At(canvas, x, y - 3, last ? 1.15f : 0.95f, () => IconPainter.Paint(canvas, icon, Palette.Line));
        }
    });

    /// <summary>
    /// Places follow the width but sizes follow the height, so a wider target spreads the two fish
    /// apart without enlarging them.
    /// </summary>
    internal static void GoldFish(SKCanvas canvas, float width, float height)
    {
        canvas.Inside(Shape.Box(0, 0, width, height, 24), () =>
        {
            EffectArt.Burst(canvas, width, height, Palette.Sea5);
            canvas.Waves(new(0, height * 0.55f, width, height), 0.2f, 52);
            Scenery.At(canvas, width * 0.34f, height * 0.44f, height / 150, () => IconPainter.Paint(canvas, Icons.Find("gold_fish")!, Palette.Line));
            Scenery.At(canvas, width * 0.68f, height * 0.42f, height / 108, () => IconPainter.Paint(canvas, Icons.Find("gold_fish_king")!, Palette.Line));
            EffectArt.Confetti(canvas, width, height);
        });
    }

    static void Board(SKCanvas canvas, Color color)
    {
        var board = Shape.Box(-274, -274, 548, 548, 34);
        // Half of the stroke lies outside the board and reaches 277, still within the 280 of the
        // square. The fill then covers the inner half.
        canvas.Line(board, color.Darker(0.6f), 6);
        canvas.Fill(board, color.Lighter(0.15f), color.Darker(0.3f));
        canvas.Inside(board, () => canvas.Waves(new(-274, -274, 274, 274), 0.12f, 40));
        canvas.Rim(new(-274, -274, 274, 274), 34, 4, 0.6f, 0.1f);
    }
}
