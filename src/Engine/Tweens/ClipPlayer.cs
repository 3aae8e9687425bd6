/*
 * Keeps clips by name and moves one of them on at each Update: it advances the time, sets the
 * pose, makes the calls that fell due, then loops or ends. Being shown starts the default clip,
 * and being hidden stops whatever plays. Calls may start or stop clips on this same player, so
 * Update looks at its state again after them.
 */
namespace Ostrelle.Engine;

/// <summary>Plays an object's animation clips by name. Hidden, it stops without a call; shown again, it starts clean.</summary>
public sealed class ClipPlayer : Component
{
    readonly Dictionary<string, AnimationClip> clips = [];
    AnimationClip? current;

    /// <summary>Played when the object is shown, if <see cref="PlaysWhenShown"/>.</summary>
    public AnimationClip? Default { get; set; }
    public bool PlaysWhenShown { get; set; } = true;
    public bool Loops { get; set; }
    public float Speed { get; set; } = 1;
    public bool UsesRealTime { get; set; }
    public float Time { get; private set; }
    public bool IsPlaying { get; private set; }

    public ClipPlayer With(AnimationClip clip, string? name = null)
    {
        // A name used twice keeps the later clip, but Default stays with the first one added.
        clips[name ?? clip.Name] = clip;
        Default ??= clip;
        return this;
    }

    public AnimationClip? Clip(string name) => clips.GetValueOrDefault(name);
    public bool IsPlayingClip(string name) => IsPlaying && current == Clip(name);

    public override void OnEnabled()
    {
        if (PlaysWhenShown && Default is not null)
            Play(Default);
    }

    public override void OnDisabled() => Stop();

    public void Play(string? name = null)
    {
        if ((name is null ? Default : Clip(name)) is { } clip)
            Play(clip);
        else
            Log.Warning($"{Object} has no clip '{name}'");
    }

    public void Stop()
    {
        // The object keeps its last pose, and current stays set, which is why IsPlayingClip asks
        // IsPlaying too.
        IsPlaying = false;
        Time = 0;
    }

    public override void Update()
    {
        if (!IsPlaying || current is not { } clip)
            return;
        var before = Time;
        Time += Speed * (UsesRealTime ? GameTime.RealDelta : GameTime.Delta);
        var isOver = Time >= clip.Length - 1e-5f;
        clip.Pose(Object, Math.Min(Time, clip.Length));
        // Each step takes times from before up to, but not including, Time, so a call on the
        // border of two steps is made once. The last step also takes a call right at the end.
        foreach (var (time, call) in clip.Events)
            if (time >= before && (time < Time || isOver))
                call(Object);
        // A call may have started another clip, stopped this one or begun it anew, which sets Time
        // back; that new state must not be looped or ended here.
        if (!isOver || current != clip || !IsPlaying || Time < before)
            return;
        if (Loops)
            Time %= clip.Length;
        else
            IsPlaying = false;
    }

    void Play(AnimationClip clip)
    {
        current = clip;
        Time = 0;
        IsPlaying = true;
        clip.Pose(Object, 0);
    }
}
