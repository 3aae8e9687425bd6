using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Now and then something of the place is heard over its endless sound: a gull, an owl, a fish that jumps.</summary>
public sealed class MapAudioPlayer : Component
{
    /// <summary>The sounds' names.</summary>
    public IReadOnlyList<string> mapSnd = [];

    AudioSource source = null!;
    AudioClip? next;
    float sndTimer, nextSndTime = 5;
    bool sndPlay;

    public override void Created() => source = Object.Get<AudioSource>()!;

    public override void Update()
    {
        if (SettingData.Instance is { } settings)
            source.Volume = settings.musicVolume;
        if (sndPlay)
        {
            if (source.IsPlaying)
                return;
            (sndPlay, sndTimer, nextSndTime) = (false, 0, 3 + 5 * Random.Shared.NextSingle());
        }
        if (next is null && mapSnd.Count > 0)
        {
            // made while it is quiet
            next = AudioClips.Get(mapSnd[Math.Min((int)MathF.Round(Random.Shared.NextSingle() * mapSnd.Count), mapSnd.Count - 1)]);
            next.Prepare();
        }
        if ((sndTimer += GameTime.Delta) < nextSndTime || next is null)
            return;
        sndPlay = true;
        // in a fight it would be taken for the hooked one
        if (next.Name != "FishJump" || StateManager.Instance is not { gameState: eState.Battle })
        {
            (source.Clip, source.Pitch) = (next, 0.92f + 0.16f * Random.Shared.NextSingle());
            source.Play();
        }
        next = null;
    }
}
