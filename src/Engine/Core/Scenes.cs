/*
 * Queues scene changes and carries them out in Step. Ask appends a request, and Step takes it from
 * the front once it is prepared and passes it to Carry, which ends scenes or lets Create build
 * one. While a builder runs, building holds its scene, so new roots land there through HomeOfNew.
 * The built roots sleep until Create wakes them. Objects given to Keep belong to Surviving, which
 * is not in Active and so is passed over by loads and unloads.
 */
namespace Ostrelle.Engine;

/// <summary>
/// The loaded scenes. Loads and unloads never happen at once, but at the beginning of a frame, in the order they were asked for.
/// A load waits until its scene is prepared.
/// </summary>
public static class Scenes
{
    const string HomeScene = "MainScene";

    static readonly Dictionary<string, (Action Build, Func<IEnumerable<object?>>? Prepare)> Builders = [];
    static readonly List<Scene> Active = [];
    static readonly List<SceneRequest> Requests = [];
    static readonly Scene Surviving = new("");

    internal static IReadOnlyList<SceneObject> SurvivingRoots => Surviving.Roots;
    static Scene? building;

    public static IReadOnlyList<Scene> Loaded => Active;
    public static IEnumerable<string> Names => Builders.Keys;

    /// <summary>The builder makes the scene's root objects. What <paramref name="prepare"/> yields is worked off beforehand, a little each frame.</summary>
    public static void Register(string name, Action build, Func<IEnumerable<object?>>? prepare = null) => Builders[name] = (build, prepare);

    public static bool IsLoaded(string name) => Active.Any(scene => scene.Name == name);

    public static void LoadAlone(string name) => LoadAloneAsync(name);
    public static void LoadOnTop(string name) => LoadOnTopAsync(name);
    public static Operation LoadAloneAsync(string name) => Ask(new SceneRequest(SceneChange.LoadAlone, name));
    public static Operation LoadOnTopAsync(string name) => Ask(new SceneRequest(SceneChange.LoadOnTop, name));
    public static Operation Unload(string name) => Ask(new SceneRequest(SceneChange.Unload, name));

    /// <summary>The object survives all scene loads.</summary>
    public static void Keep(SceneObject thing)
    {
        // Made a root first, then dropped from the scene it has at that moment. Take overwrites
        // Scene, so Drop must come before it.
        thing.SetParent(null);
        thing.Scene?.Drop(thing);
        Surviving.Take(thing);
    }

    /// <summary>The first shown component of that type, or none. Never creates one.</summary>
    public static T? FindByType<T>() where T : Component
    {
        foreach (var component in SceneTree.AllOf(typeof(T)))
            if (component.Object.ActiveInHierarchy)
                return (T)component;
        return null;
    }

    /// <summary>
    /// An array, so the caller may create or destroy components while walking it; AllOf hands out
    /// the live list.
    /// </summary>
    public static IEnumerable<T> FindAllByType<T>() where T : Component =>
        SceneTree.AllOf(typeof(T)).Where(component => component.Object.ActiveInHierarchy).Cast<T>().ToArray();

    /// <summary>The first shown object that carries the tag, or none.</summary>
    public static SceneObject? FindByTag(string tag) => Search(AllRoots(), thing => thing.Tag == tag);

    public static IEnumerable<SceneObject> AllRoots() => Active.SelectMany(scene => scene.Roots).Concat(Surviving.Roots);

    /// <summary>Ends everything at once, as between two tests.</summary>
    public static void Clear()
    {
        Requests.Clear();
        foreach (var scene in Active.ToArray())
            End(scene);
        foreach (var root in Surviving.Roots.ToArray())
            root.End();
    }

    internal static Scene HomeOfNew(SceneObject root)
    {
        // The scene being built comes first, then the home scene, then the oldest loaded one, and
        // with none loaded the object survives.
        var home = building ?? Active.Find(scene => scene.Name == HomeScene) ?? Active.FirstOrDefault() ?? Surviving;
        home.Take(root);
        return home;
    }

    internal static void Adopt(SceneObject root, Scene? scene) => (scene ?? Surviving).Take(root);

    internal static void Step()
    {
        // Counted at the start: with 2 requests waiting, a third asked for by a builder runs in
        // the next Step. The second check covers a Clear made on the way.
        for (var count = Requests.Count; count > 0 && Requests.Count > 0; count--)
        {
            var request = Requests[0];
            // Returns instead of skipping ahead, which keeps the order. A load of an unknown name
            // has no Prepare, counts as prepared and ends in Create's error.
            if (!request.IsPrepared(Builders.GetValueOrDefault(request.Name).Prepare))
                return;
            Requests.RemoveAt(0);
            Carry(request);
        }
    }

    static Operation Ask(SceneRequest request)
    {
        Requests.Add(request);
        return request;
    }

    static void Carry(SceneRequest request)
    {
        if (request.Change == SceneChange.Unload)
        {
            if (Active.Find(scene => scene.Name == request.Name) is { } scene)
                End(scene);
            else
                Log.Debug($"scene {request.Name} is not loaded");
        }
        else
        {
            if (request.Change == SceneChange.LoadAlone)
                foreach (var scene in Active.ToArray())
                    End(scene);
            Create(request.Name);
        }
        // Also reached when the name is unknown or the builder failed, so finished does not mean
        // loaded; IsLoaded tells.
        request.Finish();
    }

    static void Create(string name)
    {
        if (!Builders.TryGetValue(name, out var builder))
        {
            Log.Error($"no scene is called '{name}'");
            return;
        }
        var scene = new Scene(name);
        Active.Add(scene);
        building = scene;
        var stands = Guard.Run($"the builder of scene {name}", builder.Build, static (_, build) =>
        {
            // Written with its namespace because the plain name means the dictionary here.
            using (Engine.Builders.Build())
                build();
        });
        building = null;
        if (!stands)
        {
            End(scene);
            return;
        }
        foreach (var root in scene.Roots.ToArray())
            root.Wake();
    }

    static void End(Scene scene)
    {
        // Off the list first, so a root made while these end goes to another home. The copy is
        // needed because each ending root drops itself from Roots.
        Active.Remove(scene);
        foreach (var root in scene.Roots.ToArray())
            root.End();
    }

    static SceneObject? Search(IEnumerable<SceneObject> things, Func<SceneObject, bool> wanted)
    {
        // Only descends through active things, so a hidden parent hides its children from the
        // search.
        foreach (var thing in things)
            if (thing.ActiveSelf && (wanted(thing) ? thing : Search(thing.Children, wanted)) is { } found)
                return found;
        return null;
    }
}
