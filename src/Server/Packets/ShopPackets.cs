/*
 * Sends the price table and sells packs, consumables and upgrades for bucks. Prices come from the
 * table by shop index, while the index's distance from the start of its group tells which pack or
 * tank is meant. Packs and consumables are added to the account through Rewards; play items change
 * only its bucks and are described in the reply.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The price table and what is bought from it besides gear.</summary>
public sealed class ShopPackets(GameTables tables, Rewards rewards) : IPackets
{
    const int PricesVersion = 1;
    const int CoinPack = 0, EnergyPack = 1, Consumable = 2;
    /// <summary>
    /// Upgrades 0 to 5 stand for tanks 1 to 6.
    /// </summary>
    const int LargestTank = 6;

    /// <summary>
    /// Gives the item for each consumable's shop index; an index that is missing here is refused as
    /// not sold.
    /// </summary>
    static readonly Dictionary<int, int> ItemsByShopIndex = new()
    {
        [StoreIndex.Consumables] = PrizeIds.ReelItem,
        [StoreIndex.Consumables + 1] = PrizeIds.Pheromone,
        [StoreIndex.Consumables + 2] = PrizeIds.LuckyItem,
        [StoreIndex.PowerItem] = PrizeIds.PowerItem,
        [StoreIndex.QuickHook] = PrizeIds.QuickHook,
    };

    public void Register(PacketTable packets)
    {
        packets.Ask(4008, Prices);
        packets.Ask(4009, _ => new Result_4009 { data = { ver = PricesVersion } });
        packets.Change<Json_5006>(5006, BuyPack);
        packets.Change<Json_5008>(5008, BuyPlayItem);
    }

    Result_4008 Prices(Account account) => new()
    {
        storeData = [.. tables.Prices.Rows.Select(row => new Result_4008.Result_4008_Data
        {
            shopindex = row.ShopIndex, price = row.Price, rangeIndex = row.Order,
        })],
    };

    internal Result_5006 BuyPack(Account account, Json_5006 request)
    {
        Rule.Require(request.bcount >= 1, $"{request.bcount} can't be bought at once");
        // The cast makes the multiplication run in long: 2,000,000 times 2,000 would not fit in an
        // int.
        account.PayBucks((long)tables.Prices.Of(request.shopindex) * request.bcount);
        // Type and shop index have to agree, since each type measures the index from its own
        // group's start.
        var (reward, amount) = request.type switch
        {
            CoinPack => (PrizeIds.Coins, InPack(PackRules.Coins, request.shopindex - StoreIndex.CoinPacks)),
            EnergyPack => (PrizeIds.Energy, InPack(PackRules.Energy, request.shopindex - StoreIndex.EnergyPacks)),
            Consumable when ItemsByShopIndex.TryGetValue(request.shopindex, out var item) => (item, 1),
            _ => throw new RefusedException($"{request.shopindex} is not sold here"),
        };
        // An amount too large for an int throws here instead of wrapping round to a wrong or
        // negative one.
        rewards.Give(account, reward, checked(amount * request.bcount));
        return new() { data = { SC = account.Coins, energy = account.Energy, bucks = account.Bucks, itemAmounts = [.. account.Items] } };
    }

    /// <summary>
    /// The size is the position in the list of packs, and one outside it is refused.
    /// </summary>
    static int InPack((int Bucks, int Amount)[] packs, int size) =>
        size >= 0 && size < packs.Length ? packs[size].Amount : throw new RefusedException("there is no such pack");

    /// <summary>What lasts no longer than the game is open: more power for a fight, or a bigger one of the older tanks.</summary>
    Result_5008 BuyPlayItem(Account account, Json_5008 request)
    {
        // The third upgrade lies 2 above the start and is answered as tank 3. For the power-up
        // this number is out of range, so both tank fields become 0.
        var tank = request.shopindex - StoreIndex.TankUpgrades;
        var isTank = tank is >= 0 and < LargestTank;
        Rule.Require(isTank || request.shopindex == StoreIndex.PowerUp, $"{request.shopindex} is not sold here");
        account.PayBucks(tables.Prices.Of(request.shopindex));
        return new() { data = { fishTank = isTank ? tank + 1 : 0, tempUpgrade = isTank ? 1 : 0, SC = account.Coins, bucks = account.Bucks } };
    }
}
