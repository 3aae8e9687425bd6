using Ostrelle.Engine;

namespace Ostrelle.Game;

// The back key on the water, and fights that nobody can play just now.
public sealed partial class VeskUI_Control
{
    /// <summary>The round rests without a pause window: in a lesson, or in the last metre, where there is none.</summary>
    bool isRoundHeld;

    bool isAskedToStay;

    static eState RoundState => StateManager.Instance?.gameState ?? eState.None;
    static bool IsRoundRunning => StateManager.Instance is { gameState: eState.Lure or eState.Battle, IsPaused: false };

    /// <summary>A running fight rests when nobody can play it.</summary>
    public void PauseBattle()
    {
        if (TutorialMgr.IsPlayingTutorial || !IsInBattle || !IsRoundRunning)
            return;
        if (RunOverlay.Current?.CheckBackKey() != true)
            BattleUI.Instance!.BattleUI_PauseBTN();
    }

    /// <summary>The cross of the window costs nothing unasked. Pressed again, or while another message is open, it closes the game.</summary>
    public override bool OnAppClose()
    {
        // a run's own question is about giving up, not about leaving
        RunOverlay.Current?.WithdrawQuestion();
        if (LeavingQuestion is not { } question || popup_control.IsGeneralPopupShown)
            return true;
        if (RunOverlay.Current is null)
            PauseBattle();
        isAskedToStay = true;
        popup_control.ShowPopupWithReturn(PopupType.YesNo, m_SourceTextData.GetGotchaTime(question), AnswerLeaving);
        return false;
    }

    /// <summary>Says what would be lost; none where nothing would.</summary>
    string? LeavingQuestion
    {
        get
        {
            if (!IsInBattle || !GetGameMain.LoadingEnd)
                return null;
            if (RunOverlay.Current is { } run)
                return run.IsSent ? null : "LeaveRun";
            if (StateManager.Instance is { IsFishOnHook: true })
                return "LeaveFight";
            return RoundState == eState.Catch || IsCatchUndecided ? "LeaveCatch" : null;
        }
    }

    void AnswerLeaving(bool yes)
    {
        isAskedToStay = false;
        if (yes)
            GameLoop.Quit();
    }

    /// <summary>In every frame, as a fish may bite after the player has gone.</summary>
    void RestWhileAway()
    {
        isAskedToStay &= popup_control.IsGeneralPopupShown;
        isRoundHeld &= IsInBattle;
        var isAway = !Input.IsFocused || mApplicationPause || isAskedToStay;
        if (isAway && IsRoundRunning)
        {
            if (!isAskedToStay)
                PauseBattle();
            if (!IsRoundRunning)
                return;
            isRoundHeld = true;
            StateManager.Instance!.SavedChangeState(eState.HelpPause);
        }
        else if (!isAway && isRoundHeld)
        {
            isRoundHeld = false;
            if (StateManager.Instance is { } round && (round.IsPauseWaiting || round.gameState == eState.HelpPause))
                round.ChangePrevState();
        }
    }

    bool CheckBackKeyRound()
    {
        switch (RoundState)
        {
            case eState.Idle:
                BattleUI.Instance!.BattleUI_BackBTN();
                return true;
            case eState.Battle when Root_Battle_Pause_Btn.Get<Widget>() is { TakesInput: false }:
                return true;
            case eState.Lure or eState.Battle:
                BattleUI.Instance!.BattleUI_PauseBTN();
                return true;
            case eState.Result:
                return CheckBackKeyResult();
            default:
                return popup_control.CheckBackKeyPause();
        }
    }
}
