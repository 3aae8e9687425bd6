namespace Ostrelle.Protocol;

/// <summary>How energy comes back, and what a cast takes of it.</summary>
public static class EnergyRules
{
    public const int MinutesForOne = 3;

    /// <summary>For beginners: waters by day have odd numbers, those by night even ones.</summary>
    public const int DayCast = 1, NightCast = 2;

    /// <summary>The level from which all waters cost as much as those by night.</summary>
    public const int Experienced = 8;
}
