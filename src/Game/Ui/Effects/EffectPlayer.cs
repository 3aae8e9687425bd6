using System.Collections;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Plays one sound a little later than it is told to, in time with what moves, unless it is called off before.</summary>
public sealed class EffectPlayer : Component
{
    public AudioSource Source { get; set; } = null!;
    public string playClip { get; set; } = "";
    public float delay { get; set; }
    public bool playOnEnable { get; set; }

    /// <summary>Set while a sound waits, it keeps that sound from playing.</summary>
    public bool Cancel { get; set; }

    public override void OnEnabled()
    {
        if (playOnEnable)
            Play();
    }

    public void Play()
    {
        StopAllRoutines();
        Cancel = false;
        StartRoutine(PlayLater());
    }

    public void PlayNow()
    {
        StopAllRoutines();
        Source.Volume = SettingData.Instance.soundVolume;
        Source.PlayOnce(AudioClips.Get(playClip));
    }

    IEnumerator PlayLater()
    {
        yield return Wait.Seconds(delay);
        if (!Cancel)
            PlayNow();
    }
}
