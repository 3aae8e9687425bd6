namespace Ostrelle.Protocol;

/// <summary>What a player's level is worth. Levels count from 1 here.</summary>
public static class LevelRules
{
    /// <summary>What each new level brings, beside a full measure of energy.</summary>
    public const int Bucks = 10, MoreEnergy = 2;

    /// <summary>Energy grows up to this; gifts and purchases may go above it.</summary>
    public static int MostEnergy(int level) => 50 + MoreEnergy * (level - 1);
}
