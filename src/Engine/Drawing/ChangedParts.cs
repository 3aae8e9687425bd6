using System.Numerics;
using System.Runtime.InteropServices;

namespace Ostrelle.Engine;

/// <summary>
/// Compares a frame's quads with those of the frame before, square by square. Where the processor draws, only the squares that
/// changed are drawn again.
/// </summary>
sealed class ChangedParts
{
    const int Side = 40;

    readonly List<PixelClip> parts = [];
    ulong[] before = [], now = [];
    ScreenView view;
    int columns, rows;
    long frame;
    bool isKnown;

    /// <summary>Most of the last picture was that of the one before.</summary>
    public bool AreFew => isKnown && parts.Sum(static part => part.Width * part.Height) * 3 < view.Width * view.Height;

    /// <summary>The frame before is lost, or something else was drawn over it.</summary>
    public void Forget() => isKnown = false;

    public void Begin(in ScreenView newView)
    {
        if (newView != view)
        {
            view = newView;
            (columns, rows) = ((view.Left + view.Width + Side - 1) / Side, (view.Bottom + view.Height + Side - 1) / Side);
            (before, now) = (new ulong[columns * rows], new ulong[columns * rows]);
            Forget();
        }
        (before, now) = (now, before);
        Array.Clear(now);
        frame++;
    }

    /// <summary>What isn't painted once for all, such as a model's picture, may change behind its name and counts as new.</summary>
    public void Add(ReadOnlySpan<Corner> quad, in PixelClip clip, bool isPainted)
    {
        var sum = isPainted ? 0 : (ulong)frame;
        foreach (var word in MemoryMarshal.Cast<Corner, ulong>(quad))
            sum = Mix(sum, word);
        sum = Mix(Mix(sum, (ulong)clip.Left << 32 | (uint)clip.Bottom), (ulong)clip.Width << 32 | (uint)clip.Height);
        var (low, high) = BoundsOf(quad);
        low = Vector2.Max(low, new(clip.Left, clip.Bottom)) / Side;
        high = Vector2.Min(high, new(clip.Left + clip.Width - 1, clip.Bottom + clip.Height - 1)) / Side;
        for (var row = Math.Max(0, (int)low.Y); row <= high.Y && row < rows; row++)
            for (var column = Math.Max(0, (int)low.X); column <= high.X && column < columns; column++)
                now[row * columns + column] = Mix(now[row * columns + column], sum);
    }

    /// <summary>The changed squares, put together to rectangles.</summary>
    public IReadOnlyList<PixelClip> Find()
    {
        parts.Clear();
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var start = column;
                while (column < columns && (!isKnown || now[row * columns + column] != before[row * columns + column]))
                    column++;
                if (column > start)
                    new PixelClip(start * Side, row * Side, (column - start) * Side, Side).AddTo(parts);
            }
        isKnown = true;
        return parts;
    }

    public bool Touches(ReadOnlySpan<Corner> quad, in PixelClip part)
    {
        var (low, high) = BoundsOf(quad);
        return low.X < part.Left + part.Width && high.X > part.Left && low.Y < part.Bottom + part.Height && high.Y > part.Bottom;
    }

    /// <summary>In pixels, with one more on each side for what is smoothed.</summary>
    (Vector2 Low, Vector2 High) BoundsOf(ReadOnlySpan<Corner> quad)
    {
        var low = Vector2.Min(Vector2.Min(quad[0].Position, quad[1].Position), Vector2.Min(quad[2].Position, quad[3].Position));
        var high = Vector2.Max(Vector2.Max(quad[0].Position, quad[1].Position), Vector2.Max(quad[2].Position, quad[3].Position));
        var half = new Vector2(view.Width, view.Height) / 2;
        var middle = new Vector2(view.Left, view.Bottom) + half;
        return (low * half + middle - Vector2.One, high * half + middle + Vector2.One);
    }

    static ulong Mix(ulong sum, ulong word) => BitOperations.RotateLeft((sum ^ word) * 0x9E3779B97F4A7C15, 29);
}
