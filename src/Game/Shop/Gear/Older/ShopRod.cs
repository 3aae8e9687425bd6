/*
 * Supplies ShopGear with rods: the store gives the count and the pieces, and the inventory tells
 * which index is equipped.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The rods of the older shop.</summary>
public sealed class ShopRod : ShopGear
{
    public override int Count => Store.GetRodCount();
    public override int Target => Inventory.m_iEquipRodIndex;
    protected override GearData Selected => Rod;
    protected override bool IsForBucks => ShopInvenMgr.IsBucksBuyRod(Rod.id);
    protected override (int, int) Rating => (Rod.RodGrade, Rod.RodGradeStar);
    protected override (string, Func<UI_SystemFont, string>)[] StatNames => [("icon/flame", static texts => texts.GetPower())];

    /// <summary>
    /// Looked up again at each use, so it follows the selection and needs one to have been made.
    /// </summary>
    RodData Rod => Store.GetRodData(m_iSelectedIndex)!;

    public override void BuildCard(SceneObject row, int place) => GearCard.Of(Store.GetRodData(place)!).Build(row, place);

    public override void Buy() => Hub.BuyRod(Rod);

    /// <summary>
    /// Without an equipped rod the comparison is with 0. The bar is full at level maxLevel - 1, so
    /// a maxLevel of 10 asks for level 9.
    /// </summary>
    protected override void ShowStats() => stats[0].Show(Rod.power, Player.Instance.GetEquippedRodData()?.power ?? 0, Rod.getPowerByLevel(Rod.maxLevel - 1));
}
