using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public static partial class Ui
{
    const float Band = 66;

    /// <summary>
    /// The one look of all popups: it darkens what lies behind it, takes all presses there, opens with a small bounce each time
    /// it is shown, and shrinks away when it closes. Hang the content under what this gives back; its centre is the centre of the hull.
    /// </summary>
    public static SceneObject Window(string name, float width, float height, string title = "", string color = "sea")
    {
        var window = Hull(name, width, height, "panel/" + color);
        Palette.TryGet(color, out var hull);
        window.Label("Title", title, (0, height / 2 - Band / 2), TextStyles.BannerOn(hull) with { Size = 30 }, width - 130);
        return window;
    }

    /// <summary>A <see cref="Window"/> without a title: paper up to its edge.</summary>
    public static SceneObject PlainWindow(string name, float width, float height, string color = "sea") =>
        Hull(name, width, height, "panel_bare/" + color);

    /// <summary>What every window and page begins with: it comes to lie over all that was open before.</summary>
    public static Panel Rising(string name)
    {
        var panel = new SceneObject(name).Add<Panel>();
        (panel.Layer, panel.Rises, panel.Leaves) = (MainScene.WindowLayer, true, new(0.13f, Scale: 0.9f));
        return panel;
    }

    /// <summary>The window, page or screen that it belongs to; a list is a part of what it lies on.</summary>
    public static Panel? HomeWindow(this Widget widget)
    {
        var home = widget.HomePanel;
        while (home is ScrollView { HomePanel: { } around })
            home = around;
        return home;
    }

    static SceneObject Hull(string name, float width, float height, string art)
    {
        var panel = Rising(name);
        panel.SetSize(width, height);
        panel.Object.Veil().Object.FadesIn(0.15f);
        panel.Object.Sprite("Hull", art, default, width, height);
        panel.Object.OpensWithBounce();
        panel.Object.Add<WindowSound>();
        return panel.Object;
    }

    /// <summary>The title of a <see cref="Window"/>.</summary>
    public static Label Title(this SceneObject window) => window.Find("Title")!.Get<Label>()!;

    /// <summary>The round one in the upper right corner of a <see cref="Window"/>.</summary>
    public static Button CloseButton(this SceneObject window, string name, Action<SceneObject> pressed)
    {
        var hull = window.Get<Panel>()!;
        var button = window.RoundButton(name, "sign/close", (hull.Width / 2 - 34, hull.Height / 2 - 30), "coral", 46);
        button.Pressed = pressed;
        return hull.WayOut = button;
    }

    /// <summary>False when it wasn't open.</summary>
    public static bool Close(this SceneObject window)
    {
        var wasOpen = window.ActiveSelf;
        window.SetActive(false);
        return wasOpen;
    }

    /// <summary>Darkens everything behind the siblings that follow, and keeps presses from it.</summary>
    public static Veil Veil(this SceneObject parent, string name = "Veil")
    {
        // larger than the screen, as it grows with its window
        var veil = parent.Piece<Veil>(name, default, Screen.Width * 1.4f, Screen.Height * 1.4f);
        veil.Color = Palette.Veil;
        veil.TakesInput = true;
        return veil;
    }

    /// <summary>A glow with slowly turning rays, behind what deserves it.</summary>
    public static SceneObject Rays(this SceneObject parent, string name, (float X, float Y) at, float size)
    {
        var rays = parent.Group(name, at);
        rays.Sprite("Glow", "glow/sun", default, size * 1.1f, size * 1.1f);
        var turning = rays.Sprite("Rays", "rays", default, size, size).Object.Add<csRotateEvent>();
        (turning.IsFlat, turning.RotateTime) = (true, 30);
        return rays;
    }

    /// <summary>A small bounce whenever it is shown.</summary>
    public static TweenScale OpensWithBounce(this SceneObject window)
    {
        var bounce = window.Add<TweenScale>();
        (bounce.From, bounce.To) = (new(0.85f, 0.85f, 1), new(1, 1, 1));
        (bounce.Duration, bounce.Ease, bounce.ReplaysWhenShown) = (0.22f, Eases.BackOut, true);
        return bounce;
    }

    /// <summary>From nothing, whenever it is shown.</summary>
    static void FadesIn(this SceneObject thing, float seconds)
    {
        var fade = thing.Add<TweenAlpha>();
        (fade.From, fade.Duration, fade.Ease, fade.ReplaysWhenShown) = (0, seconds, Eases.CubicOut, true);
    }
}
