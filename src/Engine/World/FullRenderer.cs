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
    RenderTarget? picture, glowNear, glowFar, swap;

    public IEnumerator Prepare(Landscape place)
    {
        yield break;
    }

    public void Forget(Landscape place)
    {
    }

    public void Draw(in WorldPicture wanted)
    {
        var view = wanted.View;
        LandscapePainter.Frame(wanted.Landscape, view, wanted.Seconds, wanted.Fog).Upload();
        if (wanted.Landscape is { } place)
        {
            DrawScene(wanted, place);
            return;
        }
        wanted.DrawThings(new(models, seeThrough: false, mirrored: false, wanted.Eye));
        Gl.DepthMask(0);
        wanted.DrawThings(new(models, seeThrough: true, mirrored: false, wanted.Eye));
        Gl.DepthMask(1);
    }

    void DrawScene(in WorldPicture wanted, Landscape place)
    {
        var view = wanted.View;
        var screen = new GlScreen();
        Fit(screen.Width, screen.Height);

        mirror.Begin();
        mirror.Clear();
        landscape.DrawBackdrop(place, view, mirrored: true);
        mirroredModels.Draw(place.Made.Land, Matrix4x4.Identity);
        mirroredModels.Draw(place.Made.Props, Matrix4x4.Identity);
        wanted.DrawThings(new(mirroredModels, seeThrough: false, mirrored: true, wanted.Eye));

        mirror.Resolve();

        picture!.Begin();
        picture.Clear();
        landscape.DrawBackdrop(place, view, mirrored: false);
        foreach (var part in place.Made.All)
            models.Draw(part, Matrix4x4.Identity);
        wanted.DrawThings(new(models, seeThrough: false, mirrored: false, wanted.Eye));
        landscape.DrawWater(place, mirror.Texture, view.View * view.Projection, wanted.Rings);

        Gl.DepthMask(0);
        landscape.DrawMist(place);
        landscape.DrawHalos(place, view);
        wanted.DrawThings(new(models, seeThrough: true, mirrored: false, wanted.Eye));
        Gl.DepthMask(1);
        picture.Resolve();
        Finish(place.Air, screen);
    }

    void Finish(Air air, in GlScreen screen)
    {
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.Blend);
        glow.Use();
        Blur(picture!, glowNear!, BrightFrom);
        Blur(glowNear!, glowFar!, -1);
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
        glow.Set("reach", new Vector4(1f / to.Width, 1f / to.Height, brightFrom, 0));
        FullScreen.Draw();
    }

    void Fit(int width, int height)
    {
        if (picture?.Width == width && picture.Height == height)
            return;
        foreach (var old in (RenderTarget?[])[picture, glowNear, glowFar, swap])
            old?.Free();
        picture = new(width, height, samples: 4);
        glowNear = new(width / 4, height / 4);
        glowFar = new(width / 16, height / 16);
        swap = new(width / 16, height / 16);
    }
}
