/*
 * Lays out and fills the info card for rods and lines. BuildInfo makes the labels and stat lines
 * that ShowItem later writes to. A subclass supplies the selected gear, its rating, its currency
 * and its stats, and this class decides between owned, locked and for sale.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>What rods and lines in the older shop share: rating, durability, the level they ask for, and their price.</summary>
public abstract class ShopGear : ShopPanel
{
    /// <summary>
    /// In the order of StatNames, which ShowStats has to follow.
    /// </summary>
    protected StatLine[] stats = [];
    Sprite sprGrade = null!;
    StarRow sprStar = null!;
    Label labDur = null!;

    protected abstract GearData Selected { get; }
    protected abstract bool IsForBucks { get; }
    protected abstract (int Grade, int Stars) Rating { get; }
    protected abstract (string Icon, Func<UI_SystemFont, string> Text)[] StatNames { get; }
    protected abstract void ShowStats();

    protected override void BuildInfo(SceneObject card)
    {
        sprGrade = card.Icon("sprGrade", "grade_e", (-248, 66), 48);
        sprStar = card.Stars("sprStar", (-144, 66), 30);
        card.Label("labDuration", "", (176, 66), TextStyles.Soft, 200, align: TextAlign.Right).Says(static texts => texts.GetStore_Equip(8));
        labDur = card.Label("labDur", "", (270, 66), TextStyles.Value with { Size = 20 }, 80, align: TextAlign.Right);
        card.Sprite("Line", "divider", (0, 32), 544, 2);
        card.Label("Title", "", (-270, 8), TextStyles.Soft with { Size = 15 }, 300, align: TextAlign.Left).Says(static texts => texts.GetStore_Equip(7));
        // A single stat takes the full 544 in the middle; two take 258 each, at -143 and 143.
        var width = 544f / StatNames.Length - (StatNames.Length > 1 ? 14 : 0);
        stats = [.. StatNames.Select((stat, i) => StatLine.Build(card, $"Stat_{i}", stat.Icon, stat.Text, (StatNames.Length == 1 ? 0 : (i - 0.5f) * 286, -44), width))];
    }

    protected override void ShowItem()
    {
        var gear = Selected;
        sprGrade.Name = GlobalData.getGradeSmallIconName(Rating.Grade);
        sprStar.ShowHalves(Rating.Stars);
        labDur.Text = gear.curMaxDuration.ToString();
        ShowStats();
        // Owned gear leaves here, so it gets neither lock, price nor discount.
        if (gear.IsOwned)
        {
            ShowOwned();
            return;
        }
        // Locked gear still goes to Offer with its price, along with the lock; a rank equal to the
        // gear's is enough.
        var isLocked = Player.Instance.Rank < gear.rank;
        if (isLocked)
            Shop.SetUnlockLv(gear.rank);
        Offer(IsForBucks ? gear.bucks : gear.coins, IsForBucks, isLocked);
        // The discount is shown only for a price in bucks.
        if (IsForBucks)
            Shop.SetDiscount(gear.sales);
    }
}
