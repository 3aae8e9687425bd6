/*
 * Builds the bar of gear at the lower edge and wires its presses. What folds away hangs below
 * PreView, while the arrow is a child of the window itself and so stays in reach when the bar is
 * folded. The window starts hidden, and the labels and slots made here are filled later by
 * ChangeData and Update.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class EquipmentWindow
{
    const float Y = -392, Width = 444, Height = 134;

    public static EquipmentWindow Build(SceneObject parent)
    {
        var window = parent.Group("EquipmentWindow").Add<EquipmentWindow>();
        // PreView is set before BuildPreView runs, as the argument is evaluated first.
        window.BuildPreView(window.PreView = window.Object.Group("PreView", (0, Y)));
        var arrow = window.Object.RoundButton("BTN_arrow", "sign/down", (0, -456), "sea", 34);
        (arrow.Pressed, window.BTN_arrow_Sprite) = (window.OnClickArrow, arrow.Object.Find("Sign")!);
        window.Object.SetActive(false);
        return window;
    }

    /// <summary>
    /// Slots, purse and repair button share one handler, which goes by the names given here; a new
    /// name needs a new case there.
    /// </summary>
    void BuildPreView(SceneObject view)
    {
        view.Sprite("Glass", "glass", (0, 4), Width, Height);
        view.Label("Label_Title_Equip", Hub.m_SourceTextData.Get_EquipTxt(0), (-66, 56), TextStyles.OnDarkSoft with { Size = 14 });
        Rod = Slot(1, -176);
        Lure = Slot(2, -102);
        Line = Slot(3, -28);
        Reel = Slot(4, 46);
        var coins = view.Area("220_2_0_plus_btn", (151, 42), 118, 34);
        (coins.TakesInput, coins.Pressed) = (true, OnClickBTN_AllRepair);
        coins.Object.Sprite("Coins", "pill", default, 118, 34);
        coins.Object.Icon("Icon", "icon/coin", (-40, 0), 36);
        Label_My_Coin = coins.Object.Label("Label", "0", (16, 0), TextStyles.OnDark with { Size = 17 }, 72);
        view.Button("220_2_0_orange_btn", "", (151, -5), ButtonSkins.Yellow, 126, 48, "icon/wrench").Says(static texts => texts.GetRepair()).Pressed = OnClickBTN_AllRepair;
        Label_Coin_Cost = view.IconText("Label_Coin_Cost", "", (151, -45), TextStyles.OnDark, "icon/coin", 24, 110);

        // The number becomes part of the name, so Slot(3, -28) is "equip_slot_3". Slots are 72
        // wide and stand 74 apart.
        EquipmentSlot Slot(int number, float x) => EquipmentSlot.Build(view, $"equip_slot_{number}", x, OnClickBTN_AllRepair);
    }
}
