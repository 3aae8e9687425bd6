using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Screen roots and menus: what is shown in the lobby and what on the water.</summary>
public sealed partial class VeskUI_Control
{
    public const int RootUpperBar = 0, RootHook = 1, RootGauges = 2, RootWithUpperBar = 4, RootSelectMap = 7, RootPrepare = 8,
        RootPlayerInfo = 9, RootFishAlbum = 10, RootSpare = 11, RootResult = 12, RootTournament = 13;

    const float LeavingTime = 0.2f;

    public SceneObject?[] Root_grp = new SceneObject?[14];
    public SceneObject UI_Root_Prefab = null!;
    public SceneObject UI_Root_prefab_Popup = null!;
    public SceneObject UI_Root_prefab_RankUp = null!;
    public SceneObject Root_Menu_Sub_SelectMap = null!;
    public SceneObject Root_Menu_Bottom_SelectMap = null!;
    /// <summary>Takes the lobby's bar out of the way.</summary>
    public TweenPosition LobbyBottomTween = null!;
    public SceneObject Root_Menu_Sub_Battle = null!;
    public SceneObject Root_Menu_Bottom_Battle = null!;
    public SceneObject Root_Battle_Pause_Btn = null!;
    public SceneObject Root_RivalBattle_Pause_Btn = null!;
    public SceneObject Root_Battle_Daily_Album_Btn = null!;
    public Widget Root_Menu_Sub_Battle_BG = null!;
    public SceneObject SubMenuFreeBucksBtn = null!;
    public SceneObject Sub_Menu_No_Side_BG = null!;
    public SceneObject Sub_Menu_With_Side_BG = null!;
    public SceneObject Root_Side_Menu = null!;
    public Class_RoadGrp RoadMenuGrp = null!;
    public SceneObject[] RedDot_DailyMission = [];
    public SceneObject VFX_FadeOutLine = null!;

    /// <summary>Shown by screens that wait for the server. It lies above the popups, so nothing can be pressed twice.</summary>
    public SceneObject blockPanel = null!;

    /// <summary>The hub's own block, for fades and results.</summary>
    public SceneObject blockPanel_NoReel = null!;

    public void init()
    {
        for (var i = 0; i < Root_grp.Length; i++)
            Root_grp[i]?.SetActive(i is 5 or 6);
        m_iStore_TackleBox_Select_Index = -1;
    }

    public bool IsRootShown(int root) => Root_grp[root] is { ActiveInHierarchy: true };
    public void ShowRoot(int root, bool on) => Root_grp[root]?.SetActive(on);
    public void ShowUpUI(bool on) => ShowRoot(RootUpperBar, on);
    public void BlockCollider(bool on) => blockPanel_NoReel.SetActive(on);

    /// <summary>The base view of the scene that has just opened.</summary>
    public void ShowSelectMap()
    {
        ShowRoot(RootUpperBar, true);
        ShowRoot(RootWithUpperBar, true);
        SetButtonView(IsInLobby ? 1 : 2);
        SetBuffIcon(-1, !IsInLobby);
        MemberShipGrp.ShowMembership(IsInLobby);
        SetMissionButton();
        if (!IsInLobby)
            return;
        ShowRoot(RootSelectMap, true);
        selectMapControl_old = Scenes.FindByType<SelectMapControl>();
        popup_control.IsCheckQuest = true;
    }

    public void showMapSelectButton()
    {
        if (mDailyMissionEvent.isShow)
            return;
        ShowRoot(RootSelectMap, true);
        ShowUpUI(SelectMapPanel.Instance is not { showKind: MapSelectKind.ROAD });
        SetButtonView(1);
        MemberShipGrp.ShowMembership(true);
        SetMissionButton();
    }

    public void showBattleMapButton()
    {
        if (mDailyMissionEvent.isShow || m_bBlockCheck || IsRootShown(RootResult))
            return;
        SetButtonView(2);
        ShowRoot(RootUpperBar, false);
        MemberShipGrp.ShowMembership(false);
        SetMissionButton();
        BattleUI.Instance?.setOnBattleScene();
    }

