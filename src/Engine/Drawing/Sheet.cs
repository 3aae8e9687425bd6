namespace Ostrelle.Engine;

/// <summary>One layer of the <see cref="Sheets"/>, and which of its places are taken.</summary>
sealed unsafe class Sheet(Sheets sheets, int layer)
{
    ShelfPacker packer = new(Sheets.Width, Sheets.Height);

    public int Layer => layer;

    public void Clear() => packer = new(Sheets.Width, Sheets.Height);

    public bool TryAdd(int width, int height, out int left, out int top) => packer.TryAdd(width, height, out left, out top);

    public void Remove(int left, int top, int width) => packer.Remove(left, top, width);

    public void Write(int left, int top, int width, int height, void* pixels)
    {
        sheets.Bind();
        Gl.TexSubImage3D(Gl.Texture2DArray, 0, left, top, layer, width, height, 1, Gl.Rgba, Gl.UnsignedByte, pixels);
    }
}
