/*
 * Holds one mesh as a vertex array with a buffer of packed corners and one of indices. Of is the
 * way in for drawing: it looks among the meshes uploaded by hand, then in the reserve, which packs
 * and uploads on first use. Upload and Forget belong together, and Forget leaves the reserve
 * alone. A buffer made directly, without mesh data, is empty until Fill and is its maker's to
 * free.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Ostrelle.Engine;

/// <summary>
/// A mesh in the graphics card's memory. The mesh data stays the key: the same data is uploaded once. What was uploaded by
/// hand stays until it is forgotten by hand; the rest goes when it hasn't been drawn for a while.
/// </summary>
sealed unsafe class MeshBuffer
{
    /// <summary>
    /// Holds its keys weakly, so an entry alone doesn't keep mesh data alive.
    /// </summary>
    static readonly ConditionalWeakTable<MeshData, MeshBuffer> Uploaded = [];
    static readonly Reserve<MeshData, MeshBuffer> Drawn = new(static mesh => Make(mesh, Pack(mesh)), static buffer => buffer.Free());

    readonly uint array = Gl.Make(Gl.GenVertexArrays);
    readonly uint vertices = Gl.Make(Gl.GenBuffers);
    readonly uint indices = Gl.Make(Gl.GenBuffers);
    int count;

    public MeshBuffer()
    {
        Gl.BindVertexArray(array);
        Gl.BindBuffer(Gl.ArrayBuffer, vertices);
        Gl.BindBuffer(Gl.ElementBuffer, indices);
        // The offsets follow the fields of Packed: 12 bytes of position, 4 of normal, 4 of colour,
        // 8 of uv, 4 of glow and sway, 32 in all. Change both together.
        Attribute(0, 3, Gl.Float, false, 0);
        Attribute(1, 3, Gl.Byte, true, 12);
        Attribute(2, 4, Gl.UnsignedByte, true, 16);
        Attribute(3, 2, Gl.Float, false, 20);
        Attribute(4, 2, Gl.HalfFloat, false, 28);
        Gl.BindVertexArray(0);
    }

    public static MeshBuffer Of(MeshData mesh) => Uploaded.TryGetValue(mesh, out var known) ? known : Drawn.Of(mesh);

    /// <summary>It will be drawn soon.</summary>
    public static void Keep(MeshData mesh) => Drawn.Keep(mesh);

    /// <summary>With corners that were packed beside the game.</summary>
    public static MeshBuffer Upload(MeshData mesh, Packed[] corners)
    {
        var buffer = Make(mesh, corners);
        // Throws if the mesh is already there: forget it before uploading it again.
        Uploaded.Add(mesh, buffer);
        return buffer;
    }

    static MeshBuffer Make(MeshData mesh, Packed[] corners)
    {
        var buffer = new MeshBuffer();
        buffer.Fill(corners, CollectionsMarshal.AsSpan(mesh.Indices), Gl.StaticDraw);
        return buffer;
    }

    /// <summary>
    /// Makes no OpenGL call, so it can run away from the drawing thread, as long as nobody changes
    /// the mesh meanwhile.
    /// </summary>
    public static Packed[] Pack(MeshData mesh)
    {
        var packed = new Packed[mesh.Vertices.Count];
        var from = CollectionsMarshal.AsSpan(mesh.Vertices);
        for (var i = 0; i < packed.Length; i++)
            packed[i] = Packed.Of(from[i]);
        return packed;
    }

    public static void Forget(MeshData mesh)
    {
        if (!Uploaded.TryGetValue(mesh, out var buffer))
            return;
        Uploaded.Remove(mesh);
        buffer.Free();
    }

    public void Fill(ReadOnlySpan<Packed> corners, ReadOnlySpan<int> triangles, uint usage)
    {
        // The array remembers its index buffer, so binding it brings that buffer back; the vertex
        // buffer is not remembered this way and is bound by hand.
        Gl.BindVertexArray(array);
        Gl.BindBuffer(Gl.ArrayBuffer, vertices);
        fixed (void* data = corners)
            Gl.BufferData(Gl.ArrayBuffer, corners.Length * sizeof(Packed), data, usage);
        fixed (void* data = triangles)
            Gl.BufferData(Gl.ElementBuffer, triangles.Length * sizeof(int), data, usage);
        count = triangles.Length;
        Gl.BindVertexArray(0);
    }

    public void Draw() => Draw(0, count);

    /// <summary>A stretch of the corners' numbers.</summary>
    public void Draw(int first, int wanted)
    {
        Gl.BindVertexArray(array);
        // Cut off at the end of the mesh: with 12 indices, first 6 and wanted 9, it draws 6,
        // starting at byte 24. First must not lie beyond the count.
        Gl.DrawElements(Gl.Triangles, Math.Min(wanted, count - first), Gl.UnsignedInt, first * sizeof(int));
    }

    public void Free()
    {
        Gl.Free(Gl.DeleteVertexArrays, array);
        Gl.Free(Gl.DeleteBuffers, vertices);
        Gl.Free(Gl.DeleteBuffers, indices);
    }

    static void Attribute(uint index, int size, uint type, bool normalised, int offset)
    {
        Gl.EnableVertexAttribArray(index);
        Gl.VertexAttribPointer(index, size, type, normalised ? (byte)1 : (byte)0, sizeof(Packed), offset);
    }

    /// <summary>A corner as the shader reads it: 32 bytes.</summary>
    [StructLayout(LayoutKind.Sequential, Pack = 1)]
    public struct Packed
    {
        public Vector3 Position;
        /// <summary>
        /// The fourth byte only fills up the normal, so that the colour starts at byte 16.
        /// </summary>
        public sbyte NormalX, NormalY, NormalZ, Unused;
        public Color Color;
        public Vector2 Uv;
        public Half Glow, Sway;

        public static Packed Of(in Vertex vertex) => new()
        {
            Position = vertex.Position,
            NormalX = Small(vertex.Normal.X),
            NormalY = Small(vertex.Normal.Y),
            NormalZ = Small(vertex.Normal.Z),
            Color = vertex.Color,
            Uv = vertex.Uv,
            Glow = (Half)vertex.Glow,
            Sway = (Half)vertex.Sway,
        };

        /// <summary>
        /// Clamped first, as a value beyond 1 would not fit the byte. The cast cuts off: 0.5
        /// becomes 63, which the shader reads as about 0.496.
        /// </summary>
        static sbyte Small(float value) => (sbyte)(Math.Clamp(value, -1, 1) * 127);
    }
}
