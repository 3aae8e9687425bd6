using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Every way onto the water: mode, price of a cast, and the scene change at the end of the frame.</summary>
public sealed partial class VeskUI_Control
{
    public Class_Prepare_grp Prepare_grp = null!;
    public int m_iGetEnergyTournament;
    public int m_iMyEnergyTournament;

    /// <summary>300 time attack, 200 duel, anything else a normal or tournament trip.</summary>
    public void ShowPrepare(int kind)
    {
        timeAttack_Manager.m_bisTimeAttackBattle = kind == 300;
        rival_Manager.m_bIsRivalBattle = kind == 200;
        if (kind is 200 or 300)
            m_bIsTournament = m_bIsBattleQuest = false;
        switch (kind)
        {
            case 300:
                GetPlayer.SaveUseItem();
                ChangeSelectMapToBattleMap_030();
                break;
            case 200:
                OpenPrepareWindow();
                break;
            default:
                GetPlayer.RestoreUseItem();
                StartTrip();
                break;
        }
    }

    /// <summary>The last look before a duel; for the chosen map when there is none.</summary>
    public void OpenPrepareWindow()
    {
        bGoFishing = false;
        ShowRoot(RootPrepare, true);
        Prepare_grp.EnableGoButtons();
        Prepare_grp.m_PrepareWindow.ShowPrepareWindow();
    }

    public void ChangeSelectMapToBattleMap() => ChangeSelectMapToBattleMap_030();

    public void ChangeSelectMapToBattleMap_030()
    {
        SettingData.Instance.SaveData();
        ChooseEnergyCode();
        if (rival_Manager.m_bIsRivalBattle)
            RivalPopup.Instance?.ClosePopup();
        StartRoutine(Standby_ChangeBattleMap());
    }

    public void ShowOFF_Prepare()
    {
        ShowRoot(RootSelectMap, true);
        ShowRoot(RootPrepare, false);
        KeepShownMap();
        SettingData.Instance.SaveData();
        if (!rival_Manager.m_bIsRivalBattle)
            TutorialMgr.Instance?.CheckSelectMapTutorial();
        else if (rival_Manager.IsFriendBattle)
        {
            // back at once, before anything opens by itself below the list
            Friend_Panel.Instance?.mainWindow.SetActive(true);
            Friend_Panel.OpenFriendPanel();
        }
        else
            RivalPopup.Instance?.popupRoot.SetActive(true);
        rival_Manager.m_bIsRivalBattle = false;
    }

    public void OnClickGoFishing()
    {
        if (!IsMapOpened(selectMapControl.currStage) && !m_bIsTournament)
            return;
        ShowPrepare(-1);
    }

    public void GoRivalBattle()
    {
        selectMapControl.currStage = RoadRules.RivalMap;
        ShowPrepare(200);
    }

    public void GoTimeAttack()
    {
        timeAttack_Manager.InitBattle();
        selectMapControl.currStage = RoadRules.TimeAttackMap;
        ShowPrepare(300);
    }

    /// <summary>The server's answer to a tournament entry. Refused, the go button can be pressed again.</summary>
    public void EnterTournament(int succ, int getEnergy, int myEnergy)
    {
        if (succ == 1)
        {
            m_iGetEnergyTournament = getEnergy;
            m_iMyEnergyTournament = myEnergy;
            ChangeSelectMapToBattleMap_030();
            return;
        }
        bGoFishing = m_bIsTournament = false;
        KeepShownMap();
        Prepare_grp.EnableGoButtons();
        if (succ == Json_7101.Closed)
            popup_control.ShowGeneralPopup(PopupType.OK, 96);
    }

    /// <summary>The contest is over, and with it the trip.</summary>
    public void EndTournamentPopup() => popup_control.ShowPopupWithReturn(PopupType.OK, m_UI_SystemFont.GetLocalString(14), OnClickTournamentPopup);

