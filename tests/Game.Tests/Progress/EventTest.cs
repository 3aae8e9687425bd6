/*
 * Drives the gold fish, roulette, marble and bingo events through their whole exchange. A click or
 * check asks for the event's data, the canned server answers that packet, and some frames later
 * the popup or the event object is examined. The order matters: a popup is fetched from
 * Living<EventPopup> only after its reply has been given and stepped through. Platform.Web is
 * static, so the constructor sets it before a request can be sent.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>The live events before a server that answers when it is told to.</summary>
public sealed class EventTest : NetTest
{
    /// <summary>
    /// Spliced into the replies to keep an event running: it starts at 0 and ends far ahead. It has
    /// no braces, so that a test can add its own keys behind it.
    /// </summary>
    const string Always = "\"startTime\":0,\"endTime\":9000000000000";

    readonly CannedServer server = new();

    public EventTest() => Platform.Web = server;

    static EventManager Events => EventManager.Instance!;

    /// <summary>A press never blocks the lobby for longer than its answer takes.</summary>
    [Theory]
    [InlineData("""{"ret":1,"data":{"startTime":0,"endTime":9000000000000}}""", true, true)]
    [InlineData("""{"ret":1,"data":{"startTime":0,"endTime":1}}""", false, true)]
    [InlineData("""{"ret":2}""", false, false)]
    [InlineData("""{"ret":0}""", false, false)]
    [InlineData("no answer that anybody can read", false, false)]
    public void An_event_is_on_while_the_server_says_so(string reply, bool isOn, bool isShown)
    {
        Events.ClickGoldFishEvent();
        // The panel must be up before the reply, or its absence at the end would prove nothing.
        Assert.True(Hub.blockPanel_NoReel.ActiveSelf);
        server.Answer(3026, reply);
        GameLoop.Step(10);

        // An event that is over (endTime 1) still opens its popup but isn't on. A refusal or an
        // unreadable reply opens none. In all five rows the blocking panel has to be gone.
        Assert.Equal((isOn, isShown, false), (Events.mGoldFishEvent.IsEventTime(), Living<EventPopup>.One is not null, Hub.blockPanel_NoReel.ActiveSelf));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(7)]
    [InlineData(10)]
    public void The_wheel_rests_where_the_prize_is(int point)
    {
        Events.ClickRouletteEvent();
        server.Answer(3020, $$$"""{"ret":1,"data":{ {{{Always}}},"myCount":1}}""");
        GameLoop.Step(10);
        var wheel = (RouletteEevnetPopup)Living<EventPopup>.One!;
        wheel.OnClickStart(wheel.Object);
        server.Answer(3021, $$$"""{"ret":1,"data":{"point":{{{point}}} } }""");
        GameLoop.Step(100);
        wheel.OnClickStop(wheel.Object);
        // Packet 3022 goes out once the wheel has been stopped, so the angle is read only after it
        // was asked for.
        Wait(() => server.Packets.Contains(3022));

        // Adding 360 before the remainder makes a negative angle positive: -18 becomes 342.
        var angle = (wheel.Texture_body.Object.LocalAngles.Z + 360) % 360;
        // A field is 36 degrees wide and the wheel rests at its middle: point 1 gives 18, point 10
        // gives 342.
        Assert.Equal(36 * point - 18, angle, 0.1f);
    }

    /// <summary>The start ends every move across it, and the token stands where the server has it.</summary>
    [Theory]
    [InlineData(4, 1, 5)]
    [InlineData(17, 5, 0)]
    public void The_token_walks_to_its_square(int from, int roll, int to)
    {
        // In the second row 17 + 5 would be 22, but the server says 0, and the token has to end
        // there.
        Events.ClickMarbleEvent();
        server.Answer(3018, $$$"""{"ret":1,"data":{ {{{Always}}},"myDice":1,"myStep":{{{from}}},"finish_reward_list":[{"finishCount":1}]}}""");
        GameLoop.Step(10);
        var board = (MarbleEventPopup)Living<EventPopup>.One!;
        board.OnClickRoll(board.Object);
        server.Answer(3019, $$$"""{"ret":1,"data":{"step":{{{roll}}},"myStep":{{{to}}} } }""");
        GameLoop.Step(46);
        var start = board.goMyPosition.LocalPosition;
        // On leaving the loop, start holds the position one frame before the popup came. A
        // distance under 3 then shows that the last frame moved the token by a normal step. The
        // limit of 200 frames ends the test if no popup ever comes.
        for (var frames = 0; !Hub.popup_control.IsGeneralPopupShown; frames++)
        {
            Assert.True(frames < 200);
            start = board.goMyPosition.LocalPosition;
            GameLoop.Step();
        }

        Assert.Equal(to, Events.mMarbleEvent.myStep);
        Assert.True(System.Numerics.Vector3.Distance(start, board.goMyPosition.LocalPosition) < 3, "the token jumps at the end of its way");
    }

    /// <summary>Shares that don't add up to a hundred leave some fish without a ticket.</summary>
    [Fact]
    public void Tickets_come_as_often_as_the_server_says()
    {
        Events.mBingoEvent.CheckEvent(false);
        server.Answer(3023, $$$"""{"ret":1,"data":{ {{{Always}}},"bingo_ticket_ratio":[{"Ratio":100},{"Ratio":50,"Ticket1":60,"Ticket2":20}]}}""");
        GameLoop.Step(3);
        // A fixed seed gives the same draws in each run, so the range below can't fail by chance.
        ExtRandom.Seed(1);

        int Count(int level) => Enumerable.Range(0, 2000).Count(_ => Events.mBingoEvent.MakeBingoEventFish(level));
        // The level picks the entry of the list. Entry 0 has Ratio 100 but no ticket shares, and
        // there is no entry 2, so both yield none.
        Assert.Equal((0, 0), (Count(0), Count(2)));
        // Half of 2000 fish is 1000, and the shares 60 + 20 leave 80 percent of those: about 800,
        // the middle of the range.
        Assert.InRange(Count(1), 740, 860);
    }

    [Theory]
    [InlineData(9, 0, 0, false)]
    [InlineData(12, 0, 0, true)]
    [InlineData(12, 10, 1, false)]
    [InlineData(50, 10, 1, true)]
    [InlineData(50, 50, 3, false)]
    public void One_claim_takes_the_next_prize_of_the_gold_fish(int landed, int last, int taken, bool canClaim)
    {
        Events.ClickGoldFishEvent();
        server.Answer(3026, $$$"""
            {"ret":1,"data":{ {{{Always}}},"myGoldFish":{{{landed}}},"getEventReward":{{{last}}},
            "event_reward_list":[{"goldFish":10},{"goldFish":30},{"goldFish":50}]}}
            """);
        GameLoop.Step(10);

        var popup = (GoldFishEventPopup)Living<EventPopup>.One!;
        // The marks follow the last prize taken, not the catch: with 50 landed and 10 taken there
        // is one mark, and the claim is open for 30. With 12 landed and 10 taken the next goal,
        // 30, is out of reach. After 50 nothing is left to claim.
        Assert.Equal((taken, canClaim), (popup.GetIcon.Count(mark => mark.ActiveSelf), !popup.Receive.IsDisabled));
    }
}
