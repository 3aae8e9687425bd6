using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// A line that is too tight creaks for as long as this is shown: who looks at the fish hears that it is time to let go. While the
/// fight rests, nobody can.
/// </summary>
sealed class LineCreaks : Component
{
    const float Pause = 0.9f;

    float time = Pause;

    public override void Update()
    {
        if (BattleUI.Instance is { IsPaused: true } || (time += GameTime.Delta) < Pause)
            return;
        time = 0;
        Sound.Clicks.PlayOnce(AudioClips.Get("LineCreak"));
    }
}
