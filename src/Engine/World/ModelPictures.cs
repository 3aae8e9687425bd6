using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Models drawn into textures, for the interface to show.</summary>
static class ModelPictures
{
    /// <summary>A list that opens fills up over a few frames instead of stopping the game.</summary>
    static int MostNewInAFrame => WorldView.IsLight ? 1 : 3;

    const int MostKept = 120;

    record struct Key(string Model, bool Silhouette, Color Tint, Vector3 Rotation, float Scale, int Width, int Height);

    static readonly Dictionary<Key, (Texture Picture, long Seen)> Kept = [];
    static ModelStage? stage;
    static long frame;
    static int made;
    static bool areMissing;

    static ModelStage Stage => stage ??= new();

    /// <summary>The last frame left pictures for the next ones.</summary>
    public static bool AreMissing => areMissing && frame == Moment.Number;

    /// <summary>For loading screens: the very first pictures take long, since the graphics driver has much to compile for them.</summary>
    public static void Rehearse(bool isSmooth)
    {
        var target = new RenderTarget(8, 8, isSmooth ? 4 : 0);
        Draw(target, new(Models.Sample), default, 1);
        target.Free();
    }

    /// <summary>False while the model is still being made. A screen that opens doesn't wait for it.</summary>
    public static bool IsReady(string name, float width, float height)
    {
        CountFrames();
        var (w, h) = Pixels(width, height);
        if (Models.IsReady(name, Math.Max(w, h)))
            return true;
        areMissing = true;
        return false;
    }

    /// <summary>The picture of a model at rest, or none in frames that have already made enough.</summary>
    public static Texture? Still(string name, ModelPose pose, Vector3 rotation, float scale, float width, float height)
    {
        CountFrames();
        var (w, h) = Pixels(width, height);
        var key = new Key(name, pose.Silhouette, pose.Tint, rotation, scale, w, h);
        if (Kept.TryGetValue(key, out var known))
        {
            Kept[key] = known with { Seen = frame };
            return known.Picture;
        }
        if (made++ >= MostNewInAFrame)
        {
            areMissing = true;
            return null;
        }
        if (Kept.Count >= MostKept)
            Drop();
        var target = new RenderTarget(w, h, samples: 4);
        Draw(target, pose, rotation, scale);
        target.Free(keepTexture: true);
        var picture = new Texture(target.Texture, w, h, bottomUp: true);
        Kept[key] = (picture, frame);
        return picture;
    }

    static void CountFrames()
    {
        if (frame != Moment.Number)
            (frame, made, areMissing) = (Moment.Number, 0, false);
    }

    static void Draw(RenderTarget target, ModelPose pose, Vector3 rotation, float scale, Quaternion? fitted = null)
    {
        using var state = new GlState();
        target.Begin();
        target.Clear();
        Stage.Draw(pose, Angles.ToRotation(rotation), target, Moment.Seconds, scale: scale, fitted: fitted);
        target.Resolve();
    }

    /// <summary>As many as the window shows for these virtual units.</summary>
    static (int Width, int Height) Pixels(float width, float height)
    {
        var density = Math.Clamp(new GlScreen().Height / (float)Screen.Height, 0.5f, 3);
        return (Math.Max(1, (int)MathF.Round(width * density)), Math.Max(1, (int)MathF.Round(height * density)));
    }

    /// <summary>The older half goes.</summary>
    static void Drop()
    {
        foreach (var (key, old) in Kept.OrderBy(entry => entry.Value.Seen).Take(MostKept / 2).Where(entry => entry.Value.Seen < frame).ToArray())
        {
            GlTexture.Free(old.Picture.Id);
            Kept.Remove(key);
        }
    }

    /// <summary>A model that moves, drawn anew for each frame into a texture of its own.</summary>
    public sealed class Live(bool isSmooth)
    {
        RenderTarget? target;
        Texture? picture;

        public Texture Draw(ModelPose pose, Vector3 rotation, float scale, float width, float height, Quaternion? fitted)
        {
            var (w, h) = Pixels(width, height);
            if (target is null || picture is null || picture.Width != w || picture.Height != h)
            {
                target?.Free();
                target = new(w, h, samples: isSmooth ? 4 : 0);
                picture = new(target.Texture, w, h, bottomUp: true);
            }
            ModelPictures.Draw(target, pose, rotation, scale, fitted);
            return picture;
        }

        public void Free()
        {
            if (target is null)
                return;
            target.Free(keepTexture: true);
            Afterimage.FreeWhenUnseen(target.Texture);
        }
    }
}
