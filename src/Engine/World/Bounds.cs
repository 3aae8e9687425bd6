using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>The box around some meshes, for fitting a model into a picture.</summary>
public readonly record struct Bounds(Vector3 Low, Vector3 High)
{
    public Vector3 Center => (Low + High) / 2;
    public Vector3 Size => High - Low;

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
        return low.X <= high.X ? new(low, high) : default;
    }
}
