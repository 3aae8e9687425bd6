using Ostrelle.Engine;

namespace Ostrelle.Game;

// The older way to settle bucks with the server: for what was earned outside the game, and for a purchase that was prepared. Both
// take turns with one sender, beside all other requests.
public sealed partial class VeskUI_Popup_Control
{
    const int Retries = 3;
    const int ServerGone = 23;

    readonly BucksSender sender = new();
    BucksRequest? purchase;
    int m_iBase_syncState, m_ibucks_syncState;
    bool bBaseBucksSync, bBucksSync;
    int RetryCount;

    /// <summary>Bucks were earned outside the game. The server has them already and answers with its new total.</summary>
    public void BaseBucksSync(int bucks)
    {
        if (bBaseBucksSync)
            return;
        sender.Request = new(BucksRequest.Sync, sCoin: bucks);
        (bBaseBucksSync, m_iBase_syncState) = (true, 0);
    }

    public void SetBucksSync_TempValue(int kind, int sIndex, int sCoin, int upgradeID, int upgradeLV, int repairID, int repairDur) =>
        purchase = new(kind, sIndex, sCoin, upgradeID, upgradeLV, repairID, repairDur);

    /// <summary>Sends the prepared purchase.</summary>
    public void SetBucksSync()
    {
        if (purchase is null)
            return;
        sender.Request = purchase;
        (bBucksSync, m_ibucks_syncState) = (true, 0);
    }

    void StepBucksSync()
    {
        if (bBucksSync && IsSent(ref m_ibucks_syncState))
            SetReceiveBucksData();
        if (bBaseBucksSync && IsSent(ref m_iBase_syncState))
            EndBaseSync();
    }

    /// <summary>Who comes while the sender is busy takes that request's answer as its own.</summary>
    bool IsSent(ref int state)
    {
        switch (state)
        {
            case 0:
                if (!sender.IsBusy)
                    StartRoutine(sender.SendJsonWait());
                state = 1;
                return false;
            case 1:
                state = sender.IsBusy ? 1 : 2;
                return false;
            default:
                state = 0;
                return true;
        }
    }

    void SetReceiveBucksData()
    {
        var bought = purchase!;
        StopBucksSync();
        switch (sender.Ret)
        {
            case BucksSender.Failed:
                ShowGeneralPopup(PopupType.OK, Failed);
                SendErrMsg();
                break;
            case BucksSender.Done:
                SetReturnOK(bought);
                break;
            case BucksSender.TooPoor:
                ShowGeneralPopup(PopupType.YesNo, BucksShort);
                break;
            case BucksSender.Gone:
                ShowGeneralPopup(PopupType.OK, ServerGone);
                break;
        }
    }

    /// <summary>The answer holds only bucks, so all else is asked for before the player reads that it is done.</summary>
    void SetReturnOK(BucksRequest bought)
    {
        if (Array.Find(PlayItem.All, item => item.StoreIndex == bought.sIndex) is { } item)
            Player.SetItem(item.Id, item.Count + bought.Count);
        if (FindGear(bought.upgradeID) is { } improved)
            SetPlusGotchaPointByUpgrade(improved.UpgradePoints);
        Hub.facebook_json.AskForAll(() =>
        {
            (Player.tempCoins, Player.tempBucks) = (Player.coins, Player.bucks);
            var message = bought.m_Jsonkind switch { BucksRequest.Upgrade => Upgraded, BucksRequest.Repair => Repaired, _ => Bought };
            if (message == Bought)
                SetBuyKind(1);
            else
                SetPopupComplete(PaidWithBucks);
            ShowGeneralPopup(PopupType.OK, message);
        });
    }

    /// <summary>What failed is tried again, without the amount: the server knows it.</summary>
    void EndBaseSync()
    {
        bBaseBucksSync = false;
        if (sender.Ret != BucksSender.Failed)
            RetryCount = 0;
        else if (RetryCount++ < Retries)
            BaseBucksSync(0);
        else
        {
            RetryCount = 0;
            SendErrMsg();
        }
    }

    /// <summary>A new message takes the place of a purchase that still waits.</summary>
    void StopBucksSync()
    {
        bBucksSync = false;
        purchase = null;
    }

    static void SendErrMsg() => Log.Error("the server doesn't tell how many bucks there are");
}
