using System.Numerics;
using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>Takes a picture of a place from the fishing spot, without anything that moves there.</summary>
public static class LandscapeShot
{
    /// <summary>A moment at which the waves lie well.</summary>
    const float Seconds = 3;

    /// <summary>The place must have been built.</summary>
    /// <param name="angle">Height of the picture in degrees.</param>
    /// <param name="down">How many degrees below the horizon its middle lies.</param>
    public static SKBitmap Take(Landscape place, int width, int height, float angle, float down)
    {
        using var state = new GlState();
        var target = new RenderTarget(width, height);
        target.Begin();
        target.Clear();
        var eye = Matrix4x4.CreateFromQuaternion(Angles.ToRotation(new(down, 180, 0))) * Matrix4x4.CreateTranslation(StillView.Spot);
        WorldView.Draw(new()
        {
            View = new(eye, angle, width / (float)height), Eye = StillView.Spot, Seconds = Seconds, Things = [], Landscape = place, Fog = true,
        });
        var picture = target.ToBitmap();
        target.Free();
        return picture;
    }
}
