/*
 * Builds the shop's page: the store, the marks, a panel for each kind of goods and the button for
 * bucks. BuildMarks comes before ResetImpossible, which switches off objects that BuildMarks
 * makes.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

public sealed partial class FishingShop
{
    [Template("Assets/AB_Prefab/prefabs/ShopItem/FishingShop")]
    static SceneObject Build()
    {
        var shop = Page<FishingShop>("FishingShop", static texts => texts.GetShop(), ("185_4_Tacklebox_deActive", "icon/gear_pack", static texts => texts.GetStore_Equip(4)));
        shop.Object.Add<FishingStore>();
        shop.BuildMarks(shop.Object);
        shop.ResetImpossible();
        var panels = shop.Object.Group("goDisplay").Add<Panel>().Object;
        // The order is that of the tabs, since Panel picks from goDisplay by m_iTapIndex.
        shop.goDisplay =
        [
            ShopPanel.Build<ShopRod>(panels, shop, "Rod"), ShopPanel.Build<ShopLine>(panels, shop, "Line"), ShopPanel.Build<ShopLure>(panels, shop, "Lure"),
            ShopPanel.Build<ShopReel>(panels, shop, "Reel"), ShopPanel.Build<ShopPackage>(panels, shop, "Package"),
        ];
        panels.RoundButton("185_5_Etc_deActive", "icon/bucks", (256, ShopPanel.ButtonY), "leaf", 64).Pressed = shop.OnClickEtc;
        return shop.Object;
    }
}
