/*
 * Checks that the shapes MeshData builds face outwards and that a ball is smoothly shaded. Closed
 * feeds one theory with shapes centred on the origin, where a point's own position shows the way
 * out. The ball test needs no triangles, only vertices.
 */
using System.Numerics;
using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

public class MeshToolsTest
{
    public static TheoryData<string, MeshData> Closed => new()
    {
        { "ball", new MeshData().Ball(Vector3.Zero, new(1, 2, 3)) },
        { "box", new MeshData().Box(Vector3.Zero, new(1, 2, 3)) },
        { "tube", new MeshData().Tube(new Vector3(0, -1, 0), new Vector3(0, 1, 0), 0.5f) },
        { "lathe", new MeshData().Lathe([new(0, -1), new(1, -1), new(1, -1), new(1, 1), new(1, 1), new(0, 1)]) },
    };

    [Theory, MemberData(nameof(Closed))]
    public void Normals_and_triangles_look_outwards(string shape, MeshData mesh)
    {
        // The shapes lie around the origin, so a normal that points inwards gives a negative
        // product.
        foreach (var vertex in mesh.Vertices)
            Assert.True(Vector3.Dot(vertex.Normal, vertex.Position) > 0, $"{shape}: {vertex}");
        for (var at = 0; at < mesh.Indices.Count; at += 3)
        {
            var (a, b, c) = (mesh.Vertices[mesh.Indices[at]], mesh.Vertices[mesh.Indices[at + 1]], mesh.Vertices[mesh.Indices[at + 2]]);
            var face = Vector3.Cross(b.Position - a.Position, c.Position - a.Position);
            // The sum of the corners is three times the triangle's middle. Triangles without area
            // give 0, which the small tolerance lets pass.
            Assert.True(Vector3.Dot(face, a.Position + b.Position + c.Position) >= -1e-5f, $"{shape}: triangle {at / 3}");
        }
    }

    [Fact]
    public void A_ball_is_smooth_across_its_seam_and_poles()
    {
        // On a unit ball the right normal equals the position, so the product is 1.
        foreach (var vertex in new MeshData().Ball(Vector3.Zero, Vector3.One).Vertices)
            Assert.InRange(Vector3.Dot(vertex.Normal, vertex.Position), 0.99f, 1.001f);
    }
}
