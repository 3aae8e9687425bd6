/*
 * Builds one card of the package shop, with picture, contents, price and how many may still be
 * bought, and sends a press on its button to Hub.BuyPackageShop. ProductOf translates a package's
 * type and price into the store's product, for the price shown and for the purchase alike.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A package for sale, with all that is in it.</summary>
public sealed class PackageShopItem : Component
{
    const int LevelPack = 1, GearPack = 2;

    /// <summary>
    /// Type 1 or 2 at 33000 gives PID_specialpack, while any other type at 33000 gives
    /// PID_itempack2. A pair that isn't listed throws, so a package with a new price needs its row
    /// here first.
    /// </summary>
    static readonly Dictionary<(bool IsGear, int Price), IAPManager.PID_KIND> Products = new()
    {
        [(true, 33000)] = IAPManager.PID_KIND.PID_specialpack, [(true, 110000)] = IAPManager.PID_KIND.PID_megapack,
        [(false, 1100)] = IAPManager.PID_KIND.PID_wowpack, [(false, 11000)] = IAPManager.PID_KIND.PID_itempack1, [(false, 33000)] = IAPManager.PID_KIND.PID_itempack2,
    };

    PackageListData package = null!;

    /// <summary>What the store sells it as.</summary>
    public static IAPManager.PID_KIND ProductOf(PackageListData package) => Products[(package.pType is LevelPack or GearPack, package.price)];

    public static void Build(SceneObject parent, PackageListData package, IEnumerable<PackageItemData> contents, byte[] picture, (float, float) at)
    {
        var card = parent.Sprite($"Package_{package.pIndex}", "card", at, 588, 254).Object;
        var item = card.Add<PackageShopItem>();
        item.package = package;
        var shown = card.Group("textureBg", (0, 42)).Add<Picture>();
        shown.SetSize(556, 150);
        shown.Take(picture);
        card.Contents([.. contents.Select(static thing => (thing.pID, thing.pCount))], (-92, -60), 376, 42);
        // This can fall below zero: 3 bought of 2 leaves -1, which locks the button and shows as 0
        // / 2. A sold-out card never asks for the product's price.
        var left = package.maxCount - package.buyCount;
        var buy = card.Button("Buy_btn", left > 0 ? IAPManager.GetPrice(ProductOf(package)) : Texts.GetSoldOut(), (192, -64), ButtonSkins.Green, 176, 52);
        (buy.IsDisabled, buy.Pressed) = (left <= 0, item.OnClickBuy);
        card.Label("labRemain", $"{Math.Max(left, 0)} / {package.maxCount}", (192, -106), TextStyles.Soft with { Size = 15 });
    }

    void OnClickBuy(SceneObject button) => Hub.BuyPackageShop(package.pIndex, package.price, ProductOf(package));
}
