using Ostrelle.Engine;

namespace Ostrelle.Game;

// The older tank. It lives as long as the game runs.
public sealed partial class VeskUI_Popup_Control
{
    readonly FishTank fishTank = new();

    public void CreateUpgrade()
    {
        Close_UpgradePopup();
        Open<Upgrade_Panel>("Upgrade").Show(fishTank);
    }

    /// <summary>It is paid.</summary>
    public void UpgradeTank()
    {
        fishTank.Upgrade();
        Living<Upgrade_Panel>.One?.ShowUpgrade();
    }

    public void Close_UpgradePopup() => Objects.Destroy(Living<Upgrade_Panel>.One?.Object);
}
