using System.Globalization;
using System.Reflection;
using Ostrelle.Game;

namespace Ostrelle.Driver;

/// <summary>Reads a value of the running game by its path: "Player.coins" is the field of the one living Player.</summary>
static class GameValue
{
    const BindingFlags Any = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance | BindingFlags.FlattenHierarchy;

    public static object? Read(string path)
    {
        var steps = path.Split('.');
        var type = typeof(GameContent).Assembly.GetTypes().FirstOrDefault(type => type.Name == steps[0])
            ?? throw new StepFailed($"the game knows no '{steps[0]}'");
        object? value = null;
        for (var i = 1; i < steps.Length; i++)
        {
            var member = Member(type, steps[i]) ?? throw new StepFailed($"{type.Name} has no '{steps[i]}'");
            if (value is null && !IsStatic(member) && (value = Living(type)) is null)
                return null;
            value = Get(member, value);
            if (value is null)
                return null;
            type = value.GetType();
        }
        return value;
    }

    public static string Write(object? value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    public static bool Compare(object? value, string relation, string wanted)
    {
        var text = Write(value);
        var order = double.TryParse(text, CultureInfo.InvariantCulture, out var a) && double.TryParse(wanted, CultureInfo.InvariantCulture, out var b)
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

    static object? Living(Type type) => (Member(type, "Instance") ?? Member(type, "instance")) is { } accessor
        ? Get(accessor, null)
        : throw new StepFailed($"there is no single {type.Name}");

    static MemberInfo? Member(Type type, string name)
    {
        for (var level = type; level is not null; level = level.BaseType)
            if (level.GetMember(name, Any).FirstOrDefault(member => member is FieldInfo or PropertyInfo or MethodInfo) is { } member)
                return member;
        return null;
    }

    static bool IsStatic(MemberInfo member) => member switch
    {
        FieldInfo field => field.IsStatic,
        PropertyInfo property => property.GetMethod!.IsStatic,
        _ => ((MethodInfo)member).IsStatic,
    };

    static object? Get(MemberInfo member, object? owner) => member switch
    {
        FieldInfo field => field.GetValue(owner),
        PropertyInfo property => property.GetValue(owner),
        _ => ((MethodInfo)member).Invoke(owner, []),
    };
}
