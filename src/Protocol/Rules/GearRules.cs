namespace Ostrelle.Protocol;

/// <summary>What work on rods and lines costs.</summary>
public static class GearRules
{
    public const int LuresInPack = 50;

    const int CoinsForBuck = 100;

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
