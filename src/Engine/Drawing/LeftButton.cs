using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>
/// What the left mouse button did since the last poll. The window keeps two marks of it, one for mice and one for fingers: a press
/// sets both, a release takes both away. They are left unlike each other, so that even a press and release between two polls show.
/// </summary>
sealed unsafe class LeftButton
{
    /// <summary>The window's numbers for events that are played to it.</summary>
    const uint MouseDown = 6, FingerUp = 14;

    bool isReleasedTwice;

    public LeftButton() => Forget();

    public bool IsDown { get; private set; }

    /// <summary>The window lets go of a held button then, and hears of the true release later.</summary>
    public void LoseFocus() => isReleasedTwice = IsDown;

    /// <summary>How often it changed: twice when it went down and up again, or up and down.</summary>
    public int Collect()
    {
        var endsDown = Raylib.IsMouseButtonPressed(MouseButton.Left);
        if (!endsDown && !Raylib.IsMouseButtonReleased(MouseButton.Left))
            return 0;
        var changes = endsDown == IsDown ? 2 : 1;
        if (isReleasedTwice && !IsDown)
            (isReleasedTwice, changes) = (false, endsDown ? 1 : 0);
        IsDown = endsDown;
        Forget();
        return changes;
    }

    static void Forget()
    {
        Play(MouseDown);
        Play(FingerUp);
    }

    static void Play(uint kind)
    {
        var played = new AutomationEvent { Type = kind };
        played.Params[0] = (int)MouseButton.Left;
        Raylib.PlayAutomationEvent(played);
    }
}
