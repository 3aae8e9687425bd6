namespace Ostrelle.Protocol;

/// <summary>What work on rods and lines costs.</summary>
public static class GearRules
{
    const int CoinsForBuck = 100;

    /// <param name="missing">Of its durability.</param>
    public static int RepairCoins(float missing, float durability, float fullPrice) =>
        missing <= 0 ? 0 : (int)MathF.Ceiling(fullPrice * (MathF.Ceiling(missing) / durability));

    /// <summary>The same work, paid in bucks.</summary>
    public static int InBucks(int coins) => (coins + CoinsForBuck - 1) / CoinsForBuck;

    /// <summary>Spare copies that the next upgrade takes.</summary>
    /// <param name="upgrades">Those it has had.</param>
    public static int CopiesForUpgrade(int upgrades) => upgrades / 5 + 1;

    public static int UpgradeCoins(int upgrades, int basePrice) => CopiesForUpgrade(upgrades) * basePrice;
}
