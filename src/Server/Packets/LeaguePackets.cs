/*
 * Shows the rival league: today's group and world tables, the result of the last league, its duels
 * and the prizes. The tables come from League, and the Describe methods turn their rows into what
 * the client reads. Duels with friends are left out throughout, as are those not yet over. Most of
 * this only reads; ShowLastResult marks the result as seen, and ClaimRounds pays out the points
 * from duels.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The tables of the rival league.</summary>
public sealed class LeaguePackets(League league, Duels duels, GameClock clock) : IPackets
{
    const int SendWindow = 1, AnswerWindow = 2;
    const int RowsOfWorld = 50;

    public void Register(PacketTable packets)
    {
        packets.Ask(7401, Show);
        packets.Change(7403, ShowLastResult);
        packets.Ask(7404, _ => Prizes());
        packets.Ask(7410, ShowLastDuels);
        packets.Change(7411, ClaimRounds);
    }

    Result_7401 Show(Account account)
    {
        Rule.Require(league.IsOpen(account), "the league is not open to the player yet");
        var (group, world) = (league.Group(account), league.World(account));
        // Shared by the list of own duels and by Against, so both leave out the same ones.
        var fought = account.League.Duels.Where(duel => !duel.IsWithFriend && duel.IsOver).ToList();
        // The last world rank is looked up only if there is a result, and is 0 otherwise. The list
        // of the others' challenges takes in opponents the player has fought as well as those who
        // have challenged him.
        return new()
        {
            data =
            {
                list = [.. group.Rows.Select(Describe)], total_list = [.. world.Rows.Take(RowsOfWorld).Select(Describe)],
                times = clock.Today, endTime = clock.NextDay, rivalGroup = league.GroupOf(account),
                myRank = group.PlaceOf(account), myScore = account.League.Points, myTotalRank = world.PlaceOf(account),
                lastTotalRank = account.LastLeague.HasResult ? league.LastWorld(account).PlaceOf(account) : 0, lastScore = account.LastLeague.Points,
                battleUseEnergy = RunRules.DuelEnergy, battle_round = account.DuelRounds,
                my_att_user_list = [.. fought.Select(duel => Describe(duel.Opponent, duel.Index, duel))],
                other_att_user_list = [.. group.Rows.Where(row => Against(row) != null || HasChallenged(row)).Select(row => Describe(row.Index, row.Index, Against(row)))],
                battle_time_list = [Window(SendWindow), Window(AnswerWindow)],
            },
        };

        // Null when the player has no finished duel with this row's player; Describe then reports
        // no outcome and nothing to view.
        Duel? Against(Standing row) => fought.Find(duel => duel.Opponent == row.Index);
    }

    /// <summary>
    /// Only simulated players can have challenged. For a real player's row Find gives null and the
    /// answer is false.
    /// </summary>
    bool HasChallenged(Standing row) => SimulatedPlayer.Find(row.Index) is { } other && duels.HasChallenged(other);

    /// <summary>
    /// Both windows close with the league's day.
    /// </summary>
    BattleTimeData Window(int kind) => new() { bIndex = kind, endTime = clock.NextDay };

    /// <summary>
    /// The opponent must be a simulated player, as the name is taken without a check for null. The
    /// index is that of the duel in the player's own list and that of the opponent in the other.
    /// </summary>
    static BattleUserData Describe(int opponent, long index, Duel? duel) => new()
    {
        uIndex = opponent, nickName = SimulatedPlayer.Find(opponent)!.Name, battleIndex = index,
        winFlag = duel?.Outcome ?? 0, viewResult = duel != null ? 1 : 0,
    };

    /// <summary>
    /// Select counts places from 0 and the client ranks from 1.
    /// </summary>
    static RivalRankData Describe(Standing row, int place) => new()
    {
        ranking = place + 1, uIndex = row.Index, nickName = row.Name, country = row.Country, userLv = row.Level, userid = row.Index,
        score = row.Score, profileURL = row.Picture, battleIndex = -1,
    };

    Result_7403 ShowLastResult(Account account)
    {
        var last = account.LastLeague;
        // The lobby's status reports a new result while this is set, so opening the result once
        // puts the notice out.
        last.IsNews = false;
        var group = league.LastGroup(account);
        var place = group.PlaceOf(account);
        // The prize follows the grade in which the last league was played, not the one the player
        // is in now. A place outside the bands has none, and zeros are sent.
        var prize = PrizeBand.Find(League.Prizes[last.Grade], place);
        // Grades count from 0 and the client's groups from 1, so 0 is free to tell that there was
        // no last league. lastLeague carries the bare grade.
        return new()
        {
            data =
            {
                list = [.. group.Rows.Select(Describe)], myRank = place, myScore = last.Points, myTotalRank = league.LastWorld(account).PlaceOf(account),
                rivalGroup = last.Day == 0 ? 0 : last.Grade + 1, newRivalGroup = account.League.Grade + 1, lastLeague = last.Grade,
                rewardID = prize?.Reward ?? 0, rewardCount = prize?.Amount ?? 0,
            },
        };
    }

    /// <summary>
    /// Groups are listed from 1, but the bands are keyed by the grade from 0: three grades give the
    /// groups 1 to 3 and the keys "0" to "2".
    /// </summary>
    static Result_7404 Prizes() => new()
    {
        data =
        {
            max_user = LeagueRules.GroupSize, groupIDX = [.. Enumerable.Range(1, League.Prizes.Count)],
            Bands = League.Prizes.Select((bands, grade) => (grade, bands)).ToDictionary(
                league => league.grade.ToString(),
                league => (object)league.bands.Select(band => new Result_7404.RewardBandData
                {
                    stRank = band.FirstPlace, endRank = band.LastPlace, rewardID = band.Reward, rewardCount = band.Amount,
                }).ToList()),
        },
    };

    /// <summary>Those that ended in the last league. After one without any the player's window goes on to what follows.</summary>
    static Result_7410 ShowLastDuels(Account account)
    {
        var fought = account.LastLeague.Duels.Where(duel => duel.IsOver && !duel.IsWithFriend).ToList();
        Rule.Require(fought.Count > 0, "no duel has ended in the last league");
        // Outcomes are counted one by one, while tokens and points are summed over all these
        // duels, whatever their outcome.
        return new()
        {
            data =
            {
                my_info = new()
                {
                    winCount = fought.Count(duel => duel.Outcome == Duels.Won), loseCount = fought.Count(duel => duel.Outcome == Duels.Lost),
                    drawCount = fought.Count(duel => duel.Outcome == Duels.Drawn),
                    getToken = fought.Sum(duel => duel.TokensWon), getRivalPoint = fought.Sum(duel => duel.PointsWon),
                },
            },
        };
    }

    /// <summary>A gotcha point for each fish landed in league duels.</summary>
    static Result_7411 ClaimRounds(Account account)
    {
        // Kept aside before the counter is cleared, since it is both what is added and what is
        // answered. A second claim finds 0 and is refused.
        var points = account.DuelRounds;
        Rule.Require(points > 0, "nothing is left to claim");
        account.DuelRounds = 0;
        account.GotchaPoints += points;
        return new() { data = { getToken = points, myToken = account.GotchaPoints } };
    }
}
