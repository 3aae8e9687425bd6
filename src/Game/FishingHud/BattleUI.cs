using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What the player reads and touches while fishing: what the round's states show and hide, and the buttons of the fight.</summary>
public sealed partial class BattleUI : Component
{
    const float StartDelay = 0.3f;
    const int SwipeText = 11, LongerSwipeText = 24, SnappedText = 8, TooFarText = 22, SetFreeText = 23;
    const string ViewKey = "BATTLE_CAMERA_VIEW";

    public static BattleUI? Instance => Living<BattleUI>.One;

    public ReelControl reelControl = null!;
    public FlickAction flickActionUI = null!;
    public EquipmentWindow EquipmentWindow_grp = null!;
    public InfoEnergyBar EnergyBarInfo = null!;

    /// <summary>Gear, energy and the stage's fish. They go with the cast and come back when the rod is ready again.</summary>
    public SceneObject View_Grp = null!;
    public SceneObject BattleSceneCollder = null!;

    /// <summary>Before a cast: the prompt, the banner "Ready!", and what blocks presses until that comes.</summary>
    public SceneObject Swpie_prf = null!, Swipe_Ani = null!, BlockPanel = null!;

    /// <summary>What the prompt asks for, and what has become of a lost fish.</summary>
    Label SwipeWords = null!, LossWords = null!;

    // banners
    public SceneObject Tween_TXT_FishOn = null!, Tween_TXT_LineSnapped = null!, goWarningBoss = null!;
    public SceneObject Tween_TXT_Bonus = null!, Tween_TXT_PermonBonus = null!;

    /// <summary>Banners that hide themselves at their end. That of the last begins power mode.</summary>
    public SceneObject Swipe_v01 = null!, Sucess_grp_new = null!, SetTheHook_grp_new = null!;

    // hints
    public SceneObject Fever_indicator = null!, BlockCrazy_indicator = null!, Touch_indicator = null!, Reel_Spin_Indicate = null!, ReelIcon = null!;

    /// <summary>"SetTheHook_Slider".</summary>
    public BattleSliderEvent slider = null!;

    /// <summary>"Reel_Panel".</summary>
    public VFX_ReelFlickAction reelPanel = null!;

    /// <summary>The members' automatic reel: the group, and the button while it is off and on.</summary>
    public SceneObject[] Vip_Auto = [];

    /// <summary>The marker of the casting spots; the map brings it. Its first child has the <see cref="VFX_CastingSpotMgr"/>.</summary>
    public SceneObject? castSpot;

    /// <summary>The grade that the casting spot favours in this cast, -1 for none.</summary>
    public int castBonusType = -1;

    /// <summary>For trying out a fight, whatever the dice say: 1 the finest grade bites next, 2 to 4 the rarest fish of this water. 0 in the game.</summary>
    public int checkNewFish;

    float startTimer;
    public bool IsBattleStart { get; private set; }

    /// <summary>Something lies over the round and holds it.</summary>
    public bool IsPaused { get; private set; }

    static MapSetting? Map => MapManager.Instance?.mapSetting;
    static bool IsIdle => StateManager.Instance is { gameState: eState.Idle };

    public override void Start()
    {
        reelControl.ReelEnable(false, true);
        BGM_Battle.Clip!.Prepare();
        PaintAhead.Add(Object);
        PaintAhead.Add(Hub.Root_grp[VeskUI_Control.RootGauges]!);
    }

    public override void Update()
    {
        if (!IsBattleStart)
            IsBattleStart = (startTimer += GameTime.Delta) > StartDelay;
        else if (!IsPaused && !IsArriving && GotchaUI.Instance is null)
            CheckPivotCamera();
    }

    public void ShowUIReel(bool bShow) => reelControl.ReelEnable(bShow, true);
    public void ShowCastPanel(bool bShow) => Hub.ShowMeterFt(bShow);

    /// <summary>An item saves the line, which slackens by itself meanwhile.</summary>
    public void ShowReelIcon(bool bShow) => ReelIcon.SetActive(bShow);

    /// <summary>2 the fish-on banner, 3 the one for a lost fish.</summary>
    public void SetMsgManager(int kind, bool bShow)
    {
        if (kind == 3)
        {
            Hub.ShowRoot(VeskUI_Control.RootGauges, false);
            LossWords.Text = Texts.GetBattle_Pause(Popups.m_iPopupState_Battle switch { 1 => TooFarText, 4 => SetFreeText, _ => SnappedText });
            Tween_TXT_LineSnapped.SetActive(bShow);
        }
        if (kind != 2)
            return;
        Tween_TXT_FishOn.SetActive(bShow);
        goWarningBoss.SetActive(bShow && FishRules.IsBoss(GameData.Instance.fishdata.id));
    }

    /// <summary>The hand shows it again when a swipe was too short.</summary>
    public void InviteToSwipe(bool wasTooShort)
    {
        SwipeWords.Text = Texts.GetBattle_Pause(wasTooShort ? LongerSwipeText : SwipeText);
        Swpie_prf.SetActive(false);
        Swpie_prf.SetActive(wasTooShort);
    }

    public void FinishBossWarning() => goWarningBoss.SetActive(false);

