using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class Class_Popup_General_Panel
{
    const float TextWidth = 470, TextHeight = 160;
    static readonly TextStyle Message = TextStyles.Body with { Size = 22 };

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
        popup.text_Label = root.Label("text_Label", "", (0, -18), Message, TextWidth, TextHeight, TextAlign.Left);
        popup.text_Label_Center = root.Label("text_Label_Center", "", (0, -18), Message, TextWidth, TextHeight);
        popup.goPlusRpoint = root.Group("goPlusRpoint", (0, -62));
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
