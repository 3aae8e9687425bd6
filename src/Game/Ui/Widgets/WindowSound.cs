using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A window is heard when it opens and when it closes. One that is hidden before it was ever seen stays silent.</summary>
sealed class WindowSound : Component
{
    bool isOpen;

    public override void Update()
    {
        if (!isOpen)
            Sound.Clicks.PlayOnce(AudioClips.Get("WindowOpen"));
        isOpen = true;
    }

    public override void OnDisabled()
    {
        if (isOpen && !GameLoop.IsResetting)
            Sound.Clicks.PlayOnce(AudioClips.Get("WindowClose"));
        isOpen = false;
    }
}
