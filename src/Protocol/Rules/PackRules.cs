namespace Ostrelle.Protocol;

/// <summary>What the packs of the price table cost in bucks, and what is in them.</summary>
public static class PackRules
{
    public static readonly (int Bucks, int Amount)[]
        Coins = [(100, 5000), (200, 10000), (400, 24000), (600, 37500), (1000, 66500), (2000, 160000)],
        Energy = [(20, 20), (40, 50), (100, 130), (160, 220), (350, 500), (500, 750)];

    /// <summary>Of a row of the store, for bucks.</summary>
    public static int PriceOf(BucksShopData row) => row.eventPayAmount > 0 ? row.eventPayAmount : row.payAmount;

    /// <summary>What a row of the store gives, with all that comes on top.</summary>
    public static int AmountOf(BucksShopData row) => row.getAmount + row.bonusAmount + row.eventAmount;
}
