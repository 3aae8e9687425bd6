using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Five rods and lines a day for gotcha points.</summary>
public sealed class GearShopPackets(GameTables tables, Rewards rewards, GameClock clock) : IPackets
{
    const int Rods = 3, Lines = 2;
    const int CopiesADay = 3;
    const int PointsForGrade = 30;
    const int TooPoor = 2, SoldOut = 3;

    public void Register(PacketTable packets)
    {
        packets.Ask(5023, account => new Result_5023
        {
            data = { s_equip_buy_max = CopiesADay, resetTime = clock.NextDay, equip_list = [.. Offers().Select(gear => Describe(account, gear))] },
        });
        packets.Change<Json_5024>(5024, Buy);
    }

    /// <summary>The same for everybody all day long.</summary>
    IEnumerable<GearRow> Offers()
    {
        var random = new Random(clock.Today);
        return Pick(GearKind.Rod, Rods).Concat(Pick(GearKind.Line, Lines)).ToList();

        IEnumerable<GearRow> Pick(GearKind kind, int count)
        {
            var all = tables.Gear.Values.Where(gear => gear.Kind == kind).ToArray();
            random.Shuffle(all);
            return all.Take(count).OrderBy(gear => gear.Id);
        }
    }

    static GearItem Describe(Account account, GearRow gear) => new()
    {
        eIndex = gear.Id, price = Price(gear), buy_count = account.Purchases.Gear.GetValueOrDefault(gear.Id),
    };

    static int Price(GearRow gear) => gear.Grade * PointsForGrade;

    Result_5024 Buy(Account account, Json_5024 request)
    {
        var row = Rule.Find(Offers().ElementAtOrDefault(request.bType - 1), "there is no such offer");
        var bought = account.Purchases.Gear.GetValueOrDefault(row.Id);
        Rule.Require(bought < CopiesADay, "it is sold out for today", SoldOut);
        account.PayGotchaPoints(Price(row), TooPoor);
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
