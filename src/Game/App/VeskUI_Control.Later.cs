using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Doors of the hub whose screens stand elsewhere.</summary>
public sealed partial class VeskUI_Control
{
    // the store and the gear screens
    public void ShowRecharge(int page) => ComingSoon.Show();
    public void ShowRechargeBucks() => ShowRecharge(10);
    public void ShowRechargeCoin() => ShowRecharge(11);
    public void ShowRechargeEnergy() => ShowRecharge(14);
    public void ShowRechargeGear() => ComingSoon.Show();
    public void RechargeClose(bool toStore) { }
    public void Purchase_Prepare() { }
    void CheckPurchase() { }

    // the fish album
    void OpenFishAlbum() => ComingSoon.Show();
    void TurnFishAlbum(int pages) { }
    bool CheckBackKeyFishAlbum() => false;
}
