/*
 * Reserves places in one square texture through a packer and uploads pixels to them. TryAdd only
 * reserves and Write only fills, so a caller needs both, in that order. Clear empties the packer
 * but leaves old pixels outside the corner.
 */
using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>A large texture that many small pictures share. Its corner is white, so that plain fills need no other texture.</summary>
sealed unsafe class AtlasPage : IDisposable
{
    public const int Size = 2048;
    /// <summary>
    /// The middle of the white corner, 2 of its 4 pixels in, so that smoothing meets only white.
    /// </summary>
    public const float WhitePoint = 2f / Size;
    const int Corner = 4;

    readonly PixelFormat format;
    ShelfPacker packer = new(Size);

    public AtlasPage(PixelFormat format)
    {
        this.format = format;
        Texture = Rlgl.LoadTexture(null, Size, Size, format, 1);
        Textures.SetSmooth(Texture);
        Clear();
    }

    public uint Texture { get; }

    public void Clear()
    {
        packer = new(Size);
        // Taken first, because the white is written at 0, 0 whatever place comes back.
        packer.TryAdd(Corner, Corner, out _, out _);
        var white = stackalloc uint[Corner * Corner];
        new Span<uint>(white, Corner * Corner).Fill(uint.MaxValue);
        Write(0, 0, Corner, Corner, white);
    }

    public bool TryAdd(int width, int height, out int left, out int top) => packer.TryAdd(width, height, out left, out top);

    public void Remove(int left, int top, int width) => packer.Remove(left, top, width);

    public void Write(int left, int top, int width, int height, void* pixels) =>
        Rlgl.UpdateTexture(Texture, left, top, width, height, format, pixels);

    public void Dispose() => Rlgl.UnloadTexture(Texture);
}
