using System.Collections;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>
/// Draws the 3D world of a frame: what each camera that is on shows, lower ones first. Belongs between the start of the
/// frame and the widgets.
/// </summary>
public static class WorldView
{
    /// <summary>How drivers that draw with the processor call themselves.</summary>
    static readonly string[] WithoutCard = ["llvmpipe", "softpipe", "SwiftShader", "Software", "GDI Generic"];

    static readonly List<Camera> Cameras = [];
    static readonly List<WorldThing> Things = [];
    static IWorldRenderer? renderer;
    static bool isResting = true;

    /// <summary>There is a window. Tests have none.</summary>
    public static bool CanDraw => Raylib.IsWindowReady();

    /// <summary>No graphics card: the processor draws, and the world does with less.</summary>
    public static bool IsLight => Renderer is LightRenderer;

    /// <summary>A graphics card draws, whichever way was chosen.</summary>
    internal static bool HasCard { get; } = !UsesProcessor();

    static IWorldRenderer Renderer => renderer ??= !HasCard ? new LightRenderer() : new FullRenderer();

    /// <summary>Chooses the way of drawing by hand, for pictures and measurements. Landscapes must be built anew.</summary>
    public static void Choose(bool light) => renderer = light ? new LightRenderer() : new FullRenderer();

    /// <summary>Some camera is on.</summary>
    internal static bool IsSeen => SceneTree.AllOf(typeof(Camera)).Exists(static camera => camera.IsOn);

    public static void Draw()
    {
        Cameras.Clear();
        foreach (var component in SceneTree.AllOf(typeof(Camera)))
            if (component is Camera { IsOn: true } camera)
                Cameras.Add(camera);
        if (Cameras.Count == 0)
            return;
        if (isResting)
            Moment.RestartSeconds();
        isResting = false;
        Cameras.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));
        BuildMissing();
        using var state = new GlState();
        foreach (var camera in Cameras)
            if (!Guard.Run(camera, Draw))
                camera.Enabled = false;
    }

    /// <summary>No camera is on: what only pictures need can go.</summary>
    internal static void Rest()
    {
        isResting = true;
        renderer?.Rest();
    }

    /// <summary>Waits until the graphics card has drawn everything, for measurements.</summary>
    public static unsafe void Finish() => Gl.Finish();

    internal static void Draw(in WorldPicture wanted) => Renderer.Draw(wanted);

    internal static IEnumerator Prepare(Landscape landscape, LandscapeShot? only) => Renderer.Prepare(landscape, only);

    internal static void Forget(Landscape landscape) => Renderer.Forget(landscape);

    static void Draw(Camera camera)
    {
        Things.Clear();
        foreach (var component in SceneTree.AllOf(typeof(WorldThing)))
            if (component is WorldThing { IsOn: true } thing && camera.Shows(thing.Object))
                Things.Add(thing);
        var place = PlaceOf(camera);
        var eye = Moment.PlaceOf(camera.Object);
        var screen = new GlScreen();
        Gl.ClearDepth();
        Renderer.Draw(new()
        {
            View = new(eye, Moment.Show(camera, camera.FieldOfView), screen.Width / (float)screen.Height),
            Eye = eye.Translation,
            Seconds = Moment.Seconds,
            Things = CollectionsMarshal.AsSpan(Things),
            Landscape = place?.Landscape,
            Rings = place is null ? default : place.Rings,
            Soft = camera.SoftLandscape,
        });
    }

    /// <summary>Loading screens build places beforehand. A window that opens only later finds one that isn't built.</summary>
    static void BuildMissing()
    {
        foreach (var component in SceneTree.AllOf(typeof(LandscapeView)))
            if (component is LandscapeView { IsOn: true, Landscape: { IsReady: false } landscape })
                if (!Guard.Run(landscape, BuildAtOnce))
                    component.Enabled = false;
    }

    static void BuildAtOnce(Landscape landscape)
    {
        for (var work = landscape.Build(); work.MoveNext();)
            Thread.Sleep(1);
    }

    static LandscapeView? PlaceOf(Camera camera)
    {
        foreach (var component in SceneTree.AllOf(typeof(LandscapeView)))
            if (component is LandscapeView { IsOn: true, Landscape: not null } view && camera.Shows(view.Object))
                return view;
        return null;
    }

    static unsafe bool UsesProcessor()
    {
        var name = Marshal.PtrToStringUTF8((nint)Gl.GetString(Gl.Renderer)) ?? "";
        var slow = Array.Exists(WithoutCard, word => name.Contains(word, StringComparison.OrdinalIgnoreCase));
        Log.Info($"the world is drawn by {name}{(slow ? ", so with fewer effects" : "")}");
        return slow;
    }
}
