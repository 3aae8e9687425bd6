namespace Ostrelle.Server;

/// <summary>The paid membership of the harbour club.</summary>
public sealed class Membership
{
    /// <summary>30 or 7, as it was bought last; 0 for never.</summary>
    public int Days { get; set; }
    public long End { get; set; }

    /// <summary>Still to come, one a day.</summary>
    public int Deliveries { get; set; }

    public bool IsOn(long now) => now < End;

    /// <summary>Today's delivery is there already.</summary>
    public int DaysLeft(long now) => IsOn(now) ? Deliveries + 1 : 0;
}
