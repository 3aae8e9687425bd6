using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>A layer of the <see cref="Sheets"/>, or some of its rows.</summary>
sealed unsafe class Sheet(Sheets sheets, int layer, int firstRow, int rows)
{
    public int Layer => layer;
    public int FirstRow => firstRow;
    public int Rows => rows;

    /// <summary>Of the whole texture, in pixels.</summary>
    public Vector2 Size => sheets.Size;

    public void Write(int left, int top, int width, int height, void* pixels)
    {
        sheets.Bind();
        Gl.TexSubImage3D(Gl.Texture2DArray, 0, left, top, layer, width, height, 1, Gl.Rgba, Gl.UnsignedByte, pixels);
    }
}
