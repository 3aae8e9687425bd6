using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// The one controller of all popups. The general popup shows every message and brings the answer to whoever asked;
/// the popups with a window of their own have files of their own.
/// </summary>
public sealed partial class VeskUI_Popup_Control : Component
{
    public PopupManager mPopupManager = null!;

    static Player Player => Player.Instance;

    /// <summary>Makes the popups that are always there, above those that come and go.</summary>
    public void Build(VeskUI_Control hub, SceneObject parent)
    {
        PopupPoint = new SceneObject("PopupPoint", hub.UI_Root_prefab_Popup);
        PopupPoint.SetActive(false);
        mPopupManager = Object.Add<PopupManager>();
        Popup_Reward = Popup_Reward.Build(parent, this);
        Popup_General_Panel = Class_Popup_General_Panel.Build(parent, this);
    }
}
