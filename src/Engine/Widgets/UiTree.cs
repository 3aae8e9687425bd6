using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>All shown widgets in drawing order. The order is worked out again only when the tree has changed.</summary>
public static class UiTree
{
    static readonly List<Widget> Order = [];
    static readonly List<Panel> OpenClips = [];
    static int seenVersion = -1;
    static int count;

    internal static long DrawnFrame { get; private set; }

    /// <summary>Shown widgets, the lowest first.</summary>
    public static IReadOnlyList<Widget> Shown
    {
        get
        {
            if (seenVersion != SceneTree.Version)
                Rebuild();
            return Order;
        }
    }

    public static void Draw(IPainter2D painter)
    {
        DrawnFrame++;
        Panel? home = null;
        var shown = Shown;
        for (var i = 0; i < shown.Count; i++)
        {
            var widget = shown[i];
            if (widget.FinalAlpha <= 0.002f)
                continue;
            if (widget.HomePanel != home)
            {
                home = widget.HomePanel;
                ChangeClips(painter, home);
            }
            widget.Draw(painter);
        }
        ChangeClips(painter, null);
    }

    /// <summary>What a press at this point of the screen (virtual units from the centre) would reach.</summary>
    public static Widget? Hit(Vector2 point)
    {
        var shown = Shown;
        for (var i = shown.Count - 1; i >= 0; i--)
        {
            var widget = shown[i];
            if (widget.TakesInput && widget.IsOn && widget.Contains(point) && widget.HomePanel?.Cuts(point) != true)
                return widget;
        }
        return null;
    }

    static void Rebuild()
    {
        seenVersion = SceneTree.Version;
        Order.Clear();
        count = 0;
        foreach (var scene in Scenes.Loaded)
            Collect(scene.Roots, null, null);
        Collect(Scenes.SurvivingRoots, null, null);
        Order.Sort(Compare);
    }

    static void Collect(IReadOnlyList<SceneObject> things, Panel? home, Widget? alphaParent)
    {
        for (var i = 0; i < things.Count; i++)
        {
            var thing = things[i];
            if (!thing.ActiveInHierarchy)
                continue;
            var ownHome = thing.Panel ?? home;
            if (thing.Widget is not null)
                for (var at = 0; at < thing.Components.Count; at++)
                    if (thing.Components[at] is Widget { IsOn: true } widget)
                        Take(widget, widget is Panel ? home : ownHome, alphaParent);
            Collect(thing.Children, ownHome, thing.Widget ?? alphaParent);
        }
    }

    static void Take(Widget widget, Panel? home, Widget? alphaParent)
    {
        widget.HomePanel = home;
        widget.AlphaParent = alphaParent;
        widget.TreeOrder = count++;
        if (widget is not Panel || widget.TakesInput)
            Order.Add(widget);
    }

    static int Compare(Widget a, Widget b)
    {
        if (a.HomePanel != b.HomePanel)
        {
            var byLayer = (a.HomePanel?.Layer ?? 0).CompareTo(b.HomePanel?.Layer ?? 0);
            return byLayer != 0 ? byLayer : (a.HomePanel?.TreeOrder ?? -1).CompareTo(b.HomePanel?.TreeOrder ?? -1);
        }
        var byDepth = a.Depth.CompareTo(b.Depth);
        return byDepth != 0 ? byDepth : a.TreeOrder.CompareTo(b.TreeOrder);
    }

    static void ChangeClips(IPainter2D painter, Panel? home)
    {
        for (var i = OpenClips.Count; i > 0; i--)
            painter.PopClip();
        OpenClips.Clear();
        for (var panel = home; panel is not null; panel = panel.HomePanel)
            if (panel.Clips)
                OpenClips.Add(panel);
        Span<float> sides = stackalloc float[4];
        for (var i = OpenClips.Count - 1; i >= 0; i--)
        {
            (sides[0], sides[1], sides[2], sides[3]) = OpenClips[i].ClipOnScreen();
            Moment.Show(OpenClips[i], sides);
            painter.PushClip(sides[0], sides[1], sides[2], sides[3]);
        }
    }
}
