using System.Globalization;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Packs of the price table, each with a button of its own. The number of a pack stands in the name of what holds the button.</summary>
public sealed partial class VeskUI_Control
{
    const int CoinPack = 0, EnergyPack = 1, Consumable = 2;
    const int FirstCoinPack = 1000600, FirstEnergyPack = 1000610, FirstConsumable = 1000700;
    const int NumberPart = 3;

    public static readonly int[] bucks_cost = [100, 200, 400, 600, 1000, 2000], coins_value = [5000, 10000, 24000, 37500, 66500, 160000];
    public static readonly int[] energy_cost = [20, 40, 100, 160, 350, 500], energy_value = [20, 50, 130, 220, 500, 750];

    public void OnClickBTN_Recharge(SceneObject go)
    {
        var n = int.Parse(go.Parent!.Name.Split('_')[NumberPart], CultureInfo.InvariantCulture);
        switch (go.Name)
        {
            case "220_1_0_orange_btn":
                BuyPack(CoinPack, FirstCoinPack + n - 1, bucks_cost[n - 1]);
                break;
            case "220_1_0_energy_orange_btn":
                BuyPack(EnergyPack, FirstEnergyPack + n - 1, energy_cost[n - 1]);
                break;
            case "220_3_1_green_btn":
                BuyPack(Consumable, FirstConsumable + n - 1, Consumables_bucks[n - 1]);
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
