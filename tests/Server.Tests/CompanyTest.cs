/*
 * Plays through the social side of the game by sending numbered packets to a test server, with one
 * logged-in client. Ask returns the typed answer of a packet and Code only its result number,
 * where 1 means success, so NotEqual(1, …) stands for any refusal. xUnit builds the class anew for
 * each test, so no account or clock carries over from one to the next. Time moves by Clock.Pass,
 * which the tests use to let friends accept, contests end and days or weeks close. The order of
 * requests within a test matters, because later answers depend on what earlier packets changed.
 */
using Ostrelle.Protocol;
using Ostrelle.Server;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>The player among the others: friends, league, duels and time attacks.</summary>
public sealed class CompanyTest : IDisposable
{
    readonly TestServer server = new();
    readonly TestClient client;

    public CompanyTest()
    {
        client = server.Client;
        client.LogIn();
    }

    public void Dispose() => server.Dispose();

    [Fact]
    public void A_friend_is_found_asked_and_given_a_gift_a_day()
    {
        var stranger = client.Ask<Result_3002>(3007, new Json_3007 { nickname = "0" }).GetData[0];
        var ask = new Json_3008 { fuserIndex = stranger.userIndex };
        // The same request is sent twice: the first is accepted, the second gets -4 because it is
        // already on its way. A gift is refused as well, since asking alone does not make a
        // friend; the two minutes passed below give the stranger time to accept.
        client.Ask<Result_JsonBase>(3008, ask);
        Assert.Equal(-4, client.Code(3008, ask));
        Assert.NotEqual(1, client.Code(3003, new Json_3003 { fuserIndex = stranger.userIndex }));
        server.Clock.Pass(TimeSpan.FromMinutes(2));
        var friends = client.Ask<Result_3002>(3002).GetData;
        Assert.Contains(friends, friend => friend.userIndex == stranger.userIndex);
        // the road shows where they are, and not the player among them
        Assert.Equal([client.Index], friends.Where(friend => friend.questID < RoadRules.FirstQuest).Select(friend => friend.userIndex));

        // The gift brings fPoint to 5 and a second one to the same friend gets code 2. Packet 3013
        // then brings it to 15, and it too works only once, with code 4 for the repetition.
        Assert.Equal(5, client.Ask<Result_3003>(3003, new Json_3003 { fuserIndex = stranger.userIndex }).data.fPoint);
        Assert.Equal(2, client.Code(3003, new Json_3003 { fuserIndex = stranger.userIndex }));
        Assert.Equal(15, client.Ask<Result_3013>(3013, new Json_3013()).data.fPoint);
        Assert.Equal(4, client.Code(3013, new Json_3013()));
    }

    [Fact]
    public void Suggestions_change_and_everybody_can_be_found_by_name()
    {
        // Two searches for "0" in a row must not overlap: five players in the first and ten in the
        // union leave five new ones for the second. Were one suggestion repeated, the union would
        // count nine.
        var (first, second) = (Suggested(), Suggested());
        Assert.Equal((5, 10), (first.Count, first.Union(second).Count()));
        Assert.All(Find("0"), player => Assert.InRange(player.userLv, 1, 7));

        // A new player already has friends, or First would throw. The lower bound of 1 ms demands
        // that the friend was last seen before now, not at this very moment or in the future.
        var friend = client.Ask<Result_3002>(3002).GetData.First(row => row.userIndex != client.Index);
        Assert.InRange(server.Clock.GetUtcNow().ToUnixTimeMilliseconds() - friend.lastPacketTime, 1, TimeSpan.FromHours(12).TotalMilliseconds);
        // The name is sent in lower case and must still give exactly one player, so the search
        // ignores case and does not return others along with him.
        Assert.Equal(friend.userIndex, Find(friend.username.ToLowerInvariant()).Single().userIndex);
        Assert.Empty(Find("nobody at all"));

        // who asks them all at once has nobody left
        while (Suggested() is { Count: > 0 } strangers)
        {
            Assert.Distinct(strangers);
            // Whoever has been asked must drop out of the suggestions. The loop ends only by this,
            // as it runs until a search comes back empty.
            strangers.ForEach(stranger => client.Ask<Result_JsonBase>(3008, new Json_3008 { fuserIndex = stranger }));
        }

        List<int> Suggested() => [.. Find("0").Select(player => player.userIndex)];
        List<Result_3002.Result_3002_Data> Find(string name) => client.Ask<Result_3002>(3007, new Json_3007 { nickname = name }).GetData;
    }

