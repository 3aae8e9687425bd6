using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Plays the effect sounds of the whole game by their index.</summary>
public sealed partial class SoundManager : Component
{
    public static SoundManager? Instance => Living<SoundManager>.One;
    public void SetVolume(float volume) { }
}
