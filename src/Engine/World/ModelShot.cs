using System.Numerics;
using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>Takes a picture of a model, to look at while it is being made. Needs a window.</summary>
public static class ModelShot
{
    static ModelStage? stage;

    /// <summary>Writes a PNG with a clear background. Angles in degrees: yaw turns the model's right side away, pitch shows its top.</summary>
    public static void Save(ModelPose pose, string file, int width = 800, int height = 600, float yaw = 0, float pitch = 0)
    {
        using var picture = Take(pose, width, height, yaw, pitch);
        Write(picture, file);
    }

    /// <summary>The same as a picture in memory.</summary>
    public static SKBitmap Take(ModelPose pose, int width, int height, float yaw = 0, float pitch = 0)
    {
        using var state = new GlState();
        var target = new RenderTarget(width, height, samples: 4);
        target.Begin();
        target.Clear();
        var rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -pitch * MathF.PI / 180)
            * Quaternion.CreateFromAxisAngle(Vector3.UnitY, -yaw * MathF.PI / 180);
        (stage ??= new()).Draw(pose, rotation, target, seconds: 0);
        target.Resolve();
        var picture = target.ToBitmap();
        target.Free();
        return picture;
    }

    static void Write(SKBitmap picture, string file)
    {
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        File.WriteAllBytes(file, data.ToArray());
    }
}
