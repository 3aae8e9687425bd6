namespace Ostrelle.Engine;

/// <summary>Book-keeping over all living objects: components by type, and a mark that grows whenever the tree changes shape.</summary>
static class SceneTree
{
    static readonly Dictionary<Type, List<Component>> ByType = [];
    static readonly List<Component> None = [];

    /// <summary>Draw and input orders are rebuilt only when this has changed.</summary>
    public static int Version { get; private set; }

    public static void Changed() => Version++;

    public static void Register(Component component)
    {
        for (var type = component.GetType(); type is not null && type != typeof(object); type = type.BaseType)
        {
            if (!ByType.TryGetValue(type, out var list))
                ByType[type] = list = [];
            list.Add(component);
        }
    }

    public static void Forget(Component component)
    {
        for (var type = component.GetType(); type is not null && type != typeof(object); type = type.BaseType)
            ByType[type].Remove(component);
    }

    /// <summary>For reading only. A list and no interface, so that walking it allocates nothing.</summary>
    public static List<Component> AllOf(Type type) => ByType.TryGetValue(type, out var list) ? list : None;
}
