/*
 * Sells a daily choice of rods and lines for gotcha points. Offers works the choice out afresh for
 * both Show and Buy, and the day as the seed makes it come out the same. Show keeps the ids the
 * player was shown, and Buy refuses if they no longer match, because a request names its offer by
 * place alone.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Offers up to five rods and lines a day, for gotcha points.</summary>
public sealed class GearShopPackets(SuitableGear suitable, Rewards rewards, GameClock clock) : IPackets
{
    const int Rods = 3, Lines = 2;
    const int CopiesADay = 3;
    /// <summary>
    /// The price is this times the grade, so a piece of grade 3 costs 90 points.
    /// </summary>
    const int PointsForGrade = 30;

    public void Register(PacketTable packets)
    {
        packets.Change(5023, Show);
        packets.Change<Json_5024>(5024, Buy);
    }

    /// <summary>Offers are bought by their place, so it is kept which ones the player sees.</summary>
    Result_5023 Show(Account account)
    {
        var offers = Offers(account);
        account.Purchases.GearOffers = [.. offers.Select(gear => gear.Id)];
        return new() { data = { s_equip_buy_max = CopiesADay, resetTime = clock.NextDay, equip_list = [.. offers.Select(gear => Describe(account, gear))] } };
    }

    /// <summary>Always the newest that suits the player, and others that were new before. They stay all day, or until something newer opens.</summary>
    List<GearRow> Offers(Account account)
    {
        // One generator serves both picks, rods first. Changing their order or the counts changes
        // the offers of the running day.
        var random = new Random(clock.Today);
        return [.. Pick(GearKind.Rod, Rods), .. Pick(GearKind.Line, Lines)];

        IEnumerable<GearRow> Pick(GearKind kind, int count)
        {
            // Twice as many as needed are taken, newest first. For rods that is six: the first
            // keeps its place, the other five are shuffled, and the first three are offered in the
            // order of Index.
            var newest = suitable.For(account, kind).Take(2 * count).ToArray();
            random.Shuffle(newest.AsSpan(1));
            return newest.Take(count).OrderBy(gear => gear.Index);
        }
    }

    static GearItem Describe(Account account, GearRow gear) => new()
    {
        eIndex = gear.Id, price = Price(gear), buy_count = account.Purchases.Gear.GetValueOrDefault(gear.Id),
    };

    static int Price(GearRow gear) => gear.Grade * PointsForGrade;

    Result_5024 Buy(Account account, Json_5024 request)
    {
        var offers = Offers(account);
        // If something newer has opened since Show, the same place may hold another piece, so the
        // client must ask for the offers again.
        Rule.Require(offers.Select(gear => gear.Id).SequenceEqual(account.Purchases.GearOffers), "there are new offers", Json_5024.Changed);
        // Places count from 1. A 0 or a number past the end gives null and is refused.
        var row = Rule.Find(offers.ElementAtOrDefault(request.bType - 1), "there is no such offer");
        var bought = account.Purchases.Gear.GetValueOrDefault(row.Id);
        Rule.Require(bought < CopiesADay, "it is sold out for today", Json_5024.SoldOut);
        account.PayGotchaPoints(Price(row), Json_5024.TooPoor);
        account.Purchases.Gear[row.Id] = ++bought;
        var gear = rewards.GiveGear(account, row.Id, 1);
        return new()
        {
            data =
            {
                myCoin = account.GotchaPoints, myBuyCount = bought, equipPrice = Price(row),
                equipIndex = gear.Row, equipCount = gear.Count, equipLv = gear.Level,
            },
        };
    }
}
