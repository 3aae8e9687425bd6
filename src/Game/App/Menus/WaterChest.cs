/*
 * Keeps icons behind one button: Build makes the button and a closed panel, which callers then
 * fill through Icon. The button, the veil, a pressed icon, the back key and disabling all go
 * through Show, which switches the panel and lays it out anew at each opening. Update carries the
 * red dots of the icons to the button outside.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Before a cast the water is the picture: what else can be opened from there waits behind one button.</summary>
public sealed class WaterChest : Component, IBackKey
{
    const int InLine = 4;
    const float Pitch = 86, Margin = 14;

    Grid icons = null!;
    Sprite glass = null!;
    SceneObject chest = null!, news = null!;

    /// <summary>The red dots inside; one on an icon that is there shows outside too.</summary>
    public SceneObject[] Dots { get; set; } = [];

    public static WaterChest Build(SceneObject parent, (float X, float Y) at)
    {
        var menu = parent.Group("WaterChest", at).Add<WaterChest>();
        var button = menu.Object.SideIcon("WaterChest_btn", "chest", default, static texts => texts.GetStringByKey("IconName_More"), _ => menu.Show(true));
        menu.news = button.RedDot("RedDot", (24, 26)).Object;

        var panel = menu.Object.Group("Chest").Add<Panel>();
        (panel.Layer, panel.Rises, menu.chest) = (MainScene.WindowLayer, true, panel.Object);
        var veil = menu.chest.Veil();
        (veil.Color, veil.Pressed) = (Palette.Veil.WithAlpha(0.25f), _ => menu.Show(false));
        // The veil hangs under a menu that stands at the given place, so it is moved back by as
        // much: a menu at (100, 50) puts it at (-100, -50).
        veil.Object.LocalPosition = new(-at.X, -at.Y, 0);
        menu.glass = menu.chest.Sprite("Glass", "glass", default, Pitch, Pitch);
        menu.glass.TakesInput = true;
        menu.icons = menu.chest.Group("Icons").Add<Grid>();
        (menu.icons.CellWidth, menu.icons.CellHeight, menu.icons.LineCount) = (Pitch, Pitch, InLine);
        menu.chest.SetActive(false);
        return menu;
    }

    public SceneObject Icon(string name, string icon, Func<UI_SystemFont, string> text) =>
        icons.Object.SideIcon(name, icon, default, text, pressed =>
        {
            Show(false);
            Hub.OnClickBTN(pressed);
        });

    /// <summary>
    /// Asks the dot and its icon for their own state only: while the chest is closed nothing in it
    /// is active as a whole, and the news would be lost.
    /// </summary>
    public override void Update() => news.SetActive(Dots.Any(static dot => dot.ActiveSelf && dot.Parent!.ActiveSelf));

    public override void OnDisabled() => Show(false);

    public bool CheckBackKey()
    {
        // Read before closing, for the key counts as used only if the chest was open.
        var isOpen = chest.ActiveSelf;
        Show(false);
        return isOpen;
    }

    /// <summary>As large as what there is just now, below its button.</summary>
    void Show(bool on)
    {
        chest.SetActive(on);
        if (!on)
            return;
        icons.Reposition();
        // Five icons make 4 columns and 2 rows, so the glass is 358 by 186 and the first icon's
        // centre lies at (-274, -96).
        var count = icons.Object.Children.Count(static icon => icon.ActiveSelf);
        var (columns, rows) = (Math.Min(count, InLine), (count + InLine - 1) / InLine);
        var (width, height) = (columns * Pitch + Margin, rows * Pitch + Margin);
        var (right, top) = (34f, -46f);
        glass.SetSize(width, height);
        glass.Object.LocalPosition = new(right - width / 2, top - height / 2, 0);
        icons.Object.LocalPosition = new(right - width + (Margin + Pitch) / 2, top - (Margin + Pitch) / 2, 0);
    }
}
