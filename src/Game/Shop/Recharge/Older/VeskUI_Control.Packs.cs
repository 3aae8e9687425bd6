using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Packs of the price table, each with a button of its own. The number of a pack stands in the name of what holds the button.</summary>
public sealed partial class VeskUI_Control
{
    const int CoinPack = 0, EnergyPack = 1, Consumable = 2;
    const int NumberPart = 3;

    public void OnClickBTN_Recharge(SceneObject go)
    {
        var n = int.Parse(go.Parent!.Name.Split('_')[NumberPart]);
        switch (go.Name)
        {
            case "220_1_0_orange_btn":
                BuyPack(CoinPack, StoreIndex.CoinPacks + n - 1, PackRules.Coins[n - 1].Bucks);
                break;
            case "220_1_0_energy_orange_btn":
                BuyPack(EnergyPack, StoreIndex.EnergyPacks + n - 1, PackRules.Energy[n - 1].Bucks);
                break;
            case "220_3_1_green_btn":
                BuyPack(Consumable, StoreIndex.Consumables + n - 1, Consumables_bucks[n - 1]);
                break;
            case "220_1_1_green_btn":
                IapSample.Buy(n - 1);
                break;
            case "164_MemberShip_btn":
                ShowRecharge(RechargePurchase.MembershipTab);
                break;
        }
    }

    void BuyPack(int kind, int index, int price) => popup_control.ShowBucksSyncPopup(price, () => facebook_json.Equip_Buy_Coin_Enegry_Item(kind, index, 1));
}
