using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Friends, their gifts and the gift inbox.</summary>
public sealed partial class FriendEvent : Component
{
    public bool IsFriendPointShown => false;

    public void OnClick_BTN_Panel(SceneObject go)
    {
        if (go.Name == "197_inbox_btn")
            ShowInBox_Panel(true);
        else
            ComingSoon.Show();
    }

    public void ShowFriendPoints() { }
    public bool CheckBackKeyFriendshipPoints_Popup() => false;
    public bool CheckBackKeyFriendPanel() => false;
}
