using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Celebrates the first catch of a species, or its new record.</summary>
public sealed class NewFishPopup : Component
{
    public Label Title { get; set; } = null!;
    public Sprite Icon { get; set; } = null!;
    public IconText Prize { get; set; } = null!;

    /// <summary>Shown when the window has opened.</summary>
    public SceneObject Effect { get; set; } = null!;

    static UI_SystemFont Texts => VeskUI_Control.instance.m_UI_SystemFont;

    public static NewFishPopup Build(SceneObject parent)
    {
        var window = Ui.Window("NewFishPopup", 420, 330, color: "coral");
        window.SetParent(parent);
        window.LocalPosition = new(0, -216, 0);
        // the fish above stays in sight: it is what this is about
        var veil = window.Find("Veil")!;
        veil.LocalPosition = -window.LocalPosition;
        veil.Get<Veil>()!.Color = Palette.Ink.WithAlpha(0.3f);
        window.SetActive(false);
        var popup = window.Add<NewFishPopup>();
        popup.Title = window.Title();
        popup.Effect = window.Rays("Effect", (0, 40), 210);
        popup.Icon = window.Icon("Icon", "con_new", (0, 42), 96);
        popup.Prize = window.Amount("Prize", "", (0, -42), "icon/bucks", 150, 46);
        var close = window.Button("2_Close_NewFish_btn", "", (0, -112), ButtonSkins.Green).Says(static texts => texts.GetPopup_Reward(3));
        close.Pressed = popup.OnClickClose;
        window.Get<TweenScale>()!.Finished = popup.OnFinishOpenPopup;
        return popup;
    }

    /// <param name="count">Bucks for a first catch, shells for a record.</param>
    public void ShowPopup(bool isNewFish, int count)
    {
        Title.Text = Texts.GetResult(isNewFish ? 7 : 8);
        Icon.Name = isNewFish ? "con_new" : "con_big";
        Prize.Icon.Name = isNewFish ? "icon/bucks" : "icon/gotcha";
        Prize.Text = $"+{count}";
        Effect.SetActive(false);
        Object.SetActive(true);
    }

    public void OnFinishOpenPopup() => Effect.SetActive(true);

    public void OnClickClose(SceneObject button) => Close();

    /// <summary>False when it wasn't open.</summary>
    public bool Close()
    {
        if (!Object.ActiveSelf)
            return false;
        Object.SetActive(false);
        return true;
    }
}
