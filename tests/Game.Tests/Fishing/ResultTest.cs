/*
 * Checks the numbers that a catch is worth and the windows and requests that follow it. Land
 * brings a fish of known kind to its open result, and Press works the buttons there.
 * Server.Replies holds answers laid out beforehand, while Server.Answer and Server.Fail settle a
 * request at a chosen moment, which lets a test look at the game while it waits. Experience,
 * prices and the ranking are checked without a fight.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;
using Row = Ostrelle.Protocol.Result_6006.Result_6006_Data;

namespace Ostrelle.Tests;

/// <summary>What a catch earns, and the way off its result whatever the network does.</summary>
public sealed class ResultTest : FishingTest
{
    const int Sale = 6005;

    static Class_BattleResult_grp Result => Hub.BattleResult_grp!;

    /// <summary>
    /// The bonus is applied before rounding: the rounded 1047 times 1.5 would be 1570.5, which goes
    /// to 1570 by the rule that turns 12.5 into 12, but 1571 is expected.
    /// </summary>
    [Theory]
    [InlineData(101, 0, 1, 0, 10)]
    [InlineData(101, 0, 500, 0, 20)]
    [InlineData(118, 6, 700, 0, 1047)]
    [InlineData(118, 6, 700, 0.5, 1571)]
    [InlineData(101, 0, 1, 0.25, 12)]
    [InlineData(102, 5, 1, 0, 20)]
    [InlineData(114, 6, 1, 0, 416)]
    public void Experience_is_counted_in_single_precision(int map, int grade, int fish, float bonus, int expected) =>
        Assert.Equal(expected, VeskUI_Control.GetFishExp(map, grade, fish, bonus));

    /// <summary>
    /// 2.5 * 3 is 7.5 and becomes 8, while 0.5 * 13 is 6.5 and becomes 6. Kinds 801 and 802 have
    /// fixed prices, whatever their size.
    /// </summary>
    [Theory]
    [InlineData(1, 2.5, 3, 8)]
    [InlineData(1, 0.5, 13, 6)]
    [InlineData(801, 9, 9, 100)]
    [InlineData(802, 9, 9, 200)]
    public void Prices_round_a_half_to_the_even_coin(int fish, float ratio, float size, int expected) =>
        Assert.Equal(expected, Hub.GetFishPrice(fish, ratio, size));

    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(0.1, 0, 10)]
    [InlineData(99, 0, 0)]
    public void A_first_catch_brings_a_buck_and_a_record_brings_shells(float best, int bucks, int rings)
    {
        Answer(2020, 2060);
        Land(best);
        // Single also proves that the catch was reported exactly once.
        var report = Server.Asked.Single(asked => asked.Packet == 6023).Body;
        Assert.Equal((bucks, rings), (report.Int("getBucks"), report.Int("getRing")));
        Assert.Equal(Math.Max(best, GameData.Instance.FishSize), Player.GetBestFishSize(GameData.Instance.fishdata.index));
        GameLoop.Step(80);
        // The window opens for a first catch and for a beaten record; no fish here reaches 99.
        Assert.Equal(best < 99, Result.GoNewFishPopup.Object.ActiveSelf);
    }

    /// <summary>Both fingers land almost at once, which is no double tap.</summary>
    [Fact]
    public void Two_fingers_enlarge_the_catch_and_its_size_stays()
    {
        Land(best: 99);
        GameLoop.Step(300);
        var fish = Result.FishPoint;
        var (middle, width) = (new Vector2(fish.Object.Position.X, fish.Object.Position.Y), fish.Width);
        // The fingers go down 40 apart and spread to 120, around the middle of the fish.
        Fingers(InputKind.PointerDown, 20);
        Fingers(InputKind.PointerMove, 60);
        Fingers(InputKind.PointerUp, 60);
        var enlarged = fish.Width;
        Assert.True(enlarged > width);
        GameLoop.Step(60);
        // Touching again after a pause must not throw the picture back to its first size.
        Fingers(InputKind.PointerDown, 60);
        Assert.True(fish.Width >= enlarged);

        void Fingers(InputKind what, float apart)
        {
            foreach (var finger in (int[])[0, 1])
            {
                // One finger per tick, the first to the left and the second to the right, as real
                // fingers don't land in the same tick.
                Input.Post(new(what, middle + new Vector2(finger == 0 ? -apart : apart, 0), finger));
                GameLoop.Step();
            }
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_picture_of_the_catch_can_be_kept_and_tried_again(bool hasRoom)
    {
        // A folder with the picture's name makes writing the file fail.
        if (!hasRoom)
            Directory.CreateDirectory(Platform.Data.File("ShareImage.png"));
        // Stays empty unless a picture is handed on. The picture is a single byte, 7 if the side
        // buttons were hidden when it was taken and 1 if not.
        var shown = "";
        (Platform.Links, Platform.TakePicture, GameLoop.Draw) = (new(file => shown = file), () => [(byte)(Result.SideButtons.ActiveSelf ? 1 : 7)], static () => { });
        Land(best: 99);
        Press("10_Share_Btn");
        GameLoop.Step(2);
        (Platform.Links, Platform.TakePicture, GameLoop.Draw) = (new(), null, null);
        Assert.Equal(hasRoom, shown.Length > 0 && File.ReadAllBytes(shown) is [7]);
        Assert.True(Result.SideButtons.ActiveSelf);
    }

    [Theory]
    [InlineData("""{"ret":1,"data":{"SC":640}}""", 640, 0)]
    [InlineData("""{"ret":0}""", 500, 32)]
    [InlineData("no answer that anybody can read", 500, 32)]
    [InlineData(null, 500, 31)]
    public void Every_end_of_a_sale_leads_back_to_the_water(string? reply, int coins, int message)
    {
        Answer(2020, 2060);
        // The sale waits until the catch has been reported, so this report needs an answer first.
        Server.Replies[6023] = """{"ret":0}""";
        Player.coins = 500;
        Land(best: 99);
        Press("2_CATCH_btn");
        // A second press must not sell the fish twice; the count of requests below would show it.
        Press("2_CATCH_btn");
        // Without a reply the game asks again by itself, and gives up after the third failure.
        for (var attempt = 0; attempt < (reply is null ? 3 : 1); attempt++)
        {
            if (reply is null)
                Server.Fail(Sale);
            else
                Server.Answer(Sale, reply);
            GameLoop.Step(10);
        }
        GoOnTo(eState.Idle);
        Assert.Equal(reply is null ? 3 : 1, Server.Packets.Count(packet => packet == Sale));
        // The coins are those that the server names, 640, and stay at 500 when the sale fails. A
        // message of 0 stands for no window.
        Assert.Equal((coins, message), (Player.coins, Hub.popup_control.IsGeneralPopupShown ? Hub.popup_control.m_iGeneral_kind : 0));
        Assert.False(Hub.blockPanel_NoReel.ActiveSelf);
    }

    /// <summary>The server can't buy what it doesn't know yet (6023), and another request may hold the line (6021).</summary>
    [Theory]
    [InlineData(6023)]
    [InlineData(6021)]
    public void A_sale_waits_for_its_turn(int before)
    {
        Answer(2020, 2060);
        if (before != 6023)
            Server.Replies[6023] = """{"ret":0}""";
        Land(best: 99);
        // Sent after the catch has been reported, so that this request alone keeps the sale
        // waiting.
        if (before != 6023)
            Net.SetJsonData(before, true);
        Press("2_CATCH_btn");
        GameLoop.Step(80);
        // The press is remembered: nothing is sent for 80 ticks, and the sale goes out by itself
        // once the answer is there.
        Assert.DoesNotContain(Sale, Server.Packets);
        Assert.Equal(eState.Result, State);
        Server.Answer(before, """{"ret":0}""");
        GameLoop.Step(4);
        Assert.Contains(Sale, Server.Packets);
    }

    /// <summary>On a stage the buttons come when the catch has been counted, or could not be.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_buttons_wait_for_the_stage_but_not_for_ever(bool isAnswered)
    {
        Hub.m_bIsBattleQuest = true;
        Hub.mainQuest_Mamanger.SetQuestData(Json.Write(new Result_6019
        {
            ret = 1, data = { questList = [new() { questID = 1001, mapNum = 101, f_id = 2, goalCount = 1 }] },
        }));
        Hub.selectMapControl.currStage = 101;
        Land(best: 99);
        GameLoop.Step(200);
        Assert.True(Result.BlockCollider.ActiveSelf);
        if (isAnswered)
            Server.Answer(6020, """{"ret":1,"data":{"myLv":1,"questInfo":{"questID":1001,"questCount":1}}}""");
        else
            Server.Answer(6020, "nonsense");
        // An answer that can't be read has to free the buttons too, or the player could not leave
        // the result.
        GameLoop.Step(40);
        Assert.False(Result.BlockCollider.ActiveSelf);
    }

    [Theory]
    [InlineData(0, 1, "01*")]
    [InlineData(7, 3, "01 02 03* 04 05")]
    [InlineData(9, 7, "01 02 03 04 05 07*")]
    public void The_player_is_always_among_the_best(int others, int place, string expected)
    {
        GameMain.NICKNAME = "Marina";
        (Net.m_Fish_Lbs, Net.m_Fish_Lbs_base) = (10 - place + 0.5f, 10 - place + 0.5f);
        // Rivals weigh 9, 8, 7 and so on. Place 3 gives the player 7.5, which lies between the
        // second and the third of them.
        List<Row> rows = [.. Enumerable.Range(1, others).Select(i => new Row { firstname = $"Rival{i}", fishrecord = $"{10 - i}" })];
        Hub.result_RankList_rival = rows;
        Hub.ShowRoot(VeskUI_Control.RootResult, true);
        Hub.ShowResultRank(true);
        // Showing the ranking again must neither add cards nor move them.
        Hub.ShowResultRank(true);
        // A card's name begins with its place, and the first card of the group is the player's,
        // marked with a star.
        var shown = Result.HighScore_grp.Where(card => card.Object.ActiveSelf).OrderBy(card => card.Object.Name)
            .Select(card => card.Object.Name[..2] + (card == Result.HighScore_grp[0] ? "*" : ""));
        Assert.Equal(expected, string.Join(' ', shown));
    }

    void Answer(params int[] packets)
    {
        foreach (var packet in packets)
            Server.Replies[packet] = """{"ret":1,"data":{"adStatus":0,"adTime":0,"freeBucks":0}}""";
    }

    /// <summary>A fish of kind 2 is lifted out of the water, and its result has opened.</summary>
    static void Land(float best)
    {
        GoTo(101);
        Hook(fish: 2, grade: 0);
        // The record is set once the fish is known and before it is landed, because the result
        // compares the two.
        Player.SetBestFishSize(GameData.Instance.fishdata.index, best);
        GameData.Instance.Distance = 0;
        GoOnTo(eState.Result);
    }

    static void Press(string button)
    {
        Hub.OnClickBTN_BattleResult(Result.Object.FindDeep(button)!);
        GameLoop.Step(4);
    }
}
