using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Everything that the shops sell for bucks, by shop index. What is missing here would be free on the player's screen.</summary>
public sealed class PriceTable
{
    public const int Gear = 1000000;
    public const int Reels = 1000400;
    public const int TackleBoxes = 1000500;
    public const int CoinPacks = 1000600;
    public const int EnergyPacks = 1000610;
    public const int Consumables = 1000700;
    public const int PowerUp = 1000914;
    public const int TankUpgrades = 1002000;
    public const int PowerItem = 1003000;
    public const int QuickHook = 1003001;
    public const int TenDraws = 1004001;
    public const int FriendPointDraw = 1004004;

    readonly Dictionary<int, PriceRow> rows;

    public PriceTable(IEnumerable<GearRow> gear, IEnumerable<PackageData> tackleBoxes)
    {
        IEnumerable<PriceRow> all =
        [
            .. gear.Where(piece => piece.Kind != GearKind.Reel).Select(piece => new PriceRow(Gear + piece.Id, piece.Bucks, piece.Index)),
            .. gear.Where(piece => piece.Kind == GearKind.Reel).Select(piece => new PriceRow(Reels + piece.Index, piece.Bucks, piece.Index)),
            .. Pack(TackleBoxes, [.. tackleBoxes.Select(box => box.bucks)]),
            .. Pack(CoinPacks, 100, 200, 400, 600, 1000, 2000),
            .. Pack(EnergyPacks, 20, 40, 100, 160, 350, 500),
            .. ConsumableRows(),
            new(PowerUp, 20, 0),
            .. Pack(TankUpgrades, 2, 4, 6, 8, 10, 12, 14, 16, 18, 20),
            new(PowerItem, 5, 0),
            new(QuickHook, 5, 1),
            new(TenDraws, 90, 0),
            new(FriendPointDraw, 100, 0),
        ];
        rows = all.ToDictionary(row => row.ShopIndex);
    }

    public IEnumerable<PriceRow> Rows => rows.Values;

    public int Of(int shopIndex) => Rule.Find(rows.GetValueOrDefault(shopIndex), $"nothing is sold as {shopIndex}").Price;

    static IEnumerable<PriceRow> Pack(int first, params int[] prices) => prices.Select((price, i) => new PriceRow(first + i, price, i));

    /// <summary>Eighteen consumables. The number after the sixth was never given out.</summary>
    static IEnumerable<PriceRow> ConsumableRows()
    {
        int[] orders = [1, 3, 5, 2, 4, 6, 7, 9, 11, 13, 15, 17, 8, 10, 12, 14, 16, 18];
        int[] prices = [10, 10, 10, 100, 100, 100, 2, 2, 2, 2, 2, 2, 20, 20, 20, 20, 20, 20];
        return orders.Select((order, i) => new PriceRow(Consumables + (i < 6 ? i : i + 1), prices[i], order));
    }
}
