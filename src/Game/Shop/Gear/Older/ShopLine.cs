/*
 * Supplies the lines to the shared gear panel, reading them by place from the store; Line follows
 * m_iSelectedIndex on each use.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The lines of the older shop.</summary>
public sealed class ShopLine : ShopGear
{
    public override int Count => Store.GetLineCount();
    /// <summary>
    /// The inventory's index serves directly as a card's place, which relies on Fill keeping the
    /// inventory's order.
    /// </summary>
    public override int Target => Inventory.m_iEquipLineIndex;
    protected override GearData Selected => Line;
    protected override bool IsForBucks => ShopInvenMgr.IsBucksBuyLine(Line.id);
    protected override (int, int) Rating => (Line.LineGrade, Line.LineGradeStar);
    /// <summary>
    /// Two entries, so BuildInfo sets them side by side.
    /// </summary>
    protected override (string, Func<UI_SystemFont, string>)[] StatNames =>
        [("icon/shield", static texts => texts.GetTension()), ("icon/ruler", static texts => texts.GetLimit())];

    LineData Line => Store.GetLineData(m_iSelectedIndex)!;

    public override void BuildCard(SceneObject row, int place) => GearCard.Of(Store.GetLineData(place)!).Build(row, place);

    public override void Buy() => Hub.BuyLine(Line);

    protected override void ShowStats() => InvenLine.ShowStats(stats, Line);
}
