using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>How far a player has come on the road, and which waters that opens.</summary>
public sealed class Road(GameTables tables)
{
    const int BeforeFirstStage = RoadRules.FirstQuest - 1;

    public static readonly IReadOnlyList<int> Maps = [.. RoadRules.OpeningStages.Select((_, i) => RoadRules.FirstMap + i)];

    /// <summary>The end of the unbroken row of cleared stages; the very last stage never counts, so that there is always a next one.</summary>
    public int LastCleared(Account account)
    {
        var stage = BeforeFirstStage;
        while (stage + 2 <= BeforeFirstStage + tables.Stages.Count && account.Quests.Stage(stage + 1).Stars > 0)
            stage++;
        return stage;
    }

    /// <summary>Those that the road has opened, not the bought ones.</summary>
    public IEnumerable<int> MapsReached(Account account) => MapsReached(LastCleared(account));

    public static IEnumerable<int> MapsReached(int stage) => Maps.Where(map => stage >= RoadRules.OpeningStages[map - RoadRules.FirstMap]);

    public bool IsMapOpen(Account account, int map) => MapsReached(account).Contains(map) || account.BoughtMaps.Contains(map);
}
