/*
 * Sends the game's requests to a test server and checks what it gives, takes and refuses. Each
 * test has its own server and a client that has logged in. Ask returns the data of a request that
 * is to succeed, while Code returns the result code where a refusal is expected; 1 means success.
 * Time passes only when a test moves the server's clock.
 */
using Microsoft.Data.Sqlite;
using Ostrelle.Protocol;
using Ostrelle.Server;
using Xunit;

namespace Ostrelle.Tests;

public sealed class CollectionTest : IDisposable
{
    readonly TestServer server = new();
    readonly TestClient client;

    public CollectionTest()
    {
        client = server.Client;
        client.LogIn();
    }

    public void Dispose() => server.Dispose();

    [Fact]
    public void A_coupon_pays_once()
    {
        var coins = client.Balance().gold;
        var coupon = new Json_4105 { coupon = "herring" };
        Assert.Equal([900, 409], client.Ask<Result_4004>(4105, coupon).GetData.Select(present => present.pIndex));
        // Code 3 is for a coupon already used, 2 for one that does not exist. The balance at the
        // end shows that the refused try paid nothing.
        Assert.Equal(3, client.Code(4105, coupon));
        Assert.Equal(2, client.Code(4105, new Json_4105 { coupon = "kipper" }));
        Assert.Equal(coins + 1000, client.Balance().gold);
    }

    [Fact]
    public void A_kept_fish_grows_gives_its_gift_and_sells_once()
    {
        client.Catch(fish: 1, weight: 0.82f);
        // The price sent by the client is ignored: the server values the fish at 33 by its own
        // rules.
        var kept = client.Ask<Result_9002>(9002, new Json_9002 { f_id = 1, f_base_price = 999999 });
        var fish = Assert.Single(kept.data.aqua_list);
        Assert.Equal((1, 33, 50, 46), (fish.position, fish.f_base_price, fish.f_grow_price, kept.data.energy));
        Assert.Equivalent(fish, Assert.Single(client.Ask<AquaInfoData>(9001).data.aqua_list));
        // One catch can be kept once. Nor can the fish be sold or give its gift before its time.
        Assert.NotEqual(1, client.Code(9002, new Json_9002 { f_id = 1 }));
        Assert.NotEqual(1, client.Code(9005, Slot(1)));
        Assert.NotEqual(1, client.Code(9004, Slot(1)));

        // Moves the clock exactly to the start of the first gift, which is already early enough to
        // take it.
        server.Clock.Pass(TimeSpan.FromMilliseconds(fish.b1_start_time - fish.start_time));
        var before = client.Balance();
        var gift = client.Ask<Result_9004>(9004, Slot(1)).data;
        // The gift may be coins or bucks. The gain is summed over both purses, so the test need
        // not know which.
        Assert.Equal(fish.b1_value, gift.SC + gift.bucks - before.gold - before.gem);
        Assert.NotEqual(1, client.Code(9004, Slot(1)));

        server.Clock.Pass(TimeSpan.FromHours(1));
        client.Ask<Result_9007>(9007, new Json_9007 { position = 1, f_lock = 1 });
        Assert.Single(client.Ask<Result_9015>(9015).data.aqua_list);
        // Leaving f_lock at 0 unlocks the fish, which then sells for 50, its grown price and not
        // the 33 it had at first.
        client.Ask<Result_9007>(9007, new Json_9007 { position = 1 });
        Assert.Equal(gift.SC + 50, client.Ask<Result_9005>(9005, Slot(1)).data.SC);
        Assert.NotEqual(1, client.Code(9005, Slot(1)));
    }

    [Theory]
    [InlineData(120, 0)]
    [InlineData(121, 1)]
    [InlineData(300, 1)]
    [InlineData(301, 2)]
    [InlineData(6000, 20)]
    [InlineData(90000, 20)]
    public void Impatience_costs_bucks_for_every_five_minutes(int seconds, int bucks) => Assert.Equal(bucks, AquariumRules.PriceToFinish(seconds));

    [Fact]
    public void The_lesson_gives_a_rod_and_a_copy_to_improve_it()
    {
        var prize = Assert.Single(client.Ask<Result_5015>(5022, Box(1004100, free: 2)).data.items);
        Assert.Equal((102, 2, client.Gear(102).rIndex), (prize.gacha_get_id, prize.gacha_get_value, prize.gacha_get_index));
        // Of the two rods drawn, one is the rod itself and the other the copy, which the upgrade
        // uses up: curCount falls to 0.
        var upgrade = client.Ask<Result_5001>(5001, new Json_5001 { type = 0, id = 102, utype = 2 }).data;
        Assert.Equal((2000, 0, 15), (upgrade.SC, upgrade.curCount, upgrade.getToken));

        // Marks the lesson as done, after which its free box is refused.
        client.Ask<Result_JsonBase>(4014, new Json_4014 { helpNum = 5 });
        Assert.NotEqual(1, client.Code(5022, Box(1004100, free: 2)));
    }

