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

    internal void Touch(TouchedParts parts, in Matrix4x4 place, Spine? spine)
    {
        var places = Places();
        Span<Vector3> corners = stackalloc Vector3[8];
        for (var i = 0; i < places.Length; i++)
            foreach (var slice in Model.Parts[i].Slices)
            {
                for (var corner = 0; corner < corners.Length; corner++)
                {
                    var at = slice.Corner(corner);
                    if (spine is not null && Model.Parts[i].Bends)
                        at = spine.At(at);
                    corners[corner] = Vector3.Transform(at, places[i] * place);
                }
                parts.Add(corners);
            }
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
