using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// The client of the game server: asks, applies the answers to the player model and the open screens, and asks on where one answer
/// leads to the next question. Each file holds one concern, its requests beside what their replies do.
/// </summary>
public sealed partial class VeskFacebook_Json : Component
{
    /// <summary>Gets the text of a reply that has been applied, whatever its code.</summary>
    public delegate void OnServerReturn(string wwwdata);

    static Player Player => Player.Instance;
    static GlobalData GlobalData => GlobalData.Instance();

    static void Popup(int message, MoneyFlight money = MoneyFlight.None) => Popups.ShowGeneralPopup(PopupType.OK, message, money);

    /// <summary>The window before a trip, while it is shown.</summary>
    static PrepareWindow_New? PrepareWindow => Hub.IsRootShown(VeskUI_Control.RootPrepare) ? Hub.Prepare_grp.m_PrepareWindow : null;

    /// <summary>Today on this machine, as yyyyMMdd.</summary>
    public static int nowDateToInt()
    {
        var now = ServerClock.LocalNow;
        return now.Year * 10000 + now.Month * 100 + now.Day;
    }
}
