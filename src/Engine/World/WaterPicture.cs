namespace Ostrelle.Engine;

/// <summary>
/// The water of a picture drawn by itself, half as wide: seen so flat, its waves lie across, and nobody misses the other half.
/// Land is laid over it afterwards, sharp.
/// </summary>
sealed class WaterPicture
{
    const int Narrower = 2;

    RenderTarget? target;

    public uint Texture => target!.Texture;

    /// <summary>What is drawn from here on belongs to it, in the place of a picture of that size.</summary>
    public void Begin(int width, int height)
    {
        if (target?.Width != width / Narrower || target.Height != height)
        {
            target?.Free();
            target = new(width / Narrower, height, hasDepth: false);
        }
        target.Begin();
        target.Clear();
        Gl.Off(Gl.DepthTest);
        Gl.Off(Gl.Blend);
    }

    public static void End()
    {
        Gl.On(Gl.DepthTest);
        Gl.On(Gl.Blend);
    }
}
