using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// The one texture that holds all letters and nearly all sprites, in layers. Changing textures is dear where the processor
/// does the drawing, and this way a whole screen is drawn without a change.
/// </summary>
sealed unsafe class Sheets : IDisposable
{
    public const int Width = 2048;

    /// <summary>Of each layer, at one pixel a unit. What is painted for larger windows grows in both directions.</summary>
    const int Rows = 1792, LetterRows = 512;
    const int Layers = 2, MostRows = 3328;

    /// <summary>For so many pixels a unit.</summary>
    public Sheets(float density)
    {
        var growth = Math.Max(density * density, 1);
        var height = (int)Math.Min(Rows * growth, MostRows);
        var letters = (int)Math.Min(LetterRows * growth, height / 2);
        Size = new(Width, height);
        Texture = Gl.Make(Gl.GenTextures);
        Bind();
        Gl.TexImage3D(Gl.Texture2DArray, 0, (int)Gl.Rgba8, Width, height, Layers, 0, Gl.Rgba, Gl.UnsignedByte, null);
        Gl.TexParameter(Gl.Texture2DArray, Gl.MagFilter, Gl.Linear);
        Gl.TexParameter(Gl.Texture2DArray, Gl.MinFilter, Gl.Linear);
        Gl.TexParameter(Gl.Texture2DArray, Gl.WrapS, Gl.ClampToEdge);
        Gl.TexParameter(Gl.Texture2DArray, Gl.WrapT, Gl.ClampToEdge);
        Letters = new(this, 0, 0, letters);
        Sprites = [new(this, 0, letters, height - letters), new(this, 1, 0, height)];
    }

    public uint Texture { get; }
    public Vector2 Size { get; }
    public Sheet Letters { get; }
    public Sheet[] Sprites { get; }

    public void Bind()
    {
        Gl.ActiveTexture(Gl.Texture0);
        Gl.BindTexture(Gl.Texture2DArray, Texture);
    }

    public void Dispose() => Gl.Free(Gl.DeleteTextures, Texture);
}