    [Fact]
    public void Who_asks_somebody_that_has_asked_him_has_one_friend_and_no_request_more()
    {
        // A new player starts with exactly one open request. Asking its sender in turn must settle
        // it: he is listed once among the friends, not twice, and 3011 answers -1 because no
        // request is left.
        var asker = Assert.Single(client.Ask<Result_3002>(3011).GetData).userIndex;
        client.Ask<Result_JsonBase>(3008, new Json_3008 { fuserIndex = asker });
        server.Clock.Pass(TimeSpan.FromMinutes(2));
        Assert.Single(client.Ask<Result_3002>(3002).GetData, friend => friend.userIndex == asker);
        Assert.Equal(-1, client.Code(3011));
    }

    [Fact]
    public void Gifts_are_taken_once()
    {
        // The number announced by the status packet 2070 must be the number that 3014 hands out.
        // That packet takes all gifts together, so a second call finds none and gets -2.
        var count = client.Ask<Result_2070>(2070).data.fMessageCount;
        Assert.True(count > 0);
        Assert.Equal(count, client.Ask<Result_3014>(3014).data.getCount);
        Assert.Equal(-2, client.Code(3014));
    }

    [Fact]
    public void A_time_attack_counts_what_was_landed_and_is_rewarded_the_next_day()
    {
        var run = client.Ask<Result_9010>(9010).data;
        // The ten numbers of fishList are five pairs, one for each fish. Energy is 45 because the
        // run takes 5 of the 50 that a new player has.
        Assert.Equal((10, 45), (run.fishList.Split(',').Length, run.myEnergy));
        for (var i = 0; i < 3; i++)
            client.Ask<Result_JsonBase>(9011, new Json_9011 { challengeIDX = run.challengeIDX, bSuccess = 1 });
        // Three landings were reported, so a result that claims five is refused while the run
        // stays open. The true count of three is then accepted and closes the run, which is why
        // sending it again fails.
        var result = new Json_9012 { challengeIDX = run.challengeIDX, fishCount = 5, battleTime = 60000 };
        Assert.NotEqual(1, client.Code(9012, result));
        result.fishCount = 3;
        client.Ask<Result_9012>(9012, result);
        Assert.NotEqual(1, client.Code(9012, result));

        var table = client.Ask<Result_9013>(9013, new Json_9013()).data;
        // Ranks count from 1 and the list from 0, hence myRank - 1. The same step is used for the
        // other tables in this class.
        Assert.Equal((3, 60000, client.Index), (table.myRound, table.myTime, table.rank_list[table.myRank - 1].uIndex));

        server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Contains(client.Ask<Result_4010>(4010).mailList, mail => mail.messageType == MailTitle.TimeAttackPrize);
        // With type = 1 the table of the day before is read, where the three fish still stand
        // after the day has changed.
        Assert.Equal(3, client.Ask<Result_9013>(9013, new Json_9013 { type = 1 }).data.myRound);
        // The new day allows three runs and refuses the fourth with code 3. Packet 9014 sells one
        // more for 20 gems. The balance is read before that packet is sent, as arguments are
        // evaluated from left to right, so the expected value is the old balance less 20.
        for (var i = 0; i < 3; i++)
            client.Ask<Result_9010>(9010);
        Assert.Equal(3, client.Code(9010));
        Assert.Equal(client.Balance().gem - 20, client.Ask<Result_9014>(9014).data.myBucks);
        client.Ask<Result_9010>(9010);
    }

    [Fact]
    public void A_bought_water_brings_no_fish_into_time_attacks_before_the_road_does()
    {
        const int NextWater = 102, LastOfFirstWater = 5;
        Assert.Equal(1, client.Code(5018, new Json_5018 { mapIndex = NextWater }));
        for (var i = 0; i < 3; i++)
        {
            // The first number of each pair is the fish, and only that one is checked against the
            // range 1 to 5. The loop makes three runs because a fourth on the same day would be
            // refused.
            var pairs = client.Ask<Result_9010>(9010).data.fishList.Split(',').Select(int.Parse).Chunk(2);
            Assert.All(pairs, fish => Assert.InRange(fish[0], 1, LastOfFirstWater));
        }
    }

