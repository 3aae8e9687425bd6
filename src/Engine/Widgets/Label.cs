using System.Globalization;
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// A text. "\n" breaks the line, "[7DF7FF]" colours what follows until "[-]". What is wider than <see cref="Widget.Width"/>
/// (when that is set) is wrapped if the label may have several lines, and shrinks if it may not or still doesn't fit.
/// </summary>
public sealed class Label : Widget
{
    readonly record struct Run(int Start, int Length, float X, float Y, TextStyle Style);

    const int MostBalanced = 4;
    const float PausePart = 0.25f;
    /// <summary>A line may end there. The second is no wider than nothing: texts hold it where a long word may be cut.</summary>
    const string Gaps = " \u200B";
    const string Pauses = "、。，．！？：；…", SentenceEnds = "。！？";
    const string Openers = "「『（《“(";
    const string Closers = Pauses + "」』）》”％～々";
    const string FrenchClosers = "!?:;»%€";

    readonly List<Run> runs = [];
    char[] text = [];
    int length;
    bool isLaidOut;
    float shrink = 1;
    (float Width, float Height) laidOutFor;
    int laidOutFonts;
    string? textAsString = "";

    public TextStyle Style
    {
        get;
        set
        {
            field = value;
            isLaidOut = false;
        }
    } = new(20, Color.White);

    public TextAlign Align { get; set; } = TextAlign.Center;
    public bool Wraps { get; set; }

    /// <summary>From one line's middle to the next, in text sizes.</summary>
    public float LineHeight { get; set; } = 1.3f;

    public string Text
    {
        get => textAsString ??= new string(text, 0, length);
        set
        {
            if (value == textAsString)
                return;
            SetText(value);
            textAsString = value;
        }
    }

    /// <summary>For texts that change all the time: nothing is allocated when the characters are the same or fit into the old buffer.</summary>
    public void SetText(ReadOnlySpan<char> characters)
    {
        if (characters.SequenceEqual(text.AsSpan(0, length)))
            return;
        if (text.Length < characters.Length)
            text = new char[characters.Length * 2];
        characters.CopyTo(text);
        length = characters.Length;
        textAsString = null;
        isLaidOut = false;
    }

    /// <summary>The width and height that the text takes.</summary>
    public Vector2 Measure()
    {
        LayOut();
        if (runs.Count == 0)
            return Vector2.Zero;
        var pitch = Style.Size * LineHeight;
        var left = runs.Min(run => run.X);
        var right = runs.Max(run => run.X + Fonts.Measure(text.AsSpan(run.Start, run.Length), run.Style));
        return new Vector2(right - left, runs.Max(run => run.Y) - runs.Min(run => run.Y) + pitch) * shrink;
    }

    /// <summary>How large the text is drawn beside what its style says: 1 when it fits.</summary>
    public float Fit
    {
        get
        {
            LayOut();
            return shrink;
        }
    }

    public override void Draw(IPainter2D painter)
    {
        LayOut();
        if (runs.Count == 0)
            return;
        var place = DrawPlace;
        var edge = Align switch { TextAlign.Left => -Width / 2, TextAlign.Right => Width / 2, _ => 0 };
        place = Matrix3x2.CreateScale(shrink) * Matrix3x2.CreateTranslation(edge, 0) * place;
        foreach (var run in runs)
            painter.Text(text.AsSpan(run.Start, run.Length), run.Style, Matrix3x2.CreateTranslation(run.X, run.Y) * place, DrawColor, TextAlign.Left);
    }

    void LayOut()
    {
        if (isLaidOut && laidOutFor == (Width, Height) && laidOutFonts == Fonts.Version)
            return;
        isLaidOut = true;
        laidOutFor = (Width, Height);
        laidOutFonts = Fonts.Version;
        runs.Clear();
        var lines = BreakLines();
        var pitch = Style.Size * LineHeight;
        var widest = 0f;
        for (var i = 0; i < lines.Count; i++)
            widest = Math.Max(widest, PlaceLine(lines[i], ((lines.Count - 1) / 2f - i) * pitch));
        shrink = Width > 0 && widest > Width ? Width / widest : 1;
        if (Wraps && Height > 0 && lines.Count * pitch * shrink > Height)
            shrink = Height / (lines.Count * pitch);
    }

    /// <summary>A few lines are made about equally long: a last word alone looks forgotten.</summary>
    List<(int Start, int End, Color? Color)> BreakLines()
    {
        var lines = BreakLines(Width);
        if (!Wraps || lines.Count is < 2 or > MostBalanced)
            return lines;
        var (tooNarrow, enough) = (Width / 2, Width);
        while (enough - tooNarrow > Style.Size / 2)
        {
            var width = (tooNarrow + enough) / 2;
            if (BreakLines(width) is var closer && (closer.Count > lines.Count || closer.Exists(line => CutsWord(line.End))))
                tooNarrow = width;
            else
                (lines, enough) = (closer, width);
        }
        return lines;
    }

    /// <summary>It may, in a script without spaces; but not for the look alone.</summary>
    bool CutsWord(int end) => end < length && text[end] is not (' ' or '\n') && !Pauses.Contains(text[end - 1]) && !IsHiragana(text[end - 1]);

