using Ostrelle.Engine;
using static Ostrelle.Protocol.LessonRules;

namespace Ostrelle.Game;

// Lessons on the water: the round rests while something is explained, and makes the first fight easier.
public sealed partial class TutorialMgr
{
    const int TensionWarning = 92;
    const float NearlyFull = 0.95f;

    /// <summary>Fever comes when it has been explained, and until it has been tried the fish stays where it is.</summary>
    bool m_bMaskFever, m_bMaskFishDistance;

    bool isRoundResting;

    public SceneObject tensionWaringGrp { get; set; } = null!;
    public Label labWaring { get; set; } = null!;

    static StateManager? Round => StateManager.Instance;

    /// <summary>The guide's words never keep anybody from casting.</summary>
    public bool IsPossSwipe() => mCurrentTutorial is null or { IsTry: true } or { IsTalk: true };
    public bool IsPossFever() => !IsPlayingLesson(FirstFish) || !m_bMaskFever;

    /// <summary>Fish rage from the stage on that has the lesson's number.</summary>
    public bool IsPossCrazy() => NextStage >= Rage;

    public bool isPossBlockCrazy() => !IsPlayingLesson(Rage) || mCurrentTutorial!.IsTry;
    public bool IsMaskDistance() => IsPlayingLesson(FirstFish) && m_bMaskFishDistance;

    /// <summary>One more mark, and the fever is full.</summary>
    public void AllowFever()
    {
        (m_bMaskFever, m_bMaskFishDistance) = (false, true);
        Player.Instance.SetTheHookBarValue = NearlyFull;
        ShowFeverAgain();
    }

    public void FillFever()
    {
        Player.Instance.SetTheHookBarValue = 1;
        ShowFeverAgain();
    }

    public void AllowLanding() => m_bMaskFishDistance = false;

    public void ShowTensionWarning()
    {
        if (tensionWaringGrp.ActiveSelf)
            return;
        labWaring.Text = dicHelpTxt[TensionWarning];
        tensionWaringGrp.SetActive(true);
    }

    public void ShowOffTensionWarning() => tensionWaringGrp.SetActive(false);

    void BeginRound() => (m_bMaskFever, m_bMaskFishDistance) = (true, false);

    /// <summary>There is nothing left to explain it with.</summary>
    bool IsFishLost() => Round is { gameState: eState.Failed } && m_iTutorialIndex is not (TooTight or TooFar);

    /// <summary>The player rests or is away. What is tried goes on afterwards, and no words lie over the pause.</summary>
    static bool IsRoundPaused(TUTO_Action step) => Round is { gameState: eState.Pause } || step.IsOpen && Round is { IsPaused: true };

    void RestRound(bool isResting)
    {
        if (isResting == isRoundResting || isResting && Round is not { gameState: eState.Battle })
            return;
        isRoundResting = isResting;
        if (isResting)
            Round!.SavedChangeState(eState.HelpPause);
        else if (Round is { gameState: eState.HelpPause })
            Round.ChangePrevState();
    }

    void LeaveRound()
    {
        RestRound(false);
        if (Round is { gameState: eState.Battle } && m_iTutorialIndex == FirstFish)
            ShowFeverAgain();
        if (m_iTutorialIndex is TooTight or TooFar)
            Round?.ChangeState(eState.Idle);
    }

    static void ShowFeverAgain()
    {
        SetTheHookMgr.Instance!.ResetHook();
        Hub.ShowSetTheHookGague();
    }
}
