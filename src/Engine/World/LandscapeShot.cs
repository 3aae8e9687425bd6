using System.Numerics;
using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>A picture of a place from the fishing spot, without anything that moves there.</summary>
/// <param name="Angle">Height of the picture in degrees.</param>
/// <param name="Down">How many degrees below the horizon its middle lies.</param>
public sealed record LandscapeShot(int Width, int Height, float Angle, float Down)
{
    /// <summary>A moment at which the waves lie well.</summary>
    const float Seconds = 3;

    /// <summary>Waves mirror a little more than the picture shows.</summary>
    const float Around = 9 / 8f;

    /// <summary>What a place needs that is built for this picture alone. Its points lie on those of the picture.</summary>
    internal StillFrame Still { get; } = new(
        (int)(Width * Around), (int)(Height * Around), MathF.Atan(MathF.Tan(Angle * MathF.PI / 360) * Around) * 360 / MathF.PI, Down, Bands: 3);

    /// <summary>The part of the sky's width that such a place needs. The lowest corners look furthest aside.</summary>
    internal float SkyShare
    {
        get
        {
            var (sin, cos) = MathF.SinCos(Down * MathF.PI / 180);
            return 2 * MathF.Atan(Still.Reach * Width / Height / (cos - sin * Still.Reach)) / Panorama.Angles.Z;
        }
    }

    /// <summary>The place must have been built.</summary>
    public SKBitmap Take(Landscape place)
    {
        using var state = new GlState();
        var target = new RenderTarget(Width, Height);
        target.Begin();
        target.Clear();
        var eye = Matrix4x4.CreateFromQuaternion(Angles.ToRotation(new(Down, 180, 0))) * Matrix4x4.CreateTranslation(StillView.Spot);
        WorldView.Draw(new()
        {
            View = new(eye, Angle, Width / (float)Height), Eye = StillView.Spot, Seconds = Seconds, Things = [], Landscape = place,
        });
        var picture = target.ToBitmap();
        target.Free();
        return picture;
    }
}
