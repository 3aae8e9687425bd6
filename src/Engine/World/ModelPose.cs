using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>How one showing of a model differs from the model itself: turned parts, a bent spine, a tint, the unknown look.</summary>
public sealed class ModelPose(Model model)
{
    readonly Matrix4x4[] turns = [.. model.Parts.Select(_ => Matrix4x4.Identity)];
    readonly Matrix4x4[] places = [.. model.Parts.Select(_ => Matrix4x4.Identity)];
    bool isTurned;

    public Model Model { get; } = model;

    public Spine? Spine { get; set; }

    /// <summary>The dark blue shape of a thing that the player has not seen yet.</summary>
    public bool Silhouette { get; set; }

    public Color Tint { get; set; } = Color.White;

    /// <summary>Moves, turns and scales a part about its pivot. Its children follow.</summary>
    public void Turn(string part, Quaternion rotation, Vector3 move = default, float scale = 1)
    {
        isTurned = true;
        for (var i = 0; i < turns.Length; i++)
            if (Model.Parts[i].Name == part)
                turns[i] = Matrix4x4.CreateTranslation(-Model.Parts[i].Pivot) * Matrix4x4.CreateScale(scale)
                    * Matrix4x4.CreateFromQuaternion(rotation) * Matrix4x4.CreateTranslation(Model.Parts[i].Pivot + move);
    }

    /// <summary>For each part the matrix into the model's space.</summary>
    internal ReadOnlySpan<Matrix4x4> Places()
    {
        for (var i = 0; i < turns.Length; i++)
            places[i] = Model.Parents[i] is var parent and >= 0 ? turns[i] * places[parent] : turns[i];
        if (isTurned)
            Moment.Show(this, places.AsSpan());
        return places;
    }
}
