/*
 * Turns a quest's parameters into goals with the player's present count, for the squares and the
 * popup to compare and show.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>One thing that a square of the bingo board asks for: tickets of a kind, or another square.</summary>
public readonly record struct BingoQuestProgress(int TicketNum, int GoalTicketCount, int TicketCount)
{
    const int TicketSquare = 1;

    public bool IsMet => TicketCount >= GoalTicketCount;

    public static bool IsTicketSquare(BingoQuest square) => square.QuestType == TicketSquare;

    public static BingoQuestProgress[] Of(BingoQuest square, BingoEvent bingo)
    {
        int[] given = [square.Param1, square.Param2, square.Param3, square.Param4, square.Param5, square.Param6, square.Param7, square.Param8];
        // A ticket square holds up to three pairs of kind and count: 2, 5, 4, 3, 0, 0 asks for
        // five of kind 2 and three of kind 4. For other squares each positive parameter is a
        // QuestID, met when that square is done.
        return IsTicketSquare(square)
            ? [.. given.Take(6).Chunk(2).Where(static pair => pair[0] > 0).Select(pair => new BingoQuestProgress(pair[0], pair[1], bingo.GetBingoTicketCount(pair[0])))]
            : [.. given.Where(static other => other > 0).Select(other => new BingoQuestProgress(other, 1, bingo.IsDoneQuest(other) ? 1 : 0))];
    }
}
