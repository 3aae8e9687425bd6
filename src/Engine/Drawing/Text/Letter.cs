using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>One character as the game draws it: its face, its shape and its width.</summary>
sealed class Letter
{
    /// <summary>For characters that only steer others.</summary>
    public static readonly Letter Nothing = new();

    readonly FontFace? face;
    readonly ushort glyph;
    readonly char accent;
    readonly bool isCapital;

    public Letter(FontFace face, int codePoint, bool isDense, char accent = '\0')
    {
        this.face = face;
        this.accent = accent;
        glyph = face.Glyph(codePoint);
        isCapital = accent != '\0' && char.IsUpper((char)codePoint);
        IsDense = isDense;
        Advance = face.Advance(glyph);
    }

    Letter()
    {
    }

    /// <summary>Width in shares of the text size.</summary>
    public float Advance { get; }

    /// <summary>Many strokes on little room: a full outline would fill them up.</summary>
    public bool IsDense { get; }

    /// <summary>The letter's cells in the atlas, a handful at most.</summary>
    public GlyphCell[] Cells { get; set; } = [];

    public SKPath Shape()
    {
        var shape = face?.Shape(glyph) ?? new SKPath();
        return accent == '\0' ? shape : Accents.Add(shape, accent, isCapital);
    }
}
