/*
 * Tests the stage road: which stages count as cleared, how catches and missions are reported, and
 * how a star is claimed, refused or lost. SetRoad loads a small road as server JSON, the tests
 * then call the manager, and Answer feeds the replies to packet 6020. Reports reads back what was
 * sent, in order. A further test covers the prizes for a map's species, which recover from a
 * refusal by loading their list again.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>The road's manager against a server that answers when it is told to.</summary>
public sealed class MainQuestTest : NetTest
{
    const int Map = 101, Fish = 5;

    readonly CannedServer server = new();

    public MainQuestTest() => Platform.Web = server;

    static MainQuestMgr Road => Hub.mainQuest_Mamanger;

    [Theory]
    [InlineData("", 1000, -1)]
    [InlineData("1", 1000, -1)]
    [InlineData("0 0", 1000, 1001)]
    [InlineData("1 2 0 3 0", 1002, 1003)]
    [InlineData("3 3 3 3", 1003, -1)]
    public void The_run_of_cleared_stages_ends_at_the_first_gap_and_before_the_last_stage(string stars, int last, int next)
    {
        // Empty entries are dropped so that "" gives a road without stages instead of a parse
        // error.
        SetRoad([.. stars.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)]);

        // Stages count from 1001, and 1000 means that none is cleared. With "1 2 0 3 0" the run is
        // 1001 and 1002; the star on 1004 lies behind the gap and doesn't count. With "3 3 3 3"
        // the last stage, 1004, is left out of the run. GetNextQuest gives -1 when it finds no
        // open stage.
        Assert.Equal((last, next), (Road.lastQuestID, Road.GetNextQuest(1001)));
    }

    [Fact]
    public void Maps_open_with_the_road_or_by_purchase()
    {
        // Nine stars put the end of the run at 1009, which opens maps 101 and 102.
        SetRoad([.. Enumerable.Repeat(1, 9), 0, 0]);
        // Index 3 belongs to map 104, as the list starts with map 101.
        Player.mMapOpen[3] = 1;

        Assert.Equal([101, 102, 104], Enumerable.Range(100, 102).Where(Hub.IsMapOpened));
    }

    /// <summary>Nothing is lost while the lock is held, and each count starts from the answer before it.</summary>
    [Fact]
    public void Catches_and_missions_are_reported_one_after_the_other()
    {
        SetRoad([0, 0], goal: 3);
        Hub.m_bIsBattleQuest = true;
        // Marks packet 5021 as under way. Until its answer comes below, the reports have to wait.
        Net.SetJsonData(5021, true);

        Road.CheckQuest(Map, Fish, 2);
        // This call with 0 leads to no report: three calls are made for the stage and only two
        // reports come out. In the next test the same call raises stat.
        Road.CheckQuest(Map, Fish, 0);
        Road.CheckQuest(Map, Fish, 6);
        Road.UpdateDailyMission(20001, 0);
        Assert.Empty(Reports());

        server.Answer(5021, """{"ret":1,"data":{}}""");
        // The second report must say 2, not 1, so its count can't be fixed when the catch is made;
        // it is built on the count this answer brings.
        Answer(Stage(count: 1));
        Answer(Stage(count: 2));
        Answer("""{"questID":20001}""");

        Assert.Equal([(1001, 1, 0), (1001, 2, 0), (20001, 1, 0)], Reports());
        Assert.Equal(2, Road.GetQuestData(1001)!.questCount);
    }

    /// <summary>Up to certainty, and until the star is won.</summary>
    [Fact]
    public void A_fish_bites_more_often_the_longer_it_stays_away()
    {
        SetRoad([0, 0]);
        Hub.m_bIsBattleQuest = true;
        var quest = Road.GetCurrentQuest()!;
        quest.stat = 50;

        Road.CheckQuest(Map, Fish, 0);
        Assert.InRange(quest.stat, 51, 60);
        // From at least 51, fifty more misses reach 100 even at a gain of 1 each, and stat must
        // stop there. Another species counts as a miss too, although its last argument is 6.
        for (var other = 0; other < 50; other++)
            Road.CheckQuest(Map, Fish + 1, 6);
        Assert.Equal(100, quest.stat);

        Road.CheckQuest(Map, Fish, 1);
        Answer(Stage(count: 1));
        Road.SendQuestDone(1001);
        // This answer brings endCount 1 and stat 50, and the chance has to fall back from 100.
        Answer("""{"questID":1001,"mapNum":101,"qType":1,"stat":50,"endCount":1}""");
        Assert.Equal(50, quest.stat);
    }

    [Fact]
    public void A_claim_shows_what_was_won_and_pays_at_once()
    {
        SetRoad([0, 0, 0], goal: 1, count: 1);

        Road.SendQuestDone(1001);
        // The first claim is still unanswered, so this one must not be sent; Assert.Single checks
        // it.
        Road.SendQuestDone(1001);
        Answer("""{"questID":1001,"mapNum":101,"qType":1,"goalCount":2,"endCount":1,"rewardID":1,"rewardCount":9}""");

        Assert.Single(Reports());
        // The SC of 500 in the answer must reach both coins and tempCoins at once.
        Assert.Equal((1001, 500, 500), (Road.lastQuestID, Player.coins, Player.tempCoins));
        // The answer already describes the next star (goal 2, reward 9). The result must keep the
        // goal 1 and reward 100 of the star just won.
        Assert.Equal((1, 100), (Road.GetResultQuestData()!.goalCount, Road.GetResultQuestData()!.rewardCount));
        Assert.Equal(StageInfoPopup.QuestView.Result, StageInfoPopup.Instance!.mQuestView);
    }

    [Theory]
    [InlineData("""{"ret":6}""", false)]
    [InlineData("""{"ret":0}""", true)]
    [InlineData(null, true)]
    public void A_refused_or_lost_claim_can_be_repeated(string? reply, bool isTold)
    {
        SetRoad([0, 0], goal: 1, count: 1);
        Road.SendQuestDone(1001);
        // A lost claim is failed three times, because the game repeats the request before it gives
        // up. A reply with a code settles it at the first try.
        for (var attempt = 0; attempt < (reply is null ? 3 : 1); attempt++)
        {
            if (reply is null)
                server.Fail(6020);
            else
                server.Answer(6020, reply);
            GameLoop.Step(6);
        }

        // A refusal with code 6 passes silently, while code 0 and a lost connection show a popup.
        // In all cases m_bSendEndQuest must be down again, or the next claim would be held back.
        Assert.Equal((false, isTold), (Road.m_bSendEndQuest, Hub.popup_control.IsGeneralPopupShown));
        // The repeated tries may have added requests of their own, so the check compares with the
        // count so far.
        var before = Reports().Count();
        Road.SendQuestDone(1001);
        Assert.Equal(before + 1, Reports().Count());
    }

    [Fact]
    public void A_star_claimed_on_another_machine_is_known_after_the_refusal()
    {
        SetRoad([0, 0], goal: 1, count: 1);

        Road.SendQuestDone(1001);
        server.Answer(6020, """{"ret":6}""");
        GameLoop.Step(2);
        // After code 6 the game asks for the road again with 6019. This list shows the star as
        // won.
        server.Answer(6019, """{"ret":1,"data":{"questList":[{"questID":1001,"goalCount":2,"endCount":1},{"questID":1002,"goalCount":1}]}}""");
        GameLoop.Step(2);

        // Now 1002 is the current stage, and its count hasn't reached its goal.
        Assert.Equal((1001, false), (Road.lastQuestID, Road.IsEndCurrentQuest()));
    }

    /// <summary>A prize for the species of a map, claimed on another machine.</summary>
    [Fact]
    public void A_refused_prize_makes_room_for_the_next_one()
    {
        Hub.spotAlbumQuestt_Mgr.AddList(new(qIndex: 1, qGoal: 2, rewardID: 1, rewardValue: 100));

        Net.SendSpotAlbumDone(1, () => { });
        server.Answer(4018, """{"ret":0}""");
        GameLoop.Step(2);
        // The refusal leads to a new request for the list. Its only entry, index 2, has to take
        // the place of the refused one.
        server.Answer(4017, """{"ret":1,"data":{"q_list":[{"qIndex":2,"qGoal":4,"rewardID":1,"rewardValue":200}]}}""");
        GameLoop.Step(2);

        Assert.Equal(2, Hub.spotAlbumQuestt_Mgr.currentQuest.qIndex);
    }

    /// <summary>
    /// Builds one stage per number in stars, from 1001 on, all on the same map and for the same
    /// fish. The road goes in as JSON text through SetQuestData, so it is read like a server's
    /// reply.
    /// </summary>
    void SetRoad(int[] stars, int goal = 1, int count = 0)
    {
        var quests = stars.Select((won, i) => new QuestData
        {
            questID = 1001 + i, mapNum = Map, qType = 1, f_id = Fish, f_grade = 1, goalCount = goal, questCount = count, endCount = won, rewardCount = 100,
        });
        Road.SetQuestData(Json.Write(new Result_6019 { ret = 1, data = { questList = [.. quests] } }));
    }

    IEnumerable<(int, int, int)> Reports() => server.Asked.Where(asked => asked.Packet == 6020)
        .Select(asked => (asked.Body.Int("qID"), asked.Body.Int("qCount"), asked.Body.Int("qEnd")));

    /// <summary>
    /// Answers one report: the frames before it let the report go out, and those after it let the
    /// reply be handled and a waiting report follow.
    /// </summary>
    void Answer(string quest)
    {
        GameLoop.Step(2);
        server.Answer(6020, $$$"""{"ret":1,"data":{"SC":500,"bucks":9,"myLv":1,"questInfo":{{{quest}}}}}""");
        GameLoop.Step(2);
    }

    static string Stage(int count) => $$"""{"questID":1001,"questCount":{{count}}}""";
}
