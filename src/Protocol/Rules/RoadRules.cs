namespace Ostrelle.Protocol;

/// <summary>The numbers of stages and waters, and which stage opens which water.</summary>
public static class RoadRules
{
    public const int FirstMap = 101, Maps = 16, LastMap = FirstMap + Maps - 1;

    /// <summary>Duels and time attacks have waters of their own.</summary>
    public const int RivalMap = 200, TimeAttackMap = 201;

    /// <summary>Stage 1 of the road.</summary>
    public const int FirstQuest = 1001;

    /// <summary>The road has a point for each; the server's table holds as many.</summary>
    public const int Stages = 410;

    /// <summary>The stage that opens each water, from the first on. The road ends before the last two.</summary>
    public static readonly int[] OpeningStages = [0, 1009, 1026, 1052, 1074, 1106, 1136, 1153, 1181, 1197, 1232, 1246, 1259, 1272, 1284, 1304, 1411, 1430];

    /// <summary>The stages that open a way to play, each when it is cleared.</summary>
    public const int OpensFreeFishing = 1003, OpensContests = 1010, OpensLeague = 1020, OpensDailyCard = 1025, OpensTimeAttack = 1040;

    /// <summary>What it costs to open a water before the road does.</summary>
    public static int BucksToOpen(int map) => 50 * (map - FirstMap);

    /// <summary>As players count, from 1.</summary>
    public static int StageOf(int quest) => quest - FirstQuest + 1;
}
