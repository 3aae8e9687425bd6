using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The lobby's pieces take turns. Who comes back from the water hears the present one go on.</summary>
public sealed class LobbyMusic : Component
{
    /// <summary>The next piece is made so many seconds before its turn.</summary>
    const float Ahead = 10;

    static readonly string[] Pieces = ["BGM_Lobby", "BGM_LobbyEvening"];
    static int piece;

    AudioSource music = null!;

    static AudioClip Next => AudioClips.Get(Pieces[(piece + 1) % Pieces.Length]);

    public static AudioSource Build(SceneObject place)
    {
        var music = place.AddMusic(Pieces[piece]);
        place.Add<LobbyMusic>().music = music;
        return music;
    }

    public override void Update()
    {
        if (music.Clip is not { IsMade: true } clip || music.Time < clip.Length - Ahead)
            return;
        Next.Prepare();
        if (music.Time < clip.Length)
            return;
        music.Clip = Next;
        music.Play();
        clip.LeftAt = 0;
        piece = (piece + 1) % Pieces.Length;
    }
}
