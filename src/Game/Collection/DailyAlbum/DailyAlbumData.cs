using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Three species to catch within the hour.</summary>
public sealed class DailyAlbumData
{
    public const int Size = 3;
    const int Behind = 15, Ahead = 5;

    public sealed record DailyAlbumFish(int fishID, int fishLevel, bool isCatch);

    public DailyAlbumFish[] dailyFish { get; init; } = [];
    public long resetTime { get; init; }

    /// <summary>Cards that can still be completed today.</summary>
    public int endCount { get; init; }

    public int catchFishCount => dailyFish.Count(static fish => fish.isCatch);
    public bool isComplete => catchFishCount == Size;

    /// <summary>Full, and it still pays today.</summary>
    public bool IsWon => isComplete && endCount > 0;
    public int RewardValue => DailyCardRules.PointsFor(dailyFish.Where(static fish => fish.isCatch).Select(static fish => fish.fishLevel));

    /// <summary>Species around the most advanced one that the player has caught; where these are too few, the nearest ones.</summary>
    public static int[] Draw(IEnumerable<int> species, int caught)
    {
        var nearest = species.OrderBy(id => Math.Abs(id - caught)).ToArray();
        var around = Array.FindAll(nearest, id => id >= caught - Behind && id <= caught + Ahead);
        return ExtRandom.Shuffle(around.Length < Size ? nearest[..Size] : around)[..Size];
    }
}