    public void CheckCastingSpot()
    {
        if (castSpot.Alive() is not null || Map is not { } map)
            return;
        map.MakeCastingSpot();
        castSpot = map.getCastSpotMgr();
    }

    public void OnPress_BattleScene() => View_Grp.SetActive(false);
    public void OnRelease_BattleScene() => View_Grp.SetActive(!Hub.NoUIBattle);

    // ---- rests

    public void Pause(bool isHelp)
    {
        IsPaused = true;
        reelControl.ReelEnable(false, !isHelp);
        SoundManager.Instance?.StopSnd();
    }

    public void Resume(bool isHelp)
    {
        IsPaused = false;
        reelControl.ReelEnable(true, true);
        Hub.TensionGague_grp.FeverGaugeFullGrp.ShowSlider();
        Hub.TensionGague_grp.QuickItemSlot.ShowPrices();
    }

    public void ResumeIdle() => IsPaused = false;

    /// <summary>The lucky draw or the aquarium lies over the water.</summary>
    public void OpenGotcha()
    {
        IsPaused = true;
        setOffBattleScene();
        Swpie_prf.SetActive(false);
        BattleSceneCollder.SetActive(false);
    }

    public void CloseGotcha()
    {
        IsPaused = false;
        setOnBattleScene();
        BattleSceneCollder.SetActive(true);
    }

    public void setOffBattleScene()
    {
        ShowWater(false);
        Map?.StopSound();
        EquipmentWindow_grp.Object.SetActive(false);
        ShowQuestInfoWindow(false);
        EnergyBarInfo.Show(false);
        HideBuffs();
    }

    static void HideBuffs()
    {
        foreach (var icon in Hub.BuffIconView_Grp)
            icon.Show(false, false);
    }

    public void setOnBattleScene()
    {
        ShowWater(true);
        if (Hub.IsRootShown(VeskUI_Control.RootResult))
            return;
        Map?.PlaySound();
        if (IsIdle && !Hub.NoUIBattle)
        {
            EquipmentWindow_grp.Object.SetActive(true);
            ShowQuestInfoWindow(true);
            EnergyBarInfo.Show(true);
        }
        View_Grp.SetActive(true);
        Hub.SetBuffIcon(-1, true);
    }

    // ---- buttons

    public void BattleUI_BackBTN() => GameMain.Instance!.ChangeScene(GameMain.SceneNum.MapSelect);

    /// <summary>Not when the fish is lost, or in the last metre before it.</summary>
    public void BattleUI_PauseBTN()
    {
        var state = StateManager.Instance!.gameState;
        var isFight = state == eState.Battle;
        if (state == eState.Failed || isFight && GameData.Instance.Distance >= MapManager.Instance!.mapSetting!.lineSnapDistance - 1)
            return;
        Popups.pause_show_state = isFight ? 1 : 0;
        StateManager.Instance.SavedChangeState(eState.Pause);
    }

    /// <summary>Members choose once: the reel goes on by itself in the next fights too.</summary>
    public void SetVipAuto()
    {
        var isMember = Player.Instance.IsTotalVIP;
        var isOn = isMember && Hub.MemberShipGrp.SetAutoOn;
        Vip_Auto[0].SetActive(isMember);
        ShowVipAuto(isOn);
    }

    public void ResetVipAuto()
    {
        Vip_Auto[0].SetActive(false);
        reelControl.VipAutoOnOff(false);
    }

    public void OnClickVipAuto(SceneObject go)
    {
        Hub.MemberShipGrp.SetAutoOn = go.Name == "102_Auto_Off";
        ShowVipAuto(Hub.MemberShipGrp.SetAutoOn);
    }

    public void OnClickCheckCameraView(SceneObject go) => SetBattleCameraView(GlobalData.Instance().BattleCameraView == 1 ? 2 : 1);
    public void ResetBattleCameraView() => SetBattleCameraView(Platform.EncryptedPreferences.GetInt(ViewKey, 1));

    void SetBattleCameraView(int num)
    {
        GlobalData.Instance().BattleCameraView = num;
        Platform.EncryptedPreferences.SetInt(ViewKey, num);
        Hub.TensionGague_grp.CameraNumber.Text = $"{num}";
    }

    void ShowVipAuto(bool isOn)
    {
        Vip_Auto[1].SetActive(!isOn);
        Vip_Auto[2].SetActive(isOn);
        reelControl.VipAutoOnOff(isOn);
    }

    /// <summary>Invites to cast whenever nothing else wants attention.</summary>
    void CheckPivotCamera()
    {
        var isInvited = IsIdle && Hub.IsEnableSceneTouchEvent() && !Hub.IsSetting;
        if (!isInvited || IsAnnounced())
            Swpie_prf.SetActive(isInvited);
    }

    /// <summary>Duels and time attacks announce each round before its cast.</summary>
    static bool IsAnnounced()
    {
        if (RunOverlay.Current is not { } run)
            return true;
        var hasBegun = run.bBattleAniPlay;
        if (!hasBegun)
            run.StartRound();
        return hasBegun && run.bRoundAniEnd;
    }

    /// <summary>A covered view needs no picture, but the round goes on in it.</summary>
    static void ShowWater(bool on)
    {
        if (CameraManager.Instance?.camCon is { } view)
            view.eye.Enabled = on;
    }
}
