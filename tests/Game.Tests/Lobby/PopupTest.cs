/*
 * Checks what follows when a popup is answered by button, by Enter or by being replaced: whether
 * the game ends, who is called back and when money or items are credited. Answer presses a button
 * by its name, while PressEnter sends real key events through Input and EnterKey. The popup
 * control, the player and the key state are shared, so the tests read their results there, often
 * after enough steps for an animation to end.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>Who gets the answer to a message.</summary>
public sealed class PopupTest : NetTest
{
    readonly CannedServer server = new();

    public PopupTest()
    {
        Platform.Web = server;
        SettingData.Instance.LoadData();
    }

    static VeskUI_Popup_Control Popups => Hub.popup_control;

    /// <summary>
    /// The message number decides what an answer means: 31 and 81 quit on yes, 85 quits even on no,
    /// and 27 just closes on no.
    /// </summary>
    [Theory]
    [InlineData(81, true, true)]
    [InlineData(81, false, false)]
    [InlineData(31, true, true)]
    [InlineData(85, false, true)]
    [InlineData(27, false, false)]
    public void Only_final_answers_end_the_game(int message, bool yes, bool ends)
    {
        Popups.ShowGeneralPopup(PopupType.YesNo, message);
        Answer(yes);
        Assert.False(Popups.IsGeneralPopupShown);
        Assert.Equal(ends, GameLoop.IsQuitting);
    }

    /// <summary>Enter says OK and goes to a shop. It neither ends the game nor lets a fish go.</summary>
    [Theory]
    [InlineData(PopupType.OK, 32, true)]
    [InlineData(PopupType.OK, 31, false)]
    [InlineData(PopupType.YesNo, 9, true)]
    [InlineData(PopupType.YesNo, 69, false)]
    [InlineData(PopupType.YesNo, 81, false)]
    public void Enter_answers_only_what_costs_nothing(PopupType type, int message, bool answers)
    {
        Popups.ShowGeneralPopup(type, message);
        PressEnter();
        // A popup that Enter must not answer stays open, hence the negated first value.
        Assert.Equal((!answers, false), (Popups.IsGeneralPopupShown, GameLoop.IsQuitting));
    }

    [Fact]
    public void Enter_buys_nothing()
    {
        Player.bucks = 100;
        Popups.ShowItemPurchasePopup(PlayItem.All[0]);
        PressEnter();
        Assert.NotNull(Living<ItemPurchasePopup>.One);
    }

    static void PressEnter()
    {
        // The popup gets time to come in before the key is pressed.
        GameLoop.Step(20);
        // Down and up each get a step and a check of their own, as in a press of ordinary length.
        foreach (var kind in new[] { InputKind.KeyDown, InputKind.KeyUp })
        {
            Input.Post(new(kind, Key: Key.Enter));
            GameLoop.Step();
            EnterKey.Check();
        }
    }

    /// <summary>A slow picture may swallow the whole of the first press, and the game is often busy with what it began.</summary>
    [Fact]
    public void A_quick_press_of_enter_leaves_the_next_one_its_effect()
    {
        var (down, up) = (new InputEvent(InputKind.KeyDown, Key: Key.Enter), new InputEvent(InputKind.KeyUp, Key: Key.Enter));
        // The first round has both events within one step; in the second the key goes down and
        // stays down.
        foreach (var atOnce in (InputEvent[][])[[down, up], [down]])
        {
            Popups.ShowGeneralPopup(PopupType.OK, 32);
            GameLoop.Step(20);
            foreach (var happened in atOnce)
                Input.Post(happened);
            for (var tick = 0; tick < 3; tick++)
            {
                GameLoop.Step();
                // Just the first check finds the game free, so the popup has to close on that one.
                EnterKey.Check(isBusy: tick > 0);
            }
            Assert.False(Popups.IsGeneralPopupShown);
        }
        // The key is still down from the second round; letting go and checking once more brings it
        // to rest.
        Input.Post(up);
        GameLoop.Step();
        EnterKey.Check();
    }

    [Fact]
    public void Presents_of_every_kind_are_counted_one_by_one()
    {
        var player = Player.Instance;
        player.coins = player.GotchaPoint = player.QuickItemCount417 = 0;
        // The first present is credited as the window opens, the others as their turn comes. Each
        // back key moves on by one, so two presses bring 904 and 417 to the player.
        Popups.ShowPresent_030([new() { pIndex = 900, amount = 5 }, new() { pIndex = 904, amount = 3 }, new() { pIndex = 417, amount = 2 }]);
        Assert.Equal((5, 0, 0), (player.coins, player.GotchaPoint, player.QuickItemCount417));
        var window = Living<Present_Panel>.One!;
        window.CheckBackKey();
        window.CheckBackKey();
        Assert.Equal((5, 3, 2), (player.coins, player.GotchaPoint, player.QuickItemCount417));
    }

    [Fact]
    public void A_message_never_answers_the_question_it_replaced()
    {
        var answers = new List<bool>();
        Popups.ShowPopupWithReturn(PopupType.YesNo, "Delete everything?", answers.Add);
        // A question with two answers is dropped unanswered when another message takes its place,
        // so the OK that follows must not reach its callback.
        Popups.ShowGeneralPopup(PopupType.OK, 32);
        Answer(true);
        Assert.Empty(answers);

        Popups.ShowPopupWithReturn(PopupType.OK, "This is yours.", answers.Add);
        Popups.ShowGeneralPopup(PopupType.OK, 32);
        // A message with OK alone has one possible answer, so being replaced counts as yes and its
        // callback still runs.
        Assert.Equal([true], answers);
    }

    [Fact]
    public void An_answer_may_ask_the_next_question()
    {
        var answers = new List<string>();
        Popups.ShowPopupWithReturn(PopupType.YesNo, "One?", yes =>
        {
            answers.Add($"one {yes}");
            // The second popup opens inside the callback of the first, so closing the first must
            // not hide it or take its callback away.
            Popups.ShowPopupWithReturn(PopupType.YesNo, "Two?", again => answers.Add($"two {again}"));
        });
        Answer(true);
        Assert.True(Popups.IsGeneralPopupShown);
        Answer(false);
        // Nothing is open by now, so this press must add no answer.
        Answer(true);
        Assert.Equal(["one True", "two False"], answers);
    }

    [Fact]
    public void New_totals_show_when_the_money_has_flown()
    {
        var player = Player;
        (player.coins, player.bucks) = (500, 80);
        (player.tempCoins, player.tempBucks) = (200, 80);
        Popups.ShowGeneralPopup(PopupType.OK, 40, MoneyFlight.BucksPaid);
        Answer(true);
        // The new totals wait in tempCoins and tempBucks: right after the answer the old 500 still
        // stands and the popup stays open, until the flight ends and 200 takes over.
        Assert.Equal((500, true), (player.coins, Popups.IsGeneralPopupShown));
        GameLoop.Step(22);
        Assert.Equal((200, false), (player.coins, Popups.IsGeneralPopupShown));
    }

    [Theory]
    [InlineData(900, 30, 0)]
    [InlineData(901, 0, 30)]
    [InlineData(409, 0, 0)]
    [InlineData(412, 0, 0)]
    public void Mail_of_every_kind_is_credited_and_its_message_closes(int kind, int coins, int bucks)
    {
        var player = Player;
        // A new player may own some of the items already, so the gain is measured against the
        // count from before.
        var items = player.inventory.GetItemCountFromID(kind);
        Popups.ShowGeneralPopup_Mail(kind, 30);
        Answer(true);
        GameLoop.Step(62);
        Assert.Equal((coins, bucks), (player.coins, player.bucks));
        Assert.Equal(kind < 900 ? 30 : 0, player.inventory.GetItemCountFromID(kind) - items);
        Assert.False(Popups.IsGeneralPopupShown);
    }

    [Fact]
    public void Mail_counts_once_when_the_totals_come_while_its_message_is_open()
    {
        server.Replies[4000] = """{"ret":1,"data":{"gold":130,"gem":5,"energy":62,"ring":7,"energytime":0,"curTime":0,"e_charge_time":180,"energy_list":[]}}""";
        Popups.ShowGeneralPopup_Mail(900, 30);
        Net.Energy_Sync();
        GameLoop.Step(3);
        Answer(true);
        GameLoop.Step(62);
        // The server's 130 already holds the 30 from the mail, so answering the message afterwards
        // must not make it 160.
        Assert.Equal(130, Player.coins);
    }

    static void Answer(bool yes) => Popups.SetPopup_KeyPressEvent(yes ? "2_positive_btn" : "2_negative_btn");
}
