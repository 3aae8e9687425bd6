/*
 * Builds a small window showing the player's current friend points above three lines of
 * explanation. The amount is read once, when the window is built. Both the close button and the OK
 * button go through OnClickClose to Close, which destroys the window.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Where friend points come from and what they are good for.</summary>
public sealed class FriendPointPopup : Component
{
    [Template("Assets/AB_Prefab/Popup2/FriendPoint")]
    static SceneObject Build()
    {
        var window = Ui.Window("FriendPoint", 500, 430, Texts.GetFriend_FriendshipPoint(2), "rose");
        var popup = window.Add<FriendPointPopup>();
        window.CloseButton("450_xBtn", popup.OnClickClose);
        window.Amount("m_Friendship_Points", GlobalData.Amount(Player.Instance.FriendPoint), (0, 106), "icon/friend", 180, 48);
        for (var line = 0; line < 3; line++)
            window.Label($"Line_{line}", Texts.GetFriend_FriendshipPoint(line + 4), (0, 36 - line * 56), TextStyles.Body, 420, 50);
        window.Button("440_positive_btn", Texts.GetOK(), (0, -154), ButtonSkins.Green, 200, 60).Pressed = popup.OnClickClose;
        return window;
    }

    public void OnClickClose(SceneObject button) => Close();

    public bool Close()
    {
        Objects.Destroy(Object);
        return true;
    }
}
