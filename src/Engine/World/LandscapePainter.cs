/*
 * Draws the parts of a landscape one at a time, each with its own shader, into whatever target is
 * bound. Frame turns a place and a view into the values the shaders share, which the caller
 * uploads before drawing and again when the target changes. The drawing methods leave blending and
 * depth writing to the caller. Water, mist and halos all go through DrawSheet.
 */
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Draws the pieces of a landscape: backdrop, land, water, mist and halos. Which of them make up a picture, the renderer decides.</summary>
sealed unsafe class LandscapePainter(params string[] words)
{
    /// <summary>
    /// Places along z from far to near, so that with blending each sheet mixes over those behind
    /// it.
    /// </summary>
    static readonly float[] MistSheets = [-95, -70, -52, -39, -29, -20, -13];

    readonly Shader backdrop = new("fill.vert", "backdrop.frag");
    readonly Shader water = new("water.vert", "water.frag", words);
    readonly Shader mist = new("mist.vert", "mist.frag");
    readonly Shader halo = new("halo.vert", "halo.frag");
    /// <summary>
    /// No buffer or attribute is attached: the vertex shaders have only the corner's number, 0 to
    /// 3, to work from.
    /// </summary>
    readonly uint corners = Gl.Make(Gl.GenVertexArrays);

    public static FrameValues Frame(Landscape? landscape, in ViewPoint view, float seconds)
    {
        var light = landscape?.Light ?? Light.Studio;
        var frame = new FrameValues
        {
            ViewProjection = view.View * view.Projection,
            Eye = new(view.Eye, seconds),
            SkyLight = new(light.Sky, 0),
            GroundLight = new(light.Ground, 0),
            SunLight = new(light.Sun, 0),
            LightFrom = new(Vector3.Normalize(light.From), 0),
        };
        var screen = new GlScreen();
        frame.Screen = new(screen.Left, screen.Bottom, 1f / screen.Width, 1f / screen.Height);
        frame.Finish = new(landscape?.Air.Saturation ?? 1, 0, 0, 0);
        if (landscape is null)
            return frame;
        frame.SunAt = new(landscape.Sky.SunAt, 0);
        frame.Fog = new(landscape.Sky.Haze.ToVector3(), landscape.Air.Fog.Thickness);
        frame.FogAtSun = new(landscape.Sky.HazeAtSun.ToVector3(), landscape.Air.Fog.Start);
        return frame;
    }

    public void DrawBackdrop(Landscape landscape, in ViewPoint view, bool mirrored)
    {
        // With the test off OpenGL writes no depth either, so nothing drawn later can be hidden by
        // the backdrop.
        Gl.Disable(Gl.DepthTest);
        backdrop.Use();
        backdrop.Texture("panorama", 0, landscape.Panorama.Texture);
        backdrop.Set("angles", Panorama.Angles);
        backdrop.Set("wayOut", view.WayOut);
        backdrop.Set("flipped", new Vector4(0, mirrored ? -1 : 1, 0, 0));
        FullScreen.Draw();
        Gl.Enable(Gl.DepthTest);
    }

    public void DrawWater(Landscape place, uint mirror, in Matrix4x4 mirrorView, ReadOnlySpan<LandscapeView.Ring> rings, float smear = 1)
    {
        var look = place.Water;
        water.Use();
        water.Texture("ripples", 0, Ripples.Texture);
        water.Texture("mirror", 1, mirror);
        water.Texture("bottom", 2, place.Bottom);
        water.Set("mirrorView", mirrorView);
        water.Set("surface", new Vector4(look.Wave, look.Smear * smear, look.MirrorMost, look.Glitter));
        water.Set("shine", new Vector4(look.Lines, look.Clear, 0, 0));
        water.Set("shallow", look.Shallow);
        // Room for three, as many as LandscapeView keeps; a fourth ring with strength left would
        // run over the end.
        Span<Vector4> places = stackalloc Vector4[3];
        var count = 0;
        // Faded rings are left out and the others move up: strengths 0, 0.4 and 1.3 give a count
        // of 2, with 0.4 and 1 in the first places.
        foreach (var ring in rings)
            if (ring.Strength > 0)
            {
                var at = Vector3.Transform(ring.At, ViewPoint.ToPicture);
                places[count++] = new(at.X, at.Z, ring.Size, MathF.Min(ring.Strength, 1));
            }
        water.Set("rings", places);
        water.Set("ringCount", new Vector4(count, 0, 0, 0));
        DrawSheet();
    }

    public void DrawMist(Landscape landscape)
    {
        if (landscape.Air.Mist <= 0)
            return;
        mist.Use();
        mist.Texture("ripples", 0, Ripples.Texture);
        mist.Set("mist", landscape.Air.MistColor.ToVector() with { W = landscape.Air.Mist });
        for (var i = 0; i < MistSheets.Length; i++)
        {
            // The farthest sheet, at -95, gets 6 and 78.5 as second and third value; the nearest,
            // at -13, gets about 1.7 and 21.1.
            mist.Set("where", new Vector4(MistSheets[i], 1 + 5 * (1 - i / (float)MistSheets.Length), -MistSheets[i] * 0.7f + 12, 0));
            DrawSheet();
        }
    }

    public void DrawHalos(Landscape landscape, in ViewPoint view)
    {
        halo.Use();
        // The inverse leads from the camera's space back to the picture's, and one serves all
        // halos of the view.
        Matrix4x4.Invert(view.View, out var facing);
        halo.Set("facing", facing);
        foreach (var lamp in landscape.Made.Halos)
        {
            halo.Set("where", new Vector4(lamp.At, lamp.Radius));
            halo.Set("color", lamp.Color);
            DrawSheet();
        }
    }

    void DrawSheet()
    {
        Gl.BindVertexArray(corners);
        Gl.DrawArrays(Gl.TriangleStrip, 0, 4);
    }
}
