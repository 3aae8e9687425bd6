using System.Collections;
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Where the answer to the general popup goes. The order is fixed: who asked with a callback, messages that take both answers,
// then what a yes does, and how the window closes.
public sealed partial class VeskUI_Popup_Control
{
    const int Repaired = 12, Failed = 32, Bought = 40, GearBought = 10106, MailReward = 88, NewDailyCard = 10122, PowerBought = 90;

    // what the OK of a purchase result shows; -1 for nothing
    public int m_iEuqip_buy_kind = -1, m_iEquip_buy_type;
    public int m_iBuyGet_effect_kind = -1;
    public bool isBuyBucks, isBuyConis;

    /// <summary>How the piece of work was paid that the open result tells of: 1 and 3 coins, 2 and 4 bucks, 0 for none.</summary>
    public int m_iPopupComplete;

    /// <summary>The player went to the store because there was too little.</summary>
    public bool bLack_Bucks, bLack_Coins;

    /// <summary>A step for the fishing round: 3 to look for lures and so on.</summary>
    public int m_iPopupState;

    /// <summary>The guide's step of selling fish; 2 once the player goes back for it.</summary>
    public int bGuideQuest_SellFish_Step;

    /// <summary>Where the last answer was pressed; effects start there.</summary>
    public Vector3 PopupOkPos;

    /// <summary>What a mail brought, by <see cref="PrizeIds"/>.</summary>
    public int m_iInbox_Mail_RewardItemType = -1, m_iInbox_Mail_RewardItmeCount;

    Dictionary<int, Action<bool>>? bothAnswers;
    Dictionary<int, Action>? yesAnswers;

    Dictionary<int, Action<bool>> BothAnswers => bothAnswers ??= new()
    {
        [10129] = yes => FishTankToAquaPanel.Instance?.OnClickPoup(yes),
        [10130] = yes => FishTankToAquaPanel.Instance?.OnClickPoup(yes),
        [SpendBucks] = AnswerSpending,
        [SpendOther] = AnswerSpending,
        [10137] = _ => PackageShopMgr.Instance?.ReFreshByBuy(),
    };

    Dictionary<int, Action> YesAnswers => yesAnswers ??= new()
    {
        [4] = () => { Hub.ShowRechargeBucks(); bLack_Bucks = true; },
        [27] = () => { Hub.ShowRechargeCoin(); bLack_Coins = true; },
        [71] = Hub.ShowRechargeEnergy,
        [9] = ShowWornGear,
        [28] = ShowWornGear,
        [18] = () => m_iPopupState = 2,
        [75] = () => m_iPopupState = 3,
        [38] = LookForLures,
        [77] = () => m_iPopupState = 5,
        [78] = () => m_iPopupState = 6,
        [23] = GameLoop.Quit,
        [31] = GameLoop.Quit,
        [81] = GameLoop.Quit,
        [85] = GameLoop.Quit,
        [25] = GlobalData.GoUpdate,
        [Bought] = BackToGear,
        [GearBought] = BackToGear,
        [46] = () => ShopInvenMgr.Instance?.CloseAll(),
        [69] = () => pause_end_destory_lure = true,
        [92] = GoSellFish,
    };

    public void OnClick_GeneralPopup(SceneObject button)
    {
        PopupOkPos = button.Position with { Z = 0 };
        SetPopup_KeyPressEvent(button.Name);
    }

    /// <summary>An answer by the name of its button.</summary>
    public void SetPopup_KeyPressEvent(string name)
    {
        var yes = name.Contains("_positive_btn", StringComparison.Ordinal);
        mPopupManager.TakeAnswer(yes);
        if (yes)
            Popup_General_Panel.Yes.TakesInput = false;
        if (onPopupResturn is { } asker)
        {
            HideGeneralPopup();
            asker(yes);
        }
        else if (BothAnswers.TryGetValue(m_iGeneral_kind, out var answer))
        {
            HideGeneralPopup();
            answer(yes);
        }
        else if (yes)
            AnswerYes();
        else
            AnswerNo();
    }

    void AnswerYes()
    {
        var message = m_iGeneral_kind;
        if (YesAnswers.TryGetValue(message, out var act))
            act();
        if (message != m_iGeneral_kind)
            return;
        CloseAfterYes(message);
    }

    void AnswerNo()
    {
        m_iPopupComplete = 0;
        HideGeneralPopup();
        if (m_iGeneral_kind is 25 or 85)
            GameLoop.Quit();
    }

    /// <summary>Money flies before the window goes, and the new totals show when it has arrived.</summary>
    void CloseAfterYes(int message)
    {
        var paidWith = m_iPopupComplete;
        if (message is Repaired or Upgraded or Failed)
            m_iPopupComplete = 0;
        switch (message)
        {
            case Repaired when paidWith > 0:
                SpendAndClose(paidWith % 2 == 0);
                break;
            case Bought or GearBought when m_iEuqip_buy_kind >= 0:
                SpendAndClose(m_iEquip_buy_type == 1);
                break;
            case Bought or GearBought when m_iBuyGet_effect_kind >= 0:
                CollectAndClose(m_iBuyGet_effect_kind switch { 0 => Hub.VFX_GetReward_Bucks, 1 => Hub.VFX_GetReward_Coin, _ => Hub.VFX_GetReward_Energy });
                m_iBuyGet_effect_kind = -1;
                break;
            case 3 or 7 or PowerBought or 91 or Bought or GearBought when isBuyBucks || isBuyConis:
                SpendAndClose(isBuyBucks);
                isBuyBucks = isBuyConis = false;
                break;
            case 10100:
                SpendAndClose(true);
                break;
            case MailReward:
                TakeMailReward(m_iInbox_Mail_RewardItemType, m_iInbox_Mail_RewardItmeCount);
                break;
            case Membership:
                Hub.facebook_json.SetSyncMembership();
                HideGeneralPopup();
                break;
            case NewDailyCard:
                HideGeneralPopup();
                DailyAlbum.Instance?.RenewBucks();
                break;
            default:
                ChangeTempPlayerCoinsBucks();
                HideGeneralPopup();
                break;
        }
    }

