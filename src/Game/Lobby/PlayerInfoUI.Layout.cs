/*
 * Builds the player's display and hands its name, level, experience bar and picture to the
 * component, which fills them from OnEnabled and Update. Build also lays a shade the width of the
 * screen and the money bar on the same root.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class PlayerInfoUI
{
    const float RowY = 442;

    public static PlayerInfoUI Build(SceneObject root)
    {
        root.Sprite("Shade", "top_shade", (0, 432), Screen.Width, 96);
        var info = root.Add<PlayerInfoUI>();
        info.BuildPlayer(root);
        InfoMoneyBar.Build(root);
        return info;
    }

    void BuildPlayer(SceneObject root)
    {
        var area = root.Area("167_info_btn", (-218, RowY - 4), 184, 66);
        (area.TakesInput, area.Pressed) = (true, OnClickButton);
        // What follows is added to the pressable area, so a change of RowY shifts it as one.
        var player = area.Object;
        player.Sprite("Plate", "pill", (32, 4), 130, 36);
        lb_UserNickName = player.Label("lb_UserNickName", "", (-20, 11), TextStyles.OnDark with { Size = 15 }, 108, align: TextAlign.Left);
        Player_Exp_Slider = player.Bar("Player_Exp_Slider", (35, -6), 106, 9, "sun");
        userProfile = player.Add<ProfileImageLoader>();
        userProfile.Picture = player.Icon("Picture", "avatar/none", (-60, 2), 58);
        player.Sprite("Level", "chip/sun", (-60, -28), 52, 22);
        lb_playerLv = player.Label("lb_playerLv", "", (-60, -27), TextStyles.ButtonOn(Palette.Sun) with { Size = 14 }, 46);
    }
}
