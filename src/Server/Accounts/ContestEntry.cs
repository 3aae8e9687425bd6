namespace Ostrelle.Server;

/// <summary>A player's part in one tournament.</summary>
public sealed class ContestEntry
{
    /// <summary>Names the tournament; 0 for none.</summary>
    public int Tournament { get; set; }
    /// <summary>Fish, or kilograms of the heaviest one.</summary>
    public float Score { get; set; }
}
