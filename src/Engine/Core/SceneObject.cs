/*
 * Links objects into a tree and caches for each its world matrix and whether it is shown. Moving a
 * node marks the matrices below it stale, and World computes them again when asked. Changes of
 * parent, sleep or ActiveSelf go through RefreshActivity, which first updates the flags of the
 * branch and only then calls the components. End hides a branch this way before it ends the
 * components. Changes of shape also raise SceneTree's version.
 */
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// A node of the one tree that holds the 3D world and the interface alike: a name, a place, children and components.
/// While a builder puts a tree together it sleeps: none of its components is called before the whole tree stands.
/// </summary>
public sealed class SceneObject : IMortal
{
    readonly List<SceneObject> children = [];
    readonly List<Component> components = [];

    Vector3 position;
    Quaternion rotation = Quaternion.Identity;
    Vector3 scale = Vector3.One;
    Matrix4x4 world;
    /// <summary>
    /// While the object hangs in the tree, true here means true for its ancestors too, because
    /// World asks the parent's World first. MarkMoved relies on that.
    /// </summary>
    bool worldIsCurrent;
    /// <summary>
    /// Set on a root only. Everything below stays hidden through the root's ActiveInHierarchy.
    /// </summary>
    bool asleep;

    public SceneObject(string name, SceneObject? parent = null)
    {
        Name = name;
        Parent = parent;
        if (parent is null)
        {
            asleep = Builders.IsBuilding;
            Scene = Scenes.HomeOfNew(this);
        }
        else
        {
            parent.children.Add(this);
            Layer = parent.Layer;
        }
        ActiveInHierarchy = IsActiveNow();
        SceneTree.Changed();
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";
    public int Layer { get; set; }
    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => children;
    public IReadOnlyList<Component> Components => components;
    public bool ActiveSelf { get; private set; } = true;

    /// <summary>Shown: it and everything above it is active.</summary>
    public bool ActiveInHierarchy { get; private set; }
    public bool IsDestroyed { get; private set; }

    /// <summary>The scene it ends with. What survives all scenes has one without a name.</summary>
    public Scene? Scene { get => Parent is null ? field : Root.Scene; internal set; }
    public SceneObject Root => Parent?.Root ?? this;

    public Widget? Widget { get; private set; }
    internal Panel? Panel { get; private set; }

    // ---- place

    public Vector3 LocalPosition { get => position; set { position = value; MarkMoved(); } }
    public Quaternion LocalRotation { get => rotation; set { rotation = value; MarkMoved(); } }
    public Vector3 LocalScale { get => scale; set { scale = value; MarkMoved(); } }

    /// <summary>Degrees, turned about z, then x, then y.</summary>
    public Vector3 LocalAngles { get => Angles.Of(rotation); set => LocalRotation = Angles.ToRotation(value); }

    public Matrix4x4 World
    {
        get
        {
            if (!worldIsCurrent)
            {
                var local = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(rotation);
                local.Translation = position;
                // Vectors are rows, so the local step comes first: with scale 2, position x 10 and
                // an unturned, unscaled parent at x 100, the local point x 1 goes to 2, 12 and
                // then 112.
                world = Parent is null ? local : local * Parent.World;
                worldIsCurrent = true;
            }
            return world;
        }
    }

    public Vector3 Position
    {
        get => World.Translation;
        // Without an inverse, as under a parent scaled to 0, the value is taken as the local
        // position.
        set => LocalPosition = Parent is null || !Matrix4x4.Invert(Parent.World, out var back) ? value : Vector3.Transform(value, back);
    }

    public Quaternion Rotation
    {
        get => Parent is null ? rotation : Parent.Rotation * rotation;
        set => LocalRotation = Parent is null ? value : Quaternion.Inverse(Parent.Rotation) * value;
    }

    /// <summary>Turns it so that its z axis looks at a point of the world.</summary>
    public void LookAt(Vector3 target) => Rotation = Angles.Looking(target - Position);

    // ---- components and children

    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Attach(component);
        return component;
    }

