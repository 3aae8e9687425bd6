/*
 * Turns a wish for gear into a request to the server. Rods, lines and lures go through BuyGear
 * with both of their prices and the currency that ShopInvenMgr names for the id; reels are paid in
 * bucks only, and boxes are left to ShopInvenMgr. Where the balance is too small, the check in
 * popup_control offers the store and nothing is sent.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Gear that is sold for money of the game.</summary>
public sealed partial class VeskUI_Control
{
    /// <summary>
    /// The same numbers open the matching shelf in EquipmentWindow.
    /// </summary>
    const int Rod = 0, Line = 1, Lure = 2, Reel = 3;
    const int Coins = 0, Bucks = 1;

    public void BuyRod(RodData rod) => BuyGear(Rod, rod.id, rod.coins, rod.bucks, ShopInvenMgr.IsBucksBuyRod(rod.id));
    public void BuyLine(LineData line) => BuyGear(Line, line.id, line.coins, line.bucks, ShopInvenMgr.IsBucksBuyLine(line.id));

    /// <summary>One pack of fifty.</summary>
    public void BuyLure(LureData lure) => BuyGear(Lure, lure.id, lure.coins, lure.bucks, ShopInvenMgr.IsBucksBuyLure(lure.id));

    /// <summary>A tackle box.</summary>
    public void BuyPackage(int packageIndex) => ShopInvenMgr.Instance!.BuyPackage(packageIndex);

    public void BuyReel(ReelData reel, int place)
    {
        if (popup_control.CanPayBucks(reel.bucks))
            facebook_json.Equip_Buy(Reel, reel.id, Bucks, 1, StoreIndex.OfGear(reel.id));
    }

    /// <summary>
    /// isForBucks picks both the balance that is checked and the currency that is sent, so the two
    /// can't differ.
    /// </summary>
    void BuyGear(int kind, int id, int coins, int bucks, bool isForBucks)
    {
        if (isForBucks ? popup_control.CanPayBucks(bucks) : popup_control.CanPayCoins(coins))
            facebook_json.Equip_Buy(kind, id, isForBucks ? Bucks : Coins, 1, StoreIndex.OfGear(id));
    }

    /// <summary>The gear at the waterside shows what was changed.</summary>
    public void CloseShopInven()
    {
        if (IsInBattle && !NoUIBattle)
            BattleUI.Instance?.EquipmentWindow_grp.ChangeData();
    }
}
