using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>The game's name as it stands on the title: fat enamel letters, with the float as the first of them.</summary>
static class WordmarkArt
{
    public const float Width = 660, Height = 190;

    /// <summary>Where the float stands from the upper left corner, and how many degrees it leans to the left.</summary>
    public const float FloatX = 78, FloatY = 99, FloatSize = 123, FloatLean = 16;

    const float Cap = 78, Pen = 26, Base = 138;

    static readonly Color Edge = Color.Hex("14456B");

    /// <summary>With room for the float, where it moves by itself.</summary>
    public static void PaintLetters(SKCanvas canvas, float width, float height)
    {
        canvas.Save();
        canvas.Scale(width / Width, height / Height);
        var letters = Letters("STRELLE");
        var ball = Shape.Circle(78, 98, 50);
        var word = letters.Aggregate(ball, (all, letter) => all.Plus(letter.Plus(letter.Moved(0, 10))));
        var wide = word.Fattened(42);
        var edge = wide.Minus(wide.Stroked(17));
        canvas.Shadow(edge.Fattened(12), 17, 0.4f, 0.34f);
        canvas.Fill(edge.Fattened(14), Color.White);
        canvas.Fill(edge, Edge);
        letters.ForEach(letter =>
        {
            for (var down = 9; down > 0; down--)
                canvas.Fill(letter.Moved(0, down), Color.Hex("C07F34"));
        });
        letters.ForEach(letter => Face(canvas, letter));
        canvas.Restore();
    }

    static void Face(SKCanvas canvas, SKPath letter)
    {
        canvas.Fill(letter, Painting.Across(0, Base - Cap - 8, 0, Base + 14, Color.Hex("FFF8D2"), Color.Hex("FFF0B8"), Color.Hex("FFCB52"), Color.Hex("FFB02A")));
        var inner = letter.Minus(letter.Stroked(7));
        canvas.Fill(inner.Minus(inner.Moved(3.2f, 3.8f)), Color.White.WithAlpha(0.7f));
    }

    /// <summary>The letters stand on a gentle arc and lean a little, each its own way.</summary>
    static List<SKPath> Letters(string word)
    {
        var made = new List<SKPath>();
        var x = 156f;
        for (var i = 0; i < word.Length; i++)
        {
            var (way, width) = Lettering.Sign(word[i], Cap);
            var drop = MathF.Pow((x - 345) / 330, 2) * 14;
            made.Add(way.Turned((i % 2 == 0 ? -2 : 2) + (i - 2.6f) * 1.3f, width / 2, -Cap / 2).Moved(x, Base - 6 + drop).Stroked(Pen));
            x += width + Pen + 3;
        }
        return made;
    }
}
