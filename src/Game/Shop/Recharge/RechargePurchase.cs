/*
 * Runs the store: fetches the server's offers, shows them by tab and sells what is priced in
 * bucks. OpenRecharge on a closed store goes through GetShopList, which hands the tab on to
 * RefreshGearShop; on an open one it only changes the tab. The version and event flag of the last
 * list go with each request and order, so the server can answer that the list is the same or too
 * old. Purchases for money are paid elsewhere and end in PurchaseCashItemComplete.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The store: bucks for money, coins and energy for bucks, gear for shells.</summary>
public sealed partial class RechargePurchase : Component, IBackKey, IDayWindow
{
    /// <summary>
    /// These numbers belong to the callers and differ from the server's: bucks are 10 here and 1 in
    /// the rows. Pages translates between them.
    /// </summary>
    public const int BucksTab = 10, CoinsTab = 11, EnergyTab = 14, MembershipTab = 15, GearTab = 16;

    /// <summary>The server's rows, by their tabs there.</summary>
    const int BucksRows = 1, CoinRows = 2, EnergyRows = 3, MembershipRows = 10;

    /// <summary>What the tabs are called from outside, and in the server's rows; 0 where the server has none.</summary>
    static readonly (int Tab, int Rows)[] Pages = [(BucksTab, BucksRows), (CoinsTab, CoinRows), (EnergyTab, EnergyRows), (GearTab, 0)];

    public SceneObject Recharge_Panel = null!;
    public PageTabs Tabs = null!;
    public ScrollView List = null!;

    /// <summary>
    /// Empty until the first full reply, then sorted by orderNum. Memberships are in here too,
    /// though they have no tab of their own.
    /// </summary>
    List<BucksShopData> rows = [];
    int storeVer, eventFlag;
    /// <summary>
    /// Both are 0 before the first reply, and 0 &gt;= 0 makes an energy row count as sold out until
    /// then.
    /// </summary>
    int energyBuyCount, energyMaxBuyCount;
    int currentTab = -1;

    public static RechargePurchase? Instance => Living<RechargePurchase>.One;
    public bool IsActive => Recharge_Panel.ActiveSelf;

    /// <summary>The server sells only so much energy a day.</summary>
    public bool IsSoldOut(BucksShopData row) => row.tabID == EnergyRows && energyBuyCount >= energyMaxBuyCount;

    static Player Player => Player.Instance;

    public void OpenRecharge(int openTab)
    {
        if (IsActive)
            ChangeTab(openTab);
        else
            GetShopList(openTab);
    }

    public void CloseRecharge() => Recharge_Panel.SetActive(false);

    public void ChangeTab(int tabID)
    {
        // Memberships have no page in Pages, so the popup opens and the selected tab stays as it
        // was.
        if (tabID == MembershipTab)
        {
            Popups.OpenMembershipPopup();
            return;
        }
        // An unknown number gives -1, which becomes 0, the bucks tab. currentTab is then read back
        // from Pages, so it holds a tab that exists.
        Tabs.Selected = Math.Max(Array.FindIndex(Pages, page => page.Tab == tabID), 0);
        currentTab = Pages[Tabs.Selected].Tab;
        ShowRows();
        if (currentTab == GearTab)
            TutorialMgr.Instance?.StartTutorial(LessonRules.GearShop);
    }

    public void OnClickTab(SceneObject go) => ChangeTab(Pages[Array.FindIndex(Tabs.Tabs, tab => tab.Object == go)].Tab);
    public void OnClickClose(SceneObject go) => Hub.RechargeClose();

    public bool CheckBackKey()
    {
        if (!IsActive)
            return false;
        Hub.RechargeClose();
        return true;
    }

    /// <summary>30 or 7 days; none before the list has been seen.</summary>
    public BucksShopData? GetMembershipData(IAPManager.PID_KIND product) => Find(MembershipRows, product);
    public BucksShopData? GetBucksData(IAPManager.PID_KIND product) => Find(BucksRows, product);

    /// <summary>
    /// The server counts products from 1 and PID_KIND from 0, so kind 0 is found as productID 1.
    /// Gives null when no row matches.
    /// </summary>
    BucksShopData? Find(int tab, IAPManager.PID_KIND product) => rows.Find(row => row.tabID == tab && row.productID == (int)product + 1);

    /// <summary>Asks for the list, then for the gear of the day, and shows the tab.</summary>
    void GetShopList(int tab) => Server.Ask(this, 6015, new Json_6015 { storeVer = storeVer, eventFlag = eventFlag }, reply =>
    {
        SetShopList(reply);
        RefreshGearShop(tab);
    }, reply =>
    {
        // An unchanged list arrives on the failure path. The rows and version at hand stay valid,
        // and only the energy counts are taken over. Without a reply nothing is shown.
        if (reply is { Code: Json_6015.SameList })
        {
            SetEnergyCount(reply.Read<Result_6015>().data);
            RefreshGearShop(tab);
        }
        else if (reply is not null)
            Popups.ShowFailed();
    });

    void SetShopList(Reply reply)
    {
        var list = reply.Read<Result_6015>().data;
        (storeVer, eventFlag) = (list.storeVer, list.eventFlag);
        SetEnergyCount(list);
        rows = [.. list.bucksStoreList.OrderBy(row => row.orderNum)];
    }

    void SetEnergyCount(Result_6015.Result_6015_Inner list) => (energyBuyCount, energyMaxBuyCount) = (list.energyBuyCount, list.energyBuyCountMax);

    /// <summary>A new day has other offers, and energy again.</summary>
    public void BeginDay()
    {
        // A closed store can wait, since its next opening asks for the list anyway.
        if (IsActive)
            GetShopList(currentTab);
    }

    void Show(int tab)
    {
        // The panel and the special pack come up only on the way from closed to open. For the
        // membership tab the page stays hidden and only the popup opens.
        if (tab != MembershipTab && !IsActive)
        {
            Recharge_Panel.SetActive(true);
            SpecialPackageMgr.Instance!.ShowSpecialPack();
        }
        ChangeTab(tab);
    }

    public void PurchaseItemByBucks(BucksShopData row) => Popups.ShowBucksSyncPopup(PackRules.PriceOf(row), () => Order(row));

    void Order(BucksShopData row) => Server.Ask(this, 6017,
        new Json_6017 { storeVer = storeVer, eventFlag = eventFlag, productID = row.productID, tabID = row.tabID },
        reply => PurchaseComplete(reply, row),
        reply =>
        {
            if (reply is not null)
                Popups.ShowFailed();
            // The list is fetched again under the same tab, so the next order carries the version
            // the server expects.
            if (reply is { Code: Json_6017.OldList })
                GetShopList(currentTab);
        });

    void PurchaseComplete(Reply reply, BucksShopData row)
    {
        // The count has to be set before IsSoldOut reads it. When the last energy of the day is
        // bought, say 5 of 5, the rows are drawn again.
        energyBuyCount = reply.Data.Int("energyBuyCount");
        if (IsSoldOut(row))
            ShowRows();
        Player.SetPendingMoney(reply.Data.Int("myCoin"), reply.Data.Int("myBucks"));
        Player.energy = reply.Data.Int("myEnergy");
        Popups.ShowGeneralPopup(PopupType.OK, MessageBook.Bought, row.tabID switch
        {
            CoinRows => MoneyFlight.CoinsGot,
            EnergyRows => MoneyFlight.EnergyGot,
            _ => MoneyFlight.None,
        });
    }

    /// <summary>Bucks or a membership have been paid with money.</summary>
    public void PurchaseCashItemComplete(Reply reply, int tabID)
    {
        // A refused report ends here, before the player's data is touched.
        if (!reply.IsOk)
        {
            Popups.ShowFailed();
            return;
        }
        var bought = reply.Read<Result_8001>().data;
        Hub.MemberShipGrp.SetVip(bought.isMember == 1, bought.memberEndTime, bought.memberFreeEndTime);
        Player.VipRemainDays = bought.remainDay;
        Player.VipEnergy = ClubRules.EnergyADay(bought.vipMax);
        if (tabID == MembershipRows)
        {
            Player.bucks = bought.bucks;
            MembershipPopup.Instance?.ChangePopupAfterBuy();
            // the first delivery lies in the mailbox
            Server.CheckMessageCount();
        }
        else
        {
            // Coins are passed on unchanged because only bucks were bought. ChargeCount is raised
            // to at least 1: 0 becomes 1 and 3 stays 3.
            Player.SetPendingMoney(Player.coins, bought.bucks);
            Player.ChargeCount = Math.Max(Player.ChargeCount, 1);
        }
        Popups.ShowGeneralPopup(PopupType.OK, MessageBook.Bought, tabID == MembershipRows ? MoneyFlight.None : MoneyFlight.BucksGot);
        ShowChange();
    }

    /// <summary>After a purchase, also of a package that was offered over the store.</summary>
    public void ShowChange()
    {
        if (IsActive)
            ShowRows();
    }
}