    [Fact]
    public void A_duel_with_a_friend_is_answered_and_paid_at_once()
    {
        var friend = client.Ask<Result_3002>(3002).GetData.First(row => row.userIndex != client.Index && row.otherBIndex == 0);
        var duel = client.Ask<Result_7405>(7412, new Json_7412 { bUserIndex = friend.userIndex }).data;
        // The landings are reported one by one before the result, so that the fishCount sent at
        // the end agrees with what the server has counted.
        for (var i = 0; i < RunRules.DuelFish; i++)
            client.Ask<Result_JsonBase>(7413, new Json_7406 { battleIndex = duel.battleIndex, bSuccess = 1 });
        var end = new Json_7408 { battleIndex = duel.battleIndex, fishCount = RunRules.DuelFish, battleTime = 1000 };
        var outcome = client.Ask<Result_7408>(7415, end).data;
        Assert.Equal((Duels.Won, 10, 10), (outcome.result, outcome.myGetToken, outcome.myToken));
        // A second duel with the same friend is refused with 3. The finished one stays reachable
        // instead: the friend's row carries its index in withBIndex, and 7414 gives the same
        // result and tokens as the answer that ended it.
        Assert.Equal(3, client.Code(7412, new Json_7412 { bUserIndex = friend.userIndex }));

        Assert.Equal(duel.battleIndex, client.Ask<Result_3002>(3002).GetData.Single(row => row.userIndex == friend.userIndex).withBIndex);
        var view = new Json_7414 { battleIndex = duel.battleIndex, type = 1 };
        var seen = client.Ask<Result_7414>(7414, view).data;
        Assert.Equal((Duels.Won, 10, 10), (seen.result, seen.myGetToken, seen.myToken));
    }

    [Fact]
    public void The_league_opens_on_the_road_and_ends_each_day_with_a_prize()
    {
        // Group 0 means that the player is in no league yet, and the league table is refused.
        // Clearing the road up to stage 1020 puts him into group 5.
        Assert.Equal(0, client.Ask<Result_2070>(2070).data.rivalGroup);
        Assert.NotEqual(1, client.Code(7401));
        client.ClearRoad(lastStage: 1020);
        Assert.Equal(5, client.Ask<Result_2070>(2070).data.rivalGroup);

        server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Equal(5, client.Catch(fish: 1, weight: 0.8f).curRivalPoint);
        Assert.NotEqual(1, client.Code(7410));
        var table = client.Ask<Result_7401>(7401).data;
        Assert.Equal((20, client.Index), (table.list.Count, table.list[table.myRank - 1].uIndex));
        // A player may stand in both the league's own list and the total one. Whoever does must
        // have the same score in both.
        Assert.DoesNotContain(table.total_list, row => table.list.Exists(own => own.uIndex == row.uIndex && own.score != row.score));

        var rival = table.list.First(row => row.uIndex != client.Index);
        var duel = client.Ask<Result_7405>(7405, new Json_7405 { bUserIndex = rival.uIndex }).data;
        client.Ask<Result_JsonBase>(7406, new Json_7406 { battleIndex = duel.battleIndex, bSuccess = 1 });
        // Packet 7407 is accepted once for a duel and refused when repeated, yet the duel can
        // still be finished after it.
        client.Ask<Result_7407>(7407, new Json_7407 { battleIndex = duel.battleIndex });
        Assert.NotEqual(1, client.Code(7407, new Json_7407 { battleIndex = duel.battleIndex }));
        // The catch had brought 5 points and the total is now 15, so points are gained although
        // the duel is lost.
        Assert.Equal((Duels.Lost, 15), Seen(client.Ask<Result_7408>(7408, new Json_7408 { battleIndex = duel.battleIndex, fishCount = 1, battleTime = 9000 }).data));
        Assert.Equal(1, client.Ask<Result_7411>(7411).data.getToken);

        server.Clock.Pass(TimeSpan.FromDays(1));
        // The order counts here: rivalResult is 1 while the result of the ended day is waiting,
        // and fetching it with 7410 sets it back to 0. Before the first league day had ended, 7410
        // was refused.
        Assert.Equal(1, client.Ask<Result_2070>(2070).data.rivalResult);
        Assert.Equal(15, client.Ask<Result_7403>(7403).data.myScore);
        Assert.Equal(1, client.Ask<Result_7410>(7410).data.my_info.loseCount);
        Assert.Equal(0, client.Ask<Result_2070>(2070).data.rivalResult);

        static (int, int) Seen(RivalBattleResultData duel) => (duel.result, duel.myRivalPoint);
    }

