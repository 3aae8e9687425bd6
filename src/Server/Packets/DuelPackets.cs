/*
 * Runs a duel against a simulated player, whose result Duels.RunOf gives for a player and a day,
 * so no second client takes part. Start puts a new Duel on the account, LogFish counts what is
 * landed, Retry starts the count again, and Finish checks the reported result, settles it and
 * describes it. Later requests name the duel by the Index from Start. Running finds only open
 * duels and Fought only finished ones, so a request at the wrong stage is refused.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Duels with rivals and with friends: the same contest, but only rivals fight for points.</summary>
public sealed class DuelPackets(League league, Duels duels, FishList fishList, GameClock clock) : IPackets
{
    const int ExperienceForFish = 15;
    /// <summary>The report of a fish may arrive after that of the duel.</summary>
    const int ReportsOnTheirWay = 1;
    /// <summary>
    /// The type of request 7414 that gets the bare outcome; any other gets the whole board.
    /// </summary>
    const int Look = 0;

    public void Register(PacketTable packets)
    {
        packets.Change<Json_7405>(7405, (account, request) => Start(account, request.bUserIndex, isWithFriend: false));
        packets.Change<Json_7412>(7412, (account, request) => Start(account, request.bUserIndex, isWithFriend: true));
        packets.Change<Json_7406>(7406, LogFish);
        packets.Change<Json_7406>(7413, LogFish);
        packets.Change<Json_7407>(7407, Retry);
        packets.Change<Json_7408>(7408, Finish);
        packets.Change<Json_7408>(7415, Finish);
        packets.Change<Json_7409>(7409, (account, request) => new Result_7408 { data = View(account, request.battleIndex) });
        packets.Change<Json_7414>(7414, ViewWithFriend);
    }

    Result_7405 Start(Account account, int opponentIndex, bool isWithFriend)
    {
        var opponent = Rule.Find(SimulatedPlayer.Find(opponentIndex), $"there is no player {opponentIndex}");
        Rule.Require(isWithFriend ? account.Friends.IsFriend(opponentIndex) : IsRival(account, opponentIndex), "this is no opponent for the player", Result_7405.Ended);
        var today = account.League.Duels;
        // Only a finished duel of the same kind counts, so one opponent can be met once as a rival
        // and once as a friend.
        var hasFoughtHim = today.Exists(duel => duel.Opponent == opponentIndex && duel.IsWithFriend == isWithFriend && duel.IsOver);
        Rule.Require(!hasFoughtHim, "they have fought today", Result_7405.FoughtAlready);
        // Spent after the checks, so a refused start costs nothing. A run that was broken off
        // doesn't get its energy back.
        Energy.Spend(account, RunRules.DuelEnergy, Result_7405.NoEnergy);

        // A run that was broken off is lost, and a new one takes its place.
        today.RemoveAll(duel => !duel.IsOver);
        // The day is stored with the duel because Describe asks for the opponent's run again, and
        // must ask for the same day even when the duel is looked at later.
        var fresh = new Duel { Index = account.NextRow(), Opponent = opponentIndex, Day = clock.Today, IsWithFriend = isWithFriend };
        today.Add(fresh);

        var (count, time) = Duels.RunOf(opponent, clock.Today);
        // If this says no, the opponent's count and time go out as zeros and his log stays empty,
        // although his run is known here already.
        var hasFought = duels.HasChallenged(opponent);
        var other = Describe(Standing.Of(opponent, 0), hasFought ? count : 0, hasFought ? time : 0);
        (other.bestRound, other.bestTime) = Duels.BestOf(opponent);
        return new()
        {
            data =
            {
                battleIndex = fresh.Index, other_battle = hasFought ? 1 : 0, fishList = fishList.Draw(account, RunRules.DuelFish),
                useEnergy = RunRules.DuelEnergy, myEnergy = account.Energy,
                my_user_info = Describe(Standing.Of(account, account.League.Points)),
                b_user_info = other,
                b_user_battle_log = hasFought ? RoundsOf(count, time) : [],
            },
        };
    }

    bool IsRival(Account account, int index) => league.IsOpen(account) && league.Group(account).Rows.Any(row => row.Index == index);

    /// <summary>
    /// A bestRound of -1 stays in place for the player's own side; Start overwrites it for the
    /// opponent.
    /// </summary>
    static BattleUserInfo Describe(Standing player, int count = 0, int time = 0) => new()
    {
        uIndex = player.Index, nickName = player.Name, country = player.Country, userLv = player.Level, userid = player.Index, score = player.Score,
        bestRound = -1, fCount = count, bTime = time, profileURL = player.Picture,
    };

    /// <summary>The landed fish, spread over the time that they took.</summary>
    static List<BattleLog> RoundsOf(int count, int time) =>
        [.. Enumerable.Range(0, count).Select(round => new BattleLog { round = round, f_id = 1, bTime = time / count * (round + 1), battleSuccess = 1 })];

    /// <summary>
    /// Counts landed fish only. The sum is not the result, but the limit that Finish holds the
    /// reported count against.
    /// </summary>
    static Result_Code LogFish(Account account, Json_7406 request)
    {
        var duel = Running(account, request.battleIndex);
        if (request.bSuccess == 1)
            duel.Landed++;
        return new();
    }

    static Result_7407 Retry(Account account, Json_7407 request)
    {
        var duel = Running(account, request.battleIndex);
        Rule.Require(!duel.IsRetried && !duel.IsWithFriend, "there is one retry, and only among rivals");
        account.PayBucks(RunRules.RetryBucks);
        duel.IsRetried = true;
        // Fish from before the retry must not count towards the limit in Finish.
        duel.Landed = 0;
        return new() { data = { bucks = account.Bucks } };
    }

    static Result_7408 Finish(Account account, Json_7408 request)
    {
        var duel = Running(account, request.battleIndex);
        // With three fish logged, a count of up to four is accepted, though never more than the
        // duel has fish.
        var most = Math.Min(RunRules.DuelFish, duel.Landed + ReportsOnTheirWay);
        Rule.Require(request.fishCount >= 0 && request.fishCount <= most && request.battleTime >= 0, "so many fish were not landed");
        (duel.Count, duel.Time) = (request.fishCount, request.battleTime);
        // Settle is given no numbers besides the duel, so Count and Time have to be in it by now.
        // The outcome and the winnings are read from the duel afterwards.
        Duels.Settle(account, duel);
        var experience = 0;
        // Three fish against a rival bring 45 experience and three rounds; a duel with a friend
        // brings neither.
        if (!duel.IsWithFriend)
        {
            account.DuelRounds += duel.Count;
            experience = duel.Count * ExperienceForFish;
            Levels.AddExperience(account, experience);
        }
        // Described last, so that level and experience on the board include what was just added.
        return new() { data = Describe(account, duel, experience) };
    }

    /// <summary>
    /// Passes 0 as experience, because looking at an old duel adds none.
    /// </summary>
    static RivalBattleResultData View(Account account, long index) =>
        Describe(account, Rule.Find(Fought(account, index), "there is no such duel"), 0);

    /// <summary>The friends' list wants to know no more than who has won.</summary>
    static Result_7414 ViewWithFriend(Account account, Json_7414 request)
    {
        if (request.type == Look)
        {
            var duel = Rule.Find(Fought(account, request.battleIndex), "there is no such duel");
            return new() { data = { viewResult = 1, result = duel.Outcome, myToken = account.GotchaPoints } };
        }
        // This answer has a data type of its own, so the board is copied field by field, and a
        // field that is new in Describe reaches the friends' view only if it is added here too.
        var result = View(account, request.battleIndex);
        return new()
        {
            data =
            {
                viewResult = 1, result = result.result, myToken = result.myToken, myGetToken = result.myGetToken,
                myCount = result.myCount, myTime = result.myTime, otherCount = result.otherCount, otherTime = result.otherTime,
                otherGetToken = result.otherGetToken, battle_round = result.battle_round, myLv = result.myLv,
                uExp = result.uExp, nExp = result.nExp, tExp = result.tExp, myEnergy = result.myEnergy, myEnergyTime = result.myEnergyTime,
                my_battle_log = result.my_battle_log, other_battle_log = result.other_battle_log,
            },
        };
    }

    static RivalBattleResultData Describe(Account account, Duel duel, int experience)
    {
        // Asks for the opponent's run by the day of the duel. Both logs below are spread evenly
        // from the totals: four fish in 100 give 25, 50, 75 and 100. The division drops the rest,
        // so three fish in 10 give 3, 6 and 9, and zero fish give an empty log without dividing.
        var (count, time) = Duels.RunOf(SimulatedPlayer.Find(duel.Opponent)!, duel.Day);
        return new()
        {
            viewResult = 1, result = duel.Outcome, getPoint = duel.PointsWon, myRivalPoint = account.League.Points,
            // The board copies the total, also when nothing was won.
            myToken = account.GotchaPoints, myGetToken = duel.TokensWon,
            myCount = duel.Count, myTime = duel.Time, otherCount = count, otherTime = time, battle_round = account.DuelRounds,
            myLv = account.Level, plusExp = experience, uExp = account.Experience, nExp = Levels.Needed(account.Level), tExp = account.TotalExperience,
            myEnergy = account.Energy, myEnergyTime = Energy.NextPoint(account),
            my_battle_log = RoundsOf(duel.Count, duel.Time), other_battle_log = RoundsOf(count, time),
        };
    }

    /// <summary>Yesterday's can be looked at as well.</summary>
    static Duel? Fought(Account account, long index) =>
        account.League.Duels.Concat(account.LastLeague.Duels).FirstOrDefault(duel => duel.Index == index && duel.IsOver);

    /// <summary>
    /// Searches account.League alone, unlike Fought, so an open duel that has moved on to
    /// LastLeague can no longer be logged, retried or finished.
    /// </summary>
    static Duel Running(Account account, long index) =>
        Rule.Find(account.League.Duels.Find(duel => duel.Index == index && !duel.IsOver), "this duel is not in progress");
}