    public void SetBuyKind(int kind)
    {
        isBuyBucks |= kind == 1;
        isBuyConis |= kind == 0;
    }

    /// <summary>The next purchase result shows what it cost: bucks (1) or coins (0).</summary>
    public void SetEquipBuyType(int kind, int buyType) => (m_iEuqip_buy_kind, m_iEquip_buy_type) = (kind, buyType);
    public void SetBuyGetEffectKind(int kind) => m_iBuyGet_effect_kind = kind;
    public void SetPopupComplete(int num) => m_iPopupComplete = num;

    /// <summary>A mail's reward is the player's once its message is answered.</summary>
    public void ShowGeneralPopup_Mail(int message, PopupType type, int rewardKind, int rewardCount)
    {
        (m_iInbox_Mail_RewardItemType, m_iInbox_Mail_RewardItmeCount) = (rewardKind, rewardCount);
        ShowGeneralPopup(type, rewardKind == PrizeIds.Membership ? Membership : message);
        if (rewardKind > 0)
            Popup_General_Panel.ShowPrizes((rewardKind, rewardCount));
    }

    /// <summary>The totals on the screen catch up with what the server has said.</summary>
    public void ChangeTempPlayerCoinsBucks() => Player.ShowPendingMoney();

    void TakeMailReward(int kind, int count)
    {
        m_iInbox_Mail_RewardItemType = -1;
        Player.SetPendingMoney(Player.coins, Player.bucks);
        // the reward may be counted already, in totals that came while the message was open; the server's next ones are right
        if (kind >= PrizeIds.Coins)
            Hub.facebook_json.Energy_Sync();
        switch (kind)
        {
            case PrizeIds.Membership: Hub.facebook_json.SetSyncMembership(); break;
            case PrizeIds.Coins:
                Player.tempCoins += count;
                CollectAndClose(Hub.VFX_GetReward_Coin);
                return;
            case PrizeIds.Bucks:
                Player.tempBucks += count;
                CollectAndClose(Hub.VFX_GetReward_Bucks);
                return;
            case PrizeIds.Energy:
                Player.energy += count;
                CollectAndClose(Hub.VFX_GetReward_Energy);
                return;
            case >= 0: Player.Credit(kind, count); break;
        }
        HideGeneralPopup();
    }

    void SpendAndClose(bool bucks)
    {
        Popup_General_Panel.OK.TakesInput = false;
        Popup_General_Panel.OK.IsDisabled = true;
        (bucks ? spendBucks : spendCoins)?.ShowSpendEneryg(PopupOkPos);
        StartRoutine(VFX_BtnEquipBuy_OK(m_iGeneral_kind));
    }

    void CollectAndClose(VFX_GetReward? effect)
    {
        Popup_General_Panel.OK.TakesInput = false;
        Popup_General_Panel.OK.IsDisabled = true;
        effect?.ShowEffect(PopupOkPos);
        StartRoutine(VFX_BtnEquipBuy_OK_GetReward(m_iGeneral_kind));
    }

    IEnumerator VFX_BtnEquipBuy_OK_GetReward(int message)
    {
        yield return Wait.Seconds(1.5f);
        CloseIfStill(message);
    }

    IEnumerator VFX_BtnEquipBuy_OK(int message)
    {
        yield return Wait.Seconds(0.5f);
        CloseIfStill(message);
        m_iEuqip_buy_kind = -1;
        switch (message)
        {
            case 3:
                pause_end = true;
                break;
            case 7 or 91:
                Hub.bResultEnd = true;
                break;
            case 10100:
                m_iPopupState = 6;
                break;
            case PowerBought:
                StartPowerUp();
                break;
        }
    }

    /// <summary>Another message may have come in the meantime; it stays.</summary>
    void CloseIfStill(int message)
    {
        ChangeTempPlayerCoinsBucks();
        if (m_iGeneral_kind == message)
            HideGeneralPopup();
    }

    void AnswerSpending(bool yes)
    {
        switch (m_iAfterReallyPopup)
        {
            case 0: TimeAttackPopup.Instance?.AfterReallyPopup(yes); break;
            case 1: RivalBattleUI.Instance?.OnCliclRetryYes(yes); break;
            case 2: GotchaUI.Instance?.AfterReallyPopup(yes); break;
            case 3: AquariumUI.Instance?.AfterReallyPopup(yes); break;
        }
    }

    static void ShowWornGear()
    {
        if (Player.GetEquippedRodData() is { curDuration: <= 0 })
            ShopInvenMgr.ShowMyInven(0);
        else if (Player.GetEquippedLineData() is { curDuration: <= 0 })
            ShopInvenMgr.ShowMyInven(1);
    }

    void LookForLures()
    {
        m_iPopupState = 4;
        if (StateManager.Instance is { gameState: eState.Idle })
            ShopInvenMgr.ShowMyInven(2);
    }

    void BackToGear()
    {
        if ((bLack_Bucks || bLack_Coins) && RechargePurchase.Instance is { IsActive: true } && ShopInvenMgr.Instance is { IsActive: true })
            Hub.RechargeClose();
    }

    void GoSellFish()
    {
        if (!Hub.IsInBattle)
            return;
        bGuideQuest_SellFish_Step = 2;
        Hub.GetGameMain.ChangeScene(GameMain.SceneNum.MapSelect);
    }
}
