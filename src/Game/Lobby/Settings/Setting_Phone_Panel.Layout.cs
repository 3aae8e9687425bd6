/*
 * Lays out the settings window from top to bottom. Row and Divide both lower the shared y, so the
 * order of the calls in Build is the order on the screen, and a new row pushes down everything
 * after it. AddButtons starts from where y ended up, while AddFooter measures from Bottom.
 * Languages and Terms make popups that hang hidden in the window until they are wanted.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class Setting_Phone_Panel
{
    /// <summary>
    /// Positions count from the middle of the window, so Bottom is -384. Controls is the right edge
    /// of the controls: one 220 wide stands at 242 - 110 = 132 and ends at 242.
    /// </summary>
    const float Height = 768, Bottom = -Height / 2, RowWidth = 518, Controls = 242;

    /// <summary>Where the last row stands; the next finds its place below it. One more needs its 52 in Height, too.</summary>
    float y = Height / 2 - 56;

    [Template("Assets/AB_Prefab/Popup2/Setting_Phone_New")]
    static SceneObject Build()
    {
        var window = Ui.Window("Setting_Phone_New", 568, Height, Texts.GetPopup_Setting(0));
        var panel = window.Add<Setting_Phone_Panel>();
        window.CloseButton("2_X_btn", panel.OnClick_Setting);

        panel.Music = panel.Volume(1, "music", "sky");
        panel.Effects = panel.Volume(2, "sound", "leaf");
        panel.Divide();
        panel.Notices = panel.Row(Texts.GetPopup_Setting(4), "bell").Switch("Notices", (Controls - 45, 0));
        panel.Gifts = panel.Row(Texts.GetPopup_Setting(5), "gift").Switch("Gifts", (Controls - 45, 0));
        panel.PublicProfile = panel.Row(Texts.GetPopup_Setting(18), "friends").Switch("PublicProfile", (Controls - 45, 0));
        panel.Divide();
        panel.Units = panel.Row(Texts.GetPopup_Setting(7), "scale").Segments("6_UnitBtn", (Controls - 110, 0), 220, "kg, m", "lb, ft");
        panel.Row(Texts.GetPopup_Setting(6), "globe").Picker("6_LanguageBtn", Texts.GetLangTxt(GlobalData.AppLanguage), (Controls - 110, 0), 220)
            .Pressed = panel.OnClick_Setting;
        panel.Divide();

        // Comes after the last Divide because it reads y without moving it. Seven rows and three
        // dividers bring y from 328 to -78, which puts the two rows of buttons at -154 and -234.
        panel.AddButtons();
        panel.AddFooter();
        panel.LangSelectPopup = panel.Languages();
        panel.TermsPopup = panel.Terms();
        return window;
    }

    SceneObject Row(string text, string icon)
    {
        // y is lowered before it is used: from 328 the first row lands at 276 and the second at
        // 224.
        var row = Object.Group("Row", (0, y -= 52));
        row.Icon("Icon", "icon/" + icon, (-238, 0), 40);
        row.Label("Label", text, (-208, 0), TextStyles.Body with { Size = 20 }, 210, align: TextAlign.Left);
        return row;
    }

    /// <summary>
    /// The line is drawn 32 below the last row, and the extra 14 sets the next row 66 below it
    /// instead of 52, so the line runs about halfway between them.
    /// </summary>
    void Divide()
    {
        Object.Divider("Divider", y - 32, RowWidth);
        y -= 14;
    }

    Slider Volume(int text, string icon, string color)
    {
        var row = Row(Texts.GetPopup_Setting(text), icon);
        var slider = row.Slider("SoundControl", (66, 0), 224, color);
        // The number sits at the right of the slider, and VolumeNumber on the slider's object is
        // given it to fill.
        slider.Object.Add<VolumeNumber>().Label = row.Label("Percent", "", (224, 0), TextStyles.Soft, 40);
        return slider;
    }

    /// <summary>Help is offered where somebody reads the letters.</summary>
    void AddButtons()
    {
        var hasSupport = GlobalData.SupportMailbox.Length > 0;
        // Columns are 262 apart: 0 stands at -131, 1 at 131. Without a mailbox the terms button
        // has its row to itself, and 0.5 puts it at 0, in the middle.
        Button("TermBtn", Texts.GetPopup_Setting(14), hasSupport ? 0 : 0.5f, 0, ButtonSkins.Sea, "book");
        if (hasSupport)
            Button("AskBtn", Texts.GetHelp(), 1, 0, ButtonSkins.Sea, "mail");
        // Account types up to Guest are offered the login, those above it the logout, both in the
        // same place.
        if (Account.login_SocialType <= Guest)
            Button("LoginBtn", Texts.GetPopup_Setting(17), 0, 1, ButtonSkins.Green, "friends");
        else
            Button("LogOutBtn", Texts.GetPopup_Setting(9), 0, 1, ButtonSkins.Grey, "exit");
        Button("9_UnRegistBtn", Texts.GetPopup_Setting(19), 1, 1, ButtonSkins.Grey, "");

        // An empty icon is passed on as empty, not as a bare "icon/" path.
        void Button(string name, string text, float column, int row, ButtonSkin skin, string icon) =>
            Object.Button(name, text, (-131 + 262 * column, y - 76 - 80 * row), skin, 250, 62, icon.Length > 0 ? "icon/" + icon : "").Pressed = OnClick_Setting;
    }

    void AddFooter()
    {
        var version = $"{Texts.GetPopup_Setting(11)} {GlobalData.VersionIntToString(GlobalData.ClientVersion)}";
        // Only a server version above the client's counts as old. The text then moves to -80 and
        // narrows to 330, so it ends at 85, and the update button, 150 wide at 176, begins at 101.
        var isOld = GlobalData.ClientVersion < Account.ServerVersion;
        var text = $"{GameMain.NICKNAME}   #{Account.userIndexID}   ·   {version}";
        Object.Label("curVer", text, (isOld ? -80 : 0, Bottom + 72), TextStyles.Caption with { Size = 16 }, isOld ? 330 : 480);
        if (!isOld)
            return;
        Object.Label("serverVer", $"{Texts.GetPopup_Setting(12)} {GlobalData.VersionIntToString(Account.ServerVersion)}", (-80, Bottom + 48), TextStyles.Caption, 330);
        Object.Button("UpdateBtn", Texts.GetPopup_Setting(13), (176, Bottom + 64), ButtonSkins.Yellow, 150, 50).Pressed = OnClick_Setting;
    }

    SceneObject Languages()
    {
        var slots = GlobalData.SpokenLanguages.ToArray();
        // Rounds up for an odd count: 5 languages take 3 rows, and the window becomes 120 + 234 =
        // 354 high.
        var rows = (slots.Length + 1) / 2;
        var popup = Ui.Window("LangSelectPopup", 520, 120 + 78 * rows, Texts.GetPopup_Setting(6));
        popup.SetParent(Object);
        popup.CloseButton("LangXBtn", OnClick_Setting);
        for (var i = 0; i < slots.Length; i++)
        {
            var skin = slots[i] == GlobalData.AppLanguage ? ButtonSkins.Yellow : ButtonSkins.Sea;
            // Fills two columns row by row: of 5 languages in 3 rows, i = 3 goes to the right
            // column at 119 and the second row at 117 - 64 - 78 = -25.
            popup.Button($"3_LangBtn_{slots[i]}", Texts.GetLangTxt(slots[i]), (-119 + 238 * (i % 2), 39 * rows - 64 - 78 * (i / 2)), skin, 224, 62)
                .Pressed = OnClickLanguage;
        }
        popup.SetActive(false);
        return popup;
    }

    SceneObject Terms()
    {
        // Titles and texts of both the terms and the privacy part come from this one table, under
        // the four keys used below.
        var terms = TextTable.Load("Data/Terms/");
        var popup = Ui.Window("TermsPopup", 560, 700, terms["TermsTitle"]);
        popup.SetParent(Object);
        popup.CloseButton("TermXBtn", OnClick_Setting);
        popup.Label("Terms", terms["Terms"], (0, 110), TextStyles.Body, 490, 300);
        popup.Label("PrivacyTitle", terms["PrivacyTitle"], (0, -74), TextStyles.Head with { Size = 22 }, 490);
        popup.Label("Privacy", terms["Privacy"], (0, -200), TextStyles.Body, 490, 200);
        popup.SetActive(false);
        return popup;
    }
}
