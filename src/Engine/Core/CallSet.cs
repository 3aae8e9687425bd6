/*
 * Finds by reflection, once per component type, which per-frame calls are overridden, so that
 * FrameCalls lists a component only where it has something to run.
 */
namespace Ostrelle.Engine;

/// <summary>Which per-frame calls a component type overrides.</summary>
sealed record CallSet(bool Update, bool LateUpdate, bool FixedUpdate)
{
    static readonly Dictionary<Type, CallSet> Known = [];

    public static CallSet Of(Type type)
    {
        if (!Known.TryGetValue(type, out var calls))
            Known[type] = calls = new(Overrides(type, nameof(Component.Update)), Overrides(type, nameof(Component.LateUpdate)),
                Overrides(type, nameof(Component.FixedUpdate)));
        return calls;
    }

    /// <summary>
    /// An override inherited from a class in between counts too.
    /// </summary>
    static bool Overrides(Type type, string name) => type.GetMethod(name, Type.EmptyTypes)!.DeclaringType != typeof(Component);
}
