using Ostrelle.Engine;

namespace Ostrelle.Game;

// What the popups tell screens and managers that others write. Whoever lands the real member takes its line out of here.

public sealed partial class AccountMgr : Component, IBackKey
{
    public static AccountMgr? Instance => Living<AccountMgr>.One;
    public void OnPopupYes(bool bYes) { }
    public bool CheckBackKey() => false;
}

public sealed partial class GlobalData
{
    public static void GoUpdate() => Support.ShowNoticeLinkPage(ContentServer);
}
