/*
 * Fills the gear panel for a lure from the player's lure list. Cards and Selected read the same
 * list, so a card's index is also the lure's index. ChangeSelectItem in InvenPanel stores that
 * index and sets the groups and the lock before it calls ShowItem, which writes the counts,
 * targets, bonus and prices.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The chosen lure: which fish it attracts, and how many there are.</summary>
public sealed class InvenLure : InvenPanel
{
    public Label labOwnedValue = null!, labBonusValue = null!;
    public LureTargets Targets = null!;
    public IconText labSellPrice = null!;

    /// <summary>One for who has some already, one for the first pack.</summary>
    public IconText[] Prices = [];
    public SceneObject BuyNoExistGrp = null!;

    public override int Kind => 2;
    public override IReadOnlyList<GearCard> Cards => [.. Inventory.lureList.Select(GearCard.Of)];
    public override int EquippedIndex => Inventory.m_iEquipLureIndex;
    public LureData Selected => Inventory.lureList[m_iSelectedIndex];
    protected override long Row => Selected.longIndex;

    protected override void Equip() => Inventory.EquipLureByID(Selected.id);

    /// <summary>
    /// The rank is compared with a quest ID, so the number shown is turned into a count from one: a
    /// rank equal to FirstQuestID gives stage 1.
    /// </summary>
    protected override (Lock Reason, int Number) Missing => Hub.mainQuest_Mamanger.lastQuestID < Selected.rank
        ? (Lock.Stage, Selected.rank - MainQuestMgr.FirstQuestID + 1)
        : default;

    protected override void ShowItem()
    {
        var lure = Selected;
        OnCard.Object.Find("Owned")!.SetActive(lure.IsOwned);
        // The group lies inside goNoneExistGrp, so the first pack is offered only when the lure
        // isn't owned and no lock applies.
        BuyNoExistGrp.SetActive(Missing.Reason == Lock.None);
        labOwnedValue.Text = $"{Math.Max(lure.Quantity, 0)} {Texts.GetStore_Equip(31)}";
        Targets.Show(lure);
        labBonusValue.Text = GearBonus.Describe(lure);
        var isForBucks = ShopInvenMgr.IsBucksBuyLure(lure.id);
        foreach (var price in Prices)
        {
            price.Icon.Name = isForBucks ? "icon/bucks" : "icon/coin";
            price.Text = GlobalData.Amount(isForBucks ? lure.bucks : lure.coins);
        }
        labSellPrice.Text = GlobalData.Amount(ShopInven.getSellPrice(lure));
    }
}
