/*
 * Copies in two passes. CopyObject builds the new tree and notes in twins which copy stands for
 * which source object or component; then CopyFields takes the component pairs and translates their
 * fields through that table. It takes both passes because a field may point to something that is
 * copied later. The copy sleeps meanwhile, and is then woken through SetParent or handed to
 * Builders.Finish.
 */
using System.Collections;
using System.Reflection;

namespace Ostrelle.Engine;

/// <summary>
/// Copies a tree with its components. Fields and handlers that point into the source tree point into the copy afterwards;
/// everything else is shared. What a component made for itself when it was created belongs into its Created call, not into the copy.
/// </summary>
static class TreeCopy
{
    static readonly Dictionary<Type, FieldInfo[]> FieldsByType = [];
    static readonly HashSet<Type> Bookkeeping = [typeof(Component), typeof(object)];

    public static SceneObject Of(SceneObject source, SceneObject? parent)
    {
        var twins = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        SceneObject copy;
        using (Builders.Build())
        {
            copy = CopyObject(source, null, twins);
            foreach (var (from, to) in twins)
                if (from is Component component)
                    CopyFields(component, (Component)to, twins);
        }
        if (parent is not null)
            copy.SetParent(parent);
        else
            Builders.Finish(copy);
        return copy;
    }

    static SceneObject CopyObject(SceneObject source, SceneObject? parent, Dictionary<object, object> twins)
    {
        var copy = new SceneObject(source.Name, parent)
        {
            Tag = source.Tag,
            Layer = source.Layer,
            LocalPosition = source.LocalPosition,
            LocalRotation = source.LocalRotation,
            LocalScale = source.LocalScale,
        };
        copy.SetActive(source.ActiveSelf);
        twins[source] = copy;
        foreach (var component in source.Components)
        {
            // Needs a parameterless constructor, which runs for the twin before any field is
            // copied.
            var twin = (Component)Activator.CreateInstance(component.GetType())!;
            twins[component] = twin;
            // CopyFields leaves out the fields that Component itself declares, so this call is
            // where their values can come across.
            component.CopyTo(twin, copy);
            copy.Attach(twin);
        }
        foreach (var child in source.Children)
            CopyObject(child, copy, twins);
        return copy;
    }

    static void CopyFields(Component source, Component copy, Dictionary<object, object> twins)
    {
        foreach (var field in FieldsOf(source.GetType()))
            field.SetValue(copy, Translate(field.GetValue(source), twins));
    }

    /// <summary>
    /// Arrays are tested before lists because they are lists too. What is no list and has no twin,
    /// such as a dictionary, is shared with the source.
    /// </summary>
    static object? Translate(object? value, Dictionary<object, object> twins) => value switch
    {
        null or string => value,
        Delegate handler => Translate(handler, twins),
        Array array => Translate(array, twins),
        IList { IsFixedSize: false } list => Translate(list, twins),
        _ => twins.GetValueOrDefault(value, value),
    };

    static Array Translate(Array array, Dictionary<object, object> twins)
    {
        var copy = (Array)array.Clone();
        // Primitive elements can't point into the tree, so the clone is enough. Arrays of more
        // than one dimension keep the plain clone too.
        if (copy.Rank == 1 && !array.GetType().GetElementType()!.IsPrimitive)
            for (var i = 0; i < copy.Length; i++)
                copy.SetValue(Translate(copy.GetValue(i), twins), i);
        return copy;
    }

    static IList Translate(IList list, Dictionary<object, object> twins)
    {
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list)
            copy.Add(Translate(item, twins));
        return copy;
    }

    static Delegate? Translate(Delegate handler, Dictionary<object, object> twins)
    {
        // The array is a fresh one, so the source keeps its handlers. With two handlers, one on a
        // copied component and one on an outside object, only the first is bound to its twin. A
        // closure object has no twin and stays shared.
        var parts = handler.GetInvocationList();
        for (var i = 0; i < parts.Length; i++)
            if (parts[i].Target is { } target && twins.TryGetValue(target, out var twin))
                parts[i] = parts[i].Method.CreateDelegate(handler.GetType(), twin);
        return Delegate.Combine(parts);
    }

    static FieldInfo[] FieldsOf(Type type)
    {
        if (FieldsByType.TryGetValue(type, out var known))
            return known;
        var fields = new List<FieldInfo>();
        // Level by level, because reflection doesn't list a base type's private fields for a
        // derived type. Readonly fields are left out and keep what the twin's constructor gave
        // them.
        for (var level = type; level is not null && !Bookkeeping.Contains(level); level = level.BaseType)
            fields.AddRange(level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(field => !field.IsInitOnly));
        return FieldsByType[type] = [.. fields];
    }
}