    [Fact]
    public void Boxes_are_paid_or_come_with_time()
    {
        Assert.Equal(20, client.Ask<Result_5015>(5022, Box(1004102)).data.bucks);
        // The 20 bucks left do not pay for a second box.
        Assert.Equal(2, client.Code(5022, Box(1004102)));
        var free = client.Ask<Result_5015>(5022, Box(1004100, free: 1)).data;
        Assert.Equal(20, free.bucks);
        Assert.NotEqual(1, client.Code(5022, Box(1004100, free: 1)));
        // The free box leaves the bucks as they were, but comes again only after a wait; eight
        // hours are enough.
        server.Clock.Pass(TimeSpan.FromHours(8));
        client.Ask<Result_5015>(5022, Box(1004100, free: 1));

        Assert.Equal(2, client.Code(5022, Box(1004001)));
        client.Ask<Result_8001>(8001, new Json_8001 { productID = 1, tabID = 1, signdata = "more" });
        var ten = client.Ask<Result_5015>(5022, Box(1004001)).data;
        Assert.Equal((10, 11), (ten.items.Count, ten.gaPoint));
        // who pays for five gets six
        var five = client.Ask<Result_5015>(5022, Box(1004103)).data;
        Assert.Equal((6, ten.bucks - 5 * 30), (five.items.Count, five.bucks));
        // Points from the boxes add up. 5019 spends them, and the 7 that remain are too few for
        // another.
        Assert.Equal(7, client.Ask<Result_5019>(5019).data.gaPoint);
        Assert.Equal(2, client.Code(5019));
    }

    [Fact]
    public void A_daily_card_pays_when_its_three_fish_are_caught()
    {
        // There is no card yet, so this is refused.
        Assert.Equal(2, client.Code(6022, new Json_6022 { fid = -2 }));
        client.Ask<Result_6021>(6021, new Json_6021 { fid1 = 1, fid2 = 2, fid3 = 3 });
        // The card cannot be completed while its fish are missing.
        Assert.NotEqual(1, client.Code(6021, new Json_6021 { fid1 = 4, fid2 = 5, fid3 = 6, complete = 1 }));
        foreach (var fish in new[] { 1, 2, 3 })
        {
            // the card may hear of a fish before it is paid, while the last one is still in hand, and even before the fight is reported
            client.Cast();
            if (fish != 2)
                client.Land(fish);
            client.Ask<Result_6022>(6022, new Json_6022 { fid = fish, f_grade = 1 });
            if (fish == 2)
                client.Land(fish);
            client.Ask<Result_6023>(6023, new Json_6023 { fishid = fish, fishwe = 0.8f });
        }
        var next = client.Ask<Result_6021>(6021, new Json_6021 { fid1 = 4, fid2 = 5, fid3 = 6, complete = 1, RewardValue = 9999 }).data;
        // The reward of 9999 named by the client is ignored; the server gives 15.
        Assert.Equal((15, 2), (next.token, next.remainComCount));
        // An fid of -1 reads the card without reporting a fish. The new card starts its count at
        // 0.
        Assert.Equal(0, client.Ask<Result_6022>(6022, new Json_6022 { fid = -1 }).data.album_list[0].f_count1);
    }

    [Fact]
    public void A_boss_is_none_of_a_waters_species()
    {
        client.Catch(fish: 701, weight: 15, map: 102);
        client.Catch(fish: 6, weight: 0.6f, map: 102);
        // Both fish were caught on this water, but the boss, 701, is left out of its list.
        Assert.Equal([6], client.Ask<Result_4019>(4019, new Json_4019 { mapIndex = 102 }).data.fish_list.Select(fish => fish.f_id));
    }

    [Fact]
    public void Given_hours_of_membership_follow_the_bought_days()
    {
        var member = new Membership();
        member.AddFree(now: 1000, TimeSpan.FromMilliseconds(50));
        // At 1010 the free time has 40 left. The bought 100 run first, to 1110, and the 40 follow
        // to 1150; the 5 given later make it 1155.
        member.Prolong(now: 1010, TimeSpan.FromMilliseconds(100));
        member.AddFree(now: 1020, TimeSpan.FromMilliseconds(5));
        Assert.Equal((1110, 1155), (member.End, member.FreeEnd));
    }

