using System.Text;
using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>
/// The main face has hardly any accented letters, and one from another face inside a word looks broken.
/// So the marks are drawn with a round pen over the face's own letters.
/// </summary>
static class Accents
{
    const float Pen = 0.10f, CapitalPen = 0.095f;
    const float Gap = 0.115f, CapitalGap = 0.085f;

    /// <summary>Line in shares of the text size, from the point above the letter's middle, and the pen's share of its usual width.</summary>
    sealed record Mark(string Line, float Pen = 1, bool Below = false);

    static readonly Dictionary<char, Mark> Marks = new()
    {
        ['\u0300'] = new("M0.03,0 L-0.07,-0.09"),
        ['\u0301'] = new("M-0.03,0 L0.07,-0.09"),
        ['\u0302'] = new("M-0.10,0 L0,-0.085 L0.10,0"),
        ['\u0303'] = new("M-0.13,-0.01 C-0.07,-0.10 -0.03,-0.06 0,-0.04 C0.03,-0.02 0.07,0.02 0.13,-0.07"),
        ['\u0304'] = new("M-0.10,-0.03 L0.10,-0.03"),
        ['\u0306'] = new("M-0.10,-0.08 Q0,0.06 0.10,-0.08"),
        ['\u0307'] = new("M0,-0.03 L0,-0.03", 1.25f),
        ['\u0308'] = new("M-0.105,-0.03 L-0.105,-0.03 M0.105,-0.03 L0.105,-0.03", 1.25f),
        ['\u030A'] = new("M-0.075,-0.05 A0.075,0.075 0 1 1 0.075,-0.05 A0.075,0.075 0 1 1 -0.075,-0.05 Z", 0.7f),
        ['\u030C'] = new("M-0.10,-0.085 L0,0 L0.10,-0.085"),
        ['\u0327'] = new("M0.01,0 Q0.10,0.07 0.05,0.13 Q0,0.17 -0.07,0.13", 0.75f, Below: true),
    };

    /// <summary>Takes é apart into e and its mark; false where the letter has no mark or one that isn't known.</summary>
    public static bool Split(int codePoint, out char letter, out char mark)
    {
        (letter, mark) = ('\0', '\0');
        if (codePoint is < 0xC0 or > 0x24F)
            return false;
        var parts = ((char)codePoint).ToString().Normalize(NormalizationForm.FormD);
        if (parts.Length != 2 || !Marks.ContainsKey(parts[1]))
            return false;
        (letter, mark) = (parts[0], parts[1]);
        if (letter == 'i' && !Marks[mark].Below)
            letter = 'ı';
        return true;
    }

    public static SKPath Add(SKPath letter, char accent, bool capital)
    {
        var mark = Marks[accent];
        var ink = letter.TightBounds;
        var place = SKMatrix.CreateScaleTranslation(FontFace.Em, FontFace.Em, ink.MidX,
            mark.Below ? ink.Bottom : ink.Top - FontFace.Em * (capital ? CapitalGap : Gap));
        using var pen = new SKPaint
        {
            Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round,
            StrokeWidth = FontFace.Em * mark.Pen * (capital ? CapitalPen : Pen),
        };
        using var line = SKPath.ParseSvgPathData(mark.Line);
        line.Transform(place);
        using var stroke = pen.GetFillPath(line);
        using var both = new SKPathBuilder(letter);
        both.AddPath(stroke);
        return both.Detach();
    }
}
