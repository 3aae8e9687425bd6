/*
 * OnClickSell works out price, lot and limit for the chosen piece and opens the popup, which calls
 * SendSellItem with the count. The reply comes to OnSellComplete, which takes over the server's
 * numbers and redraws the panel. Sell_Panel may still point to a destroyed popup, so it is read
 * through Alive.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Selling gear back. A spare copy goes before the piece itself, and the server never takes what is in use.
public partial class ShopInven
{
    SellEquipment_Panel? Sell_Panel;

    /// <summary>
    /// Rounded, not cut, because a ratio made with 0.01f can lie slightly under a whole percent.
    /// </summary>
    static int Percent => (int)MathF.Round(ShopInvenMgr.Instance!.sellEquipmentRatio * 100);

    /// <summary>A piece itself also brings back a part of its upgrades.</summary>
    public static int getSellPrice(GearData gear) =>
        GearRules.SalePrice(gear.coins + (gear.curCount == 0 ? GearRules.UpgradeValue(gear.coins, gear.upgradeLevel) : 0), Percent);

    /// <summary>For fifty.</summary>
    public static int getSellPrice(LureData lure) => GearRules.SalePrice(lure.coins, Percent);

    public void OnClickSell(SceneObject go)
    {
        // A rod or line goes one at a time, however many spares there are. Lures go by the pack,
        // and a smaller stock only brings a message.
        if (Panel is InvenWorkshop workshop)
            OpenSellPopup(getSellPrice(workshop.Selected), 1, 1, workshop.Selected.curCount);
        else if (((InvenLure)Panel).Selected is { Quantity: >= GearRules.LuresInPack } lure)
            OpenSellPopup(getSellPrice(lure), GearRules.LuresInPack, lure.Quantity);
        else
            Popups.ShowGeneralPopup(PopupType.OK, MessageBook.TooFewLures);
    }

    public void SendSellItem(int count)
    {
        // The id is kept for the reply, which needs it to set the count of the right lure.
        var (kind, id) = (Panel.Kind, Panel.Cards[Panel.m_iSelectedIndex].Id);
        Server.Send(new(5020, new Json_5020 { type = kind, rID = id, scount = count })
        {
            Locks = true, Waits = true, OnNoReply = () => DestorySellPopup(), Apply = reply => OnSellComplete(reply, id),
        });
    }

    /// <summary>True when one was open.</summary>
    public bool DestorySellPopup()
    {
        if (Sell_Panel.Alive() is not { } popup)
            return false;
        Objects.DestroyNow(popup.Object);
        return true;
    }

    void OpenSellPopup(int price, int lot, int most, int spares = 0)
    {
        if (Sell_Panel.Alive() is not null)
            return;
        // The popup and later SendSellItem both read the selected index, so the cards must stop at
        // that piece first.
        StayAtSelected();
        Sell_Panel = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "SellEquipment", Hub.UI_Root_prefab_Popup).Get<SellEquipment_Panel>()!;
        Sell_Panel.SetSellEquipment(this, Panel.Cards[Panel.m_iSelectedIndex], price, lot, most, spares);
    }

    void OnSellComplete(Reply reply, int id)
    {
        if (!reply.IsOk)
        {
            DestorySellPopup();
            Popups.ShowFailed();
            return;
        }
        // The reply holds the new total, not the gain, so it replaces the old one.
        Player.coins = reply.Data.Int("SC");
        Sell_Panel.Alive()?.SetSellDone();
        // For a rod or line, 0 or more is the number of spares left and a negative number means
        // that the piece itself is gone. Selling the only spare leaves 0 and the piece stays.
        var left = reply.Data.Int("rCount");
        if (Panel is InvenLure)
            Player.inventory.SetLureCount(id, left);
        else if (left >= 0)
            Workshop.Selected.curCount = left;
        else
            LoseSelected();
        ReflashItemInfo();
    }

    /// <summary>It moves to what isn't owned.</summary>
    void LoseSelected()
    {
        // Ownership must change before the sorting, which moves the piece, and the cards are
        // rebuilt last so that their places match the new order. The same index may then hold
        // another piece.
        Workshop.Selected.Lose();
        Player.inventory.SortRod();
        Player.inventory.SortLine();
        ShowCards(Panel.m_iSelectedIndex);
    }
}
