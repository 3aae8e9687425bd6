/*
 * Opens the store at a given tab and closes it again for the rest of the game. The opening methods
 * need a living RechargePurchase, while RechargeClose does nothing if there is none or it is
 * hidden.
 */
namespace Ostrelle.Game;

/// <summary>The doors of the store.</summary>
public sealed partial class VeskUI_Control
{
    public void ShowRecharge(int page) => RechargePurchase.Instance!.OpenRecharge(page);
    public void ShowRechargeBucks() => ShowRecharge(RechargePurchase.BucksTab);
    public void ShowRechargeCoin() => ShowRecharge(RechargePurchase.CoinsTab);
    public void ShowRechargeEnergy() => ShowRecharge(RechargePurchase.EnergyTab);
    public void ShowRechargeGear() => ShowRecharge(RechargePurchase.GearTab);

    public void GoGotchaFromStore()
    {
        RechargeClose();
        GotchaUI.OpenGotchaUI();
    }

    /// <summary>The store lies over everything else, so what was below is still there.</summary>
    public void RechargeClose()
    {
        if (RechargePurchase.Instance is not { IsActive: true } store)
            return;
        store.CloseRecharge();
        popup_control.bLack_Bucks = popup_control.bLack_Coins = false;
        // The gear screen below may show things that a purchase has just changed.
        ShopInvenMgr.Instance?.ShowChange();
    }
}
