namespace Ostrelle.Protocol;

/// <summary>Duels and time attacks: so many fish within five minutes.</summary>
public static class RunRules
{
    public const int DuelFish = 12, TimeAttackFish = 5;

    public const int Minutes = 5;

    /// <summary>In milliseconds.</summary>
    public const int Longest = Minutes * 60_000;

    public const int DuelEnergy = 5;

    /// <summary>For the one other try at a duel.</summary>
    public const int RetryBucks = 50;
}
