using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>A rod, line, lure or reel skin that exists in the game, with its prices.</summary>
public sealed record GearRow(GearKind Kind, int Id)
{
    /// <summary>Stands in the shop in this order.</summary>
    public int Index { get; init; }
    /// <summary>For rods and lines the level index, for lures the stage of the road that a buyer must have reached.</summary>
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

    public const int FirstReel = 800;

    /// <summary>The better gear costs bucks, the rest coins.</summary>
    public bool IsSoldForBucks => Kind switch
    {
        GearKind.Rod => Id == 116,
        GearKind.Line => Id == 216,
        GearKind.Lure => Id > 336,
        _ => true,
    };

    public int RepairCoins(int durability) => GearRules.GetRepairPrice(RepairPrice, durability, Durability);

    /// <param name="level">Counted from 1, like all levels here.</param>
    public static int CopiesForUpgrade(int level) => GearRules.CopiesForUpgrade(level - 1);

    public int UpgradeCoins(int level) => GearRules.UpgradeCoins(level - 1, UpgradePrice);

    /// <summary>What the upgrades up to a level add to the value of a piece that is sold.</summary>
    public int UpgradeValue(int level) =>
        Enumerable.Range(1, level - 1).Sum(step => (int)Math.Ceiling(Coins * step * 0.1m + (step > 4 ? Coins / 2 : 0)));

    public int PointsForUpgrade(int level) => (Grade * 5 + 10) * level;
}
