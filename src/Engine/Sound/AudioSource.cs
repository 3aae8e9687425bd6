namespace Ostrelle.Engine;

/// <summary>
/// Where sounds come from. A source plays one clip of its own and any number of single shots over it.
/// Sounds run on game time, so they end on the same tick with and without a sound device.
/// </summary>
public sealed class AudioSource : Component
{
    static readonly List<AudioSource> Sources = [];

    /// <summary>The sources of all objects shown so far and not destroyed.</summary>
    public static IReadOnlyList<AudioSource> All => Sources;

    public AudioClip? Clip { get; set; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }
    public bool PlayWhenShown { get; set; }

    /// <summary>Seconds in which a stopped sound dies away, even when this source is gone by then.</summary>
    public float FadeTime { get; set; }

    public bool IsPlaying => Sound.IsPlaying(this);

    /// <summary>How far the own clip is, in its own seconds. A loop counts on.</summary>
    public float Time => Sound.OwnVoice(this)?.Time ?? 0;

    /// <summary>Plays the own clip, from its beginning or from so many seconds on.</summary>
    public void Play(Action? ended = null, float from = 0)
    {
        Sound.OwnVoice(this)?.Stop(FadeTime);
        if (Clip != null)
            Sound.Start(this, Clip, isOwn: true, 1, 0, ended, from);
    }

    /// <summary>Plays a clip once, over whatever else comes from here. When it is stopped before its end, the call is not made.</summary>
    public void PlayOnce(AudioClip clip, float volume = 1, float delay = 0, Action? ended = null) =>
        Sound.Start(this, clip, isOwn: false, volume, delay, ended);

    /// <summary>Ends everything that comes from here.</summary>
    public void Stop() => Sound.Stop(this);

    public override void Created() => Sources.Add(this);

    public override void OnEnabled()
    {
        if (PlayWhenShown)
            Play();
    }

    public override void OnDisabled() => Stop();
    public override void OnDestroyed() => Sources.Remove(this);
}
