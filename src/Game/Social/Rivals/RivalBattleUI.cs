/*
 * Runs a duel on the fight screen, on top of RunOverlay's rounds. The first StartRound plays the
 * versus screen, then starts the clock; Land and Lose report each fish to RivalManager. ShowResult
 * lets the player hand in or, for a few seconds, pay for another try: SendResult leads to the
 * outcome board and home, SendRetry back to the idle state. The duel's data lives in RivalManager
 * and its Run; kept here are just the flags for the versus screen and the retry offer.
 */
using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A duel on the fight screen: twelve fish in five minutes, beside what the opponent has done.</summary>
public sealed partial class RivalBattleUI : RunOverlay
{
    const int RetrySeconds = 10;
    const float VsLength = 3.5f;

    /// <summary>
    /// The first is set once the versus screen has played and cleared by a retry; the second holds
    /// while the retry offer stands, and clearing it also stops the countdown.
    /// </summary>
    bool currentBattleViewVS, m_bIsRetryOn;

    static RivalManager Duel => Hub.rival_Manager;
    static BattleUserInfo Other => Duel.GetBattleUserInfo(false);

    public static RivalBattleUI? Instance => Living<RivalBattleUI>.One;

    public override FishRun Run => Duel.Run;
    public override void Lose() => Duel.FailRivalBattleFish();
    protected override int Rounds => RunRules.DuelFish;
    protected override bool IsRunning => Duel.m_bIsRivalBattle;
    protected override string GiveUpQuestion => Texts.GetRival(26);
    protected override bool IsBusy => base.IsBusy || VS_Grp.ActiveSelf;

    /// <summary>The fish comes up where the opponent's run stands.</summary>
    public override void Land()
    {
        otherInfo.Object.SetActive(false);
        Duel.CatchRivalBattleFish();
    }

    public override void StartRound()
    {
        // Past the first round, or once the versus screen has been seen in this try, the round
        // starts the usual way.
        if (Run.currentBattle_Round > 0 || currentBattleViewVS)
        {
            base.StartRound();
            return;
        }
        Hub.mDailyMissionEvent.CheckDailyMission(MissionRules.Duel);
        StartRoutine(ShowVSAni());
    }

    IEnumerator ShowVSAni()
    {
        bBattleAniPlay = true;
        my.Show(Duel.GetBattleUserInfo(true), !Duel.IsFriendBattle);
        other.Show(Other, !Duel.IsFriendBattle);
        VS_Grp.SetActive(true);
        Duel.PlaySound(SoundNum.EFF_VS);
        yield return Wait.Seconds(VsLength);
        VS_Grp.SetActive(false);
        currentBattleViewVS = true;
        // Started after the versus screen, so its 3.5 seconds cost no fishing time.
        StartClock();
        yield return ShowRoundAni();
    }

    protected override void ShowRoundInfo()
    {
        base.ShowRoundInfo();
        otherInfo.Object.SetActive(true);
        other_picture.SetProfileWithUrl(Other.so_userid, Other.profileURL);
        labOtherNickName.Text = Other.nickName;
        // who hasn't fished yet shows the best of all days, which decides nothing
        var (fish, time) = Other.bExistLog ? (Other.fCount, Other.bTime) : (Other.bestRound, Other.bestTime);
        // A count below zero means there is nothing to show, not even a best; zero fish are still
        // shown.
        otherLog.SetActive(fish >= 0);
        otherInfo.Width = fish >= 0 ? LongInfo : ShortInfo;
        logIcon.Name = Other.bExistLog ? "icon/fish" : "icon/trophy";
        labBest.Text = Other.bExistLog || fish < 0 ? "" : Texts.GetBest();
        // The name moves up by 8 to make room for the line below it, and is centred when it stands
        // alone.
        labOtherNickName.Object.LocalPosition = labOtherNickName.Object.LocalPosition with { Y = labBest.Text.Length > 0 ? 8 : 0 };
        labLogRound.Text = $"{fish}";
        labLogTime.Text = TimeText(time);
        // At 5 fish each, 61,000 ms against 70,000 is ahead and 75,000 is close; 4 fish against 5
        // is neither. Without a log of this duel, default turns both off, so an old best brings no
        // crown and no pulse.
        var (isAhead, isClose) = Other.bExistLog ? Compare(Run.Landed, Run.currentBattleLastTime, fish, time) : default;
        otherBreak.SetActive(isAhead);
        logPulse.Enabled = isClose;
        // The tween stops at whatever size it had reached, so the scale is put back by hand.
        if (!isClose)
            otherLog.LocalScale = System.Numerics.Vector3.One;
    }

