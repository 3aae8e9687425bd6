namespace Ostrelle.Protocol;

/// <summary>Three species to catch within the hour, up to three times a day.</summary>
public static class DailyCardRules
{
    public const int CardsADay = 3, RenewalBucks = 6;

    /// <summary>After so many minutes another card costs nothing.</summary>
    public const int MinutesToFree = 10;

    public static readonly TimeSpan Life = TimeSpan.FromHours(1);

    /// <summary>By the lowest grade on the card.</summary>
    static readonly int[] Points = [10, 15, 21, 28, 35, 45, 60];

    /// <param name="left">Milliseconds of the card's hour.</param>
    public static bool IsRenewalFree(long left) => left < (long)(Life - TimeSpan.FromMinutes(MinutesToFree)).TotalMilliseconds;

    /// <summary>What the full card pays. Without a catch it is the least.</summary>
    public static int PointsFor(IEnumerable<int> grades) => Points[grades.DefaultIfEmpty(0).Min()];
}
