using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// One corner of a mesh. Everything in the world (land, props, fish, gear, splashes) uses this one format and so one shader.
/// Glow 0 is lit, 1 keeps its own colour; sway is how much the wind moves the corner.
/// </summary>
public record struct Vertex(Vector3 Position, Vector3 Normal, Color Color, Vector2 Uv = default, float Glow = 0, float Sway = 0);

/// <summary>An indexed triangle list, made by code and uploaded once.</summary>
public sealed class MeshData
{
    public List<Vertex> Vertices { get; } = [];
    public List<int> Indices { get; } = [];

    public void Triangle(int a, int b, int c)
    {
        Indices.Add(a);
        Indices.Add(b);
        Indices.Add(c);
    }

    /// <summary>Gives the memory back, as when the graphics card has it all.</summary>
    public void Clear()
    {
        Vertices.Clear();
        Vertices.TrimExcess();
        Indices.Clear();
        Indices.TrimExcess();
    }

    /// <summary>Adds a whole other mesh, moved by the matrix.</summary>
    public void Append(MeshData other, Matrix4x4 place)
    {
        var first = Vertices.Count;
        foreach (var vertex in other.Vertices)
            Vertices.Add(vertex with
            {
                Position = Vector3.Transform(vertex.Position, place),
                Normal = Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, place)),
            });
        foreach (var index in other.Indices)
            Indices.Add(first + index);
    }
}
