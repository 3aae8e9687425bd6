using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>A font file opened for one purpose. Its letters may be drawn smaller, so that scripts look equally large side by side.</summary>
sealed class FontFace(SKTypeface typeface, float scale = 1)
{
    /// <summary>Shapes are taken at this size and scaled from there.</summary>
    public const float Em = 100;

    readonly SKFont font = new(typeface, Em * scale) { Hinting = SKFontHinting.None, LinearMetrics = true, Subpixel = true };

    public bool Has(int codePoint) => font.ContainsGlyph(codePoint);
    public ushort Glyph(int codePoint) => font.GetGlyph(codePoint);

    public float Advance(ushort glyph)
    {
        Span<float> width = stackalloc float[1];
        font.GetGlyphWidths([glyph], width, default);
        return width[0] / Em;
    }

    public SKPath Shape(ushort glyph) => font.GetGlyphPath(glyph) ?? new SKPath();
}

/// <summary>Finds the game's fonts: beside the program, else among the system's, else the nearest thing the system has.</summary>
static class FontFaces
{
    const float HanScale = 0.93f;

    static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "fonts");

    public static FontFace Main() => new(Find("NanumSquareRoundEB.ttf", 0,
        ["NanumSquareRound", "Segoe UI Black", "Segoe UI", "Arial Rounded MT Bold", "Avenir Next"], SKFontStyleWeight.ExtraBold));

    public static FontFace Signs() => new(Find("Quicksand-Bold.ttf", 0, ["Quicksand", "Segoe UI", "Avenir Next"]));

    public static FontFace Han(HanStyle style) => style switch
    {
        HanStyle.Korean => new(Find(Collection, 1, ["Noto Sans CJK KR", "Malgun Gothic", "Apple SD Gothic Neo"]), HanScale),
        HanStyle.Simplified => new(Find(Collection, 2, ["Noto Sans CJK SC", "Microsoft YaHei", "PingFang SC"]), HanScale),
        HanStyle.Traditional => new(Find(Collection, 3, ["Noto Sans CJK TC", "Microsoft JhengHei", "PingFang TC"]), HanScale),
        _ => new(Find(Collection, 0, ["Noto Sans CJK JP", "Yu Gothic UI", "Meiryo", "Hiragino Maru Gothic ProN", "Hiragino Sans"]), HanScale),
    };

    /// <summary>Any face of the system that has the character.</summary>
    public static FontFace? Any(int codePoint) =>
        SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, null, codePoint) is { } face ? new(face) : null;

    const string Collection = "NotoSansCJK-Bold.ttc";

    static SKTypeface Find(string file, int index, string[] families, SKFontStyleWeight weight = SKFontStyleWeight.Bold)
    {
        var path = Path.Combine(Folder, file);
        if (File.Exists(path) && SKTypeface.FromFile(path, index) is { } own)
            return own;
        var style = new SKFontStyle(weight, SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
        foreach (var family in families)
            // The font manager answers an unknown name with its default face.
            if (SKFontManager.Default.MatchFamily(family, style) is { } face && face.FamilyName.StartsWith(family, StringComparison.OrdinalIgnoreCase))
                return face;
        Log.Warning($"no font like {families[0]} was found; texts will look plain");
        return SKTypeface.Default;
    }
}
