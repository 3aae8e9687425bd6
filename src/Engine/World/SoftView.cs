using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>A landscape out of focus. It is drawn small and blurred, so it costs less than a sharp one.</summary>
sealed class SoftView
{
    public const int Smaller = 4;

    readonly Shader blur = new("fill.vert", "glow.frag");
    readonly Shader show = new("fill.vert", "soft.frag");
    RenderTarget? sharp, half, soft;

    /// <summary>What is drawn from here on will be blurred.</summary>
    public void Begin(int width, int height)
    {
        if (sharp?.Width != width / Smaller || sharp.Height != height / Smaller)
        {
            foreach (var old in (RenderTarget?[])[sharp, half, soft])
                old?.Free();
            sharp = new(width / Smaller, height / Smaller, samples: WorldView.IsLight ? 0 : 4);
            half = new(width / Smaller, height / Smaller);
            soft = new(width / Smaller, height / Smaller);
        }
        sharp.Begin();
        sharp.Clear();
    }

    public void End()
    {
        sharp!.Resolve();
        Gl.Off(Gl.DepthTest);
        blur.Use();
        Blur(sharp, half!);
        Blur(half!, soft!);
        Gl.On(Gl.DepthTest);
    }

    /// <summary>Covers the bound target.</summary>
    public void Draw(float seconds)
    {
        Gl.Off(Gl.DepthTest);
        show.Use();
        show.Texture("picture", 0, soft!.Texture);
        show.Set("moment", new Vector4(seconds, 0, 0, 0));
        FullScreen.Draw();
        Gl.On(Gl.DepthTest);
    }

    void Blur(RenderTarget from, RenderTarget to)
    {
        to.Begin();
        blur.Texture("picture", 0, from.Texture);
        blur.Set("reach", new Vector4(1.3f / to.Width, 1.3f / to.Height, -1, 0));
        FullScreen.Draw();
    }
}
