using System.Numerics;

namespace Ostrelle.Engine;

static class Lens
{
    /// <summary>From picture space (x right, y up, towards -z) to the range that OpenGL wants. The angle is the picture's height.</summary>
    public static Matrix4x4 Perspective(float angle, float aspect, float near, float far)
    {
        var height = 1 / MathF.Tan(angle / 2);
        return new(
            height / aspect, 0, 0, 0,
            0, height, 0, 0,
            0, 0, (near + far) / (near - far), -1,
            0, 0, 2 * near * far / (near - far), 0);
    }
}
