using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>
/// Enter and space press what the guide's hand points at, or what leads on in a window: the thing that is marked for it, the green button,
/// or the only one there is. What costs something or ends the game wants to be pressed itself.
/// </summary>
public static class EnterKey
{
    static readonly HashSet<string> Prices = ["icon/coin", "icon/bucks", "icon/gotcha", "icon/energy"];

    /// <summary>One press, one window: a key that is held goes no further.</summary>
    static bool isHeld;

    /// <param name="isBusy">The game takes no presses. A press may be what keeps it busy, and the key comes up meanwhile.</param>
    public static void Check(bool isBusy = false)
    {
        if (Input.WasReleased(Key.Enter) || Input.WasReleased(Key.Space))
            isHeld = false;
        if (isHeld || !Input.Typed.Any(static typed => typed is { Kind: InputKind.KeyDown, Key: Key.Enter or Key.Space }))
            return;
        isHeld = true;
        if (!isBusy && !TextInput.IsTyping && Find() is { } found)
            UiInput.Press(found);
    }

    static Widget? Find()
    {
        if (TutorialMgr.Instance?.PointsAt is { } shown)
            return MayPress(shown) ? shown : null;
        if (TopWindow() is not { } window)
            return null;
        var things = UiTree.Shown.Where(widget => widget.HomeWindow() == window).ToArray();
        if (Array.Find(things, static widget => widget.TakesEnter && MayPress(widget)) is { } marked)
            return marked;
        var buttons = things.OfType<Button>().ToArray();
        var green = Array.FindAll(buttons, static button => button.Skin?.Sprite == ButtonSkins.Green.Sprite);
        // a page's buttons each do something of their own
        return !BackKey.IsPage(window) && (green.Length > 0 ? green : buttons) is [var one] && MayPress(one) ? one : null;
    }

    /// <summary>The one that a press beside its buttons would reach.</summary>
    static Panel? TopWindow()
    {
        var shown = UiTree.Shown;
        for (var i = shown.Count - 1; i >= 0; i--)
            if (shown[i] is { TakesInput: true, IsOn: true, HomePanel.Layer: >= MainScene.WindowLayer } reached)
                return reached.HomeWindow();
        return null;
    }

    static bool MayPress(Widget widget) => widget is { IsOn: true, TakesInput: true } and not Button { IsDisabled: true } and not Button { NeedsPointer: true }
        && !Prices.Contains(widget.Object.GetInChildren<IconText>()?.Icon.Name ?? "")
        && UiTree.Hit(Vector2.Transform(default, widget.Place)) == widget;
}

public static partial class Ui
{
    /// <summary>It is what its window is there for.</summary>
    public static Button ByEnter(this Button button)
    {
        button.TakesEnter = true;
        return button;
    }

    /// <summary>It costs something or ends the game, so Enter doesn't press it.</summary>
    public static Button ByHandOnly(this Button button)
    {
        button.NeedsPointer = true;
        return button;
    }
}
