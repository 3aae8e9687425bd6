/*
 * Turns byte colours into vectors from 0 to 1 and back, for arithmetic on light.
 */
using System.Numerics;

namespace Ostrelle.Engine;

static class ColorVectors
{
    /// <summary>From 0 to 1 a channel, as shaders and light work.</summary>
    public static Vector4 ToVector(this Color color) => new Vector4(color.R, color.G, color.B, color.A) / 255;

    public static Vector3 ToVector3(this Color color) => new Vector3(color.R, color.G, color.B) / 255;

    public static Color ToColor(this Vector3 color)
    {
        // Half is added because the cast cuts off: 0.5 gives 128, and 1 gives 255.5, cut to 255.
        var bytes = Vector3.Clamp(color, Vector3.Zero, Vector3.One) * 255 + new Vector3(0.5f);
        return new((byte)bytes.X, (byte)bytes.Y, (byte)bytes.Z);
    }
}
