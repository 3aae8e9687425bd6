using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The back key: open screens are asked in a fixed order, and the first that takes the key ends the search.</summary>
public sealed partial class VeskUI_Control
{
    Func<bool>[]? lobbyOrder;
    Func<bool>[]? battleOrder;

    Func<bool>[] LobbyOrder => lobbyOrder ??=
    [
        popup_control.SetPopupKeyEvent,
        firend_Manager.CheckBackKeyFriendshipPoints_Popup,
        Takes<NoticeMgr>,
        Takes<PackageShopMgr>,
        Takes<SpecialPackageMgr>,
        Takes<ChampionShipPopup>,
        Takes<RivalPopup>,
        Takes<BuyItemWindow>,
        Takes<Setting_Phone_Panel>,
        () => ShowHowTo,
        Takes<RechargePurchase>,
        Takes<AquariumUI>,
        Takes<DailyAlbum>,
        Takes<PlyaerInfo_Panel2>,
        Takes<DailyMissionEvent>,
        Takes<DailyBonusEvent>,
        Takes<GetItemUI>,
        Takes<GotchaUI>,
        Takes<ShopInvenMgr>,
        Takes<TournamentMgr>,
        CheckBackKeyFishAlbum,
        CheckBackKeyPrepare,
        firend_Manager.CheckBackKeyInBox,
        firend_Manager.CheckBackKeyFriendshipPoints_Popup,
        firend_Manager.CheckBackKeyFriendPanel,
        Takes<EtcButton2>,
        Takes<SelectMapPanel>,
        popup_control.ShowExitPopup,
    ];

    Func<bool>[] BattleOrder => battleOrder ??=
    [
        IsRewardFlying,
        popup_control.SetPopupKeyEvent,
        Takes<PackageShopMgr>,
        Takes<SpecialPackageMgr>,
        firend_Manager.CheckBackKeyFriendshipPoints_Popup,
        Takes<ChampionShipPopup>,
        Takes<RivalPopup>,
        Takes<BuyItemWindow>,
        Takes<DailyMissionEvent>,
        Takes<DailyBonusEvent>,
        Takes<Setting_Phone_Panel>,
        Takes<RechargePurchase>,
        Takes<GetItemUI>,
        Takes<ShopInvenMgr>,
        Takes<PlyaerInfo_Panel2>,
        Takes<GotchaUI>,
        Takes<AquariumUI>,
        Takes<DailyAlbum>,
        CheckBackKeyFishAlbum,
        Takes<RivalBattleUI>,
        Takes<TimeAttackBattleUI>,
        CheckBackKeyRound,
    ];

    public void CheckAndroidBackKey()
    {
        if (!Input.WasReleased(Key.Escape) || !GetGameMain.LoadingEnd || blockPanel.ActiveSelf)
            return;
        if (Takes<Maintenance>() || Takes<TutorialMgr>() || Takes<RivalManager>())
            return;
        foreach (var takesKey in IsInLobby ? LobbyOrder : BattleOrder)
            if (takesKey())
                return;
    }

    static bool Takes<T>() where T : Component, IBackKey => Living<T>.One is { } screen && screen.CheckBackKey();

    bool CheckBackKeyPrepare()
    {
        if (!IsRootShown(RootPrepare))
            return false;
        ShowOFF_Prepare();
        m_bBlockCheck = false;
        return true;
    }
}
