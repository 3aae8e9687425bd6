namespace Ostrelle.Server;

/// <summary>Packages bought in one week, by their number.</summary>
public sealed class WeeklyPackages
{
    public Dictionary<int, int> Bought { get; set; } = [];
}
