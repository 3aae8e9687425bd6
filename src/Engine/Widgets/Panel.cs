using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// A layer of the interface: everything below it is drawn and pressed together, higher panels first pressed and last drawn.
/// It can cut what it holds at a rectangle.
/// </summary>
public class Panel : Widget
{
    static int openings;

    int? ownLayer;
    int opening;

    /// <summary>Screens lie low, popups above them, covers above those, the loading picture on top. Unless set, that of the panel around it.</summary>
    public int Layer
    {
        get => ownLayer ?? HomePanel?.Layer ?? 0;
        set
        {
            ownLayer = value;
            SceneTree.Changed();
        }
    }

    /// <summary>For windows and pages: each time it is shown it comes to lie over all that its layer showed before.</summary>
    public bool Rises { get; set; }

    /// <summary>The button that leads out of it. The back key presses it.</summary>
    public Button? WayOut { get; set; }

    /// <summary>How its last picture fades after it has been hidden. Without this it vanishes.</summary>
    public Farewell? Leaves { get; set; }

    public bool Clips { get; set; }
    public Vector2 ClipCenter { get; set; }
    public Vector2 ClipSize { get; set; }

    /// <summary>How far the clip has moved against the content, when the content scrolls.</summary>
    public Vector2 ClipOffset { get; set; }

    /// <summary>What opened later has the higher number; parts of a window go with it.</summary>
    internal int Opening => Rises ? opening : HomePanel?.Opening ?? 0;

    public override void OnEnabled()
    {
        if (!Rises)
            return;
        opening = ++openings;
        SceneTree.Changed();
    }

    public override void OnDisabled()
    {
        // a window on a window that closes goes with it
        if (Leaves is { } farewell && (HomePanel?.Object.ActiveInHierarchy ?? true))
            Afterimage.Keep(this, farewell);
    }

    /// <summary>What it shows now fades away over what it shows next.</summary>
    public void Dissolve(float seconds) => Afterimage.Keep(this, new(seconds));

    /// <summary>The cut on the screen: left, bottom, right, top in virtual units.</summary>
    public (float Left, float Bottom, float Right, float Top) ClipOnScreen()
    {
        var world = Object.World;
        var center = ClipCenter + ClipOffset;
        var a = Vector3.Transform(new(center - ClipSize / 2, 0), world);
        var b = Vector3.Transform(new(center + ClipSize / 2, 0), world);
        return (MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y));
    }

    internal bool Cuts(Vector2 point)
    {
        for (var panel = this; panel is not null; panel = panel.HomePanel)
        {
            if (!panel.Clips)
                continue;
            var (left, bottom, right, top) = panel.ClipOnScreen();
            if (point.X < left || point.X > right || point.Y < bottom || point.Y > top)
                return true;
        }
        return false;
    }
}
