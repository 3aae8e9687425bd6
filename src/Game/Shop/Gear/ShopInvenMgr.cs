using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The door to the gear screen, for all who open, close or refresh it.</summary>
public sealed partial class ShopInvenMgr : Component, IBackKey
{
    const int RodTab = 0, ByLobbyButton = 100;

    /// <summary>Made behind the title, so that it opens at once later.</summary>
    public ShopInven? shopInven;

    /// <summary>The one that is open.</summary>
    GearScreen? screen;

    /// <summary>What comes back of a price when gear is sold.</summary>
    public float sellEquipmentRatio;

    public static ShopInvenMgr? Instance => Living<ShopInvenMgr>.One;
    public bool IsActive => screen.Alive() is { Object.ActiveInHierarchy: true };

    public static bool IsBucksBuyRod(int rodID) => GearRules.IsForBucks(rodID);
    public static bool IsBucksBuyLine(int lineID) => GearRules.IsForBucks(lineID);
    public static bool IsBucksBuyLure(int lureID) => GearRules.IsForBucks(lureID);

    public IEnumerator LoadShopInven(Action<float> showProgress)
    {
        var loading = AssetBundleMgr.LoadResourceAsync("Assets/AB_Prefab/prefabs/ShopItem/", "Shop_Inven_new", Object);
        while (!loading.IsDone)
        {
            showProgress(loading.Progress);
            yield return Wait.EndOfFrame;
        }
        shopInven = loading.Asset?.Get<ShopInven>();
    }

    public static void ShowMyInven(int kind) => Instance!.Open(static () => Instance.shopInven!, kind == ByLobbyButton ? RodTab : kind);

    /// <summary>Does nothing while something is being worked on or answered.</summary>
    public void CloseAll()
    {
        if (!IsActive || Server.NetworkLocked || !screen!.IsPossClose())
            return;
        screen.CloseShopInven();
        Hub.CloseShopInven();
    }

    public bool CheckBackKey()
    {
        if (!IsActive)
            return false;
        CloseAll();
        return true;
    }

    /// <summary>After a purchase, a repair or an upgrade, and when the store or the draw closes, which may have brought gear.</summary>
    public void ShowChange()
    {
        if (IsActive)
            screen!.ReflashItemInfo();
        Hub.ChangeBattleScene_ItemSkin();
    }

    /// <summary>The server says first how much it pays for gear.</summary>
    void Open(Func<GearScreen> find, int tab) => Server.Ask(this, 5021, null, reply =>
    {
        sellEquipmentRatio = reply.Data.Int("ratio") * 0.01f;
        var next = find();
        if (IsActive && screen != next)
            screen!.CloseShopInven();
        screen = next;
        screen.Open(tab);
    });
}
