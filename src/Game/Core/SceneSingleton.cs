using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// A manager that is made when it is first asked for and survives all scene changes. Once destroyed, as at the end of the
/// program, it is not made again.
/// </summary>
public abstract class SceneSingleton<T> : Component where T : SceneSingleton<T>, new()
{
    static T? made;
    static bool isDestroyed;

    public static T? Instance
    {
        get
        {
            if (isDestroyed || made.Alive() is not null)
                return isDestroyed ? null : made;
            if (Scenes.FindByType<T>() is { } found)
                return made = found;
            var home = new SceneObject(typeof(T).Name);
            Scenes.Keep(home);
            return made = home.Add<T>();
        }
    }

    public override void OnDestroyed()
    {
        made = null;
        isDestroyed = !GameLoop.IsResetting;
    }
}
