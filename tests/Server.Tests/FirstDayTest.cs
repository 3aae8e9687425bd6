/*
 * Follows a new player through the first days: the lobby, catching and selling, stages, waters,
 * lures, energy and daily stamps. Each test starts with a fresh server and a logged-in client, and
 * reads balances before and after an action to check its exact price or reward. Where a restart is
 * part of the test, the later requests go through server.Client and not through the field set in
 * the constructor.
 */
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

public sealed class FirstDayTest : IDisposable
{
    readonly TestServer server = new();
    readonly TestClient client;

    public FirstDayTest()
    {
        client = server.Client;
        client.LogIn();
    }

    public void Dispose() => server.Dispose();

    [Fact]
    public void Everything_that_the_lobby_waits_for_is_answered()
    {
        foreach (var packet in new[]
        {
            2080, 2003, 2081, 2050, 2010, 2020,
            6019, 4000, 6012, 7303, 2090, 5017, 7404, 7100, 4017, 6002, 5002, 4009, 4008, 4013, 2040,
            2070, 4012, 4015, 5016, 9001,
        })
            client.Ask<Result_JsonBase>(packet);
    }

    [Fact]
    public void A_day_of_fishing_is_still_there_after_a_restart()
    {
        var before = client.Balance();
        var first = client.Catch(fish: 1, weight: 0.82f);
        Assert.Equal((before.gem + 1, 10), (first.bucks, first.uExp));
        Assert.Equal(before.gold + 33, client.Sell(1));
        Assert.Equal(before.ring + 10, client.Catch(fish: 1, weight: 0.84f).myRing);

        client.Ask<Result_5004>(5014, new Json_5004 { type = 2, rID = 301, bcount = 1, shopindex = 1000301 });
        // Two catches have worn the rod from 80 to 78, and the repair below brings it back to 80.
        Assert.Equal(78, client.Gear(101).rDur);
        client.Ask<Result_5000>(5000, new Json_5000 { type = 0, id = 101 });

        var after = client.Balance();
        // The fish brought 33 coins; 500 went for the lure and 8 for the repair. Energy fell by 2,
        // one for each catch.
        Assert.Equal(before.gold + 33 - 500 - 8, after.gold);
        Assert.Equal(before.energy - 2, after.energy);

        server.Restart();
        Assert.Equivalent(after, server.Client.Balance());
        Assert.Equal((80, 150), (server.Client.Gear(101).rDur, server.Client.Gear(301).rCount));
        // Of the two weights caught, 0.82 and 0.84, only the heavier remains as the record.
        Assert.Equal("0.84", server.Client.Ask<Result_6002>(6002).GetData.Single().fishrecord);
    }

    [Fact]
    public void A_stage_pays_once_for_each_star()
    {
        var coins = client.Balance().gold;
        // A star cannot be claimed on the client's word: without a catch the claim gets 6,
        // although it says that one was caught.
        Assert.Equal(6, client.Code(6020, Stage(1001, caught: 1, claim: true)));
        client.Catch(fish: 1, weight: 0.8f);
        client.Ask<Result_6020>(6020, Stage(1001, caught: 1));
        var quest = client.Ask<Result_6020>(6020, Stage(1001, caught: 1, claim: true)).data;
        // The claim pays 100 coins and starts the next star, with the count back at 0 and a goal
        // of 2. Claiming again therefore fails.
        Assert.Equal((coins + 100, 1, 0, 2), (quest.SC, quest.questInfo.endCount, quest.questInfo.questCount, quest.questInfo.goalCount));
        Assert.Equal(6, client.Code(6020, Stage(1001, caught: 1, claim: true)));
    }

    [Fact]
    public void Bucks_open_a_water_before_the_road_does()
    {
        const int price = 50;
        var bucks = client.Balance().gem;
        Assert.NotEqual(1, client.Code(5018, new Json_5018 { mapIndex = 103 }));
        var bought = client.Ask<Result_5018>(5018, new Json_5018 { mapIndex = 102 }).data;
        Assert.Equal((bucks - price, 2), (bought.bucks, bought.map_list.Sum(map => map.opened)));
        // Buys more bucks first, so that the refusal below comes from the water being open already
        // and not from an empty purse.
        client.Ask<Result_8001>(8001, new Json_8001 { productID = 1, tabID = 1, signdata = "more" });
        Assert.NotEqual(1, client.Code(5018, new Json_5018 { mapIndex = 102 }));
        server.Restart();
        Assert.Equal([101, 102], server.Client.Ask<Result_5017>(5017).data.map_list.Where(map => map.opened == 1).Select(map => map.mapIndex));
    }

