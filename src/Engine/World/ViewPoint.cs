using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// From where and how the world is seen. Game data is left-handed; pictures, shaders and sceneries have the right at +x and look
/// towards -z. This is the one place that converts.
/// </summary>
readonly struct ViewPoint
{
    public const float Near = 0.08f, Far = 4000;

    /// <summary>From the game's space into the picture's: the game looks towards -z with its right at -x.</summary>
    public static readonly Matrix4x4 ToPicture = Matrix4x4.CreateScale(-1, 1, 1);

    /// <param name="place">The camera's place in the game's world; it looks along its z axis.</param>
    /// <param name="angle">Height of the picture in degrees.</param>
    public ViewPoint(in Matrix4x4 place, float angle, float aspect)
    {
        Eye = Vector3.Transform(place.Translation, ToPicture);
        Matrix4x4.Invert(place, out var toCamera);
        View = ToPicture * toCamera * Matrix4x4.CreateScale(1, 1, -1);
        Projection = Lens.Perspective(angle * MathF.PI / 180, aspect, Near, Far);
        Matrix4x4.Invert(View * Projection, out var back);
        WayOut = back;
    }

    public Vector3 Eye { get; }
    public Matrix4x4 View { get; }
    public Matrix4x4 Projection { get; }

    /// <summary>From a point of the picture (-1 to 1) back into the world.</summary>
    public Matrix4x4 WayOut { get; }

    /// <summary>The direction the picture's middle looks in.</summary>
    public Vector3 Forward => -new Vector3(View.M13, View.M23, View.M33);
}
