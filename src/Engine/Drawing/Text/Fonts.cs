using System.Globalization;
using System.Text;

namespace Ostrelle.Engine;

/// <summary>Chooses a face for each character and knows how wide texts are. Needs no window.</summary>
public static class Fonts
{
    /// <summary>Signs that the main face draws as wide as a Hangul syllable, or not at all.</summary>
    const string Signs = "…«»–—€•„\\";

    static readonly Lazy<FontFace> Main = new(FontFaces.Main);
    static readonly Lazy<FontFace> Sign = new(FontFaces.Signs);
    static readonly Dictionary<HanStyle, FontFace> HanFaces = [];
    static readonly Letter?[] Letters = new Letter?[HanStart];
    static readonly Dictionary<(int CodePoint, HanStyle Style), Letter> HanLetters = [];
    const int HanStart = 0x2E80;

    /// <summary>How Chinese characters are drawn from now on.</summary>
    public static HanStyle Han
    {
        get;
        set
        {
            if (field != value)
                Version++;
            field = value;
        }
    }

    /// <summary>Grows when texts may have got other widths.</summary>
    public static int Version { get; private set; }

    /// <summary>Some face can write.</summary>
    internal static bool AreThere => Main.Value.Has('A');

    /// <summary>Width of one line in virtual units.</summary>
    public static float Measure(ReadOnlySpan<char> line, TextStyle style)
    {
        var width = 0f;
        foreach (var rune in line.EnumerateRunes())
            width += Find(rune).Advance;
        return width * style.Size;
    }

    internal static Letter Find(Rune rune)
    {
        var codePoint = rune.Value;
        if (codePoint < HanStart)
            return Letters[codePoint] ??= Make(codePoint);
        return HanLetters.TryGetValue((codePoint, Han), out var letter) ? letter : HanLetters[(codePoint, Han)] = Make(codePoint);
    }

    static Letter Make(int codePoint)
    {
        if (CharUnicodeInfo.GetUnicodeCategory(codePoint) is UnicodeCategory.Control or UnicodeCategory.Format)
            return Letter.Nothing;
        if (IsHanOrKana(codePoint) && HanFace().Has(codePoint))
            return new(HanFace(), codePoint, isDense: true);
        if (codePoint < 0x10000 && Signs.Contains((char)codePoint) && Sign.Value.Has(codePoint))
            return new(Sign.Value, codePoint, isDense: false);
        if (Main.Value.Has(codePoint))
            return new(Main.Value, codePoint, isDense: codePoint >= 0x1100);
        if (Accents.Split(codePoint, out var letter, out var mark) && Main.Value.Has(letter))
            return new(Main.Value, letter, isDense: false, mark);
        if (Sign.Value.Has(codePoint))
            return new(Sign.Value, codePoint, isDense: false);
        if (HanFace().Has(codePoint))
            return new(HanFace(), codePoint, isDense: true);
        return new(FontFaces.Any(codePoint) ?? Main.Value, codePoint, isDense: false);
    }

    static FontFace HanFace() => HanFaces.TryGetValue(Han, out var face) ? face : HanFaces[Han] = FontFaces.Han(Han);

    static bool IsHanOrKana(int codePoint) => codePoint is (>= 0x2E80 and < 0x3130) or (>= 0x31A0 and < 0xA000) or (>= 0xF900 and < 0xFB00) or (>= 0xFF00 and < 0xFFF0) or (>= 0x20000 and < 0x32000);
}
