/*
 * Fades the waiting music towards the player's music volume in the calm states and towards silence
 * in all others.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The quiet music of waiting. It gives way when something bites.</summary>
public sealed class WaterMusic : Component
{
    AudioSource music = null!;

    public override void Created() => music = Object.Get<AudioSource>()!;

    public override void Update()
    {
        var isCalm = StateManager.Instance is { gameState: eState.Idle or eState.Cast or eState.Lure };
        var goal = isCalm ? SettingData.Instance.musicVolume : 0;
        // Rises by at most 0.4 a second and falls by 1.2, so 0.6 fades out in half a second.
        music.Volume += Math.Clamp(goal - music.Volume, -1.2f * GameTime.Delta, 0.4f * GameTime.Delta);
        if (music.Volume > 0 != music.IsPlaying)
            if (music.IsPlaying)
                music.Stop();
            else
                music.GoOn();
    }
}
