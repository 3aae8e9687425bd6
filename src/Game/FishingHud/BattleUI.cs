using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What the player reads and touches while fishing.</summary>
public sealed partial class BattleUI : Component, TouchObject
{
    const float StartDelay = 0.3f;

    public static BattleUI? Instance => Living<BattleUI>.One;

    public ReelControl reelControl = null!;
    public FlickAction flickActionUI = null!;
    public EquipmentWindow EquipmentWindow_grp = null!;
    public InfoEnergyBar EnergyBarInfo = null!;

    /// <summary>The whole head-up view, away while a cast flies.</summary>
    public SceneObject View_Grp = null!;
    public SceneObject BattleSceneCollder = null!;

    /// <summary>Invites to cast: the prompt, its animation, and what blocks presses until then.</summary>
    public SceneObject Swpie_prf = null!, Swipe_Ani = null!, BlockPanel = null!;

    // banners
    public SceneObject Tween_TXT_FishOn = null!, Tween_TXT_LineSnapped = null!, goWarningBoss = null!;
    public SceneObject Tween_TXT_Bonus = null!, Tween_TXT_PermonBonus = null!;

    // hints
    public SceneObject Fever_indicator = null!, BlockCrazy_indicator = null!, Touch_indicator = null!, Reel_Spin_Indicate = null!;
    public SceneObject QuestInfoWindow = null!;

    /// <summary>"SetTheHook_Slider".</summary>
    public BattleSliderEvent slider = null!;

    /// <summary>"Reel_Panel".</summary>
    public VFX_ReelFlickAction reelPanel = null!;

    /// <summary>The marker of the casting spots; the map brings it. Its first child has the <see cref="VFX_CastingSpotMgr"/>.</summary>
    public SceneObject? castSpot;

    /// <summary>The grade that the casting spot favours in this cast, -1 for none.</summary>
    public int castBonusType = -1;

    float startTimer;
    bool pause;
    public bool IsBattleStart { get; private set; }

    public override void Update()
    {
        if (!IsBattleStart)
            IsBattleStart = (startTimer += GameTime.Delta) > StartDelay;
        else if (!pause)
            Swpie_prf.SetActive(StateManager.Instance is { gameState: eState.Idle } && VeskUI_Control.instance.IsEnableSceneTouchEvent()
                && !VeskUI_Control.instance.IsSetting);
    }

    public void TouchBegin(Touch touch) { }
    public void TouchMoved(Touch touch) { }
    public void TouchEnded(Touch touch) { }

    public void ShowUIReel(bool bShow) => reelControl.ReelEnable(bShow, true);
    public void ShowCastPanel(bool bShow) => VeskUI_Control.instance.ShowMeterFt(bShow);
    public void ShowReelIcon(bool bShow) { }

    /// <summary>2 the fish-on banner, 3 the line-snapped banner.</summary>
    public void SetMsgManager(int kind, bool bShow) { }
    public void CheckCastingSpot() { }
    public void OnPress_BattleScene() => View_Grp.SetActive(false);
    public void OnRelease_BattleScene() => View_Grp.SetActive(!VeskUI_Control.instance.NoUIBattle);

    public void Pause(bool isHelp)
    {
        pause = true;
        reelControl.ReelEnable(false, !isHelp);
    }

    public void Resume(bool isHelp)
    {
        pause = false;
        reelControl.ReelEnable(true, true);
    }

    public void ResumeIdle() => pause = false;
    public void OpenGotcha() { }
    public void CloseGotcha() { }
    public void setOnBattleScene() { }
    public void setOffBattleScene() { }
    public void ShowQuestInfoWindow(bool bShow) => QuestInfoWindow.SetActive(bShow && VeskUI_Control.instance.m_bIsBattleQuest);
    public void SetQuestInfo() { }

    public void BattleUI_BackBTN() => GameMain.Instance!.ChangeScene(GameMain.SceneNum.MapSelect);

    /// <summary>Not when the fish is lost, or in the last metre before it.</summary>
    public void BattleUI_PauseBTN()
    {
        var state = StateManager.Instance!.gameState;
        var isFight = state == eState.Battle;
        if (state == eState.Failed || isFight && GameData.Instance.Distance >= MapManager.Instance!.mapSetting!.lineSnapDistance - 1)
            return;
        VeskUI_Control.instance.popup_control.pause_show_state = isFight ? 1 : 0;
        StateManager.Instance.SavedChangeState(eState.Pause);
    }

    public void BackToHarbo() { }

    public void SetVipAuto() { }
    public void ResetVipAuto() { }
    public void ResetBattleCameraView() { }

    public void PlaySoundBattle() { }
    public void PlaySoundBattleSetVolume(float mValue) { }
    public void PlaySoundResult() { }
    public void StopBGMBattle() { }
    public void StopBGMSoundAll() { }
    public void PlaySetTheHookExplosion() { }
}
