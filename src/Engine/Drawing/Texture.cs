namespace Ostrelle.Engine;

/// <summary>
/// A picture in the graphics card's memory, its colours multiplied by their alpha.
/// What a camera has drawn starts with its lowest row, hence <paramref name="bottomUp"/>.
/// </summary>
public sealed class Texture(uint id, int width, int height, bool bottomUp = false)
{
    public uint Id => id;
    public int Width => width;
    public int Height => height;
    public bool BottomUp => bottomUp;
}
