using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>
/// Enter and space press the button that a window leads on with: the green one, or the only one there is. What costs something or
/// ends the game wants to be pressed itself.
/// </summary>
public static class EnterKey
{
    static readonly HashSet<string> Prices = ["icon/coin", "icon/bucks", "icon/gotcha", "icon/energy"];

    /// <summary>One press, one window: a key that is held goes no further.</summary>
    static bool isHeld;

    public static void Check()
    {
        if (Input.WasReleased(Key.Enter) || Input.WasReleased(Key.Space))
            isHeld = false;
        if (isHeld || !Input.Typed.Any(static typed => typed is { Kind: InputKind.KeyDown, Key: Key.Enter or Key.Space }))
            return;
        isHeld = true;
        if (!TextInput.IsTyping && Find() is { } button)
            button.Pressed?.Invoke(button.Object);
    }

    static Button? Find()
    {
        if (TopWindow() is not { } window)
            return null;
        var buttons = UiTree.Shown.OfType<Button>().Where(button => button.Object.GetInParents<Panel>() == window).ToArray();
        var green = buttons.Where(static button => button.Skin?.Sprite == ButtonSkins.Green.Sprite).ToArray();
        return (green.Length > 0 ? green : buttons) is [var one] && MayPress(one) ? one : null;
    }

    /// <summary>The one that a press beside its buttons would reach. Pages have none that leads on.</summary>
    static Panel? TopWindow()
    {
        var shown = UiTree.Shown;
        for (var i = shown.Count - 1; i >= 0; i--)
            if (shown[i] is { TakesInput: true, IsOn: true, HomePanel: { Layer: >= MainScene.WindowLayer } home })
            {
                while (home is ScrollView && home.HomePanel is { } around)
                    home = around;
                return BackKey.IsPage(home) ? null : home;
            }
        return null;
    }

    static bool MayPress(Button button) => button is { IsOn: true, IsDisabled: false, NeedsPointer: false }
        && !Prices.Contains(button.Object.GetInChildren<IconText>()?.Icon.Name ?? "")
        && UiTree.Hit(Vector2.Transform(default, button.Place)) == button;
}

public static partial class Ui
{
    /// <summary>It costs something or ends the game, so Enter doesn't press it.</summary>
    public static Button ByHandOnly(this Button button)
    {
        button.NeedsPointer = true;
        return button;
    }
}
