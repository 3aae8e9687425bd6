using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// What duels and time attacks add to the fight screen: each round is announced, a clock runs, and a result ends it.
/// The fishing round calls it where its states begin; the clock never rests.
/// </summary>
public abstract partial class RunOverlay : Component, IBackKey
{
    const int LIMIT_TIME = RunRules.Longest, WARNING_TIME = LIMIT_TIME - 30_000;
    const float RoundLength = 1.2f;

    static readonly TextStyle InTime = TextStyles.Bright with { Size = 22 }, Late = InTime with { Top = Color.White, Bottom = Palette.Coral };

    long m_lStartTime;
    int m_lPlayingTime;
    bool m_bBattleTimerOn, m_bIsViewResult, bExistPopup;

    /// <summary>The round's announcement has begun, and has ended.</summary>
    public bool bBattleAniPlay, bRoundAniEnd;

    static BattleUI Screen => BattleUI.Instance!;
    static StateManager Round => StateManager.Instance!;

    /// <summary>The duel or time attack that is being played; none on an ordinary trip.</summary>
    public static RunOverlay? Current =>
        RivalBattleUI.Instance is { IsRunning: true } duel ? duel : TimeAttackBattleUI.Instance is { IsRunning: true } race ? race : null;

    public abstract FishRun Run { get; }

    /// <summary>The server has the result, or is just getting it.</summary>
    public bool IsSent => goSendButton.IsDisabled;

    /// <summary>The round's fish is landed, or lost: the server hears of it.</summary>
    public abstract void Land();
    public abstract void Lose();

    protected abstract int Rounds { get; }
    protected abstract bool IsRunning { get; }
    protected abstract string GiveUpQuestion { get; }
    protected abstract void SendResult();

    /// <summary>Something is announced or shown that the player can't interrupt.</summary>
    protected virtual bool IsBusy => round_Grp.ActiveSelf || succ_grp.ActiveSelf || result_grp.ActiveSelf;

    public int GetBattleTime() => (int)(ServerClock.UtcNowMilliseconds - m_lStartTime);

    // ---- the rounds

    public void InitRound() => bBattleAniPlay = bRoundAniEnd = false;

    public virtual void StartRound()
    {
        if (Run.currentBattle_Round >= Rounds)
            Round.SavedChangeState(eState.FinishRivalBattle);
        else
            StartRoutine(ShowRoundAni());
    }

    public void ShowSucc()
    {
        labSuccRound.Text = RoundText;
        succ_grp.SetActive(true);
        Hub.rival_Manager.PlaySound(SoundNum.EFF_SUCC);
    }

    public void EndRound()
    {
        succ_grp.SetActive(false);
        inBattleRound_Grp.SetActive(false);
        Run.currentBattle_Round++;
        InitRound();
    }

    protected IEnumerator ShowRoundAni()
    {
        bBattleAniPlay = true;
        labRoundNum.Text = RoundText;
        (fishInfo.Icon.Name, fishInfo.Text) = (GlobalData.getGradeSmallIconName(Run.Grade), Texts.getFishName(Run.Fish));
        round_Grp.SetActive(true);
        Hub.rival_Manager.PlaySound(SoundNum.EFF_ROUND);
        yield return Wait.Seconds(RoundLength);
        round_Grp.SetActive(false);
        ShowRoundInfo();
        bRoundAniEnd = true;
    }

    protected virtual void ShowRoundInfo()
    {
        labRound.Text = RoundText;
        inBattleRound_Grp.SetActive(true);
    }

    string RoundText => $"{Run.currentBattle_Round + 1}/{Rounds}";

    // ---- the clock

    protected void StartClock()
    {
        m_lStartTime = ServerClock.UtcNowMilliseconds;
        (m_lPlayingTime, Run.currentBattleLogTime) = (0, 0);
        (m_bBattleTimerOn, m_bIsViewResult) = (true, false);
        labTime.Style = InTime;
    }

    public override void Update()
    {
        if (!m_bBattleTimerOn)
            return;
        m_lPlayingTime = Math.Min(GetBattleTime(), LIMIT_TIME);
        Span<char> text = stackalloc char[12];
        labTime.SetText(text[..WriteTime(m_lPlayingTime, text)]);
        if (m_lPlayingTime >= WARNING_TIME && labTime.Style != Late)
            labTime.Style = Late;
        if (m_lPlayingTime < LIMIT_TIME)
            return;
        // a fish that is being landed still counts
        if (Round.gameState <= eState.Battle)
            Round.SavedChangeState(eState.FinishRivalBattle);
        else if (Round.gameState == eState.Pause)
            ShowResult();
    }

    protected abstract int WriteTime(int milliseconds, Span<char> text);

    protected string TimeText(int milliseconds)
    {
        Span<char> text = stackalloc char[12];
        return text[..WriteTime(milliseconds, text)].ToString();
    }

    // ---- giving up

    /// <summary>Also asked when the player turns to another window. The clock runs meanwhile, so going on is the plain answer.</summary>
    public void StopBattlePopup()
    {
        if (bExistPopup || IsBusy || Round.gameState is not (eState.Idle or eState.Lure or eState.Battle))
            return;
        Round.SavedChangeState(eState.Pause);
        bExistPopup = true;
        Popups.ShowPopupWithReturn(PopupType.YesNo, GiveUpQuestion, AnswerGiveUp, "icon/clock", goOn: Texts.GetBattle_Pause(1));
    }

    public bool CheckBackKey()
    {
        if (IsRunning)
            StopBattlePopup();
        return IsRunning;
    }

    /// <summary>Something else is to be asked now.</summary>
    public void WithdrawQuestion()
    {
        if (!bExistPopup)
            return;
        Popups.HideGeneralPopup();
        AnswerGiveUp(false);
    }

    void AnswerGiveUp(bool yes)
    {
        bExistPopup = false;
        if (yes)
            ShowResult();
        else
            Round.ChangePrevState();
    }

    // ---- the end

    public virtual void ShowResult()
    {
        if (m_bIsViewResult)
            return;
        if (bExistPopup)
            Popups.HideGeneralPopup();
        (bExistPopup, m_bBattleTimerOn, m_bIsViewResult) = (false, false, true);
        Screen.Swpie_prf.SetActive(false);
        Screen.Swipe_Ani.SetActive(false);
        Screen.StopBGMSoundAll();
        SoundManager.Instance?.StopSnd_ReelWind();
        StopAllRoutines();
        round_Grp.SetActive(false);
        labFishCount.Text = $"{Run.Landed}/{Rounds}";
        labTimeValue.Text = TimeText(Run.currentBattleLastTime);
        goSendButton.IsDisabled = false;
        result_grp.SetActive(true);
    }

    public void OnClickSendResult(SceneObject button)
    {
        goSendButton.IsDisabled = true;
        SendResult();
    }

    /// <summary>Home, where the window opens again from which the player came.</summary>
    protected void Leave()
    {
        result_grp.SetActive(false);
        inBattleRound_Grp.SetActive(false);
        Screen.ShowCastPanel(false);
        Hub.GetGameMain.ChangeScene(GameMain.SceneNum.MapSelect);
    }
}
