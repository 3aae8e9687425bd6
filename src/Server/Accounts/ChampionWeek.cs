namespace Ostrelle.Server;

/// <summary>A player's points in the championship.</summary>
public sealed class ChampionWeek
{
    public int Points { get; set; }
    public int LastPoints { get; set; }
    public int AllPoints { get; set; }
}
