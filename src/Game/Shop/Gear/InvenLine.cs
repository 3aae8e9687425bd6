using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The chosen line. What the next level brings is told in turns: how much it holds, and how far it lets a fish run.</summary>
public sealed class InvenLine : InvenWorkshop
{
    const float TurnTime = 3;

    float m_fToggleTimer;
    bool tellsDistance;

    public override int Kind => 1;
    public override IReadOnlyList<GearCard> Cards => [.. Inventory.lineList.Select(GearCard.Of)];
    public override int EquippedIndex => Inventory.m_iEquipLineIndex;
    public override GearData Selected => Line;
    protected override IReadOnlyCollection<GearData> All => Inventory.lineList;

    LineData Line => Inventory.lineList[m_iSelectedIndex];

    public override void Update()
    {
        m_fToggleTimer += GameTime.Delta;
        if (m_fToggleTimer < TurnTime)
            return;
        m_fToggleTimer = 0;
        tellsDistance = !tellsDistance;
        if (!Line.IsFullyUpgraded)
            labNextLevel.Text = DescribeNextLevel();
    }

    protected override void Equip() => Inventory.EquipLineByID(Line.id);

    protected override void ShowStats() => ShowStats(Stats, Line);

    /// <summary>Its tension and its distance beside those of the line in use.</summary>
    public static void ShowStats(StatLine[] stats, LineData line)
    {
        var equipped = Player.GetEquippedLineData();
        stats[0].Show(Round(line.tension), Round(equipped?.tension ?? 0), line.getTensionByLevel(line.maxLevel - 1));
        stats[1].Show(Length(line.SnapDistance), Length(equipped?.SnapDistance ?? 0), Length(line.getSnapDistanceByLv(line.maxLevel - 1)), Distance(line.SnapDistance));
    }

    protected override string DescribeNextLevel() => Line.NextLevel[tellsDistance ? 1 : 0];

    public static string Distance(float metres) => $"{Length(metres)} {Hub.m_SourceTextData.GetFt()}";

    /// <summary>In the player's unit.</summary>
    static int Length(float metres) => Hub.GetDistanceValue(Round(metres));
    static int Round(float value) => (int)MathF.Round(value);
}
