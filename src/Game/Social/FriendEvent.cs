/*
 * Reports no friend window as open: a panel press shows the coming-soon notice, ShowFriendPoints
 * does nothing and the back-key checks return false.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Friends, their gifts and the gift inbox.</summary>
public sealed partial class FriendEvent : Component
{
    public bool IsFriendPointShown => false;
    public void OnClick_BTN_Panel(SceneObject go) => ComingSoon.Show();
    public void ShowFriendPoints() { }
    public bool CheckBackKeyFriendshipPoints_Popup() => false;
    public bool CheckBackKeyInBox() => false;
    public bool CheckBackKeyFriendPanel() => false;
}
