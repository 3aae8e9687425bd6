using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// The back key goes where a finger would: to what lies on top of the screen. A screen with a check of its own decides itself, any
/// other window is left by the button that leads out of it. What is covered hears nothing.
/// </summary>
public static class BackKey
{
    static readonly HashSet<object> Asked = [];

    /// <summary>False when nothing lies over the scene itself.</summary>
    public static bool Press()
    {
        Asked.Clear();
        var shown = UiTree.Shown;
        for (var i = shown.Count - 1; i >= 0; i--)
        {
            var widget = shown[i];
            if (!widget.TakesInput || !widget.IsOn)
                continue;
            // a window is heard by itself when it closes, a page by the button that leads back
            var back = WindowOf(widget) is { WayOut: { } button } window && IsPage(window) ? button : null;
            if (IsTakenAbove(widget.Object))
            {
                back?.SoundPress();
                return true;
            }
            if (widget.HomePanel is { Layer: >= MainScene.WindowLayer } && CoversScreen(widget))
                return true;
        }
        return false;
    }

    /// <summary>What was opened last is a window, and no page.</summary>
    public static bool IsWindowOnTop()
    {
        var shown = UiTree.Shown;
        for (var i = shown.Count - 1; i >= 0; i--)
            if (WindowOf(shown[i]) is { } window)
                return !IsPage(window);
        return false;
    }

    /// <summary>It covers the whole screen with a ground of its own.</summary>
    public static bool IsPage(Panel panel) => panel.Object.Children.Any(static piece => piece.Widget is { HidesAll: true });

    /// <summary>The button that a window ends with: its way out, or the only one it has.</summary>
    public static Button? WayOut(Panel window) => window.WayOut is { Object.ActiveInHierarchy: true } out_ ? out_ : OnlyButton(window);

    static Panel? WindowOf(Widget widget)
    {
        var panel = widget.HomePanel;
        while (panel is { Rises: false })
            panel = panel.HomePanel;
        return panel;
    }

    static bool IsTakenAbove(SceneObject? thing)
    {
        for (; thing is not null; thing = thing.Parent)
        {
            if (thing.Get<IBackKey>() is { } screen && Asked.Add(screen) && screen.CheckBackKey())
                return true;
            if (thing.Get<Panel>() is { Rises: true } window && Asked.Add(window) && WayOut(window) is { } button)
            {
                if (CanBePressed(button))
                    button.Pressed?.Invoke(button.Object);
                return true;
            }
        }
        return false;
    }

    static Button? OnlyButton(Panel window)
    {
        Button? only = null;
        foreach (var widget in UiTree.Shown)
            if (widget is Button button && button.Object.GetInParents<Panel>() == window)
            {
                if (only is not null)
                    return null;
                only = button;
            }
        return only;
    }

    static bool CanBePressed(Button button) => button is { IsOn: true, IsDisabled: false } && UiTree.Hit(Vector2.Transform(default, button.Place)) == button;

    static bool CoversScreen(Widget widget)
    {
        const float x = Screen.Width / 2 - 1, y = Screen.Height / 2 - 1;
        return widget.Contains(new(-x, -y)) && widget.Contains(new(x, y));
    }
}
