/*
 * Plays the game against a server whose replies are set by hand, to see what becomes of a
 * purchase, a repair or a step of the item picker when something goes wrong. LoseAnswer lets a
 * request go out and fails it three times. The tests then let the game ask again and compare what
 * it sent, or what the player holds, with what was paid for.
 */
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
        for (var purchase = 0; purchase < 2; purchase++)
        {
            // Both purchases lose their answers before either is reported again, so two of them
            // are open at the same time.
            LoseAnswer(8001, () => Hub.BuyBucks(new() { productID = 1, tabID = 1, payAmount = 5500 }));
            Wait(() => !Hub.bPayCkech);
        }

        Hub.ReportUnreportedPurchase();
        server.Answer(8001, """{"ret":1,"data":{"bucks":450}}""");
        server.Answer(8001, """{"ret":1,"data":{"bucks":650}}""");
        Wait(() => Hub.popup_control.IsGeneralPopupShown && Player.tempBucks == 650);
        // Both are settled by now, so this second report must send nothing.
        Hub.ReportUnreportedPurchase();
        GameLoop.Step(5);

        // Three lost attempts and the answered one make 4 for each signdata; a report after the
        // answer would make it 5.
        Assert.Equal([4, 4], server.Asked.CountBy(asked => asked.Body.Text("signdata")).Select(payment => payment.Value));
    }

    /// <summary>The message about the second takes the place of the one about the first.</summary>
    [Fact]
    public void Packages_that_come_together_are_all_handed_over()
    {
        ((PracticeStore)Platform.Store).Window = static (_, answer) => answer(true);
        int[] rods = [102, 103];
        foreach (var rod in rods)
        {
            server.Replies[8004] = $$"""{"ret":1,"data":{"rodID":{{rod}},"rodIndex":{{rod}},"rodCount":1} }""";
            Hub.BuyPackageShop(1, 5500, IAPManager.PID_KIND.PID_specialpack);
            Wait(() => !Hub.bPayCkech);
        }
        Wait(() =>
        {
            // The condition closes the window of received items each time it is asked, so a second
            // one can follow the first.
            Living<GetItemUI>.One?.CheckBackKey();
            return rods.All(static rod => Player.inventory.GetRodDataFromID(rod)!.IsOwned);
        });
    }

    [Theory]
    [InlineData(5009)]
    [InlineData(5014)]
    public void What_was_done_to_gear_shows_although_its_answer_was_lost(int packet)
    {
        LoseAnswer(packet, () =>
        {
            if (packet == 5009)
                Net.Equip_RepairAll(101, 201, 0);
            else
                Net.Equip_Buy(0, 101, 0, 1, 0);
        });
        Wait(() => !Net.NetworkLocked);
        server.Replies[4000] = """{"ret":1,"data":{"energy":9,"energytime":0,"curTime":0,"gold":900,"gem":1,"ring":0,"e_charge_time":180,"energy_list":[]}}""";
        // The first try to load the gear is refused. The need for it must outlast that, as the
        // next Energy_Sync has to bring the rod with index 7.
        server.Replies[5002] = """{"ret":98}""";
        Net.Energy_Sync();
        Wait(() => server.Packets.Contains(5002));
        GameLoop.Step(5);
        server.Replies[5002] = """{"ret":1,"data":{"0":{"rType":"0","rIndex":7,"rID":101,"rLv":1,"rDur":80,"rCount":0}}}""";
        Net.Energy_Sync();
        Wait(() => Player.inventory.GetRodDataFromID(101)!.longIndex == 7);
        Assert.Equal((80, 900), (Player.inventory.GetRodDataFromID(101)!.curDuration, Player.coins));
    }

    [Fact]
    public void A_step_of_the_picker_that_leads_too_far_is_not_taken()
    {
        // Bucks for exactly 25 pieces. From 21 a step of 10 would lead to 31 and is dropped whole,
        // not cut down to 25; from 5 a step of -10 would fall below 1 and is dropped too.
        Player.bucks = 25 * PlayItem.All[0].Price;
        Hub.popup_control.ShowItemPurchasePopup(PlayItem.All[0]);
        var picker = Living<ItemPurchasePopup>.One!;
        (int Step, int Count)[] steps = [(-1, 1), (10, 11), (10, 21), (10, 21), (1, 22), (1, 23), (1, 24), (1, 25), (1, 25), (-10, 15), (-10, 5), (-10, 5)];
        foreach (var (step, count) in steps)
        {
            picker.CheckCount(step);
            Assert.Equal(count, picker.m_iItemCount);
        }
    }

    /// <summary>Whatever the server may have done, the game never hears of it.</summary>
    void LoseAnswer(int packet, Action ask)
    {
        var asked = server.Packets.Count();
        ask();
        for (var attempt = 1; attempt <= 3; attempt++)
        {
            // Counted from the requests made before, as the server keeps the earlier ones in its
            // list.
            Wait(() => server.Packets.Count() == asked + attempt);
            server.Fail(packet);
        }
    }
}
