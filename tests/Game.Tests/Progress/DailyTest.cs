/*
 * Tests the daily stamp window and the daily missions against a canned server. A test lets the
 * game send something, feeds the reply by packet number, and steps the game loop so that the reply
 * is taken in. Platform.Web is a single static slot, so the constructor puts the server there
 * before a test sends anything. What the game reported is read back from the request bodies the
 * server has kept.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>What the player comes back for every day: stamps and missions.</summary>
public sealed class DailyTest : NetTest
{
    readonly CannedServer server = new();

    public DailyTest() => Platform.Web = server;

    static DailyMissionEvent Missions => Hub.mDailyMissionEvent;

    /// <summary>A new stamp comes down once the window stands. Until then it can't be closed by its button.</summary>
    [Theory]
    [InlineData(0, 0, true, 0, 0)]
    [InlineData(3, 0, true, 3, 3)]
    [InlineData(7, 1, true, 6, 7)]
    [InlineData(7, 1, false, 7, 7)]
    [InlineData(9, 1, true, 7, 7)]
    public void Stamps_follow_the_visits(int visits, int isNew, bool isArrival, int atOnce, int inTheEnd)
    {
        Net.DailyConnectCheck();
        server.Answer(4012, $$"""{"ret":1,"data":{"newMail":{{isNew}},"conCount":{{visits}} } }""");
        GameLoop.Step(2);
        Hub.ShowDailyBonus(isArrival);
        var window = Living<DailyBonusEvent>.One!;

        // The button is expected just when the stamps already stand at their final count: with 7
        // visits and a new stamp, 6 show at first and the button is hidden. 9 visits still give 7
        // stamps.
        Assert.Equal((atOnce, atOnce == inTheEnd), (Stamps(window), window.CloseButton.ActiveSelf));
        GameLoop.Step(40);
        Assert.Equal((inTheEnd, true), (Stamps(window), window.CloseButton.ActiveSelf));
    }

    [Fact]
    public void A_mission_is_counted_to_its_goal_and_paid_once()
    {
        Missions.SetSyncDataToServer(6, 0, 0);
        Missions.CheckDailyMission(6);
        Answer(20006);
        Assert.True(Missions.CheckExistDailyMissionComplete());

        Missions.CheckDailyMission(6);
        Missions.ShowDailyMission();
        // The second press must change nothing: the list below holds (20006, 1) once.
        for (var press = 0; press < 2; press++)
            Missions.OnClickDailyMission(Missions.missionItem[6].go_btn_receive_grp.Object);
        Answer(20006);

        // the claim itself is a step of the last mission
        Assert.Equal([(20006, 0), (20006, 1), (20007, 0)], Reports());
        Assert.True(Hub.popup_control.Popup_Reward.Object.ActiveSelf);
        Assert.False(Missions.CheckExistDailyMissionComplete());
    }

    [Theory]
    [InlineData(1003, new[] { 1, 4, 5 })]
    [InlineData(1010, new[] { 1, 5 })]
    [InlineData(1040, new int[0])]
    public void A_mission_that_cannot_be_done_yet_says_which_stage_opens_it(int cleared, int[] closed)
    {
        Hub.mainQuest_Mamanger.lastQuestID = cleared;
        Missions.ShowDailyMission();
        // A non-empty labLock text means closed. Clearing up to 1010 frees kind 4, while kinds 1
        // and 5 stay shut until later.
        Assert.Equal(closed, Enumerable.Range(0, 8).Where(kind => Missions.missionItem[kind].labLock.Text.Length > 0));
    }

    static int Stamps(DailyBonusEvent window) => window.attendItem.Count(item => item.goCheck.ActiveSelf);

    IEnumerable<(int, int)> Reports() => server.Asked.Where(asked => asked.Packet == 6020)
        .Select(asked => (asked.Body.Int("qID"), asked.Body.Int("qEnd")));

    /// <summary>
    /// Steps before the reply, so that a pending report can go out, and after it, so that the reply
    /// is worked through before the test looks.
    /// </summary>
    void Answer(int mission)
    {
        GameLoop.Step(2);
        server.Answer(6020, $$"""{"ret":1,"data":{"myLv":1,"questInfo":{"questID":{{mission}} } } }""");
        GameLoop.Step(2);
    }
}