    /// <summary>0 none, 1 the lobby's menus, 2 those of the water.</summary>
    public void SetButtonView(int kind)
    {
        if (kind is >= 0 and <= 2)
        {
            var isNormal = kind == 2 && IsNormalBattle;
            Root_Menu_Bottom_SelectMap.SetActive(kind == 1);
            Root_Menu_Sub_SelectMap.SetActive(kind == 1);
            Root_Menu_Bottom_Battle.SetActive(isNormal);
            Root_Menu_Sub_Battle.SetActive(isNormal);
            Root_RivalBattle_Pause_Btn.SetActive(kind == 2 && !isNormal);
            ShowFreeBucks();
            if (isNormal)
                ShowBattleSideMenu(!m_bIsBattleQuest && mainQuest_Mamanger.lastQuestID >= RoadRules.OpensDailyCard);
        }
        ReddotManager.Instance?.SetInvenRedDot();
    }

    /// <summary>Not before the first stages, and no more often than the server pays for.</summary>
    public void ShowFreeBucks() =>
        SubMenuFreeBucksBtn.SetActive(mainQuest_Mamanger.lastQuestID >= RoadRules.OpensContests && AdManager.Instance?.GetIsReady(false) == true);

    public void SetMissionButton()
    {
        foreach (var dot in RedDot_DailyMission)
            dot.SetActive(mDailyMissionEvent.CheckExistDailyMissionComplete());
    }

    public void SetOffBackground()
    {
        SetButtonView(0);
        if (IsInLobby)
        {
            ShowRoot(RootSelectMap, false);
            SelectMapPanel.Instance?.MapChange_Particle?.SetActive(false);
        }
        else if (IsInBattle)
            BattleUI.Instance?.setOffBattleScene();
    }

    public void HideUIAtFade()
    {
        foreach (var screen in (SceneObject[])[Root_grp[RootSelectMap]!, Root_Menu_Bottom_SelectMap])
            screen.GetInParents<Panel>()!.Dissolve(LeavingTime);
        HideLobbyMenu();
    }

    public void HideLobbyMenu()
    {
        ShowRoot(RootSelectMap, false);
        Root_Menu_Bottom_SelectMap.SetActive(false);
        Root_Menu_Sub_SelectMap.SetActive(false);
    }

    public void SetSideMneu(bool road)
    {
        if (!road)
            RoadMenuGrp.root.SetActive(false);
        Sub_Menu_No_Side_BG.SetActive(road);
        Sub_Menu_With_Side_BG.SetActive(!road);
        Root_Side_Menu.SetActive(!road);
    }

    public void HideRoadMenu()
    {
        RoadMenuGrp.root.SetActive(false);
        Sub_Menu_No_Side_BG.SetActive(false);
    }

    /// <summary>May the scene itself take touches now?</summary>
    public bool IsEnableSceneTouchEvent() => UiTree.OpenPanels.Count == 0 && !IsRootShown(RootResult) && !bLoadingFadeOn && !facebook_json.IsAsked
        && !blockPanel_NoReel.ActiveSelf && DailyAlbum.Instance is not { IsActive: true };

    /// <summary>
    /// May a window open by itself now? What the player hasn't asked for waits for this, or it would cover something, lie under it, or take
    /// a cast.
    /// </summary>
    public bool MayOpenByItself => IsInBattle ? StateManager.Instance is { IsHandFree: true } : IsEnableSceneTouchEvent() && !bGoFishing;

    /// <summary>May a finished quest be announced now? Over a message it may.</summary>
    public bool IsPossQeustCompletePop() => !IsRootShown(RootResult) && UiTree.OpenPanels.All(static panel => panel.Layer != MainScene.WindowLayer);

    void ShowBattleSideMenu(bool withDailyAlbum)
    {
        Root_Battle_Daily_Album_Btn.SetActive(withDailyAlbum);
        Root_Menu_Sub_Battle_BG.Height = withDailyAlbum ? 300 : 210;
    }
}
