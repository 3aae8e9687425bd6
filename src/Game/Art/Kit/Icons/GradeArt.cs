/*
 * Paints a grade as a seal with its letter. The grade, 0 to 6, is an index into Names, Lobes and
 * Palette.Grades alike, so the three must keep the same order and length. Paint layers glow,
 * shadow, outline, face and ring, and Letter writes on top.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>The seven grade seals. From C on the number of lobes tells them apart without colour.</summary>
static class GradeArt
{
    public static readonly string[] Names = ["e", "d", "c", "b", "a", "s", "ss"];
    static readonly int[] Lobes = [0, 0, 8, 10, 12, 14, 16];

    public static void Paint(SKCanvas canvas, float width, float height, int grade)
    {
        // Leaves room for the outline: on a side of 114, r is 50, the line reaches about 55 and
        // the edge is at 57.
        var r = MathF.Min(width, height) / 2 / 1.14f;
        var color = Palette.Grades[grade];
        var seal = Shape.Seal(0, 0, r, Lobes[grade]);
        canvas.Save();
        canvas.Translate(width / 2, height / 2);
        // Only the top two grades, s and ss, glow.
        if (grade > 4)
            canvas.Glow(0, 0, 1.55f * r, color.Lighter(0.2f).WithAlpha(0.55f));
        canvas.Shadow(seal, 0.08f * r, 0.08f * r, 0.25f);
        canvas.Line(seal, grade == 6 ? Color.Hex("7A2B6B") : color.Darker(0.66f), 0.2f * r);
        var box = new SKRect(-r, -r, r, r);
        canvas.Fill(seal, grade == 6 ? Painting.Diagonal(box, Palette.Rainbow) : Painting.Diagonal(box, color.Lighter(0.34f), color));
        canvas.Line(Shape.Circle(0, 0, 0.72f * r), Color.White.WithAlpha(0.5f), 0.07f * r);
        canvas.Line(Shape.Arc(0, 0, 0.72f * r, 185, 62), Color.White.WithAlpha(0.92f), 0.10f * r);
        Letter(canvas, r, Names[grade].ToUpperInvariant(), grade == 6 ? Color.Hex("6B2A6E") : color.Darker(0.72f));
        canvas.Restore();
    }

    static void Letter(SKCanvas canvas, float r, string text, Color line)
    {
        var height = (text.Length > 1 ? 0.52f : 0.70f) * r;
        var pen = (text.Length > 1 ? 0.17f : 0.22f) * r;
        var way = Lettering.Word(text, 0, 0, height, 42);
        // This lower copy of the dark line gives the letter a thicker edge underneath.
        canvas.Line(way.Moved(0, 0.05f * r), line, pen + 0.19f * r);
        canvas.Line(way, line, pen + 0.19f * r);
        canvas.Line(way, Color.White, pen);
    }
}
