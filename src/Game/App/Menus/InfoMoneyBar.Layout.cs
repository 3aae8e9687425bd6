/*
 * Lays out three pills in a row at the top, with the gotcha points and the energy timer under
 * them. Build hands the labels to the component, whose Update then writes the amounts.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class InfoMoneyBar
{
    /// <summary>
    /// Height of the pills. The two smaller lines are measured from it, at 412 and 409, so moving
    /// the row moves them too.
    /// </summary>
    const float RowY = 442;

    /// <summary>The same place on every screen: money flies there.</summary>
    public static void Build(SceneObject root)
    {
        var money = root.Add<InfoMoneyBar>();
        money.lb_Coin = Pill(root, "166_Plus_btn_coin", "coin", -46, 146);
        money.lb_Bucks = Pill(root, "166_Plus_btn_bucks", "bucks", 99, 128);
        money.lb_ticketCount = Pill(root, "166_Plus_btn_ticket", "energy", 242, 136);
        money.lb_ticketTimer = root.Label("lb_ticketTimer", "", (242, RowY - 30), TextStyles.CaptionOver);
        // Unlike the pills it doesn't go through the hub but opens its popup directly. It shares x
        // = 99 with the bucks pill above.
        var shells = root.Area("Rings", (99, RowY - 33), 110, 32);
        (shells.TakesInput, shells.Pressed) = (true, static _ => Popups.ShowGotchaPointPopup());
        shells.Object.Sprite("Well", "chip/deep", (0, 1), 98, 24);
        money.lb_Rings = shells.Object.IconText("lb_Rings", "0", (-10, 2), TextStyles.CaptionOver, "icon/gotcha", 22, 72).Label;
        shells.Object.RoundButton("Info", "sign/info", (38, 1), "sky", 20).TakesInput = false;
    }

    /// <summary>The whole pill can be pressed, not only its small plus.</summary>
    static Label Pill(SceneObject root, string name, string icon, float x, float width)
    {
        // The area is 48 high though the pill is drawn 36 high, which gives the finger some room.
        var area = root.Area(name, (x, RowY), width, 48);
        (area.TakesInput, area.Pressed) = (true, static pill => Hub.OnClickBTN(pill));
        area.Object.Sprite("Well", "pill", default, width, 36);
        // Icon and plus are placed from the pill's ends, so they fit any width. For 146 the icon
        // lies at -57 and the plus at 55, and the amount between them gets 70.
        area.Object.Icon("Icon", "icon/" + icon, (16 - width / 2, 0), 38);
        area.Object.RoundButton("Plus", "sign/plus", (width / 2 - 18, 0), "leaf", 29).TakesInput = false;
        return area.Object.Label("Value", "0", (0, 0), TextStyles.OnDark, width - 76);
    }
}
