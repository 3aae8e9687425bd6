namespace Ostrelle.Server;

/// <summary>A player's time attacks of one day.</summary>
public sealed class TimeAttackDay
{
    public int Day { get; set; }
    public int Tries { get; set; }
    /// <summary>Fish and milliseconds of the best run; -1 before the first.</summary>
    public int BestCount { get; set; } = -1;
    public int BestTime { get; set; }
    /// <summary>The run in progress, 0 for none, and the fish it has landed.</summary>
    public long Run { get; set; }
    public int Landed { get; set; }
}
