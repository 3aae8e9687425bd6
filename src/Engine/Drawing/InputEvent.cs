using System.Numerics;

namespace Ostrelle.Engine;

public enum InputKind
{
    PointerMove,
    PointerDown,
    PointerUp,
    Wheel,
    KeyDown,
    KeyRepeat,
    KeyUp,
    Character,
    FocusGained,
    FocusLost,
    Minimised,
    Restored,
    CloseRequest,
}

/// <summary>The keys that mean something besides their character. Others arrive too, by their number.</summary>
public enum Key
{
    None = 0,
    Space = 32,
    A = 65,
    C = 67,
    V = 86,
    X = 88,
    Escape = 256,
    Enter = 257,
    Tab = 258,
    Backspace = 259,
    Delete = 261,
    Right = 262,
    Left = 263,
    Down = 264,
    Up = 265,
    Home = 268,
    End = 269,
    KeypadEnter = 335,
    LeftControl = 341,
    RightControl = 345,
}

/// <summary>One thing that the player or the desktop did, in the order it happened.</summary>
/// <param name="Position">The pointer in virtual units, origin in the centre, y up. Beside the picture it lies beyond its edges.</param>
/// <param name="Amount">Turns of the wheel, positive away from the player.</param>
/// <param name="Character">A typed character as its code point.</param>
public readonly record struct InputEvent(InputKind Kind, Vector2 Position = default, float Amount = 0, Key Key = Key.None, int Character = 0);
