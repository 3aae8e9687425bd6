using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The first seconds: a short intro, as loud as the player left the game, then the logo step.</summary>
public sealed class Splash : Component
{
    public ClipPlayer Intro { get; set; } = null!;
    public AudioSource Sound { get; set; } = null!;

    /// <summary>The smaller of the two saved volumes.</summary>
    public static float GetSavedVolume() =>
        Math.Min(Platform.EncryptedPreferences.GetFloat("T_SOUND_VOL", 1), Platform.EncryptedPreferences.GetFloat("T_MUSIC_VOL", 1));

    public override void Start()
    {
        Sound.Volume = GetSavedVolume();
        if (Sound.Volume > 0)
            Sound.Play();
    }

    public override void Update()
    {
        if (!Intro.IsPlaying || Input.Touches.Count > 0 || Input.Typed.Count > 0)
            Scenes.LoadAlone("LogoScene2");
    }
}
