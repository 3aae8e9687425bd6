/*
 * Turns presses into calls by the name of the pressed object. OnClickBTN looks the name up in a
 * table built on first use, whose actions lead to shops, albums, maps, contests and the ways out.
 * UnlessRecharging and StartOnce wrap an action in a condition that is checked at each press. What
 * a trip becomes depends on m_bIsTournament, which GoToOpenMap clears and StartTrip reads.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The buttons of the lobby and of the shared menus, by the names that their layouts give them.</summary>
public sealed partial class VeskUI_Control
{
    /// <summary>
    /// Filled on first use, as the actions call members of this object and a field initializer
    /// could not refer to them.
    /// </summary>
    Dictionary<string, Action<SceneObject>>? buttons;

    /// <summary>
    /// The keys must match the objects' names letter by letter, also in case. A name entered twice
    /// raises no error: the later entry replaces the earlier one.
    /// </summary>
    Dictionary<string, Action<SceneObject>> Buttons => buttons ??= new()
    {
        // shops
        ["185_0_Bucks_deActive"] = _ => ShowRecharge(10),
        ["185_1_Coins_deActive"] = _ => ShowRecharge(11),
        ["185_2_Consumables_deActive"] = _ => ShowRecharge(12),
        ["166_Plus_btn_4"] = _ => ShowRecharge(12),
        ["166_Plus_btn_5"] = _ => ShowRecharge(12),
        ["166_Plus_btn_6"] = _ => ShowRecharge(12),
        ["185_3_FreeBucks_deActive"] = _ => ShowRecharge(13),
        ["185_2_0_Energy_deActive"] = _ => ShowRecharge(14),
        ["2_FishingStore_btn"] = _ => ShowRechargeBucks(),
        ["3_Upgrade_btn_prepare"] = _ => ShowRechargeBucks(),
        ["166_Plus_btn_2"] = _ => ShowRechargeBucks(),
        ["166_Plus_btn_bucks"] = _ => ShowRechargeBucks(),
        ["166_Plus_btn_1"] = _ => ShowRechargeCoin(),
        ["166_Plus_btn_coin"] = _ => ShowRechargeCoin(),
        ["166_Plus_btn_3"] = _ => ShowRechargeEnergy(),
        ["166_Plus_btn_ticket"] = _ => ShowRechargeEnergy(),
        ["160_Shop_btn"] = _ => ShowRechargeGear(),
        ["181_xBtn"] = _ => ShopInvenMgr.Instance?.CloseAll(),
        ["181_xBtn_Recharge"] = _ => RechargeClose(),
        ["4_GiftBox"] = _ => PackageShopMgr.Instance?.OpenPackageShopByRaod(),
        ["160_Inven_btn"] = UnlessRecharging(OpenInventory),
        ["160_Gacha_btn"] = _ => GotchaUI.OpenGotchaUI(),

        // collections
        ["162_Aqua_btn"] = UnlessRecharging(() => AquariumUI.OpenAquarium()),
        ["197_album_btn"] = UnlessRecharging(OpenFishAlbum),
        ["210_FishBook_btn"] = UnlessRecharging(OpenFishAlbum),
        ["2_back_btn_fishalbum"] = _ => CheckBackKeyFishAlbum(),
        ["2_left_btn"] = _ => TurnFishAlbum(-1),
        ["2_right_btn"] = _ => TurnFishAlbum(1),
        ["2_left10_btn"] = _ => TurnFishAlbum(-10),
        ["2_right10_btn"] = _ => TurnFishAlbum(10),
        ["164_DailyAlbum_btn"] = _ => OpenDailyAlbum(),

        // maps, the road, trips
        ["10_arrow_L"] = _ => selectMapControl.PrevStage(),
        ["10_arrow_R"] = _ => selectMapControl.NextStage(),
        ["5_1_GO_btn"] = _ => GoToOpenMap(),
        ["5_Close_Road_btn"] = _ => SelectMapPanel.Instance?.CloseRoadUI(),
        ["5_Continue_Road_btn"] = _ => SelectMapPanel.Instance?.SetRoadCurrentStage(),
        ["20_xBtn_Prepare"] = _ => CheckBackKeyPrepare(),
        ["2_xBtn_Prepare"] = _ => CheckBackKeyPrepare(),
        ["8_GoCoins_btn"] = StartOnce(StartTrip),
        ["8_GoCoins_btn_rival"] = StartOnce(() => rival_Manager.StartRivalBattle()),

        // contests, missions, events
        ["164_time_attack_btn"] = _ => popup_control.OpenTimeAttackPopup(),
        ["169_Tournament_btn"] = UnlessRecharging(OpenTournaments),
        ["164_Ranking_btn"] = _ => OpenRanking(),
        ["164_Chams_btn"] = _ => ChampionShipPopup.OpenChampionShip(),
        ["164_Mission_btn"] = _ => mDailyMissionEvent.ShowDailyMission(),
        ["10_xBtn_DailyMission"] = _ => mDailyMissionEvent.CheckBackKey(),
        ["2_xBtn_DailyBonus"] = _ => DestoryDailyBonusEvent(),
        ["164_MarbleEvent_btn"] = _ => EventManager.Instance?.ClickMarbleEvent(),
        ["164_RouletteEvent_btn"] = _ => EventManager.Instance?.ClickRouletteEvent(),
        ["164_EventGoldFish_btn"] = _ => EventManager.Instance?.ClickGoldFishEvent(),
        ["164_BingoEvent_btn"] = _ => EventManager.Instance?.ClickBingoEvent(),

        // people
        ["167_Info_btn_3"] = _ => ShowFriendPointPopup(),
        ["2_xBtn_PlayerInfo"] = _ => ClosePlayerInfo(),

        // leaving and pausing
        ["164_Back_btn"] = _ => GoBack(),
        ["164_Back_home_btn"] = _ => GoBack(),
        ["164_RivalBattle_Back_btn"] = _ => AskToStopDuel(),
        ["165_Pause_btn"] = _ => PauseByButton(),
    };

    public void OnClickBTN(SceneObject go)
    {
        // Before loading has ended a press is dropped, not kept for later; a name without an entry
        // does nothing.
        if (GetGameMain.LoadingEnd && Buttons.TryGetValue(go.Name, out var act))
            act(go);
    }

    public void Achivement_btn() => SocialMgr.Instance?.ShowAchivement();
    public void Leaderboard_btn() => SocialMgr.Instance?.ShowLeaderboard();
    public void OnClickCloseTournament() => ShowOFF_Prepare();

    public void OnClick_FreeBucks(SceneObject go)
    {
        // Hidden before the ad is asked for, so the same button can't be pressed twice for it.
        go.SetActive(false);
        AdManager.Instance?.ShowAd(0);
    }

    static Action<SceneObject> UnlessRecharging(Action act) => _ =>
    {
        // The pattern also holds when Instance is null, so without a recharge screen the action
        // runs.
        if (RechargePurchase.Instance is not { IsActive: true })
            act();
    };

    /// <summary>The pressed button stays deaf until the trip has begun or was refused.</summary>
    Action<SceneObject> StartOnce(Action start) => button =>
    {
        // Both start buttons share this flag, so once a trip is starting, the one for rivals does
        // nothing either.
        if (bGoFishing)
            return;
        // Button and flag are set before start, so that a refusal within start can undo them.
        // Nothing here gives them back, so a new way to refuse has to reset both.
        button.Get<Widget>()!.TakesInput = false;
        bGoFishing = true;
        start();
    };

    void OpenInventory()
    {
        // The preparation is put away only in the lobby; the player's info goes in either case,
        // before the inventory opens.
        if (IsInLobby)
            ShowRoot(RootPrepare, false);
        ShowRoot(RootPlayerInfo, false);
        DestoryPlayerInfo();
        ShopInvenMgr.ShowMyInven(100);
    }

    void OpenDailyAlbum()
    {
        // A player whose last quest equals the limit already gets the album; below it, the stage
        // number takes the place of # in the text.
        if (mainQuest_Mamanger.lastQuestID < RoadRules.OpensDailyCard)
            popup_control.ShowGeneralPopup(PopupType.OK, m_UI_SystemFont.GetLocalString(22).Replace("#", $"{RoadRules.StageOf(RoadRules.OpensDailyCard)}"));
        else
            DailyAlbum.Instance?.CheckDailyAlbum(-1, 0);
    }

    void OpenTournaments() => mTournamentDataMgr.RequestTournamentList(true);

    void OpenRanking()
    {
        // CurrentTournament is used without a null check, so a true answer has to mean that there
        // is one.
        if (mTournamentDataMgr.CheckCurrentTournamentTime())
            facebook_json.ReqTournamentRaking(mTournamentDataMgr.CurrentTournament!.tMap, 0);
        else
            ChampionShipPopup.OpenChampionShip();
    }

    void GoToOpenMap()
    {
        if (!IsMapOpened(selectMapControl.currStage))
            return;
        // Without this, a tournament prepared before would still be marked, and StartTrip would
        // enter it instead of the chosen map.
        m_bIsTournament = false;
        ShowPrepare(-1);
    }

    void StartTrip()
    {
        if (m_bIsTournament)
            facebook_json.ReqEnterTournament(mTournamentDataMgr.CurrentTournament!.tMap);
        else
            ChangeSelectMapToBattleMap_030();
    }

    void GoBack()
    {
        // In a battle its own screen decides what going back means, elsewhere the map's does; if
        // that screen doesn't exist, nothing happens.
        if (IsInBattle)
            BattleUI.Instance?.BattleUI_BackBTN();
        else
            Living<SelectMapUI>.One?.SelectMapUI_BackBTN();
    }

    void AskToStopDuel()
    {
        if (IsInBattle)
            RunOverlay.Current?.StopBattlePopup();
    }

    void PauseByButton()
    {
        // During the tutorial this button does nothing, even in a battle.
        if (IsInBattle && !TutorialMgr.IsPlayingTutorial)
            BattleUI.Instance?.BattleUI_PauseBTN();
    }
}
