namespace Ostrelle.Protocol;

/// <summary>What the harbour club sends its members each day.</summary>
public static class ClubRules
{
    public const int LongMembership = 30, ShortMembership = 7;

    public const int BucksADay = 100;

    /// <param name="days">Those of the membership that was bought last.</param>
    public static int EnergyADay(int days) => days == LongMembership ? 100 : 50;
}
