using System.Collections;
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Where the answer to the general popup goes: to who asked with a callback, or else to what MessageBook says.
public sealed partial class VeskUI_Popup_Control
{
    const float PaidTime = 0.5f, GotTime = 1.5f;

    /// <summary>The player went to the store because there was too little.</summary>
    public bool bLack_Bucks, bLack_Coins;

    /// <summary>Which answer about the line or the lure was given last. Nothing in play asks for it.</summary>
    public int m_iPopupState;

    /// <summary>The guide's step of selling fish; 2 once the player goes back for it.</summary>
    public int bGuideQuest_SellFish_Step;

    /// <summary>Where the last answer was pressed; effects start there.</summary>
    public Vector3 PopupOkPos;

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
        var message = MessageBook.Find(m_iGeneral_kind);
        if (onPopupResturn is { } asker)
        {
            HideGeneralPopup();
            asker(yes);
        }
        else if (yes)
        {
            CloseAfterYes();
            accepted?.Invoke();
            message.Yes?.Invoke();
        }
        else
        {
            HideGeneralPopup();
            message.No?.Invoke();
        }
    }

    /// <summary>Money flies before the window goes, and the new totals show when it has arrived.</summary>
    void CloseAfterYes()
    {
        if (flight == MoneyFlight.None)
        {
            ChangeTempPlayerCoinsBucks();
            HideGeneralPopup();
            return;
        }
        Popup_General_Panel.OK.TakesInput = false;
        Popup_General_Panel.OK.IsDisabled = true;
        StartRoutine(CloseWhenFlown(m_iGeneral_kind, Fly(flight)));
    }

    /// <summary>How long it takes.</summary>
    float Fly(MoneyFlight money)
    {
        if (money is MoneyFlight.CoinsPaid or MoneyFlight.BucksPaid)
        {
            (money == MoneyFlight.BucksPaid ? spendBucks : spendCoins)?.ShowSpendEneryg(PopupOkPos);
            return PaidTime;
        }
        var effect = money switch
        {
            MoneyFlight.CoinsGot => Hub.VFX_GetReward_Coin,
            MoneyFlight.BucksGot => Hub.VFX_GetReward_Bucks,
            _ => Hub.VFX_GetReward_Energy,
        };
        effect.ShowEffect(PopupOkPos);
        return GotTime;
    }

    /// <summary>Another message may have come in the meantime; it stays.</summary>
    IEnumerator CloseWhenFlown(int message, float time)
    {
        yield return Wait.Seconds(time);
        ChangeTempPlayerCoinsBucks();
        if (m_iGeneral_kind == message)
            HideGeneralPopup();
        MessageBook.Find(message).Paid?.Invoke();
    }

    /// <summary>The totals on the screen catch up with what the server has said.</summary>
    public void ChangeTempPlayerCoinsBucks() => Player.ShowPendingMoney();

    void TakeMailReward(int kind, int count)
    {
        Player.SetPendingMoney(Player.coins, Player.bucks);
        // the reward may be counted already, in totals that came while the message was open; the server's next ones are right
        if (kind >= PrizeIds.Coins)
            After(GotTime, Server.Energy_Sync);
        switch (kind)
        {
            case PrizeIds.Membership: Server.SetSyncMembership(); break;
            case PrizeIds.Coins: Player.tempCoins += count; break;
            case PrizeIds.Bucks: Player.tempBucks += count; break;
            default: Player.Credit(kind, count); break;
        }
    }
}
