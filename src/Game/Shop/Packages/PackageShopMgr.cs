/*
 * Runs the package shop: it asks the server for a list, fetches missing pictures and fills the
 * page. Tabs, outside buttons and refreshes all go through OpenPackageShop, whose reply is handled
 * by the OnResultPackageList routine. That routine either shows the level package in its own
 * window or stores the list and lets ShowItems draw it. isAsking covers the whole way from request
 * to display, so one request runs at a time. Update counts down to the reset time and asks again
 * once it has passed.
 */
using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The shop of packages: gear, items, and small ones for beginners. What is in them comes from the server, pictures too.</summary>
public sealed partial class PackageShopMgr : Component, IBackKey
{
    const int GearPack = 2, ItemPack = 3, WowPack = 5;
    const float CellPitch = 268;

    /// <summary>
    /// In the order of the tabs in Build, since a tab's index is turned into a type and back
    /// through this array. The level package has no tab and isn't listed.
    /// </summary>
    static readonly int[] Types = [ItemPack, GearPack, WowPack];

    /// <summary>
    /// Pictures by address, kept between openings so that each is downloaded once.
    /// </summary>
    readonly Dictionary<string, byte[]> packagePics = [];
    SceneObject page = null!;
    PageTabs tabs = null!;
    ScrollView list = null!;
    Label labRemainTime = null!;
    Result_8008.Result_8008_Data packages = new();
    bool isAsking;

    public static PackageShopMgr? Instance => Living<PackageShopMgr>.One;
    public bool IsActive => page.ActiveSelf;

    public static void Build(SceneObject parent)
    {
        var shop = new SceneObject("PackageShopMgr", parent).Add<PackageShopMgr>();
        shop.page = Ui.Page("PackageShop_Popup", static texts => texts.GetSpecialStore(0), "Close_btn", shop.OnClickClose);
        shop.page.SetParent(shop.Object);
        shop.tabs = shop.page.Tabs(shop.OnClickTab,
            ("197_package1_btn", "ico_sp1", static texts => texts.GetItemPacks()),
            ("197_package2_btn", "ico_sp0", static texts => texts.GetGearPacks()),
            ("197_package3_btn", "ico_sp2", static texts => texts.GetSpecialStore(13)));
        shop.list = shop.page.Scroll("List", (0, -70), 612, 764);
        shop.page.SetActive(false);
    }

    public static void OnClickPackageBtn(SceneObject button) => Instance!.OpenPackageShop(ItemPack);
    public void OpenPackageShopByRaod() => OpenPackageShop(GearPack);

    /// <summary>What was bought is no longer for sale, or there is less of it.</summary>
    public void ReFreshByBuy()
    {
        // The level package comes first, because its window may lie over an open shop page.
        if (lvPack.Alive() is not null)
            OpenPackageShop(LevelPack);
        else if (IsActive)
            OpenPackageShop(Types[tabs.Selected]);
    }

    public bool CheckBackKey() => page.Close();

    /// <summary>A new list comes by itself, once nobody is in the middle of something.</summary>
    public override void Update()
    {
        // The label doesn't exist until ShowItems has run for the first time.
        if (!IsActive || isAsking || labRemainTime.Alive() is null)
            return;
        labRemainTime.Text = Hub.m_SourceTextData.Pair(Texts.GetStringByKey("RemainTime"), GlobalData.GetRemainTime(packages.resetTime, false));
        if (ServerClock.UtcNowMilliseconds >= packages.resetTime && IsPossRefresh())
            ReFreshByBuy();
    }

    /// <summary>
    /// A refresh waits while a payment is being checked, a general popup is up or received gear is
    /// being shown.
    /// </summary>
    static bool IsPossRefresh() => !Hub.bPayCkech && !Popups.IsGeneralPopupShown && Living<GetItemUI>.One is null;

    void OnClickClose(SceneObject button) => page.SetActive(false);
    void OnClickTab(SceneObject go) => OpenPackageShop(Types[Array.FindIndex(tabs.Tabs, tab => tab.Object == go)]);

    public void OpenPackageShop(int type)
    {
        if (isAsking)
            return;
        isAsking = true;
        // On success isAsking stays set, because the routine still has pictures to fetch and
        // clears it itself. On failure it is cleared here, and a popup appears only if there is a
        // reply.
        Server.Ask(this, 8008, new Json_8008 { type = type }, reply => StartRoutine(OnResultPackageList(reply.Read<Result_8008>().data, type)), reply =>
        {
            isAsking = false;
            if (reply is not null)
                Popups.ShowFailed();
        });
    }

    /// <summary>The pictures first, then everything at once.</summary>
    IEnumerator OnResultPackageList(Result_8008.Result_8008_Data found, int type)
    {
        // The filter is evaluated as the loop goes on, so two packages with the same picture cause
        // one download.
        foreach (var package in found.package_list.Where(package => !packagePics.ContainsKey(package.pURL)))
        {
            var request = Platform.Web.Get(package.pURL);
            yield return Wait.For(request);
            if (request.Error is not null)
            {
                // One missing picture stops the whole opening. Those already fetched stay, so the
                // next attempt asks for the rest.
                isAsking = false;
                Popups.ShowFailed();
                yield break;
            }
            packagePics[package.pURL] = request.Bytes;
        }
        // What the player has bought comes in a separate list; a package missing from it counts as
        // not bought.
        foreach (var package in found.package_list)
            package.buyCount = found.buyList.Find(bought => bought.pIndex == package.pIndex)?.buyCount ?? 0;
        isAsking = false;
        if (type == LevelPack)
        {
            ShowLvPack(found.package_list.FirstOrDefault(), found.pItemList);
            yield break;
        }
        // The list and the selected tab have to be set before Fill, because ShowItems reads both.
        packages = found;
        tabs.Selected = Array.IndexOf(Types, type);
        page.SetActive(true);
        list.Fill(ShowItems);
    }

    void ShowItems(SceneObject content)
    {
        labRemainTime = content.Label("labRemainTime", "", (0, -14), TextStyles.Soft, 560, 24);
        content.Label("labInfo", Texts.GetSpecialStore(Types[tabs.Selected] == GearPack ? 11 : 10), (0, -40), TextStyles.Soft, 560);
        content.PracticeNote(-66);
        for (var i = 0; i < packages.package_list.Count; i++)
        {
            var package = packages.package_list[i];
            var contents = packages.pItemList.Where(item => item.pIndex == package.pIndex);
            // Cards are 254 high and 268 apart, so the first sits at -216, the second at -484,
            // with 14 between them.
            PackageShopItem.Build(content, package, contents, packagePics[package.pURL], (0, -216 - i * CellPitch));
        }
        // With two packages the notes start at -132 - 536 = -668, just below the second card,
        // whose lower edge is at -611.
        if (Types[tabs.Selected] == WowPack)
            Explain(content, -132 - packages.package_list.Count * CellPitch);
    }

    /// <summary>What the fight items do: beginners meet them here first.</summary>
    static void Explain(SceneObject content, float top)
    {
        foreach (var item in PlayItem.All.Where(static item => !item.CanBeSwitchedOn))
        {
            var card = content.Sprite($"About_{item.Id}", "notice/sun", (0, top), 588, 84).Object;
            card.Icon("Icon", $"icon_{item.Id}", (-248, 0), 56);
            card.Label("Name", item.Name, (-206, 22), TextStyles.Head with { Size = 20 }, 480, align: TextAlign.Left);
            card.Label("Info", item.Info, (-206, -14), TextStyles.Body with { Size = 16 }, 480, 46, TextAlign.Left);
            // The height of 84 and a gap of 10.
            top -= 94;
        }
    }
}
