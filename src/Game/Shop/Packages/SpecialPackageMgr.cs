using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Offers a package now and then, and hands out what packages hold, one thing after the other.</summary>
public sealed class SpecialPackageMgr : Component, IBackKey
{
    const string HiddenKey = "SPView";
    const int OfferPercent = 10, MegaPrice = 110000;

    readonly Queue<Action> handOut = [];
    Result_8003.Result_8003_Data offer = null!;
    SpecialPackageItem? view;
    bool isLoading;

    /// <summary>The offer has been thought of since the lobby opened; it is over; it would be the first since the start.</summary>
    public bool bIsCheck, bIsEndView, bFirstView = true;

    /// <summary>A bought package is being handed out.</summary>
    public bool rewardAfterBuy { get; private set; }

    public static SpecialPackageMgr? Instance => Living<SpecialPackageMgr>.One;

    static Player Player => Player.Instance;

    /// <summary>The player had enough of it today.</summary>
    static bool IsNoMoreToday => Platform.EncryptedPreferences.GetInt(HiddenKey) == VeskFacebook_Json.nowDateToInt();
    IAPManager.PID_KIND Product => offer.price == MegaPrice ? IAPManager.PID_KIND.PID_megapack : IAPManager.PID_KIND.PID_specialpack;

    public void InitCheck() => bIsCheck = bIsEndView = IsNoMoreToday;

    /// <summary>Screens where money is on the player's mind offer something now and then.</summary>
    public void ShowSpecialPack()
    {
        InitCheck();
        if (!bIsCheck && ExtRandom.Percent() < OfferPercent)
            CheckSpecialPackageList();
    }

    public void CheckSpecialPackageList()
    {
        (bFirstView, bIsCheck) = (false, true);
        if (IsNoMoreToday)
            bIsEndView = true;
        else
            Server.Send(new(8003) { Locks = true, Waits = true, OnNoReply = EndOffer, Apply = OnCheckList });
    }

    public bool CheckBackKey()
    {
        if (view.Alive() is null)
            return isLoading;
        EndOffer();
        return true;
    }

    public void OnClickClose(SceneObject button) => EndOffer();

    public void OnClickNoMoreToday(SceneObject button)
    {
        Platform.EncryptedPreferences.SetInt(HiddenKey, VeskFacebook_Json.nowDateToInt());
        Platform.EncryptedPreferences.Save();
        EndOffer();
    }

    public void OnClickBuy(SceneObject button) => Hub.BuyPackageShop(offer.pIndex, offer.price, Product);

    /// <summary>The server's answer to a paid package.</summary>
    public void PurchasePackageComplete(Reply reply)
    {
        EndOffer();
        if (!reply.IsOk)
        {
            Popups.ShowFailed();
            return;
        }
        Fill(reply.Read<Result_8004>().data);
        if (handOut.Count == 0)
            Popups.ShowGeneralPopup(PopupType.OK, MessageBook.PackageCame);
        else
            Popups.ShowPopupWithReturn(PopupType.OK, MessageBook.Bought, _ => GetPackageItem());
    }

    /// <summary>The next thing; each waits until the one before has been looked at.</summary>
    public void GetPackageItem()
    {
        rewardAfterBuy = handOut.TryDequeue(out var show);
        if (rewardAfterBuy)
        {
            show!();
            return;
        }
        PackageShopMgr.Instance!.ReFreshByBuy();
        RechargePurchase.Instance!.ShowChange();
    }

    /// <summary>What goes to the mailbox isn't named in the answer.</summary>
    void Fill(Result_8004.Result_8004_Inner bought)
    {
        Money(bought.add_bucks, PrizeIds.Bucks, () => Player.tempBucks = bought.bucks);
        Money(bought.add_coin, PrizeIds.Coins, () => Player.tempCoins = bought.coin);
        Money(bought.add_energy, PrizeIds.Energy, () => Player.energy = bought.energy);
        Gear(bought.rodID, bought.rodIndex, bought.rodCount);
        Gear(bought.lineID, bought.lineIndex, bought.lineCount);
        Gear(bought.lureID, bought.lureIndex, bought.lureCount);

        void Money(int amount, int prize, Action apply)
        {
            if (amount > 0)
                handOut.Enqueue(() =>
                {
                    apply();
                    Popups.ShowRewardPopup(prize, amount);
                });
        }

        void Gear(int id, long row, int count)
        {
            if (id > 0)
                handOut.Enqueue(() => GetItemUI.GetItem(id, row, count, GetPackageItem));
        }
    }

    void OnCheckList(Reply reply)
    {
        // the lobby and a shop may ask at the same moment; nobody could close the first of two posters
        if (isLoading || view.Alive() is not null)
            return;
        if (!reply.IsOk)
        {
            EndOffer();
            return;
        }
        offer = reply.Read<Result_8003>().data;
        StartRoutine(ShowBuyWindow());
    }

    IEnumerator ShowBuyWindow()
    {
        isLoading = true;
        var request = Platform.Web.Get(offer.URL);
        yield return Wait.For(request);
        isLoading = false;
        // a late one doesn't cover a fight, follow to the water or lie under a lesson
        if (Hub.bLoadingFadeOn || TutorialMgr.IsPlayingTutorial || StateManager.Instance is { gameState: eState.Cast or eState.Lure or eState.Battle, IsPaused: false })
        {
            EndOffer();
            yield break;
        }
        if (request.Error is null)
        {
            view = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/prefabs/", "special_package_item", Hub.UI_Root_prefab_Popup).Get<SpecialPackageItem>()!;
            if (view.InitItem(request.Bytes, Texts.GetGearPacks(), [.. offer.pList.Select(static thing => (thing.pID, thing.pCount))], IAPManager.GetPrice(Product)))
                yield break;
        }
        Log.Info("the offer has no picture");
        EndOffer();
    }

    void EndOffer()
    {
        Objects.DestroyNow(view.Alive()?.Object);
        view = null;
        bIsEndView = true;
    }
}
