namespace Ostrelle.Engine;

/// <summary>The two ways to destroy, and copies of living trees.</summary>
public static class Objects
{
    static readonly List<SceneObject> Doomed = [];

    /// <summary>At the end of this frame; until then it still answers.</summary>
    public static void Destroy(SceneObject? thing)
    {
        if (thing is { IsDestroyed: false } && !Doomed.Contains(thing))
            Doomed.Add(thing);
    }

    /// <summary>Gone before this call returns. A routine step that is under way still finishes.</summary>
    public static void DestroyNow(SceneObject? thing) => thing?.End();

    /// <summary>Empties a holder at once.</summary>
    public static void ClearChild(SceneObject holder)
    {
        while (holder.Children.Count > 0)
            DestroyNow(holder.Child(0));
    }

    /// <summary>An independent copy of a tree under a parent: local place zero, scale one, the parent's layer.</summary>
    public static SceneObject AddCopy(SceneObject source, SceneObject parent)
    {
        var copy = TreeCopy.Of(source, parent);
        copy.LocalPosition = default;
        copy.LocalRotation = System.Numerics.Quaternion.Identity;
        copy.LocalScale = System.Numerics.Vector3.One;
        copy.SetLayerRecursively(parent.Layer);
        return copy;
    }

    /// <summary>An independent copy that keeps the source's own place.</summary>
    public static SceneObject Copy(SceneObject source, SceneObject? parent = null) => TreeCopy.Of(source, parent);

    internal static void Sweep()
    {
        for (var i = 0; i < Doomed.Count; i++)
            Doomed[i].End();
        Doomed.Clear();
    }
}
