namespace Ostrelle.Server;

/// <summary>
/// A feature on which time works while the player is away. It is asked before each request, so what it does happens whenever the player
/// comes back.
/// </summary>
public interface ICatchUp
{
    /// <summary>A friend answers, a gift expires.</summary>
    void CatchUp(Account account)
    {
    }

    /// <summary>
    /// The player's last day (<see cref="Account.Day"/>) is over. What was won in it is paid by that day's own table; what still runs goes on
    /// in the new day, and ends there.
    /// </summary>
    void EndDay(Account account)
    {
    }

    /// <summary>The same for the week, after its last day.</summary>
    void EndWeek(Account account)
    {
    }
}
