using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>
/// The older way to settle bucks: one number says what is bought, and the answer holds no more than what is left. Money that the
/// player's machine says it has earned is never taken from its word.
/// </summary>
public sealed class BucksSyncPackets(GameTables tables, GearPackets gear, ShopPackets shop) : IPackets
{
    const int Bucks = 1;
    const int CoinPack = 0, EnergyPack = 1, Consumable = 2;

    public void Register(PacketTable packets)
    {
        packets.Change<Json_2000>(2000, (account, request) => Settle(account, request.sIndex, 1));
        packets.ChangeOlder<GameJsonData_Upgrade>(2001, (account, request) =>
        {
            gear.Upgrade(account, new() { type = KindOf(request.id), id = request.id, utype = Bucks });
            return Total(account);
        });
        packets.ChangeOlder<GameJsonData_Repair>(2002, (account, request) =>
        {
            gear.Repair(account, new() { type = KindOf(request.id), id = request.id, rtype = Bucks });
            return Total(account);
        });
        packets.ChangeOlder<GameJsonData>(2003, (account, _) => Total(account));
        packets.Change<Json_2005>(2005, (account, request) => Settle(account, request.itemindex, request.itemcount));
    }

    /// <param name="index">In the price table; 0 only asks for the total.</param>
    Result_2000 Settle(Account account, int index, int count)
    {
        if (index != 0)
        {
            Rule.Require((long)tables.Prices.Of(index) * count <= account.Bucks, "too few bucks", Result_2000.TooPoor);
            Buy(account, index, count);
        }
        return Total(account);
    }

    static Result_2000 Total(Account account) => new() { data = { coin = account.Bucks } };

    int KindOf(int id) => (int)Rule.Find(tables.Gear.GetValueOrDefault(id), $"there is no gear {id}").Kind;

    void Buy(Account account, int index, int count)
    {
        var id = StoreIndex.GearOf(index);
        if (index < StoreIndex.CoinPacks)
            gear.Buy(account, new() { type = KindOf(id), rID = id, btype = Bucks, bcount = count });
        else
            shop.BuyPack(account, new()
            {
                type = index < StoreIndex.EnergyPacks ? CoinPack : index < StoreIndex.Consumables ? EnergyPack : Consumable, shopindex = index, bcount = count,
            });
    }
}
