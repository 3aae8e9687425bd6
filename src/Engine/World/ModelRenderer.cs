namespace Ostrelle.Engine;

/// <summary>Shows a model at its object's place in the world.</summary>
public sealed class ModelRenderer : WorldThing
{
    ModelPose? pose;
    string name = "";

    /// <summary>The name in <see cref="Models"/>. A new name starts with a fresh pose.</summary>
    public string Model
    {
        get => name;
        set
        {
            name = value;
            pose = null;
        }
    }

    public bool Silhouette { get; set; }
    public Color Tint { get; set; } = Color.White;
    public Spine? Spine { get; set; }

    /// <summary>For turning single parts.</summary>
    public ModelPose Pose => pose is { } known && known.Model == Models.Get(name) ? known : pose = new(Models.Get(name));

    /// <summary>A copied object must not move the parts of the one it was copied from.</summary>
    public override void Created() => pose = null;

    internal override void Draw(in WorldRound round)
    {
        if (name.Length == 0 || Tint.A == 0)
            return;
        var shown = Pose;
        shown.Silhouette = Silhouette;
        shown.Tint = Tint;
        shown.Spine = Spine;
        round.Painter.Draw(shown, Moment.PlaceOf(Object) * ViewPoint.ToPicture, round.SeeThrough);
    }

    internal override void Touch(TouchedParts parts)
    {
        if (name.Length > 0 && Tint.A > 0)
            Pose.Touch(parts, Moment.PlaceOf(Object), Spine);
    }

    internal override bool HasSoftEdges => name.Length == 0 || Pose.Model.HasSoftEdges;
}
