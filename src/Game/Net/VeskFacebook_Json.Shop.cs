using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Prices, and what the stores sell beside gear.
public sealed partial class VeskFacebook_Json
{
    public const int PowerUp = 1000914;

    int priceVersion = -99;

    /// <summary>The price table.</summary>
    public Result_4008? result_Json_4008 { get; private set; }

    /// <summary>The price table has arrived.</summary>
    public bool get4008Complete { get; private set; }

    /// <param name="m_type">0 coins, 1 energy, 2 an item.</param>
    public void Equip_Buy_Coin_Enegry_Item(int m_type, int shopIndex, int m_bCount) =>
        SetJsonData(5006, new Json_5006 { type = m_type, shopindex = shopIndex, bcount = m_bCount, today = nowDateToInt() }, true);

    public void Equip_Buy_PlayItem(int shopIndex) => SetJsonData(5008, new Json_5008 { shopindex = shopIndex, today = nowDateToInt() }, true);

    /// <summary>The money for bucks or a membership has been paid.</summary>
    public void SendBuyCompleteCashItem(Json_8001 purchase) => SetJsonData(8001, purchase, false);

    /// <summary>The money for a package has been paid.</summary>
    public void SendBuyCompleteSpecialPackage(Json_8004 purchase) => SetJsonData(8004, purchase, false);

    void ApplyPriceVersion(Reply reply)
    {
        var version = reply.Data.Int("ver");
        if (version == priceVersion)
            return;
        priceVersion = version;
        SetJsonData(4008, new Json_4008 { today = nowDateToInt() }, false);
    }

    void ApplyPrices(Reply reply)
    {
        var prices = reply.Read<Result_4008>();
        if (prices.storeData.Count == 0)
            return;
        result_Json_4008 = prices;
        SetGearPrices(prices);
        SetPlayerPrices(prices);
        SetRechargePrices(prices);
        get4008Complete = true;
        DailyAlbum.Instance?.CheckDailyAlbum(-2, 0);
    }

    static void SetGearPrices(Result_4008 prices)
    {
        var inventory = Player.inventory;
        foreach (var rod in inventory.rodList)
            (rod.sales, rod.bucks, rod.rangeIndex) = Price(rod.id);
        foreach (var line in inventory.lineList)
            (line.sales, line.bucks, line.rangeIndex) = Price(line.id);
        foreach (var lure in inventory.lureList)
            (lure.sales, lure.bucks, lure.rangeIndex) = Price(lure.id);
        for (var i = 0; i < Inventory.GetReelListCount(); i++)
            if (inventory.GetReelDataFromIndex(i) is { } reel)
                (reel.sales, reel.bucks, _) = Price(999600 + reel.id);

        (int Sales, int Price, int Place) Price(int id) => prices.GetStoreInfo_Sales_Price(id) is [var sales, var price, var place] ? (sales, price, place) : default;
    }

    static void SetPlayerPrices(Result_4008 prices)
    {
        for (var i = 0; i < Player.instantFishTankUp.Length; i++)
            Take(1002000 + i, ref Player.instantFishTankUp[i]);
        Take(1003000, ref Player.QuickItemPrice417);
        Take(1003001, ref Player.QuickItemPrice418);

        void Take(int index, ref int price)
        {
            if (prices.GetStoreInfo_Sales_Price(index) is [_, > 0 and var found, _])
                price = found;
        }
    }

    static void SetRechargePrices(Result_4008 prices)
    {
        const int Coins = 1, Items = 2, Energy = 3;
        for (var i = 0; i < 6; i++)
        {
            Show(Coins, i, 1000600 + i);
            Show(Energy, i, 1000610 + i);
            Show(Items, i, 1000700 + i);
        }
        for (var i = 0; i < 12; i++)
            Show(Items, 6 + i, 1000707 + i);

        void Show(int kind, int row, int index)
        {
            var price = prices.GetStoreInfo_Sales_Price(index);
            Hub.SetRecharge_Bucks(kind, row, price[0], price[1]);
            if (kind == Items)
                Hub.SetRecharge_Item_OrderIndex(row, price[2]);
        }
    }

    void ApplyItemPurchase(Reply reply)
    {
        var sent = reply.Sent<Json_5006>();
        if (sent.type == 2)
            Popups.SetBuyKind(1);
        else
            Popups.m_iBuyGet_effect_kind = sent.type + 1;
        Popup(40);
        SetPendingMoney(reply.Data.Int("SC"), reply.Data.Int("bucks"));
        Player.energy = reply.Data.Int("energy");
        Player.SetEnergyAlarm();
        SetItems(reply);
        if (sent.type == 2)
            UseBoughtItem(sent.shopindex);
    }

    /// <summary>The counts of all items, from 408 up.</summary>
    static void SetItems(Reply reply)
    {
        var id = 408;
        foreach (var count in reply.Data.List("itemAmounts"))
            Player.SetItem(id++, count.GetInt32());
    }

    /// <summary>An item bought in the middle of fishing is switched on at once.</summary>
    static void UseBoughtItem(int shopIndex)
    {
        if (GameMain.Instance?.CurrentScene == GameMain.SceneNum.MapSelect)
        {
            if (PrepareWindow != null)
                Hub.SetItemSlotCount();
            return;
        }
        if (GameMain.Instance?.CurrentScene != GameMain.SceneNum.Battle)
            return;
        if (BuyItemWindow.Instance is { IsActive: true })
            Hub.SetItemSlotCount();
        var (slot, icon) = shopIndex switch { 1000700 => (0, 2), 1000701 => (1, 0), 1000702 => (2, 1), _ => (-1, -1) };
        switch (slot)
        {
            case 0: Player.UseReelItem = true; break;
            case 1: Player.UsePeromon = true; break;
            case 2: Player.UseLuckyItem = true; break;
            default: return;
        }
        Player.ChangeUseItemState(GlobalData.userIndexID, slot, true);
        Hub.SetBuffIcon(icon, true);
    }

    void ApplyPowerPurchase(Reply reply)
    {
        if (reply.IsOk)
        {
            SetPendingMoney(reply.Data.Int("SC"), reply.Data.Int("bucks"));
            Player.TempUpgrade = reply.Data.Int("tempUpgrade");
            if (reply.Sent<Json_5008>().shopindex != PowerUp)
                return;
            Popups.SetBuyKind(1);
            Popup(90);
        }
        else if (reply.Code == 0)
            Popup(32);
    }
}
