namespace Ostrelle.Game;

/// <summary>Gear that is sold for money of the game.</summary>
public sealed partial class VeskUI_Control
{
    const int Lure = 2, Reel = 3;
    const int Coins = 0, Bucks = 1;
    const int GearIndexes = 1000000, ReelIndexes = 1000400;

    /// <summary>One pack of fifty.</summary>
    public void BuyLure(LureData lure)
    {
        var isForBucks = ShopInvenMgr.IsBucksBuyLure(lure.id);
        if (isForBucks ? popup_control.CanPayBucks(lure.bucks) : popup_control.CanPayCoins(lure.coins))
            facebook_json.Equip_Buy(Lure, lure.id, isForBucks ? Bucks : Coins, 1, GearIndexes + lure.id);
    }

    public void BuyReel(ReelData reel, int place)
    {
        if (popup_control.CanPayBucks(reel.bucks))
            facebook_json.Equip_Buy(Reel, reel.id, Bucks, 1, ReelIndexes + place);
    }

    /// <summary>The gear at the waterside shows what was changed.</summary>
    public void CloseShopInven()
    {
        if (IsInBattle && !NoUIBattle)
            BattleUI.Instance?.EquipmentWindow_grp.ChangeData();
    }
}
