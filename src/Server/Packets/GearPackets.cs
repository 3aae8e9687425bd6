/*
 * Handles the gear a player owns: listing, equipping, repairing, upgrading, buying, selling and
 * getting back a lost lure. A rod or line is one piece with a level and a durability, and its
 * Count tells the spare copies beside it; for lures Count is the stock itself. Repair and upgrade
 * find the piece through FindRodOrLine and settle the price in Pay, which knows coins, bucks and
 * the free turn of a lesson. Buying and selling take their prices from the gear tables, and
 * purchases are handed out through Rewards.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>What a player owns, wears out, mends, improves, buys and sells.</summary>
public sealed class GearPackets(GameTables tables, Rewards rewards, Road road) : IPackets, ICatchUp
{
    /// <summary>
    /// What the client sends as the kind of money. Buy accepts the first two, while Pay also takes
    /// PayNothing during a lesson.
    /// </summary>
    const int PayCoins = 0, PayBucks = 1, PayNothing = 2;
    const int MostAtOnce = 100;
    const int SalePercent = 50;
    /// <summary>Answered in place of the spare copies when the last piece is sold.</summary>
    const int NoneLeft = -1;
    /// <summary>
    /// Sent by Equip for a kind of which nothing is in use.
    /// </summary>
    const long NoRow = -1;

    public void Register(PacketTable packets)
    {
        packets.Ask(5002, List);
        packets.Change<Json_5003>(5003, Equip);
        packets.Change<Json_5000>(5000, Repair);
        packets.Change<Json_5009>(5009, RepairBoth);
        packets.Change<Json_5001>(5001, Upgrade);
        packets.Change<Json_5004>(5014, Buy);
        packets.Change<Json_5020>(5020, Sell);
        packets.Ask(5021, _ => new Result_5021 { data = { ratio = SalePercent } });
        packets.Change<Json_5010>(5010, RecoverLure);
        packets.Ask(5011, _ => new Result_Code());
    }

    /// <summary>Some gear had more upgrades once, which brought no more than today's few.</summary>
    public void CatchUp(Account account)
    {
        // Levels above the table's maximum are cut to it and lower ones stay, so running this
        // again changes nothing. Lures and reels are passed over.
        foreach (var gear in account.Gear.Where(gear => gear.Kind is GearKind.Rod or GearKind.Line))
            gear.Level = Math.Min(gear.Level, tables.Gear[gear.Id].MaxLevel);
    }

    static Result_5002 List(Account account) => new()
    {
        GetData = [.. account.Gear.Select(gear => new Result_5002.Result_5002_Data
        {
            rType = $"{(int)gear.Kind}", rIndex = gear.Row, rID = gear.Id, rLv = gear.Level, rDur = gear.Durability, rCount = gear.Count,
        })],
    };

    static Result_5003 Equip(Account account, Json_5003 request)
    {
        // The start of the game only asks what is in use.
        if (request.type >= 0)
        {
            // Row and kind must both match, because the kind is also the place in Equipped.
            // Otherwise a lure's row could be put in the rod's place.
            var gear = Rule.Find(account.Gear.Find(gear => gear.Row == request.rIndex && (int)gear.Kind == request.type), "this gear is not the player's");
            account.Equipped[request.type] = gear.Row;
        }
        return new()
        {
            data =
            {
                rodIndex = Row(GearKind.Rod), lineIndex = Row(GearKind.Line), lureIndex = Row(GearKind.Lure), reelIndex = Row(GearKind.Reel),
            },
        };

        long Row(GearKind kind) => account.EquippedGear(kind)?.Row ?? NoRow;
    }

    /// <summary>Brings back the lure that the last lost fish took along.</summary>
    Result_5010 RecoverLure(Account account, Json_5010 request)
    {
        var trip = account.Trip;
        // The fight and the lure must be those noted on the trip. The null check keeps a trip
        // without a loss from matching.
        Rule.Require(trip.LostFight != null && trip.LostFight == request.battleIndex && trip.LostLure == request.lureIndex, "no such lure was lost");
        var lure = Rule.Find(account.Gear.Find(gear => gear.Kind == GearKind.Lure && gear.Row == request.lureIndex), "the player never had this lure");
        account.PayBucks(GearRules.BucksForLostLure(tables.Gear[lure.Id].Bucks));
        // Forgetting the fight makes the offer good for one lure: a second request fails the check
        // above.
        trip.LostFight = null;
        lure.Count++;
        return new() { data = { coin = account.Bucks } };
    }

    internal Result_5000 Repair(Account account, Json_5000 request)
    {
        // Mend runs first, as its result is the price that Pay takes.
        Pay(account, Mend(account, (GearKind)request.type, request.id), request.rtype, LessonRules.Repair);
        return new() { data = { SC = account.Coins, coin = account.Bucks } };
    }

    Result_5009 RepairBoth(Account account, Json_5009 request)
    {
        // A negative id leaves that piece out. The two prices are added before Pay, so a payment
        // in bucks converts the sum once and not each part by itself.
        var coins = 0;
        if (request.rid >= 0)
            coins += Mend(account, GearKind.Rod, request.rid);
        if (request.lid >= 0)
            coins += Mend(account, GearKind.Line, request.lid);
        Pay(account, coins, request.rtype, LessonRules.Repair);
        return new() { data = { SC = account.Coins, coin = account.Bucks } };
    }

    internal Result_5001 Upgrade(Account account, Json_5001 request)
    {
        var (gear, row) = FindRodOrLine(account, (GearKind)request.type, request.id);
        // Copies, coins and points all depend on the level before the upgrade.
        var copies = GearRow.CopiesForUpgrade(gear.Level);
        Rule.Require(gear.Level < row.MaxLevel, "it is fully upgraded");
        Rule.Require(gear.Count >= copies, "too few copies");
        // The free upgrade belongs to the draw lesson: its box hands out two rods, and the second
        // is the copy used up here. Once that lesson is marked as done, PayNothing is refused.
        Pay(account, row.UpgradeCoins(gear.Level), request.utype, LessonRules.Draw);

        // Read before Level goes up, or the points would be those of the next upgrade.
        var points = row.PointsForUpgrade(gear.Level);
        gear.Count -= copies;
        gear.Level++;
        account.GotchaPoints += points;
        return new() { data = { SC = account.Coins, coin = account.Bucks, curCount = gear.Count, getToken = points, token = account.GotchaPoints } };
    }

    internal Result_5004 Buy(Account account, Json_5004 request)
    {
        // An id that is not in the table gives null here and is refused, where the indexer would
        // throw.
        var row = Rule.Find(tables.Gear.GetValueOrDefault(request.rID), $"there is no gear {request.rID}");
        Rule.Require((int)row.Kind == request.type, "it is of another kind");
        Rule.Require(request.bcount is >= 1 and <= MostAtOnce, $"{request.bcount} can't be bought at once");
        // A piece has one kind of money, set by its id. The client must name the same one, so that
        // it can't pay in a money the player didn't see.
        Rule.Require(request.btype == (GearRules.IsForBucks(row.Id) ? PayBucks : PayCoins), "it is sold for the other money");
        var owned = account.FindGear(row.Kind, row.Id);
        // The lock holds for the first piece only; who owns one already may buy more of it
        // whatever the rank.
        Rule.Require(owned != null || IsUnlocked(account, row), "it is still locked");
        Rule.Require(owned == null || row.Kind != GearKind.Reel, "the player has this reel already");

        // The price is widened to long before it is multiplied. A hundred pieces at 30,000,000
        // come to 3,000,000,000, which an int can't hold.
        if (GearRules.IsForBucks(row.Id))
            account.PayBucks((long)row.Bucks * request.bcount);
        else
            account.PayCoins((long)row.Coins * request.bcount);
        // Lures are bought by the pack, so the number asked for is multiplied by the pack's size;
        // other gear is counted by the piece.
        var gear = rewards.GiveGear(account, row.Id, row.Kind == GearKind.Lure ? request.bcount * GearRules.LuresInPack : request.bcount);
        return new() { data = { rIndex = gear.Row, rCount = gear.Count, SC = account.Coins, bucks = account.Bucks } };
    }

    /// <summary>
    /// Lures open with the road and reels from the start. Rods and lines open with the level, where
    /// rank 0 belongs to level 1: a player at level 5 may buy up to rank 4.
    /// </summary>
    bool IsUnlocked(Account account, GearRow row) => row.Kind switch
    {
        GearKind.Lure => road.LastCleared(account) >= row.Rank,
        GearKind.Reel => true,
        _ => account.Level - 1 >= row.Rank,
    };

    Result_5020 Sell(Account account, Json_5020 request)
    {
        var gear = Rule.Find(account.FindGear((GearKind)request.type, request.rID), "this gear is not the player's");
        var row = tables.Gear[gear.Id];
        // The result is what the client shows as left: the remaining count, or NoneLeft when a rod
        // or line is gone altogether.
        var left = gear.Kind switch
        {
            GearKind.Lure => SellLures(account, gear, row, request.scount),
            GearKind.Reel => throw new RefusedException("reels can't be sold"),
            _ => SellRodOrLine(account, gear, row, request.scount),
        };
        return new() { data = { rCount = left, SC = account.Coins } };
    }

    static int SellLures(Account account, Gear gear, GearRow row, int count)
    {
        // The table's price is for a pack, so only whole packs are taken. This also keeps the
        // division below free of a remainder.
        Rule.Require(count > 0 && count % GearRules.LuresInPack == 0 && count <= gear.Count, $"{count} of {gear.Count} lures can't be sold");
        gear.Count -= count;
        account.Coins += SalePrice(row.Coins) * (count / GearRules.LuresInPack);
        return gear.Count;
    }

    /// <summary>Spare copies go first, each at the sale price of a new piece; the piece itself brings back a part of its upgrades, too.</summary>
    static int SellRodOrLine(Account account, Gear gear, GearRow row, int count)
    {
        Rule.Require(count == 1, $"{count} can't be sold at once");
        // With two spare copies one is sold and 1 is returned. With none, the piece itself goes
        // and the answer is NoneLeft, since 0 would mean that the piece is still there.
        if (gear.Count > 0)
        {
            account.Coins += SalePrice(row.Coins);
            return --gear.Count;
        }
        // Otherwise Equipped would go on naming a row that is no longer in the player's gear.
        Rule.Require(account.Equipped[(int)gear.Kind] != gear.Row, "it is in use");
        account.Coins += SalePrice(row.Coins + row.UpgradeValue(gear.Level));
        account.Gear.Remove(gear);
        return NoneLeft;
    }

    static int SalePrice(int coins) => GearRules.SalePrice(coins, SalePercent);

    /// <summary>Makes it as new and tells the price in coins.</summary>
    int Mend(Account account, GearKind kind, int id)
    {
        var (gear, row) = FindRodOrLine(account, kind, id);
        // The price depends on the wear, so it must be read before the durability is restored.
        var coins = row.RepairCoins(gear.Durability);
        gear.Durability = row.Durability;
        return coins;
    }

    (Gear Gear, GearRow Row) FindRodOrLine(Account account, GearKind kind, int id)
    {
        // The kind comes as a number from the client and is merely cast, so this also stops
        // numbers that stand for no kind.
        Rule.Require(kind is GearKind.Rod or GearKind.Line, "only rods and lines wear out and improve");
        return (Rule.Find(account.FindGear(kind, id), "this gear is not the player's"), tables.Gear[id]);
    }

    static void Pay(Account account, int coins, int money, int freeLesson)
    {
        switch (money)
        {
            case PayCoins: account.PayCoins(coins); break;
            case PayBucks: account.PayBucks(GearRules.InBucks(coins)); break;
            // Free for as long as the given lesson is not marked as done; the price is then left
            // out of account.
            case PayNothing: Rule.Require(!account.Lessons[freeLesson], "it was free in the lesson only"); break;
            default: throw new RefusedException($"there is no money {money}");
        }
    }
}
