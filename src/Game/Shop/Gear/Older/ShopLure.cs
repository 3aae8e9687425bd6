/*
 * Shows the chosen lure and decides whether it can be bought. ShowItem fills the labels made by
 * BuildInfo, then either refuses the lure with a reason or offers it at its price. A lock here
 * depends on quests, not on the player's rank as with rods and lines.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The lures of the older shop. Some are not for sale, and say why.</summary>
public sealed class ShopLure : ShopPanel
{
    /// <summary>
    /// The limitBuy value that is treated like 0, so such a lure goes on to the price.
    /// </summary>
    const int BuyableAnyway = 3;

    Sprite sprLureGrade = null!;
    StarRow sprStar = null!;
    LureTargets targets = null!;
    Label labOwnedValue = null!, labBonusValue = null!;

    public override int Count => Store.GetLureCount();
    public override int Target => Inventory.m_iEquipLureIndex;

    LureData Lure => Store.GetLureData(m_iSelectedIndex)!;

    public override void BuildCard(SceneObject row, int place) => GearCard.Of(Store.GetLureData(place)!).Build(row, place);

    public override void Buy() => Hub.BuyLure(Lure);

    protected override void BuildInfo(SceneObject card)
    {
        sprLureGrade = card.Icon("sprLureGrade", "grade_e", (-248, 76), 44);
        sprStar = card.Stars("sprStar", (-144, 76), 28);
        card.Label("labOwned", "", (176, 76), TextStyles.Soft, 200, align: TextAlign.Right).Says(static texts => texts.GetStore_Equip(10));
        labOwnedValue = card.Label("labOwnedValue", "", (270, 76), TextStyles.Value with { Size = 20 }, 80, align: TextAlign.Right);
        targets = LureTargets.Build(card, 24);
        labBonusValue = InvenPanelLayout.Bonus(card, (0, -54), 80);
    }

    protected override void ShowItem()
    {
        var lure = Lure;
        sprLureGrade.Name = GlobalData.getGradeSmallIconName(lure.LureGrade);
        sprStar.ShowHalves(lure.LureGradeStar);
        // A lure that isn't owned counts as 0, and so does a negative quantity.
        labOwnedValue.Text = $"{(lure.IsOwned ? Math.Max(lure.Quantity, 0) : 0)}";
        targets.Show(lure);
        labBonusValue.Text = GearBonus.Describe(lure);
        var reason = lure.limitBuy == BuyableAnyway ? 0 : lure.limitBuy;
        if (reason != 0)
        {
            Shop.SetLimitBuy(reason);
            // Refuse gets the text right after the one on the mark: for reason 1 the mark has 19
            // and this is 20.
            Refuse(2 * reason + 18);
            return;
        }
        // For lures rank is compared with the last quest's id: with rank 12, quest 11 leaves it
        // locked and 12 opens it.
        var isLocked = Hub.mainQuest_Mamanger.lastQuestID < lure.rank;
        var isForBucks = ShopInvenMgr.IsBucksBuyLure(lure.id);
        Offer(isForBucks ? lure.bucks : lure.coins, isForBucks, isLocked);
        // A locked lure shows the stage it needs in place of the discount, though its price has
        // been offered.
        if (isLocked)
            Shop.SetUnlockStage(lure.rank);
        else
            Shop.SetDiscount(lure.sales);
    }
}
