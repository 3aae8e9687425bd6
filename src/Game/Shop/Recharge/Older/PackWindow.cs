/*
 * Lays out the older store as a grid of cards, three to a row: six coin packs, six energy packs,
 * then one consumable, one pack for money and the membership. All buttons share one handler,
 * VeskUI_Control.OnClickBTN_Recharge, which learns what to buy from names alone: the button's name
 * gives the kind, the card's name the number. Changing a name here without changing it there
 * breaks buying.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The older store in one window: coins, energy and what else there is, each pack with its price.</summary>
public sealed class PackWindow : Component
{
    const int Columns = 3, Packs = 6;
    const float Pitch = 184, RowPitch = 143;

    static readonly Action<SceneObject> Buy = static button => Hub.OnClickBTN_Recharge(button);

    [Template("Assets/AB_Prefab/Popup2/Recharge_Packs")]
    static SceneObject Build()
    {
        var window = Ui.Window("Recharge_Packs", 600, 812);
        window.Add<PackWindow>();
        window.Title().Says(static texts => texts.GetShop());
        window.CloseButton("2_close_btn", static button => Objects.Destroy(button.Parent));
        for (var i = 0; i < Packs; i++)
        {
            // Names count packs from 1 and the tables from 0, so the handler takes one off again.
            // Both tables need at least six entries.
            Cell(window, i, "coin", i + 1, "showcase/sun", $"bshop_icon_{10 + i}", PackRules.Coins[i].Amount, "220_1_0_orange_btn", PackRules.Coins[i].Bucks);
            Cell(window, Packs + i, "energy", i + 1, "showcase/sky", $"bshop_icon_{20 + i}", PackRules.Energy[i].Amount, "220_1_0_energy_orange_btn", PackRules.Energy[i].Bucks);
        }
        Cell(window, 2 * Packs, "item", 1, "showcase/leaf", "icon_408", 1, "220_3_1_green_btn", Hub.Consumables_bucks[0]);
        Cell(window, 2 * Packs + 1, "bucks", 1, "showcase/leaf", "bshop_icon_0", 200, "220_1_1_green_btn", 0)
            .Text = IapSample.GetPrice(0);
        // Amount and price of 0 leave out both texts. The number is still needed, because the
        // handler parses it before it looks at the button.
        Cell(window, 2 * Packs + 2, "club", 1, "showcase/grape", "icon/vip", 0, "164_MemberShip_btn", 0).Label.Says(static texts => texts.GetMembership(16));
        return window;
    }

    public static void Open() =>
        AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "Recharge_Packs", Hub.UI_Root_prefab_Popup);

    /// <summary>Gives what stands on its button.</summary>
    static IconText Cell(SceneObject window, int place, string kind, int number, string water, string icon, int amount, string button, int price)
    {
        // Place 7 is row 2, column 1: the middle of the third row, at x 0 and y 262 - 286 = -24.
        var (row, column) = Math.DivRem(place, Columns);
        // The handler splits this name at the underscores and reads part 3: "220_coin_pack_4"
        // gives 4. A kind with an underscore of its own would shift that part.
        var cell = window.Card($"220_{kind}_pack_{number}", ((column - 1) * Pitch, 262 - row * RowPitch), Pitch - 10, RowPitch - 10).Object;
        cell.Sprite("Water", water, (0, 26), Pitch - 22, 70);
        var isPile = icon.StartsWith("bshop", StringComparison.Ordinal);
        cell.Sprite("Icon", icon, (0, 30), isPile ? 88 : 58, isPile ? 62 : 58);
        if (amount > 0)
            cell.Label("Amount", GlobalData.Amount(amount), (0, 1), TextStyles.BodyOver with { Size = 19 }, Pitch - 24);
        var buy = cell.Button(button, price > 0 ? GlobalData.Amount(price) : "", (0, -38), ButtonSkins.Green, Pitch - 24, 40, price > 0 ? "icon/bucks" : "");
        buy.Pressed = Buy;
        return buy.Caption();
    }
}
