/*
 * Leads from the main screen's buttons to the friend windows, keeps the request dot and the friend
 * points current, and closes open windows on the back key.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Friends, their gifts and the gift inbox.</summary>
public sealed partial class FriendEvent : Component
{
    public SceneObject go_dot_friend = null!;

    public bool IsFriendPointShown => Living<FriendPointPopup>.One is not null;

    public void OnClick_BTN_Panel(SceneObject go)
    {
        switch (go.Name)
        {
            case "197_inbox_btn": ShowInBox_Panel(true); break;
            // Both cases share a name, so the one with the condition has to stand first; otherwise
            // the plain one would take the press.
            case "197_ConnectAccount_btn" when SocialMgr.Instance!.IsGameCenterConnect(): Popups.ShowGooglePlayPopUp(); break;
            case "197_ConnectAccount_btn": Popups.ShowAccountMgrPopup(); break;
            default: Friend_Panel.OpenFriendPanel(); break;
        }
    }

    /// <summary>Who asks to be a friend waits for an answer.</summary>
    public void SetInviteCount(int count) => go_dot_friend.SetActive(count > 0);

    public void SetFriendship_Point(int fPoint)
    {
        Player.Instance.FriendPoint = fPoint;
        Friend_Panel.Instance?.ResetPresentPoint();
    }

    public void ShowFriendPoints()
    {
        // Keeps a second press from loading another popup over the open one.
        if (!IsFriendPointShown)
            AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "FriendPoint", Hub.UI_Root_prefab_Popup);
    }

    public bool CheckBackKeyFriendshipPoints_Popup() => Living<FriendPointPopup>.One is { } popup && popup.Close();
    /// <summary>
    /// The panel can exist while its main window is hidden, so being active is checked too;
    /// otherwise the key would go to a window that can't be seen.
    /// </summary>
    public bool CheckBackKeyFriendPanel() => Friend_Panel.Instance is { mainWindow.ActiveSelf: true } window && window.CloseFriendPanel();
}
