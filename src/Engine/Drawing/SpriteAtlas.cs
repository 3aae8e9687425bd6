using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>
/// Paints each sprite once for each size it is shown at, and keeps it on shared sheets. When they are full, what hasn't
/// been shown for longest makes room. Large pieces have a texture of their own.
/// </summary>
sealed unsafe class SpriteAtlas(Sheet[] sheets) : IDisposable
{
    const int LargePiece = 1000;
    const int LargestPiece = 4096;
    const int MostLargePieces = 12;

    /// <summary>So many at once leave the other threads to the rest of the game.</summary>
    const int MostComing = 3;

    /// <summary>So long something must be shown larger or smaller than usual to be painted for it.</summary>
    const int FramesOfDetail = 12;

    readonly record struct Key(SpriteArt Art, int Width, int Height)
    {
        public bool Equals(Key other) => ReferenceEquals(Art, other.Art) && Width == other.Width && Height == other.Height;
        public override int GetHashCode() => HashCode.Combine(RuntimeHelpers.GetHashCode(Art), Width, Height);
    }

    readonly record struct Drawing(SKBitmap Bitmap, int Edge);

    readonly SpritePage[] pages = [.. sheets.Select(sheet => new SpritePage(Sheets.Width, sheet.Rows, sheet.FirstRow))];
    readonly Dictionary<Key, PaintedSprite> sprites = [];
    readonly Dictionary<Key, (long First, long Last)> detailed = [];
    readonly Dictionary<Key, Task<Drawing>> coming = [];
    long frame = 1;

    /// <summary>A tick's pictures count as one: what springs open changes its size from tick to tick.</summary>
    public void NextFrame()
    {
        frame++;
        HasStandIns = false;
        foreach (var (key, drawing) in coming)
            // what failed is tried again by the widget that shows it, and costs that one alone
            if (drawing.IsCompleted && coming.Remove(key) && drawing.IsCompletedSuccessfully)
                Keep(key, drawing.Result).LastUse = frame;
    }

    /// <summary>Something in this frame may yet be painted sharper.</summary>
    public bool HasStandIns { get; private set; }

    /// <summary>The sprite for a size in virtual units, at so many pixels a unit; <paramref name="detail"/> is how much larger than usual it is shown.</summary>
    public PaintedSprite Find(SpriteArt art, float width, float height, float density, float detail)
    {
        var fillsScreen = Math.Max(width, height) * detail > Screen.Height; // rays and the like, which are soft anyway
        if (detail != 1 && !fillsScreen && LastsLong(KeyOf(art, width, height, density * detail, out _)))
            density *= detail;
        var key = KeyOf(art, width, height, density, out density);
        if (!sprites.TryGetValue(key, out var sprite))
            sprite = Keep(key, coming.Remove(key, out var drawing) ? drawing.Result : Draw(key, density));
        sprite.LastUse = frame;
        return sprite;
    }

    /// <summary>Paints what is soon to be shown, on another thread.</summary>
    public void Prepare(SpriteArt art, float width, float height, float density)
    {
        var key = KeyOf(art, width, height, density, out density);
        if (sprites.TryGetValue(key, out var sprite))
            sprite.LastUse = frame;
        else if (!coming.ContainsKey(key))
            coming[key] = Task.Run(() => Draw(key, density));
    }

    public bool IsBusy => coming.Count >= MostComing;

    static Key KeyOf(SpriteArt art, float width, float height, float wanted, out float density)
    {
        var longer = Math.Max(width, height);
        density = Math.Min(wanted, Math.Min(LargestPiece / (longer + 2 * art.BleedAt(width, height) + 2), art.MostPixels / longer));
        return new(art, Math.Max(1, (int)(width * density + 0.5f)), Math.Max(1, (int)(height * density + 0.5f)));
    }

    /// <summary>A window that springs open or a stamp that comes down goes through many sizes, and needs no painting but its last.</summary>
    bool LastsLong(Key key)
    {
        if (sprites.ContainsKey(key))
            return true;
        var (first, last) = detailed.GetValueOrDefault(key);
        if (last < frame - 1)
            first = frame;
        if (frame - first >= FramesOfDetail)
            return detailed.Remove(key);
        detailed[key] = (first, frame);
        HasStandIns = true;
        return false;
    }

    public void Dispose()
    {
        foreach (var sprite in sprites.Values)
            if (sprite.Sheet is null)
                Gl.Free(Gl.DeleteTextures, sprite.Texture);
    }

    /// <summary>Any thread may do this.</summary>
    static Drawing Draw(Key key, float density)
    {
        var edge = (int)MathF.Ceiling(key.Art.BleedAt(key.Width / density, key.Height / density) * density) + 1;
        var info = new SKImageInfo(key.Width + 2 * edge, key.Height + 2 * edge, SKColorType.Rgba8888, SKAlphaType.Premul);
        var bitmap = new SKBitmap(info);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Translate(edge, edge);
        canvas.Scale(density);
        key.Art.Paint(canvas, key.Width / density, key.Height / density);
        return new(bitmap, edge);
    }

    PaintedSprite Keep(Key key, Drawing drawing)
    {
        using (drawing.Bitmap)
            return sprites[key] = Upload(key, drawing.Bitmap, drawing.Edge);
    }

    PaintedSprite Upload(Key key, SKBitmap bitmap, int edge)
    {
        var info = bitmap.Info;
        if (Math.Max(info.Width, info.Height) <= LargePiece && PutOnSheet(key, bitmap, edge) is { } sprite)
            return sprite;
        if (sprites.Values.Count(sprite => sprite.Sheet is null) >= MostLargePieces)
            DropOldestLarge();
        var texture = GlTexture.Make(info.Width, info.Height, Gl.Rgba8, Gl.Rgba, Gl.UnsignedByte, (void*)bitmap.GetPixels(), mips: false);
        return new(key.Width, key.Height, edge, null, texture, 0, 0, new(info.Width, info.Height));
    }

    /// <summary>None when the sheets are full of what this frame shows.</summary>
    PaintedSprite? PutOnSheet(Key key, SKBitmap bitmap, int edge)
    {
        var (width, height) = (bitmap.Width, bitmap.Height);
        var (home, place) = (0, new SpritePage.Place(0, 0, frame));
        for (var page = 0; page < pages.Length; page++)
            if (pages[page].Find(width, height) is var found && found.LastUse < place.LastUse)
                (home, place) = (page, found);
        if (place.LastUse >= frame)
            return null;
        var gone = pages[home].Clear(place, width, height);
        foreach (var old in sprites.Where(entry => gone.Contains(entry.Value)).Select(entry => entry.Key).ToArray())
            sprites.Remove(old);
        sheets[home].Write(place.Left, place.Top, width, height, (void*)bitmap.GetPixels());
        var sprite = new PaintedSprite(key.Width, key.Height, edge, sheets[home], QuadBatch.FromSheets, place.Left, place.Top, sheets[home].Size);
        pages[home].Put(sprite);
        return sprite;
    }

    void DropOldestLarge()
    {
        var (key, oldest) = sprites.Where(entry => entry.Value.Sheet is null).MinBy(entry => entry.Value.LastUse);
        if (oldest is null || oldest.LastUse >= frame)
            return;
        sprites.Remove(key);
        Gl.Free(Gl.DeleteTextures, oldest.Texture);
    }
}
