namespace Ostrelle.Protocol;

/// <summary>What brings a turn on the dice board and the wheel, and how requests of events are refused.</summary>
public static class EventRules
{
    /// <summary>So many that a player who comes every day gets around the board six times.</summary>
    public const int FishForTurn = 3, TurnsADay = 6;

    public const int Over = 2, NotYet = 3;
}
