/*
 * Reaches fields, properties and methods of the game by reflection, from a dotted path that begins
 * with a type's simple name. Read walks the path member by member, while Call and Set split off
 * the last step and find its owner from what stands before it. Living supplies the object when an
 * instance member is wanted and no owner is at hand. Unknown names and unsuitable arguments raise
 * StepFailed, but a null met on the way makes Read return null. Write and Compare turn a value
 * into text and test it.
 */
using System.Reflection;
using Ostrelle.Engine;
using Ostrelle.Game;

namespace Ostrelle.Driver;

/// <summary>Reads a value of the running game by its path: "Player.coins" is the field of the one living Player.</summary>
static class GameValue
{
    /// <summary>
    /// FlattenHierarchy brings in inherited public and protected statics, but no private members of
    /// base classes; for those Member climbs the base types itself.
    /// </summary>
    const BindingFlags Any = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance | BindingFlags.FlattenHierarchy;

    public static object? Read(string path)
    {
        var steps = path.Split('.');
        var type = TypeOf(steps[0]);
        object? value = null;
        for (var i = 1; i < steps.Length; i++)
        {
            var member = Member(type, steps[i]) ?? throw new StepFailed($"{type.Name} has no '{steps[i]}'");
            // Only the first step can come here without a value, since a later null has already
            // returned. For "Player.coins" the field isn't static, so Living finds the Player
            // first; a static member needs no object.
            if (value is null && !IsStatic(member) && (value = Living(type)) is null)
                return null;
            value = Get(member, value);
            if (value is null)
                return null;
            // Goes on with the type of the object itself rather than the declared one, so members
            // of a derived class can be the next step.
            type = value.GetType();
        }
        return value;
    }

    /// <summary>Calls a method by its path. Arguments are separated by blanks; "_" in one stands for a blank.</summary>
    public static void Call(string path, string arguments)
    {
        var given = arguments.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var dot = path.LastIndexOf('.');
        var typeName = path[..Math.Max(dot, 0)];
        // With "A.b.C" the owner is the value of "A.b"; with "A.C" there is only a type name, and
        // Living is asked later if the method isn't static.
        var owner = typeName.Contains('.') ? Read(typeName) : null;
        var type = owner?.GetType() ?? TypeOf(typeName);
        // Overloads are tried in the order reflection gives them, and the first whose parameters
        // accept the arguments is called.
        foreach (var method in type.GetMethods(Any).Where(method => method.Name == path[(dot + 1)..]))
            if (Arguments(method.GetParameters(), given) is { } values)
            {
                method.Invoke(method.IsStatic ? null : owner ?? Living(type) ?? throw new StepFailed($"no {type.Name} lives"), values);
                return;
            }
        throw new StepFailed($"'{path}' takes no such arguments");
    }

    /// <summary>Sets a field or property, to stage what would take long to play.</summary>
    public static void Set(string path, string text)
    {
        var dot = path.LastIndexOf('.');
        var ownerPath = path[..Math.Max(dot, 0)];
        var owner = ownerPath.Contains('.') ? Read(ownerPath) : null;
        var type = owner?.GetType() ?? TypeOf(ownerPath);
        owner ??= Living(type) ?? throw new StepFailed($"no {type.Name} lives");
        // A method, an unknown name and a property without a setter all end in the default case.
        switch (Member(type, path[(dot + 1)..]))
        {
            case FieldInfo field: field.SetValue(owner, Parse(text, field.FieldType)); break;
            case PropertyInfo { CanWrite: true } property: property.SetValue(owner, Parse(text, property.PropertyType)); break;
            default: throw new StepFailed($"'{path}' can't be set");
        }
    }

    /// <summary>
    /// Enum names match in any case and keep their underscores; only for other types does "_"
    /// become a blank.
    /// </summary>
    static object Parse(string text, Type type) =>
        type.IsEnum ? Enum.Parse(type, text, true) : Convert.ChangeType(text.Replace('_', ' '), type);

    /// <summary>
    /// Searches only the assembly of GameContent and ignores namespaces, so of two types with the
    /// same simple name the first one found is taken.
    /// </summary>
    static Type TypeOf(string name) => typeof(GameContent).Assembly.GetTypes().FirstOrDefault(type => type.Name == name)
        ?? throw new StepFailed($"the game knows no '{name}'");

    static object?[]? Arguments(ParameterInfo[] parameters, string[] given)
    {
        // Trailing parameters may be left out only if they are optional. With three parameters,
        // the last optional, two or three arguments fit, but one or four don't.
        if (given.Length > parameters.Length || parameters.Skip(given.Length).Any(parameter => !parameter.IsOptional))
            return null;
        var values = new object?[parameters.Length];
        for (var i = 0; i < parameters.Length; i++)
            try
            {
                var type = parameters[i].ParameterType;
                values[i] = i >= given.Length ? parameters[i].DefaultValue
                    : Parse(given[i], type);
            }
            catch (Exception exception) when (exception is FormatException or InvalidCastException or ArgumentException or OverflowException)
            {
                // A text that won't convert rules out this overload only; Call then tries the
                // next.
                return null;
            }
        return values;
    }

    public static string Write(object? value) => Convert.ToString(value) ?? "";

    public static bool Compare(object? value, string relation, string wanted)
    {
        var text = Write(value);
        // Compares as numbers when both sides read as numbers, so 10 is greater than 9; as text
        // "10" would come first. Otherwise case doesn't count.
        var order = double.TryParse(text, out var a) && double.TryParse(wanted, out var b)
            ? a.CompareTo(b)
            : string.CompareOrdinal(text.ToLowerInvariant(), wanted.ToLowerInvariant());
        return relation switch
        {
            "=" or "==" => order == 0,
            "!=" => order != 0,
            ">" => order > 0,
            "<" => order < 0,
            ">=" => order >= 0,
            "<=" => order <= 0,
            _ => throw new StepFailed($"'{relation}' compares nothing; use = != > < >= <="),
        };
    }

    /// <summary>
    /// A component without an Instance or instance member is looked up in the scenes and may be
    /// null when none is there. Other types must offer such an accessor, or the step fails.
    /// </summary>
    static object? Living(Type type) => typeof(Component).IsAssignableFrom(type) && Member(type, "Instance") is null && Member(type, "instance") is null
        ? Scenes.AllRoots().SelectMany(root => root.AllInChildren<Component>()).FirstOrDefault(type.IsInstanceOfType)
        : (Member(type, "Instance") ?? Member(type, "instance")) is { } accessor
        ? Get(accessor, null)
        : throw new StepFailed($"there is no single {type.Name}");

    static MemberInfo? Member(Type type, string name)
    {
        for (var level = type; level is not null; level = level.BaseType)
            if (level.GetMember(name, Any).FirstOrDefault(member => member is FieldInfo or PropertyInfo or MethodInfo) is { } member)
                return member;
        return null;
    }

    /// <summary>
    /// A property needs a getter here, as that is what tells whether it is static.
    /// </summary>
    static bool IsStatic(MemberInfo member) => member switch
    {
        FieldInfo field => field.IsStatic,
        PropertyInfo property => property.GetMethod!.IsStatic,
        _ => ((MethodInfo)member).IsStatic,
    };

    /// <summary>
    /// A method counts as a value too: it is called without arguments, which lets a parameterless
    /// getter method stand in a path.
    /// </summary>
    static object? Get(MemberInfo member, object? owner) => member switch
    {
        FieldInfo field => field.GetValue(owner),
        PropertyInfo property => property.GetValue(owner),
        _ => ((MethodInfo)member).Invoke(owner, []),
    };
}
