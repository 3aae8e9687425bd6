/*
 * Draws one picture in passes, each feeding the next. Draw notes the bound target first, fits its
 * own targets to that size, uploads the shared values, then draws the mirror, which the water
 * samples later. The scene goes into picture, sharp or with a blurred landscape, and Finish makes
 * two sizes of glow from it and blends them onto the noted target. Without a landscape, things go
 * straight to the bound target. Passes that switch depth writing, depth testing or blending off
 * switch them on again, because later passes rely on that.
 */
using System.Collections;
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>The world as a graphics card draws it: mirrored land on the water, smoothed edges, glow and finish.</summary>
sealed unsafe class FullRenderer : IWorldRenderer
{
    const float BrightFrom = 0.80f;

    readonly LandscapePainter landscape = new();
    readonly ModelPainter models = new();
    readonly ModelPainter mirroredModels = new("MIRROR");
    readonly Shader glow = new("fill.vert", "glow.frag");
    readonly Shader grade = new("fill.vert", "grade.frag");
    readonly RenderTarget mirror = new(320, 480, samples: 4);
    readonly SoftView soft = new();
    /// <summary>
    /// Null until Fit first runs, so the passes that read them must come after it in Draw.
    /// </summary>
    RenderTarget? picture, glowNear, glowFar, swap;

    public IEnumerator Prepare(Landscape place, LandscapeShot? only)
    {
        yield break;
    }

    public void Forget(Landscape place)
    {
    }

    public void Draw(in WorldPicture wanted)
    {
        // Taken before any pass binds its own target, or the way back to the caller's target would
        // be lost.
        var screen = new GlScreen();
        if (wanted.Landscape is not { } place)
        {
            UploadFrame(wanted);
            DrawThings(wanted);
            return;
        }
        Fit(screen.Width, screen.Height);
        UploadFrame(wanted);
        DrawMirror(wanted, place);
        if (wanted.Soft)
            DrawSoft(wanted, place);
        else
            DrawSharp(wanted, place);
        picture!.Resolve();
        Finish(place.Air, screen);
    }

    static void UploadFrame(in WorldPicture wanted) => LandscapePainter.Frame(wanted.Landscape, wanted.View, wanted.Seconds).Upload();

    void DrawMirror(in WorldPicture wanted, Landscape place)
    {
        mirror.Begin();
        mirror.Clear();
        landscape.DrawBackdrop(place, wanted.View, mirrored: true);
        mirroredModels.Draw(place.Made.Land);
        mirroredModels.Draw(place.Made.Props);
        // With a soft landscape the things stay out of the mirror, as the water there is blurred
        // with the land.
        if (!wanted.Soft)
            wanted.DrawThings(new(mirroredModels, seeThrough: false, wanted.Eye));
        mirror.Resolve();
    }

    void DrawSharp(in WorldPicture wanted, Landscape place)
    {
        picture!.Begin();
        picture.Clear();
        DrawLand(wanted, place);
        wanted.DrawThings(new(models, seeThrough: false, wanted.Eye));
        // Between the two rounds of things: water blends over solid ones, and see-through ones
        // blend over the water. That is why DrawThings is not used here.
        DrawWater(wanted, place);
        // See-through things are still tested against depth but leave none, so one cannot cut away
        // another behind it.
        Gl.DepthMask(0);
        wanted.DrawThings(new(models, seeThrough: true, wanted.Eye));
        Gl.DepthMask(1);
    }

    void DrawSoft(in WorldPicture wanted, Landscape place)
    {
        soft.Begin(picture!.Width, picture.Height);
        DrawLand(wanted, place);
        DrawWater(wanted, place);
        soft.End();
        picture.Begin();
        picture.Clear();
        soft.Draw(wanted.Seconds);
        DrawThings(wanted);
    }

    void DrawLand(in WorldPicture wanted, Landscape place)
    {
        landscape.DrawBackdrop(place, wanted.View, mirrored: false);
        foreach (var part in place.Made.All)
            models.Draw(part);
    }

    void DrawWater(in WorldPicture wanted, Landscape place)
    {
        // System.Numerics multiplies row vectors from the left, so the view comes before the
        // projection.
        landscape.DrawWater(place, mirror.Texture, wanted.View.View * wanted.View.Projection, wanted.Rings);
        Gl.DepthMask(0);
        landscape.DrawMist(place);
        landscape.DrawHalos(place, wanted.View);
        Gl.DepthMask(1);
    }

    void DrawThings(in WorldPicture wanted)
    {
        wanted.DrawThings(new(models, seeThrough: false, wanted.Eye));
        Gl.DepthMask(0);
        wanted.DrawThings(new(models, seeThrough: true, wanted.Eye));
        Gl.DepthMask(1);
    }

    void Finish(Air air, in GlScreen screen)
    {
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.Blend);
        // Blur sets values and draws without choosing a program, so glow must be in use for all
        // three passes.
        glow.Use();
        Blur(picture!, glowNear!, BrightFrom);
        Blur(glowNear!, glowFar!, -1);
        // A target cannot be read while it is drawn into, so the second small blur lands in swap,
        // which grade then reads as glowFar.
        Blur(glowFar!, swap!, -1);
        screen.Bind();
        grade.Use();
        grade.Texture("picture", 0, picture!.Texture);
        grade.Texture("glowNear", 1, glowNear!.Texture);
        grade.Texture("glowFar", 2, swap!.Texture);
        grade.Set("finish", new Vector4(air.Glow, air.Saturation, 0, 0));
        FullScreen.Draw();
        Gl.Enable(Gl.Blend);
        Gl.Enable(Gl.DepthTest);
    }

    void Blur(RenderTarget from, RenderTarget to, float brightFrom)
    {
        to.Begin();
        glow.Texture("picture", 0, from.Texture);
        // Steps are one pixel of the target, not of the source: from 1920 wide into 480, 1/480
        // spans four source pixels.
        glow.Set("reach", new Vector4(1f / to.Width, 1f / to.Height, brightFrom, 0));
        FullScreen.Draw();
    }

    void Fit(int width, int height)
    {
        // A null picture never equals a width, so the first call falls through and creates the
        // targets.
        if (picture?.Width == width && picture.Height == height)
            return;
        foreach (var old in (RenderTarget?[])[picture, glowNear, glowFar, swap])
            old?.Free();
        picture = new(width, height, samples: 4);
        // Whole-number division: 1920 by 1080 gives 480 by 270 here and 120 by 67 for the two
        // smaller ones.
        glowNear = new(width / 4, height / 4);
        glowFar = new(width / 16, height / 16);
        swap = new(width / 16, height / 16);
    }
}
