namespace Ostrelle.Protocol;

/// <summary>Four contests at a time, four times a day: one for each part of the road.</summary>
public static class ContestRules
{
    /// <summary>The packets' times of day are those of this zone, on every machine.</summary>
    public static readonly TimeSpan Zone = TimeSpan.FromHours(9);

    public static readonly int[] StartHours = [0, 12, 18, 20];

    /// <summary>Of each part; the last one has no end.</summary>
    public static readonly int[] LastStages = [1073, 1180, 1258, int.MaxValue];

    /// <summary>Their kinds: of one species, or of all that live there.</summary>
    public const int MostOfAFish = 1, MostHere = 2, BiggestOfAFish = 3, BiggestHere = 4;

    public static bool IsForOneFish(int type) => type is MostOfAFish or BiggestOfAFish;
    public static bool IsForWeight(int type) => type is BiggestOfAFish or BiggestHere;
}
