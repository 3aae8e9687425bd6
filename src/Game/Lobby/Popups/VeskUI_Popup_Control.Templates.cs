using System.Collections;
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Popups that are made when they are needed and end when they are closed. There is never a second one of a kind. A new one gets its line at the end.
public sealed partial class VeskUI_Popup_Control
{
    const string Folder = "Assets/AB_Prefab/Popup2/";
    Pause_Panel? pause;
    RankUp_Panel? rankUp;
    GotchaPointPopup? gotchaPoint;
    int mRankCur;
    bool bRankUp;

    /// <summary>Popups that come and go hang beside it.</summary>
    public SceneObject PopupPoint = null!;
    public VFX_Spend? spendBucks, spendCoins;
    public bool IsCheckQuest;

    /// <summary>The next level-up waits until the stage's window is done with; the round clears it.</summary>
    public bool bRankUpBlock;

    /// <summary>0 before a bite, 1 in a fight.</summary>
    public int pause_show_state;

    /// <summary>The pause ends: back to the shore, or with the cast given up.</summary>
    public bool pause_end, pause_end_destory_lure;

    /// <summary>Why the last fight was lost: 1 the fish got too far, 2 the line was too tight, 4 given up.</summary>
    public int m_iPopupState_Battle;

    T Open<T>(string name, SceneObject? parent = null) where T : Component =>
        AssetBundleMgr.LoadABPrefab(Folder, name, parent ?? Hub.UI_Root_prefab_Popup).Get<T>()!;

    /// <summary>Nothing when it is open already.</summary>
    T? OpenOnce<T>(string name) where T : Component => Living<T>.One is null ? Open<T>(name) : null;

    // ---- the paused round

    public void ShowQuestInfoWindow_Pause(int state)
    {
        Objects.Destroy(pause.Alive()?.Object);
        pause_end = pause_end_destory_lure = false;
        pause = Open<Pause_Panel>("Pause");
        SoundManager.Instance?.StopSnd();
    }

    /// <summary>Called in every frame of the pause.</summary>
    public void ShowQuestInfoWindow_Pause_Update()
    {
        pause.Alive()?.ShowMoney();
        if (!pause_end && !pause_end_destory_lure)
            return;
        var isGivenUp = !pause_end;
        pause_end = pause_end_destory_lure = false;
        ClosePause();
        if (isGivenUp)
        {
            m_iPopupState_Battle = 4;
            Server.m_iLogFailCause = 0;
        }
        StateManager.Instance!.ChangeState(isGivenUp ? eState.Failed : eState.Idle);
    }

    public bool CheckBackKeyPause()
    {
        if (pause.Alive() is null)
            return false;
        ClosePause();
        StateManager.Instance?.ChangePrevState();
        return true;
    }

    /// <summary>More power for the fish that is on the hook.</summary>
    public void StartPowerUp()
    {
        Player.TempPowerUpStr = (int)(FishManager.Instance?.fishData?.ccStr ?? 0) + 1;
        CheckBackKeyPause();
        Player.PowerUpDistanceKeepTime = 1;
    }

    void ClosePause()
    {
        Objects.Destroy(pause.Alive()?.Object);
        pause = null;
    }

    // ---- a new level

    /// <summary>Shown as soon as nothing else is open.</summary>
    public void CelebrateRank(int before, int now) => (mRankCur, bRankUp) = (now, true);

    public override void Update()
    {
        if (DailyAlbum.Instance?.CheckShowAlbum() == true || !bRankUp || bRankUpBlock || Hub.m_bBlockCheck || StageInfoPopup.Instance is { IsActive: true })
            return;
        if (!Hub.MayOpenByItself)
            return;
        bRankUp = false;
        ShowQuestRankUP();
    }

    public void ShowQuestRankUP()
    {
        Objects.Destroy(rankUp.Alive()?.Object);
        rankUp = Open<RankUp_Panel>("RankUp", Hub.UI_Root_prefab_RankUp);
        rankUp.Show(mRankCur);
    }

    public void OnClickQuestRankUp(SceneObject button)
    {
        rankUp!.Collect.TakesInput = false;
        Hub.VFX_GetReward_Energy.ShowEffect(button.Position with { Z = 0 });
        StartRoutine(Get_RankUp_Exp());
    }

    IEnumerator Get_RankUp_Exp()
    {
        yield return Wait.EndOfFrame;
        Objects.Destroy(rankUp.Alive()?.Object);
        rankUp = null;
        Server.Energy_Sync();
        Player.rankMan.NextRankUp();
    }

    // ---- small ones

    public void ShowGotchaPointPopup()
    {
        Objects.Destroy(gotchaPoint.Alive()?.Object);
        gotchaPoint = Open<GotchaPointPopup>("GotchaPoint");
    }

    /// <summary>Offers a guest to sign in.</summary>
    public void ShowAccountMgrPopup() => OpenOnce<AccountMgr>("Popup_Account");

    public void ShowGooglePlayPopUp() => OpenOnce<GamesPopup>("Popup_googlePlay");

    public void ShowCouponPopup() => OpenOnce<CouponPopup>("Coupon");
    public void ShowPresent_030(IEnumerable<Result_4004.Result_4004_Data> presents) => OpenOnce<Present_Panel>("Present")?.Show(presents);
    public void OpenMembershipPopup() => OpenOnce<MembershipPopup>("Membership")?.ChangePopupAfterBuy();
    public void ShowItemPurchasePopup(PlayItem item) => OpenOnce<ItemPurchasePopup>("Item_Purchase")?.ShowPopup(item);
    public void OpenSellAquaPopup(int price, int price_gem) => OpenOnce<SellAquaFishPopup>("SelAqualFish")?.OpenPopup(price, price_gem);
    public void ShowComingSoonPopup() => OpenOnce<ComingSoonPopup>("ComingSoon");

    public void OpenTimeAttackPopup() => OpenOnce<TimeAttackPopup>("TimeAttackPopup")?.Load();

    public void ShowSetting()
    {
        Objects.Destroy(Living<Setting_Phone_Panel>.One?.Object);
        Open<Setting_Phone_Panel>("Setting_Phone_New");
    }

    /// <summary>The last thing that the back key can mean.</summary>
    public bool ShowExitPopup()
    {
        ShowGeneralPopup(PopupType.YesNo, MessageBook.ExitQuestion);
        return true;
    }
}