    /// <summary>The first component of that type, or none.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T wanted)
                return wanted;
        return null;
    }

    public T? GetInChildren<T>(bool includeHidden = false) where T : class
    {
        if (Get<T>() is { } own)
            return own;
        foreach (var child in children)
            if ((includeHidden || child.ActiveSelf) && child.GetInChildren<T>(includeHidden) is { } found)
                return found;
        return null;
    }

    /// <summary>
    /// Runs lazily, so changing these components or children during the walk makes the enumerator
    /// throw. Copy the result first if the loop alters the tree.
    /// </summary>
    public IEnumerable<T> AllInChildren<T>(bool includeHidden = false) where T : class
    {
        foreach (var component in components)
            if (component is T wanted)
                yield return wanted;
        foreach (var child in children)
            if (includeHidden || child.ActiveSelf)
                foreach (var found in child.AllInChildren<T>(includeHidden))
                    yield return found;
    }

    public T? GetInParents<T>() where T : class => Get<T>() ?? Parent?.GetInParents<T>();

    public SceneObject Child(int index) => children[index];

    /// <summary>By path from here, "Anchor_Bottom/Btn_grp"; hidden ones too.</summary>
    public SceneObject? Find(string path)
    {
        // "A/B/C" is cut at 1: a child named A is asked for "B/C". If two children are called A
        // and the first has no such path, the second is tried.
        var cut = path.IndexOf('/');
        var name = cut < 0 ? path : path[..cut];
        foreach (var child in children)
            if (child.Name == name && (cut < 0 ? child : child.Find(path[(cut + 1)..])) is { } found)
                return found;
        return null;
    }

    /// <summary>The first one of that name anywhere below, hidden ones too.</summary>
    public SceneObject? FindDeep(string name)
    {
        foreach (var child in children)
            if ((child.Name == name ? child : child.FindDeep(name)) is { } found)
                return found;
        return null;
    }

    /// <summary>Hangs it under another parent (none: a root). Its place in the world stays unless <paramref name="keepWorldPlace"/> is off.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlace = false)
    {
        if (parent == Parent)
            return;
        // Both are read under the old parent. A child that becomes a root passes its old root's
        // scene on to Adopt.
        var place = World;
        var scene = Scene;
        if (Parent is null)
            Scene?.Drop(this);
        Parent?.children.Remove(this);
        Parent = parent;
        if (parent is null)
            Scenes.Adopt(this, scene);
        else
        {
            Scene = null;
            // A child doesn't sleep by itself; under a sleeping root it still stays hidden until
            // that root wakes.
            asleep = false;
            parent.children.Add(this);
        }
        // World place is local times parent, so local is place times the parent's inverse: at x 10
        // under an unturned, unscaled parent at x 4 it becomes 6. If the inverse or the split into
        // scale, rotation and position fails, the old local values stay.
        if (keepWorldPlace && Matrix4x4.Invert(parent?.World ?? Matrix4x4.Identity, out var back) &&
            Matrix4x4.Decompose(place * back, out var newScale, out var newRotation, out var newPosition))
            (scale, rotation, position) = (newScale, newRotation, newPosition);
        MarkMoved();
        SceneTree.Changed();
        RefreshActivity();
    }

    /// <summary>Its place among its siblings, from 0.</summary>
    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null)
                return;
            Parent.children.Remove(this);
            // The range is taken after the removal: with 3 children, 5 becomes 2, the last place.
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
            SceneTree.Changed();
        }
    }

    public void SetActive(bool on)
    {
        if (ActiveSelf == on || IsDestroyed)
            return;
        ActiveSelf = on;
        RefreshActivity();
    }

    public void SetLayerRecursively(int layer)
    {
        Layer = layer;
        foreach (var child in children)
            child.SetLayerRecursively(layer);
    }

    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";

    // ---- life, driven by the builders and by Objects

    internal void Attach(Component component)
    {
        component.Object = this;
        components.Add(component);
        Widget ??= component as Widget;
        Panel ??= component as Panel;
        SceneTree.Changed();
        if (ActiveInHierarchy)
            component.Settle();
    }

    internal void Wake()
    {
        asleep = false;
        RefreshActivity();
    }

    internal void End()
    {
        if (IsDestroyed)
            return;
        ActiveSelf = false;
        RefreshActivity();
        EndTree();
        Scene?.Drop(this);
        Parent?.children.Remove(this);
        SceneTree.Changed();
    }

    void EndTree()
    {
        // Set before the calls below, so an End or SetActive made from them on this object does
        // nothing.
        IsDestroyed = true;
        // Children end before their parent's own components. The copies let code called from here
        // change the lists.
        foreach (var child in children.ToArray())
            child.EndTree();
        foreach (var component in components.ToArray())
            component.End();
        Tweens.Stop(this);
    }

    /// <summary>
    /// Reads the parent's stored flag, so parents must be brought up to date before their children.
    /// </summary>
    bool IsActiveNow() => !asleep && ActiveSelf && (Parent?.ActiveInHierarchy ?? true);

    /// <summary>Tells every component below whose shown state changed: all are created before the first is enabled.</summary>
    void RefreshActivity()
    {
        if (ActiveInHierarchy == IsActiveNow())
            return;
        SceneTree.Changed();
        // Collected first and called later, so the whole branch has its new flags before any
        // component code runs, and that code may change the tree without disturbing the walk.
        var changed = new List<Component>();
        CollectChanges(changed);
        if (ActiveInHierarchy)
            foreach (var component in changed)
                component.Create();
        foreach (var component in changed)
            component.Settle();
    }

    void CollectChanges(List<Component> changed)
    {
        var now = IsActiveNow();
        // An unchanged node ends the descent: a child switched off itself stays hidden when its
        // parent is shown, and so does everything below it.
        if (now == ActiveInHierarchy)
            return;
        ActiveInHierarchy = now;
        changed.AddRange(components);
        foreach (var child in children)
            child.CollectChanges(changed);
    }

    void MarkMoved()
    {
        // Already stale means everything below is stale too, so moving a node many times between
        // reads of World costs one walk.
        if (!worldIsCurrent)
            return;
        worldIsCurrent = false;
        foreach (var child in children)
            child.MarkMoved();
    }
}
