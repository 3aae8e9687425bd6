using Ostrelle.Engine;

namespace Ostrelle.Game;

// The music of a fight and of its end.
public sealed partial class BattleUI
{
    public AudioSource BGM_Battle = null!, BGM_Result = null!, EFFECT_Explosion = null!;

    public void PlaySoundBattle()
    {
        Play(BGM_Battle, SettingData.Instance.musicVolume);
        BGM_Result.Stop();
    }

    public void PlaySoundBattleSetVolume(float mValue)
    {
        if (BGM_Battle.IsPlaying)
            BGM_Battle.Volume = SettingData.Instance.musicVolume * mValue;
    }

    public void PlaySoundResult() => Play(BGM_Result, SettingData.Instance.musicVolume);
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
