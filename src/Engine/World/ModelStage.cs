using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Shows a model by itself, fitted and centred in a picture, in the studio's light.</summary>
sealed unsafe class ModelStage
{
    const float Angle = 0.35f;

    readonly ModelPainter painter = new();

    /// <summary>Draws over what the target, which is bound, holds. The margin is a share of the picture.</summary>
    public void Draw(ModelPose pose, Quaternion rotation, RenderTarget target, float seconds, float margin = 0.04f, float scale = 1)
    {
        var aspect = target.Width / (float)target.Height;
        painter.Pixels = Math.Max(target.Width, target.Height);
        var distance = Distance(pose.Model.Bounds.Size, rotation, aspect) * (1 + 2 * margin) / scale;
        Frame(distance, aspect, seconds).Upload();
        var place = Matrix4x4.CreateTranslation(-pose.Model.Bounds.Center) * Matrix4x4.CreateFromQuaternion(rotation) * Matrix4x4.CreateScale(1, 1, -1);
        painter.Draw(pose, place, seeThrough: false);
        Gl.DepthMask(0);
        painter.Draw(pose, place, seeThrough: true);
        Gl.DepthMask(1);
    }

    static FrameValues Frame(float distance, float aspect, float seconds)
    {
        var light = Light.Studio;
        return new()
        {
            ViewProjection = Matrix4x4.CreateTranslation(0, 0, -distance) * Lens.Perspective(Angle, aspect, distance * 0.05f, distance * 4),
            Eye = new(0, 0, distance, seconds),
            SkyLight = new(light.Sky, 0),
            GroundLight = new(light.Ground, 0),
            SunLight = new(light.Sun, 0),
            LightFrom = new(Vector3.Normalize(light.From), 0),
        };
    }

    /// <summary>How far away the turned box just fits.</summary>
    static float Distance(Vector3 size, Quaternion rotation, float aspect)
    {
        var reach = Vector3.Zero;
        foreach (var axis in (Vector3[])[Vector3.UnitX * size.X, Vector3.UnitY * size.Y, Vector3.UnitZ * size.Z])
            reach += Vector3.Abs(Vector3.Transform(axis, rotation));
        reach /= 2;
        return MathF.Max(reach.Y, reach.X / aspect) / MathF.Tan(Angle / 2) + reach.Z * 0.6f + 0.001f;
    }
}
