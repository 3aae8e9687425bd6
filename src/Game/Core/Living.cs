using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// The one shown component of a type, remembered until it is destroyed. What a scene brings with it ends with that scene,
/// and the next one takes its place.
/// </summary>
public static class Living<T> where T : Component
{
    static T? known;

    public static T? One => known.Alive() ?? (known = Scenes.FindByType<T>());
}
