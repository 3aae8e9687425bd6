/*
 * Drives the event packets of a running server through a logged-in client: dice and wheel, bingo,
 * gold fish and gift packs. The tests share one pattern: earn something by catching fish, claim
 * it, then check that a second claim is refused or pays nothing. Code expects a refusal, while Ask
 * throws unless the answer is 1, so each Ask is a check too. Passing seven days on the test clock
 * brings the next event week.
 */
using Ostrelle.Protocol;
using Ostrelle.Server;
using Xunit;

namespace Ostrelle.Tests;

public sealed class ServerEventTest : IDisposable
{
    /// <summary>
    /// The answer to a claim that is not earned or is already used up. Ask would throw on it, so
    /// refusals are read with Code.
    /// </summary>
    const int NotYet = 3;

    readonly TestServer server = new();
    readonly TestClient client;

    /// <summary>
    /// xUnit builds a new instance for each test, so no test sees the account, clock or folder of
    /// another. The login must come first, as it gives the client the user index that its later
    /// requests carry.
    /// </summary>
    public ServerEventTest()
    {
        client = server.Client;
        client.LogIn();
    }

    public void Dispose() => server.Dispose();

    [Fact]
    public void Three_fish_bring_a_die_and_a_spin()
    {
        Assert.Equal(NotYet, client.Code(3019));
        for (var i = 0; i < 3; i++)
            client.Catch(fish: 1, weight: 0.8f);

        var move = client.Ask<Result_3019>(3019).data;
        // The player starts at step 0, so the position after the move equals the step just thrown.
        // The count of 0 shows that the only die is spent, which is why the next throw is refused.
        Assert.Equal((move.step, 0), (move.myStep, move.myDiceCount));
        Assert.Equal(NotYet, client.Code(3019));

        var spin = client.Ask<Result_3021>(3021).data.point;
        // Asking again before the claim returns the same point, so a spin cannot be rolled anew
        // until it suits.
        Assert.Equal(spin, client.Ask<Result_3021>(3021).data.point);
        // The request says 10, yet the answer must carry the point of the spin: the server goes by
        // its own number.
        Assert.Equal(spin, client.Ask<Result_3022>(3022, new Json_3022 { point = 10 }).data.point);
        Assert.Equal(NotYet, client.Code(3022, new Json_3022 { point = 10 }));

        var wheel = client.Ask<Result_3020>(3020).data;
        Assert.Equal((0, 1, 1), (wheel.myCount, wheel.finishCount, wheel.dayGetCount));
        var titles = client.Ask<Result_4010>(4010).mailList.Select(mail => mail.messageType).ToList();
        Assert.Contains(MailTitle.DicePrize, titles);
        Assert.Contains(MailTitle.WheelPrize, titles);
    }

    [Fact]
    public void A_wheel_that_turns_over_sunday_midnight_is_stopped_on_monday()
    {
        for (var i = 0; i < 3; i++)
            client.Catch(fish: 1, weight: 0.8f);
        var spin = client.Ask<Result_3021>(3021).data.point;
        // The clock starts on a Wednesday, so seven days lead past Sunday midnight with the spin
        // still open. The open spin outlives the change of week and is gone only after its claim.
        server.Clock.Pass(TimeSpan.FromDays(7));
        Assert.Equal(1, client.Ask<Result_3020>(3020).data.myCount);
        Assert.Equal(spin, client.Ask<Result_3022>(3022, new Json_3022 { point = spin }).data.point);
        Assert.Equal(0, client.Ask<Result_3020>(3020).data.myCount);
    }

    [Fact]
    public void Bingo_squares_cost_their_tickets_and_lines_need_their_squares()
    {
        var bingo = client.Ask<Result_3023>(3023).data;
        Assert.Equal((50, 7), (bingo.event_quest_list.Count, bingo.bingo_ticket_ratio.Count));
        // Each of the seven rows must share out exactly 100 among its seven ticket kinds.
        Assert.All(bingo.bingo_ticket_ratio, odds =>
            Assert.Equal(100, odds.Ticket1 + odds.Ticket2 + odds.Ticket3 + odds.Ticket4 + odds.Ticket5 + odds.Ticket6 + odds.Ticket7));

        // The first four entries of a row are squares and the fifth is the line they complete,
        // hence the indexes 0 and 4.
        var (square, line) = (bingo.event_quest_list[0], bingo.event_quest_list[4]);
        Assert.Equal(NotYet, client.Code(3025, new Json_3025 { QuestID = square.QuestID }));
        Assert.Equal(NotYet, client.Code(3025, new Json_3025 { QuestID = line.QuestID }));
        CatchTicketsFor(square);
        var claim = client.Ask<Result_3025>(3025, new Json_3025 { QuestID = square.QuestID }).data;
        // Exactly the price was collected, so a claim that deducts it leaves a ticket record equal
        // to a new one.
        Assert.Equivalent(new BingoMyTicket(), claim.my_ticket[0]);
        Assert.Equal(NotYet, client.Code(3025, new Json_3025 { QuestID = square.QuestID }));
    }

