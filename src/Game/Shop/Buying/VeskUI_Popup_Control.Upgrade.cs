using Ostrelle.Protocol;

namespace Ostrelle.Game;

// An upgrade that is asked for first.
public sealed partial class VeskUI_Popup_Control
{
    int upgradeID;

    /// <summary>Shows what the next level of a rod or line of the player's brings, and does it once the player agrees.</summary>
    public void ShowUpgradePopup(int id, bool isBucks)
    {
        var gear = Player.inventory.GetRodOrLine(id)!;
        if (!gear.IsOwned || !gear.CanUpgrade)
        {
            ShowGeneralPopup(PopupType.OK, gear.WhyNoUpgrade());
            return;
        }
        var price = isBucks ? GearRules.InBucks(gear.UpgradeCoins) : gear.UpgradeCoins;
        if (!(isBucks ? CanPayBucks(price) : CanPayCoins(price)))
            return;
        upgradeID = id;
        int At(int level) => gear is RodData rod ? rod.getPowerByLevel(level) : ((LineData)gear).getTensionByLevel(level);
        Open<UpgradePanel>("Upgrade_Panel").ShowPopup(gear.upgradeLevel, At(gear.upgradeLevel), At(gear.upgradeLevel + 1), price, gear is RodData, isBucks);
    }

    public void ClickUpgradePopup(bool isRod, bool isBucks, bool isYes)
    {
        if (isYes)
            Server.Equip_Upgrade(isRod ? 0 : 1, upgradeID, isBucks ? 1 : 0);
    }
}
