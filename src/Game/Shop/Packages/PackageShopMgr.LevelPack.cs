/*
 * Shows the level package in a window of its own, outside the shop's page. ShowLvPack is called
 * once the list and pictures have arrived, and replaces any window still open. The package is kept
 * in lvPackage for the buy button.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The package for a new level, alone in a picture.
public sealed partial class PackageShopMgr
{
    const int LevelPack = 1;

    SpecialPackageItem? lvPack;
    PackageListData lvPackage = new();

    public void OnClickBuy(SceneObject button) => Hub.BuyPackageShop(lvPackage.pIndex, lvPackage.price, PackageShopItem.ProductOf(lvPackage));

    /// <summary>
    /// The optional argument lets it serve as a button's handler and as a plain call.
    /// </summary>
    public void CloseLvPack(SceneObject? button = null) => Objects.DestroyNow(lvPack.Alive()?.Object);

    void ShowLvPack(PackageListData? package, List<PackageItemData> contents)
    {
        CloseLvPack();
        if (package is null)
        {
            Popups.ShowGeneralPopup(PopupType.OK, MessageBook.NotOpen);
            return;
        }
        lvPackage = package;
        lvPack = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/UI/", "LevelPackage", Hub.UI_Root_prefab_Popup).Get<SpecialPackageItem>()!;
        // The picture must already be in packagePics; OnResultPackageList sees to that before
        // calling.
        lvPack.InitItem(packagePics[package.pURL], Texts.GetItemPacks(), [.. contents.Select(static thing => (thing.pID, thing.pCount))], IAPManager.GetPrice(PackageShopItem.ProductOf(package)));
        if (package.buyCount >= package.maxCount)
            lvPack.ShowSoldOut();
    }
}
