namespace Ostrelle.Protocol;

/// <summary>What brings a turn on the dice board and the wheel.</summary>
public static class EventRules
{
    /// <summary>So many that a player who comes every day gets around the board six times.</summary>
    public const int FishForTurn = 3, TurnsADay = 6;
}
