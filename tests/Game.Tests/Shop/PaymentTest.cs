using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>What is paid is never lost, and never more than the player has.</summary>
public sealed class PaymentTest : NetTest
{
    readonly CannedServer server = new();

    public PaymentTest() => Platform.Web = server;

    [Fact]
    public void Payments_are_reported_until_the_server_has_answered()
    {
        ((PracticeStore)Platform.Store).Window = static (_, answer) => answer(true);
        BuyInVain();
        BuyInVain();

        Hub.ReportUnreportedPurchase();
        server.Answer(8001, """{"ret":1,"data":{"bucks":450}}""");
        server.Answer(8001, """{"ret":1,"data":{"bucks":650}}""");
        Wait(() => Hub.popup_control.IsGeneralPopupShown && Player.tempBucks == 650);
        Hub.ReportUnreportedPurchase();
        GameLoop.Step(5);

        Assert.Equal([4, 4], server.Asked.CountBy(asked => asked.Body.Text("signdata")).Select(payment => payment.Value));
    }

    /// <summary>The store is paid, and the game server can't be reached.</summary>
    void BuyInVain()
    {
        var before = server.Asked.Count;
        Hub.BuyBucks(new() { productID = 1, tabID = 1, payAmount = 5500 });
        for (var attempt = 1; attempt <= 3; attempt++)
        {
            Wait(() => server.Asked.Count == before + attempt);
            server.Fail(8001);
        }
        Wait(() => !Hub.bPayCkech);
    }

    [Fact]
    public void A_step_of_the_picker_that_leads_too_far_is_not_taken()
    {
        Player.bucks = 25 * PlayItem.All[0].Price;
        ItemPurchasePopup.ShowPopup(PlayItem.All[0]);
        var picker = Living<ItemPurchasePopup>.One!;
        (int Step, int Count)[] steps = [(-1, 1), (10, 11), (10, 21), (10, 21), (1, 22), (1, 23), (1, 24), (1, 25), (1, 25), (-10, 15), (-10, 5), (-10, 5)];
        foreach (var (step, count) in steps)
        {
            picker.CheckCount(step);
            Assert.Equal(count, picker.m_iItemCount);
        }
    }
}
