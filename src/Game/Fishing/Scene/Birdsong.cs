using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Small birds over a place's endless sound, never twice the same: each phrase comes at its own time, height and distance.</summary>
public sealed class Birdsong : Component
{
    AudioSource place = null!, bird = null!;
    AudioClip next = null!;
    float wait = 2;

    public override void Created()
    {
        place = Object.Get<AudioSource>()!;
        bird = new SceneObject("Bird", Object).Add<AudioSource>();
        Choose();
    }

    public override void Update()
    {
        if ((wait -= GameTime.Delta) > 0 || bird.IsPlaying)
            return;
        wait = 1 + 4 * Random.Shared.NextSingle();
        if (!place.IsPlaying || PlaceSounds.BirdsOf(place.Clip!.Name) is not (> 0 and var loudness))
            return;
        (bird.Volume, bird.Pitch) = (place.Volume * loudness * (0.3f + 0.7f * Random.Shared.NextSingle()), 0.85f + 0.35f * Random.Shared.NextSingle());
        bird.PlayOnce(next);
        Choose();
    }

    /// <summary>The next phrase is made while this one sounds.</summary>
    void Choose()
    {
        next = AudioClips.Get($"Bird_{Random.Shared.Next(PlaceSounds.BirdPhrases)}");
        next.Prepare();
    }
}
