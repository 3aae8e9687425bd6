using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>An icon with its name below it, as the menus at the edges have them. It gives way a little under the finger.</summary>
static class MenuIcon
{
    static readonly Vector3 Held = new(0.9f, 0.9f, 1);

    /// <summary>On the bar at the bottom.</summary>
    public static SceneObject DockIcon(this SceneObject bar, string name, string icon, float x, Func<UI_SystemFont, string> text, Action<SceneObject> pressed)
    {
        var area = Area(bar, name, (x, 0), 100, 84, pressed);
        area.Icon("Icon", "icon/" + icon, (0, 12), 52);
        area.Label("Label", "", (0, -27), TextStyles.CaptionOver with { Size = 15 }, 98).Says(text);
        return area;
    }

    /// <summary>On a disc over the scene.</summary>
    public static SceneObject SideIcon(this SceneObject menu, string name, string icon, (float X, float Y) at, Func<UI_SystemFont, string> text, Action<SceneObject> pressed)
    {
        var area = Area(menu, name, at, 72, 70, pressed);
        area.Sprite("Disc", "disc", (0, 4), 52, 52);
        area.Icon("Icon", "icon/" + icon, (0, 5), 40);
        // long names take a second line and keep their size
        var label = area.Label("Label", "", (0, -32), TextStyles.CaptionOver with { Size = 13 }, 80, 30);
        label.LineHeight = 1.06f;
        label.Says(text);
        return area;
    }

    static SceneObject Area(SceneObject parent, string name, (float X, float Y) at, float width, float height, Action<SceneObject> pressed)
    {
        var area = parent.Area(name, at, width, height);
        area.TakesInput = true;
        area.Pressed = pressed;
        area.Held = static (icon, down) => icon.LocalScale = down ? Held : Vector3.One;
        return area.Object;
    }
}
