/*
 * Runs the shop from opening to closing. Open fills the store and then takes a tab; ChangeShopTab
 * shows that tab's panel, lays out its cards and selects one. Scrolling hands the nearest card to
 * the same panel, which also does the buying.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The older gear shop: everything there is on cards, with its price. What the player owns is marked.</summary>
public sealed partial class FishingShop : GearScreen
{
    /// <summary>Rods, lines, lures, reels and tackle boxes.</summary>
    public ShopPanel[] goDisplay = [];

    ShopPanel Panel => goDisplay[m_iTapIndex];

    public override void Open(int tab)
    {
        Object.SetActive(true);
        // The store is filled before the tab is taken, because the panels count and build their
        // cards from it.
        Object.Get<FishingStore>()!.Fill(Player.inventory);
        ChangeShopTab(tab);
        SpecialPackageMgr.Instance!.ShowSpecialPack();
    }

    public void ChangeShopTab(int kind)
    {
        if (!TakeTab(kind))
            return;
        foreach (var panel in goDisplay)
            panel.Object.SetActive(panel == Panel);
        FillCards(Panel.Count, Panel.BuildCard);
        // A target outside the cards is pulled to the nearest end, so -1 selects card 0.
        Panel.ChangeSelectItem(Math.Clamp(Panel.Target, 0, Panel.Count - 1), true);
        Cards.JumpTo(Panel.Target);
    }

    public void OnClickBuy(SceneObject button) => Panel.Buy();
    public void OnClickEtc(SceneObject button) => Hub.ShowRechargeBucks();

    public override void ReflashItemInfo() => Panel.ChangeSelectItem(Panel.m_iSelectedIndex, true);

    public override void ChangedScrollBarValue()
    {
        // Below zero there is no tab to index goDisplay with.
        if (m_iTapIndex < 0)
            return;
        base.ChangedScrollBarValue();
        Panel.ChangeSelectItem(Cards.Nearest, false);
        Marks.Object.LocalPosition = Marks.Object.LocalPosition with { X = Cards.Offset };
        // The marks fade as the card leaves the middle: half gone at a quarter of Pitch, fully at
        // half.
        Marks.Alpha = 1 - MathF.Min(2 * MathF.Abs(Cards.Offset) / CardRow.Pitch, 1);
    }

    public override void CloseShopInven()
    {
        base.CloseShopInven();
        Objects.Destroy(Object);
    }

    protected override void ChangeTab(int kind) => ChangeShopTab(kind);
}
