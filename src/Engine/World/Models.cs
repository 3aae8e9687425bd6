using System.Collections;
using System.Numerics;
using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>Models by name. A maker runs on first use (or when a loading screen asks early) and its result is kept for as long as it is used.</summary>
public static class Models
{
    static readonly Dictionary<string, Func<Model>> Makers = [];
    static readonly Reserve<string, Lazy<Model>> Made = new(static name => new(Makers[name]), static _ => { });
    static string[] prepared = [];

    /// <summary>What pictures wait for, each in its size.</summary>
    static readonly Dictionary<(string Name, int Pixels), IEnumerator> Coming = [];

    public static IEnumerable<string> Names => Makers.Keys;

    public static void Register(string name, Func<Model> make) => Makers[name] = make;

    public static bool Has(string name) => Makers.ContainsKey(Plain(name));

    /// <summary>The model of that name, or a loud placeholder and one line in the log.</summary>
    public static Model Get(string name)
    {
        if (!Has(name))
        {
            Log.Warning($"no model is called '{name}'");
            Makers[Plain(name)] = Placeholder;
        }
        return Made.Of(Plain(name)).Value;
    }

    /// <summary>
    /// For loading screens: builds all models that a scene will show and paints their skins on other threads, while the
    /// routine goes on. They are kept until the next scene prepares its own.
    /// </summary>
    public static IEnumerator PrepareScene(IEnumerable<string> names)
    {
        prepared = [.. names];
        return Prepare(prepared);
    }

    /// <summary>The same for something that is soon to be seen in the present scene.</summary>
    public static IEnumerator Prepare(params string[] names) => Prepare(names, int.MaxValue);

    static IEnumerator Prepare(string[] names, int pixels)
    {
        if (!Raylib.IsWindowReady())
            yield break;
        foreach (var name in names.Where(Has))
        {
            var model = Made.Of(Plain(name));
            if (!model.IsValueCreated)
                for (var building = Task.Run(() => model.Value); !building.IsCompleted;)
                    yield return null;
            foreach (var material in Get(name).Parts.Select(part => part.Material).Distinct())
                foreach (var step in Skins.Prepare(material, pixels))
                    yield return step;
        }
    }

    /// <summary>Whether a picture of so many pixels can be drawn at once. If not, other threads work on it: ask again for the next frame.</summary>
    internal static bool IsReady(string name, int pixels)
    {
        if (!Coming.Remove((name, pixels), out var work))
            work = Prepare([name], pixels);
        if (!work.MoveNext())
            return true;
        Coming[(name, pixels)] = work;
        return false;
    }

    /// <summary>Saves what the scene may still need from the next release.</summary>
    internal static void KeepPrepared()
    {
        Coming.Clear();
        foreach (var name in prepared.Where(Has))
            foreach (var part in Made.Of(Plain(name)) is { IsValueCreated: true } model ? model.Value.Parts : [])
            {
                Skins.Keep(part.Material);
                MeshBuffer.Keep(part.Mesh);
            }
    }

    /// <summary>Some records name a model by its whole path.</summary>
    static string Plain(string name) => name[(name.LastIndexOf('/') + 1)..];

    /// <summary>Has a part with a skin and one without.</summary>
    internal static Model Sample => new(Placeholder().Parts[0], new("skinned", Placeholder().Parts[0].Mesh, new() { Skin = static (_, _) => { } }));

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
