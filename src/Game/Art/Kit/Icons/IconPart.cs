using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>One simple piece of an icon, in a box of 68 whose middle is the origin.</summary>
readonly record struct IconPart(IconPart.Kind Sort, SKPath Path, Color Color, float Width = 0)
{
    public enum Kind { Solid, Tube, Mark, Scratch }

    /// <summary>A raised piece: outlined, shaded and lit by itself.</summary>
    public static IconPart Solid(SKPath path, Color color) => new(Kind.Solid, path, color);

    /// <summary>A bent rod of this thickness.</summary>
    public static IconPart Tube(SKPath line, Color color, float width) => new(Kind.Tube, line, color, width);

    /// <summary>Flat paint on what lies below.</summary>
    public static IconPart Mark(SKPath path, Color color) => new(Kind.Mark, path, color);

    /// <summary>A flat line on what lies below.</summary>
    public static IconPart Scratch(SKPath line, Color color, float width) => new(Kind.Scratch, line, color, width);

    public IconPart By(SKMatrix matrix) => this with { Path = Path.By(matrix), Width = Width * MathF.Sqrt(MathF.Abs(matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY)) };
}
