namespace Ostrelle.Engine;

/// <summary>How deep the water is around the viewer: shallows and foam fit the shore because both come from the land's own function.</summary>
static unsafe class DepthMap
{
    const int Size = 256;
    const float Left = -70, Right = 70, Far = -150, Near = 4;

    public static float[] Measure(Func<float, float, float> ground)
    {
        var depths = new float[Size * Size];
        Parallel.For(0, Size, row =>
        {
            for (var column = 0; column < Size; column++)
                depths[row * Size + column] = -ground(
                    float.Lerp(Left, Right, (column + 0.5f) / Size),
                    float.Lerp(Far, Near, (row + 0.5f) / Size));
        });
        return depths;
    }

    public static uint Upload(float[] depths)
    {
        fixed (float* first = depths)
            return GlTexture.Make(Size, Size, Gl.R16F, Gl.Red, Gl.Float, first, mips: false);
    }
}
