using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

// The music of a fight and of its end.
public sealed partial class BattleUI
{
    const float SnapTime = 0.6f;

    /// <summary>The music of the result is made after the fish's leap, in which there is enough to draw.</summary>
    const float LeapTime = 2.5f;

    static int nextPart;

    public AudioSource BGM_Battle = null!, BGM_Result = null!, EFFECT_Explosion = null!;

    /// <summary>What is played when a fish is lost.</summary>
    public AudioSource ClosingPhrase = null!;

    /// <summary>Each fight begins with the next part of its music.</summary>
    public void PlaySoundBattle()
    {
        BGM_Battle.Volume = SettingData.Instance.musicVolume;
        BGM_Battle.Play(from: nextPart * Songs.BattlePart);
        nextPart = (nextPart + 1) % Songs.BattleParts;
        BGM_Result.Stop();
        After(LeapTime, BGM_Result.Clip!.Prepare);
    }

    public void PlaySoundBattleSetVolume(float mValue)
    {
        if (BGM_Battle.IsPlaying)
            BGM_Battle.Volume = SettingData.Instance.musicVolume * mValue;
    }

    public void PlaySoundResult() => Play(BGM_Result, SettingData.Instance.musicVolume);

    /// <summary>The fight's music breaks off with the line; what is left to say follows after the snap.</summary>
    public void PlaySoundLost()
    {
        BGM_Battle.Stop();
        After(SnapTime, () => Play(ClosingPhrase, SettingData.Instance.musicVolume));
    }

    public void StopBGMBattle() => BGM_Battle.Stop();

    public void StopBGMSoundAll()
    {
        BGM_Battle.Stop();
        BGM_Result.Stop();
    }

    public void PlaySetTheHookExplosion() => Play(EFFECT_Explosion, SettingData.Instance.soundVolume);

    static void Play(AudioSource source, float volume)
    {
        source.Volume = volume;
        source.Play();
    }
}
