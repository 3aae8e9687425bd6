/*
 * Step reads the touches of a tick and sends each through Follow to Begin, Drag or End. Begin
 * stores a Finger under the touch's id, which keeps the widget and scroll view found at touch down
 * until End takes over; moves and ends without such an entry are ignored. Hover and wheel use
 * Input.Pointer instead. Calls into widgets and scroll views go through Guard.Run.
 */
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Brings touches to widgets: press, release on the same widget, drag, hover, and drags on items to the scroll view around them.</summary>
public static class UiInput
{
    const float DragThreshold = 10;

    sealed class Finger
    {
        public Widget? Target;
        public ScrollView? Scroll;
        /// <summary>
        /// Sum of the moves, not the path's length: 6 right and 8 up make exactly 10, which is
        /// still no drag, and trembling back and forth cancels out.
        /// </summary>
        public Vector2 Way;
        public bool IsDragging;
    }

    static readonly Dictionary<int, Finger> Fingers = [];
    /// <summary>
    /// Moves touch positions to an origin in the screen's centre, where UiTree.Hit counts from.
    /// </summary>
    static readonly Vector2 ToCenter = new(-Screen.Width / 2, -Screen.Height / 2);
    static Widget? hovered;

    /// <summary>A widget is about to take a press.</summary>
    public static event Action<Widget>? AnyPressed;

    internal static void Step()
    {
        var touches = Input.Touches;
        for (var i = 0; i < touches.Count; i++)
            Follow(touches[i], touches[i].Position + ToCenter);
        if (touches.Count == 0)
            Hover(UiTree.Hit(Input.Pointer));
        if (Input.Wheel != 0)
            Roll(UiTree.Hit(Input.Pointer)?.Object.GetInParents<ScrollView>());
    }

    static void Follow(Touch touch, Vector2 position)
    {
        switch (touch.Phase)
        {
            case TouchPhase.Began:
                Begin(touch.Finger, position);
                break;
            case TouchPhase.Moved when Fingers.TryGetValue(touch.Finger, out var finger):
                Drag(finger, position, touch.Delta);
                break;
            case TouchPhase.Ended or TouchPhase.Canceled when Fingers.Remove(touch.Finger, out var finger):
                End(finger, position, touch.Phase == TouchPhase.Ended);
                break;
        }
    }

    static void Begin(int id, Vector2 position)
    {
        var target = UiTree.Hit(position);
        Fingers[id] = new() { Target = target, Scroll = target?.Object.GetInParents<ScrollView>() };
        if (Fingers[id].Scroll is { } scroll)
            Guard.Run(scroll, static scroll => scroll.Grab());
        // A touch that lands elsewhere, even on nothing, takes the focus away, as the cast then
        // gives null.
        TextInput.FocusOn(target as TextInput);
        if (target is not null)
            Guard.Run(target, static widget => widget.OnHold(true));
    }

    static void Drag(Finger finger, Vector2 position, Vector2 delta)
    {
        finger.Way += delta;
        if (finger.Scroll.Alive() is { } scroll && finger.Target?.KeepsDrags != true)
        {
            // Stays set when the finger comes back, so End makes no press of it. Without a scroll
            // view, or with KeepsDrags, it stays false and a long move can still end in a press.
            if (!finger.IsDragging && finger.Way.Length() > DragThreshold)
                finger.IsDragging = true;
            if (finger.IsDragging)
                Guard.Run(scroll, delta, static (scroll, delta) => scroll.Drag(delta));
        }
        if (finger.Target.Alive() is { } target)
            Guard.Run(target, (position, delta), static (widget, move) => widget.OnDrag(move.position, move.delta));
    }

    static void End(Finger finger, Vector2 position, bool counts)
    {
        if (finger.Scroll.Alive() is { } scroll)
            Guard.Run(scroll, static scroll => scroll.LetGo());
        if (finger.Target.Alive() is not { } target)
            return;
        // Comes before the tests, so a cancelled or dragged touch also ends its hold; the handler
        // may switch the target off, hence IsOn is asked afterwards.
        Guard.Run(target, static widget => widget.OnHold(false));
        if (!counts || finger.IsDragging || !target.IsOn || UiTree.Hit(position) != target)
            return;
        Press(target);
    }

    /// <summary>As a finger would.</summary>
    public static void Press(Widget target) =>
        Guard.Run(target, static widget =>
        {
            AnyPressed?.Invoke(widget);
            widget.OnPress();
        });

    static void Hover(Widget? target)
    {
        if (target == hovered)
            return;
        // The old widget is told first, then the new one; one that is gone meanwhile is passed
        // over.
        if (hovered.Alive() is { } left)
            Guard.Run(left, static widget => widget.OnHover(false));
        hovered = target;
        if (target is not null)
            Guard.Run(target, static widget => widget.OnHover(true));
    }

    static void Roll(ScrollView? scroll)
    {
        if (scroll is not null)
            Guard.Run(scroll, static scroll => scroll.Roll(Input.Wheel));
    }
}
