using System.Numerics;
using System.Runtime.InteropServices;

namespace Ostrelle.Engine;

/// <summary>A corner of a quad. The third of <paramref name="Texture"/> is the sheet's number, or that of a large sprite.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly record struct Corner(Vector2 Position, Vector3 Texture, uint Color);

/// <summary>A rectangle of the window, in pixels from its lower left corner, that drawing is cut at.</summary>
readonly record struct PixelClip(int Left, int Bottom, int Width, int Height)
{
    /// <summary>What both have in common; without width or height when that is nothing.</summary>
    public PixelClip Within(in PixelClip other)
    {
        var (left, bottom) = (Math.Max(Left, other.Left), Math.Max(Bottom, other.Bottom));
        return new(left, bottom,
            Math.Max(0, Math.Min(Left + Width, other.Left + other.Width) - left), Math.Max(0, Math.Min(Bottom + Height, other.Bottom + other.Height) - bottom));
    }

    /// <summary>Joins the one among them that has the same stretch of the rows just below, or stands for itself.</summary>
    public void AddTo(List<PixelClip> parts)
    {
        for (var i = parts.Count - 1; i >= 0; i--)
            if (parts[i].Left == Left && parts[i].Width == Width && parts[i].Bottom + parts[i].Height == Bottom)
            {
                parts[i] = parts[i] with { Height = parts[i].Height + Height };
                return;
            }
        parts.Add(this);
    }
}

/// <summary>
/// Gathers a frame's textured quads in memory and hands them to the graphics card in one piece, one draw call for each
/// run of quads that share texture and clip.
/// </summary>
sealed unsafe class QuadBatch : IDisposable
{
    const int MostQuads = 16384; // what 16-bit indexes reach

    /// <summary>Names the sheets in place of a texture.</summary>
    public const uint FromSheets = 0;

    record struct Run(uint Texture, PixelClip Clip, int First, int Count);

    readonly Corner[] corners = GC.AllocateArray<Corner>(MostQuads * 4, pinned: true);
    readonly List<Run> runs = [];
    readonly Shader sheetShader = new("paint.vert", "paint.frag", "SHEETS");
    readonly Shader pictureShader = new("paint.vert", "paint.frag");
    readonly uint array = Gl.Make(Gl.GenVertexArrays);
    readonly uint buffer = Gl.Make(Gl.GenBuffers);
    readonly uint indexes = Gl.Make(Gl.GenBuffers);
    Sheets? sheets;
    ChangedParts? changed;
    int quads;

    public QuadBatch()
    {
        Gl.BindVertexArray(array);
        Gl.BindBuffer(Gl.ArrayBuffer, buffer);
        Gl.BindBuffer(Gl.ElementBuffer, indexes);
        Attribute(0, 2, Gl.Float, 0);
        Attribute(1, 3, Gl.Float, 8);
        Attribute(2, 4, Gl.UnsignedByte, 20);
        FillIndexes();
        Gl.BindVertexArray(0);
    }

    public int DrawCalls { get; private set; }

    /// <summary>Room for one quad, to be filled in the order upper left, lower left, lower right, upper right.</summary>
    public Span<Corner> Add(uint texture, in PixelClip clip)
    {
        if (quads == MostQuads)
            Flush();
        var last = runs.Count - 1;
        if (last >= 0 && runs[last].Texture == texture && runs[last].Clip == clip)
            CollectionsMarshal.AsSpan(runs)[last].Count++;
        else
            runs.Add(new(texture, clip, quads, 1));
        return corners.AsSpan(quads++ * 4, 4);
    }

    /// <summary>With <paramref name="overLast"/> the target still shows the frame before.</summary>
    public void Begin(Sheets from, ChangedParts? overLast)
    {
        (sheets, changed) = (from, overLast);
        DrawCalls = 0;
    }

    /// <summary>Draws what was gathered. Needed before anybody else draws into the same picture.</summary>
    public void Flush()
    {
        if (quads == 0)
            return;
        if (changed is not null)
            StartAnew();
        SetState();
        foreach (var run in runs)
            Draw(run);
        Finish();
    }

