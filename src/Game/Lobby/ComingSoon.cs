namespace Ostrelle.Game;

/// <summary>The small popup of buttons whose screen isn't there yet.</summary>
public static class ComingSoon
{
    public static void Show() => VeskUI_Control.instance.popup_control.ShowGeneralPopup(PopupType.OK, "Coming soon");
}
