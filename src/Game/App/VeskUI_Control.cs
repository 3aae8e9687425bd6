using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// The hub of the interface: the one object that knows every manager, every screen root and the menus that screens share.
/// Each concern has a file of its own; this one holds what the others lean on.
/// </summary>
public sealed partial class VeskUI_Control : Component
{
    // managers
    public VeskUI_Popup_Control popup_control = null!;
    public VeskFacebook_Json facebook_json = null!;
    public RivalManager rival_Manager = null!;
    public TimeAttackManager timeAttack_Manager = null!;
    public FriendEvent firend_Manager = null!;
    public MainQuestMgr mainQuest_Mamanger = null!;
    public SpotAlbumQuestMgr spotAlbumQuestt_Mgr = null!;
    public SourceTextData m_SourceTextData = null!;
    public UI_SystemFont m_UI_SystemFont = null!;
    public DailyMissionEvent mDailyMissionEvent = null!;
    public TournamentDataMgr mTournamentDataMgr = null!;
    public TournamentMgr tournamentMgr = null!;
    public MemberShipMgr MemberShipGrp = null!;

    // the lobby's map selection; the older control is found when the lobby opens and ends the lobby's scene
    public SelectMapControl_New selectMapControl = null!;
    public SelectMapControl? selectMapControl_old;

    // flags that several screens share
    public bool bGoFishing;
    public bool m_bIsTournament;
    public bool m_bIsBattleQuest;
    public bool m_bBlockCheck;
    public bool NoUIBattle;
    public bool bCheck_Energy;
    public bool bPayCkech;
    public bool bLoadingFadeOn;
    public bool bShowDailyPopUp;
    public bool mApplicationPause;
    public int m_iStore_TackleBox_Select_Index = -1;
    public int m_iFishAlbum_index;

    /// <summary>Step of the lobby's attendance check: 0 none, 1 asked, 2 answered, 3 shown, 100 done.</summary>
    public int CheckDailyFlow;

    /// <summary>What one cast costs, by energy code.</summary>
    public int[] spendEnergy = new int[30];
    public Result_7303? champsTopRanker;

    /// <summary>Exists from the end of the title on.</summary>
    public static VeskUI_Control instance => Living<VeskUI_Control>.One!;

    public bool IsSetting { get; set; }
    public bool ShowHowTo { get; set; }
    public GameMain GetGameMain => GameMain.Instance!;
    public Player GetPlayer => Player.Instance;
    public bool IsInLobby => GetGameMain.CurrentScene == GameMain.SceneNum.MapSelect;
    public bool IsInBattle => GetGameMain.CurrentScene == GameMain.SceneNum.Battle;
    public bool IsNormalBattle => !rival_Manager.m_bIsRivalBattle && !timeAttack_Manager.m_bisTimeAttackBattle;

    public override void Created() => mTournamentDataMgr = Object.Get<TournamentDataMgr>()!;

    public override void Start()
    {
        init();
        m_UI_SystemFont.ChangeLangeUIFontText();
        TutorialMgr.Instance?.ChangeLang();
        IAPManager.InitIAP();
        Support.cancelAlarm(-1);
        // the title's bar has time for it
        foreach (var screen in (SceneObject[])[Root_grp[RootUpperBar]!, Root_Menu_Bottom_SelectMap, Root_Menu_Sub_SelectMap])
            PaintAhead.Add(screen);
        PaintAhead.AddModels();
    }

    public override void Update()
    {
        if (GetGameMain.CurrentScene == GameMain.SceneNum.Logo)
            return;
        CheckAndroidBackKey();
        GameLoop.IsResting = IsInBattle && IsNormalBattle && RoundState == eState.Pause;
        if (IsInBattle)
            RestWhileAway();
        if (GetGameMain.CurrentScene != GameMain.SceneNum.Title)
            CheckNetworkReachable();
    }

    /// <summary>Back again, the energy is asked for, as time has passed. A fight has rested.</summary>
    public override void OnAppPause(bool paused)
    {
        Log.Debug($"VeskUI_Control ----------------------> {paused}");
        if (!paused && !bPayCkech && !GlobalData.bLaunchWebLink && GetGameMain.CurrentScene != GameMain.SceneNum.Logo)
            facebook_json.Energy_Sync();
        if (!paused)
            GlobalData.bLaunchWebLink = false;
        mApplicationPause = paused;
    }

    /// <summary>In the order in which the texts build on each other.</summary>
    public void ChangeLanuage(int language)
    {
        GlobalData.AppLanguage = language;
        m_UI_SystemFont.ChangeLangeUIFontText();
        TutorialMgr.Instance?.ChangeLang();
        RefreshSelectMap();
        SelectMapPanel.Instance?.RefreshModes();
        SelectMapPanel.Instance?.ChageLangTimeAttack();
        rival_Manager.SetRivalGrp();
        MemberShipGrp.ChangeLang();
        IAPManager.InitializePurchasing();
    }

    public void RefreshSelectMap() => SetSelectMapMode(0);
    public void SetSelectMapMode(int kind) => SelectMapPanel.Instance?.SetSelectMapPage(selectMapControl.currStage, kind == 1);

    public void ChangeSelectMapPage(bool isNext)
    {
        if (isNext)
            selectMapControl.NextStage();
        else
            selectMapControl.PrevStage();
    }

    public void ChangeUnit()
    {
        SettingData.Instance.ChangeUnit();
        RefreshSelectMap();
    }
}
