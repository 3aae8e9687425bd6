/*
 * Opens a window that greets the signed-in player by name and leads to the achievements or the
 * leaderboard. Its three buttons share GooglePlayMgr, which chooses by the button's name, so names
 * in Build and in the switch have to agree.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>What the games service has for who is signed in.</summary>
public sealed class GamesPopup : Component
{
    [Template("Assets/AB_Prefab/Popup2/Popup_googlePlay")]
    static SceneObject Build()
    {
        var window = Ui.Window("Popup_googlePlay", 500, 330, Texts.GetAccountTitle());
        var popup = window.Add<GamesPopup>();
        window.CloseButton("2_X_btn", popup.GooglePlayMgr);
        window.Label("Player", Texts.GetAccount(16).Replace("#", Platform.Games.PlayerName), (0, 74), TextStyles.Body with { Size = 20 }, 420);
        window.Tile("2_BTN_Achievements", Texts.GetAchievements(), (-108, -42), "sea", "icon/medal_blue", 200, 144).Pressed = popup.GooglePlayMgr;
        window.Tile("2_BTN_Leaderboards", Texts.GetAccount(7), (108, -42), "coral", "icon/trophy_gold", 200, 144).Pressed = popup.GooglePlayMgr;
        return window;
    }

    void GooglePlayMgr(SceneObject button)
    {
        switch (button.Name)
        {
            case "2_BTN_Achievements": SocialMgr.Instance!.ShowAchivement(); break;
            case "2_BTN_Leaderboards": SocialMgr.Instance!.ShowLeaderboard(); break;
            // The close button has no case of its own and ends here. The other two don't destroy
            // the window themselves.
            default: Objects.Destroy(Object); break;
        }
    }
}
