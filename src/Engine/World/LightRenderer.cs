/*
 * Draws a place from a still view baked once, and adds water, mist, halos and things in every
 * picture. Prepare bakes the still and must run to its end before Draw can show the place; Forget
 * frees it. Draw first fills a water picture, then binds the screen again and lays still, water
 * and things over each other. Where Smooths is set, only the parts of the screen that hold edges
 * take the dearer way through a multisampled target. Methods that change blending, depth or
 * clipping put them back, as the next step relies on it.
 */
using System.Collections;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Ostrelle.Engine;

/// <summary>
/// The world for machines whose processor draws. Land and props come from a still view, only the water and what moves are
/// drawn anew: no mirror pass, no glow, and the finish is part of each shader.
/// </summary>
sealed unsafe class LightRenderer : IWorldRenderer
{
    /// <summary>Smooth edges cost a third as much again, which many processor cores share.</summary>
    static readonly bool Smooths = Environment.ProcessorCount >= 6;

    /// <summary>Skins of things in the world are no finer than the window shows them: they take long to paint, and lie in the program's own memory.</summary>
    public const int SkinPixels = 512;

    readonly ConditionalWeakTable<Landscape, StillView> stills = [];
    readonly LandscapePainter landscape = new("LIGHT");
    readonly ModelPainter models = new("FINISHED");
    readonly SoftView soft = new();
    readonly WaterPicture water = new(), softWater = new();
    readonly TouchedParts touched = new();
    /// <summary>
    /// Filled anew by Sort in each smoothed picture; kept as fields so that their memory is used
    /// again.
    /// </summary>
    readonly List<WorldThing> onEdges = [], besideEdges = [];
    readonly Shader mean = new("fill.vert", "mean.frag");
    RenderTarget? smooth;
    readonly Shader still = new("fill.vert", "still.frag");
    readonly StillPainters painters = new(new("ABOVE"), new("ABOVE", "DISTANCE"), new("ABOVE", "MIRROR"));

    public IEnumerator Prepare(Landscape place, LandscapeShot? only)
    {
        var view = new StillView(only?.Still ?? StillFrame.Whole);
        var steps = view.Bake(place, landscape, painters);
        // One step of the bake for each step of the caller, so that the work spreads over many
        // frames.
        while (steps.MoveNext())
            yield return null;
        // Only a finished still gets in: until then Draw finds none and shows the things alone.
        // Add throws for a place that is already there, so forget it before preparing it again.
        stills.Add(place, view);
        // The still now holds what these meshes and the panorama showed. The place itself is still
        // needed: its bottom, water, mist and halos are read in every picture.
        foreach (var part in place.Made.All)
            MeshBuffer.Forget(part.Mesh);
        place.Panorama.Free();
    }

    public void Forget(Landscape place)
    {
        if (stills.TryGetValue(place, out var view))
            view.Free();
        stills.Remove(place);
    }

    public void Rest()
    {
        smooth?.FreeAtOnce();
        smooth = null;
    }

    public void Draw(in WorldPicture wanted)
    {
        // Taken before any other target is begun, so that the way back to the caller's screen is
        // known.
        var screen = new GlScreen();
        if (wanted.Landscape is not { } place || !stills.TryGetValue(place, out var seen))
        {
            UploadFrame(wanted);
            DrawThings(wanted);
            return;
        }
        if (wanted.Soft)
            DrawSoft(wanted, place, seen, screen);
        else
            DrawWater(wanted, place, seen, water, screen.Width, screen.Height);
        screen.Bind();
        // Drawing the water has uploaded values for its own target, so the screen needs its own
        // again.
        UploadFrame(wanted);
        if (Smooths)
        {
            DrawSmooth(wanted, place, seen, screen);
            return;
        }
        DrawBehind(wanted, place, seen);
        DrawThings(wanted);
    }

    /// <summary>Where things have edges, everything is drawn with them smoothed: things over the very picture that lies behind them.</summary>
    void DrawSmooth(in WorldPicture wanted, Landscape place, StillView seen, in GlScreen screen)
    {
        // Only solid things mark edges, in the loop below. The water's level is the lower limit,
        // except in a soft picture, which has none.
        touched.Begin(wanted.View, screen.Width, screen.Height, lowest: wanted.Soft ? float.MinValue : Water.Level);
        foreach (var thing in wanted.Things)
            thing.Try(touched, static (thing, parts) =>
            {
                if (!thing.HasSoftEdges)
                    thing.Touch(parts);
            });
        var (edges, others) = touched.Divide();
        Sort(wanted.Things);
        foreach (var part in others)
        {
            screen.Clip(part);
            DrawBehind(wanted, place, seen);
        }
        Gl.Off(Gl.ScissorTest);
        // These go straight to the screen. One that also touches an edge is in both lists, but the
        // smoothed parts are copied over it later, so it doesn't show twice.
        DrawSeeThrough(wanted with { Things = CollectionsMarshal.AsSpan(besideEdges) });
        if (edges.Count == 0)
            return;
        BeginSmooth(screen);
        if (wanted.Soft)
            Gl.ClearDepth(); // nothing in it hides anything
        // The target has changed once more, and the frame values carry its place and size.
        UploadFrame(wanted);
        foreach (var part in edges)
        {
            Gl.Clip(part.Left, part.Bottom, part.Width, part.Height);
            DrawBehind(wanted, place, seen);
        }
        // Things are drawn unclipped, even over parts without a background; ShowSmooth copies only
        // the parts with edges.
        Gl.Off(Gl.ScissorTest);
        DrawThings(wanted with { Things = CollectionsMarshal.AsSpan(onEdges) });
        ShowSmooth(edges, screen);
    }

