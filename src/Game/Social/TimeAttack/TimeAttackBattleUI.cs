/*
 * Ties the shared round flow of RunOverlay to TimeAttackManager, which holds the run and talks to
 * the server. StartRound starts the stopwatch, Land and Lose report a fish, and SendResult hands
 * the run in. Its callback leads through the ranking and TimeAttackFinish to GoHome, or straight
 * to GoHome when there is nothing to show.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A time attack on the fight screen: five fish against a stopwatch.</summary>
public sealed class TimeAttackBattleUI : RunOverlay
{
    static TimeAttackManager Manager => Hub.timeAttack_Manager;

    public static TimeAttackBattleUI? Instance => Living<TimeAttackBattleUI>.One;

    public override FishRun Run => Manager.Run;
    public override void Land() => Manager.CatchTimeAttackFish();
    public override void Lose() => Manager.FailTimeAttackBattleFish();
    protected override int Rounds => RunRules.TimeAttackFish;
    protected override bool IsRunning => Manager.m_bisTimeAttackBattle;
    protected override string GiveUpQuestion => Texts.GetTimeAttack(11);

    /// <summary>Until the first fish bites, each new cast starts the stopwatch anew.</summary>
    public override void StartRound()
    {
        // The index rises in EndRound, so from the second round on the start time stays.
        if (Run.currentBattle_Round == 0)
        {
            Hub.mDailyMissionEvent.CheckDailyMission(MissionRules.TimeAttack);
            StartClock();
        }
        base.StartRound();
    }

    protected override int WriteTime(int milliseconds, Span<char> text)
    {
        (milliseconds / 1000f).TryFormat(text, out var length, "F2", GlobalData.Numbers);
        return length;
    }

    protected override void SendResult() => Manager.SendResult(shells =>
    {
        // Null, for a result that wasn't taken, and zero both fail this test and skip the ranking.
        if (shells is > 0)
            TimeAttackManager.AskRanking(ranking => ShowFinish(ranking, shells.Value));
        else
            GoHome();
    });

    void ShowFinish(Result_9013.Result_9013_Data? ranking, int shells)
    {
        result_grp.SetActive(false);
        if (ranking is null)
            GoHome();
        else
            TimeAttackFinish.Open(ranking, shells, GoHome);
    }

    void GoHome()
    {
        Manager.OpenAfterLoading = true;
        Leave();
        // Cleared after Leave, as RunOverlay.Current finds this overlay only while the flag is
        // set.
        Manager.m_bisTimeAttackBattle = false;
    }
}
