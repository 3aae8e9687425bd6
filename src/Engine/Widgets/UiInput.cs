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
        public Vector2 Way;
        public bool IsDragging;
    }

    static readonly Dictionary<int, Finger> Fingers = [];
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
            UiTree.Hit(Input.Pointer)?.Object.GetInParents<ScrollView>()?.Roll(Input.Wheel);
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
        Fingers[id].Scroll?.Grab();
        TextInput.FocusOn(target as TextInput);
        if (target is not null)
            SceneTree.Guard(target, static c => ((Widget)c).OnHold(true));
    }

    static void Drag(Finger finger, Vector2 position, Vector2 delta)
    {
        finger.Way += delta;
        if (finger.Scroll.Alive() is { } scroll && finger.Target?.KeepsDrags != true)
        {
            if (!finger.IsDragging && finger.Way.Length() > DragThreshold)
                finger.IsDragging = true;
            if (finger.IsDragging)
                scroll.Drag(delta);
        }
        if (finger.Target.Alive() is { } target)
            SceneTree.Guard(target, c => ((Widget)c).OnDrag(position, delta));
    }

    static void End(Finger finger, Vector2 position, bool counts)
    {
        finger.Scroll.Alive()?.LetGo();
        if (finger.Target.Alive() is not { } target)
            return;
        SceneTree.Guard(target, static c => ((Widget)c).OnHold(false));
        if (!counts || finger.IsDragging || !target.IsOn || UiTree.Hit(position) != target)
            return;
        SceneTree.Guard(target, static c =>
        {
            AnyPressed?.Invoke((Widget)c);
            ((Widget)c).OnPress();
        });
    }

    static void Hover(Widget? target)
    {
        if (target == hovered)
            return;
        hovered.Alive()?.OnHover(false);
        hovered = target;
        hovered?.OnHover(true);
    }
}
