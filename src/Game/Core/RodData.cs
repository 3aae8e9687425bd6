namespace Ostrelle.Game;

/// <summary>A rod of the catalogue, and how the player's copy stands.</summary>
public sealed class RodData : GearData
{
    public int power, powerBase;
    public float powerOffset;

    public string RodName_lang => Texts.GetRodName(id);
    public int RodGrade => Grade(Texts.GetRodGrade(id));
    protected override int GearGrade => RodGrade;
    public int RodGradeStar => Stars(Texts.GetRodGradeStar(id));

    /// <summary>Each level adds a little more than the one before; every step is cut to a whole number, in single precision.</summary>
    public int getPowerByLevel(int lv)
    {
        var sum = powerBase;
        for (var level = 1; level <= lv; level++)
            sum += (int)(powerOffset * ((level + 1) * 0.1f + 1));
        return sum;
    }

    public void SetMaxDuration() => curMaxDuration = curDuration = duration;

    public override string[] NextLevel => [$"{Hub.m_SourceTextData.Get_STR()} {power} → {getPowerByLevel(upgradeLevel + 1)}"];

    protected override void SetStrength(int level) => power = getPowerByLevel(level);

    public static RodData Read(TableRow row)
    {
        var rod = new RodData
        {
            id = row.Id, index = row.Int(0), rank = row.Int(1), maxLevel = row.Int(2), limitBuy = row.Int(3), coins = row.Int(4), bucks = row.Int(5),
            duration = row.Float(6), powerBase = row.Int(7), powerOffset = row.Float(8), abPrefabPath = row.Text(9),
            repairMaxPrice = row.Float(10), upgradeBasePrice = row.Int(11),
        };
        rod.power = rod.powerBase;
        rod.SetMaxDuration();
        return rod;
    }
}