    List<(int Start, int End, Color? Color)> BreakLines(float width)
    {
        var lines = new List<(int, int, Color?)>();
        Color? color = null;
        var start = 0;
        while (start <= length)
        {
            var end = text.AsSpan(start, length - start).IndexOf('\n') is var at and >= 0 ? start + at : length;
            var next = end + 1;
            if (Wraps && width > 0)
                next = FitLine(start, ref end, next, width);
            lines.Add((start, end, color));
            color = ColorAfter(start, end, color);
            start = next;
        }
        return lines;
    }

    /// <summary>Cuts the line at its last space that fits, or between signs where a script has no spaces. Korean has them.</summary>
    int FitLine(int start, ref int end, int next, float most)
    {
        var width = 0f;
        var (cut, pause) = (-1, -1);
        for (var i = start; i < end; i++)
        {
            if (Markup(i, end) is var skip and > 0)
            {
                i += skip - 1;
                continue;
            }
            if (i > start && MayBreak(i))
            {
                cut = i;
                if (Pauses.Contains(text[i - 1]))
                    pause = i;
            }
            width += Fonts.Measure(text.AsSpan(i, 1), Style);
            if (width <= most || cut <= start)
                continue;
            // without spaces words can't be told apart: a pause is the better place
            if (!Gaps.Contains(text[cut]) && pause - start > (cut - start) * PausePart)
                cut = pause;
            end = cut;
            return Gaps.Contains(text[cut]) ? cut + 1 : cut;
        }
        return next;
    }

    bool MayBreak(int at)
    {
        var (before, after) = (text[at - 1], text[at]);
        if (Gaps.Contains(after))
            return before != '«' && !(at + 1 < length && FrenchClosers.Contains(text[at + 1]));
        return before == '-' ? char.IsLetter(after) && at > 1 && char.IsLetter(text[at - 2]) : MayBreak(before, after);
    }

    /// <summary>
    /// A number stays with what it counts, and no line begins with a comma or ends with an open bracket. Japanese phrases
    /// stay whole: a word in katakana, and the hiragana after any word.
    /// </summary>
    static bool MayBreak(char before, char after) =>
        !Gaps.Contains(before) && !Openers.Contains(before) && !Closers.Contains(after)
        && (!IsHiragana(after) || SentenceEnds.Contains(before)) && !(IsKatakana(before) && (IsKatakana(after) || char.IsAsciiLetterOrDigit(after)))
        && (StandsAlone(after) ? !char.IsAsciiLetterOrDigit(before) : StandsAlone(before) && (char.IsLetterOrDigit(after) || Openers.Contains(after)));

    static bool IsHiragana(char sign) => sign is >= 'ぁ' and <= 'ゖ';
    static bool IsKatakana(char sign) => sign is >= 'ァ' and <= 'ヺ' or 'ー';

    /// <summary>Chinese and Japanese signs do. Korean ones make words with spaces between.</summary>
    static bool StandsAlone(char sign) => sign is >= '\u2E80' and not (>= '가' and <= '힣');

    float PlaceLine((int Start, int End, Color? Color) line, float y)
    {
        var first = runs.Count;
        var color = line.Color;
        var x = 0f;
        var from = line.Start;
        for (var i = line.Start; i <= line.End; i++)
        {
            var skip = i < line.End ? Markup(i, line.End) : 0;
            if (skip == 0 && i < line.End)
                continue;
            if (i > from)
            {
                var style = color is { } own ? Style with { Top = own, Bottom = null } : Style;
                runs.Add(new(from, i - from, x, y, style));
                x += Fonts.Measure(text.AsSpan(from, i - from), style);
            }
            if (skip > 0)
                color = ColorAt(i, skip);
            from = i + skip;
            i += Math.Max(skip - 1, 0);
        }
        var shift = Align switch { TextAlign.Left => 0, TextAlign.Right => -x, _ => -x / 2 };
        for (var i = first; i < runs.Count; i++)
            runs[i] = runs[i] with { X = runs[i].X + shift };
        return x;
    }

    Color? ColorAfter(int start, int end, Color? color)
    {
        for (var i = start; i < end; i++)
            if (Markup(i, end) is var skip and > 0)
                color = ColorAt(i, skip);
        return color;
    }

    Color? ColorAt(int at, int skip) => skip == 3 ? null : Color.Hex(new string(text, at + 1, skip - 2));

    /// <summary>How many characters a colour code at this place takes; 0 when there is none.</summary>
    int Markup(int at, int end)
    {
        if (text[at] != '[')
            return 0;
        var rest = text.AsSpan(at, end - at);
        if (rest.StartsWith("[-]"))
            return 3;
        foreach (var digits in (ReadOnlySpan<int>)[6, 8])
            if (rest.Length >= digits + 2 && rest[digits + 1] == ']' &&
                uint.TryParse(rest.Slice(1, digits), NumberStyles.AllowHexSpecifier, null, out _))
                return digits + 2;
        return 0;
    }
}