    [Fact]
    public void Bucks_buy_a_card_with_other_fish_and_ten_minutes_do_so_too()
    {
        // The price of one renewal is taken off in advance: the first card is free, the second
        // costs this much, and the third, after more than ten minutes, costs nothing again.
        var left = client.Balance().gem - DailyCardRules.RenewalBucks;
        client.Ask<Result_6021>(6021, new Json_6021 { fid1 = 1, fid2 = 2, fid3 = 3 });
        client.Ask<Result_6021>(6021, new Json_6021 { fid1 = 4, fid2 = 5, fid3 = 6 });
        Assert.Equal(left, client.Balance().gem);
        Assert.Equal(4, client.Ask<Result_6022>(6022, new Json_6022 { fid = -1 }).data.album_list[0].f_id1);
        server.Clock.Pass(TimeSpan.FromMinutes(10) + TimeSpan.FromSeconds(1));
        client.Ask<Result_6021>(6021, new Json_6021 { fid1 = 1, fid2 = 2, fid3 = 3 });
        Assert.Equal(left, client.Balance().gem);
    }

    [Fact]
    public void A_purchase_counts_once_however_often_it_is_reported()
    {
        // The signdata tells purchases apart. The same one again returns the same 450 without
        // adding to it, and a new one adds 200.
        var purchase = new Json_8001 { productID = 1, tabID = 1, signdata = "first" };
        Assert.Equal(450, client.Ask<Result_8001>(8001, purchase).data.bucks);
        Assert.Equal(450, client.Ask<Result_8001>(8001, purchase).data.bucks);
        Assert.Equal(650, client.Ask<Result_8001>(8001, new Json_8001 { productID = 1, tabID = 1, signdata = "second" }).data.bucks);
        var coins = client.Ask<Result_6017>(6017, new Json_6017 { storeVer = 1, tabID = 2, productID = 1 }).data;
        // 650 - 100 = 550 bucks, for which 5000 coins came.
        Assert.Equal((550, 7000), (coins.myBucks, coins.myCoin));
        var member = client.Ask<Result_8001>(8001, new Json_8001 { productID = 7, tabID = 10, signdata = "third" }).data;
        Assert.Equal((1, 6, 7), (member.isMember, member.remainDay, member.vipMax));
    }

    [Fact]
    public void What_a_full_disk_loses_can_be_reported_again()
    {
        // A second connection to the server's own file, without pooling, so that disposing of it
        // really closes the file.
        using var database = new SqliteConnection($"Data Source={server.Database};Pooling=False");
        database.Open();
        // Makes each update of an account fail, as a full disk would.
        Run("CREATE TRIGGER full BEFORE UPDATE ON accounts BEGIN SELECT RAISE(ABORT, 'disk full'); END");
        // Signed once and sent twice, so the server sees the very same request again.
        var purchase = client.Sign(new Json_8001 { productID = 1, tabID = 1, signdata = "paid" });
        Assert.Throws<HttpRequestException>(() => client.Post(8001, purchase));
        Run("DROP TRIGGER full");
        // The failed try must leave no trace: if the server remembered the purchase as known,
        // these bucks would never come.
        Assert.Equal(450, Json.Read<Result_8001>(client.Post(8001, purchase)).data.bucks);

        void Run(string text)
        {
            using var command = database.CreateCommand();
            command.CommandText = text;
            command.ExecuteNonQuery();
        }
    }

    [Fact]
    public void A_repair_holds_also_when_the_game_never_heard_of_it()
    {
        client.Cast();
        var worn = client.Gear(101);
        client.Ask<Result_5000>(5000, new Json_5000 { type = 0, id = 101 });
        // The game still reports the wear from before the repair. The server must not take over
        // that older number, or the repair would be undone.
        client.Ask<Result_6009>(6009, new Json_6009 { rIndex = client.Gear(301).rIndex, rodIndex = worn.rIndex, rodDur = worn.rDur });
        // The cast had cost the rod 1, which the repair gave back.
        Assert.Equal(worn.rDur + 1, client.Gear(101).rDur);
    }

    static Json_9003 Slot(int position) => new() { position = position };
    /// <summary>
    /// With free left at 0 the box is paid in bucks.
    /// </summary>
    static Json_5015 Box(int index, int free = 0) => new() { shopindex = index, free = free };

    /// <summary>On its way home the road asks for great fish of the last water in the first.</summary>
    [Fact]
    public void A_fish_from_elsewhere_comes_only_where_a_stage_asks_for_it()
    {
        const int wanted = 80, other = 79;
        client.Land(other);
        // Landed, but no stage asks for this fish, so it is refused; 80 is taken.
        Assert.NotEqual(1, client.Code(6023, new Json_6023 { fishid = other, fishwe = 42 }));
        client.Land(wanted);
        client.Ask<Result_6023>(6023, new Json_6023 { fishid = wanted, fishwe = 95 });
        // The fish that was accepted still does not count among the species of the first water.
        Assert.Empty(client.Ask<Result_4019>(4019, new Json_4019 { mapIndex = 101 }).data.fish_list);
    }
}
