using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A banner whose end leads on to the next step.</summary>
public sealed class TweenAniEvent : Component
{
    /// <summary>The banner has played.</summary>
    public void ShowOff()
    {
        Object.SetActive(false);
        if (Object.Name == "SetTheHook_grp_new")
            VeskUI_Control.instance.ShowFlickAction();
    }
}
