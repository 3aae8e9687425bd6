using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Hides a banner that has played. The fever's leads into power mode.</summary>
public sealed class TweenAniEvent : Component
{
    /// <summary>The banner has played.</summary>
    public void ShowOff()
    {
        Object.SetActive(false);
        if (Object.Name == "SetTheHook_grp_new")
            Hub.ShowFlickAction();
    }
}
