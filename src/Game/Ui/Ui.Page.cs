using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public static partial class Ui
{
    const float PageOpening = 0.18f;

    /// <summary>Paper over water that covers the whole screen, with a way back, a title and the player's money.</summary>
    public static SceneObject Page(string name, Func<UI_SystemFont, string> title, string backName, Action<SceneObject> back)
    {
        var page = Ground(name, "water");
        page.WayOut = page.Object.RoundButton(backName, "sign/left", (-280, 438), "coral", 54);
        page.WayOut.Pressed = back;
        var heading = page.Object.Label("Title", "", (-242, 440), TextStyles.HeadOver with { Size = 26 }, 106, 52, TextAlign.Left).Says(title);
        heading.LineHeight = 1;
        InfoMoneyBar.Build(page.Object);
        var rise = page.Object.Add<PageRise>();
        (rise.Still, rise.Duration, rise.Ease, rise.ReplaysWhenShown) = ([.. page.Object.Children], PageOpening, Eases.CubicOut, true);
        page.Object.Sprite("Sheet", "page", (0, -70), 620, 800);
        return page.Object;
    }

    /// <summary>A picture that covers the whole screen and all that was open before it; nothing beneath is drawn or pressed.</summary>
    public static Panel Ground(string name, string art)
    {
        var ground = Rising(name);
        ground.Leaves = new(0.12f);
        ground.Object.FadesIn(PageOpening);
        var picture = ground.Object.Sprite("Ground", art, default, Screen.Width, Screen.Height);
        (picture.TakesInput, picture.HidesAll) = (true, true);
        return ground;
    }

    /// <summary>Along the upper edge of a <see cref="Page"/>.</summary>
    public static PageTabs Tabs(this SceneObject page, Action<SceneObject> pressed, params (string Name, string Icon, Func<UI_SystemFont, string> Text)[] tabs)
    {
        var bar = page.Group("Tabs", (0, 330)).Add<PageTabs>();
        var pitch = 608f / tabs.Length;
        bar.Tabs = [.. tabs.Select((tab, i) =>
        {
            var sprite = bar.Object.Sprite(tab.Name, "tab", ((i - (tabs.Length - 1) / 2f) * pitch, 0), pitch - 5, 48);
            (sprite.Pivot, sprite.TakesInput, sprite.Pressed, sprite.PressSound) = (new(0.5f, 0), true, pressed, AudioClips.Get("Tab"));
            var caption = sprite.Object.IconText("Caption", "", (0, 23), TextStyles.OnDark, tab.Icon, 30, pitch - 22);
            caption.Label.Says(tab.Text);
            return sprite;
        })];
        return bar;
    }
}
