using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What rods and lines share: prices, wear and upgrades. Everybody holds the one record of an id.</summary>
public abstract class GearData : IComparable<GearData>
{
    public int id, index;

    /// <summary>The place in the shop; comes with the price table.</summary>
    public int rangeIndex;

    /// <summary>The player's level index from which it may be used.</summary>
    public int rank = -1;

    /// <summary>Levels there are: 10 means 0 to 9.</summary>
    public int maxLevel;
    public int limitBuy, coins, bucks, sales;
    public float duration, repairMaxPrice;
    public int upgradeBasePrice;
    public string abPrefabPath = "";

    public int upgradeLevel;
    public float curDuration, curMaxDuration;

    /// <summary>Spare copies beyond the owned one; upgrades use them up.</summary>
    public int curCount;

    /// <summary>The server's row; above 0 it is owned.</summary>
    public long longIndex;
    public bool IsNewItem { get; set; }
    public bool IsOwned => longIndex > 0;
    public bool IsFullyUpgraded => upgradeLevel >= maxLevel - 1;
    public bool CanUpgrade => !IsFullyUpgraded && curCount >= GetNextCount(upgradeLevel);

    public int CompareTo(GearData? other) => rangeIndex.CompareTo(other!.rangeIndex);

    /// <summary>Spare copies that the next upgrade takes.</summary>
    public static int GetNextCount(int level) => GearRules.CopiesForUpgrade(level);

    public int RepairCoins => GearRules.GetRepairPrice(repairMaxPrice, curDuration, curMaxDuration);
    public int UpgradeCoins => GearRules.UpgradeCoins(upgradeLevel, upgradeBasePrice);

    /// <summary>Gotcha points that come with the next upgrade.</summary>
    public int UpgradePoints => GearRules.PointsForUpgrade(GearGrade, upgradeLevel);
    protected abstract int GearGrade { get; }

    /// <summary>What the next upgrade brings, in words.</summary>
    public abstract string[] NextLevel { get; }

    /// <summary>In words, for one that can't be upgraded.</summary>
    public string WhyNoUpgrade() => IsFullyUpgraded
        ? Texts.GetImpossibleUpgrade(1)
        : Texts.GetImpossibleUpgrade(0).Replace("@", $"{GetNextCount(upgradeLevel)}").Replace("#", $"{curCount}");

    public bool Upgrade()
    {
        SetUpgradeLevel(upgradeLevel + 1);
        return true;
    }

    /// <summary>Level 0 leaves the strength as it is.</summary>
    public void SetUpgradeLevel(int level)
    {
        upgradeLevel = level;
        if (level != 0)
            SetStrength(level);
    }

    /// <summary>The last copy is gone; another one would begin anew.</summary>
    public void Lose()
    {
        (longIndex, curCount, upgradeLevel, curDuration) = (0, 0, 0, curMaxDuration);
        SetStrength(0);
    }

    protected abstract void SetStrength(int level);

    /// <summary>3.5 stars are 35.</summary>
    internal static int Stars(string text) => float.TryParse(text, out var stars) ? (int)MathF.Round(stars * 10) : 0;

    internal static int Grade(string text) => int.TryParse(text, out var grade) ? grade : 0;
}