    [Fact]
    public void A_lost_lure_comes_back_once()
    {
        var lure = client.Gear(301);
        var recover = new Json_5010 { lureIndex = lure.rIndex, battleIndex = "lost" };
        client.Catch(fish: 1, weight: 0.8f);
        // Refused because no battle named "lost" has taken place yet. The cast and the failed
        // landing below create it, and 6009 takes the lure away, after which recovery costs one
        // gem and works once.
        Assert.NotEqual(1, client.Code(5010, recover));
        client.Cast();
        client.Ask<Result_JsonBase>(2060, new Json_2060 { fishid = 1, mapIndex = 101, lureIndex = lure.rIndex, bIndex = "lost" });
        client.Ask<Result_6009>(6009, new Json_6009 { rIndex = lure.rIndex });
        Assert.Equal(client.Balance().gem - 1, client.Ask<Result_5010>(5010, recover).data.coin);
        Assert.Equal(lure.rCount, client.Gear(301).rCount);
        Assert.NotEqual(1, client.Code(5010, recover));
    }

    [Fact]
    public void Energy_grows_with_time_up_to_its_limit()
    {
        client.Catch(fish: 1, weight: 0.8f);
        client.Cast();
        server.Clock.Pass(TimeSpan.FromSeconds(181));
        var balance = client.Balance();
        // The catch and the cast leave 48 of 50. One energy comes back every 180 seconds, so after
        // 181 there are 49, and the next is 179 seconds away.
        Assert.Equal((49, 179), (balance.energy, (balance.energytime - balance.curTime) / 1000));
        server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Equal(50, client.Balance().energy);
    }

    [Fact]
    public void An_hour_each_evening_costs_no_energy()
    {
        // This lands 15 minutes into the free hour, which leaves 45. Passing 46 minutes then ends
        // it by one minute, and the same cast that was free costs 2.
        server.Clock.Pass(TimeSpan.FromHours(8.25));
        var status = client.Ask<Result_2070>(2070).data;
        Assert.Equal(TimeSpan.FromMinutes(45), TimeSpan.FromMilliseconds(status.end_hot_time - client.Balance().curTime));
        Assert.All(client.Balance().energy_list, cost => Assert.Equal(status.hot_time_energy, cost.minusEnergy));
        client.Cast(water: 2);
        Assert.Equal(50, client.Balance().energy);

        server.Clock.Pass(TimeSpan.FromMinutes(46));
        Assert.Equal(0, client.Ask<Result_2070>(2070).data.end_hot_time);
        client.Cast(water: 2);
        Assert.Equal(48, client.Balance().energy);
    }

    [Fact]
    public void Each_day_has_its_stamp_and_its_missions()
    {
        // Select is lazy: the eight days pass only while the assertion below goes through the
        // stamps. Going through them a second time would play eight more days.
        var stamps = Enumerable.Range(0, 8).Select(_ =>
        {
            server.Clock.Pass(TimeSpan.FromDays(1));
            Assert.Equal(0, client.Ask<Result_6012>(6012).data.mProgress1);
            client.Ask<Result_6020>(6020, new Json_6020 { qID = 20000, qCount = 1 });
            // Unlike a stage, a claimed mission keeps its count of 1; it returns to 0 with the
            // next day, as the check at the top of the loop shows.
            Assert.Equal(1, client.Ask<Result_6020>(6020, new Json_6020 { qID = 20000, qCount = 1, qEnd = 1 }).data.questInfo.questCount);
            var stamp = client.Ask<Result_4012>(4012).data.conCount;
            Assert.NotEqual(1, client.Code(4012));
            return stamp;
        });
        // The stamps run from 1 to 7 and start again, so the eighth day gives 1.
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 1], stamps);

        var mail = client.Ask<Result_4010>(4010).mailList.First(mail => mail.rewardItemType == 901);
        var bucks = client.Balance().gem;
        client.Ask<Result_4011>(4025, new Json_4011 { mailIndex = mail.mailIndex });
        // A mail pays once. The second attempt gets 2, and the balance below has grown by a single
        // reward.
        Assert.Equal(2, client.Code(4025, new Json_4011 { mailIndex = mail.mailIndex }));
        Assert.Equal(bucks + mail.rewardItemAmount, client.Balance().gem);
    }

    /// <summary>
    /// Without claim the request only reports the catches; with it, it asks for the star's reward.
    /// </summary>
    static Json_6020 Stage(int id, int caught, bool claim = false) => new() { qID = id, qCount = caught, qEnd = claim ? 1 : 0 };
}
