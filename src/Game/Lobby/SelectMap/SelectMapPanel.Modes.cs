/*
 * Keeps the mode buttons in step with the player's progress on the road and with the clock.
 * RefreshModes sets the locks and the contest's state, while SetRivalGrp and SetTimeAttack bring
 * in the player's standing in the other two timed modes. ShowTimes then rewrites the times of time
 * attack, contest and hot time once a second, led by the two timer flags. The league's time isn't
 * among them and changes only through SetRivalEndTime.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The mode buttons: locked until a stage of the road is cleared, then with the player's place and the time that is left.
public sealed partial class SelectMapPanel
{
    bool m_bContestTimer;
    bool m_bTimeAttackTimer;
    long m_lTimeAttackEndtime;
    /// <summary>
    /// Kept so that ChageLangTimeAttack can write the text again without a new answer; 0 means no
    /// rank.
    /// </summary>
    int m_iTimeAttackMyRanking;
    long shownSecond;

    public FreeFishingGrp freeFisningGrp { get; set; } = null!;
    public ContestGrp contestGrp { get; set; } = null!;
    public RivalGrp rivalGrp { get; set; } = null!;
    public TimeAttackGrp timeAttackGrp { get; set; } = null!;
    public SceneObject GoHotTime { get; set; } = null!;
    public Label labHotTimeRemain { get; set; } = null!;
    public Label labHotTimeEnergy { get; set; } = null!;

    static TournamentDataMgr Contests => Hub.mTournamentDataMgr;

    /// <summary>
    /// The quest itself has to be reached: for a mode opened by quest 10, a last quest of 9 is
    /// still locked and 10 is open.
    /// </summary>
    static bool IsLocked(int quest) => Hub.mainQuest_Mamanger.lastQuestID < quest;

    public void RefreshModes()
    {
        CheckMenuLock();
        SetContestMenu();
        ShowNextStage();
    }

    public void CheckMenuLock()
    {
        freeFisningGrp.Show(IsLocked(RoadRules.OpensFreeFishing), RoadRules.OpensFreeFishing);
        timeAttackGrp.Show(IsLocked(RoadRules.OpensTimeAttack), RoadRules.OpensTimeAttack);
        rivalGrp.Show(IsLocked(RoadRules.OpensLeague), RoadRules.OpensLeague);
        // Only the locked case is settled here. For an open league the parts stay as SetRivalGrp
        // left them.
        if (IsLocked(RoadRules.OpensLeague))
            ShowRivalParts(null);
    }

    public void SetContestMenu()
    {
        var isLocked = IsLocked(RoadRules.OpensContests);
        contestGrp.Show(isLocked, RoadRules.OpensContests);
        contestGrp.goContest_MenuOpen.SetActive(!isLocked);
        // Set before the early return, so that a locked contest stops its countdown too.
        m_bContestTimer = !isLocked && Contests.mStatus != TOURNAMENT_STATUS.Ready;
        if (isLocked)
            return;
        var isReady = Contests.mStatus == TOURNAMENT_STATUS.Ready;
        // The time is asked only when the contests are ready-made, that is when the status isn't
        // Ready; so exactly one of the three groups below is on.
        var isOn = !isReady && Contests.IsTournamentTime();
        contestGrp.goContestReady.SetActive(isReady);
        contestGrp.goContestTime.SetActive(isOn);
        contestGrp.goContestYet.SetActive(!isReady && !isOn);
        contestGrp.labReady.Text = Texts.GetLocalString(9);
        contestGrp.labGoContestTxt.Text = Texts.GetLocalString(1);
        contestGrp.labNext.Text = Texts.GetRoadAdd(34);
        // No second that ShowTimes works out is 0, so its next call writes the times at once.
        shownSecond = 0;
        Hub.SetTournamentAlram();
    }

    public void SetRivalGrp(RivalState rivalState, int rivalRank, int myLeagueGrade)
    {
        rivalGrp.Show(IsLocked(RoadRules.OpensLeague), RoadRules.OpensLeague);
        if (IsLocked(RoadRules.OpensLeague))
        {
            ShowRivalParts(null);
            return;
        }
        // A state without a case here leaves the parts and texts as they were.
        switch (rivalState)
        {
            case RivalState.WaitResult:
                ShowRivalParts(rivalGrp.goRivalWait);
                rivalGrp.labWaitResultTxt.Text = Texts.GetRival(12);
                break;
            case RivalState.Rival:
                ShowRivalParts(rivalGrp.goRivalInfo);
                SetRivalRank(rivalRank);
                rivalGrp.sprLeagueIcon.Name = $"ico_rival_g{myLeagueGrade}";
                break;
            case RivalState.NoRival:
                ShowRivalParts(rivalGrp.goRivalNotYet);
                rivalGrp.labPossEnterTxt.Text = Texts.GetRival(11);
                break;
        }
    }

    public void SetRivalRank(int rivalRank) => rivalGrp.labMyRank.Text = PersonCard.RankText(rivalRank);
    public void SetRivalEndTime(long endTime) => rivalGrp.labRemainTime.Text = GlobalData.getReminTimeHHMMSS(endTime);

    public void SetTimeAttack(int myRank, long endTime)
    {
        timeAttackGrp.Show(IsLocked(RoadRules.OpensTimeAttack), RoadRules.OpensTimeAttack);
        if (IsLocked(RoadRules.OpensTimeAttack))
            return;
        (m_iTimeAttackMyRanking, m_lTimeAttackEndtime, m_bTimeAttackTimer) = (myRank, endTime, true);
        // Reads the rank from the field, so it has to follow the assignment above.
        ChageLangTimeAttack();
        SetTimeAttackRemainTime(endTime);
    }

    public void SetTimeAttackRemainTime(long endTime) => timeAttackGrp.labRemainTime.Text = GlobalData.getReminTimeHHMMSS(endTime);

    public void ChageLangTimeAttack() =>
        timeAttackGrp.labMyRanking.Text = m_iTimeAttackMyRanking == 0 ? Texts.GetNotRanked() : PersonCard.RankText(m_iTimeAttackMyRanking);

    /// <summary>One of the three, and the time with it; or nothing.</summary>
    void ShowRivalParts(SceneObject? shown)
    {
        // With null no part matches, so all three go dark.
        foreach (var part in (SceneObject[])[rivalGrp.goRivalInfo, rivalGrp.goRivalWait, rivalGrp.goRivalNotYet])
            part.SetActive(part == shown);
        rivalGrp.labRemainTime.Object.SetActive(shown is not null);
    }

    /// <summary>Once a second is enough for what counts seconds.</summary>
    void ShowTimes()
    {
        // The added 1 keeps the first second apart from the 0 that stands for nothing shown yet:
        // 0.4 gives 1.
        var second = (long)GameTime.RealNow + 1;
        if (second == shownSecond)
            return;
        shownSecond = second;
        if (m_bTimeAttackTimer)
            SetTimeAttackRemainTime(m_lTimeAttackEndtime);
        // Both labels get the text, though at most one of their groups is in sight.
        if (m_bContestTimer)
            contestGrp.labRemainNextTime.Text = contestGrp.labRemainTime.Text = Contests.GetRemainTimeString();
        var end = Hub.GetPlayer.HotTimeEndTime;
        GoHotTime.SetActive(end > 0);
        // Without a hot time the chip is already hidden, and its labels can keep their old text.
        if (end <= 0)
            return;
        labHotTimeRemain.Text = GlobalData.getReminTimeMMSSWithTxt(end);
        labHotTimeEnergy.Text = EnergyText.Cost(Hub.GetPlayer.HotTimeHotEnergy);
    }
}
