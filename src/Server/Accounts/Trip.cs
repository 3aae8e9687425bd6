namespace Ostrelle.Server;

/// <summary>
/// The cast in progress. A catch is paid once, after its cast and its fight were reported,
/// and the fish in hand can be sold or kept once.
/// </summary>
public sealed class Trip
{
    public bool IsCast { get; set; }
    /// <summary>What the last fight landed, until the catch report pays it.</summary>
    public Catch? Landed { get; set; }
    public Catch? InHand { get; set; }
    /// <summary>The last fight, if it was lost: its number, and the lure that went with the fish. It can be bought back once.</summary>
    public string? LostFight { get; set; }
    public long LostLure { get; set; }
    /// <summary>Paid fish that no quest has counted yet.</summary>
    public int Uncounted { get; set; }
}