    public void OnClickTournamentPopup(bool yes)
    {
        if (IsInBattle)
            BattleUI.Instance?.BattleUI_BackBTN();
    }

    public void RivalBattleEnterDone(int errCode)
    {
        Prepare_grp.go_btn_gofishing_rival.TakesInput = true;
        if (errCode == 1)
            return;
        bGoFishing = false;
        switch (errCode)
        {
            case 0: popup_control.ShowFailed(); break;
            case Result_7405.Ended: popup_control.ShowGeneralPopup(PopupType.OK, 10131); break;
            case Result_7405.FoughtAlready: popup_control.ShowGeneralPopup(PopupType.OK, 10132); break;
            case Result_7405.NoEnergy when rival_Manager.IsFriendBattle: popup_control.ShowGeneralPopup(PopupType.OK, m_UI_SystemFont.GetLocalString(41)); break;
            case Result_7405.NoEnergy: popup_control.ShowGeneralPopup(PopupType.YesNo, MessageBook.EnergyShort); break;
        }
    }

    /// <summary>From a quest straight to its map, also from one map to another.</summary>
    public void GoStageMap(int questID, int mapID)
    {
        if (!mainQuest_Mamanger.IsMapOpen(mapID - RoadRules.FirstMap))
            return;
        mainQuest_Mamanger.StartQuest(questID);
        selectMapControl.currStage = mapID;
        m_bIsTournament = false;
        m_bIsBattleQuest = m_bBlockCheck = true;
        if (!IsInBattle)
        {
            SelectMapPanel.Instance?.GoQuestMap(questID, mapID);
            return;
        }
        ChooseEnergyCode();
        GetGameMain.IsChagneBattleMap = true;
        GetGameMain.ChangeScene(GameMain.SceneNum.Battle);
    }

    public bool IsMapOpened(int mapID) => CheckOpenMap(mapID - RoadRules.FirstMap);
    public bool CheckOpenTournamentMap(int mapID, int mode = 0) => IsMapOpened(mapID);

    public bool CheckOpenMap(int map, int mode = 0) =>
        map >= 0 && (mainQuest_Mamanger.IsMapOpen(map) || map < GetPlayer.mMapOpen.Length && GetPlayer.mMapOpen[map] != 0);

    /// <summary>The highest open map, 0 when there is none.</summary>
    public int lastOpenMap()
    {
        for (var map = GetPlayer.mMapOpen.Length - 1; map >= 0; map--)
            if (CheckOpenMap(map))
                return RoadRules.FirstMap + map;
        return 0;
    }

    /// <summary>What a cast costs is a matter of the mode, and of day or night.</summary>
    public int EnergyCode => !IsNormalBattle ? 4 : m_bIsTournament ? 3 : selectMapControl.currStage % 2 == 1 ? 1 : 2;

    /// <summary>The trip doesn't begin: what the lobby shows is the chosen map again.</summary>
    void KeepShownMap()
    {
        if (SelectMapPanel.Instance is { } lobby)
            selectMapControl.currStage = lobby.m_iCurrnetMapIndex;
    }

    void ChooseEnergyCode()
    {
        NoUIBattle = !IsNormalBattle;
        selectMapControl.energyCode = EnergyCode;
    }

    IEnumerator Standby_ChangeBattleMap()
    {
        // what has waited behind the closed window would come along to the water
        bGoFishing = true;
        yield return Wait.EndOfFrame;
        ShowRoot(RootPrepare, false);
        if (rival_Manager.m_bIsRivalBattle)
            SelectMapPanel.Instance?.SetRivalBg();
        else if (timeAttack_Manager.m_bisTimeAttackBattle)
            SelectMapPanel.Instance?.SetTimeAttackBg();
        GetGameMain.SelectMap = selectMapControl.currStage;
        GetGameMain.IsChagneBattleMap = false;
        GetGameMain.ChangeScene(GameMain.SceneNum.Battle);
        bGoFishing = false;
    }
}
