using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The door to the gear screen, for all who open, close or refresh it.</summary>
public sealed class ShopInvenMgr : Component, IBackKey
{
    const int RodTab = 0, ByLobbyButton = 100;
    const int LastLureForCoins = 336;

    /// <summary>The title makes it, so that it opens at once later.</summary>
    public ShopInven? shopInven;

    /// <summary>What comes back of a price when gear is sold.</summary>
    public float sellEquipmentRatio;

    public static ShopInvenMgr? Instance => Living<ShopInvenMgr>.One;
    public bool IsActive => shopInven.Alive() is { Object.ActiveInHierarchy: true };

    static VeskUI_Control Hub => VeskUI_Control.instance;

    public static bool IsBucksBuyLure(int lureID) => lureID > LastLureForCoins;

    public static void ShowMyInven(int kind) => Instance!.Open(kind == ByLobbyButton ? RodTab : kind);

    /// <summary>Does nothing while something is being worked on or answered.</summary>
    public void CloseAll()
    {
        if (!IsActive || shopInven!.IsWorking || Hub.facebook_json.NetworkLocked || shopInven.CloseSellPopup())
            return;
        shopInven.CloseShopInven();
        Hub.CloseShopInven();
    }

    public bool CheckBackKey()
    {
        if (!IsActive)
            return false;
        CloseAll();
        return true;
    }

    /// <summary>After a purchase, a repair or an upgrade.</summary>
    public void ShowChange()
    {
        if (IsActive)
            shopInven!.ReflashItemInfo();
        Hub.ChangeBattleScene_ItemSkin();
    }

    /// <summary>The server says first how much it pays for gear.</summary>
    void Open(int tab) => Hub.facebook_json.Ask(this, 5021, null, reply =>
    {
        sellEquipmentRatio = reply.Data.Int("ratio") * 0.01f;
        shopInven!.Open(tab);
    });
}
