using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>Turns the window's polled state into events. To be asked after every poll, or short presses would get lost.</summary>
sealed class WindowInput(Func<Vector2, Vector2> toVirtual)
{
    static readonly Dictionary<KeyboardKey, Key> Keys = new()
    {
        [KeyboardKey.Escape] = Key.Escape,
        [KeyboardKey.Enter] = Key.Enter,
        [KeyboardKey.KpEnter] = Key.Enter,
        [KeyboardKey.Backspace] = Key.Backspace,
        [KeyboardKey.Delete] = Key.Delete,
        [KeyboardKey.Left] = Key.Left,
        [KeyboardKey.Right] = Key.Right,
        [KeyboardKey.Up] = Key.Up,
        [KeyboardKey.Down] = Key.Down,
        [KeyboardKey.Home] = Key.Home,
        [KeyboardKey.End] = Key.End,
        [KeyboardKey.Tab] = Key.Tab,
    };

    static readonly Dictionary<KeyboardKey, Key> KeysWithControl = new()
    {
        [KeyboardKey.C] = Key.Copy,
        [KeyboardKey.V] = Key.Paste,
        [KeyboardKey.X] = Key.Cut,
        [KeyboardKey.A] = Key.SelectAll,
    };

    readonly List<(KeyboardKey Button, Key Key)> held = [];
    Vector2 mouse = new(float.NaN);
    bool focused = Raylib.IsWindowFocused();
    bool minimised;

    public void Collect()
    {
        CollectWindow();
        CollectPointer();
        CollectKeys();
    }

    void CollectWindow()
    {
        if (Raylib.WindowShouldClose())
            Input.Post(new(InputKind.CloseAsked));
        if (Raylib.IsWindowMinimized() != minimised)
            Input.Post(new((minimised = !minimised) ? InputKind.Minimised : InputKind.Restored));
        if (Raylib.IsWindowFocused() != focused)
            Input.Post(new((focused = !focused) ? InputKind.FocusGained : InputKind.FocusLost));
    }

    void CollectPointer()
    {
        var now = Raylib.GetMousePosition();
        var position = toVirtual(now);
        if (now != mouse)
            Input.Post(new(InputKind.PointerMove, position));
        mouse = now;
        if (Raylib.IsMouseButtonPressed(MouseButton.Left))
            Input.Post(new(InputKind.PointerDown, position));
        if (Raylib.IsMouseButtonReleased(MouseButton.Left))
            Input.Post(new(InputKind.PointerUp, position));
        if (Raylib.GetMouseWheelMoveV() is var turns && turns != Vector2.Zero)
            Input.Post(new(InputKind.Wheel, turns));
    }

    void CollectKeys()
    {
        for (var i = held.Count - 1; i >= 0; i--)
        {
            var (button, key) = held[i];
            if (Raylib.IsKeyPressedRepeat(button))
                Input.Post(new(InputKind.KeyDown, Key: key));
            if (Raylib.IsKeyDown(button))
                continue;
            Input.Post(new(InputKind.KeyUp, Key: key));
            held.RemoveAt(i);
        }
        var withControl = HoldsControl();
        while (Raylib.GetKeyPressed() is var code and not 0)
            if (withControl && KeysWithControl.TryGetValue((KeyboardKey)code, out var key) || Keys.TryGetValue((KeyboardKey)code, out key))
                Press((KeyboardKey)code, key);
        while (Raylib.GetCharPressed() is var character and not 0)
            if (Rune.IsValid(character))
                Input.Post(new(InputKind.Text, Text: new Rune(character).ToString()));
    }

    /// <summary>A key may be up again already, or be down for the second time since the last poll.</summary>
    void Press(KeyboardKey button, Key key)
    {
        if (held.Remove((button, key)))
            Input.Post(new(InputKind.KeyUp, Key: key));
        Input.Post(new(InputKind.KeyDown, Key: key));
        if (Raylib.IsKeyDown(button))
            held.Add((button, key));
        else
            Input.Post(new(InputKind.KeyUp, Key: key));
    }

    static bool HoldsControl() =>
        OperatingSystem.IsMacOS()
            ? Raylib.IsKeyDown(KeyboardKey.LeftSuper) || Raylib.IsKeyDown(KeyboardKey.RightSuper)
            : Raylib.IsKeyDown(KeyboardKey.LeftControl) || Raylib.IsKeyDown(KeyboardKey.RightControl);
}
