/*
 * Keeps a flat, sorted list of the shown widgets, and draws and hit-tests from it. Reading Shown
 * compares SceneTree.Version; when it differs, Rebuild walks the scenes with Collect, Take gives
 * each widget its home panel, alpha parent and tree order, and Compare sorts. Drawing goes up the
 * list and Hit goes down it, so what is drawn last is pressed first. The drawing passes share
 * OpenClips and must end with ChangeClips(painter, null), or clips would stay pushed on the
 * painter.
 */
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>All shown widgets in drawing order. The order is worked out again only when the tree has changed.</summary>
public static class UiTree
{
    /// <summary>
    /// 255 times 0.002 is 0.51, about where the rounding in Widget.DrawColor turns from 0 to 1, so
    /// less than this would leave nothing to see.
    /// </summary>
    const float LeastAlpha = 0.002f;

    static readonly List<Widget> Order = [];
    static readonly List<Panel> OpenClips = [];
    static readonly List<Panel> Open = [];
    static int seenVersion = -1;
    static int count;

    /// <summary>
    /// Key of the cache in Widget.FinalAlpha: the public Draw and DrawNew raise it, so alphas are
    /// worked out anew once a pass. DrawAgain doesn't raise it.
    /// </summary>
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

    /// <summary>The windows and pages that are shown, whatever lies over them.</summary>
    public static IReadOnlyList<Panel> OpenPanels
    {
        get
        {
            _ = Shown;
            return Open;
        }
    }

    /// <summary>A page covers the world.</summary>
    internal static bool HidesWorld => FirstSeen() > 0;

    public static void Draw(IPainter2D painter)
    {
        DrawnFrame++;
        var shown = Shown;
        var images = Afterimage.Living();
        var (home, next) = ((Panel?)null, 0);
        for (var i = FirstSeen(); i < shown.Count; i++)
        {
            while (next < images.Count && images[next].LiesBelow(shown[i].HomePanel))
            {
                // An afterimage is drawn without the clips of the panel before it; with home null,
                // the next widget on a panel opens its own again.
                ChangeClips(painter, home = null);
                images[next++].Draw(painter);
            }
            // it would fail in every frame
            if (!Draw(shown[i], painter, ref home))
                shown[i].Enabled = false;
        }
        ChangeClips(painter, null);
        while (next < images.Count)
            images[next++].Draw(painter);
    }

    /// <summary>Only the sprites that come into sight now, or have got another picture.</summary>
    internal static void DrawNew(IPainter2D painter)
    {
        DrawnFrame++;
        var shown = Shown;
        Panel? home = null;
        for (var i = FirstSeen(); i < shown.Count; i++)
            if (shown[i] is Sprite { IsNew: true, FinalAlpha: > LeastAlpha } sprite)
            {
                sprite.IsNew = false;
                Draw(sprite, painter, ref home);
            }
        ChangeClips(painter, null);
    }

    /// <summary>A panel with all that lay on it when the screen was last put together, though it may be hidden by now.</summary>
    internal static void DrawAgain(Panel panel, IPainter2D painter, Action<Widget> begin)
    {
        Panel? home = null;
        // Order and not Shown, which could rebuild and lose a panel hidden since. For the same
        // reason begin must not read Shown after a tree change: clearing the list inside this
        // foreach makes it throw.
        foreach (var widget in Order)
        {
            if (!widget.IsOn || !widget.IsOnPanel(panel))
                continue;
            begin(widget);
            Draw(widget, painter, ref home);
        }
        ChangeClips(painter, null);
    }

    static bool Draw(Widget widget, IPainter2D painter, ref Panel? home)
    {
        // Too faint to see counts as success, as false makes the caller switch the widget off.
        if (widget.FinalAlpha <= LeastAlpha)
            return true;
        if (widget.HomePanel != home)
            ChangeClips(painter, home = widget.HomePanel);
        return Guard.Run(widget, painter, static (widget, painter) => widget.Draw(painter));
    }

    /// <summary>What a press at this point of the screen (virtual units from the centre) would reach. Beside the picture that is nothing.</summary>
    /// <param name="without">A panel that is thought away.</param>
    public static Widget? Hit(Vector2 point, Panel? without = null)
    {
        if (MathF.Abs(point.X) > Screen.Width / 2 || MathF.Abs(point.Y) > Screen.Height / 2)
            return null;
        var shown = Shown;
        for (var i = shown.Count - 1; i >= 0; i--)
        {
            var widget = shown[i];
            // Alpha isn't asked, so a fully transparent cover still catches presses.
            if (widget.TakesInput && widget.IsOn && widget.Contains(point) && widget.HomePanel?.Cuts(point) != true && (without is null || !widget.IsOnPanel(without)))
                return widget;
        }
        return null;
    }

    /// <summary>The highest widget that hides all beneath it, or the first.</summary>
    static int FirstSeen()
    {
        var shown = Shown;
        // Stops above 0, since drawing starts there anyway.
        for (var i = shown.Count - 1; i > 0; i--)
            if (shown[i].HidesAll && IsOpaque(shown[i]))
                return i;
        return 0;
    }

    static bool IsOpaque(Widget widget)
    {
        // Reads Alpha up the chain, not FinalAlpha, whose cached value belongs to the last pass.
        for (var at = widget; at is not null; at = at.AlphaParent)
            if (at.Alpha < 1)
                return false;
        return true;
    }

    static void Rebuild()
    {
        seenVersion = SceneTree.Version;
        Open.Clear();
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
            // A panel itself belongs to the panel around it, while other widgets on its object
            // belong to it.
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
        // Parents are taken before their children, so on one panel with equal Depth a child lies
        // above its parent.
        widget.TreeOrder = count++;
        if (widget is Panel { Rises: true } panel)
            Open.Add(panel);
        if (widget is not Panel || widget.TakesInput)
            Order.Add(widget);
    }

    static int Compare(Widget a, Widget b)
    {
        // Panels are compared as wholes: Depth 100 on layer 1 lies below Depth 0 on layer 2. No
        // panel counts as layer 0, opening 0, order -1. TreeOrder settles what is still equal, as
        // List.Sort doesn't keep the order of ties.
        if (a.HomePanel != b.HomePanel)
        {
            var byLayer = (a.HomePanel?.Layer ?? 0).CompareTo(b.HomePanel?.Layer ?? 0);
            if (byLayer != 0)
                return byLayer;
            var byOpening = (a.HomePanel?.Opening ?? 0).CompareTo(b.HomePanel?.Opening ?? 0);
            return byOpening != 0 ? byOpening : (a.HomePanel?.TreeOrder ?? -1).CompareTo(b.HomePanel?.TreeOrder ?? -1);
        }
        var byDepth = a.Depth.CompareTo(b.Depth);
        return byDepth != 0 ? byDepth : a.TreeOrder.CompareTo(b.TreeOrder);
    }

    static void ChangeClips(IPainter2D painter, Panel? home)
    {
        // Pops as many clips as were pushed last time, then gathers panels from the inside out and
        // pushes from the outside in.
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
