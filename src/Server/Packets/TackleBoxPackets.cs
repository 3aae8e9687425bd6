using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Tackle boxes: a rod, a line and lures to go with them, for bucks. Each is sold as soon as its gear suits the player, the smallest from the start.</summary>
public sealed class TackleBoxPackets(GameTables tables, SuitableGear suitable, Rewards rewards) : IPackets
{
    const int ListVersion = 1;

    public void Register(PacketTable packets)
    {
        packets.Ask<Json_6016>(6016, (account, _) => new Result_6016 { data = { packageStoreList = [.. ForSale(account)], storeVer = ListVersion } });
        packets.Change<Json_6018>(6018, Buy);
        packets.Change<Json_5005>(5005, BuyByPrice);
    }

    Result_6018 Buy(Account account, Json_6018 request)
    {
        Rule.Require(request.storeVer == ListVersion, "the list is old", Json_6018.OldList);
        var box = Rule.Find(ForSale(account).FirstOrDefault(box => box.packageID == request.packageID), $"there is no box {request.packageID} yet");
        account.PayBucks(box.bucks, Json_6018.TooPoor);
        var (rod, line, lure) = HandOver(account, box);
        return new()
        {
            data =
            {
                myBucks = account.Bucks, myCoin = account.Coins, rod_id = rod.Id, rod_index = rod.Row, line_id = line.Id, line_index = line.Row,
                lure_id = lure.Id, lure_index = lure.Row, lure_count = box.lureCount,
            },
        };
    }

    /// <summary>The same boxes by their place in the price table.</summary>
    Result_5005 BuyByPrice(Account account, Json_5005 request)
    {
        var box = Rule.Find(ForSale(account).ElementAtOrDefault(request.shopindex - StoreIndex.TackleBoxes), $"{request.shopindex} is no box yet");
        account.PayBucks(tables.Prices.Of(request.shopindex));
        var (rod, line, lure) = HandOver(account, box);
        return new()
        {
            data =
            {
                rodIndex = rod.Row, rodID = rod.Id, rodDur = rod.Durability, lineIndex = line.Row, lineID = line.Id, lineDur = line.Durability,
                lureIndex = lure.Row, lureCount = box.lureCount, item408 = account.ItemCount(408), item409 = account.ItemCount(409), item410 = account.ItemCount(410),
                bucks = account.Bucks,
            },
        };
    }

    /// <summary>Each box is better than the one before, so they keep their places.</summary>
    IEnumerable<PackageData> ForSale(Account account) =>
        tables.TackleBoxes.TakeWhile(box => suitable.Suits(account, box.rodID) && suitable.Suits(account, box.lineID));

    (Gear Rod, Gear Line, Gear Lure) HandOver(Account account, PackageData box) =>
        (rewards.GiveGear(account, box.rodID, 1), rewards.GiveGear(account, box.lineID, 1), rewards.GiveGear(account, box.lureID, box.lureCount));
}
