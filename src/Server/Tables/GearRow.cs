using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>A rod, line, lure or reel skin that exists in the game, with its prices.</summary>
public sealed record GearRow(GearKind Kind, int Id)
{
    /// <summary>Stands in the shop in this order.</summary>
    public int Index { get; init; }
    /// <summary>For rods and lines the level index, for lures the stage of the road that a buyer must have cleared.</summary>
    public int Rank { get; init; }
    public int Grade { get; init; }
    public int MaxLevel { get; init; }
    /// <summary>For one rod or line, or for <see cref="GearRules.LuresInPack"/> lures.</summary>
    public int Coins { get; init; }
    public int Bucks { get; init; }
    public int Durability { get; init; }
    public float RepairPrice { get; init; }
    public int UpgradePrice { get; init; }
    public float ExperienceBonus { get; init; }

    public int RepairCoins(int durability) => GearRules.GetRepairPrice(RepairPrice, durability, Durability);

    /// <param name="level">Counted from 1, like all levels here.</param>
    public static int CopiesForUpgrade(int level) => GearRules.CopiesForUpgrade(level - 1);

    public int UpgradeCoins(int level) => GearRules.UpgradeCoins(level - 1, UpgradePrice);

    /// <summary>What the upgrades up to a level add to the value of a piece that is sold.</summary>
    public int UpgradeValue(int level) => GearRules.UpgradeValue(Coins, level - 1);

    public int PointsForUpgrade(int level) => GearRules.PointsForUpgrade(Grade, level - 1);
}