    /// <summary>Only soft things are seen where there are no edges, and a splash that lies apart is drawn once.</summary>
    void Sort(ReadOnlySpan<WorldThing> things)
    {
        onEdges.Clear();
        besideEdges.Clear();
        foreach (var thing in things)
        {
            var (isOn, isBeside) = touched.Find(thing);
            if (isOn)
                onEdges.Add(thing);
            if (isBeside && thing.HasSoftEdges)
                besideEdges.Add(thing);
        }
    }

    void BeginSmooth(in GlScreen screen)
    {
        // Without a picture the width is null, which differs from every number, so the height is
        // not asked for. The same test makes a new picture after Rest or a change of size.
        if (smooth?.Width != screen.Width || smooth.Height != screen.Height)
        {
            smooth?.Free();
            smooth = new(screen.Width, screen.Height, samples: 4);
        }
        smooth.Begin();
    }

    void ShowSmooth(IReadOnlyList<PixelClip> parts, in GlScreen screen)
    {
        screen.Bind();
        // The copy has to replace what is there, whatever its depth or alpha.
        Gl.Off(Gl.DepthTest);
        Gl.Off(Gl.Blend);
        mean.Use();
        mean.Samples("picture", 0, smooth!.Samples);
        mean.Set("corner", new Vector4(screen.Left, screen.Bottom, 0, 0));
        foreach (var part in parts)
        {
            screen.Clip(part);
            FullScreen.Draw();
        }
        Gl.Off(Gl.ScissorTest);
        Gl.On(Gl.Blend);
        Gl.On(Gl.DepthTest);
    }

    void DrawBehind(in WorldPicture wanted, Landscape place, StillView seen)
    {
        // Runs once for each clipped part, so the costly work must be done before: DrawSoft has
        // filled the soft picture, or DrawWater the water.
        if (wanted.Soft)
            soft.Draw(wanted.Seconds);
        else
            DrawLandscape(wanted, place, seen, water);
    }

    void DrawSoft(in WorldPicture wanted, Landscape place, StillView seen, in GlScreen screen)
    {
        // The water comes first because it has a target of its own. It is drawn at the soft
        // picture's smaller size, while Begin takes the full one.
        DrawWater(wanted, place, seen, softWater, screen.Width / SoftView.Smaller, screen.Height / SoftView.Smaller);
        soft.Begin(screen.Width, screen.Height);
        UploadFrame(wanted);
        DrawLandscape(wanted, place, seen, softWater);
        soft.End();
    }

    void DrawThings(in WorldPicture wanted)
    {
        wanted.DrawThings(new(models, seeThrough: false, wanted.Eye));
        DrawSeeThrough(wanted);
    }

    void DrawSeeThrough(in WorldPicture wanted)
    {
        // See-through things are tested against the solid ones but leave no depth, so they can't
        // hide each other. Writing must come on again, as clearing the depth obeys the mask too.
        Gl.DepthMask(0);
        wanted.DrawThings(new(models, seeThrough: true, wanted.Eye));
        Gl.DepthMask(1);
    }

    static void UploadFrame(in WorldPicture wanted) => LandscapePainter.Frame(wanted.Landscape, wanted.View, wanted.Seconds).Upload();

    void DrawWater(in WorldPicture wanted, Landscape place, StillView seen, WaterPicture into, int width, int height)
    {
        into.Begin(width, height);
        UploadFrame(wanted);
        // The left matrix works first: a point becomes its way from the eye, and that way is
        // looked up in the still's mirror. No mirrored scene has to be drawn.
        var mirrorView = Matrix4x4.CreateTranslation(-wanted.View.Eye) * seen.FromWay;
        landscape.DrawWater(place, seen.Mirror, mirrorView, wanted.Rings, seen.Smear);
        WaterPicture.End();
    }

    void DrawLandscape(in WorldPicture wanted, Landscape place, StillView seen, WaterPicture water)
    {
        // It covers whatever was there: mixing would cost as much as drawing.
        Gl.Off(Gl.Blend);
        // Switching the test off would stop the writing of depth as well, and things could no
        // longer vanish behind the land.
        Gl.PassDepth(Gl.Always);
        DrawStill(seen, wanted.View, water);
        Gl.PassDepth(Gl.LessOrEqual);
        Gl.On(Gl.Blend);
        Gl.DepthMask(0);
        landscape.DrawMist(place);
        landscape.DrawHalos(place, wanted.View);
        Gl.DepthMask(1);
    }

    void DrawStill(StillView seen, in ViewPoint view, WaterPicture water)
    {
        // One full-screen draw joins the baked picture, its distances and the water, which must
        // have been drawn for this same view.
        still.Use();
        still.Texture("still", 0, seen.Picture);
        still.Texture("distances", 1, seen.Distances);
        still.Texture("water", 2, water.Texture);
        still.Set("wayOut", view.WayOut);
        still.Set("stillView", seen.FromWay);
        still.Set("forward", new Vector4(view.Forward, ViewPoint.Far));
        FullScreen.Draw();
    }
}
