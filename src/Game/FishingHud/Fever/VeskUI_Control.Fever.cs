namespace Ostrelle.Game;

// The way into power mode and out of it.
public sealed partial class VeskUI_Control
{
    public void ShowOffSetTheHookSlider() { }
    public void ResetFerverValue() => GetPlayer.SetTheHookBarValue = 0;
    public void FinishFeverDrag() => BattleUI.Instance!.slider.FinishDrag();

    public void ShowFever()
    {
        GetPlayer.SetTheHookBarValue = 0;
        BattleUI.Instance!.reelPanel.SetFlickVagentte(true);
        FlickActionManager.Instance!.SetFlickActionNew();
        After(1, ShowFlickAction);
    }

    /// <summary>The banner has played: the time of power mode runs.</summary>
    public void ShowFlickAction()
    {
        FlickActionManager.Instance!.FlickActionStart();
        FlickActionManager.Instance.bFlickAction_Before = false;
    }

    public void ShowOFF_FlickAction()
    {
        BattleUI.Instance!.reelPanel.SetFlickVagentte(false);
        FlickActionManager.Instance!.FlickActionReset();
    }

    public void RestoreSetTheHook() => ShowSetTheHookGague();
    public void InitMeterFlickAction() => BattleUI.Instance!.reelPanel.InitReelFlickAction();
    public void ShowSwipeNew() { }
    public void ShowSuccessNew() { }
}
