/*
 * Gives the game one shared point, reached through Instance, for asking for an effect sound by its
 * index. The playing and stopping methods have empty bodies and IsPlaySnd answers false, so
 * callers carry on at once.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Plays the effect sounds of the whole game by their index.</summary>
public sealed partial class SoundManager : Component
{
    /// <summary>
    /// Values count up from PressButton at 0, so a name put in between shifts all later ones.
    /// </summary>
    public enum eSoundIndex
    {
        PressButton, BuySell, QuestMissionStart, QuestClear, Reward, StarIn, RankUp, NewQuest, Equipment, Upgrade, Repair, UseItem, TresureBox,
        SystemMessage, RodCast, LureShot, LureFall, ReelWind, ReelRelease, Bite, FishStateUp, FishPowerUp, FishGuard, Catch, NewFish, ReelChance,
        FishUp, EnterPee, CheckStemp, BoxBounce, BlockCrazy,
    }

    public static SoundManager? Instance => Living<SoundManager>.One;

    public void PlaySnd(eSoundIndex index, bool bLoop) { }
    public void PlaySndOne(eSoundIndex index, float pitch) { }
    public void PlayFishFallSound() { }
    public void StopSnd() { }

    /// <summary>Silences only the reel that runs out.</summary>
    public void StopSnd_ReelWind() { }
    public bool IsPlaySnd() => false;
    public void SetVolume(float volume) { }
}
