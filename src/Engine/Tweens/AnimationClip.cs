namespace Ostrelle.Engine;

/// <summary>
/// A movement made by code: a pose for each moment, and calls at certain times. What has nothing to move can have calls alone.
/// </summary>
public sealed class AnimationClip(string name, float length, Action<SceneObject, float>? pose = null, params (float Time, Action<SceneObject> Call)[] events)
{
    public string Name => name;
    public float Length => length;
    internal (float Time, Action<SceneObject> Call)[] Events { get; } = [.. events.OrderBy(e => e.Time)];

    internal void Pose(SceneObject thing, float time) => pose?.Invoke(thing, time);
}
