namespace Ostrelle.Server;

/// <summary>The paid membership of the harbour club.</summary>
public sealed class Membership
{
    /// <summary>30 or 7, as it was bought last; 0 for never.</summary>
    public int Days { get; set; }
    public long End { get; set; }

    public bool IsOn(long now) => now < End;

    public int DaysLeft(long now) => IsOn(now) ? (int)((End - now - 1) / (long)TimeSpan.FromDays(1).TotalMilliseconds) + 1 : 0;
}
