using System.Collections;
using System.Numerics;
using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>Models by name. A maker runs on first use (or when a loading screen asks early) and its result is kept.</summary>
public static class Models
{
    static readonly Dictionary<string, Lazy<Model>> Known = [];
    static readonly List<(string Prefix, Func<string, Model?> Make)> Families = [];

    public static IEnumerable<string> Names => Known.Keys;

    public static void Register(string name, Func<Model> make) => Known[name] = new(make);

    /// <summary>For models whose name carries parameters: the maker gets what follows the prefix, and gives none for what it can't read.</summary>
    public static void RegisterFamily(string prefix, Func<string, Model?> make) => Families.Add((prefix, make));

    public static bool Has(string name) => TryFind(name) is not null;

    /// <summary>The model of that name, or a loud placeholder and one line in the log.</summary>
    public static Model Get(string name)
    {
        if (TryFind(name) is { } model)
            return model;
        Log.Warning($"no model is called '{name}'");
        var placeholder = Placeholder();
        Known[name] = new(placeholder);
        return placeholder;
    }

    /// <summary>For loading screens: builds models and paints their skins on other threads, while the routine goes on.</summary>
    public static IEnumerator Prepare(IEnumerable<string> names)
    {
        if (!Raylib.IsWindowReady())
            yield break;
        foreach (var name in names)
        {
            if (Known.TryGetValue(name, out var known))
                for (var building = Task.Run(() => known.Value); !building.IsCompleted;)
                    yield return null;
            foreach (var material in Get(name).Parts.Select(part => part.Material).Distinct())
                foreach (var step in Skins.Prepare(material))
                    yield return step;
        }
    }

    static Model? TryFind(string name)
    {
        if (Known.TryGetValue(name, out var known))
            return known.Value;
        foreach (var (prefix, make) in Families)
            if (name.StartsWith(prefix, StringComparison.Ordinal) && make(name[prefix.Length..]) is { } made)
            {
                Known[name] = new(made);
                return made;
            }
        return null;
    }

    static Model Placeholder()
    {
        var mesh = new MeshData();
        foreach (var axis in (Vector3[])[Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ])
            foreach (var side in (float[])[-0.5f, 0.5f])
                AddSide(mesh, axis * side);
        return new(mesh);
    }

    static void AddSide(MeshData mesh, Vector3 middle)
    {
        var across = new Vector3(middle.Y, middle.Z, middle.X);
        var up = new Vector3(middle.Z, middle.X, middle.Y);
        var first = mesh.Vertices.Count;
        foreach (var (u, v) in ((int, int)[])[(-1, -1), (1, -1), (1, 1), (-1, 1)])
            mesh.Vertices.Add(new(middle + across * u + up * v, middle * 2, new(255, 0, 200), Glow: 0.5f));
        mesh.Triangle(first, first + 1, first + 2);
        mesh.Triangle(first, first + 2, first + 3);
    }
}
