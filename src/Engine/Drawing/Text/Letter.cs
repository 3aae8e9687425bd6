using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>One character as the game draws it: its face, its shape and its width.</summary>
sealed class Letter(FontFace face, int codePoint, bool dense, char accent = '\0')
{
    readonly ushort glyph = face.Glyph(codePoint);

    /// <summary>Width in shares of the text size.</summary>
    public float Advance { get; } = face.Advance(face.Glyph(codePoint));

    /// <summary>Many strokes on little room: a full outline would fill them up.</summary>
    public bool Dense => dense;

    /// <summary>The letter's cells in the atlas, a handful at most.</summary>
    public GlyphCell[] Cells = [];

    public SKPath Shape()
    {
        var shape = face.Shape(glyph);
        return accent == '\0' ? shape : Accents.Add(shape, accent, capital: char.IsUpper((char)codePoint));
    }
}
