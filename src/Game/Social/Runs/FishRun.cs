using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A duel or time attack on the water: the server has fixed its fish, one for each round. Rounds count from 0.</summary>
public sealed class FishRun
{
    const int AnyFish = 1;

    public int[] currentBattlFishList { get; private set; } = [];
    public int[] currentBattlFishGradeList { get; private set; } = [];

    public int currentBattle_Round { get; set; }

    /// <summary>The last round whose fish was landed, -1 before the first, and when that was. Times are milliseconds of the run's own clock.</summary>
    public int currentBattleLastRound { get; private set; } = -1;
    public int currentBattleLastTime { get; private set; }

    /// <summary>When the fish that is reported was landed or lost.</summary>
    public int currentBattleLogTime { get; set; }

    public int Landed => currentBattleLastRound + 1;
    public int Fish => currentBattlFishList.ElementAtOrDefault(currentBattle_Round) is var fish and > 0 ? fish : AnyFish;
    public int Grade => currentBattlFishGradeList.ElementAtOrDefault(currentBattle_Round);

    /// <summary>What will bite on the maps of duels and time attacks; none for all others.</summary>
    public static IEnumerable<int>? FishOf(int map) => map switch
    {
        RoadRules.RivalMap => Hub.rival_Manager.Run.currentBattlFishList,
        RoadRules.TimeAttackMap => Hub.timeAttack_Manager.Run.currentBattlFishList,
        _ => null,
    };

    /// <param name="fishList">Pairs of fish and grade: "101,1,205,2".</param>
    public void Begin(string fishList)
    {
        int[] parts = [.. fishList.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
        var rounds = Enumerable.Range(0, parts.Length / 2);
        currentBattlFishList = [.. rounds.Select(round => parts[round * 2])];
        currentBattlFishGradeList = [.. rounds.Select(round => parts[round * 2 + 1])];
        Restart();
    }

    public void Restart() => (currentBattle_Round, currentBattleLastRound, currentBattleLastTime, currentBattleLogTime) = (0, -1, 0, 0);

    public void Land(int time) =>
        (currentBattleLastRound, currentBattleLastTime, currentBattleLogTime) = (currentBattle_Round, time, time);
}
