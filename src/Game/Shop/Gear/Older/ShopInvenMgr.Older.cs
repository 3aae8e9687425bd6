/*
 * Opens the older screens and handles the buying of tackle boxes. The package list comes from the
 * server with storeVer and eventFlag, which go back with the next list request or package
 * purchase. Both ways of buying end in ShowContents, which stores the result and the new balances
 * and starts the walk through the contents. NextGetItemPackage passes itself on as the callback
 * and so moves from one item to the next.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The older screens, each made for one visit, and the tackle boxes that the older shop sells.
public sealed partial class ShopInvenMgr
{
    const int NothingYet = -1;
    const int FirstBoxItem = 500;

    int storeVer, eventFlag;
    /// <summary>
    /// How far the walk through a bought box has come: -1 before the rod, 0 before the line, 1
    /// before the lure, 2 before the closing popup.
    /// </summary>
    int m_iGetPackageItem = NothingYet;
    Result_6018.Result_6018_Inner buyPackageResult = new();

    public List<PackageData> packageList { get; private set; } = [];

    public static void ShowOlderInven(int kind) => Instance!.Open(static () => Load<MyInven>("MyInven"), kind);

    /// <summary>
    /// The list is fetched before the screen opens, because ShopPackage counts and builds its cards
    /// from it.
    /// </summary>
    public static void ShowFishingShop(int kind) => Instance!.GetPackageList(() => Instance.Open(static () => Load<FishingShop>("FishingShop"), kind));

    /// <summary>Who can't pay is sent to the store.</summary>
    public void BuyPackage(int packageIndex)
    {
        var package = packageList[packageIndex];
        if (!Popups.CanPayBucks(package.bucks))
            return;
        // A reply in the failure callback brings up the popup, no reply brings none. With OldList
        // the list is also fetched again, so that the next try carries the current storeVer and
        // eventFlag.
        Server.Ask(this, 6018, new Json_6018 { storeVer = storeVer, eventFlag = eventFlag, packageID = package.packageID }, PackagePurchaseOK, reply =>
        {
            if (reply is not null)
                Popups.ShowFailed();
            if (reply is { Code: Json_6018.OldList })
                GetPackageList();
        });
    }

    /// <summary>The same boxes as the price table has them, from 0 on. Asked before it is bought.</summary>
    public void BuyTackleBox(int place) => GetPackageList(() =>
    {
        // Index and box are fixed here, from the list just fetched. The callback needs the box
        // later, as it takes the lure's id from there and not from the reply.
        var (index, box) = (StoreIndex.TackleBoxes + place, packageList[place]);
        Popups.ShowBucksSyncPopup(Hub.m_SourceTextData.Get_Purchase(), "icon/gear_pack", box.bucks, () => Server.Ask(this, 5005,
            new Json_5005 { shopindex = index, itemID = FirstBoxItem + place, today = VeskFacebook_Json.nowDateToInt() },
            reply => ShowContents(reply.Read<Result_5005>().data, box.lureID)));
    });

    static T Load<T>(string name) where T : GearScreen => AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/prefabs/ShopItem/", name).Get<T>()!;

    /// <summary>
    /// The list is stored before then runs, so the callback already sees the new boxes.
    /// </summary>
    void GetPackageList(Action? then = null) => Server.Ask(this, 6016, new Json_6016 { storeVer = storeVer, eventFlag = eventFlag }, reply =>
    {
        SetPackageList(reply);
        then?.Invoke();
    });

    void SetPackageList(Reply reply)
    {
        var list = reply.Read<Result_6016>().data;
        (packageList, storeVer, eventFlag) = (list.packageStoreList, list.storeVer, list.eventFlag);
    }

    void PackagePurchaseOK(Reply reply) => ShowContents(reply.Read<Result_6018>().data);

    /// <summary>
    /// Brings the other reply into the same shape. The coins are the player's present ones, since
    /// this purchase costs bucks.
    /// </summary>
    void ShowContents(Result_5005.Result_5005_Data got, int lure) => ShowContents(new()
    {
        myBucks = got.bucks, myCoin = Player.Instance.coins, rod_id = got.rodID, rod_index = got.rodIndex, line_id = got.lineID, line_index = got.lineIndex,
        lure_id = lure, lure_index = got.lureIndex, lure_count = got.lureCount,
    });

    void ShowContents(Result_6018.Result_6018_Inner got)
    {
        buyPackageResult = got;
        (Player.Instance.tempCoins, Player.Instance.tempBucks) = (buyPackageResult.myCoin, buyPackageResult.myBucks);
        // The step goes back to the start before the walk begins; otherwise a second box would go
        // straight to the closing popup.
        m_iGetPackageItem = NothingYet;
        NextGetItemPackage();
    }

    /// <summary>What was in the box is looked at one by one; then it is paid for.</summary>
    void NextGetItemPackage()
    {
        var got = buyPackageResult;
        // The switch sees the value from before the increment, so the first call, at -1, shows the
        // rod and leaves 0 for the line.
        switch (m_iGetPackageItem++)
        {
            case NothingYet:
                GetItemUI.GetItem(got.rod_id, got.rod_index, 1, NextGetItemPackage);
                break;
            case 0:
                GetItemUI.GetItem(got.line_id, got.line_index, 1, NextGetItemPackage);
                break;
            case 1:
                GetItemUI.GetItem(got.lure_id, got.lure_index, got.lure_count, NextGetItemPackage);
                break;
            default:
                Popups.ShowGeneralPopup(PopupType.OK, MessageBook.Bought, MoneyFlight.BucksPaid);
                ShowChange();
                break;
        }
    }
}
