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
        var money = root.Add<InfoMoneyBar>();
        money.lb_Coin = info.Pill(root, "166_Plus_btn_coin", "coin", -46, 146);
        money.lb_Bucks = info.Pill(root, "166_Plus_btn_bucks", "bucks", 99, 128);
        money.lb_ticketCount = info.Pill(root, "166_Plus_btn_ticket", "energy", 242, 136);
        money.lb_ticketTimer = root.Label("lb_ticketTimer", "", (242, RowY - 30), TextStyles.CaptionOver);
        var shells = root.Sprite("Rings", "chip/deep", (99, RowY - 32), 84, 24).Object;
        money.lb_Rings = shells.IconText("lb_Rings", "0", (0, 1), TextStyles.CaptionOver, "icon/gotcha", 22, 78).Label;
        return info;
    }

    void BuildPlayer(SceneObject root)
    {
        var area = root.Area("167_info_btn", (-218, RowY - 4), 184, 66);
        (area.TakesInput, area.Pressed) = (true, OnClickButton);
        var player = area.Object;
        player.Sprite("Plate", "pill", (32, 4), 130, 36);
        lb_UserNickName = player.Label("lb_UserNickName", "", (-20, 11), TextStyles.OnDark with { Size = 15 }, 108, align: TextAlign.Left);
        Player_Exp_Slider = player.Bar("Player_Exp_Slider", (35, -6), 106, 9, "sun");
        userProfile = player.Add<ProfileImageLoader>();
        userProfile.Picture = player.Icon("Picture", "avatar/none", (-60, 2), 58);
        player.Sprite("Level", "chip/sun", (-60, -28), 52, 22);
        lb_playerLv = player.Label("lb_playerLv", "", (-60, -27), TextStyles.ButtonOn(Palette.Sun) with { Size = 14 }, 46);
    }

    /// <summary>The whole pill can be pressed, not only its small plus.</summary>
    Label Pill(SceneObject root, string name, string icon, float x, float width)
    {
        var area = root.Area(name, (x, RowY), width, 48);
        (area.TakesInput, area.Pressed) = (true, OnClickButton);
        area.Object.Sprite("Well", "pill", default, width, 36);
        area.Object.Icon("Icon", "icon/" + icon, (16 - width / 2, 0), 38);
        area.Object.RoundButton("Plus", "sign/plus", (width / 2 - 18, 0), "leaf", 29).TakesInput = false;
        return area.Object.Label("Value", "0", (0, 0), TextStyles.OnDark, width - 76);
    }
}
