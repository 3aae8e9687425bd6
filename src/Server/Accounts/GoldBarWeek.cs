namespace Ostrelle.Server;

/// <summary>The gold bars that a player's fish have brought this week.</summary>
public sealed class GoldBarWeek
{
    public int Bars { get; set; }
    /// <summary>The goal of the last prize taken.</summary>
    public int Claimed { get; set; }
}
