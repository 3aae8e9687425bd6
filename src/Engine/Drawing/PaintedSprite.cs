using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>One sprite painted for one size, in pixels. Around it lies an edge with room for shadows.</summary>
/// <param name="Sheet">None for a large piece: it has a <paramref name="Texture"/> of its own.</param>
sealed record PaintedSprite(int Width, int Height, int Edge, Sheet? Sheet, uint Texture, int Left, int Top, Vector2 TextureSize)
{
    static int largePieces;

    /// <summary>That of its sheet. A large piece has a number that no other ever had, by which it is known from picture to picture.</summary>
    public int Layer { get; } = Sheet?.Layer ?? ++largePieces;

    public long LastUse { get; set; }
}
