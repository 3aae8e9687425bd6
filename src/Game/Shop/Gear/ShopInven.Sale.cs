using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Selling gear back. A spare copy goes before the piece itself, and the server never takes what is in use.
public partial class ShopInven
{
    const int TooFewLures = 10128;
    const int LureLot = 50;

    SellEquipment_Panel? Sell_Panel;

    static float Ratio => ShopInvenMgr.Instance!.sellEquipmentRatio;

    /// <summary>A piece itself also brings back a part of its upgrades.</summary>
    public static int getSellPrice(GearData gear)
    {
        var value = (decimal)gear.coins;
        for (var level = 1; gear.curCount == 0 && level <= gear.upgradeLevel; level++)
            value += Math.Ceiling(gear.coins * level * 0.1m + (level > 4 ? gear.coins / 2 : 0));
        return (int)Math.Ceiling(value * (decimal)Ratio);
    }

    /// <summary>For fifty.</summary>
    public static int getSellPrice(LureData lure) => (int)Math.Ceiling(lure.coins * (decimal)Ratio);

    public void OnClickSell(SceneObject go)
    {
        if (Panel is InvenWorkshop workshop)
            OpenSellPopup(getSellPrice(workshop.Selected), 1, 1);
        else if (((InvenLure)Panel).Selected is { Quantity: >= LureLot } lure)
            OpenSellPopup(getSellPrice(lure), LureLot, lure.Quantity);
        else
            Hub.popup_control.ShowGeneralPopup(PopupType.OK, TooFewLures);
    }

    public void SendSellItem(int count)
    {
        var (kind, id) = (Panel.Kind, Panel.Cards[Panel.m_iSelectedIndex].Id);
        Hub.facebook_json.Send(new(5020, new Json_5020 { type = kind, rID = id, scount = count })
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

    void OpenSellPopup(int price, int lot, int most)
    {
        if (Sell_Panel.Alive() is not null)
            return;
        Sell_Panel = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "SellEquipment", Hub.UI_Root_prefab_Popup).Get<SellEquipment_Panel>()!;
        Sell_Panel.SetSellEquipment(this, Panel.Cards[Panel.m_iSelectedIndex], price, lot, most);
    }

    void OnSellComplete(Reply reply, int id)
    {
        if (!reply.IsOk)
        {
            DestorySellPopup();
            Hub.popup_control.ShowFailed();
            return;
        }
        Player.coins = reply.Data.Int("SC");
        Sell_Panel.Alive()?.SetSellDone();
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
        Workshop.Selected.Lose();
        Player.inventory.SortRod();
        Player.inventory.SortLine();
        ShowCards(Panel.m_iSelectedIndex);
    }
}
