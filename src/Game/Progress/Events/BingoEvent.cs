using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Some fish carry a ticket, and tickets are traded for the squares of two boards.</summary>
public sealed class BingoEvent() : EventBase(3023)
{
    /// <summary>The kind that the fish on the hook brings, 1 to 7; 0 for none.</summary>
    public int m_iBingoFishTicket { get; private set; }

    public Result_3023.Result_3023_Data EventInfo { get; private set; } = new();

    public void ResetFishing() => m_iBingoFishTicket = 0;

    /// <summary>Rolls once for a hooked fish: does it carry a ticket, and of which kind?</summary>
    public bool MakeBingoEventFish(int fishLevel)
    {
        if (!IsEventTime() || EventInfo.bingo_ticket_ratio.ElementAtOrDefault(fishLevel) is not { } odds || ExtRandom.Range(0, 100) >= odds.Ratio)
            return false;
        var roll = ExtRandom.Range(0, 100);
        int[] shares = [odds.Ticket1, odds.Ticket2, odds.Ticket3, odds.Ticket4, odds.Ticket5, odds.Ticket6, odds.Ticket7];
        for (var (kind, sum) = (0, 0); kind < shares.Length; kind++)
            if (roll < (sum += shares[kind]))
            {
                m_iBingoFishTicket = kind + 1;
                return true;
            }
        return false;
    }

    public void CatchBingoEventFish()
    {
        if (!IsEventTime())
            return;
        Server.Send(new(3024, new Json_3024 { ticketType = m_iBingoFishTicket })
        {
            Apply = reply =>
            {
                if (reply.IsOk)
                    EventInfo.my_ticket = reply.Read<Result_3024>().data.my_ticket;
            },
        });
    }

    /// <summary>Claims a square, for its tickets or for the line that it ends.</summary>
    public void SendBingoReward(int questNum, Action<Reply> answer, Action noReply) => Server.Send(new(3025, new Json_3025 { QuestID = questNum })
    {
        Locks = true, Waits = true, Apply = answer, OnNoReply = noReply,
    });

    public void Take(Result_3025.Result_3025_Data claimed) => (EventInfo.my_ticket, EventInfo.end_quest_list) = (claimed.my_ticket, claimed.end_quest_list);

    public bool IsDoneQuest(int questNumber) => EventInfo.end_quest_list.Exists(square => square.QuestID == questNumber);

    /// <param name="kind">1 to 7.</param>
    public int GetBingoTicketCount(int kind) => EventInfo.my_ticket is not [var held, ..] ? 0 : kind switch
    {
        1 => held.Ticket1,
        2 => held.Ticket2,
        3 => held.Ticket3,
        4 => held.Ticket4,
        5 => held.Ticket5,
        6 => held.Ticket6,
        7 => held.Ticket7,
        _ => 0,
    };

    protected override (long, long) Accept(Reply reply)
    {
        EventInfo = reply.Read<Result_3023>().data;
        return (EventInfo.startTime, EventInfo.endTime);
    }

    protected override void OpenPopup() => EventPopup.Open("BingoEvent");
}
