/*
 * Builds the player's card as a tree of scene objects and fills the fields through which the class
 * later shows level, gear, picture and name. Build makes the window, adds the component to it and
 * then runs the six builders, each hanging its part under the panel's own object. Texts that
 * depend on the player stay empty here and are written by OnEnabled. Several buttons share OnBtn,
 * which tells them apart by object name, so a name given here has to match a case there.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

public sealed partial class PlyaerInfo_Panel2
{
    [Template("Assets/AB_Prefab/NrUI/12_playerInfo_Panel2")]
    static SceneObject Build()
    {
        var window = Ui.Window("12_playerInfo_Panel2", 560, 640, Texts.GetPlayerInfo(0));
        var panel = window.Add<PlyaerInfo_Panel2>();
        window.CloseButton("2_xBtn_PlayerInfo", panel.PlayerInfoBtnClick);
        panel.BuildPerson();
        panel.BuildExperience();
        panel.BuildStrength();
        panel.BuildHelp();
        panel.BuildPictures();
        panel.BuildNickname();
        return window;
    }

    void BuildPerson()
    {
        // The whole area takes the press and opens the choice of pictures; the icon and the badge
        // are only laid into it.
        var picture = Object.Area("20_Profile_btn", (-172, 142), 150, 150);
        (picture.TakesInput, picture.Pressed) = (true, OnClickChagneProfile);
        userProfile = Object.Add<ProfileImageLoader>();
        userProfile.Picture = picture.Object.Icon("userProfile", "avatar/none", default, 142);
        // Input is turned off on the badge so that it does not take the press meant for the
        // picture area around it.
        picture.Object.RoundButton("ChangePicture", "icon/camera", (52, -50), "sea", 46).TakesInput = false;
        playerName = Object.Label("playerName", "", (-76, 192), TextStyles.Head, 270, align: TextAlign.Left);
        memberShipIcon = Object.Icon("memberShipIcon", "icon/vip", (226, 192), 50).Object;
        var rename = Object.Button("NickChangetBtn", Texts.GetStringByKey("NewNick"), (54, 138), ButtonSkins.Yellow, 258, 54);
        rename.Pressed = OnBtn;
        // Kept because OnEnabled shows it only while the name is a temporary one, and TakeName
        // hides it.
        goChangeNickBtn = rename.Object;
    }

    void BuildExperience()
    {
        Object.Sprite("LevelChip", "chip/sun", (-172, 50), 150, 36);
        var level = Object.IconText("Level", Texts.GetPlayerInfo(1), (-190, 51), ButtonSkins.Yellow.Label with { Size = 18 }, "", 0, 84);
        // Hung on the parent of the word, not on the word itself, so the position is measured from
        // the same origin as its neighbours.
        RankLV_Label = level.Object.Parent!.Label("RankLV_Label", "", (-124, 51), ButtonSkins.Yellow.Label with { Size = 22 }, 46);
        Object.Label("UI_FontText_2", Texts.GetPlayerInfo(2), (-76, 84), TextStyles.Soft with { Size = 16 }, 200, align: TextAlign.Left);
        Player_Exp_Slider = Object.Bar("Player_Exp_Slider", (84, 50), 320, 30, "sun");
        EXP_Value = Object.Label("EXP_Value", "", (84, 51), TextStyles.CaptionOver with { Size = 17 }, 290);
        TotalEXP_Value = Object.Label("TotalEXP_Value", "", (244, 84), TextStyles.Soft with { Size = 16 }, 110, align: TextAlign.Right);
        Object.Label("UI_FontText_5", Texts.GetPlayerInfo(19), (128, 84), TextStyles.Soft with { Size = 16 }, 90, align: TextAlign.Right);
    }

    void BuildStrength()
    {
        playerSTR = Stat(-174, "rod", Texts.GetPower());
        playerTEN = Stat(0, "line", Texts.GetTension());
        playerLength = Stat(174, "ruler", Texts.GetLimit());
        Object.Button("StatusInfoBtn", Texts.GetHelp(), (0, -250), ButtonSkins.Sea, 220, 58, "icon/help").Pressed = OnBtn;

        // Makes one card and returns only its value label, which ShowStrength fills. That label is
        // 76 high because a bonus is written on a second line.
        Label Stat(float x, string icon, string text)
        {
            var card = Object.Sprite("Stat", "banner/deep", (x, -96), 160, 204).Object;
            card.Icon("Icon", "icon/" + icon, (0, 62), 60);
            card.Label("Label", text, (0, 14), TextStyles.OnDarkSoft with { Size = 16 }, 148);
            return card.Label("Value", "", (0, -42), TextStyles.OnDark with { Size = 26 }, 148, 76);
        }
    }

    void BuildHelp()
    {
        var help = Ui.PlainWindow("statusInfo", 500, 340);
        help.SetParent(Object);
        // A press on the veil closes the help as its button does. The window must have a child
        // "Veil" with a Widget, or building the card fails here.
        help.Find("Veil")!.Get<Widget>()!.Pressed = _ => help.SetActive(false);
        help.Label("statusInfoLabel", Texts.GetPlayerInfo(21), (0, 40), TextStyles.Body, 430, 200);
        help.Button("200_BackgroundWindow", Texts.GetOK(), (0, -112), ButtonSkins.Green).Pressed = OnBtn;
        help.SetActive(false);
        statusInfo = help;
    }

    /// <summary>Three rows of four.</summary>
    void BuildPictures()
    {
        var popup = Ui.Window("goProfileChangePanel", 600, 540, Texts.GetPlayerInfo(0));
        popup.SetParent(Object);
        popup.CloseButton("20_xBtn_profile", OnBtn);
        // Four to a row by remainder and quotient: picture 5 is column 1, row 1, so x is 136 - 204
        // = -68 and y is 110 - 140 = -30. The number in the object's name is what ClickProfile
        // later cuts out, so name and avatar must use the same i.
        for (var i = 0; i < PeopleRules.Pictures; i++)
        {
            var picture = popup.Icon(PicturePrefix + i, $"avatar/{i}", (i % 4 * 136 - 204, 110 - i / 4 * 140), 118);
            (picture.TakesInput, picture.Pressed) = (true, ClickProfile);
        }
        // A single tick serves all pictures; ShowCheck moves it to the chosen one before the popup
        // opens.
        goProfileCheck = popup.Icon("goProfileCheck", "icon/done", default, 46).Object;
        popup.SetActive(false);
        goProfileChangePanel = popup;
    }

    void BuildNickname()
    {
        var popup = Ui.Window("goNickChangePanel", 500, 360, Texts.GetStringByKey("NewNick"));
        popup.SetParent(Object);
        popup.CloseButton("20_xBtn_Nick", OnBtn);
        popup.Label("nickDesc", Texts.GetLogin(13), (0, 82), TextStyles.Soft, 420);
        // The field only limits the length; Register puts the text through NicknameRules before it
        // is sent.
        nickInput = popup.Field("nickInput", Texts.GetLogin(12), (0, 34), 380, 56, maxLength: 12);
        nickInput.Submitted = _ => Register();
        nickErrorMsg = popup.Label("nickErrorMsg", "", (0, -26), TextStyles.Bad with { Size = 18 }, 420);
        // Lies on the same spot as the error label; ShowError switches the two so that they do not
        // cover each other.
        labOnlyOneMsg = popup.Label("labOnlyOneMsg", Hub.m_SourceTextData.GetGotchaTime("OnceNick"), (0, -26), TextStyles.Caption with { Size = 16 }, 420);
        popup.Button("NickRegistBtn", Texts.GetOK(), (0, -108), ButtonSkins.Green).Pressed = OnBtn;
        popup.SetActive(false);
        goNickChangePanel = popup;
    }
}
