using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Questions before something is paid. Balances are only looked at here; the server's answer brings the new totals.
public sealed partial class VeskUI_Popup_Control
{
    /// <summary>Where there is too little, the player is offered a way to the store.</summary>
    public bool CanPayBucks(int price) => Player.Change_Bucks(-price) || SendToStore(MessageBook.BucksShort);
    public bool CanPayCoins(int price) => Player.Change_Coins_Check(-price) || SendToStore(MessageBook.CoinsShort);

    /// <summary>"Buy this?", with the price in bucks. It isn't asked who can't pay.</summary>
    public void ShowBucksSyncPopup(int price, Action buy) => ShowBucksSyncPopup(Hub.m_SourceTextData.Get_Purchase(), "icon/shop", price, buy);

    public void ShowBucksSyncPopup(string question, string picture, int price, Action buy)
    {
        if (!CanPayBucks(price))
            return;
        ShowPopupWithReturn(PopupType.YesNo, question, yes =>
        {
            if (yes)
                buy();
        }, picture);
        ShowLine(Popup_General_Panel.labSpendBucksOrCoin, Number(price), "icon/bucks");
    }

    /// <summary>The worn rod and line are mended together once the player agrees.</summary>
    public void ShowRepairPopup(int rodID, int lineID, int costValue)
    {
        Objects.Destroy(Living<RepairPanel>.One?.Object);
        Open<RepairPanel>("Repair_Panel").ShowPopup(rodID, lineID, costValue);
    }

    /// <summary>More power for the rest of this fight.</summary>
    public void OfferPowerUp() => OfferPlayItem(MessageBook.PowerQuestion, Player.TempPowerUp, StoreIndex.PowerUp);

    /// <summary>The next size of the older tank, for as long as the game runs.</summary>
    /// <param name="kind">The message that asks.</param>
    public void SetTemporarilyUpgrade(int kind, int tmpTankUpgradeLv) =>
        OfferPlayItem(kind, Player.instantFishTankUp[tmpTankUpgradeLv], StoreIndex.TankUpgrades + tmpTankUpgradeLv);

    void OfferPlayItem(int message, int price, int shopIndex) => Offer(
        Words(message).Replace("#", Number(price)), MessageBook.Find(message).Picture, price, () => Server.Equip_Buy_PlayItem(shopIndex));

    /// <summary>The text names the price itself. Who can't pay hears of it after the yes.</summary>
    void Offer(string text, string picture, int price, Action buy)
    {
        ShowPopupWithReturn(PopupType.YesNo, text, yes =>
        {
            if (yes && CanPayBucks(price))
                buy();
        }, picture);
    }

    bool SendToStore(int message)
    {
        ShowGeneralPopup(PopupType.YesNo, message);
        return false;
    }
}
