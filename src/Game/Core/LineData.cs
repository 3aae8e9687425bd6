/*
 * Holds a line's table values and works out its strength for a level. Tension is stored and has to
 * be renewed through SetStrength when the level changes, while the snap distance is computed from
 * upgradeLevel at each read. Read builds an entry at its base tension with curDuration at its full
 * value.
 */
namespace Ostrelle.Game;

/// <summary>A line of the catalogue, and how the player's copy stands.</summary>
public sealed class LineData : GearData
{
    public float tension, tensionBase, tensionOffset;
    public float minDistance, maxDistance, lineSnapDistance, gearRatio;

    public string LineName_lang => Texts.GetLineName(id);
    public int LineGrade => Grade(Texts.GetLineGrade(id));
    protected override int GearGrade => LineGrade;
    public int LineGradeStar => Stars(Texts.GetLineGradeStar(id));

    /// <summary>Where it snaps, in metres, at its present level.</summary>
    public float SnapDistance => getSnapDistanceByLv(upgradeLevel);

    /// <summary>
    /// Base 20 and offset 3 give 32 at level 4; a fraction would be cut off.
    /// </summary>
    public int getTensionByLevel(int lv) => (int)(tensionBase + tensionOffset * lv);
    /// <summary>
    /// 30 with a gearRatio of 2 gives 30 + 2 * 3 * 1.5 = 39 at level 3.
    /// </summary>
    public float getSnapDistanceByLv(int lv) => lineSnapDistance + gearRatio * lv * 1.5f;

    public override string[] NextLevel =>
    [
        $"{Hub.m_SourceTextData.Get_TEN()} {getTensionByLevel(upgradeLevel)} → {getTensionByLevel(upgradeLevel + 1)}",
        $"{Texts.GetLimit()} {InvenLine.Distance(SnapDistance)} → {InvenLine.Distance(getSnapDistanceByLv(upgradeLevel + 1))}",
    ];

    /// <summary>
    /// Works from the base, not from the present tension, so repeated calls do not add up.
    /// </summary>
    protected override void SetStrength(int level) => tension = getTensionByLevel(level);

    public static LineData Read(TableRow row)
    {
        var line = new LineData
        {
            id = row.Id, index = row.Int(0), rank = row.Int(1), maxLevel = row.Int(2), limitBuy = row.Int(3), coins = row.Int(4), bucks = row.Int(5),
            duration = row.Float(6), tensionBase = row.Int(7), tensionOffset = row.Int(8), abPrefabPath = row.Text(9),
            minDistance = row.Float(10), maxDistance = row.Float(11), lineSnapDistance = row.Float(12), gearRatio = row.Float(13),
            repairMaxPrice = row.Float(14), upgradeBasePrice = row.Int(15),
        };
        line.tension = line.tensionBase;
        line.curDuration = line.curMaxDuration = line.duration;
        return line;
    }
}
