/*
 * Moves the clock of a fresh TestServer forwards and backwards and checks what a player gets,
 * keeps or has to wait for. The clock starts at noon on a Wednesday, so 12 hours lead to midnight
 * and 4.5 days to the end of the week. The helpers at the end play whole activities, each as the
 * chain of requests it needs: Catch casts, lands and reports, Challenge opens a duel that EndDuel
 * finishes, FillCard and EndTimeAttack report step by step. TimesAfter looks past the server into
 * its database.
 */
using Microsoft.Data.Sqlite;
using Ostrelle.Protocol;
using Ostrelle.Server;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>What a day or a week has brought is there whenever the player comes back, and what was begun can be ended.</summary>
public sealed class PeriodTest : IDisposable
{
    const int Coins = 900, Bucks = 901, Shells = 904;
    const int MissionForAFish = 20000, Carp = 1;

    readonly TestServer server = new();
    readonly TestClient client;

    public PeriodTest()
    {
        client = server.Client;
        client.LogIn();
    }

    public void Dispose() => server.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(8)]
    [InlineData(23)]
    public void A_sunday_night_with_everything_open_pays_in_full(int daysAway)
    {
        client.ClearRoad(lastStage: 1020);
        client.Ask<Result_8001>(8001, new Json_8001 { productID = 7, tabID = 10, signdata = "club" });
        // 1 May 2030 is a Wednesday, and it is noon
        server.Clock.Pass(TimeSpan.FromHours(4 * 24 + 11.75));

        for (var i = 0; i < 200; i++)
            Catch(i < 10 ? 801 : Carp, grade: 6);
        client.Ask<Result_6020>(6020, new Json_6020 { qID = MissionForAFish, qCount = 1 });
        FillCard();
        var league = client.Ask<Result_7401>(7401).data;
        // Two rivals are needed: one duel ends before midnight, the other is carried over it. The
        // player and those in other_att_user_list are left out.
        var rivals = league.list.Select(row => row.uIndex).Except([client.Index, .. league.other_att_user_list.Select(row => row.uIndex)]).ToList();
        var friend = client.Ask<Result_3002>(3002).GetData.First(row => row.userIndex != client.Index && row.otherBIndex == 0).userIndex;
        EndDuel(Challenge(7405, new Json_7405 { bUserIndex = rivals[0] }));
        EndDuel(Challenge(7412, new Json_7412 { bUserIndex = friend }));
        EndTimeAttack(client.Ask<Result_9010>(9010).data.challengeIDX);
        var (duel, run) = (Challenge(7405, new Json_7405 { bUserIndex = rivals[1] }), client.Ask<Result_9010>(9010).data.challengeIDX);
        var shells = client.Balance().ring;

        // From 23:45 this leads to 00:05 on Monday, or to the same minute 8 or 23 days later.
        server.Clock.Pass(TimeSpan.FromDays(daysAway) + TimeSpan.FromMinutes(20));
        var last = client.Ask<Result_7403>(7403).data;
        // 35 points for each of 203 fish, 200 from the loop and 3 from FillCard, and 50 for the
        // one rival duel that was ended: 7155.
        Assert.Equal((1, 203 * 35 + 50), (last.myRank, last.myScore));
        Assert.Equal(shells, client.Balance().ring);
        Assert.All(client.Ask<Result_7301>(7301, new Json_7301 { type = 1 }).data.list, row => Assert.True(row.score > 0));
        var missions = client.Ask<Result_6012>(6012).data;
        Assert.Equal((0, 0), (missions.mProgress1, missions.getReward1));

        // A lookup gives an empty sequence for a type without letters, so the checks below need no
        // test for a missing key.
        var mail = client.Ask<Result_4010>(4010).mailList.ToLookup(mail => mail.messageType, mail => (mail.rewardItemType, mail.rewardItemAmount));
        Assert.Contains((Bucks, 10), mail[MailTitle.LeaguePrize]);
        Assert.Contains((Bucks, 100), mail[MailTitle.ChampionPrize]);
        Assert.Contains((Coins, 3000), mail[MailTitle.GoldFishPrize]);
        // nobody has looked at the gold bars
        Assert.Empty(mail[MailTitle.EventPrize]);
        Assert.Equal([(Shells, 10)], mail[MailTitle.Present]);
        Assert.Single(mail[MailTitle.TimeAttackPrize]);
        // Wednesday to Monday are six days of a membership of seven. After a longer absence all
        // seven deliveries are there, but no eighth.
        var deliveries = daysAway == 0 ? 6 : 7;
        Assert.Equal(deliveries * ClubRules.BucksADay, Delivered(Bucks));
        Assert.Equal(deliveries * ClubRules.EnergyADay(ClubRules.ShortMembership), Delivered(PrizeIds.Energy));
        int Delivered(int gift) => mail[MailTitle.ClubDelivery].Where(row => row.Item1 == gift).Sum(row => row.Item2);

        shells = client.Balance().ring;
        EndDuel(duel);
        var seen = client.Ask<Result_7408>(7409, new Json_7409 { battleIndex = duel }).data;
        // The duel counts in full although it was begun in a week that is over.
        Assert.Equal((Duels.Won, 50), (seen.result, seen.myRivalPoint));
        EndTimeAttack(run);
        Assert.Equal(5, client.Ask<Result_9013>(9013, new Json_9013()).data.myRound);
        client.Ask<Result_6021>(6021, new Json_6021 { fid1 = 4, fid2 = 5, fid3 = 6, complete = 1 });
        // 10 is the duel's prize that EndDuel checks; the run and the filled card bring the other
        // 75.
        Assert.Equal(shells + 10 + 15 + 60, client.Balance().ring);

        server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Equal(1, client.Ask<Result_7410>(7410).data.my_info.winCount);
        // up a league for all that fish, and down again for a day of rest
        Assert.Equal((5, 4), (last.rivalGroup, last.newRivalGroup));
        // A smaller number is the higher league: from 5 to 4 for the Sunday, whatever the absence,
        // and back to 5 a day later.
        Assert.Equal(5, client.Ask<Result_7403>(7403).data.newRivalGroup);
    }

    /// <summary>What there is only so often, and the hours from a Wednesday's noon until there is more.</summary>
    public static TheoryData<string, int, double, Func<PeriodTest, bool>> Limits => new()
    {
        { "a free box", 1, 8, player => player.IsGranted(5022, new Json_5015 { shopindex = StoreIndex.NormalDraw, free = 1 }) },
        { "a free special box", 1, 24, player => player.IsGranted(5022, new Json_5015 { shopindex = StoreIndex.SpecialDraw, free = 1 }) },
        { "a stamp", 1, 12, player => player.IsGranted(4012) },
        { "a time attack", 3, 12, player => player.IsGranted(9010) },
        { "energy for bucks", 5, 12, player => player.IsGranted(6017, new Json_6017 { storeVer = 1, tabID = 3, productID = 1 }) },
        { "a die for three fish", 6, 12, player => player.RollsForThreeFish() },
        { "a package of the week", 3, 4.5 * 24, player => player.BuysPackage() },
    };

    /// <summary>
    /// The rows hold delegates, which can't be serialized, so they are listed when the test runs
    /// and not at discovery.
    /// </summary>
    [Theory, MemberData(nameof(Limits), DisableDiscoveryEnumeration = true)]
    public void What_is_used_up_comes_back_with_its_day_or_week_and_not_before(string what, int times, double hours, Func<PeriodTest, bool> take)
    {
        client.Ask<Result_8001>(8001, new Json_8001 { productID = 1, tabID = 1, signdata = "bucks" });
        // Two tries more than allowed: a stamp, for one, is asked for three times and given once.
        Assert.Equal(times, Enumerable.Range(0, times + 2).Count(_ => take(this)));
        server.Clock.Pass(TimeSpan.FromHours(hours) - TimeSpan.FromSeconds(1));
        // This refused try must not start the wait anew, or the one a second later would fail.
        Assert.False(take(this), $"{what} came too early");
        server.Clock.Pass(TimeSpan.FromSeconds(1));
        Assert.True(take(this), $"{what} never came back");
    }

    bool IsGranted(int packet, ShortHeader? request = null) => client.Code(packet, request) == 1;

    bool RollsForThreeFish()
    {
        // New fish before every roll, so that a refusal comes from the day's limit and not from
        // missing fish.
        for (var i = 0; i < 3; i++)
            Catch(Carp, grade: 0);
        return IsGranted(3019);
    }

    /// <summary>The list says how many are left, and the game sells no more.</summary>
    bool BuysPackage()
    {
        var offers = client.Ask<Result_8008>(8008, new Json_8008 { type = 3 }).data;
        if (offers.buyList[0].buyCount >= offers.package_list[0].maxCount)
            return false;
        client.Ask<Result_8004>(8004, new Json_8004 { pIndex = offers.package_list[0].pIndex, signdata = $"{Guid.NewGuid()}" });
        return true;
    }

    [Fact]
    public void A_membership_lasts_its_days_and_a_letter_its_month()
    {
        client.Ask<Result_8001>(8001, new Json_8001 { productID = 7, tabID = 10, signdata = "club" });
        var letters = client.Ask<Result_4010>(4010).mailList.Where(mail => mail.messageType == MailTitle.ClubDelivery).ToList();
        server.Clock.Pass(TimeSpan.FromDays(7) - TimeSpan.FromSeconds(1));
        Assert.Equal(1, client.Ask<Result_6014>(6014).data.isMember);
        server.Clock.Pass(TimeSpan.FromSeconds(1));
        Assert.Equal(0, client.Ask<Result_6014>(6014).data.isMember);

        // 7 + 23 days make 30. A second before, the first letter can still be taken; at 30 days
        // the second one gives code 3 and leaves the list.
        server.Clock.Pass(TimeSpan.FromDays(23) - TimeSpan.FromSeconds(1));
        Assert.Equal(1, Take(letters[0]));
        server.Clock.Pass(TimeSpan.FromSeconds(1));
        Assert.Equal(3, Take(letters[1]));
        Assert.DoesNotContain(client.Ask<Result_4010>(4010).mailList, mail => mail.mailIndex == letters[1].mailIndex);

        int Take(Result_4010.Result_4010_Data letter) => client.Code(4025, new Json_4011 { mailIndex = letter.mailIndex });
    }

    [Fact]
    public void A_clock_that_was_ahead_and_is_right_again_holds_nothing_up()
    {
        client.ClearRoad(lastStage: 1020);
        var early = client.Ask<Result_4010>(4010).mailList.Count;
        var ahead = TimeSpan.FromDays(400);
        server.Clock.Pass(ahead);
        DoAllThatTakesTime();
        // After 400 days the early letters are past their month and not in this count. Once the
        // clock is back, the sum shows both groups.
        var letters = client.Ask<Result_4010>(4010).mailList.Count;

        server.Clock.Pass(-ahead);
        client.Ask<Result_Code>(4014, new Json_4014 { helpNum = 1 });
        Assert.Equal(early + letters, client.Ask<Result_4010>(4010).mailList.Count);
        Assert.Empty(TimesAfter(server.Clock.GetUtcNow().AddDays(31)));
        // The stamp was taken while the clock was ahead, so today gives none, but the next day
        // does again.
        Assert.Equal(2, client.Code(4012));

        server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Equal(1, client.Code(4012));
        Assert.Equal((0, 0), (client.Ask<Result_6012>(6012).data.mProgress1, client.Ask<Result_9013>(9013, new Json_9013()).data.challengeCount));
        Assert.Contains(client.Ask<Result_4010>(4010).mailList, mail => mail.messageType == MailTitle.TimeAttackPrize);
        client.Ask<Result_5015>(5022, new Json_5015 { shopindex = 1004102, free = 1 });
        client.Ask<Result_2030>(2030);
        Assert.Equal(1, client.Ask<Result_9015>(9015).ret);
        Assert.Equal(5, client.Ask<AquaInfoData>(9001).data.aquaMax);
        Assert.Empty(client.Ask<AquaInfoData>(9001).data.aqua_list);
    }

    /// <summary>After an empty battery a clock may even say a year before this game.</summary>
    [Theory]
    [InlineData(60)]
    [InlineData(3650)]
    public void A_clock_that_fell_back_takes_nothing_away(int days)
    {
        DoAllThatTakesTime();
        var mail = Mail();

        server.Clock.Pass(-TimeSpan.FromDays(days));
        // The server has to meet the early time in a request, since merely moving the clock asks
        // nothing of it.
        client.Ask<Result_Code>(4014, new Json_4014 { helpNum = 1 });
        server.Clock.Pass(TimeSpan.FromDays(days));

        Assert.Equal(1, client.Ask<Result_6014>(6014).data.isMember);
        // Except works one way: new letters may be there, but no former one may be missing.
        Assert.Empty(mail.Except(Mail()));

        long[] Mail() => [.. client.Ask<Result_4010>(4010).mailList.Select(letter => letter.mailIndex)];
    }

    [Fact]
    public void A_midnight_that_comes_twice_ends_one_day()
    {
        client.ClearRoad(lastStage: 1020);
        Catch(Carp, grade: 6);
        // Exactly midnight. The three requests after it collect the ended day's result and the new
        // day's gifts.
        server.Clock.Pass(TimeSpan.FromHours(12));
        var last = client.Ask<Result_7403>(7403).data;
        client.Ask<Result_4012>(4012);
        client.Ask<Result_3013>(3013, new Json_3013());

        // Back to 23:59 of the day already settled, with one request there, then midnight again.
        // Stamp and gift must not be given twice, nor the league's day be settled twice.
        server.Clock.Pass(-TimeSpan.FromMinutes(1));
        client.Ask<Result_7403>(7403);
        server.Clock.Pass(TimeSpan.FromMinutes(1));
        Assert.NotEqual(1, client.Code(4012));
        Assert.NotEqual(1, client.Code(3013, new Json_3013()));
        var again = client.Ask<Result_7403>(7403).data;
        Assert.Equal((last.myScore, last.newRivalGroup), (again.myScore, again.newRivalGroup));
    }

    void DoAllThatTakesTime()
    {
        client.Ask<Result_4012>(4012);
        client.Ask<Result_2030>(2030);
        foreach (var box in new[] { 1004100, 1004102 })
            client.Ask<Result_5015>(5022, new Json_5015 { shopindex = box, free = 1 });
        client.Ask<Result_8001>(8001, new Json_8001 { productID = 7, tabID = 10, signdata = "club" });
        client.Ask<Result_6021>(6021, new Json_6021 { fid1 = 1, fid2 = 2, fid3 = 3 });
        Catch(Carp, grade: 0);
        client.Ask<Result_9002>(9002, new Json_9002 { f_id = Carp });
        EndTimeAttack(client.Ask<Result_9010>(9010).data.challengeIDX);
        var friend = client.Ask<Result_3002>(3002).GetData.First(row => row.userIndex != client.Index && row.otherBIndex == 0).userIndex;
        EndDuel(Challenge(7412, new Json_7412 { bUserIndex = friend }));
    }

    /// <summary>What the stored account holds of times and days after that one. The days of past tables stay what they are, and what the player has may last.</summary>
    List<string> TimesAfter(DateTimeOffset latest)
    {
        // Pooling is off so that the connection really closes at the end and doesn't keep the file
        // open.
        using var database = new SqliteConnection($"Data Source={server.Database};Pooling=False");
        database.Open();
        using var all = database.CreateCommand();
        // json_tree lists the values inside the stored document. An integer is found as a time in
        // milliseconds if it is beyond $time, or as a day if it lies between 20300502 and
        // 99991231, written as year, month and day. Present times in milliseconds are far larger
        // than any such day, so the two don't mix.
        all.CommandText = "SELECT fullkey FROM accounts, json_tree(CAST(document AS TEXT)) WHERE type = 'integer' AND (value > $time OR value BETWEEN $day AND 99991231) "
            + "AND fullkey NOT LIKE '$.Last%' AND fullkey NOT LIKE '%Duels%.Day' "
            + "AND fullkey NOT LIKE '$.Mail%' AND fullkey NOT LIKE '$.Friends.Gifts%' AND fullkey NOT LIKE '$.Membership%'";
        all.Parameters.AddWithValue("$time", latest.ToUnixTimeMilliseconds());
        all.Parameters.AddWithValue("$day", 20300502);
        using var found = all.ExecuteReader();
        // Paths instead of a count, so that a failed Assert.Empty names the fields.
        var names = new List<string>();
        while (found.Read())
            names.Add(found.GetString(0));
        return names;
    }

    /// <summary>In the water of the first stages, and free of charge.</summary>
    void Catch(int fish, int grade)
    {
        // The order is binding: a report of a fish that wasn't landed is refused.
        client.Cast(water: 4);
        client.Land(fish);
        client.Ask<Result_6023>(6023, new Json_6023 { fishid = fish, fishwe = 0.5f, fishGrade = grade });
    }

    void FillCard()
    {
        // Names three fish, then catches and marks each. The card is left filled but unsettled;
        // the 6021 with complete = 1 comes from the caller.
        client.Ask<Result_6021>(6021, new Json_6021 { fid1 = 1, fid2 = 2, fid3 = 3 });
        foreach (var fish in new[] { 1, 2, 3 })
        {
            Catch(fish, grade: 6);
            client.Ask<Result_6022>(6022, new Json_6022 { fid = fish, f_grade = 6 });
        }
    }

    /// <summary>
    /// 7405 challenges a rival of the league, 7412 a friend. Both answer with the battleIndex that
    /// EndDuel needs.
    /// </summary>
    long Challenge(int packet, ShortHeader opponent) => client.Ask<Result_7405>(packet, opponent).data.battleIndex;

    /// <summary>With all fish landed.</summary>
    void EndDuel(long duel)
    {
        // Each fish is reported on its own before the end, and fishCount then repeats their
        // number.
        for (var i = 0; i < RunRules.DuelFish; i++)
            client.Ask<Result_JsonBase>(7406, new Json_7406 { battleIndex = duel, bSuccess = 1 });
        var end = client.Ask<Result_7408>(7408, new Json_7408 { battleIndex = duel, fishCount = RunRules.DuelFish, battleTime = 1000 });
        Assert.Equal((Duels.Won, 10), (end.data.result, end.data.myGetToken));
    }

    void EndTimeAttack(long run)
    {
        for (var i = 0; i < 5; i++)
            client.Ask<Result_JsonBase>(9011, new Json_9011 { challengeIDX = run, bSuccess = 1 });
        client.Ask<Result_9012>(9012, new Json_9012 { challengeIDX = run, fishCount = 5, battleTime = 60000 });
    }
}
