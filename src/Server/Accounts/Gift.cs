namespace Ostrelle.Server;

/// <summary>A present that a growing fish offers for a while.</summary>
public sealed class Gift
{
    public int Reward { get; set; }
    public int Amount { get; set; }
    public long Start { get; set; }
    public long End { get; set; }
    public bool IsTaken { get; set; }
}
