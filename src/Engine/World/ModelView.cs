using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// A 3D model in a rectangle of the interface, fitted and centred. A still model is drawn once and kept, so lists of them
/// scroll like lists of sprites; one that moves is drawn anew in every frame.
/// </summary>
public sealed class ModelView : Widget
{
    ModelPose? pose;
    ModelPictures.Live? live;
    string name = "";

    /// <summary>The name in <see cref="Models"/>; an empty one shows nothing.</summary>
    public string Model
    {
        get => name;
        set
        {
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

    /// <summary>Smooth edges on any machine, for the one model that a whole screen is about.</summary>
    public bool IsFine { get; set; }

    /// <summary>Degrees a second around the upright axis.</summary>
    public float Spin { get; set; }

    /// <summary>For turning single parts. A pose that changes needs <see cref="IsAlive"/>.</summary>
    public ModelPose Pose => pose ??= new(Models.Get(name));

    public override void Created() => (pose, live) = (null, null);

    public override void OnDestroyed() => live?.Free();

    public override void Update()
    {
        if (Spin != 0)
            Rotation += new Vector3(0, Spin * GameTime.Delta, 0);
    }

    public override void Draw(IPainter2D painter)
    {
        if (name.Length == 0 || Width <= 0 || Height <= 0 || pose is null && !ModelPictures.IsReady(name, Width, Height))
            return;
        Pose.Silhouette = Silhouette;
        var moves = IsAlive || Spin != 0;
        if ((moves ? DrawLive() : ModelPictures.Still(name, Pose, Rotation, Scale, Width, Height)) is { } picture)
            painter.Picture(picture, DrawPlace, Width, Height, DrawColor);
    }

    Texture DrawLive() => (live ??= new(IsFine || !WorldView.IsLight)).Draw(Pose, Moment.Show(this, Rotation), Scale, Width, Height);
}
