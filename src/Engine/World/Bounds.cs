/*
 * Measures boxes around mesh vertices: Of gives one box for all meshes, and Along uses it to find
 * the longest side, then sorts triangles into slices along that side and boxes each slice.
 */
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>The box around some meshes, for fitting a model into a picture.</summary>
public readonly record struct Bounds(Vector3 Low, Vector3 High)
{
    public Vector3 Center => (Low + High) / 2;
    public Vector3 Size => High - Low;

    /// <summary>From 0, the lowest, to 7.</summary>
    public Vector3 Corner(int number) => new(
        (number & 1) == 0 ? Low.X : High.X, (number & 2) == 0 ? Low.Y : High.Y, (number & 4) == 0 ? Low.Z : High.Z);

    /// <summary>The mesh in slices along its longest side, each with all corners of its triangles.</summary>
    internal static Bounds[] Along(MeshData mesh, int slices)
    {
        var whole = Of([mesh]);
        var side = whole.Size.X >= whole.Size.Y && whole.Size.X >= whole.Size.Z ? 0 : whole.Size.Y >= whole.Size.Z ? 1 : 2;
        var found = new Bounds?[slices];
        for (var i = 0; i + 2 < mesh.Indices.Count; i += 3)
        {
            var (a, b, c) = (At(i), At(i + 1), At(i + 2));
            // The first corner alone picks the slice, so neighbouring boxes may overlap. With Low
            // 0, size 10 and 5 slices, 7 gives 3.5 and slice 3, and 10 gives 5, clamped to 4.
            var slice = (int)Math.Clamp((a[side] - whole.Low[side]) / whole.Size[side] * slices, 0, slices - 1);
            var (low, high) = (Vector3.Min(a, Vector3.Min(b, c)), Vector3.Max(a, Vector3.Max(b, c)));
            found[slice] = found[slice] is { } known ? new(Vector3.Min(known.Low, low), Vector3.Max(known.High, high)) : new(low, high);
        }
        // Slices without a triangle are dropped, so fewer boxes than slices may come back.
        return [.. found.OfType<Bounds>()];

        Vector3 At(int index) => mesh.Vertices[mesh.Indices[index]].Position;
    }

    public static Bounds Of(IEnumerable<MeshData> meshes)
    {
        var low = new Vector3(float.MaxValue);
        var high = new Vector3(float.MinValue);
        foreach (var mesh in meshes)
            foreach (var vertex in mesh.Vertices)
            {
                low = Vector3.Min(low, vertex.Position);
                high = Vector3.Max(high, vertex.Position);
            }
        // Without vertices low still exceeds high, and the box is all zeros.
        return low.X <= high.X ? new(low, high) : default;
    }
}
