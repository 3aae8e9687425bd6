/*
 * Draws one row of the store as a card and sends its purchase the right way. Build makes the card,
 * adds the component to it and stores the row first, because BuildPrice, BuildChips and OnClickBuy
 * read that field instead of taking the row as a parameter. A paySortID of -1 marks a row sold for
 * money and decides the price text, the button and the way of buying. RechargePurchase.Instance
 * must exist before a card is built, since the sold-out check goes through it.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A row of the store as a card: what it gives, what comes on top, and the price.</summary>
public sealed class BucksShopItem : Component
{
    const int Cash = -1;

    /// <summary>
    /// Picked by orderNum modulo 5, so the colours repeat: order 7 gives place 2, the grape one. A
    /// negative orderNum would fall outside the array.
    /// </summary>
    static readonly string[] Waters = ["showcase/leaf", "showcase/sky", "showcase/grape", "showcase/coral", "showcase/sun"];

    BucksShopData row = null!;

    public static void Build(SceneObject parent, BucksShopData row, (float X, float Y) at, bool isWide)
    {
        var width = isWide ? 588 : 288;
        var card = parent.Sprite($"Item_{row.tabID}_{row.productID}", "card", at, width, 196).Object;
        var item = card.Add<BucksShopItem>();
        item.row = row;
        var picture = isWide ? (X: -164f, Y: 0f, Width: 240f, Height: 176f) : (X: 0, Y: 42, Width: 268, Height: 92);
        card.Sprite("Water", Waters[row.orderNum % Waters.Length], (picture.X, picture.Y), picture.Width, picture.Height);
        card.Sprite("sprIcon", $"bshop_icon_{row.iconID}", (picture.X, picture.Y), picture.Height * 1.25f, picture.Height * 0.875f);
        var middle = isWide ? 126 : 0;
        card.Label("labName", NameOf(row), (middle, isWide ? 40 : -20), TextStyles.Head with { Size = isWide ? 28 : 22 }, isWide ? 300 : 250);
        item.BuildPrice(card, (middle, isWide ? -38 : -62), isWide ? 290 : 244, isWide ? 64 : 50);
        // The bonus chip follows the left edge of the picture: its middle is at -164 - 120 + 52 =
        // -232 on a wide card and at -134 + 52 = -82 on a narrow one.
        item.BuildChips(card, (picture.X - picture.Width / 2 + 52, 88), (width / 2 - 56, 88));
    }

    public static string NameOf(BucksShopData row) => row.getSortID switch
    {
        0 => GlobalData.Count(row.getAmount, "Coins"),
        1 => GlobalData.Count(row.getAmount, "Bucks"),
        7 => GlobalData.Count(row.getAmount, "Energy"),
        _ => row.productName,
    };

    void BuildPrice(SceneObject card, (float, float) at, float width, float height)
    {
        var isCash = row.paySortID == Cash;
        // Product 1 is place 0, PID_gem_200. The price is read once, here, so a card keeps its
        // text until it is built again.
        var price = isCash ? IAPManager.GetPrice((IAPManager.PID_KIND)(row.productID - 1)) : GlobalData.Amount(PackRules.PriceOf(row));
        var isSoldOut = RechargePurchase.Instance!.IsSoldOut(row);
        var buy = card.Button(isCash ? "220_btn_cash" : "220_btn_bucks", isSoldOut ? Texts.GetSoldOut() : price, at, ButtonSkins.Green, width, height, isCash || isSoldOut ? "" : "icon/bucks");
        (buy.Pressed, buy.IsDisabled) = (OnClickBuy, isSoldOut);
    }

    /// <summary>The first purchase for money is doubled.</summary>
    void BuildChips(SceneObject card, (float, float) bonusAt, (float, float) bestAt)
    {
        // The 100 takes the place of the row's own percentages and isn't added to them: a row with
        // 10 and 5 shows 100 before the first charge and 15 after it. At 0 there is no chip.
        var bonus = row.paySortID == Cash && Player.Instance.ChargeCount == 0 ? 100 : row.bonusPercent + row.eventPercent;
        if (bonus > 0)
            Chip("Bonus", "chip/rose", Texts.GetBonus(bonus), Palette.Rose, bonusAt);
        if (row.hit == 1)
            Chip("Hit", "chip/coral", Texts.GetStore_Equip(43), Palette.Coral, bestAt);

        void Chip(string name, string art, string text, Color color, (float, float) at) =>
            card.Sprite(name, art, at, 116, 30).Object.Label("Label", text, (0, 1), TextStyles.ButtonOn(color) with { Size = 15 }, 104);
    }

    void OnClickBuy(SceneObject button)
    {
        if (row.paySortID == Cash)
            Hub.BuyBucks(row);
        else
            RechargePurchase.Instance!.PurchaseItemByBucks(row);
    }
}
