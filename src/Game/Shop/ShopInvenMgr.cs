/*
 * Reports the gear screen as closed and leaves the back key alone; ShowMyInven shows the
 * ComingSoon notice whatever tab it gets.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The gear screen: everything the player owns.</summary>
public sealed partial class ShopInvenMgr : Component, IBackKey
{
    public static ShopInvenMgr? Instance => Living<ShopInvenMgr>.One;
    public ShopInven? shopInven;
    public bool IsActive => false;
    public void CloseAll() { }
    public static void ShowMyInven(int tab) => ComingSoon.Show();
    public bool CheckBackKey() => false;
}
