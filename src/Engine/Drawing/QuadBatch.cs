using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>
/// Gathers a frame's textured quads in memory and hands them to the graphics card in one piece, one draw call for each
/// run of quads that share texture and clip. Colours are multiplied by their alpha throughout.
/// </summary>
sealed unsafe class QuadBatch : IDisposable
{
    const int MaxQuads = 16384; // what 16-bit indexes reach

    [StructLayout(LayoutKind.Sequential)]
    public struct Vertex
    {
        public Vector2 Position;
        public Vector2 Texture;
        public uint Color;
    }

    record struct Run(uint Texture, Clip Clip, int First, int Count);

    /// <summary>A scissor rectangle in pixels from the lower left corner.</summary>
    public readonly record struct Clip(int Left, int Bottom, int Width, int Height);

    const string VertexShader = """
        #version 330
        in vec2 vertexPosition;
        in vec2 vertexTexCoord;
        in vec4 vertexColor;
        out vec2 place;
        out vec4 tint;
        void main()
        {
            place = vertexTexCoord;
            tint = vertexColor;
            gl_Position = vec4(vertexPosition, 0.0, 1.0);
        }
        """;

    const string FragmentShader = """
        #version 330
        in vec2 place;
        in vec4 tint;
        out vec4 color;
        uniform sampler2D texture0;
        void main()
        {
            color = texture(texture0, place) * tint;
        }
        """;

    readonly Vertex[] vertices = GC.AllocateArray<Vertex>(MaxQuads * 4, pinned: true);
    readonly List<Run> runs = [];
    readonly uint shader, vertexArray, vertexBuffer, indexBuffer;
    int quads;

    public QuadBatch()
    {
        shader = LoadShader();
        vertexArray = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(vertexArray);
        vertexBuffer = Rlgl.LoadVertexBuffer(null, vertices.Length * sizeof(Vertex), true);
        Attribute(0, 2, Rlgl.FLOAT, false, 0);
        Attribute(1, 2, Rlgl.FLOAT, false, 8);
        Attribute(3, 4, Rlgl.UNSIGNED_BYTE, true, 16);
        indexBuffer = LoadIndexes();
        Rlgl.DisableVertexArray();
    }

    public int DrawCalls { get; private set; }

    /// <summary>Room for one quad, to be filled in the order upper left, lower left, lower right, upper right.</summary>
    public Span<Vertex> Add(uint texture, in Clip clip)
    {
        if (quads == MaxQuads)
            Flush();
        var last = runs.Count - 1;
        if (last >= 0 && runs[last].Texture == texture && runs[last].Clip == clip)
            CollectionsMarshal.AsSpan(runs)[last].Count++;
        else
            runs.Add(new(texture, clip, quads, 1));
        return vertices.AsSpan(quads++ * 4, 4);
    }

    public void Begin() => DrawCalls = 0;

    /// <summary>Draws what was gathered. Needed before anybody else draws into the same picture.</summary>
    public void Flush()
    {
        if (quads == 0)
            return;
        SetState();
        fixed (Vertex* data = vertices)
            Rlgl.UpdateVertexBuffer(vertexBuffer, data, quads * 4 * sizeof(Vertex), 0);
        Clip? clip = null;
        foreach (var run in runs)
        {
            if (run.Clip != clip)
                Rlgl.Scissor(run.Clip.Left, run.Clip.Bottom, run.Clip.Width, run.Clip.Height);
            clip = run.Clip;
            Rlgl.EnableTexture(run.Texture);
            Rlgl.DrawVertexArrayElements(run.First * 6, run.Count * 6, null);
        }
        ResetState();
        DrawCalls += runs.Count;
        runs.Clear();
        quads = 0;
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(vertexArray);
        Rlgl.UnloadVertexBuffer(vertexBuffer);
        Rlgl.UnloadVertexBuffer(indexBuffer);
        Rlgl.UnloadShaderProgram(shader);
    }

    void SetState()
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableDepthTest();
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableScissorTest();
        Rlgl.EnableShader(shader);
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableVertexArray(vertexArray);
    }

    static void ResetState()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.DisableScissorTest();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableBackfaceCulling();
        Rlgl.EnableDepthMask();
    }

    static uint LoadShader()
    {
        fixed (byte* vertex = Encoding.ASCII.GetBytes(VertexShader + '\0'))
        fixed (byte* fragment = Encoding.ASCII.GetBytes(FragmentShader + '\0'))
            return Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)fragment);
    }

    static void Attribute(uint index, int size, int type, bool normalised, int offset)
    {
        Rlgl.SetVertexAttribute(index, size, type, normalised, sizeof(Vertex), offset);
        Rlgl.EnableVertexAttribute(index);
    }

    static uint LoadIndexes()
    {
        ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
        var indexes = new ushort[MaxQuads * 6];
        for (var i = 0; i < indexes.Length; i++)
            indexes[i] = (ushort)(i / 6 * 4 + corners[i % 6]);
        fixed (ushort* data = indexes)
            return Rlgl.LoadVertexBufferElement(data, indexes.Length * sizeof(ushort), false);
    }
}
