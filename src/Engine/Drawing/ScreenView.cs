using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Where the 640 x 960 picture lies in the window, in pixels from the lower left corner.</summary>
public readonly record struct ScreenView(int Left, int Bottom, int Width, int Height)
{
    public float PixelsPerUnit => Height / Screen.Height;

    /// <summary>The largest picture that fits, with equal bars beside or above it.</summary>
    public static ScreenView Fit(int width, int height)
    {
        // Whole pixels in both directions and from the middle outwards, so that sprites land on them exactly.
        var third = Math.Max(2, Math.Min(width / 2, height / 3) / 2 * 2);
        return new((width - third * 2) / 2, (height - third * 3) / 2, third * 2, third * 3);
    }

    /// <summary>From pixels of the window (origin in its upper left corner) to virtual units.</summary>
    public Vector2 ToVirtual(Vector2 pixel, int windowHeight) =>
        new((pixel.X - Left) / PixelsPerUnit - Screen.Width / 2, (windowHeight - pixel.Y - Bottom) / PixelsPerUnit - Screen.Height / 2);
}
