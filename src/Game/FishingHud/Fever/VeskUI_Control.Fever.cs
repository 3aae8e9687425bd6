using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The way into power mode and out of it.
public sealed partial class VeskUI_Control
{
    public void ShowOffSetTheHookSlider()
    {
        TensionGague_grp.FeverGaugeFullGrp.StartFeverTime();
        BattleUI.Instance?.slider.Object.SetActive(false);
    }

    public void ResetFerverValue()
    {
        GetPlayer.SetTheHookBarValue = 0;
        ShowOffSetTheHookSlider();
    }

    /// <summary>The burst after the slide has played.</summary>
    public void FinishFeverDrag() => BattleUI.Instance?.slider.FinishDrag();

    public void ShowFever()
    {
        var screen = BattleUI.Instance!;
        GetPlayer.SetTheHookBarValue = 0;
        TensionGague_grp.FeverGauge.SetValue(0);
        TensionGague_grp.FeverGaugeFullGrp.StartFeverTime();
        ShowRoot(RootHook, false);
        screen.SetTheHook_grp_new.SetActive(true);
        screen.reelPanel.SetFlickVagentte(true);
        if (GetPlayer.UseLuckyItem)
            GetPlayer.RemoveItemFromID(PrizeIds.LuckyItem, 1);
        FlickActionManager.Instance!.SetFlickActionNew();
        TensionGague_grp.QuickItemSlot.StartSetTheHook();
    }

    /// <summary>The banner has played: the time of power mode runs. A fight that ended meanwhile has no power mode any more.</summary>
    public void ShowFlickAction()
    {
        if (BattleUI.Instance is not { reelPanel: { _isFlickVignette: true } panel })
            return;
        panel.SetFlick(true);
        TensionGague_grp.TopMeter.SetFlick(true);
        FlickActionManager.Instance!.FlickActionStart();
        FlickActionManager.Instance.bFlickAction_Before = false;
    }

    public void ShowOFF_FlickAction()
    {
        var screen = BattleUI.Instance!;
        screen.SetTheHook_grp_new.SetActive(false);
        screen.reelPanel.InitReelFlickAction();
        TensionGague_grp.TopMeter.SetFlick(false);
        ShowRoot(RootHook, true);
        FlickActionManager.Instance!.FlickActionReset();
    }

    /// <summary>A quick fever leaves the gauge as it was before. Points that were still flying when it began, or came since, are added.</summary>
    public void RestoreSetTheHook()
    {
        GetPlayer.SetTheHookBarValue = MathF.Min(GetPlayer.SavedSetTheHookBarValue + GetPlayer.SetTheHookBarValue, 1);
        GetPlayer.SavedSetTheHookBarValue = 0;
        ShowSetTheHookGague();
        TensionGague_grp.QuickItemSlot.EndSetTheHook();
    }

    public void InitMeterFlickAction()
    {
        BattleUI.Instance?.SetTheHook_grp_new.SetActive(false);
        BattleUI.Instance?.reelPanel.InitReelFlickAction();
        TensionGague_grp.TopMeter.InitMeter();
    }

    public void ShowSwipeNew()
    {
        BattleUI.Instance?.Swipe_v01.SetActive(true);
        SoundManager.Instance?.PlaySnd(SoundManager.eSoundIndex.Repair, false);
    }

    public void ShowSuccessNew() => BattleUI.Instance?.Sucess_grp_new.SetActive(true);
}
