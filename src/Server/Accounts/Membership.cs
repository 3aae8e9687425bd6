namespace Ostrelle.Server;

/// <summary>The paid membership of the harbour club.</summary>
public sealed class Membership
{
    /// <summary>30 or 7, as it was bought last; 0 for never.</summary>
    public int Days { get; set; }
    public long End { get; set; }

    /// <summary>Still to come, one a day.</summary>
    public int Deliveries { get; set; }

    /// <summary>Hours that were given follow the bought days; they bring no deliveries.</summary>
    public long FreeEnd { get; set; }

    public void AddFree(long now, TimeSpan time) => FreeEnd = Math.Max(now, Math.Max(End, FreeEnd)) + (long)time.TotalMilliseconds;

    public void Prolong(long now, TimeSpan time)
    {
        var begin = Math.Max(now, End);
        End = begin + (long)time.TotalMilliseconds;
        if (FreeEnd > begin)
            FreeEnd += End - begin;
    }

    public bool IsOn(long now) => now < End;

    /// <summary>Days whose deliveries are still to come; today's is there already.</summary>
    public int DaysLeft(long now) => IsOn(now) ? Deliveries : 0;
}
