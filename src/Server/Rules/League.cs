using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The rival league: twenty players for a day, five leagues above each other. Fish and duels bring points.</summary>
public sealed class League(Road road, Rewards rewards, GameClock clock) : ICatchUp
{
    const int PointsForGrade = 5;
    /// <summary>The others are on the water as the day begins, so who hasn't fished yet comes after them.</summary>
    const int FirstPoints = 1;

    /// <summary>What a good angler reaches in a day, from the top league down.</summary>
    static readonly int[] GoodScores = [1500, 1100, 800, 500, 300];

    public static readonly IReadOnlyList<PrizeBand[]> Prizes =
    [
        [new(1, 1, PrizeIds.Bucks, 50), new(2, 3, PrizeIds.Bucks, 30), new(4, 7, PrizeIds.Bucks, 20), new(8, LeagueRules.LeaguePrizes, PrizeIds.Bucks, 10)],
        [new(1, 1, PrizeIds.Bucks, 40), new(2, 3, PrizeIds.Bucks, 25), new(4, 7, PrizeIds.Bucks, 15), new(8, LeagueRules.LeaguePrizes, PrizeIds.Bucks, 5)],
        [new(1, 1, PrizeIds.Bucks, 30), new(2, 3, PrizeIds.Bucks, 20), new(4, 7, PrizeIds.Bucks, 10), new(8, LeagueRules.LeaguePrizes, PrizeIds.Coins, 3000)],
        [new(1, 1, PrizeIds.Bucks, 20), new(2, 3, PrizeIds.Bucks, 10), new(4, 7, PrizeIds.Bucks, 5), new(8, LeagueRules.LeaguePrizes, PrizeIds.Coins, 2000)],
        [new(1, 1, PrizeIds.Bucks, 10), new(2, 3, PrizeIds.Bucks, 5), new(4, 7, PrizeIds.Coins, 2000), new(8, LeagueRules.LeaguePrizes, PrizeIds.Coins, 1000)],
    ];

    /// <summary>Drawn once, since every catch asks for the player's place.</summary>
    readonly Dictionary<long, SimulatedPlayer[]> groups = [];

    public bool IsOpen(Account account) => road.LastCleared(account) >= RoadRules.OpensLeague;

    /// <summary>The groups are numbered with their leagues; 0 is for those who take no part.</summary>
    public int GroupOf(Account account) => IsOpen(account) ? account.League.Grade + 1 : 0;

    public Ranking Group(Account account) => Group(account, account.League, clock.DayProgress);

    /// <summary>Those of the group whom the player meets.</summary>
    public IEnumerable<SimulatedPlayer> Rivals(Account account) => Others(account.League);

    public Ranking LastGroup(Account account) => Group(account, account.LastLeague, 1);

    /// <summary>Everybody who fishes here, whatever his league.</summary>
    public Ranking World(Account account) => World(account, account.League, clock.DayProgress);

    public Ranking LastWorld(Account account) => World(account, account.LastLeague, 1);

    public int AddFish(Account account, int grade)
    {
        var points = IsOpen(account) ? PointsForGrade * (grade + 1) : 0;
        account.League.Points += points;
        return points;
    }

    public void EndDay(Account account)
    {
        // an earlier version left duels open until the rival had answered; what was paid has brought shells, whatever the outcome
        foreach (var unpaid in account.League.Duels.Where(duel => duel is { IsOver: true, TokensWon: 0 }))
            Duels.Settle(account, unpaid);
        var last = account.LastLeague = account.League;
        account.League = new() { Day = clock.Today, Grade = last.Grade, Duels = last.Duels.FindAll(duel => !duel.IsOver) };
        last.Duels.RemoveAll(duel => !duel.IsOver);
        if (last.Day == 0 || !IsOpen(account))
            return;

        var place = Group(account, last, 1).PlaceOf(account);
        var move = place <= LeagueRules.Movers ? -1 : place > LeagueRules.GroupSize - LeagueRules.Movers ? 1 : 0;
        last.NextGrade = Math.Clamp(last.Grade + move, 0, Prizes.Count - 1);
        last.HasResult = last.IsNews = true;
        if (last.Points > 0 && PrizeBand.Find(Prizes[last.Grade], place) is { } prize)
            rewards.Send(account, MailTitle.LeaguePrize, prize.Reward, prize.Amount);
        account.League.Grade = last.NextGrade;
    }

    /// <summary>Those of the player's group have the same points on both tables.</summary>
    Ranking World(Account account, LeagueDay day, double progress) => new(SimulatedPlayer.All
        .Except(Others(day))
        .Select(player => Standing.Of(player, (int)(player.Form(day.Day) * GoodScores[0] * progress)))
        .Concat(Group(account, day, progress).Rows));

    Ranking Group(Account account, LeagueDay day, double progress) => new(Others(day)
        .Select(player => Standing.Of(player, FirstPoints + (int)(player.Form(day.Day) * GoodScores[day.Grade] * progress)))
        .Append(Standing.Of(account, day.Points)));

    SimulatedPlayer[] Others(LeagueDay day)
    {
        var group = day.Day * 10L + day.Grade;
        if (!groups.TryGetValue(group, out var others))
            groups[group] = others = [.. SimulatedPlayer.All.OrderBy(player => player.Luck(group).Next()).Take(LeagueRules.GroupSize - 1)];
        return others;
    }
}
