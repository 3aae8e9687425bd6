using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Shows a model by itself, fitted and centred in a picture, in the studio's light.</summary>
sealed unsafe class ModelStage
{
    const float Angle = 0.35f;

    readonly ModelPainter painter = new();

    /// <summary>Draws over what the target, which is bound, holds. The margin is a share of the picture.</summary>
    /// <param name="fitted">Turned like this it fills the picture; without one as it is.</param>
    public void Draw(ModelPose pose, Quaternion rotation, RenderTarget target, float seconds, float margin = 0.04f, float scale = 1, Quaternion? fitted = null)
    {
        var aspect = target.Width / (float)target.Height;
        painter.Pixels = Math.Max(target.Width, target.Height);
        Frame(Eye(pose.Model.Bounds.Size / 2, fitted ?? rotation, aspect) * new Vector3(1, 1, (1 + 2 * margin) / scale), aspect, seconds).Upload();
        var place = Matrix4x4.CreateTranslation(-pose.Model.Bounds.Center) * Matrix4x4.CreateFromQuaternion(rotation) * Matrix4x4.CreateScale(1, 1, -1);
        painter.Draw(pose, place, seeThrough: false);
        Gl.DepthMask(0);
        painter.Draw(pose, place, seeThrough: true);
        Gl.DepthMask(1);
    }

    static FrameValues Frame(Vector3 eye, float aspect, float seconds)
    {
        var light = Light.Studio;
        return new()
        {
            ViewProjection = Matrix4x4.CreateTranslation(-eye) * Lens.Perspective(Angle, aspect, eye.Z * 0.05f, eye.Z * 4),
            Eye = new(eye, seconds),
            SkyLight = new(light.Sky, 0),
            GroundLight = new(light.Ground, 0),
            SunLight = new(light.Sun, 0),
            LightFrom = new(Vector3.Normalize(light.From), 0),
        };
    }

    /// <summary>From where the turned box just fills the picture. What comes towards the viewer needs more room.</summary>
    static Vector3 Eye(Vector3 reach, Quaternion rotation, float aspect)
    {
        var slope = new Vector2(aspect, 1) * MathF.Tan(Angle / 2);
        var (right, left) = (Vector2.Zero, Vector2.Zero);
        for (var corner = 0; corner < 8; corner++)
        {
            var sides = new Vector3(corner & 1, corner >> 1 & 1, corner >> 2) * 2 - Vector3.One;
            var at = Vector3.Transform(reach * sides, rotation);
            // pictures look along the other z
            var (place, near) = (new Vector2(at.X, at.Y), -at.Z * slope);
            (right, left) = (Vector2.Max(right, near + place), Vector2.Max(left, near - place));
        }
        var distance = (right + left) / 2 / slope;
        return new((right - left) / 2, MathF.Max(distance.X, distance.Y) + 0.001f);
    }
}
