/*
 * Compares the window's polled state with what the last pass remembered and posts the differences
 * as input events. One Collect goes through the window, then the pointer, then the keys, and the
 * fields carry focus, mouse position and held keys over to the next pass. Raylib's queues of
 * pressed keys and characters are read until they return 0. Every event leaves through Post, which
 * also restarts the time of rest.
 */
using System.Diagnostics;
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
        [KeyboardKey.Space] = Key.Space,
    };

    static readonly Dictionary<KeyboardKey, Key> KeysWithControl = new()
    {
        [KeyboardKey.C] = Key.Copy,
        [KeyboardKey.V] = Key.Paste,
        [KeyboardKey.X] = Key.Cut,
        [KeyboardKey.A] = Key.SelectAll,
    };

    static readonly KeyboardKey[] Controls = OperatingSystem.IsMacOS() ? [KeyboardKey.LeftSuper, KeyboardKey.RightSuper] : [KeyboardKey.LeftControl, KeyboardKey.RightControl];

    /// <summary>
    /// The Key is kept with its button, so that C pressed with control still ends as Copy when
    /// control is let go first.
    /// </summary>
    readonly List<(KeyboardKey Button, Key Key)> held = [];
    readonly LeftButton button = new();
    /// <summary>
    /// NaN equals nothing, so the first pass posts a move wherever the mouse is.
    /// </summary>
    Vector2 mouse = new(float.NaN);
    bool focused = Raylib.IsWindowFocused();
    bool minimised;
    long lastAt = Stopwatch.GetTimestamp();

    /// <summary>How long the player has done nothing.</summary>
    public double SecondsOfRest => Stopwatch.GetElapsedTime(lastAt).TotalSeconds;

    public void Collect()
    {
        CollectWindow();
        CollectPointer();
        CollectKeys();
    }

    void CollectWindow()
    {
        if (Raylib.WindowShouldClose())
            Post(new(InputKind.CloseAsked));
        if (Raylib.IsWindowMinimized() != minimised)
            Post(new((minimised = !minimised) ? InputKind.Minimised : InputKind.Restored));
        if (Raylib.IsWindowFocused() != focused)
        {
            Post(new((focused = !focused) ? InputKind.FocusGained : InputKind.FocusLost));
            if (!focused)
                button.LoseFocus();
        }
    }

    void CollectPointer()
    {
        var now = Raylib.GetMousePosition();
        var position = toVirtual(now);
        if (now != mouse)
            Post(new(InputKind.PointerMove, position));
        mouse = now;
        // The last change must lead to the button's present state, and the one before it to the
        // opposite: with two changes and the button up, 2 gives PointerDown and 1 gives PointerUp.
        for (var changes = button.Collect(); changes > 0; changes--)
            Post(new(changes == 1 == button.IsDown ? InputKind.PointerDown : InputKind.PointerUp, position));
        if (Raylib.GetMouseWheelMoveV() is var turns && turns != Vector2.Zero)
            Post(new(InputKind.Wheel, turns));
    }

    void CollectKeys()
    {
        // Backwards, because RemoveAt shifts the later entries down.
        for (var i = held.Count - 1; i >= 0; i--)
        {
            var (button, key) = held[i];
            if (Raylib.IsKeyPressedRepeat(button))
                Post(new(InputKind.KeyDown, Key: key));
            if (Raylib.IsKeyDown(button))
                continue;
            Post(new(InputKind.KeyUp, Key: key));
            held.RemoveAt(i);
        }
        var withControl = Array.Exists(Controls, static key => Raylib.IsKeyDown(key));
        while (Raylib.GetKeyPressed() is var code and not 0)
        {
            // a clipboard manager that pastes has let go of it again before the poll
            withControl |= Controls.Contains((KeyboardKey)code);
            // With control held, a key outside KeysWithControl falls through to Keys, so control
            // and Left still gives Left; a plain C matches neither and posts no key.
            if (withControl && KeysWithControl.TryGetValue((KeyboardKey)code, out var key) || Keys.TryGetValue((KeyboardKey)code, out key))
                Press((KeyboardKey)code, key);
        }
        // The Rune constructor throws on surrogates and on numbers past 0x10FFFF, hence the check.
        while (Raylib.GetCharPressed() is var character and not 0)
            if (Rune.IsValid(character))
                Post(new(InputKind.Text, Text: new Rune(character).ToString()));
    }

    /// <summary>A key may be up again already, or be down for the second time since the last poll.</summary>
    void Press(KeyboardKey button, Key key)
    {
        // Still in the list means that its release went unseen between two polls, so the missing
        // KeyUp goes out before the new KeyDown.
        if (held.Remove((button, key)))
            Post(new(InputKind.KeyUp, Key: key));
        Post(new(InputKind.KeyDown, Key: key));
        if (Raylib.IsKeyDown(button))
            held.Add((button, key));
        else
            Post(new(InputKind.KeyUp, Key: key));
    }

    void Post(InputEvent happened)
    {
        lastAt = Stopwatch.GetTimestamp();
        Input.Post(happened);
    }
}
