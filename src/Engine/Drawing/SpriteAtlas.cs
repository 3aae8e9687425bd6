using System.Runtime.CompilerServices;
using Raylib_cs;
using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>One sprite painted for one size. Around the art lies <see cref="Edge"/> pixels of room for shadows.</summary>
sealed class PaintedSprite
{
    public required uint Texture { get; init; }
    public required AtlasPage? Page { get; init; }
    public required int Left { get; init; }
    public required int Top { get; init; }
    public required int Width { get; init; }
    public required int Height { get; init; }
    public required int Edge { get; init; }
    public required float TextureWidth { get; init; }
    public required float TextureHeight { get; init; }
    public long LastUse;

    public int FullWidth => Width + 2 * Edge;
    public int FullHeight => Height + 2 * Edge;
}

/// <summary>
/// Paints each sprite once for each size it is shown at, and keeps it in shared pages. When they are full, what hasn't
/// been shown for longest makes room. Large pieces have a texture of their own.
/// </summary>
sealed unsafe class SpriteAtlas : IDisposable
{
    const int LargePiece = 1000;
    const int LargestPiece = 4096;
    const int MostPages = 4;
    const int MostLargePieces = 12;

    readonly record struct Key(SpriteArt Art, int Width, int Height)
    {
        public bool Equals(Key other) => ReferenceEquals(Art, other.Art) && Width == other.Width && Height == other.Height;
        public override int GetHashCode() => HashCode.Combine(RuntimeHelpers.GetHashCode(Art), Width, Height);
    }

    readonly Dictionary<Key, PaintedSprite> sprites = [];
    readonly List<AtlasPage> pages = [];
    long frame = 1;

    public void NextFrame() => frame++;

    /// <summary>The sprite for a size in virtual units, at so many pixels a unit.</summary>
    public PaintedSprite Find(SpriteArt art, float width, float height, float density)
    {
        density = Math.Min(density, LargestPiece / (Math.Max(width, height) + 2 * art.Bleed + 2));
        var key = new Key(art, Math.Max(1, (int)(width * density + 0.5f)), Math.Max(1, (int)(height * density + 0.5f)));
        if (!sprites.TryGetValue(key, out var sprite))
            sprites[key] = sprite = Paint(key, density);
        sprite.LastUse = frame;
        return sprite;
    }

    public void Clear()
    {
        foreach (var sprite in sprites.Values)
            if (sprite.Page is null)
                Rlgl.UnloadTexture(sprite.Texture);
        sprites.Clear();
        foreach (var page in pages)
            page.Clear();
    }

    public void Dispose()
    {
        Clear();
        foreach (var page in pages)
            page.Dispose();
    }

    PaintedSprite Paint(Key key, float density)
    {
        var edge = (int)MathF.Ceiling(key.Art.Bleed * density) + 1;
        var info = new SKImageInfo(key.Width + 2 * edge, key.Height + 2 * edge, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var bitmap = new SKBitmap(info);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            canvas.Translate(edge, edge);
            canvas.Scale(density);
            key.Art.Paint(canvas, key.Width / density, key.Height / density);
        }
        return Math.Max(info.Width, info.Height) > LargePiece ? Alone(bitmap, key, edge) : OnPage(bitmap, key, edge);
    }

    PaintedSprite Alone(SKBitmap bitmap, Key key, int edge)
    {
        if (sprites.Values.Count(sprite => sprite.Page is null) >= MostLargePieces)
            DropOldest(large: true);
        var texture = Rlgl.LoadTexture((void*)bitmap.GetPixels(), bitmap.Width, bitmap.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        Textures.SetSmooth(texture);
        return new()
        {
            Texture = texture, Page = null, Left = 0, Top = 0, Width = key.Width, Height = key.Height, Edge = edge,
            TextureWidth = bitmap.Width, TextureHeight = bitmap.Height,
        };
    }

    PaintedSprite OnPage(SKBitmap bitmap, Key key, int edge)
    {
        var page = FindRoom(bitmap.Width, bitmap.Height, out var left, out var top);
        page.Write(left, top, bitmap.Width, bitmap.Height, (void*)bitmap.GetPixels());
        return new()
        {
            Texture = page.Texture, Page = page, Left = left, Top = top, Width = key.Width, Height = key.Height, Edge = edge,
            TextureWidth = AtlasPage.Size, TextureHeight = AtlasPage.Size,
        };
    }

    AtlasPage FindRoom(int width, int height, out int left, out int top)
    {
        while (true)
        {
            foreach (var page in pages)
                if (page.TryAdd(width, height, out left, out top))
                    return page;
            // What this frame shows must stay, even if that takes another page.
            if (pages.Count < MostPages || !DropOldest(large: false))
                pages.Add(new(PixelFormat.UncompressedR8G8B8A8));
        }
    }

    bool DropOldest(bool large)
    {
        var (oldest, key) = (frame, default(Key));
        foreach (var (candidate, sprite) in sprites)
            if (sprite.Page is null == large && sprite.LastUse < oldest)
                (oldest, key) = (sprite.LastUse, candidate);
        if (oldest == frame)
            return false;
        sprites.Remove(key, out var dropped);
        if (dropped!.Page is { } page)
            page.Remove(dropped.Left, dropped.Top, dropped.FullWidth);
        else
            Rlgl.UnloadTexture(dropped.Texture);
        return true;
    }
}
