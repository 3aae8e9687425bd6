using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>How pieces of music come and go.</summary>
public static class Music
{
    /// <summary>A piece dies away while the next one begins, and so it does when its scene goes.</summary>
    public const float FadeTime = 0.6f;

    /// <summary>A source for the pieces of that name, which sounds as long as the object is there.</summary>
    public static AudioSource AddMusic(this SceneObject place, string clip, bool loops = true)
    {
        var music = place.Add<AudioSource>();
        (music.Clip, music.Loop, music.FadeTime) = (AudioClips.Get(clip), loops, FadeTime);
        return music;
    }

    /// <summary>Plays on where the piece was left last. Music that always begins anew is known by its first bars only.</summary>
    public static void GoOn(this AudioSource music) => music.Play(from: music.Clip!.LeftAt);
}
