/*
 * Keeps a daily contest in account.TimeAttack. Start spends energy and a try and opens a run under
 * a new number, LogFish counts the fish landed in it, and Finish checks the reported count against
 * those, closes the run and keeps the better result. Places are not stored: Ranking works them out
 * on request from that day and the simulated players, for Show, Place and EndDay alike. EndDay
 * mails the prize, moves the day to LastTimeAttack and opens the next one.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Five fish against the clock. A day is a contest; its prizes come by mail.</summary>
public sealed class TimeAttackPackets(FishList fishList, Rewards rewards, GameClock clock) : IPackets, ICatchUp
{
    const int TriesADay = 3;
    const int EnergyForTry = 5, BucksForMoreTries = 20;
    const int ExperienceForFish = 20, PointsForFish = 3;
    const int LastPeriod = 1;
    /// <summary>A good angler lands all five within this.</summary>
    const int QuickRun = 120_000;
    /// <summary>The report of a fish may arrive after that of the run.</summary>
    const int ReportsOnTheirWay = 1;

    /// <summary>
    /// The bands join without gaps up to place 9999. EndDay pays from them and Show lists them, so
    /// a change here alters both.
    /// </summary>
    static readonly PrizeBand[] Prizes =
    [
        new(1, 1, PrizeIds.Bucks, 30), new(2, 3, PrizeIds.Bucks, 20), new(4, 10, PrizeIds.Bucks, 10),
        new(11, 30, PrizeIds.Coins, 1000), new(31, 9999, PrizeIds.Coins, 500),
    ];

    public void Register(PacketTable packets)
    {
        packets.Ask<Json_9013>(9013, Show);
        packets.Change(9010, Start);
        packets.Change<Json_9011>(9011, LogFish);
        packets.Change<Json_9012>(9012, Finish);
        packets.Change(9014, BuyTries);
    }

    public void EndDay(Account account)
    {
        var last = account.TimeAttack;
        // Progress 1 ranks against the full field. A negative BestCount means that no run was
        // finished, and earns nothing.
        if (last.BestCount >= 0 && PrizeBand.Find(Prizes, Ranking(account, last, progress: 1).PlaceOf(account)) is { } prize)
            rewards.Send(account, MailTitle.TimeAttackPrize, prize.Reward, prize.Amount);
        account.LastTimeAttack = last;
        // Run and Landed go along, so a run that is open when the day changes can still be
        // finished; its result then counts for the new day.
        account.TimeAttack = new() { Day = clock.Today, Run = last.Run, Landed = last.Landed };
    }

    public int Place(Account account) => Ranking(account, account.TimeAttack, clock.DayProgress).PlaceOf(account);

    /// <summary>The others come in one by one as the day goes on.</summary>
    static Ranking Ranking(Account account, TimeAttackDay day, double progress)
    {
        // A player appears once his drawn moment of the day has passed. A form of 0.5 gives, with
        // five fish a run, 1 + 2 = 3 fish in 120000 * 1.5 = 180000 ms; a form of 1 would give six
        // without the Min.
        var others = SimulatedPlayer.All
            .Where(player => player.Luck(day.Day + 1).NextDouble() <= progress)
            .Select(player => (player, Form: player.Form(day.Day)))
            .Select(run => Standing.Of(run.player, Math.Min(RunRules.TimeAttackFish, 1 + (int)(run.Form * RunRules.TimeAttackFish)), (int)(QuickRun * (2 - run.Form))));
        return new(day.BestCount < 0 ? others : others.Append(Standing.Of(account, day.BestCount, day.BestTime)));
    }

    Result_9013 Show(Account account, Json_9013 request)
    {
        var isLast = request.type == LastPeriod;
        var day = isLast ? account.LastTimeAttack : account.TimeAttack;
        // The last period is ranked with everybody in, as in EndDay, so the place shown matches
        // the prize.
        var ranking = Ranking(account, day, isLast ? 1 : clock.DayProgress);
        return new()
        {
            data =
            {
                myRank = ranking.PlaceOf(account), myRound = day.BestCount, myTime = day.BestTime, endTime = clock.NextDay,
                challengeCount = day.Tries, maxChallenge = TriesADay, resetBucks = BucksForMoreTries, useEnergy = EnergyForTry,
                rank_list = [.. ranking.Rows.Select((row, i) => new TimeAttackRankData
                {
                    ranking = i + 1, uIndex = row.Index, nickName = row.Name, country = row.Country, userLv = row.Level, userid = row.Index,
                    profileURL = row.Picture, round = row.Score, time = row.Time,
                })],
                reward_list = [.. Prizes.Select(prize => new TimeAttackRewardData
                {
                    st_rank = prize.FirstPlace, end_rank = prize.LastPlace, rewardID = prize.Reward, rewardCount = prize.Amount,
                })],
            },
        };
    }

    Result_9010 Start(Account account)
    {
        var day = account.TimeAttack;
        Rule.Require(day.Tries < TriesADay, "today's tries are used up", Result_9010.NoTriesLeft);
        // Both checks come before the first change to the day, so a refused start uses up no try.
        Energy.Spend(account, EnergyForTry, Result_9010.NoEnergy);
        day.Tries++;
        // A new number replaces that of an unfinished run, whose later reports are then refused;
        // its energy and try stay spent.
        day.Run = account.NextRow();
        day.Landed = 0;
        return new()
        {
            data =
            {
                fishList = fishList.Draw(account, RunRules.TimeAttackFish), challengeCount = day.Tries, maxChallenge = TriesADay, challengeIDX = day.Run,
                myEnergy = account.Energy, useEnergy = EnergyForTry,
            },
        };
    }

    static Result_Code LogFish(Account account, Json_9011 request)
    {
        Rule.Require(request.challengeIDX == account.TimeAttack.Run, "this run is not in progress");
        if (request.bSuccess == 1)
            account.TimeAttack.Landed++;
        return new();
    }

    static Result_9012 Finish(Account account, Json_9012 request)
    {
        var day = account.TimeAttack;
        Rule.Require(day.Run != 0 && request.challengeIDX == day.Run, "this run is not in progress");
        // With 3 fish logged, 4 may be claimed; with 5 logged, the length of the run keeps it at
        // 5.
        var most = Math.Min(RunRules.TimeAttackFish, day.Landed + ReportsOnTheirWay);
        Rule.Require(request.fishCount >= 0 && request.fishCount <= most && request.battleTime >= 0, "so many fish were not landed");
        // Closing the run lets it be paid only once. The check for 0 above keeps a request
        // numbered 0 from matching a closed run.
        day.Run = 0;
        // More fish win, then the shorter time. Points and experience below are paid for a worse
        // run too: 4 fish bring 12 points and 80 experience.
        if (request.fishCount > day.BestCount || request.fishCount == day.BestCount && request.battleTime < day.BestTime)
            (day.BestCount, day.BestTime) = (request.fishCount, request.battleTime);

        var points = request.fishCount * PointsForFish;
        account.GotchaPoints += points;
        Levels.AddExperience(account, request.fishCount * ExperienceForFish);
        return new()
        {
            data =
            {
                myLv = account.Level, uExp = account.Experience, nExp = Levels.Needed(account.Level), tExp = account.TotalExperience,
                myEnergy = account.Energy, myEnergyTime = Energy.NextPoint(account), plusRP = points, myRP = account.GotchaPoints,
            },
        };
    }

    static Result_9014 BuyTries(Account account)
    {
        Rule.Require(account.TimeAttack.Tries > 0, "no try is used yet");
        account.PayBucks(BucksForMoreTries, Result_9014.TooPoor);
        // Tries are reset, not added: whoever buys after one try has three left, not five.
        account.TimeAttack.Tries = 0;
        return new() { data = { maxChallenge = TriesADay, myBucks = account.Bucks } };
    }
}
