/*
 * Builds and fills the part of the trip window for an ordinary map. Build lays out the map name,
 * the item picker and the go button once; Show then fills in a stage and puts the focus on the
 * first item. The energy cost comes separately through ShowEnergy, as Show leaves that label
 * alone.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>What the window before a trip shows for an ordinary map: where it goes, by day or by night, and what to take along.</summary>
public sealed class MapPrepare : Component
{
    ItemPicker items = null!;
    Label labMapName = null!, labPrepareTip = null!, labSpendEnergy = null!;
    SceneObject goMapModeSun = null!, goMapModeMoon = null!;

    /// <summary>Sets out.</summary>
    public Button go_btn_gofishing = null!;

    public static MapPrepare Build(SceneObject window, VeskUI_Control hub)
    {
        var map = window.Group("goNoRivalBattle").Add<MapPrepare>();
        var content = map.Object;
        var name = content.Sprite("Name", "glass", (0, 96), 330, 44).Object;
        map.labMapName = name.Label("labMapName", "", (16, 1), TextStyles.OnDark with { Size = 21 }, 250);
        map.goMapModeSun = name.Icon("goMapModeSun", "icon/sun", (-140, 1), 44).Object;
        map.goMapModeMoon = name.Icon("goMapModeMoon", "icon/moon", (-140, 1), 44).Object;
        // Five places in one row, paired with the items in order. The scale below brings the
        // distance of 136 down to about 101.
        map.items = ItemPicker.Build(content, "ItemSlot", (0, 4), (-272, 0), (-136, 0), (0, 0), (136, 0), (272, 0));
        map.items.Object.LocalScale = new(0.74f, 0.74f, 1);
        // Must be a child of the picker, like the items, because SetItemFocus works out its
        // position from the local position of the chosen one.
        map.items.goFocusTail = map.items.Object.Icon("goFocusTail", "sign/up/ink", default, 34).Object;
        map.items.BuildInfo(content, (-72, -128), 360, 108);
        map.items.BuildBuy(content, (184, -106), 130, 58);
        map.items.labUse = content.Label("labUse", "", (184, -158), TextStyles.Soft with { Size = 15 }, 140);
        map.go_btn_gofishing = content.Button("8_GoCoins_btn", "", (-40, -246), ButtonSkins.Coral, 300, 80, "icon/rod").Says(static texts => texts.GetGoFishing());
        // One press serves two handlers, first that of spend_Energy and then the hub's own, and
        // both get the same button.
        map.go_btn_gofishing.Pressed = button =>
        {
            hub.spend_Energy.OnClickBTN(button);
            hub.OnClickBTN(button);
        };
        map.labSpendEnergy = content.IconText("labSpendEnergy", "", (178, -246), TextStyles.Value with { Size = 28 }, "icon/energy", 50).Label;
        map.labPrepareTip = content.Label("labPrepareTip", "", (0, -314), TextStyles.Soft with { Size = 15 }, 500);
        return map;
    }

    public void Show(int stage)
    {
        labMapName.Text = Hub.m_SourceTextData.Get_MapNameOrg(stage);
        // Odd stages are by day and even ones by night: 7 shows the sun, 8 the moon.
        goMapModeSun.SetActive(stage % 2 == 1);
        goMapModeMoon.SetActive(stage % 2 == 0);
        labPrepareTip.Text = Texts.GetPrepareTip();
        items.SetItemFocus(0);
    }

    public void ShowEnergy(int cost) => labSpendEnergy.Text = $"-{cost}";
}
