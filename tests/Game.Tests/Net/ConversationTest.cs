/*
 * Checks how the client talks to its server: the order of packets, the lock, retries, broken
 * replies and the way answers reach the model. CannedServer records each packet and answers at
 * once if it has a text for it; otherwise the request stays open until the test calls Answer or
 * Fail. Replies take effect as the game loop steps, so a few steps stand between an answer and its
 * check. The lock and the blocking panel must be free again however a request ends.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

public sealed class ConversationTest : NetTest
{
    readonly CannedServer server = new();

    public ConversationTest() => Platform.Web = server;

    [Fact]
    public void Start_up_fills_the_model()
    {
        var replies = """
            2050 {"serverIP":"127.0.0.2"}
            2010 {"adStatus":0,"access":1,"fbStatus":0,"curServerVer":103}
            2020 {"adStatus":0,"freeBucks":2,"adTime":60}
            4022 {"userindex":77}
            6019 {"questList":[]}
            4017 {"q_list":[]}
            6002 {"0":{"fishid":1,"fishrecord":"2.75"}}
            5002 {"0":{"rType":"0","rIndex":901,"rID":101,"rLv":3,"rDur":40,"rCount":2},"1":{"rType":"2","rIndex":903,"rID":301,"rLv":1,"rDur":0,"rCount":100}}
            5003 {"rodIndex":901,"lineIndex":902,"lureIndex":903,"reelIndex":904}
            4009 {"ver":1}
            4008 {"0":{"shopindex":1000102,"sales":10,"price":55,"rangeIndex":4},"1":{"shopindex":1003000,"sales":0,"price":9,"rangeIndex":0}}
            4000 {"energy":48,"energytime":5000,"curTime":1000,"e_charge_time":185,"gold":1200,"gem":30,"ring":7,"energy_list":[{"code":2,"minusEnergy":3},{"code":99,"minusEnergy":1}]}
            6012 {"mProgress1":0,"mProgress2":0,"mProgress3":0,"mProgress4":0,"mProgress5":0,"mProgress6":0,"mProgress7":0,"getReward1":0,"getReward2":0,"getReward3":0,"getReward4":0,"getReward5":0,"getReward6":0,"getReward7":0,"allChallengeProgress":0,"getRewardAll":0}
            5017 {"map_list":[{"mapIndex":101,"opened":1},{"mapIndex":999,"opened":1}]}
            4013 {"helpList":[1,0]}
            2040 {"notice":[]}
            """;
        // Each line is a four-digit packet number, a space and the data, which is wrapped here in
        // a reply that reports success.
        foreach (var line in replies.Split('\n'))
            server.Replies[int.Parse(line[..4])] = $$"""{"ret":1,"error":0,"data":{{line[5..]}}}""";

        StartGame();

        // The first three are the checks and 4022 is the login. StartGame itself then asks 6019,
        // 4000, 6012 and 5017; the client sends the other eight on its own.
        Assert.Equal([2050, 2010, 2020, 4022, 6019, 4000, 6012, 5017, 4017, 4013, 6002, 2040, 5002, 5003, 4009, 4008], server.Packets);
        Assert.Equal("127.0.0.2", GlobalData.Str_Server_Ip);
        Assert.Equal((48, 5000L, 1200, 30, 7), (Player.energy, Player.EnergyTime, Player.coins, Player.bucks, Player.GotchaPoint));
        // The 185 seconds of e_charge_time are split into 3 minutes and 5 seconds, and code 2 is
        // the index into spendEnergy.
        Assert.Equal((3, 5, 3), (Player.EnergyReccoverMinute, Player.EnergyReccoverSecond, Hub.spendEnergy[2]));
        // The equipped rod is found by its rIndex: rodIndex 901 leads to the row with rID 101,
        // which has duration 40 and count 2.
        Assert.Equal((40f, 2), (Player.GetEquippedRodData()!.curDuration, Player.GetEquippedRodData()!.curCount));
        Assert.Equal(100, Player.GetRemainLureCount(301));
        // Shop index 1000102 belongs to rod 102, and 1003000 sets the price of the quick item 417.
        Assert.Equal((10, 55, 4), (Player.inventory.GetRodDataFromID(102)!.sales, Player.inventory.GetRodDataFromID(102)!.bucks, Player.inventory.GetRodDataFromID(102)!.rangeIndex));
        Assert.Equal(9, Player.QuickItemPrice417);
        // Packets sent before the login carry -1 as the user, later ones the index that the login
        // returned.
        Assert.Equal((77, -1), (server.Asked[^1].Body.Int("userIndex"), server.Asked[0].Body.Int("userIndex")));
    }

    [Fact]
    public void The_lock_drops_presses_and_lets_the_rest_wait()
    {
        var answers = new List<string>();
        // This repair takes the lock and gets no answer yet, so what follows meets a locked
        // client.
        Net.Equip_Repair(0, 101, 0);
        // Requests that want the lock themselves are dropped. This one gives no sign of it, while
        // the next is told through OnNoReply at once.
        Net.SetJsonData(5021, true, answers.Add);
        Net.Send(new(5021) { Locks = true, OnNoReply = () => answers.Add("dropped") });
        // This and the next request are kept back and leave in their order once the lock is free.
        Net.UseUserItemType(408);
        Net.SetJsonData(5017, false);
        GameLoop.Step(10);
        Assert.Equal([5000], server.Packets);
        Assert.Equal(["dropped"], answers);

        // Even a refusal, ret 0, frees the lock.
        server.Answer(5000, """{"ret":0}""");
        GameLoop.Step(3);
        Assert.Equal([5000, 6013, 5017], server.Packets);
        Assert.False(Net.NetworkLocked);
    }

    [Fact]
    public void Three_tries_carry_one_body_and_end_with_a_notice()
    {
        var isOver = false;
        Net.Send(new(9001) { Locks = true, OnNoReply = () => isOver = true });
        for (var attempt = 0; attempt < 3; attempt++)
        {
            // A failed try does not free the lock; it is held until the third has failed.
            Assert.True(Net.NetworkLocked);
            server.Fail(9001);
            // These steps let the next try leave, which the next Fail needs as its open request.
            GameLoop.Step(6);
        }

        Assert.Equal([9001, 9001, 9001], server.Packets);
        // Comparing the raw text shows that a retry repeats the same body instead of building a
        // new one.
        Assert.Single(server.Asked.Select(asked => asked.Body.GetRawText()).Distinct());
        Assert.True(isOver);
        Assert.False(Net.NetworkLocked);
    }

    /// <summary>
    /// The first reply is no object, and the second lacks most fields of packet 4000. Neither is
    /// tried again: OnNoReply is called after the one answer.
    /// </summary>
    [Theory]
    [InlineData("[1]")]
    [InlineData("""{"ret":1,"data":{"energy":3}}""")]
    public void A_broken_reply_frees_the_lock_and_is_not_handed_on(string reply)
    {
        var seen = new List<string>();
        Net.Send(new(4000) { Locks = true, OnReturn = text => seen.Add(text), OnNoReply = () => seen.Add("none") });
        server.Answer(4000, reply);
        GameLoop.Step(2);

        Assert.Equal(["none"], seen);
        Assert.False(Net.NetworkLocked);
    }

    [Fact]
    public void A_contest_that_nobody_opens_can_be_tried_again()
    {
        // This is the state that pressing the button leaves behind; losing the answer must undo
        // both parts.
        var go = Hub.Prepare_grp.go_btn_gofishing;
        (go.TakesInput, Hub.bGoFishing) = (false, true);
        Net.ReqEnterTournament(101);
        Assert.True(Hub.blockPanel.ActiveSelf);
        LoseAnswer(7101);
        Assert.Equal((true, false), (go.TakesInput, Hub.bGoFishing));
    }

    [Theory]
    [InlineData(0, 4025)]
    [InlineData(1, 3006)]
    public void A_present_that_did_not_come_can_be_taken_later(int page, int packet)
    {
        server.Replies[4010] = """{"ret":1,"data":{"0":{"mailIndex":7,"messageType":1,"rewardItemType":900,"rewardItemAmount":5,"expTime":0}}}""";
        server.Replies[3005] = """{"ret":1,"data":{"getCount":0,"0":{"pIndex":7,"sender":"Mara"}}}""";
        Hub.firend_Manager.ShowInBox_Panel(true);
        Living<InBox>.One!.ShowPage(page);
        GameLoop.Step(5);
        Find()!.Pressed!(Find()!.Object);
        // The button is off while the request is open, so the same present cannot be asked for
        // twice.
        Assert.False(Find()!.TakesInput);
        LoseAnswer(packet);
        Assert.True(Find()!.TakesInput);

        // The button is looked up at each use, so a row that was rebuilt in the meantime is found
        // too.
        Button? Find() => page == 0 ? Scenes.FindByType<MailItem>()?.Receive : Scenes.FindByType<GiftItem>()?.Receive;
    }

    /// <summary>The message about the second would hide that about the first, and what it brings would be missing.</summary>
    [Fact]
    public void Presents_are_taken_one_after_the_other()
    {
        Net.GetInboxMail(7, PrizeIds.PowerItem, 3);
        Net.GetInboxMail(8, PrizeIds.QuickHook, 4);
        // The second request has to wait, as the first is still unanswered.
        Assert.Equal([4025], server.Packets);
    }

    /// <summary>
    /// Fails all three tries, after which the client gives up. The packet must already be open when
    /// this is called.
    /// </summary>
    void LoseAnswer(int packet)
    {
        for (var attempt = 0; attempt < 3; attempt++)
        {
            server.Fail(packet);
            GameLoop.Step(6);
        }
    }

    [Fact]
    public void A_screen_that_fails_over_a_good_answer_was_not_refused()
    {
        var told = new List<string>();
        // The callback for success throws after noting its call. That must neither lead to the
        // callback for a refusal nor leave the panel blocking.
        Net.Ask(Net, 9001, null, _ => { told.Add("done"); throw new InvalidOperationException(); }, _ => told.Add("refused"));
        server.Answer(9001, """{"ret":1}""");
        GameLoop.Step(2);

        Assert.Equal(["done"], told);
        Assert.False(Net.IsAsked || Hub.blockPanel.ActiveSelf);
    }

    /// <summary>Two upgrades answered late and in the wrong order still reach their own gear.</summary>
    [Fact]
    public void Each_reply_is_applied_to_what_its_request_named()
    {
        Net.Send(new(5001, new Json_5001 { type = 0, id = 101 }));
        Net.Send(new(5001, new Json_5001 { type = 0, id = 102 }));
        // The replies name no rod, so each must be matched to its own request. Answer serves the
        // oldest open one first, so 11 belongs to rod 101 and 12 to rod 102.
        server.Answer(5001, """{"ret":1,"data":{"SC":1,"coin":1,"curCount":11,"getToken":0,"token":0}}""");
        server.Answer(5001, """{"ret":1,"data":{"SC":1,"coin":1,"curCount":12,"getToken":0,"token":0}}""");
        GameLoop.Step(2);

        Assert.Equal((11, 12), (Player.inventory.GetRodDataFromID(101)!.curCount, Player.inventory.GetRodDataFromID(102)!.curCount));
    }

    [Fact]
    public void A_notice_in_place_of_an_answer_is_told_once()
    {
        server.Replies[2020] = """{"ret":2}""";
        server.Replies[2060] = """{"ret":98}""";
        Net.InitBattleLog(5, grade: 2, size: 1.5f);
        Net.Game_Fish_Catch(0, 0, 0, 5, 1.5f, 20, 0, 0, 0, 2, 0);
        GameLoop.Step(4);
        // Refusals of the two logs are not retried, and they do not keep the catch itself, 6023,
        // from being sent.
        Assert.Equal([2020, 2060, 6023], server.Packets);
    }

    /// <summary>The next fight has begun when the log of the last one leaves.</summary>
    [Fact]
    public void A_catch_is_reported_as_it_was()
    {
        Fish(5);
        // The contest begins before the first catch has been reported. That catch must still go
        // out as 6023, and the second one as 7402.
        Hub.m_bIsTournament = true;
        Fish(6);
        server.Replies[2060] = """{"ret":0}""";
        server.Answer(2020, """{"ret":2}""");
        server.Answer(2020, """{"ret":2}""");
        GameLoop.Step(4);

        Assert.Equal([2020, 2020, 2060, 2060, 6023, 7402], server.Packets);
        // The first two requests are skipped; the logs and the reports after them must each name
        // their own fish, not the latest.
        Assert.Equal([5, 6, 5, 6], server.Asked.Skip(2).Select(asked => asked.Body.Int("fishid")));

        server.Answer(6023, """{"ret":1,"data":{"myLv":3,"uExp":10,"nExp":240,"tExp":280,"SC":500,"bucks":9,"myRing":4,"album":1,"worldRank":12,"itemAmounts":[1,2],"myEnergy":20,"myEnergyTime":"99","rivalRank":1,"rivalPoint":1,"curRivalPoint":1}}""");
        GameLoop.Step(2);
        // Rank counts from zero, so myLv 3 becomes 2, and the energy time is read although it
        // comes as text.
        Assert.Equal((2, 500, 9, 12, 99L), (Player.Rank, Player.coins, Player.bucks, Player.WorldRanking, Player.EnergyTime));

        static void Fish(int id)
        {
            Net.InitBattleLog(id, grade: 2, size: 1.5f);
            Net.Game_Fish_Catch(0, 0, 0, id, 1.5f, 20, 0, 0, 0, 2, 0);
        }
    }
}
