using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class ShopInven
{
    const float CardY = 124, IndexY = -82;

    [Template("Assets/AB_Prefab/prefabs/ShopItem/Shop_Inven_new")]
    static SceneObject Build()
    {
        var page = Ui.Page("Shop_Inven_new", static texts => texts.GetLobby(0), "181_xBtn", static _ => ShopInvenMgr.Instance!.CloseAll());
        page.SetActive(false);
        var screen = page.Add<ShopInven>();
        screen.Tabs = page.Tabs(screen.OnClickSideTab,
            ("185_0_Rod_deActive", "icon/rod", static texts => texts.GetStore_Equip(0)),
            ("185_1_Line_deActive", "icon/line", static texts => texts.GetStore_Equip(1)),
            ("185_2_Lure_deActive", "icon/lure", static texts => texts.GetStore_Equip(2)),
            ("185_3_Reel_deActive", "icon/reel", static texts => texts.GetStore_Equip(3)));
        screen.RedDotRod = Dot(0);
        screen.RedDotLine = Dot(1);
        screen.Cards = page.Scroll<CardRow>("Inven_Scroll_Grid", (0, CardY), 612, 410, horizontal: true);
        screen.Cards.Moved = screen.ChangedScrollBarValue;
        screen.labItemIndex = page.Label("labItemIndex", "", (0, IndexY), TextStyles.Soft with { Size = 16 });
        screen.BuildPanels(page);
        // over the cards, which are a panel of their own
        var arrows = page.Group("goArrowGrp").Add<Panel>().Object;
        screen.Arrow_Left = Arrow("sign/left", -286);
        screen.Arrow_Right = Arrow("sign/right", 286);
        return page;

        SceneObject Arrow(string sign, float x)
        {
            var arrow = arrows.RoundButton(x < 0 ? "Arrow_Left" : "Arrow_Right", sign, (x, CardY), "sun", 52);
            arrow.Pressed = screen.OnClickArrow;
            return arrow.Object;
        }

        SceneObject Dot(int tab) => screen.Tabs.Tabs[tab].Object.RedDot("RedDot", (66, 44)).Object;
    }

    void BuildPanels(SceneObject page)
    {
        var panels = page.Group("goDisplay");
        panels.Add<Panel>();
        goDisplay =
        [
            Workshop<InvenRod>("Rod", [("icon/flame", static texts => texts.GetPlayerInfo(4))]),
            Workshop<InvenLine>("Line", [("icon/shield", static texts => texts.GetPlayerInfo(5)), ("icon/ruler", static texts => texts.GetBattle_Pause(4))]),
            InvenPanelLayout.BuildLure(panels, this),
            InvenPanelLayout.BuildReel(panels, this),
        ];

        T Workshop<T>(string name, (string, Func<UI_SystemFont, string>)[] stats) where T : InvenWorkshop, new() =>
            InvenPanelLayout.BuildWorkshop<T>(panels, this, name, stats);
    }
}