    /// <summary>Is the player ahead of the opponent's run, or would the next fish decide it?</summary>
    public static (bool IsAhead, bool IsClose) Compare(int landed, int time, int otherLanded, int otherTime) =>
        landed > otherLanded || landed == otherLanded && time < otherTime ? (true, false) : (false, landed == otherLanded);

    protected override int WriteTime(int milliseconds, Span<char> text) => RivalManager.TimeStr(milliseconds, text);

    // ---- the end

    public override void ShowResult()
    {
        // A second call while the window is open would start a second countdown.
        if (result_grp.ActiveSelf)
            return;
        VS_Grp.SetActive(false);
        base.ShowResult();
        goReTryButton.Object.SetActive(!Duel.IsFriendBattle);
        rival.Show(Other);
        // One paid retry for each league duel: the count goes back to 0 only when a new duel
        // starts.
        m_bIsRetryOn = !Duel.IsFriendBattle && Duel.currentBattleRetryCount == 0 && Player.Instance.bucks >= RunRules.RetryBucks;
        goReTryButton.IsDisabled = !m_bIsRetryOn;
        labRetryTimeCount.Text = "";
        if (m_bIsRetryOn)
            StartRoutine(OfferRetry());
    }

    IEnumerator OfferRetry()
    {
        // Counts from 10 down to 0 inclusive, so the offer stands for about eleven seconds.
        for (var left = RetrySeconds; left >= 0 && m_bIsRetryOn; left--)
        {
            labRetryTimeCount.Text = $"{left}";
            yield return Wait.Seconds(1);
        }
        EndOffer();
    }

    void EndOffer()
    {
        (m_bIsRetryOn, goReTryButton.IsDisabled) = (false, true);
        labRetryTimeCount.Text = "";
    }

    public void OnClickRetry(SceneObject button)
    {
        // The answer looks up Instance when it comes, so it does nothing if the screen has gone by
        // then.
        if (m_bIsRetryOn)
            Popups.OpenReallyPopup(1, RunRules.RetryBucks, Texts.GetRival(24), static yes => Instance?.OnCliclRetryYes(yes));
    }

    public void OnCliclRetryYes(bool bYes)
    {
        if (!bYes)
            return;
        // Both ways out are closed before the request goes, so the run isn't handed in while the
        // retry is pending. If it fails, handing in opens again but the offer stays over.
        EndOffer();
        goSendButton.IsDisabled = true;
        Duel.SendRetry(isPaid =>
        {
            goSendButton.IsDisabled = false;
            if (isPaid)
                GoRetry();
        });
    }

    void GoRetry()
    {
        // With the flag cleared, StartRound at round 0 plays the versus screen again before the
        // clock starts.
        currentBattleViewVS = false;
        inBattleRound_Grp.SetActive(false);
        result_grp.SetActive(false);
        StateManager.Instance!.ChangeState(eState.Idle);
    }

    protected override void SendResult()
    {
        EndOffer();
        Duel.SendResult(SendResultDone);
    }

    /// <param name="outcome">None when there is nothing to show yet.</param>
    void SendResultDone(RivalBattleResultData? outcome)
    {
        result_grp.SetActive(false);
        // Null means that the request failed, got no reply, or the duel is still undecided; then
        // there is no board and the way leads straight home.
        if (outcome is null)
            GoHome();
        else
            RivalBattlFinalResult.Open(outcome, _ => GoHome());
    }

    void GoHome()
    {
        Duel.OpenAfterLoading = true;
        Leave();
        // Cleared last, because IsRunning reads it and should still hold while Leave runs.
        Duel.m_bIsRivalBattle = false;
    }
}
