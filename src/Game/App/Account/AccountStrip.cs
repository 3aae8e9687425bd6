/*
 * Builds the strip that shows who is signed in, with one button whose press goes on to
 * Hub.firend_Manager. ShowPlayer picks both texts by whether the games service is connected.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Below the list of friends: the way to an account, and for who has one to what the games service keeps.</summary>
public sealed class AccountStrip : Component
{
    Label text = null!;
    Button button = null!;

    public static void Build(SceneObject page, (float X, float Y) at)
    {
        var card = page.Sprite("Account", "inset", at, PersonCard.Width, 68).Object;
        var strip = card.Add<AccountStrip>();
        card.Icon("Icon", "icon/shield", (-260, 0), 46);
        strip.text = card.Label("Text", "", (-226, 0), TextStyles.Body with { Size = 19 }, 262, align: TextAlign.Left);
        strip.button = card.Button("197_ConnectAccount_btn", "", (166, 0), ButtonSkins.Sea, 242, 54);
        strip.button.Pressed = static button => Hub.firend_Manager.OnClick_BTN_Panel(button);
    }

    /// <summary>
    /// Read anew each time the strip is enabled. A link made while it stays enabled wouldn't show
    /// by this alone, so AccountMgr calls ShowPlayer as well.
    /// </summary>
    public override void OnEnabled() => ShowPlayer();

    public void ShowPlayer()
    {
        var games = SocialMgr.Instance!;
        var isMember = games.IsGameCenterConnect();
        text.Text = isMember ? games.PlayerName : Texts.GetLogin(23);
        button.Caption().Text = isMember ? Texts.GetAchievements() : Texts.GetLogin(21);
    }
}
