/*
 * Serves the tournaments that Tournaments schedules, scores and ranks. Enter notes the player's
 * own one in account.Contest; Catch pays for each fish through FishingPackets and adds it to the
 * score only while that entry matches a running tournament. Tables and places are worked out on
 * request, from Now for current tournaments and from Last for finished ones, where the player's
 * entry is account.LastContest. Prizes are only listed here, not paid.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Tournaments: the schedule, the way in, catches, tables and prizes.</summary>
public sealed class TournamentPackets(Tournaments tournaments, FishingPackets fishing, GameClock clock) : IPackets
{
    /// <summary>
    /// A gift, not a price: Enter adds it to the player's energy.
    /// </summary>
    const int EnergyForEntry = 10;
    const int Finished = 1;
    /// <summary>Lets the client count on to tomorrow's tournament when today's last one is over.</summary>
    const int EveryDay = -99999999;

    public void Register(PacketTable packets)
    {
        packets.Ask(7100, Schedule);
        packets.Ask(7200, Schedule);
        packets.Ask(7106, LastSchedule);
        packets.Change<Json_7101>(7101, Enter);
        packets.Change<Json_7402>(7402, Catch);
        packets.Ask<Json_7104>(7104, ShowTable);
        packets.Ask<Json_7105>(7105, ShowPlace);
        packets.Ask(7103, _ => ShowPrizes());
        packets.Ask(7107, _ => ShowPrizes());
    }

    Result_7100 Schedule(Account account) => new()
    {
        data = { myTournament = tournaments.Own(account).Index, list = [.. tournaments.Now.Select(tournament => Describe(tournament, shift: default))] },
    };

    /// <summary>The client shows the times of finished tournaments as they come, so they are the player's own.</summary>
    Result_7100 LastSchedule(Account account)
    {
        // The difference between the player's zone and that of the contests. For a player seven
        // hours behind the contest zone it is minus seven hours, and a start at 200000 is shown as
        // 130000.
        var shift = clock.Offset - ContestRules.Zone;
        return new()
        {
            data = { myTournament = account.LastContest.Tournament, list = [.. tournaments.Last.Select(tournament => Describe(tournament, shift))] },
        };
    }

    static TournamentData Describe(Tournament tournament, TimeSpan shift) => new()
    {
        tIndex = tournament.Index, tMap = tournament.Map, tFish = tournament.Fish.Id, tType = tournament.Type, tDay = EveryDay,
        tStTime = Shift(tournament.Start, shift), tEndTime = Shift(tournament.End, shift),
    };

    /// <summary>
    /// Moves a time of day written as the digits HHMMSS and wraps it at midnight; the change of
    /// date is not reported, and the seconds pass through.
    /// </summary>
    static int Shift(int time, TimeSpan by)
    {
        const int Day = 1440;
        // Adding a day keeps the remainder from going negative for shifts down to minus one day.
        // 013000 moved by -120 minutes gives 90 - 120 + 1440 = 1350, which is written as 223000.
        var minutes = (time / 10000 * 60 + time / 100 % 100 + (int)by.TotalMinutes + Day) % Day;
        return minutes / 60 * 10000 + minutes % 60 * 100 + time % 100;
    }

    Result_7101 Enter(Account account, Json_7101 request)
    {
        var own = tournaments.Own(account);
        Rule.Require(tournaments.IsRunning && own.Map == request.mapNum, "this tournament is not open to the player", Json_7101.Closed);
        // Must be worked out before the entry is stored, or the numbers would always match and no
        // energy be given. Entering the same tournament again is allowed and brings 0.
        var energy = account.Contest.Tournament == own.Index ? 0 : EnergyForEntry;
        account.Contest.Tournament = own.Index;
        account.Energy += energy;
        return new() { data = { getEnergy = energy, myEnergy = account.Energy } };
    }

    Result_7402 Catch(Account account, Json_7402 request)
    {
        // The fish is paid for whether or not it counts for the tournament, so one landed after
        // the end still earns its reward; the reply then carries the code Over along with the full
        // data.
        var paid = fishing.PayCatch(account, new()
        {
            fishid = request.fishid, fishwe = request.fishwe, fishGrade = request.fishGrade, gExp = request.gExp, gauge = request.gauge,
            rodIndex = request.rodIndex, rodDur = request.rodDur, lineIndex = request.lineIndex, lineDur = request.lineDur,
        }).data;
        var own = tournaments.Own(account);
        var counts = tournaments.IsRunning && account.Contest.Tournament == own.Index;
        // The score is built from the catch held in the account's trip, not from the numbers in
        // the request. Without one it stays as it was.
        if (counts && account.Trip.InHand is { } caught)
            account.Contest.Score = own.AddCatch(account.Contest.Score, caught);
        return new()
        {
            ret = counts ? 0 : Json_7402.Over,
            data =
            {
                myLv = paid.myLv, uExp = paid.uExp, nExp = paid.nExp, tExp = paid.tExp, SC = paid.SC, bucks = paid.bucks, myRing = paid.myRing,
                album = paid.album, worldRank = paid.worldRank, itemAmount = paid.itemAmount, myEnergy = paid.myEnergy, myEnergyTime = paid.myEnergyTime,
                rivalRank = paid.rivalRank, rivalPoint = paid.rivalPoint, curRivalPoint = paid.curRivalPoint,
                myScore = account.Contest.Score, myRank = tournaments.RankingOf(account, own).PlaceOf(account),
            },
        };
    }

    Result_7104 ShowTable(Account account, Json_7104 request)
    {
        var slot = request.type == Finished ? tournaments.Last : tournaments.Now;
        var tournament = Rule.Find(slot.FirstOrDefault(tournament => tournament.Map == request.mapNum), "there is no such tournament");
        // Scores are kept as whole numbers and divided by 1000 for this table, so 12345 is sent as
        // 12.345; Catch and ShowPlace send them undivided. A player without a row gets 0.
        var ranking = tournaments.RankingOf(account, tournament);
        return new()
        {
            data =
            {
                myRank = ranking.PlaceOf(account), myScore = ranking.Rows.FirstOrDefault(row => row.Index == account.Index)?.Score / 1000f ?? 0,
                list = [.. ranking.Rows.Select(row => new Result_7104.TournamentRankData
                {
                    userName = row.Name, userLv = row.Level, score = row.Score / 1000f, country = row.Country, profileURL = row.Picture,
                })],
            },
        };
    }

    Result_7105 ShowPlace(Account account, Json_7105 request)
    {
        // For a finished tournament the client still names the running one.
        var entry = request.type == Finished ? account.LastContest : account.Contest;
        var slot = request.type == Finished ? tournaments.Last : tournaments.Now;
        var tournament = slot.FirstOrDefault(tournament => tournament.Index == entry.Tournament);
        // Whoever has no entry in this slot gets an empty reply, not a refusal.
        return tournament == null
            ? new()
            : new() { data = { myRank = tournaments.RankingOf(account, tournament).PlaceOf(account), myScore = entry.Score } };
    }

    /// <summary>
    /// Of each band only the last place is sent, not where it begins.
    /// </summary>
    static Result_7103 ShowPrizes() => new()
    {
        data =
        {
            list = [.. Tournaments.Prizes.Select(prize => new Result_7103.TournamentPrizeData
            {
                rRank = prize.LastPlace, rewardId = prize.Reward, rReward = prize.Amount,
            })],
        },
    };
}
