using System.Collections;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Ostrelle.Engine;

/// <summary>
/// The world for machines whose processor draws. Land and props come from a still view, only the water and what moves are
/// drawn anew: no mirror pass, no glow, and the finish is part of each shader.
/// </summary>
sealed unsafe class LightRenderer : IWorldRenderer
{
    readonly ConditionalWeakTable<Landscape, StillView> stills = [];
    readonly LandscapePainter landscape = new("LIGHT");
    readonly ModelPainter models = new("FINISHED");
    readonly Shader still = new("fill.vert", "still.frag");
    readonly StillPainters painters = new(new(), new("DISTANCE"), new("MIRROR"));

    public IEnumerator Prepare(Landscape place)
    {
        var view = new StillView();
        var steps = view.Bake(place, landscape, painters);
        while (steps.MoveNext())
            yield return null;
        stills.Add(place, view);
    }

    public void Forget(Landscape place)
    {
        if (stills.TryGetValue(place, out var view))
            view.Free();
        stills.Remove(place);
    }

    public void Draw(in WorldPicture wanted)
    {
        var view = wanted.View;
        LandscapePainter.Frame(wanted.Landscape, view, wanted.Seconds, wanted.Fog).Upload();
        if (wanted.Landscape is { } place && stills.TryGetValue(place, out var seen))
        {
            DrawStill(seen, view);
            var mirrorView = Matrix4x4.CreateTranslation(-view.Eye) * seen.FromWay;
            landscape.DrawWater(place, seen.Mirror, mirrorView, wanted.Rings);
        }
        wanted.DrawThings(new(models, seeThrough: false, mirrored: false, wanted.Eye));
        Gl.DepthMask(0);
        if (wanted.Landscape is { } misty)
        {
            landscape.DrawMist(misty);
            landscape.DrawHalos(misty, view);
        }
        wanted.DrawThings(new(models, seeThrough: true, mirrored: false, wanted.Eye));
        Gl.DepthMask(1);
    }

    void DrawStill(StillView seen, in ViewPoint view)
    {
        still.Use();
        still.Texture("still", 0, seen.Picture);
        still.Texture("distances", 1, seen.Distances);
        still.Set("wayOut", view.WayOut);
        still.Set("stillView", seen.FromWay);
        still.Set("forward", new Vector4(view.Forward, ViewPoint.Far));
        FullScreen.Draw();
    }
}
