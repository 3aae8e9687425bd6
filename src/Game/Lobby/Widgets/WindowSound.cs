using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A window is heard when it opens.</summary>
sealed class WindowSound : Component
{
    public override void OnEnabled() => Sound.Clicks.PlayOnce(AudioClips.Get("WindowOpen"));
}
