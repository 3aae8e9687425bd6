using System.Collections;
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Bakes the sky and far land of a place into one wide picture: backdrop of the view, and what the water mirrors.</summary>
sealed unsafe class Panorama
{
    public const int Width = 1280, Height = 1024;

    /// <summary>The stretch it covers, in radians: left edge, foot, width and height.</summary>
    public static readonly Vector4 Angles = new Vector4(-45, -3.4f, 90, 63.4f) * (MathF.PI / 180);

    /// <summary>Where its pieces end, in sixteenths of the height. Clouds lie low and take longest there.</summary>
    static readonly int[] Stripes = [1, 2, 3, 4, 6, 8, 12, 16];

    static Shader? skyShader, cloudShader;

    public uint Texture { get; private set; }

    /// <summary>The angle to the right at a share of the width.</summary>
    public static float Side(float share) => Angles.X + share * Angles.Z;

    /// <summary>The row, counted from the foot, at an angle above the horizon.</summary>
    public static float Row(float up) => (up - Angles.Y) / Angles.W * Height;

    /// <summary>One piece of the work for each step; the far land is painted beside it.</summary>
    /// <param name="share">How much of the width is needed, around the middle.</param>
    public IEnumerator Bake(SkyLook sky, Light light, float share = 1)
    {
        var painting = Task.Run(() => new FarLand(sky, light).Paint());
        cloudShader ??= new("fill.vert", "clouds.frag");
        skyShader ??= new("fill.vert", "sky.frag");
        yield return null;

        var clouds = new RenderTarget(Width / 2, Height / 2);
        for (var stripe = 0; stripe < Stripes.Length; stripe++)
        {
            DrawStripe(clouds, cloudShader, stripe, share, shader => SetClouds(shader, sky));
            yield return null;
        }
        while (!painting.IsCompleted)
            yield return null;
        var land = Upload(painting.Result);
        yield return null;
        var picture = new RenderTarget(Width, Height);
        for (var stripe = 0; stripe < Stripes.Length; stripe++)
        {
            DrawStripe(picture, skyShader, stripe, share, shader => SetSky(shader, sky, clouds.Texture, land));
            yield return null;
        }
        Texture = picture.Texture;
        picture.Free(keepTexture: true);
        clouds.Free();
        GlTexture.Free(land);
    }

    public void Free()
    {
        GlTexture.Free(Texture);
        Texture = 0;
    }

    static uint Upload(Color[] land)
    {
        fixed (Color* pixels = land)
            return GlTexture.Make(FarLand.Width, FarLand.Height, Gl.Rgba8, Gl.Rgba, Gl.UnsignedByte, pixels, mips: false);
    }

    static void DrawStripe(RenderTarget target, Shader shader, int stripe, float share, Action<Shader> set)
    {
        using var state = new GlState();
        target.Begin();
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.Blend);
        Gl.Enable(Gl.ScissorTest);
        var foot = stripe == 0 ? 0 : Stripes[stripe - 1];
        var width = (int)(target.Width * share);
        Gl.Scissor((target.Width - width) / 2, target.Height * foot / Stripes[^1], width, target.Height * (Stripes[stripe] - foot) / Stripes[^1]);
        shader.Use();
        shader.Set("angles", Angles);
        set(shader);
        FullScreen.Draw();
        Gl.Disable(Gl.ScissorTest);
        Gl.Finish(); // or one later step would wait for all of them
    }

    static void SetClouds(Shader shader, SkyLook sky)
    {
        shader.Set("clouds", new Vector4(sky.Clouds.Cover, sky.Clouds.Base, sky.Clouds.Height, sky.Seed));
        shader.Set("cloudLight", sky.CloudLight);
        shader.Set("cloudShade", sky.CloudShade);
        shader.Set("sunAt", new Vector4(sky.SunAt, 0));
        shader.Set("sunColor", sky.SunColor);
    }

    static void SetSky(Shader shader, SkyLook sky, uint clouds, uint land)
    {
        shader.Set("landShare", new Vector4(1, FarLand.Height / (float)Height, 0, 0));
        shader.Set("top", sky.Top);
        shader.Set("middle", sky.Middle);
        shader.Set("horizon", sky.Horizon);
        shader.Set("cloudLight", sky.CloudLight);
        shader.Set("haze", sky.Haze);
        shader.Set("sunAt", new Vector4(sky.SunAt, sky.SunSize));
        shader.Set("sunColor", sky.SunColor.ToVector() with { W = sky.SunGlow });
        shader.Set("night", new Vector4(sky.Stars, sky.NorthernLight, sky.Moon ? 1 : 0, sky.Seed));
        shader.Texture("clouds", 0, clouds);
        shader.Texture("land", 1, land);
    }
}