    [Fact]
    public void Who_has_not_fished_yet_comes_last_also_just_after_midnight()
    {
        client.ClearRoad(lastStage: 1020);
        // The extra 0.01 hours are 36 seconds. Even that early in the new day the other nineteen
        // must have points, or the player would not be the only row with 0 and the last of twenty.
        server.Clock.Pass(TimeSpan.FromHours(12.01));
        var table = client.Ask<Result_7401>(7401).data;
        Assert.Equal((20, 0), (table.myRank, table.myScore));
        Assert.Equal([client.Index], table.list.Where(row => row.score == 0).Select(row => row.uIndex));
    }

    [Fact]
    public void A_catch_is_compared_with_friends_and_with_the_league()
    {
        client.ClearRoad(lastStage: 1020);
        var friends = client.Ask<Result_3002>(3002).GetData.Select(row => row.userIndex);
        var rivals = client.Ask<Result_7401>(7401).data.list.Select(row => row.uIndex);
        // Both boards must hold exactly the people of the matching list. The player himself is
        // taken out and the rest sorted by index, so neither his own place nor the ranking plays a
        // part in the comparison.
        Assert.Equal(Others(friends), Others(Board(6006)));
        Assert.Equal(Others(rivals), Others(Board(6024)));

        IEnumerable<int> Board(int packet) => client.Ask<Result_6006>(packet, new Json_6006 { fishid = 1 }).GetData.Select(row => int.Parse(row.userid));
        IEnumerable<int> Others(IEnumerable<int> people) => people.Where(index => index != client.Index).Order();
    }

    [Fact]
    public void A_tournament_is_entered_fished_and_rewarded_when_it_ends()
    {
        var schedule = client.Ask<Result_7100>(7100).data;
        var own = schedule.list.Single(row => row.tIndex == schedule.myTournament);
        Assert.Equal((4, 200000, 235000), (schedule.list.Count, own.tStTime, own.tEndTime));
        Assert.Equal(2, client.Code(7101, new Json_7101 { mapNum = 116 }));
        // Entering twice gives the same 60 energy, so coming back to a contest already entered
        // costs nothing more. Another water, 116, is refused with 2.
        Assert.Equal(60, client.Ask<Result_7101>(7101, new Json_7101 { mapNum = own.tMap }).data.myEnergy);
        Assert.Equal(60, client.Ask<Result_7101>(7101, new Json_7101 { mapNum = own.tMap }).data.myEnergy);

        client.Cast(water: 3);
        client.Land(own.tFish, own.tMap);
        var caught = client.Ask<Result_7402>(7402, new Json_7402 { fishid = own.tFish, fishwe = 0.4f, mapNum = own.tMap }).data;
        // Types from 3 upwards score the weight of the fish, here 0.4, and the lower ones count
        // fish, here 1. Both cases are covered because the type depends on the schedule.
        Assert.Equal(own.tType >= 3 ? 0.4f : 1, caught.myScore);
        var table = client.Ask<Result_7104>(7104, new Json_7104 { mapNum = own.tMap }).data;
        Assert.Equal((caught.myRank, caught.myScore), (table.myRank, table.list[table.myRank - 1].score));

        server.Clock.Pass(TimeSpan.FromHours(4));
        Assert.Contains(client.Ask<Result_4010>(4010).mailList, mail => mail.messageType == MailTitle.ContestPrize);
        // Four hours later the contest is over, but its table can still be read with type = 1 and
        // its index, and 7106 still names it as the player's.
        Assert.Equal(caught.myScore, client.Ask<Result_7105>(7105, new Json_7105 { type = 1, tIndex = own.tIndex }).data.myScore);
        Assert.Equal(own.tIndex, client.Ask<Result_7100>(7106).data.myTournament);
    }

