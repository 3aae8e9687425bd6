/*
 * Runs a cast from its payment to the sale of the fish, with account.Trip carrying the state
 * between packets. Cast pays energy and gear wear and sets IsCast; EndFight clears it and stores a
 * won fight in Landed. PayCatch takes Landed, pays experience, money, album and league, tells the
 * counters and puts a fish into InHand, which SellFish empties. Each step uses up what the one
 * before it left, so it can't be repeated for the same fight.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>A cast, its fight and what comes of it.</summary>
public sealed class FishingPackets(
    GameTables tables, Catches catches, Records records, League league, HotTime hotTime, IReadOnlyList<ILandedFish> counters) : IPackets
{
    const int Caught = 1;
    const int InTournament = 1;
    const int TournamentWater = 3, PaidInAdvance = 4;

    public void Register(PacketTable packets)
    {
        packets.Change<Json_6003>(6003, Cast);
        packets.Change<Json_2060>(2060, EndFight);
        packets.Change<Json_6023>(6023, PayCatch);
        packets.Change<Json_6005>(6005, SellFish);
        packets.Change<Json_6009>(6009, UseUpLure);
        packets.Change<Json_6013>(6013, UseItem);
        packets.Ask(6002, BestSizes);
        // World 1 ranks against all simulated players, other values against friends; 6024 uses the
        // same board for the league rivals.
        packets.Ask<Json_6006>(6006, (account, request) => records.Board(account, request.fishid, request.world == 1 ? SimulatedPlayer.All : account.Friends.Players));
        packets.Ask<Json_6006>(6024, (account, request) => records.Board(account, request.fishid, league.Rivals(account)));
    }

    Result_6003 Cast(Account account, Json_6003 request)
    {
        if (request.item1 == 1)
            account.UseItem(PrizeIds.Pheromone);
        PayCast(account, request.fishing_type);
        return new()
        {
            data =
            {
                energy = account.Energy, energyTime = Energy.NextPoint(account),
                item408 = account.ItemCount(408), item409 = account.ItemCount(409), item410 = account.ItemCount(410),
            },
        };
    }

    /// <summary>
    /// Shared by Cast and EndFight. An unknown water is refused before energy is spent; gear that
    /// is missing or worn down to 0 is passed over, so Durability does not go negative.
    /// </summary>
    void PayCast(Account account, int water)
    {
        Rule.Require(Energy.CastCosts(account).TryGetValue(water, out var cost), $"there is no water {water}");
        Energy.Spend(account, hotTime.PriceOf(cost));
        // What the client reports of the wear may be older than a repair whose answer it never got.
        if (water != PaidInAdvance)
            foreach (var kind in new[] { GearKind.Rod, GearKind.Line })
                if (account.EquippedGear(kind) is { Durability: > 0 } gear)
                    gear.Durability--;
        account.Trip.IsCast = true;
    }

    /// <summary>
    /// Without a report of the cast the water is derived from the map: outside tournaments map 7
    /// gives 2 - 1 = 1 and map 8 gives 2 - 0 = 2.
    /// </summary>
    Result_Code EndFight(Account account, Json_2060 log)
    {
        // The report of a cast can get lost on its way; then the cast is paid for here.
        if (!account.Trip.IsCast)
            PayCast(account, log.tournamentFlag == InTournament ? TournamentWater : 2 - log.mapIndex % 2);
        account.Trip.IsCast = false;
        // A lost fight also drops an earlier catch that was not yet paid. Grade and weight are
        // filled in by PayCatch.
        account.Trip.Landed = log.bSuccess == Caught ? new Catch { Fish = log.fishid, Map = log.mapIndex } : null;
        (account.Trip.LostFight, account.Trip.LostLure) = (log.bSuccess == Caught ? null : log.bIndex, log.lureIndex);
        return new();
    }

    /// <summary>Also pays the catches of tournaments.</summary>
    internal Result_6023 PayCatch(Account account, Json_6023 report)
    {
        // Taking the catch first makes a repeated report fail before anything is paid.
        var caught = TakeLanded(account, report.fishid);
        caught.Grade = report.fishGrade;
        caught.Weight = report.fishwe;
        catches.Check(caught);

        // The client's figure counts up to the computed limit: with a limit of 40, 55 gives 40 and
        // -3 gives 0. The limit must not be negative, or Clamp throws.
        Levels.AddExperience(account, Math.Clamp(report.gExp, 0, catches.Experience(account, caught)));
        var (coins, bucks) = Catches.Find(account, caught.Fish);
        account.Coins += coins;
        account.Bucks += bucks;
        if (catches.IsSpecies(caught.Fish))
            EnterInAlbum(account, caught);
        // Cleared first, so that a catch that is no fish leaves no older fish to sell.
        account.Trip.InHand = null;
        var leaguePoints = 0;
        if (Catches.IsFish(caught.Fish))
        {
            leaguePoints = league.AddFish(account, caught.Grade);
            foreach (var counter in counters)
                counter.Count(account, caught);
            account.Trip.InHand = caught;
            account.Trip.Uncounted++;
        }
        account.Gauge = Math.Clamp(report.gauge, 0, 100);

        return new()
        {
            data =
            {
                myLv = account.Level, uExp = account.Experience, nExp = Levels.Needed(account.Level), tExp = account.TotalExperience,
                SC = account.Coins, bucks = account.Bucks, myRing = account.GotchaPoints, itemAmount = [.. account.Items],
                myEnergy = account.Energy, myEnergyTime = Energy.NextPoint(account),
                album = account.Album.Count, worldRank = records.WorldRank(account),
                rivalRank = league.Group(account).PlaceOf(account), rivalPoint = account.League.Points, curRivalPoint = leaguePoints,
            },
        };
    }

    static Catch TakeLanded(Account account, int fish)
    {
        var landed = account.Trip.Landed;
        Rule.Require(landed != null && landed.Fish == fish, $"no fight has landed {fish}");
        account.Trip.Landed = null;
        return landed;
    }

    /// <summary>The first of a species pays bucks, a record gotcha points.</summary>
    void EnterInAlbum(Account account, Catch caught)
    {
        // A first catch pays bucks but no shells. Later ones must beat Best: with 30 on record, 30
        // pays nothing and 31 pays.
        if (!account.Album.TryGetValue(caught.Fish, out var record))
        {
            account.Album[caught.Fish] = record = new CatchRecord();
            account.Bucks += FishRules.FirstCatchBucks;
        }
        else if (caught.Weight > record.Best)
            account.GotchaPoints += FishRules.RecordShells;

        record.Caught++;
        // Must come after the comparison above, which needs the old Best.
        record.Best = Math.Max(record.Best, caught.Weight);
        if (catches.IsAtHome(caught) && !record.Maps.Contains(caught.Map))
            record.Maps.Add(caught.Map);
    }

    Result_6005 SellFish(Account account, Json_6005 request)
    {
        var fish = account.Trip.InHand;
        Rule.Require(fish != null && request.fishid == fish.Fish.ToString(), "this fish is not in the player's hands");
        // Emptied so that the fish can be sold once; the price comes from catches, not from the
        // request.
        account.Trip.InHand = null;
        account.Coins += catches.Price(fish);
        return new() { data = { SC = account.Coins } };
    }

    static Result_6009 UseUpLure(Account account, Json_6009 request)
    {
        var lure = account.Gear.Find(gear => gear.Kind == GearKind.Lure && gear.Row == request.rIndex);
        // An unknown row gets an empty answer instead of a refusal.
        if (lure == null)
            return new();
        lure.Count = Math.Max(0, lure.Count - 1);
        return new() { data = { rCount = lure.Count } };
    }

    Result_6013 UseItem(Account account, Json_6013 request)
    {
        var price = request.useItem switch
        {
            PrizeIds.PowerItem => tables.Prices.Of(StoreIndex.PowerItem),
            PrizeIds.QuickHook => tables.Prices.Of(StoreIndex.QuickHook),
            _ => 0,
        };
        // An item with a price that the player has none of is paid with bucks and used at once, so
        // the stock is not touched; in other cases it goes through the account's own UseItem.
        if (price > 0 && account.ItemCount(request.useItem) == 0)
            account.PayBucks(price);
        else
            account.UseItem(request.useItem);
        return new() { data = { itemIndex = request.useItem, itemAmounts = [.. account.Items] } };
    }

    static Result_6002 BestSizes(Account account) => new()
    {
        GetData = [.. account.Album.Select(fish => new Result_6002.Result_6002_Data
        {
            fishid = fish.Key, fishrecord = fish.Value.Best.ToString(),
        })],
    };
}
