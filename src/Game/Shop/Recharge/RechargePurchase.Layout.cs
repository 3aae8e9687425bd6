/*
 * Builds the store page once, hidden, and refills its scroll list for the open tab. Build ties the
 * close and tab buttons to the handlers in the other half of the class. ShowRows reads currentTab
 * and rows, so ChangeTab sets the tab before it calls it.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

public sealed partial class RechargePurchase
{
    const float HalfPitch = 300, CellPitch = 212, BannerPitch = 146, GearPitch = 196;

    public static void Build(SceneObject parent)
    {
        var store = new SceneObject("RechargePurchase", parent).Add<RechargePurchase>();
        var page = Ui.Page("Recharge_Panel", static texts => texts.GetShop(), "181_xBtn_Recharge", store.OnClickClose);
        page.SetParent(store.Object);
        store.Recharge_Panel = page;
        // These stand in the order of Pages, because a tab's index here is also its index there.
        store.Tabs = page.Tabs(store.OnClickTab,
            ("185_0_Bucks_deActive", "icon/bucks", static texts => texts.GetBucks()),
            ("185_1_Coins_deActive", "icon/coin", static texts => texts.GetCoins()),
            ("185_2_Energy_deActive", "icon/energy", static texts => texts.GetEnergy()),
            ("185_0_Rod_deActive", "icon/rod", static texts => texts.GetGear()));
        store.List = page.Scroll("List", (0, -70), 612, 764);
        page.SetActive(false);
    }

    void ShowRows() => List.Fill(content =>
    {
        if (currentTab == GearTab)
        {
            ShowGear(content);
            return;
        }
        var hasBanner = currentTab is BucksTab or EnergyTab;
        if (hasBanner)
            MembershipBanner.Build(content, (0, -66));
        // On the bucks tab top goes from -146 to -182, so the first cells lie at -182 - 98 = -280.
        var top = hasBanner ? -BannerPitch : 0;
        if (currentTab == BucksTab)
        {
            content.PracticeNote(top - 6);
            top -= 36;
        }
        ShowCells(content, rows.Where(row => row.tabID == Pages[Tabs.Selected].Rows).ToArray(), top);
    });

    /// <summary>Two side by side; a last one by itself takes the whole line.</summary>
    static void ShowCells(SceneObject content, BucksShopData[] shown, float top)
    {
        for (var i = 0; i < shown.Length; i++)
        {
            // Of three rows, 0 and 1 stand at x -150 and 150, and row 2, last and even, at 0 in
            // the next line.
            var isAlone = i == shown.Length - 1 && i % 2 == 0;
            BucksShopItem.Build(content, shown[i], (isAlone ? 0 : (i % 2 - 0.5f) * HalfPitch, top - 98 - i / 2 * CellPitch), isAlone);
        }
    }
}
