namespace Ostrelle.Server;

/// <summary>The gold bars that a player's fish have brought this week.</summary>
public sealed class GoldBarWeek
{
    /// <summary>Nobody collects for an event that no screen has shown.</summary>
    public bool IsKnown { get; set; }

    public int Bars { get; set; }
    /// <summary>The goal of the last prize taken.</summary>
    public int Claimed { get; set; }
}
