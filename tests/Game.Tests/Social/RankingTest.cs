/*
 * Checks the times of contests and the places in their ranking. Times of day are whole numbers
 * that read as hours, minutes and seconds, so 83000 is 8:30, and they have to be converted before
 * they can be subtracted.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>When contests are open in every part of the world, and who shares a place.</summary>
public class RankingTest
{
    [Theory]
    [InlineData(130000, 140000, 123000, false, 30 * 60)]
    [InlineData(130000, 140000, 133000, true, 30 * 60)]
    [InlineData(130000, 140000, 141000, false, -70 * 60)]
    [InlineData(220000, 20000, 233000, true, 150 * 60)]
    [InlineData(220000, 20000, 13000, true, 30 * 60)]
    [InlineData(220000, 20000, 20000, false, 20 * 3600)]
    [InlineData(230000, 240000, 235900, true, 60)]
    public void A_contest_is_open_between_its_times_even_across_midnight(int start, int end, int now, bool isOpen, int left)
    {
        var contest = new TournamentData { tStTime = start, tEndTime = end };
        // While open, the seconds run to the end: from 23:30 to 2:00 are 150 minutes. While
        // closed, they run to the start and are negative once that has passed: 13:00 less 14:10 is
        // -70 minutes. The end itself is already closed.
        Assert.Equal((isOpen, left), (TournamentDataMgr.IsOpen(contest, now), TournamentDataMgr.SecondsLeft(contest, now)));
    }

    [Theory]
    [InlineData(9, 240000, 240000)]
    [InlineData(-5, 10000, 110000)]
    [InlineData(5.5, 120000, 83000)]
    [InlineData(10, 235000, 5000)]
    public void Its_times_are_those_of_the_players_zone(double zone, int serverTime, int localTime)
    {
        Platform.Clock = new SetClock(new(2026, 3, 1), TimeSpan.FromHours(zone));
        // Server times are nine hours ahead of UTC: 12:00 there is 3:00 UTC, which is 8:30 at
        // +5.5.
        Assert.Equal(localTime, GlobalData.GetLocalTime(serverTime));
        Platform.Clock = new();
    }

    [Fact]
    public void Equal_scores_share_a_place()
    {
        List<ChampsRankData> list = [.. new[] { 900, 900, 750, 750, 750, 600 }.Select(score => new ChampsRankData { score = score })];
        ChampionShipPopup.SetRanks(list);
        Assert.Equal([1, 1, 3, 3, 3, 6], list.Select(row => row.ranking));
    }
}
