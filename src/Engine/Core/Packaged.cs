using System.Reflection;

namespace Ostrelle.Engine;

/// <summary>Marks a static function that builds a template; the path is its name in <see cref="Packaged"/>.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path => path;
}

/// <summary>Marks a static function that makes a scene's root objects.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SceneAttribute(string name) : Attribute
{
    public string Name => name;
}

/// <summary>What comes with the program: templates built by code, and text files.</summary>
public static class Packaged
{
    static readonly Dictionary<string, Func<SceneObject>> Templates = [];
    static readonly Dictionary<string, string?> Texts = [];
    static readonly List<(Operation Operation, Action Finish)> Waiting = [];

    public static IEnumerable<string> TemplatePaths => Templates.Keys;

    /// <summary>Where the files lie that come with the program.</summary>
    public static string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "assets");

    public static void Register(string path, Func<SceneObject> build) => Templates[path] = build;

    /// <summary>Registers every marked builder of an assembly.</summary>
    public static void RegisterAll(Assembly assembly)
    {
        var builders = assembly.GetTypes()
            .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly));
        foreach (var method in builders)
        {
            foreach (var template in method.GetCustomAttributes<TemplateAttribute>())
                Register(template.Path, method.CreateDelegate<Func<SceneObject>>());
            foreach (var scene in method.GetCustomAttributes<SceneAttribute>())
                Scenes.Register(scene.Name, method.CreateDelegate<Action>());
        }
    }

    public static bool Has(string path) => Templates.ContainsKey(path);

    /// <summary>A fresh copy of a template, or none when there is no such template.</summary>
    public static SceneObject? Copy(string path, SceneObject? parent = null)
    {
        if (!Templates.TryGetValue(path, out var build))
            return null;
        return Make(build, parent);
    }

    /// <summary>What is built sleeps until all of it stands, as templates do: for parts that follow the player's data.</summary>
    public static SceneObject Make(Func<SceneObject> build, SceneObject? parent = null)
    {
        SceneObject root;
        using (Builders.Build())
            root = build();
        if (parent is not null)
            root.SetParent(parent);
        else
            Builders.Finish(root);
        return root;
    }

    /// <summary>A copy of a template, a frame later.</summary>
    public static Request<SceneObject> CopyAsync(string path, SceneObject? parent = null)
    {
        var request = new Request<SceneObject>();
        Waiting.Add((request, Make));
        return request;

        void Make()
        {
            // who waits for it must not wait for ever
            if (!Guard.Run(path, path => request.Finish(Copy(path, parent))))
                request.Finish(null);
        }
    }

    /// <summary>A packaged text by path without ending, "Data/SourceText/En"; none when it is missing.</summary>
    public static string? Text(string path)
    {
        if (!Texts.TryGetValue(path, out var text))
        {
            var file = Path.Combine(Folder, path + ".json");
            Texts[path] = text = File.Exists(file) ? File.ReadAllText(file) : null;
        }
        return text;
    }

    /// <summary>Lets go of skins, models and songs that nobody has used for a while. Done a frame later.</summary>
    public static Operation ReleaseUnused()
    {
        var release = new Operation();
        Waiting.Add((release, Release));
        return release;

        void Release()
        {
            Models.KeepPrepared();
            Reserve.ReleaseAll();
            AudioClips.ReleaseUnused();
            release.Finish();
        }
    }

    internal static void Step()
    {
        var count = Waiting.Count;
        for (var i = 0; i < count; i++)
            Waiting[i].Finish();
        Waiting.RemoveRange(0, count);
    }
}
