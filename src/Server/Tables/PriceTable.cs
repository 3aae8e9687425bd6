/*
 * Gathers the prices of gear, boxes, packs and single offers into one list, and finds them by shop
 * index. Gear gets its index from StoreIndex.OfGear, while Pack and ConsumableRows count upward
 * from a first index. The list is built once in the constructor; Of reads one price and Rows gives
 * them all.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The prices that the shops look up, by shop index. What is missing here would be free on the player's screen.</summary>
public sealed class PriceTable
{
    readonly Dictionary<int, PriceRow> rows;

    public PriceTable(IEnumerable<GearRow> gear, IEnumerable<PackageData> tackleBoxes)
    {
        IEnumerable<PriceRow> all =
        [
            .. gear.Select(piece => new PriceRow(StoreIndex.OfGear(piece.Id), piece.Bucks, piece.Index)),
            .. Pack(StoreIndex.TackleBoxes, [.. tackleBoxes.Select(box => box.bucks)]),
            .. Pack(StoreIndex.CoinPacks, [.. PackRules.Coins.Select(pack => pack.Bucks)]),
            .. Pack(StoreIndex.EnergyPacks, [.. PackRules.Energy.Select(pack => pack.Bucks)]),
            .. ConsumableRows(),
            new(StoreIndex.PowerUp, 20, 0),
            .. Pack(StoreIndex.TankUpgrades, 2, 4, 6, 8, 10, 12, 14, 16, 18, 20),
            new(StoreIndex.PowerItem, 5, 0),
            new(StoreIndex.QuickHook, 5, 1),
            new(StoreIndex.TenDraws, 90, 0),
            new(StoreIndex.FriendPointDraw, 100, 0),
        ];
        // Two rows with the same index throw here, so the ranges above must not run into each
        // other when a pack grows.
        rows = all.ToDictionary(row => row.ShopIndex);
    }

    public IEnumerable<PriceRow> Rows => rows.Values;

    public int Of(int shopIndex) => Rule.Find(rows.GetValueOrDefault(shopIndex), $"nothing is sold as {shopIndex}").Price;

    /// <summary>
    /// The third tank upgrade, for example, gets the index TankUpgrades + 2, price 6 and order 2.
    /// </summary>
    static IEnumerable<PriceRow> Pack(int first, params int[] prices) => prices.Select((price, i) => new PriceRow(first + i, price, i));

    /// <summary>Eighteen consumables. The number after the sixth was never given out.</summary>
    static IEnumerable<PriceRow> ConsumableRows()
    {
        int[] orders = [1, 3, 5, 2, 4, 6, 7, 9, 11, 13, 15, 17, 8, 10, 12, 14, 16, 18];
        int[] prices = [10, 10, 10, 100, 100, 100, 2, 2, 2, 2, 2, 2, 20, 20, 20, 20, 20, 20];
        // Skips the offset 6: the sixth row gets 5, the seventh 7 (price 2, order 7) and the last
        // 18. Both arrays must stay equally long, as they are matched by position.
        return orders.Select((order, i) => new PriceRow(StoreIndex.Consumables + (i < 6 ? i : i + 1), prices[i], order));
    }
}
