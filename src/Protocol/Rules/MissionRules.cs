namespace Ostrelle.Protocol;

/// <summary>The daily missions, counted from 0 as their rows in the table.</summary>
public static class MissionRules
{
    /// <summary>The number of the first row.</summary>
    public const int First = 20000;

    public const int RareFish = 0, TimeAttack = 1, AnyFish = 2, Duel = 3, Contest = 4, DailyFish = 5, ToAquarium = 6;

    /// <summary>The last one, which counts the claims of the others.</summary>
    public const int Claims = 7;

    /// <summary>The stage of the road that opens it; 0 when it is open from the start.</summary>
    public static int OpeningStage(int mission) => mission switch
    {
        TimeAttack => RoadRules.OpensTimeAttack,
        Contest => RoadRules.OpensContests,
        DailyFish => RoadRules.OpensDailyCard,
        _ => 0,
    };
}
