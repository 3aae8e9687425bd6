using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>A layer of the <see cref="Sheets"/> or some of its rows, and which of its places are taken.</summary>
sealed unsafe class Sheet(Sheets sheets, int layer, int firstRow, int rows)
{
    ShelfPacker packer = new(Sheets.Width, rows);

    public int Layer => layer;
    public int FirstRow => firstRow;
    public int Rows => rows;

    /// <summary>Of the whole texture, in pixels.</summary>
    public Vector2 Size => sheets.Size;

    public void Clear() => packer = new(Sheets.Width, rows);

    public bool TryAdd(int width, int height, out int left, out int top)
    {
        var hasRoom = packer.TryAdd(width, height, out left, out top);
        top += firstRow;
        return hasRoom;
    }

    public void Remove(int left, int top, int width) => packer.Remove(left, top - firstRow, width);

    public void Write(int left, int top, int width, int height, void* pixels)
    {
        sheets.Bind();
        Gl.TexSubImage3D(Gl.Texture2DArray, 0, left, top, layer, width, height, 1, Gl.Rgba, Gl.UnsignedByte, pixels);
    }
}