    /// <summary>Draws the rest of the frame, or only what changed where the frame before is still there.</summary>
    public void End()
    {
        if (changed is null)
            Flush();
        else
            DrawChanges(changed);
    }

    /// <summary>A frame that comes in several pieces can't be compared.</summary>
    void StartAnew()
    {
        GameWindow.Clear(Gl.ColorBit);
        changed!.Forget();
        changed = null;
    }

    void DrawChanges(ChangedParts changed)
    {
        foreach (var run in runs)
            for (var quad = run.First; quad < run.First + run.Count; quad++)
                changed.Add(Corners(quad), run.Clip, isPainted: run.Texture == FromSheets || Corners(quad)[0].Texture.Z > 0);
        SetState();
        foreach (var part in changed.Find())
        {
            Gl.Scissor(part.Left, part.Bottom, part.Width, part.Height);
            GameWindow.Clear(Gl.ColorBit);
            foreach (var run in runs)
                Draw(run with { Clip = run.Clip.Within(part) }, quad => changed.Touches(Corners(quad), part));
        }
        Finish();
    }

    ReadOnlySpan<Corner> Corners(int quad) => corners.AsSpan(quad * 4, 4);

    /// <summary>Only some quads of a run, in as few pieces as possible.</summary>
    void Draw(in Run run, Func<int, bool> isWanted)
    {
        var end = run.First + run.Count;
        for (var quad = run.First; quad < end && run.Clip is { Width: > 0, Height: > 0 }; quad++)
        {
            var first = quad;
            while (quad < end && isWanted(quad))
                quad++;
            if (quad > first)
                Draw(run with { First = first, Count = quad - first });
        }
    }

    void Finish()
    {
        ResetState();
        DrawCalls += runs.Count;
        runs.Clear();
        quads = 0;
    }

    public void Dispose()
    {
        Gl.Free(Gl.DeleteVertexArrays, array);
        Gl.Free(Gl.DeleteBuffers, buffer);
        Gl.Free(Gl.DeleteBuffers, indexes);
    }

    void Draw(in Run run)
    {
        if (run.Texture == FromSheets)
            sheetShader.Use();
        else
        {
            pictureShader.Use();
            Gl.BindTexture(Gl.Texture2D, run.Texture);
        }
        Gl.Scissor(run.Clip.Left, run.Clip.Bottom, run.Clip.Width, run.Clip.Height);
        Gl.DrawElements(Gl.Triangles, run.Count * 6, Gl.UnsignedShort, run.First * 6 * sizeof(ushort));
    }

    void SetState()
    {
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.CullFace);
        Gl.Enable(Gl.Blend);
        Gl.Enable(Gl.ScissorTest);
        Gl.BlendFuncSeparate(Gl.One, Gl.OneMinusSourceAlpha, Gl.One, Gl.OneMinusSourceAlpha);
        Gl.BindVertexArray(array);
        Gl.BindBuffer(Gl.ArrayBuffer, buffer);
        fixed (Corner* data = corners)
            Gl.BufferData(Gl.ArrayBuffer, quads * 4 * sizeof(Corner), data, Gl.DynamicDraw);
        sheets?.Bind();
    }

    static void ResetState()
    {
        Gl.Disable(Gl.ScissorTest);
        Gl.BindVertexArray(0);
        Gl.UseProgram(0);
    }

    static void Attribute(uint index, int size, uint type, int offset)
    {
        Gl.EnableVertexAttribArray(index);
        Gl.VertexAttribPointer(index, size, type, type == Gl.Float ? (byte)0 : (byte)1, sizeof(Corner), offset);
    }

    static void FillIndexes()
    {
        ReadOnlySpan<int> order = [0, 1, 2, 0, 2, 3];
        var all = new ushort[MostQuads * 6];
        for (var i = 0; i < all.Length; i++)
            all[i] = (ushort)(i / 6 * 4 + order[i % 6]);
        fixed (ushort* data = all)
            Gl.BufferData(Gl.ElementBuffer, all.Length * sizeof(ushort), data, Gl.StaticDraw);
    }
}
