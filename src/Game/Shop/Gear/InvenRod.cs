/*
 * Supplies the rod list and the rod's single stat to InvenWorkshop, which does the showing,
 * upgrading and locking.
 */
namespace Ostrelle.Game;

/// <summary>The chosen rod.</summary>
public sealed class InvenRod : InvenWorkshop
{
    public override int Kind => 0;
    public override IReadOnlyList<GearCard> Cards => [.. Inventory.rodList.Select(GearCard.Of)];
    public override int EquippedIndex => Inventory.m_iEquipRodIndex;
    public override GearData Selected => Rod;
    protected override IReadOnlyCollection<GearData> All => Inventory.rodList;

    RodData Rod => Inventory.rodList[m_iSelectedIndex];

    protected override void Equip() => Inventory.EquipRodByID(Rod.id);

    /// <summary>
    /// Levels count from zero, so maxLevel - 1 gives the power at the top level. Without an
    /// equipped rod the comparison is with 0.
    /// </summary>
    protected override void ShowStats() =>
        Stats[0].Show(Rod.power, Player.GetEquippedRodData()?.power ?? 0, Rod.getPowerByLevel(Rod.maxLevel - 1));
}
