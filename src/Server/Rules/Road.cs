namespace Ostrelle.Server;

/// <summary>How far a player has come on the road, and which waters that opens.</summary>
public sealed class Road(GameTables tables)
{
    const int FirstMap = 101;
    const int BeforeFirstStage = 1000;

    /// <summary>The stage that opens each map.</summary>
    static readonly int[] OpeningStages = [0, 1009, 1026, 1052, 1074, 1106, 1136, 1153, 1181, 1197, 1232, 1246, 1259, 1272, 1284, 1304, 1411, 1430];

    public static readonly IReadOnlyList<int> Maps = [.. OpeningStages.Select((_, i) => FirstMap + i)];

    /// <summary>The end of the unbroken row of cleared stages; the very last stage never counts, so that there is always a next one.</summary>
    public int LastCleared(Account account)
    {
        var stage = BeforeFirstStage;
        while (stage + 2 <= BeforeFirstStage + tables.Stages.Count && account.Quests.Stage(stage + 1).Stars > 0)
            stage++;
        return stage;
    }

    public bool IsMapOpen(Account account, int map) =>
        Maps.Contains(map) && LastCleared(account) >= OpeningStages[map - FirstMap];
}
