/*
 * Holds the flags of the special package check: InitCheck clears bIsCheck and bIsEndView,
 * CheckSpecialPackageList sets both at once, and bFirstView starts as true.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The special package of the day.</summary>
public sealed partial class SpecialPackageMgr : Component, IBackKey
{
    public static SpecialPackageMgr? Instance => Living<SpecialPackageMgr>.One;

    public bool bIsCheck, bIsEndView, bFirstView = true;
    public void InitCheck() => bIsCheck = bIsEndView = false;
    public void CheckSpecialPackageList(string place) => bIsCheck = bIsEndView = true;
    public bool CheckBackKey() => false;
}
