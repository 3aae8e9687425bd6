/*
 * Answers as a store that is not open: IsActive and CheckBackKey give false, and ForgetStoreLists
 * does nothing.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The recharge store.</summary>
public sealed partial class RechargePurchase : Component, IBackKey
{
    public static RechargePurchase? Instance => Living<RechargePurchase>.One;
    public bool IsActive => false;
    public void ForgetStoreLists() { }
    public bool CheckBackKey() => false;
}
