/*
 * Answers calls to the package shop without opening one: both ways in show the ComingSoon notice,
 * and the shop reports itself inactive and leaves the back key alone.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The package shop.</summary>
public sealed partial class PackageShopMgr : Component, IBackKey
{
    public static PackageShopMgr? Instance => Living<PackageShopMgr>.One;
    public bool IsActive => false;
    public void SetSpecialStoreName() { }
    public void ClearPackagePics() { }
    public void SetPackageIcon() { }
    public void OpenPackageShopByRaod() => ComingSoon.Show();
    public static void OnClickPackageBtn(SceneObject button) => ComingSoon.Show();
    public bool CheckBackKey() => false;
}
