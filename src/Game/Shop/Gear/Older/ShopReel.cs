/*
 * Fills the older shop's panel with the reels of the player's own reelList, so the place of a
 * card, the selected index and the index handed over in a purchase all mean the same entry.
 * ShowItem writes the bonus and then either marks the reel as owned or offers it for bucks with
 * its discount.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The reels of the older shop.</summary>
public sealed class ShopReel : ShopPanel
{
    Label labBonusValue = null!;

    public override int Count => Inventory.reelList.Count;
    public override int Target => SettingData.Instance.reelSkinType;

    ReelData Reel => Inventory.reelList[m_iSelectedIndex];

    public override void BuildCard(SceneObject row, int place) => GearCard.Of(Inventory.reelList[place]).Build(row, place);

    public override void Buy() => Hub.BuyReel(Reel, m_iSelectedIndex);

    protected override void BuildInfo(SceneObject card)
    {
        card.Label("Title", "", (-270, 84), TextStyles.Soft with { Size = 16 }, 300, align: TextAlign.Left).Says(static texts => texts.GetStore_Equip(14));
        labBonusValue = InvenPanelLayout.Bonus(card, (0, -16), 130);
    }

    protected override void ShowItem()
    {
        labBonusValue.Text = GearBonus.Describe(Reel);
        // The first reel counts as owned whatever its IsOwned says.
        if (m_iSelectedIndex == 0 || Reel.IsOwned)
            ShowOwned();
        else
        {
            Offer(Reel.bucks, isForBucks: true);
            Shop.SetDiscount(Reel.sales);
        }
    }
}