    [Fact]
    public void What_a_bingo_row_still_owes_on_monday_comes_in_one_letter_for_each_kind()
    {
        var row = client.Ask<Result_3023>(3023).data.event_quest_list[..5];
        // The tickets are collected but no square is claimed, so all four squares and their line
        // are still owed when the week ends.
        row[..4].ForEach(CatchTicketsFor);
        server.Clock.Pass(TimeSpan.FromDays(7));
        // Four square rewards are added up in one letter of coins and the line brings one of
        // bucks. The comparison is exact, so a further bingo letter or another order fails.
        Assert.Equal(
            [(PrizeIds.Coins, row[..4].Sum(square => square.RewardCount)), (PrizeIds.Bucks, row[4].RewardCount)],
            client.Ask<Result_4010>(4010).mailList.Where(mail => mail.messageType == MailTitle.BingoPrize).Select(mail => (mail.rewardItemType, mail.rewardItemAmount)));
    }

    /// <summary>
    /// Param1 and Param3 are ticket kinds, Param2 and Param4 their counts. Counts of 2 and 1 make
    /// three catches, each followed by a request for one ticket; a count of 0 adds nothing.
    /// </summary>
    void CatchTicketsFor(BingoQuest square)
    {
        foreach (var (kind, count) in new[] { (square.Param1, square.Param2), (square.Param3, square.Param4) })
            for (var i = 0; i < count; i++)
            {
                client.Catch(fish: 1, weight: 0.8f);
                client.Ask<Result_3024>(3024, new Json_3024 { ticketType = kind });
            }
    }

    [Fact]
    public void Gold_fish_are_counted_when_they_are_landed()
    {
        for (var i = 0; i < 10; i++)
        {
            client.Cast();
            client.Land(801);
            // The weight is the same ten times, so a count of 10 can only come from fish and not
            // from new records.
            client.Ask<Result_6023>(6023, new Json_6023 { fishid = 801, fishwe = 0.84f });
        }
        Assert.Equal(10, client.Ask<Result_3027>(3027).data.myGoldFish);
        Assert.Equal(10, client.Ask<Result_3028>(3028).data.getEventReward);
        Assert.Equal(NotYet, client.Code(3028));
        server.Clock.Pass(TimeSpan.FromDays(7));
        Assert.Equal(0, client.Ask<Result_3026>(3026).data.myGoldFish);
    }

    [Fact]
    public void A_gear_pack_is_handed_over_and_an_item_pack_mailed()
    {
        // There is no offer on the first day; it appears once a day has passed.
        Assert.NotEqual(1, client.Code(8003));
        server.Clock.Pass(TimeSpan.FromDays(1));
        var offer = client.Ask<Result_8003>(8003).data;
        Assert.EndsWith("/pictures/offer_gear_901_100_200_300.png", offer.URL);
        var gear = new Json_8004 { pIndex = offer.pIndex, signdata = "a" };
        var bought = client.Ask<Result_8004>(8004, gear).data;
        // The balance of 1050 includes the 1000 just added. The gear list is asked for after the
        // purchase, so the index in the reply must be that of the rod the player now owns.
        Assert.Equal((1050, 1000, 102, client.Gear(102).rIndex, 3), (bought.bucks, bought.add_bucks, bought.rodID, bought.rodIndex, bought.rodCount));
        // The same signdata marks a repeat: it is granted, but adds nothing. Another signdata for
        // the same pack counts as a new purchase.
        Assert.Equal(0, client.Ask<Result_8004>(8004, gear).data.add_bucks);
        // who has heard nothing may have paid once more
        Assert.Equal(1000, client.Ask<Result_8004>(8004, new Json_8004 { pIndex = offer.pIndex, signdata = "b" }).data.add_bucks);

        var items = client.Ask<Result_8008>(8008, new Json_8008 { type = 3 }).data.package_list[0];
        // The inbox may hold letters already, so only the difference is checked: the pack adds
        // four.
        var before = client.Ask<Result_4010>(4010).mailList.Count;
        Assert.Equal(0, client.Ask<Result_8004>(8004, new Json_8004 { pIndex = items.pIndex, signdata = "c" }).data.add_bucks);
        Assert.Equal(before + 4, client.Ask<Result_4010>(4010).mailList.Count);
    }
}
