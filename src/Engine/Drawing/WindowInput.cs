using System.Numerics;
using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>Turns the window's polled state into events. Asked after every poll, or short presses would get lost.</summary>
sealed class WindowInput(Func<Vector2, Vector2> toVirtual)
{
    readonly List<KeyboardKey> held = [];
    Vector2 mouse = new(float.NaN);
    bool focused = Raylib.IsWindowFocused();
    bool minimised;

    public void Collect(List<InputEvent> events)
    {
        CollectWindow(events);
        CollectPointer(events);
        CollectKeys(events);
    }

    void CollectWindow(List<InputEvent> events)
    {
        if (Raylib.WindowShouldClose())
            events.Add(new(InputKind.CloseRequest));
        if (Raylib.IsWindowMinimized() != minimised)
            events.Add(new((minimised = !minimised) ? InputKind.Minimised : InputKind.Restored));
        if (Raylib.IsWindowFocused() != focused)
            events.Add(new((focused = !focused) ? InputKind.FocusGained : InputKind.FocusLost));
    }

    void CollectPointer(List<InputEvent> events)
    {
        var now = Raylib.GetMousePosition();
        var position = toVirtual(now);
        if (now != mouse)
            events.Add(new(InputKind.PointerMove, position));
        mouse = now;
        if (Raylib.IsMouseButtonPressed(MouseButton.Left))
            events.Add(new(InputKind.PointerDown, position));
        if (Raylib.IsMouseButtonReleased(MouseButton.Left))
            events.Add(new(InputKind.PointerUp, position));
        if (Raylib.GetMouseWheelMove() is var turns and not 0)
            events.Add(new(InputKind.Wheel, position, turns));
    }

    void CollectKeys(List<InputEvent> events)
    {
        for (var i = held.Count - 1; i >= 0; i--)
        {
            var key = held[i];
            if (Raylib.IsKeyPressedRepeat(key))
                events.Add(new(InputKind.KeyRepeat, Key: (Key)key));
            if (Raylib.IsKeyDown(key))
                continue;
            events.Add(new(InputKind.KeyUp, Key: (Key)key));
            held.RemoveAt(i);
        }
        while (Raylib.GetKeyPressed() is var key and not 0)
        {
            if (held.Remove((KeyboardKey)key))
                events.Add(new(InputKind.KeyUp, Key: (Key)key));
            events.Add(new(InputKind.KeyDown, Key: (Key)key));
            if (Raylib.IsKeyDown((KeyboardKey)key))
                held.Add((KeyboardKey)key);
            else
                events.Add(new(InputKind.KeyUp, Key: (Key)key));
        }
        while (Raylib.GetCharPressed() is var character and not 0)
            events.Add(new(InputKind.Character, Character: character));
    }
}
