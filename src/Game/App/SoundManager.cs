using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Plays the effect sounds of the whole game by their index: one at a time, and a fish's splash beside it.</summary>
public sealed class SoundManager : Component
{
    /// <summary>The names are those of the sounds.</summary>
    public enum eSoundIndex
    {
        PressButton, BuySell, QuestMissionStart, QuestClear, Reward, StarIn, RankUp, NewQuest, Equipment, Upgrade, Repair, UseItem, TresureBox,
        SystemMessage, RodCast, LureShot, LureFall, ReelWind, ReelRelease, Bite, FishStateUp, FishPowerUp, FishGuard, Catch, NewFish, ReelChance,
        FishUp, EnterPee, CheckStemp, BoxBounce, BlockCrazy,
    }

    AudioSource effects = null!, fishFallAudio = null!;

    /// <summary>What <see cref="PlaySnd"/> started last.</summary>
    eSoundIndex mPlayNum;

    public static SoundManager? Instance => Living<SoundManager>.One;

    public override void Created()
    {
        effects = Object.Add<AudioSource>();
        fishFallAudio = new SceneObject("FishFall", Object).Add<AudioSource>();
    }

    public void PlaySnd(eSoundIndex index, bool bLoop)
    {
        // the bite is told by the fish that jumps, and must not silence the reel
        if (index == eSoundIndex.Bite)
            return;
        // who has just blocked a rage and lets go of the reel still hears it to its end
        if (index != eSoundIndex.ReelRelease)
            effects.Stop();
        (effects.Volume, effects.Clip, effects.Loop) = (SettingData.Instance.soundVolume, Clip(index), bLoop);
        effects.Play();
        mPlayNum = index;
    }

    public void PlaySndOne(eSoundIndex index, float pitch)
    {
        effects.Stop();
        (effects.Volume, effects.Pitch) = (SettingData.Instance.soundVolume, pitch);
        effects.PlayOnce(Clip(index));
    }

    public void PlayFishFallSound()
    {
        fishFallAudio.Stop();
        PlayOfFish(eSoundIndex.LureFall);
    }

    /// <summary>A fish breaks the surface.</summary>
    public void PlayFishUpSound() => PlayOfFish(eSoundIndex.FishUp);

    /// <summary>It begins to rage: the ear knows at once, when little time is left to answer.</summary>
    public void PlayFishRageSound() => PlayOfFish(eSoundIndex.FishStateUp);

    void PlayOfFish(eSoundIndex index)
    {
        fishFallAudio.Volume = SettingData.Instance.soundVolume;
        fishFallAudio.PlayOnce(Clip(index));
    }

    public void StopSnd() => effects.Stop();

    /// <summary>Silences only the reel that runs out.</summary>
    public void StopSnd_ReelWind()
    {
        if (mPlayNum == eSoundIndex.ReelRelease)
            effects.Stop();
    }

    public bool IsPlaySnd() => effects.IsPlaying;
    public void SetVolume(float volume) => effects.Volume = fishFallAudio.Volume = volume;

    static AudioClip Clip(eSoundIndex index) => AudioClips.Get(index.ToString());
}
