/*
 * Ranks the player among simulated players, whose scores are worked out anew for each request.
 * Only the player's own points are stored: Count adds to them, and EndWeek pays the prize for the
 * final place and turns them into last week's points. The tables for this week, last week and the
 * hall differ only in the score function and the points that they pass to Ranking.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The championship of the week, for everybody: each fish brings points by its grade.</summary>
public sealed class ChampionshipPackets(Rewards rewards, GameClock clock) : IPackets, ICatchUp, ILandedFish
{
    const int PointsForGrade = 5;
    /// <summary>
    /// The score of a simulated player with form 1 after a whole week. Halfway through he has 3000,
    /// and at the very start 35, since an hour is the least that counts.
    /// </summary>
    const int GoodWeek = 6000;
    const int LastWeek = 2;
    const int RowsInHall = 10, RowsOfTop = 5;

    /// <summary>Of a week.</summary>
    const double AnHour = 1 / 168.0;
    static readonly TimeSpan Week = TimeSpan.FromDays(7);

    static readonly PrizeBand[] Prizes =
    [
        new(1, 1, PrizeIds.Bucks, 100), new(2, 3, PrizeIds.Bucks, 60), new(4, LeagueRules.ChampionPrizes, PrizeIds.Bucks, 30),
    ];

    public void Register(PacketTable packets)
    {
        packets.Ask<Json_7301>(7301, ShowWeek);
        packets.Ask(7302, ShowHall);
        packets.Ask(7303, account => new Result_7303
        {
            data =
            {
                times = clock.Week, updateDay = clock.Today.ToString(),
                list = [.. LastRanking(account).Rows.Take(RowsOfTop).Select(Describe)],
            },
        });
    }

    public void Count(Account account, Catch fish)
    {
        // Grades start at 0, so the lowest brings 5 points and grade 3 brings 20. Points is
        // cleared by EndWeek, AllPoints is not.
        account.Championship.Points += PointsForGrade * (fish.Grade + 1);
        account.Championship.AllPoints += PointsForGrade * (fish.Grade + 1);
    }

    public void EndWeek(Account account)
    {
        // The week that ends is account.Week, which may lie further back than the last one. Its
        // points become LastPoints only if it directly precedes the current week: from week 10
        // they are kept in week 11, but in week 13 they give 0. The place is worked out before the
        // points are cleared; without points it is 0, below the first prize band.
        var own = account.Championship;
        if (PrizeBand.Find(Prizes, PlaceIn(Ranking(account, account.Week, 1, own.Points), account)) is { } prize)
            rewards.Send(account, MailTitle.ChampionPrize, prize.Reward, prize.Amount);
        (own.LastPoints, own.Points) = (account.Week == clock.Week - 1 ? own.Points : 0, 0);
    }

    Result_7301 ShowWeek(Account account, Json_7301 request)
    {
        var own = account.Championship;
        var isLast = request.type == LastWeek;
        var ranking = isLast ? LastRanking(account) : Ranking(account, clock.Week, clock.WeekProgress, own.Points);
        return new()
        {
            data =
            {
                list = [.. ranking.Rows.Select(Describe)], times = clock.Week, endTime = clock.NextWeek,
                myRank = PlaceIn(ranking, account), myScore = isLast ? own.LastPoints : own.Points,
            },
        };
    }

    /// <summary>All points since the week in which the player came here.</summary>
    Result_7302 ShowHall(Account account)
    {
        // Full weeks to count before the current one, rounded up: who joined ten days before this
        // week began gets 2, who joined during this week gets 0. The current week is then added by
        // its progress.
        var before = (int)Math.Ceiling(Math.Max(TimeSpan.FromMilliseconds(clock.ThisWeek - account.JoinedAt) / Week, 0));
        var ranking = Ranking(account, account.Championship.AllPoints, player =>
            Enumerable.Range(clock.Week - before, before).Sum(week => Score(player, week, 1)) + Score(player, clock.Week, clock.WeekProgress));
        return new()
        {
            data =
            {
                list = [.. ranking.Rows.Take(RowsInHall).Select(Describe)],
                myRank = PlaceIn(ranking, account), myPoint = account.Championship.AllPoints,
            },
        };
    }

    Ranking LastRanking(Account account) => Ranking(account, clock.Week - 1, 1, account.Championship.LastPoints);

    static Ranking Ranking(Account account, int week, double progress, int points) => Ranking(account, points, player => Score(player, week, progress));

    static Ranking Ranking(Account account, int points, Func<SimulatedPlayer, int> score)
    {
        // Nobody is listed with zero points, neither the simulated players nor, by the next line,
        // the player, for whom PlaceIn then finds place 0.
        var others = SimulatedPlayer.All.Select(player => Standing.Of(player, score(player))).Where(row => row.Score > 0);
        return new(points == 0 ? others : others.Append(Standing.Of(account, points)));
    }

    /// <summary>As the client numbers the rows: equal points share a place.</summary>
    static int PlaceIn(Ranking ranking, Account account) =>
        ranking.Rows.FirstOrDefault(row => row.Index == account.Index) is { } own ? 1 + ranking.Rows.Count(row => row.Score > own.Score) : 0;

    /// <summary>The others have always fished for an hour, so no table begins with a hundred zeros.</summary>
    static int Score(SimulatedPlayer player, int week, double progress) => (int)(player.Form(week) * GoodWeek * Math.Max(progress, AnHour));

    /// <summary>
    /// The place is the index that Select passes along, so it starts at 0 and needs the 1 added.
    /// </summary>
    static ChampsRankData Describe(Standing row, int place) => new()
    {
        uIndex = row.Index, ranking = place + 1, nickName = row.Name, country = row.Country, userLv = row.Level, userid = row.Index,
        score = row.Score, profileURL = row.Picture,
    };
}
