using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>
/// The lobby's panel. It switches between the menu, the maps and the road; each of these, and the mode buttons, has a file
/// of its own beside this one.
/// </summary>
public sealed partial class SelectMapPanel : Component, IBackKey
{
    const float AwayX = 800;

    /// <summary>Which half of a fade between the menu and the road is running.</summary>
    bool m_bIsFadeOut;

    public SceneObject goLobby { get; set; } = null!;
    /// <summary>The name of the shown map.</summary>
    public SceneObject goMapSign { get; set; } = null!;
    public SceneObject goMapInfo { get; set; } = null!;
    public TweenPosition lobbyTweenPosition { get; set; } = null!;
    public TweenAlpha mapInfoTween { get; set; } = null!;
    public TweenAlpha bgTweenAlpha { get; set; } = null!;
    public BlurSetter blurSetter { get; set; } = null!;
    public CameraFadeControl bgCameraZoomControl { get; set; } = null!;

    public static SelectMapPanel? Instance => Living<SelectMapPanel>.One;

    public MapSelectKind showKind { get; private set; }

    public override void Created()
    {
        goMapInfo.SetActive(false);
        mapInfoTween.ResetToBeginning(); // else the first view of the maps begins with a flash of its buttons
        goLobby.SetActive(true);
        lobbyTweenPosition.Finished = OnFinishMoveLobby;
        mapInfoTween.Finished = OnFinishMoveMapSelect;
        bgTweenAlpha.Finished = OnFinishFade;
        ShowRivalParts(null);
        Hub.LobbyBottomTween.Object.LocalPosition = default;
    }

    /// <summary>The hub's map root decides from now on whether the lobby is seen.</summary>
    public void SetParent() => Object.SetParent(Hub.Root_grp[VeskUI_Control.RootSelectMap]);

    public override void Start()
    {
        SetSelectMapPage(Hub.selectMapControl.currStage, false);
        Hub.SetSideMneu(false);
        RefreshModes();
        StartRoutine(Postcards.TakeMissing());
    }

    public override void Update()
    {
        ShowTimes();
        placeSound.Volume = SettingData.Instance.soundVolume * PlaceLoudness;
    }

    public void ChangeView(MapSelectKind nextKind)
    {
        if (nextKind == showKind)
            return;
        var before = showKind;
        showKind = nextKind;
        switch (nextKind)
        {
            case MapSelectKind.LOBBY:
                RefreshModes();
                if (before == MapSelectKind.ROAD)
                    StartRoutine(FadeOut());
                else
                    LeaveMaps();
                break;
            case MapSelectKind.ROAD:
                SlideLobby(AwayX);
                OpenRoad();
                StartRoutine(FadeOut());
                break;
            case MapSelectKind.SELECTMAP:
                // a stage may have been claimed on the road
                mapItem.SetMapInfo(m_iCurrnetMapIndex, false);
                SlideLobby(-AwayX);
                blurSetter.PlayForward();
                break;
        }
    }

    public void OnClickLobby(SceneObject go)
    {
        switch (go.Name)
        {
            case "7_Btn_GoFishing": ChangeView(MapSelectKind.SELECTMAP); break;
            case "5_btn_back": ChangeView(MapSelectKind.LOBBY); break;
            case "7_Btn_Road": ChangeView(MapSelectKind.ROAD); break;
            case "7_Btn_Rival": Hub.rival_Manager.OnClickRival(); break;
            case "7_Btn_TimeAttack": Popups.OpenTimeAttackPopup(); break;
            case "7_Btn_Contest_Open" or "7_Btn_Contest_NotOpen": Hub.mTournamentDataMgr.ClickTournamentMenu(); break;
        }
    }

    /// <summary>One step back; from the menu that is the question whether to leave the game.</summary>
    public bool CheckBackKey()
    {
        if (showKind == MapSelectKind.LOBBY)
            Popups.ShowExitPopup();
        else
            ChangeView(MapSelectKind.LOBBY);
        return true;
    }

    public void StartBgCameraZoomIn() => bgCameraZoomControl.StartZoom(40, 20, 0.5f);

    void LeaveMaps()
    {
        blurSetter.PlayBackward();
        if (goMapInfo.ActiveSelf)
            mapInfoTween.PlayBackward();
        else
            BringLobbyBack();
    }

    void SlideLobby(float x)
    {
        lobbyTweenPosition.To = new(x, 0, 0);
        lobbyTweenPosition.PlayForward();
        Hub.LobbyBottomTween.PlayForward();
    }

    void BringLobbyBack()
    {
        lobbyTweenPosition.PlayBackward();
        Hub.LobbyBottomTween.PlayBackward();
    }

    void OnFinishMoveLobby()
    {
        if (showKind != MapSelectKind.SELECTMAP)
            return;
        goMapInfo.SetActive(true);
        mapInfoTween.PlayForward();
    }

    void OnFinishMoveMapSelect()
    {
        if (showKind != MapSelectKind.LOBBY)
            return;
        goMapInfo.SetActive(false);
        BringLobbyBack();
    }

    /// <summary>The cover is closed or open again; the view may have changed meanwhile, and the present one counts.</summary>
    void OnFinishFade()
    {
        if (!m_bIsFadeOut)
        {
            if (showKind == MapSelectKind.LOBBY)
                roadGrp.root.SetActive(false);
            return;
        }
        var isRoad = showKind == MapSelectKind.ROAD;
        Hub.SetSideMneu(isRoad);
        Hub.ShowUpUI(!isRoad);
        Hub.RoadMenuGrp.root.SetActive(isRoad);
        goMapBG.SetActive(!isRoad);
        goMapSign.SetActive(!isRoad);
        roadGrp.mapBg.SetActive(isRoad);
        roadGrp.goStageGrp.SetActive(isRoad);
        if (isRoad)
        {
            ClearFriendsQuest();
            Server.RequestFriendList();
        }
        else if (showKind == MapSelectKind.LOBBY)
            BringLobbyBack();
        StartRoutine(FadeIn());
    }

    IEnumerator FadeOut()
    {
        m_bIsFadeOut = true;
        yield return Wait.EndOfFrame;
        Fade(0.01f, 1);
    }

    IEnumerator FadeIn()
    {
        m_bIsFadeOut = false;
        yield return Wait.EndOfFrame;
        Fade(1, 0);
    }

    void Fade(float from, float to)
    {
        (bgTweenAlpha.From, bgTweenAlpha.To) = (from, to);
        bgTweenAlpha.Restart();
    }
}
