using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Hands every touch on the water to all who asked for touches, in the order in which they asked.</summary>
public sealed class TouchManager : Component
{
    static readonly List<TouchObject> touchObjects = [];
    static readonly List<TouchObject> now = [];

    public static void AddObject(TouchObject o)
    {
        if (!touchObjects.Contains(o))
            touchObjects.Add(o);
    }

    public static void DeleteObject(TouchObject o) => touchObjects.Remove(o);

    /// <summary>A touch counts from the picture's corner, widgets count from its middle.</summary>
    public static Vector2 TouchPoint(Vector2 touch) => touch - new Vector2(Screen.Width / 2, Screen.Height / 2);

    public override void Update()
    {
        if (touchObjects.Count == 0 || GameMain.Instance is { Changed: true })
            return;
        // who joins now gets nothing yet, who leaves still gets the rest of this frame
        now.Clear();
        now.AddRange(touchObjects);
        foreach (var touch in Input.Touches)
            foreach (var receiver in now)
                Hand(touch, receiver);
    }

    static void Hand(Touch touch, TouchObject receiver)
    {
        switch (touch.Phase)
        {
            case TouchPhase.Began: receiver.TouchBegin(touch); break;
            case TouchPhase.Moved: receiver.TouchMoved(touch); break;
            case TouchPhase.Ended: receiver.TouchEnded(touch); break;
        }
    }
}
