/*
 * Gathers window events in a queue and turns them, once per tick, into the touches, keys and wheel
 * turn that the game reads. Post only enqueues; BeginFrame clears what the last tick reported,
 * ages the touches and then takes events in order until one has to wait for the next tick. Focus,
 * minimise and close events call the components directly from within BeginFrame, before the tick's
 * starts and updates.
 */
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>What the player did since the last tick: touches, keys, typed text. A touch ends with Ended, or with Canceled when the window goes away.</summary>
public static class Input
{
    /// <summary>
    /// Events count from the centre, touches from the corner: an event at (0, 0) becomes a touch at
    /// half the width and half the height. Pointer stays centred.
    /// </summary>
    static readonly Vector2 ToCorner = new(Screen.Width / 2, Screen.Height / 2);

    static readonly Queue<InputEvent> Posted = new();
    static readonly List<Touch> Current = [];
    static readonly List<InputEvent> TypedNow = [];
    static readonly HashSet<Key> Released = [];

    public static IReadOnlyList<Touch> Touches => Current;

    /// <summary>Keys pressed and texts typed in this tick, in order.</summary>
    public static IReadOnlyList<InputEvent> Typed => TypedNow;

    /// <summary>Where the mouse is, in virtual units from the centre.</summary>
    public static Vector2 Pointer { get; private set; }
    public static float Wheel { get; private set; }
    public static bool IsFocused { get; private set; } = true;
    public static bool IsMinimised { get; private set; }

    public static bool WasReleased(Key key) => Released.Contains(key);

    public static void Post(InputEvent happened) => Posted.Enqueue(happened);

    internal static void BeginFrame()
    {
        Released.Clear();
        TypedNow.Clear();
        Wheel = 0;
        // Must come before new events are taken, so that Began and Ended each last one tick.
        SettleTouches();
        while (Posted.TryPeek(out var next))
        {
            // a finger or a key that changes twice needs two ticks, or a quick press would be lost
            if (next.Kind is InputKind.PointerDown or InputKind.PointerUp && HasNews(next.Finger) || next.Kind == InputKind.KeyUp && WasPressed(next.Key))
                break;
            Take(Posted.Dequeue());
        }
    }

    /// <summary>
    /// Drops queued events as well, so that none reaches the next game. Focus returns to its first
    /// state without a call to OnAppFocus.
    /// </summary>
    internal static void Clear()
    {
        Posted.Clear();
        Current.Clear();
        Released.Clear();
        TypedNow.Clear();
        (IsFocused, IsMinimised) = (true, false);
    }

    static void SettleTouches()
    {
        // Runs backwards, so that a removal doesn't shift touches still to be visited.
        for (var i = Current.Count - 1; i >= 0; i--)
            if (Current[i].Phase is TouchPhase.Ended or TouchPhase.Canceled)
                Current.RemoveAt(i);
            else
                Current[i] = Current[i] with { Phase = TouchPhase.Stationary, Delta = default };
    }

    static bool HasNews(int finger)
    {
        // Canceled is no news: a new press of that finger is taken in the same tick.
        foreach (var touch in Current)
            if (touch.Finger == finger && touch.Phase is TouchPhase.Began or TouchPhase.Ended)
                return true;
        return false;
    }

    static bool WasPressed(Key key)
    {
        foreach (var typed in TypedNow)
            if (typed.Kind == InputKind.KeyDown && typed.Key == key)
                return true;
        return false;
    }

    static void Take(InputEvent happened)
    {
        switch (happened.Kind)
        {
            case InputKind.PointerDown:
                // A press by any finger places the pointer, but only finger 0 moves it afterwards.
                Pointer = happened.Position;
                Current.Add(new(happened.Finger, happened.Position + ToCorner, default, TouchPhase.Began));
                break;
            case InputKind.PointerMove:
                if (happened.Finger == 0)
                    Pointer = happened.Position;
                Change(happened.Finger, happened.Position + ToCorner, TouchPhase.Moved);
                break;
            case InputKind.PointerUp:
                Change(happened.Finger, happened.Position + ToCorner, TouchPhase.Ended);
                break;
            case InputKind.Wheel:
                // Several turns in one tick add up.
                Wheel += happened.Position.Y;
                break;
            case InputKind.KeyDown or InputKind.Text:
                TypedNow.Add(happened);
                break;
            case InputKind.KeyUp:
                Released.Add(happened.Key);
                break;
            case InputKind.FocusLost:
                CancelTouches();
                TellFocus(false);
                break;
            case InputKind.FocusGained:
                TellFocus(true);
                break;
            case InputKind.Minimised:
                CancelTouches();
                IsMinimised = true;
                TellAll(static component => component.OnAppPause(true));
                break;
            case InputKind.Restored:
                IsMinimised = false;
                TellAll(static component => component.OnAppPause(false));
                break;
            case InputKind.CloseAsked:
                if (MayClose())
                    GameLoop.Quit();
                break;
        }
    }

    static void Change(int finger, Vector2 position, TouchPhase phase)
    {
        for (var i = 0; i < Current.Count; i++)
        {
            var touch = Current[i];
            // A finger can have a finished touch and a new one in the list at once; only the open
            // one changes. With none open, as when a mouse moves unpressed, nothing happens.
            if (touch.Finger != finger || touch.Phase is TouchPhase.Ended or TouchPhase.Canceled)
                continue;
            // Adds up over the tick: moves from 100 to 110 and then 125 give 25.
            var delta = touch.Delta + position - touch.Position;
            // A touch that moves in its first tick stays Began, or the game would miss the press.
            var stillBegan = touch.Phase == TouchPhase.Began && phase == TouchPhase.Moved;
            // A move to the same place doesn't turn a Stationary touch into Moved.
            var stands = phase == TouchPhase.Moved && position == touch.Position;
            Current[i] = touch with { Position = position, Delta = delta, Phase = stillBegan || stands ? touch.Phase : phase };
            return;
        }
    }

    /// <summary>The window goes away: nobody has let go, so nothing is pressed.</summary>
    static void CancelTouches()
    {
        for (var i = 0; i < Current.Count; i++)
            if (Current[i].Phase != TouchPhase.Ended)
                Current[i] = Current[i] with { Phase = TouchPhase.Canceled };
    }

    static void TellFocus(bool focused)
    {
        // Components hear of changes only, not of a repeated event.
        if (IsFocused == focused)
            return;
        IsFocused = focused;
        TellAll(component => component.OnAppFocus(focused));
    }

    static bool MayClose()
    {
        var mayClose = true;
        // Asks each component that is on, even after a refusal, as &= doesn't stop early. One that
        // throws leaves the answer as it was.
        TellAll(component => mayClose &= component.OnAppClose());
        return mayClose;
    }

    static void TellAll(Action<Component> call)
    {
        // Callbacks may create or destroy components, so an array is walked and IsOn is read at
        // each one's turn.
        foreach (var component in SceneTree.AllOf(typeof(Component)).ToArray())
            if (component.IsOn)
                Guard.Run(component, call);
    }
}
