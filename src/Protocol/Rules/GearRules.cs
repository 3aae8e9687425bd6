namespace Ostrelle.Protocol;

/// <summary>The numbers of gear, and what work on it costs and brings.</summary>
public static class GearRules
{
    /// <summary>Rods have the numbers from 101 up.</summary>
    public const int FirstLine = 200, FirstLure = 300, EndOfLures = 400, FirstReel = 800;

    public const int LuresInPack = 50;

    const int RodForBucks = 116, LineForBucks = 216, LastLureForCoins = 336;

    const int CoinsForBuck = 100;

    /// <summary>One rod, one line, the better lures and all reels cost bucks, the rest coins.</summary>
    public static bool IsForBucks(int id) => id is RodForBucks or LineForBucks or > LastLureForCoins;

    /// <param name="percent">Of its worth that the shop pays.</param>
    public static int SalePrice(int coins, int percent) => (coins * percent + 99) / 100;

    /// <summary>What its upgrades add to the worth of a piece that is sold.</summary>
    public static int UpgradeValue(int coins, int upgrades) =>
        Enumerable.Range(1, upgrades).Sum(step => (int)Math.Ceiling(coins * step * 0.1m + (step > 4 ? coins / 2 : 0)));

    /// <summary>Shells that come with the next upgrade.</summary>
    public static int PointsForUpgrade(int grade, int upgrades) => (grade * 5 + 10) * (upgrades + 1);

    /// <param name="repairMaxPrice">For a thing that is worn out.</param>
    /// <param name="currentD">What is left of its durability, and all of it.</param>
    public static int GetRepairPrice(float repairMaxPrice, float currentD, float maxD) =>
        currentD >= maxD ? 0 : (int)MathF.Ceiling(repairMaxPrice * (MathF.Ceiling(maxD - currentD) / maxD));

    /// <summary>The same work, paid in bucks.</summary>
    public static int InBucks(int coins) => (coins + CoinsForBuck - 1) / CoinsForBuck;

    /// <summary>For one lure that a fish took along.</summary>
    /// <param name="packPrice">In bucks, for a whole pack.</param>
    public static int BucksForLostLure(int packPrice) => (packPrice + LuresInPack - 1) / LuresInPack;

    /// <summary>Spare copies that the next upgrade takes.</summary>
    /// <param name="upgrades">Those it has had.</param>
    public static int CopiesForUpgrade(int upgrades) => upgrades / 5 + 1;

    public static int UpgradeCoins(int upgrades, int basePrice) => CopiesForUpgrade(upgrades) * basePrice;
}
