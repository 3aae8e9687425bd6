using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// A 3D model in a rectangle of the interface, fitted and centred. A still model is drawn once and kept, so lists of them
/// scroll like lists of sprites; one that moves is drawn anew in every frame.
/// </summary>
public sealed class ModelView : Widget
{
    const float FadeTime = 0.2f;

    ModelPose? pose;
    ModelPictures.Live? live;
    string name = "";

    /// <summary>Since when the model is missed, and since when it is seen.</summary>
    double? missed, appeared;

    /// <summary>The name in <see cref="Models"/>; an empty one shows nothing.</summary>
    public string Model
    {
        get => name;
        set
        {
            if (name != value)
                missed = appeared = null;
            name = value;
            pose = null;
        }
    }

    /// <summary>Degrees, as the tables have them. At 0 the viewer looks along z, with x to the right.</summary>
    public Vector3 Rotation { get; set; }

    /// <summary>1 fits the rectangle.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>The dark shape of a thing not seen yet.</summary>
    public bool Silhouette { get; set; }

    /// <summary>It moves by itself: fish swim, glowing skins pulse. Costs a drawing in each frame.</summary>
    public bool IsAlive { get; set; }

    /// <summary>Smooth edges on any machine, for what a whole screen is about.</summary>
    public bool IsFine { get; set; }

    /// <summary>Fitted as it is seen from the side, a living model stays as large as it is while it turns.</summary>
    public bool KeepsSize { get; set; }

    /// <summary>For turning single parts. A pose that changes needs <see cref="IsAlive"/>.</summary>
    public ModelPose Pose => pose ??= new(Models.Get(name));

    public override void Created() => (pose, live) = (null, null);

    public override void OnDestroyed() => live?.Free();

    public override void Draw(IPainter2D painter)
    {
        if (name.Length == 0 || Width <= 0 || Height <= 0)
            return;
        if (FindPicture() is not { } picture)
        {
            missed ??= GameTime.Now;
            return;
        }
        // who comes later than the screen fades in
        appeared ??= missed < GameTime.Now ? GameTime.Now : double.NegativeInfinity;
        var share = MathF.Min((float)(GameTime.Now - appeared.Value) / FadeTime, 1);
        painter.Picture(picture, DrawPlace, Width, Height, DrawColor * Color.White.WithAlpha(share));
    }

    /// <summary>None while it is still being made.</summary>
    Texture? FindPicture()
    {
        if (pose is null && !ModelPictures.IsReady(name, Width, Height))
            return null;
        Pose.Silhouette = Silhouette;
        return IsAlive ? DrawLive() : ModelPictures.Still(name, Pose, Rotation, Scale, Width, Height);
    }

    Texture DrawLive() =>
        (live ??= new(IsFine || !WorldView.IsLight)).Draw(Pose, Moment.Show(this, Rotation), Scale, Width, Height, KeepsSize ? Quaternion.Identity : null);
}
