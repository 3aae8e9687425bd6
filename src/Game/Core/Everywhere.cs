global using static Ostrelle.Game.Everywhere;

namespace Ostrelle.Game;

/// <summary>What nearly every screen talks to, under a short name.</summary>
static class Everywhere
{
    public static VeskUI_Control Hub => VeskUI_Control.instance;
    public static UI_SystemFont Texts => Hub.m_UI_SystemFont;
    public static VeskUI_Popup_Control Popups => Hub.popup_control;
    public static VeskFacebook_Json Server => Hub.facebook_json;
}
