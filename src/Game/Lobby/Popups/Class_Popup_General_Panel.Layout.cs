/*
 * Builds the message window and switches it between its picture, up to three prizes and an extra
 * line under the text. Build creates the widgets once and leaves the window inactive; the other
 * methods only change them. ShowPrizes turns prizes into icon names and captions and passes them
 * to ShowIcons. ShowLine also sets the height of both text labels, so it has to run before
 * ShowIcons when there are prizes, or it would undo the lower place of the centred text.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

public sealed partial class Class_Popup_General_Panel
{
    const float TextWidth = 470, TextHeight = 160, PrizePitch = 150;
    const int MostPrizes = 3;
    static readonly TextStyle Message = TextStyles.Body with { Size = 22 };
    static readonly TextStyle BelowPrize = TextStyles.Soft with { Size = 17 };

    public static Class_Popup_General_Panel Build(SceneObject parent, VeskUI_Popup_Control control)
    {
        var root = Ui.PlainWindow("Popup_General", 536, 406);
        root.SetParent(parent);
        root.Get<Panel>()!.Layer = MainScene.MessageLayer;
        root.SetActive(false);
        root.Sprite("Glow", "glow/sun", (0, 118), 190, 150);
        root.Icon("Twinkle", "twinkle/sun", (-84, 136), 28);
        root.Icon("Twinkle", "twinkle/coral", (80, 142), 16);
        root.Icon("Twinkle", "twinkle/sun", (92, 88), 22);
        var popup = root.Add<Class_Popup_General_Panel>();
        popup.Root = root;
        popup.Tween_scale_panel = root.Get<TweenScale>()!;
        popup.Picture = root.Icon("Picture", "icon/bell", (0, 118), 96);
        popup.Prizes = root.Group("Prizes", (0, 82));
        popup.Prizes.Rays("Rays", (0, 2), 204);
        // One icon for each possible prize is made here, and ShowIcons later only switches and
        // moves them.
        popup.Prize = [.. Enumerable.Range(0, MostPrizes).Select(i => RewardIconMgr.Build(popup.Prizes, $"Prize_{i}", default, 122))];
        popup.text_Label = root.Label("text_Label", "", (0, -18), Message, TextWidth, TextHeight, TextAlign.Left);
        popup.text_Label_Center = root.Label("text_Label_Center", "", (0, -18), Message, TextWidth, TextHeight);
        popup.goPlusRpoint = root.Group("goPlusRpoint", (0, -62));
        // The order matters: No, Yes and OK read this array by index 0, 1 and 2.
        popup.btn_grp =
        [
            root.Button("2_negative_btn", "", (-124, -138), ButtonSkins.Grey, height: 70),
            root.Button("2_positive_btn", "", (124, -138), ButtonSkins.Green, height: 70),
            root.Button("3_positive_btn_ok", "", (0, -138), ButtonSkins.Green, height: 70),
        ];
        popup.labPlusRPoint = popup.goPlusRpoint.Amount("goPlusRpPointGrp", "", default, "icon/gotcha");
        popup.labSpendBucksOrCoin = popup.goPlusRpoint.Amount("goSpendBucksOrCoin", "", default, "icon/bucks");
        foreach (var button in popup.btn_grp)
            button.Pressed = control.OnClick_GeneralPopup;
        return popup;
    }

    /// <summary>They take the picture's place, and the words step back. Without any, it is a message again.</summary>
    public void ShowPrizes(params (int Id, int Count)[] won)
    {
        // A single prize has the full text width and gets its name with the count; several prizes,
        // or a membership, get the shorter count text.
        var hasRoom = won.Length == 1 && won[0].Id != PrizeIds.Membership;
        ShowIcons([.. won.Select(prize => (RewardIconMgr.NameOf(prize.Id), hasRoom ? PrizeNames.Of(prize.Id, prize.Count) : RewardIconMgr.CountOf(prize.Id, prize.Count)))]);
    }

    /// <summary>The same for things that are no prizes.</summary>
    public void ShowIcons(params (string Icon, string Count)[] shown)
    {
        Picture.Object.SetActive(shown.Length == 0);
        Prizes.SetActive(shown.Length > 0);
        // The loop runs over the widgets and not over what was passed, so leftovers of an earlier
        // message are hidden and an entry past the third gets no icon.
        for (var i = 0; i < Prize.Length; i++)
        {
            Prize[i].Object.SetActive(i < shown.Length);
            if (i >= shown.Length)
                continue;
            Prize[i].Show(shown[i].Icon, shown[i].Count);
            Prize[i].labRewardCount.Width = shown.Length > 1 ? PrizePitch - 10 : TextWidth;
            // Centres the row on x 0: two prizes stand at -75 and 75, three at -150, 0 and 150.
            Prize[i].Object.LocalPosition = new((i - (shown.Length - 1) / 2f) * PrizePitch, 0, 0);
        }
        text_Label_Center.Style = shown.Length > 0 ? BelowPrize : Message;
        // Without icons the position stays as it is; ShowLine is what puts it back to -18 or 14.
        if (shown.Length > 0)
            text_Label_Center.Object.LocalPosition = new(0, -58, 0);
    }

    /// <summary>The text makes room for the line below it, or takes that room itself.</summary>
    public void ShowLine(bool on)
    {
        goPlusRpoint.SetActive(on);
        foreach (var label in (Label[])[text_Label, text_Label_Center])
        {
            label.Height = on ? 104 : TextHeight;
            label.Object.LocalPosition = label.Object.LocalPosition with { Y = on ? 14 : -18 };
        }
    }
}
