/*
 * Checks the rules of duels as plain calls, with no game or server running. FishRun is taken
 * through a run from its text to the end and back to the start; KindOf is given the state of a
 * duel and names the button; SetRanks numbers a list in place.
 */
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;
using Person = Ostrelle.Protocol.Result_3002.Result_3002_Data;

namespace Ostrelle.Tests;

/// <summary>What a run reports, and which button a rival or a friend has.</summary>
public class DuelTest
{
    [Fact]
    public void A_run_counts_up_to_its_last_landed_fish()
    {
        var run = new FishRun();
        // Fish and grade come in pairs. The last number has no grade and is dropped, so two fish
        // remain: 101 of grade 1 and 205 of grade 2.
        run.Begin("101,1,205,2,330");
        Assert.Equal((2, 101, 1, 0), (run.currentBattlFishList.Length, run.Fish, run.Grade, run.Landed));
        run.Land(9_000);
        run.currentBattle_Round++;
        // The clock runs on to 15,000, but the time that counts stays at 9,000, when the last fish
        // was landed.
        run.currentBattleLogTime = 15_000;
        Assert.Equal((205, 1, 9_000), (run.Fish, run.Landed, run.currentBattleLastTime));
        run.currentBattle_Round++;
        // Past the end of the list the run still names a fish, 1 of grade 0, and does not fail.
        Assert.Equal((1, 0), (run.Fish, run.Grade));
        run.Restart();
        Assert.Equal((101, 0, 0), (run.Fish, run.Landed, run.currentBattleLastTime));
    }

    [Theory]
    [InlineData(null, false, true, true, RivalBattleKind.NoBattle)]
    [InlineData(null, false, false, true, RivalBattleKind.ExpiredTime)]
    [InlineData(null, true, false, true, RivalBattleKind.ReceiveBattle)]
    [InlineData(null, true, true, false, RivalBattleKind.ExpiredTime)]
    [InlineData(-1, false, false, false, RivalBattleKind.RequestBattle)]
    [InlineData(-1, true, false, false, RivalBattleKind.ViewResult)]
    [InlineData(0, true, true, true, RivalBattleKind.EndBattle_Lose)]
    [InlineData(1, true, true, true, RivalBattleKind.EndBattle_WIN)]
    [InlineData(2, true, true, true, RivalBattleKind.EndBattle_Draw)]
    public void A_rivals_button_follows_both_runs_and_the_time(int? seen, bool hasOther, bool canSend, bool canAnswer, RivalBattleKind kind)
    {
        // In the rows, null means no run of one's own and -1 a result not looked at yet; 0, 1 and
        // 2 are lost, won and drawn.
        var mine = seen is { } flag ? new BattleUserData { viewResult = flag < 0 ? 0 : 1, winFlag = flag } : null;
        Assert.Equal(kind, RivalPopup.KindOf(mine, hasOther, canSend, canAnswer));
    }

    [Theory]
    [InlineData(0, 0, 0, null, RivalBattleKind.NoBattle)]
    [InlineData(1, 7, 0, null, RivalBattleKind.RequestBattle)]
    [InlineData(0, 7, 0, null, RivalBattleKind.ReceiveBattle)]
    [InlineData(0, 7, 2000, null, RivalBattleKind.ReceiveBattle)]
    [InlineData(0, 7, 500, null, RivalBattleKind.NoBattle)]
    [InlineData(0, 0, 0, -1, RivalBattleKind.ViewResult)]
    [InlineData(1, 7, 0, 2, RivalBattleKind.EndBattle_Draw)]
    public void A_friends_button_follows_the_duel_between_them(long sent, long received, long until, int? seen, RivalBattleKind kind)
    {
        // With now at 1000, a limit of 2000 is still open and 500 has passed, while 0 sets no
        // limit.
        var friend = new Person { myBIndex = sent, otherBIndex = received, otherDelTime = until };
        if (seen is { } outcome)
            friend.battleData = new() { data = { viewResult = outcome < 0 ? 0 : 1, result = outcome } };
        Assert.Equal(kind, FriendID.KindOf(friend, now: 1000));
    }

    [Fact]
    public void Rivals_without_points_share_a_place()
    {
        List<RivalRankData> list = [.. new[] { 120, 80, 0, 0, 35 }.Select(score => new RivalRankData { score = score })];
        RivalPopup.SetRanks(list);
        // Places follow the order of the list, which is not sorted: 35 stands fifth behind the two
        // zeros and gets 5.
        Assert.Equal([1, 2, 3, 3, 5], list.Select(row => row.ranking));
    }
}
