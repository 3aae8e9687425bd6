using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The lock over a mode button, and the stage that opens it.</summary>
public class ModeLock
{
    public SceneObject goLock { get; init; } = null!;
    public Label labLock { get; init; } = null!;

    public void Show(bool isLocked, int quest)
    {
        goLock.SetActive(isLocked);
        if (isLocked)
            labLock.Text = Texts.GetOpening(quest);
    }
}

/// <summary>The button of the map pages.</summary>
public sealed class FreeFishingGrp : ModeLock;

/// <summary>The button of the contest: before it, during it, or while the next ones are being made.</summary>
public sealed class ContestGrp : ModeLock
{
    public SceneObject goContest_MenuOpen { get; init; } = null!;
    public SceneObject goContestYet { get; init; } = null!;
    public Label labRemainNextTime { get; init; } = null!;
    public Label labNext { get; init; } = null!;
    public SceneObject goContestTime { get; init; } = null!;
    public Label labRemainTime { get; init; } = null!;
    public Label labGoContestTxt { get; init; } = null!;
    public SceneObject goContestReady { get; init; } = null!;
    public Label labReady { get; init; } = null!;
}

/// <summary>The button of the rival league.</summary>
public sealed class RivalGrp : ModeLock
{
    public SceneObject goRivalInfo { get; init; } = null!;
    public Label labMyRank { get; init; } = null!;
    public Sprite sprLeagueIcon { get; init; } = null!;
    public SceneObject goRivalNotYet { get; init; } = null!;
    public Label labPossEnterTxt { get; init; } = null!;
    public SceneObject goRivalWait { get; init; } = null!;
    public Label labWaitResultTxt { get; init; } = null!;
    public Label labRemainTime { get; init; } = null!;
}

/// <summary>The button of the time attack.</summary>
public sealed class TimeAttackGrp : ModeLock
{
    public Label labMyRanking { get; init; } = null!;
    public Label labRemainTime { get; init; } = null!;
}
