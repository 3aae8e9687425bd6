namespace Ostrelle.Protocol;

/// <summary>
/// Which rods and lines the road has brought by now, and which of them lie in the boxes of the lucky draw. Better ones would leave the fish no chance.
/// Places count from 1, the weakest piece of a kind.
/// </summary>
public static class GearRoad
{
    const int FromTheStart = 2;
    const int InNormalBox = 4, InSpecialBox = 2;

    /// <summary>The newest place that a stage brings: each new water has something new, and the end of the road the last.</summary>
    /// <param name="stage">The last one that the player has cleared, by its quest's number.</param>
    /// <param name="count">How many pieces there are of this kind.</param>
    public static int Newest(int stage, int count)
    {
        var cleared = RoadRules.StageOf(stage);
        var waters = RoadRules.OpeningStages.Count(opening => opening <= stage);
        return Math.Min(Math.Max(FromTheStart + (count - FromTheStart) * cleared / (RoadRules.Stages - 1), FromTheStart - 1 + waters), count);
    }

    /// <summary>The stage to clear for a place, as players count.</summary>
    public static int StageFor(int place, int count) =>
        Enumerable.Range(0, RoadRules.Stages).First(stage => Newest(RoadRules.FirstQuest - 1 + stage, count) >= place);

    /// <summary>What suits a player, the newest first.</summary>
    /// <param name="places">The place of each piece, and the level that a player must have passed for it.</param>
    public static IReadOnlyList<T> Open<T>(IReadOnlyCollection<T> all, Func<T, (int Place, int Level)> places, int stage, int level)
    {
        var newest = Newest(stage, all.Count);
        return [.. all.Where(piece => places(piece) is var (place, needed) && place <= newest && needed < level).OrderByDescending(piece => places(piece).Place)];
    }

    /// <summary>The newest of all comes in special boxes only, once there are others enough.</summary>
    /// <param name="open">What suits the player, the newest first.</param>
    public static IEnumerable<T> InBox<T>(IReadOnlyList<T> open, bool isSpecial) =>
        isSpecial ? open.Take(InSpecialBox) : open.Skip(open.Count > InNormalBox ? 1 : 0).Take(InNormalBox);
}
