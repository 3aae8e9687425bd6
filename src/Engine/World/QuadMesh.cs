namespace Ostrelle.Engine;

/// <summary>Quads that change every frame: two corners for each point of a line, or four for each particle. Their order never changes.</summary>
sealed class QuadMesh(int quads, bool joined)
{
    readonly MeshBuffer buffer = new();
    readonly int[] indices = Order(quads, joined);

    /// <summary>To be filled before <see cref="Draw"/>.</summary>
    public MeshBuffer.Packed[] Corners { get; } = new MeshBuffer.Packed[joined ? quads * 2 + 2 : quads * 4];

    public void Draw(int shown)
    {
        buffer.Fill(Corners.AsSpan(0, joined ? shown * 2 + 2 : shown * 4), indices.AsSpan(0, shown * 6), Gl.DynamicDraw);
        buffer.Draw();
    }

    public void Free() => buffer.Free();

    static int[] Order(int quads, bool joined)
    {
        var order = new int[quads * 6];
        ReadOnlySpan<int> corners = [0, 1, 2, 2, 1, 3];
        for (var i = 0; i < order.Length; i++)
            order[i] = i / 6 * (joined ? 2 : 4) + corners[i % 6];
        return order;
    }
}