    [Fact]
    public void A_contest_for_any_fish_is_won_by_one_of_the_giants_that_live_there()
    {
        const int Biggest = 4, Over = 1;
        var contest = client.Ask<Result_7100>(7100).data.list.Single(row => row.tType == Biggest);
        server.Clock.Pass(TimeSpan.FromHours(12));
        var table = client.Ask<Result_7104>(7104, new Json_7104 { mapNum = contest.tMap, type = Over }).data.list;
        // The expected winner is worked out from the same tables: the largest BaseSize among the
        // fish of that water. For a BaseSize of 10 the best score must lie between 13 and 15.
        var giant = new GameTables(Path.Combine(AppContext.BaseDirectory, "assets", "Data")).Fish.Values.Where(fish => fish.LivesOn(contest.tMap)).Max(fish => fish.BaseSize);
        Assert.InRange(table[0].score, giant * 1.3, giant * 1.5);
    }

    [Fact]
    public void Contests_are_held_on_waters_that_all_who_may_enter_have()
    {
        // Gives the first stage at which each contest may be entered: the first at OpensContests,
        // the others one stage after the previous group ends. Last stages of 10, 20, 30 and 40
        // would give OpensContests, 11, 21 and 31; the final end is skipped because no group
        // follows it. A contest's water must have opened by that stage, which is checked every six
        // hours for a week, 28 times.
        int[] firstStages = [RoadRules.OpensContests, .. ContestRules.LastStages.SkipLast(1).Select(last => last + 1)];
        for (var hours = 0; hours < 7 * 24; hours += 6)
        {
            var contests = client.Ask<Result_7100>(7100).data.list;
            Assert.All(contests.Zip(firstStages), part => Assert.InRange(RoadRules.OpeningStages[part.First.tMap - RoadRules.FirstMap], 0, part.Second));
            server.Clock.Pass(TimeSpan.FromHours(6));
        }
    }

    [Fact]
    public void Nobody_has_a_place_in_a_contest_that_has_just_begun()
    {
        // One minute into the new contests the tables must be empty for everybody, the simulated
        // players included.
        server.Clock.Pass(TimeSpan.FromHours(3) + TimeSpan.FromMinutes(1));
        Assert.All(client.Ask<Result_7100>(7100).data.list, contest => Assert.Empty(client.Ask<Result_7104>(7104, new Json_7104 { mapNum = contest.tMap }).data.list));
    }

    [Fact]
    public void Luck_on_one_occasion_tells_nothing_of_the_next()
    {
        for (var day = 1; day < 50; day++)
        {
            // Takes the fifty players with the lowest draw of one day and looks at their draws of
            // the next. Independent draws average about 0.5; if the generators of neighbouring
            // days were alike, the same players would stay low and the average would fall out of
            // the range.
            var lucky = SimulatedPlayer.All.OrderBy(player => player.Luck(day).Next()).Take(50);
            Assert.InRange(lucky.Average(player => player.Luck(day + 1).NextDouble()), 0.35, 0.65);
        }
    }

    [Fact]
    public void The_championship_ends_with_the_week()
    {
        client.Catch(fish: 1, weight: 0.8f);
        var week = client.Ask<Result_7301>(7301, new Json_7301 { type = 1 }).data;
        Assert.Equal((5, client.Index), (week.myScore, week.list[week.myRank - 1].uIndex));
        // After seven days type = 1 shows a new week at 0, while the 5 points have moved to type =
        // 2, the week before.
        server.Clock.Pass(TimeSpan.FromDays(7));
        Assert.Equal(0, client.Ask<Result_7301>(7301, new Json_7301 { type = 1 }).data.myScore);
        var last = client.Ask<Result_7301>(7301, new Json_7301 { type = 2 }).data;
        Assert.Equal(5, last.myScore);

        // the hall of fame knows all weeks
        var hall = client.Ask<Result_7302>(7302).data;
        Assert.Equal((10, 5), (hall.list.Count, hall.myPoint));
        // Single also demands that each one in the hall took part last week. His total must be
        // higher than that week alone, which shows that earlier weeks are added.
        Assert.All(hall.list, row => Assert.True(row.score > last.list.Single(before => before.uIndex == row.uIndex).score));
    }

    [Fact]
    public void Every_league_has_its_prizes()
    {
        var prizes = client.Ask<Result_7404>(7404).data;
        Assert.Equal((20, 5, 5), (prizes.max_user, prizes.groupIDX.Count, prizes.Bands!.Count));
    }
}
