/*
 * Runs the prize draw from the button to the opened box, with canned prices and prizes. The
 * constructor loads the shop's row and opens the window, and Press works only while that window is
 * there. A box is tapped through with a second of game time between taps, and the tests then
 * compare what the player holds.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

public sealed class GachaTest : NetTest
{
    readonly CannedServer server = new();

    public GachaTest()
    {
        Platform.Web = server;
        server.Replies[4008] = """{"ret":1,"data":{"0":{"shopindex":1004004,"sales":0,"price":100,"rangeIndex":0}}}""";
        server.Replies[5016] = """{"ret":1,"data":{"token":30,"no_bucks":10,"ad_bucks":30,"no_token":20,"ad_token":60,"n_type1":1,"n_type2":3,"a_type1":3,"a_type2":5,"list_on":1}}""";
        Net.SetJsonData(4008, false);
        GameLoop.Step(3);
        GotchaUI.OpenGotchaUI(withOffer: false);
        GameLoop.Step(3);
    }

    static void Press(string button) => GotchaUI.Instance!.OnGotcha(GotchaUI.Instance.Object.FindDeep(button)!);

    /// <summary>The draw's totals are without its money, which comes out of the box.</summary>
    [Fact]
    public void Every_prize_counts_once()
    {
        Press("NormalRingGotchaBtn");
        // Stands for the player's yes to the question whether to really buy; the draw's request
        // follows from it.
        GotchaUI.Instance!.AfterReallyPopup(true);
        // The 500 coins are the total without the prize of 40, hence 540 in the end. Two copies of
        // rod 102 make one that is owned, under index 9, and one spare.
        server.Answer(5022, """
            {"ret":1,"data":{"SC":500,"bucks":7,"pPoint":0,"token":10,"items":[
            {"gacha_get_id":900,"gacha_get_value":40},{"gacha_get_id":102,"gacha_get_value":2,"gacha_get_index":9}]}}
            """);
        GameLoop.Step(3);
        var box = GotchaUI.Instance.Object.GetInChildren<GotchaResultUI>()!;
        for (var tap = 0; tap < 4; tap++)
        {
            GameLoop.Step(GameTime.TicksPerSecond);
            box.OnClick(box.Object);
        }
        Assert.False(box.Object.ActiveSelf);
        Assert.Equal((540, 7, 10), (Player.coins, Player.bucks, Player.GotchaPoint));
        Assert.Equal((9L, 1), (Player.inventory.GetRodDataFromID(102)!.longIndex, Player.inventory.GetRodCurCountByID(102)));
    }

    /// <summary>It opens where the mail lies, and leads back there.</summary>
    [Fact]
    public void A_ticket_opens_its_box_and_ends_in_the_mailbox()
    {
        // Closes the window that the constructor opened, so that the ticket has to open a new one.
        // Instance must be read again after it.
        GotchaUI.Instance!.CheckBackKey();
        GotchaUI.GotchaByMail(1000, new() { items = [new() { gacha_get_id = 408, gacha_get_value = 3 }] });
        var box = GotchaUI.Instance!.Object.GetInChildren<GotchaResultUI>()!;
        for (var tap = 0; tap < 2; tap++)
        {
            GameLoop.Step(GameTime.TicksPerSecond);
            box.OnClick(box.Object);
        }
        Assert.Null(GotchaUI.Instance);
        Assert.Equal(3, Player.inventory.GetItemCountFromID(408));
        // Packet 4010 shows that the way back asks for the mail.
        Assert.Contains(4010, server.Packets);
    }

    /// <summary>
    /// The player has nothing to pay with, whichever currency the button takes. The refusal must
    /// come from the game itself, before a draw is sent.
    /// </summary>
    [Theory]
    [InlineData("SpecialGotchaBtn")]
    [InlineData("SpecialRingGotchaBtn")]
    [InlineData("PPGotchaBtn")]
    public void Who_cannot_pay_is_told_so(string button)
    {
        Press(button);
        Assert.True(Hub.popup_control.IsGeneralPopupShown);
        Assert.DoesNotContain(5022, server.Packets);
    }
}
