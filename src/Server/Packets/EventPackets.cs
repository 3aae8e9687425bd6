/*
 * Keeps the four weekly events in account.Events and answers the packets that show and play them.
 * Landed fish come in through Count, which raises the gold fish and ticket counters and gives out
 * dice and spins; the handlers then spend those counters and send prizes through rewards. A spin
 * takes two calls: Spin draws the sector, EndSpin pays it. EndDay reopens the daily limit of
 * turns, and EndWeek pays what was reached and starts a new EventWeek.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The events of the week: gold fish, the dice board, the wheel and bingo. All prizes come by mail.</summary>
public sealed class EventPackets(GameTables tables, Rewards rewards, Pictures pictures, GameClock clock) : IPackets, ICatchUp, ILandedFish
{
    /// <summary>
    /// Told to the client for display; Count goes by the fish id, so changing these numbers changes
    /// no odds here.
    /// </summary>
    const int GoldFishPercent = 8, BigGoldFishPercent = 2;
    const int TicketSquare = 1;
    /// <summary>A ticket may arrive before the report of its fish.</summary>
    const int ReportsOnTheirWay = 1;

    EventTable Table => tables.Events;

    public void Register(PacketTable packets)
    {
        Ask(3026, ShowGoldFish);
        Ask(3027, account => new Result_3027 { data = { myGoldFish = account.Events.GoldFish, getEventReward = account.Events.GoldFishClaimed } });
        Change<ShortHeader>(3028, ClaimGoldFish);
        Ask(3018, ShowBoard);
        Change<ShortHeader>(3019, Roll);
        Ask(3020, ShowWheel);
        Change<ShortHeader>(3021, Spin);
        Change<Json_3022>(3022, EndSpin);
        Ask(3023, ShowBingo);
        Change<Json_3024>(3024, AddTicket);
        Change<Json_3025>(3025, ClaimSquare);

        // An event can't be shown without its picture, so it is over.
        void Ask(int number, Func<Account, Result_JsonBase> answer) =>
            packets.Ask(number, account => pictures.AreThere ? answer(account) : new Result_Code { ret = EventRules.Over });
        // While pictures are missing the handler does not run, so the Over answer costs no die,
        // spin or ticket.
        void Change<T>(int number, Func<Account, T, Result_JsonBase> answer) where T : ShortHeader =>
            packets.Change<T>(number, (account, request) => pictures.AreThere ? answer(account, request) : new Result_Code { ret = EventRules.Over });
    }

    /// <summary>
    /// Earned is derived from FishToday, so zeroing it reopens the daily limit; dice and spins not
    /// yet used stay.
    /// </summary>
    public void EndDay(Account account) => account.Events.FishToday = 0;

    /// <summary>Prizes that were reached are sent; dice and spins that were won, and a wheel that still turns, stay for the new boards.</summary>
    public void EndWeek(Account account)
    {
        var own = account.Events;
        // Ends because each call either raises GoldFishClaimed to a higher prize or returns null.
        while (TakeGoldFishPrize(account) is not null)
        {
        }
        List<BingoQuest> left = [];
        // The filter runs square by square while the loop takes them, so tickets spent on one
        // square are gone for the next, and a line listed behind its squares can still be
        // completed.
        foreach (var square in Table.bingo.Where(square => !own.Squares.Contains(square.QuestID) && CanClaim(own, square)))
        {
            Take(own, square);
            left.Add(square);
        }
        // a board may have dozens; one letter brings all coins
        foreach (var prizes in left.GroupBy(static square => square.RewardID))
            rewards.Send(account, MailTitle.BingoPrize, prizes.Key, prizes.Sum(static square => square.RewardCount));
        // Whatever is not named here starts anew, among it tickets, squares, laps and SpinsDone.
        account.Events = new() { Dice = own.Dice, Spins = own.Spins, Sector = own.Sector };
    }

    public void Count(Account account, Catch fish)
    {
        var own = account.Events;
        own.TicketFish++;
        if (fish.Fish is FishRules.GoldFish or FishRules.BigGoldFish)
            own.GoldFish++;
        // FishToday rises first, even past the limit. If FishForTurn were 10 and TurnsADay 3, fish
        // 10, 20 and 30 would bring a die and a spin each, while fish 40 gives Earned 4 and brings
        // nothing.
        if (++own.FishToday % EventRules.FishForTurn == 0 && Earned(own) <= EventRules.TurnsADay)
        {
            own.Dice++;
            own.Spins++;
        }
    }

    /// <summary>
    /// Rounds down and has no cap, so that Count can tell a turn beyond the limit; EarnedToday caps
    /// it for the client.
    /// </summary>
    static int Earned(EventWeek own) => own.FishToday / EventRules.FishForTurn;

    static int EarnedToday(EventWeek own) => Math.Min(EventRules.TurnsADay, Earned(own));

    Result_3026 ShowGoldFish(Account account) => new()
    {
        data =
        {
            startTime = clock.ThisWeek, endTime = clock.NextWeek, F801 = GoldFishPercent, F802 = BigGoldFishPercent,
            myGoldFish = account.Events.GoldFish, getEventReward = account.Events.GoldFishClaimed,
            event_body_img = pictures.Url("gold_fish"), event_reward_list = Table.goldFish,
        },
    };

    Result_3028 ClaimGoldFish(Account account, ShortHeader request)
    {
        var own = account.Events;
        var prize = Rule.Find(TakeGoldFishPrize(account), "the next prize is not reached", EventRules.NotYet);
        return new()
        {
            data =
            {
                myGoldFish = own.GoldFish, getEventReward = own.GoldFishClaimed, rewardID = prize.rewardID, rewardCount = prize.rewardCount,
                rewardID2 = prize.rewardID2, rewardCount2 = prize.rewardCount2,
            },
        };
    }

    /// <summary>
    /// GoldFishClaimed holds the fish number of the last paid prize, not a count of prizes, and the
    /// table must be sorted by goldFish. With prizes at 5 and 10 and 12 fish caught, the first call
    /// pays 5, the second 10, and the third returns null.
    /// </summary>
    GoldFishRewardData? TakeGoldFishPrize(Account account)
    {
        var own = account.Events;
        var prize = Table.goldFish.Find(prize => prize.goldFish > own.GoldFishClaimed);
        if (prize == null || own.GoldFish < prize.goldFish)
            return null;
        own.GoldFishClaimed = prize.goldFish;
        rewards.Send(account, MailTitle.GoldFishPrize, prize.rewardID, prize.rewardCount);
        rewards.Send(account, MailTitle.GoldFishPrize, prize.rewardID2, prize.rewardCount2);
        return prize;
    }

    Result_3018 ShowBoard(Account account) => new()
    {
        data =
        {
            startTime = clock.ThisWeek, endTime = clock.NextWeek, resetTime = clock.NextDay,
            maxDayDice = EventRules.TurnsADay, dayGetDice = EarnedToday(account.Events),
            myStep = account.Events.Square, finishCount = account.Events.Laps, myDice = account.Events.Dice,
            event_body_img = pictures.Url("marble"), step_reward_list = Table.board, finish_reward_list = Table.boardPrizes,
        },
    };

    /// <summary>A move across the start ends on it.</summary>
    Result_3019 Roll(Account account, ShortHeader request)
    {
        var own = account.Events;
        // The second condition also keeps the index into boardPrizes valid: after the last lap
        // prize the dice stay unspent.
        Rule.Require(own.Dice > 0 && own.Laps < Table.boardPrizes.Count, "no die is left", EventRules.NotYet);
        own.Dice--;
        var face = Random.Shared.Next(1, 7);
        own.Square += face;
        // Square 0 is the start, and 1 to Count are the squares of the board. On a board of 20, a
        // 2 rolled on 18 reaches 20 and pays its prize; a 3 gives 21, so the move ends on 0 and
        // pays the lap prize instead.
        if (own.Square > Table.board.Count)
        {
            own.Square = 0;
            var prize = Table.boardPrizes[own.Laps++];
            rewards.Send(account, MailTitle.DicePrize, prize.rewardID, prize.rewardCount);
        }
        else
        {
            var prize = Table.board[own.Square - 1];
            rewards.Send(account, MailTitle.DicePrize, prize.rewardID, prize.rewardCount);
        }
        return new() { data = { step = face, myStep = own.Square, myFinish = own.Laps, myDiceCount = own.Dice } };
    }

    Result_3020 ShowWheel(Account account) => new()
    {
        data =
        {
            startTime = clock.ThisWeek, endTime = clock.NextWeek, resetTime = clock.NextDay,
            maxDayRoulette = EventRules.TurnsADay, dayGetCount = EarnedToday(account.Events),
            // a spin that was broken off is still to be ended
            finishCount = account.Events.SpinsDone, myCount = account.Events.Spins + (account.Events.Sector > 0 ? 1 : 0),
            event_body_img = pictures.Url("wheel"), roulette_reward_list = Table.wheel, finish_reward_list = Table.wheelPrizes,
        },
    };

    Result_3021 Spin(Account account, ShortHeader request)
    {
        // The spin is paid for and the sector drawn here, but the prize waits for EndSpin. Asking
        // again before that returns the same sector at no cost.
        var own = account.Events;
        // A wheel that was left turning stops where it would have stopped.
        if (own.Sector == 0)
        {
            Rule.Require(own.Spins > 0, "no spin is left", EventRules.NotYet);
            own.Spins--;
            // Stored from 1, because 0 means that the wheel rests.
            own.Sector = Random.Shared.Next(Table.wheel.Count) + 1;
        }
        return new() { data = { point = own.Sector } };
    }

    /// <summary>The sector is the drawn one, whatever the client reads off its wheel.</summary>
    Result_3022 EndSpin(Account account, Json_3022 request)
    {
        var own = account.Events;
        Rule.Require(own.Sector > 0, "the wheel rests", EventRules.NotYet);
        // Initializers run in written order: StopWheel must come first, or myFinish would be one
        // short.
        return new() { data = { point = StopWheel(account), myFinish = own.SpinsDone, myCount = own.Spins } };
    }

    int StopWheel(Account account)
    {
        var own = account.Events;
        var sector = own.Sector;
        // Clearing the sector makes a second EndSpin fail until the next Spin.
        own.Sector = 0;
        own.SpinsDone++;
        rewards.Send(account, MailTitle.WheelPrize, Table.wheel[sector - 1].rewardID, Table.wheel[sector - 1].rewardCount);
        // An exact match is enough, as SpinsDone rises by one and so passes over no finishCount.
        if (Table.wheelPrizes.Find(prize => prize.finishCount == own.SpinsDone) is { } extra)
            rewards.Send(account, MailTitle.WheelPrize, extra.rewardID, extra.rewardCount);
        return sector;
    }

    Result_3023 ShowBingo(Account account) => new()
    {
        data =
        {
            startTime = clock.ThisWeek, endTime = clock.NextWeek, img1 = pictures.Url("bingo"), img2 = pictures.Url("bingo_special"),
            bingo_ticket_ratio = Table.ticketOdds, event_quest_list = Table.bingo, my_ticket = Tickets(account), end_quest_list = Squares(account),
        },
    };

    static List<BingoMyTicket> Tickets(Account account)
    {
        var held = account.Events.Tickets;
        return
        [
            new()
            {
                Ticket1 = held[0], Ticket2 = held[1], Ticket3 = held[2], Ticket4 = held[3],
                Ticket5 = held[4], Ticket6 = held[5], Ticket7 = held[6],
            },
        ];
    }

    static List<BingoEndQuest> Squares(Account account) => [.. account.Events.Squares.Select(square => new BingoEndQuest { QuestID = square })];

    static Result_3024 AddTicket(Account account, Json_3024 request)
    {
        var own = account.Events;
        Rule.Require(request.ticketType >= 1 && request.ticketType <= own.Tickets.Length, "there is no such ticket");
        // TicketFish may drop to -1: at 0 a ticket passes since 0 + 1 > 0, but at -1 the next is
        // refused until Count has raised it again.
        Rule.Require(own.TicketFish + ReportsOnTheirWay > 0, "no fish has carried a ticket");
        own.TicketFish--;
        own.Tickets[request.ticketType - 1]++;
        return new() { data = { my_ticket = Tickets(account) } };
    }

    Result_3025 ClaimSquare(Account account, Json_3025 request)
    {
        var own = account.Events;
        var square = Rule.Find(Table.bingo.Find(square => square.QuestID == request.QuestID), "there is no such square", EventRules.NotYet);
        Rule.Require(!own.Squares.Contains(square.QuestID), "the square is taken", EventRules.NotYet);
        Rule.Require(CanClaim(own, square), "tickets or squares are missing", EventRules.NotYet);
        Take(own, square);
        rewards.Send(account, MailTitle.BingoPrize, square.RewardID, square.RewardCount);
        return new()
        {
            data = { RewardID = square.RewardID, RewardCount = square.RewardCount, my_ticket = Tickets(account), end_quest_list = Squares(account) },
        };
    }

    /// <summary>
    /// A ticket square needs enough of each kind: Param1 2 and Param2 3 mean three tickets of kind
    /// 2, held at index 1. A line needs the squares named in its eight Params, where 0 is an unused
    /// place.
    /// </summary>
    static bool CanClaim(EventWeek own, BingoQuest square)
    {
        if (square.QuestType == TicketSquare)
            return Cost(square).All(cost => own.Tickets[cost.Kind - 1] >= cost.Count);
        int[] line = [square.Param1, square.Param2, square.Param3, square.Param4, square.Param5, square.Param6, square.Param7, square.Param8];
        return line.All(other => other == 0 || own.Squares.Contains(other));
    }

    /// <summary>
    /// Call it after CanClaim, or counters can go below zero. A line costs no tickets and is merely
    /// entered in Squares.
    /// </summary>
    static void Take(EventWeek own, BingoQuest square)
    {
        if (square.QuestType == TicketSquare)
            foreach (var (kind, count) in Cost(square))
                own.Tickets[kind - 1] -= count;
        own.Squares.Add(square.QuestID);
    }

    /// <summary>A square may need fewer than three kinds of tickets.</summary>
    static IEnumerable<(int Kind, int Count)> Cost(BingoQuest square) =>
        new[] { (square.Param1, square.Param2), (square.Param3, square.Param4), (square.Param5, square.Param6) }.Where(cost => cost.Item1 > 0);
}
