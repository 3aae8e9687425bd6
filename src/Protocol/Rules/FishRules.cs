namespace Ostrelle.Protocol;

/// <summary>What hangs on a hook by its number, and what it is worth. The client shows it, the server pays it.</summary>
public static class FishRules
{
    public const int FirstRare = 500, FirstBoss = 700, LastBoss = 799;

    /// <summary>The two golden fish of the event.</summary>
    public const int GoldFish = 801, BigGoldFish = 802;

    /// <summary>From here on it is no fish.</summary>
    public const int FirstItem = 900;
    public const int Can = 900, Pearl = 901, TreasureBox = 902;

    public const int CanCoins = 25, PearlBucks = 2;

    /// <summary>For the first of a species, and in shells for each that is heavier than all before.</summary>
    public const int FirstCatchBucks = 1, RecordShells = 10;

    static readonly float[] ExperienceByMap = [10, 13, 18, 25, 38, 54, 72, 91, 112, 133, 152, 180, 210, 245, 260, 270, 291, 308];
    static readonly float[] ExperienceByGrade = [1, 1.1f, 1.2f, 1.3f, 1.4f, 1.5f, 1.7f];

    /// <summary>How far the weight of a fish lies above its species' base, least and most, by grade (E to SS).</summary>
    public static readonly (float Min, float Max)[] WeightByGrade =
        [(1, 1.061f), (1.07f, 1.111f), (1.12f, 1.181f), (1.19f, 1.251f), (1.26f, 1.311f), (1.32f, 1.391f), (1.42f, 1.501f)];

    /// <summary>Rare and boss fish.</summary>
    public static bool IsRare(int fish) => fish is >= FirstRare and <= LastBoss;

    public static bool IsBoss(int fish) => fish is >= FirstBoss and <= LastBoss;

    /// <summary>In single precision, and a half goes to the even neighbour, on both sides.</summary>
    /// <param name="bonus">Of lure and reel, 0.25 for a quarter more.</param>
    public static int Experience(int map, int grade, int fish, float bonus)
    {
        var experience = ExperienceByMap[Math.Clamp(map - RoadRules.FirstMap, 0, ExperienceByMap.Length - 1)] * ExperienceByGrade[grade];
        if (IsRare(fish))
            experience += experience;
        return (int)MathF.Round((1 + bonus) * experience);
    }

    /// <summary>In coins.</summary>
    public static int Price(int fish, float coinsForKilogram, float weight) => fish switch
    {
        GoldFish => 100,
        BigGoldFish => 200,
        _ => (int)MathF.Round(coinsForKilogram * weight),
    };

    public static int TreasureCoins(int level) => (level - 1) * 50 + 550;
}
