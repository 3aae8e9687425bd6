using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>One sprite painted for one size, in pixels. Around it lies an edge with room for shadows.</summary>
/// <param name="Sheet">None for a large piece: it has a <paramref name="Texture"/> of its own.</param>
sealed record PaintedSprite(int Width, int Height, int Edge, Sheet? Sheet, uint Texture, int Left, int Top, Vector2 TextureSize)
{
    public long LastUse { get; set; }
}
