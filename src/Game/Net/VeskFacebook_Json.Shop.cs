/*
 * Sends the store's price and purchase requests and writes the answers into the player, Hub and
 * inventory. A version number unlike priceVersion makes ApplyPriceVersion ask for the whole table,
 * which ApplyPrices spreads over gear, tank upgrades and consumables. Purchase replies bring new
 * balances rather than differences, and handlers read the request back with Sent where they need
 * to know what was bought.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Prices, and what the stores sell beside gear.
public sealed partial class VeskFacebook_Json
{
    const int Prices = 0, PriceVersion = 1;

    /// <summary>
    /// Any version but -99 differs from this start value, so the first version reply fetches the
    /// table.
    /// </summary>
    int priceVersion = -99;

    /// <summary>The price table.</summary>
    public Result_4008? result_Json_4008 { get; private set; }

    /// <summary>The price table has arrived.</summary>
    public bool get4008Complete { get; private set; }

    /// <param name="m_type">0 coins, 1 energy, 2 an item.</param>
    public void Equip_Buy_Coin_Enegry_Item(int m_type, int shopIndex, int m_bCount) =>
        SetJsonData(5006, new Json_5006 { type = m_type, shopindex = shopIndex, bcount = m_bCount, today = nowDateToInt() }, true);

    public void Equip_Buy_PlayItem(int shopIndex) => SetJsonData(5008, new Json_5008 { shopindex = shopIndex, today = nowDateToInt() }, true);

    /// <param name="shopIndex">Counted from <see cref="StoreIndex.Maps"/>.</param>
    public void BuyMap(int shopIndex) => SetJsonData(5018, new Json_5018 { mapIndex = shopIndex - StoreIndex.Maps, today = nowDateToInt() }, true);

    /// <summary>The prices themselves, or only whether there are new ones.</summary>
    public void GetShopPriceInfo(int kind)
    {
        if (kind == Prices)
            SetJsonData(4008, new Json_4008 { today = nowDateToInt() }, false);
        else
            SetJsonData(4009, false);
    }

    void ApplyPriceVersion(Reply reply)
    {
        var version = reply.Data.Int("ver");
        if (version == priceVersion)
            return;
        priceVersion = version;
        GetShopPriceInfo(Prices);
    }

    void ApplyPrices(Reply reply)
    {
        var prices = reply.Read<Result_4008>();
        // An empty table is dropped, so the prices already held stay and get4008Complete does not
        // change.
        if (prices.storeData.Count == 0)
            return;
        result_Json_4008 = prices;
        SetGearPrices(prices);
        SetPlayerPrices(prices);
        // Raised after the prices are in place, so code that sees it true finds them filled in.
        get4008Complete = true;
        Hub.ReportUnreportedPurchase();
        DailyAlbum.Instance?.CheckDailyAlbum(-2, 0);
    }

    /// <summary>
    /// An id whose lookup does not give exactly three values gets 0 for sales, price and place.
    /// Reels take the first two and leave the place out.
    /// </summary>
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
                (reel.sales, reel.bucks, _) = Price(reel.id);

        (int Sales, int Price, int Place) Price(int id) => prices.GetStoreInfo_Sales_Price(id) is [var sales, var price, var place] ? (sales, price, place) : default;
    }

    static void SetPlayerPrices(Result_4008 prices)
    {
        for (var i = 0; i < Player.instantFishTankUp.Length; i++)
            Take(StoreIndex.TankUpgrades + i, ref Player.instantFishTankUp[i]);
        for (var i = 0; i < Hub.Consumables_bucks.Length; i++)
            Take(StoreIndex.Consumables + i, ref Hub.Consumables_bucks[i]);
        Take(StoreIndex.PowerUp, ref Player.TempPowerUp);
        Take(StoreIndex.PowerItem, ref Player.QuickItemPrice417);
        Take(StoreIndex.QuickHook, ref Player.QuickItemPrice418);

        void Take(int index, ref int price)
        {
            // A missing or zero price keeps the old one, unlike gear, which falls to 0: [1, 30, 5]
            // sets 30, [1, 0, 5] changes nothing.
            if (prices.GetStoreInfo_Sales_Price(index) is [_, > 0 and var found, _])
                price = found;
        }
    }

    void ApplyItemPurchase(Reply reply)
    {
        var sent = reply.Sent<Json_5006>();
        Popup(MessageBook.Bought, sent.type switch { 0 => MoneyFlight.CoinsGot, 1 => MoneyFlight.EnergyGot, _ => MoneyFlight.BucksPaid });
        Player.SetPendingMoney(reply.Data.Int("SC"), reply.Data.Int("bucks"));
        Player.energy = reply.Data.Int("energy");
        // The counts go in before UseItemAfterBuy, which has an open picker update its count.
        SetItems(reply);
        if (sent.type == 2)
            UseItemAfterBuy(sent.shopindex);
    }

    /// <summary>The counts of all items, in the order of their numbers.</summary>
    static void SetItems(Reply reply)
    {
        // The list carries no ids, so position decides: the third count belongs to FirstItem + 2.
        // A count left out in the middle would shift all those after it.
        var id = PrizeIds.FirstItem;
        foreach (var count in reply.Data.List("itemAmounts"))
            Player.SetItem(id++, count.GetInt32());
    }

    /// <summary>An item bought for a trip is switched on at once.</summary>
    static void UseItemAfterBuy(int shopIndex)
    {
        var picker = Living<ItemPicker>.One;
        // Outside a battle and without an open picker, the item is only counted, not switched on.
        if (Hub.IsInBattle || picker is not null)
            Array.Find(PlayItem.All, item => item.ShopIndex == shopIndex)?.IsOn = true;
        if (Hub.IsInBattle)
            Hub.SetBuffIcon(-1, true);
        picker?.UpdateItemCount();
    }

    /// <summary>
    /// The power-up and the tank upgrade share this reply. The first shows its popup with BucksPaid
    /// and returns before ShowPendingMoney; the second shows the money at once and upgrades the
    /// tank. Code 0 reports a failure, and other refusals change nothing.
    /// </summary>
    void ApplyPlayItem(Reply reply)
    {
        if (reply.IsOk)
        {
            Player.SetPendingMoney(reply.Data.Int("SC"), reply.Data.Int("bucks"));
            Player.TempUpgrade = reply.Data.Int("tempUpgrade");
            if (reply.Sent<Json_5008>().shopindex == StoreIndex.PowerUp)
            {
                Popup(MessageBook.PowerBought, MoneyFlight.BucksPaid);
                return;
            }
            Player.ShowPendingMoney();
            Popups.UpgradeTank();
        }
        else if (reply.Code == 0)
        {
            Popups.Close_UpgradePopup();
            Popups.ShowFailed();
        }
    }

    static void ApplyMapPurchase(Reply reply)
    {
        var bought = reply.Read<Result_5018>().data;
        // The array starts at 0 and the server's map numbers at FirstMap, hence the subtraction;
        // maps not in the list keep their state.
        foreach (var map in bought.map_list)
            Player.mMapOpen[map.mapIndex - RoadRules.FirstMap] = map.opened;
        Player.bucks = bought.bucks;
        Hub.RefreshSelectMap();
    }
}
