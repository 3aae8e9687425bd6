using System.Collections;
using Ostrelle.Engine;

namespace Ostrelle.Game;

// The older way to settle bucks with the server, beside all other requests: for what was earned outside the game, and for a
// purchase that was prepared.
public sealed partial class VeskUI_Popup_Control
{
    const int Retries = 3;

    bool bBaseBucksSync;
    BucksRequest? purchase;

    /// <summary>Bucks were earned outside the game. The server has them already and answers with its new total.</summary>
    public void BaseBucksSync(int bucks)
    {
        if (bBaseBucksSync)
            return;
        bBaseBucksSync = true;
        StartRoutine(SyncEarned(bucks));
    }

    public void SetBucksSync_TempValue(int kind, int sIndex, int sCoin, int upgradeID, int upgradeLV, int repairID, int repairDur) =>
        purchase = new(kind, sIndex, sCoin, upgradeID, upgradeLV, repairID, repairDur);

    /// <summary>Sends the prepared purchase.</summary>
    public void SetBucksSync()
    {
        if (purchase is not null)
            StartRoutine(SyncPurchase(purchase));
    }

    /// <summary>What failed is tried again, without the amount: the server knows it.</summary>
    IEnumerator SyncEarned(int bucks)
    {
        BucksCall call;
        var RetryCount = 0;
        do
        {
            call = new(new(BucksRequest.Sync, sCoin: RetryCount == 0 ? bucks : 0));
            yield return call.SendJsonWait();
        }
        while (call.Ret == BucksCall.Failed && RetryCount++ < Retries);
        bBaseBucksSync = false;
        if (call.Ret == BucksCall.Failed)
            SendErrMsg();
    }

    IEnumerator SyncPurchase(BucksRequest bought)
    {
        var call = new BucksCall(bought);
        yield return call.SendJsonWait();
        // another purchase has been prepared in the meantime
        if (!ReferenceEquals(purchase, bought))
            yield break;
        purchase = null;
        SetReceiveBucksData(call.Ret, bought);
    }

    void SetReceiveBucksData(int code, BucksRequest bought)
    {
        switch (code)
        {
            case BucksCall.Failed:
                ShowFailed();
                SendErrMsg();
                break;
            case BucksCall.Done:
                SetReturnOK(bought);
                break;
            case BucksCall.TooPoor:
                SetReturnLack();
                break;
            case BucksCall.Gone:
                ShowGeneralPopup(PopupType.OK, MessageBook.ServerGone);
                break;
        }
    }

    void SetReturnLack() => ShowGeneralPopup(PopupType.YesNo, MessageBook.BucksShort);

    /// <summary>The answer holds only bucks, so all else is asked for before the player reads that it is done.</summary>
    void SetReturnOK(BucksRequest bought)
    {
        if (Array.Find(PlayItem.All, item => item.ShopIndex == bought.sIndex) is { } item)
            Player.SetItem(item.Id, item.Count + bought.Count);
        var improved = Player.inventory.GetRodOrLine(bought.upgradeID);
        var (gain, points) = (improved?.NextLevel ?? [], improved?.UpgradePoints ?? 0);
        Server.AskForAll(() =>
        {
            (Player.tempCoins, Player.tempBucks) = (Player.coins, Player.bucks);
            if (bought.m_Jsonkind == BucksRequest.Upgrade)
                ShowUpgraded(gain, points);
            else
                ShowGeneralPopup(PopupType.OK, bought.m_Jsonkind == BucksRequest.Repair ? MessageBook.Repaired : MessageBook.Bought, MoneyFlight.BucksPaid);
        });
    }

    static void SendErrMsg() => Log.Error("the server doesn't tell how many bucks there are");
}
