namespace Ostrelle.Engine;

/// <summary>A named set of root objects that come and go together.</summary>
public sealed class Scene(string name)
{
    readonly List<SceneObject> roots = [];

    public string Name => name;
    public IReadOnlyList<SceneObject> Roots => roots;

    internal void Take(SceneObject root)
    {
        roots.Add(root);
        root.Scene = this;
    }

    internal void Drop(SceneObject root) => roots.Remove(root);
}
