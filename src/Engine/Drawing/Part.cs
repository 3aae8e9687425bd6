namespace Ostrelle.Engine;

/// <summary>A part of a sprite, as shares of its width and height from the lower left corner.</summary>
public readonly record struct Part(float Left, float Bottom, float Right, float Top)
{
    public static readonly Part Whole = new(0, 0, 1, 1);
}
