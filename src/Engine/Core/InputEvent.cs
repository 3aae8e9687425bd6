using System.Numerics;

namespace Ostrelle.Engine;

public enum InputKind { PointerDown, PointerMove, PointerUp, Wheel, KeyDown, KeyUp, Text, FocusGained, FocusLost, Minimised, Restored, CloseAsked }

public enum Key { None, Escape, Enter, Backspace, Delete, Left, Right, Up, Down, Home, End, Tab, Space, Copy, Paste, Cut, SelectAll }

/// <summary>
/// Something that came from the window (or from a test). Positions are virtual units, origin in the centre, y up.
/// Wheel turns come as the position's y. Keys with a control key held come as Copy, Paste, Cut and SelectAll.
/// </summary>
public readonly record struct InputEvent(InputKind Kind, Vector2 Position = default, int Finger = 0, Key Key = Key.None, string? Text = null);
