using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// The one texture that holds all letters and nearly all sprites, in layers. Changing textures is dear where the processor
/// does the drawing, and this way a whole screen is drawn without a change.
/// </summary>
sealed unsafe class Sheets : IDisposable
{
    public const int Width = 2048, Height = 1536;

    public static readonly Vector2 Size = new(Width, Height);

    public Sheets(int count)
    {
        Texture = Gl.Make(Gl.GenTextures);
        Bind();
        Gl.TexImage3D(Gl.Texture2DArray, 0, (int)Gl.Rgba8, Width, Height, count, 0, Gl.Rgba, Gl.UnsignedByte, null);
        Gl.TexParameter(Gl.Texture2DArray, Gl.MagFilter, Gl.Linear);
        Gl.TexParameter(Gl.Texture2DArray, Gl.MinFilter, Gl.Linear);
        Gl.TexParameter(Gl.Texture2DArray, Gl.WrapS, Gl.ClampToEdge);
        Gl.TexParameter(Gl.Texture2DArray, Gl.WrapT, Gl.ClampToEdge);
        Pages = [.. Enumerable.Range(0, count).Select(layer => new Sheet(this, layer))];
    }

    public uint Texture { get; }
    public Sheet[] Pages { get; }

    public void Bind()
    {
        Gl.ActiveTexture(Gl.Texture0);
        Gl.BindTexture(Gl.Texture2DArray, Texture);
    }

    public void Dispose() => Gl.Free(Gl.DeleteTextures, Texture);
}
