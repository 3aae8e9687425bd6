namespace Ostrelle.Game;

// The back key and the minimised window, on the water.
public sealed partial class VeskUI_Control
{
    /// <summary>A running fight rests when nobody can play it.</summary>
    public void PauseBattle()
    {
        if (TutorialMgr.IsPlayingTutorial || !IsInBattle || StateManager.Instance is not { gameState: eState.Lure or eState.Battle })
            return;
        if (RunOverlay.Current?.CheckBackKey() != true)
            BattleUI.Instance!.BattleUI_PauseBTN();
    }

    bool CheckBackKeyRound()
    {
        switch (StateManager.Instance?.gameState)
        {
            case eState.Idle:
                BattleUI.Instance!.BattleUI_BackBTN();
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
