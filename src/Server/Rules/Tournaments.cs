/*
 * Numbers the time slots since 1970 and builds the tournaments of a slot from its number and the
 * tables, so none is stored and a past one can be built again. An index is the slot times four
 * plus the part: 320006 is part 2 of slot 80001. RankingOf puts the account's own score among
 * those of the simulated players. Once a slot is over, CatchUp ranks the account's entry at full
 * progress and mails the prize.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Four tournaments at a time, four times a day: one for each part of the road.</summary>
public sealed class Tournaments(GameTables tables, Road road, Rewards rewards, GameClock clock) : ICatchUp
{
    static readonly TimeSpan PauseBefore = TimeSpan.FromMinutes(10);

    /// <summary>
    /// The newest waters that all players of a part have. They rise with the parts, for the client numbers the tournaments by map.
    /// </summary>
    static readonly int[][] Parts = [[101, 102], [104, 105], [108, 109], [112, 113]];

    public static readonly PrizeBand[] Prizes =
    [
        new(1, 1, PrizeIds.Bucks, 50), new(2, 3, PrizeIds.Bucks, 30), new(4, 10, PrizeIds.Bucks, 15),
        new(11, 30, PrizeIds.Bucks, 10), new(31, 9999, PrizeIds.Bucks, 5),
    ];

    /// <summary>The tournaments that run now, or begin next.</summary>
    public IReadOnlyList<Tournament> Now => InSlot(Slot);
    public IReadOnlyList<Tournament> Last => InSlot(Slot - 1);

    public bool IsRunning => Progress is > 0 and < 1;

    DateTimeOffset ZoneTime => clock.UtcNow.ToOffset(ContestRules.Zone);

    /// <summary>From the end of a tournament on the next one counts.</summary>
    int Slot
    {
        get
        {
            // Shifted by the pause, so ten minutes before a start hour the time already belongs to
            // the slot that begins then.
            var time = ZoneTime + PauseBefore;
            var today = (int)(time.Date - DateTime.UnixEpoch).TotalDays * ContestRules.StartHours.Length;
            return today + Array.FindLastIndex(ContestRules.StartHours, hour => time.Hour >= hour);
        }
    }

    public Tournament Own(Account account)
    {
        var stage = road.LastCleared(account);
        // An entry keeps its tournament for the whole slot, even if the player has since cleared
        // stages of the next part. LastStages must reach up to the highest stage, since FindIndex
        // gives -1 otherwise and the lookup throws.
        return Now.FirstOrDefault(tournament => tournament.Index == account.Contest.Tournament)
            ?? Now[Array.FindIndex(ContestRules.LastStages, last => stage <= last)];
    }

    public Ranking RankingOf(Account account, Tournament tournament)
    {
        var entry = new[] { account.Contest, account.LastContest }.FirstOrDefault(entry => entry.Tournament == tournament.Index && entry.Score > 0);
        var progress = tournament.Index / Parts.Length == Slot ? Progress : 1;
        var others = SimulatedPlayer.All
            .Select(player => Standing.Of(player, InThousandths(tournament.ScoreOf(player, progress))))
            .Where(row => row.Score > 0);
        return new(entry == null ? others : others.Append(Standing.Of(account, InThousandths(entry.Score))));
    }

    public void CatchUp(Account account)
    {
        var entry = account.Contest;
        if (entry.Tournament == 0 || entry.Tournament / Parts.Length == Slot)
            return;
        if (entry.Tournament / Parts.Length > Slot)
        {
            // entered while the clock was ahead: it has not been held yet
            account.Contest = new();
            return;
        }
        (account.LastContest, account.Contest) = (entry, new());
        // The entry has already been moved aside, so the next run can't pay it again; RankingOf
        // still finds it as LastContest.
        var tournament = InSlot(entry.Tournament / Parts.Length)[entry.Tournament % Parts.Length];
        if (PrizeBand.Find(Prizes, RankingOf(account, tournament).PlaceOf(account)) is { } prize)
            rewards.Send(account, MailTitle.ContestPrize, prize.Reward, prize.Amount);
    }

    /// <summary>0 until it begins, 1 once it is over.</summary>
    double Progress
    {
        get
        {
            var time = ZoneTime;
            // In the pause before midnight the day is already tomorrow's: at 23:55 the time since
            // it began is minus five minutes, which the clamp makes 0.
            var day = (time + PauseBefore).Date;
            var slot = Slot % ContestRules.StartHours.Length;
            var start = TimeSpan.FromHours(ContestRules.StartHours[slot]);
            return Math.Clamp((time.DateTime - day - start) / (EndOf(slot) - start), 0, 1);
        }
    }

    static TimeSpan EndOf(int slot) => TimeSpan.FromHours(slot + 1 < ContestRules.StartHours.Length ? ContestRules.StartHours[slot + 1] : 24) - PauseBefore;

    Tournament[] InSlot(int slot) => [.. Parts.Select((maps, i) =>
    {
        // The seed makes each call for a slot repeat the same draws, as long as the map is drawn
        // before the fish. Each map in Parts needs a fish that isn't rare, since GetItems throws
        // on an empty array.
        var draw = new Random(slot * Parts.Length + i);
        var map = maps[draw.Next(maps.Length)];
        var all = tables.Fish.Values.Where(fish => fish.LivesOn(map)).OrderBy(fish => fish.BaseSize).ToArray();
        var fish = draw.GetItems(all.Where(fish => !fish.IsRare).ToArray(), 1)[0];
        // Gives the four parts four different types, and each part the next type in the next slot.
        var type = 1 + (slot + i) % 4;
        var time = slot % ContestRules.StartHours.Length;
        return new Tournament(
            slot * Parts.Length + i, map, fish, ContestRules.IsForOneFish(type) ? [fish] : all, type, InDigits(TimeSpan.FromHours(ContestRules.StartHours[time])), InDigits(EndOf(time)));
    })];

    /// <summary>As HHMMSS.</summary>
    static int InDigits(TimeSpan time) => time.Hours * 10000 + time.Minutes * 100 + time.Seconds;

    static int InThousandths(float score) => (int)MathF.Round(score * 1000);
}
