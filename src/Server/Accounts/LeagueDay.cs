namespace Ostrelle.Server;

/// <summary>A player's day in the rival league. After its end it is kept as the last result.</summary>
public sealed class LeagueDay
{
    public int Day { get; set; }
    /// <summary>0 is the top league, 4 the first one.</summary>
    public int Grade { get; set; } = 4;
    /// <summary>The grade of the following day, once this one has ended.</summary>
    public int NextGrade { get; set; }
    public int Points { get; set; }
    public List<Duel> Duels { get; set; } = [];
    /// <summary>The league was open to the player when the day ended.</summary>
    public bool HasResult { get; set; }
    /// <summary>The player has not seen the result yet.</summary>
    public bool IsNews { get; set; }
}
