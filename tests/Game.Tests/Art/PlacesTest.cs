/*
 * Checks for each map that land, props and details leave the casting lane free and that the water
 * in it is deep enough.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Xunit;

namespace Ostrelle.Tests;

public sealed class PlacesTest
{
    const float WaterLevel = -1.2f;

    public static TheoryData<int> Maps => [.. Enumerable.Range(101, 16), 200, 201];

    [Theory, MemberData(nameof(Maps))]
    public void Nothing_stands_where_the_line_goes(int map)
    {
        var place = Places.Of(map);
        var shapes = place.Shapes();
        foreach (var part in (ModelPart[])[shapes.Land, shapes.Props, shapes.Details])
            foreach (var vertex in part.Mesh.Vertices)
            {
                var point = vertex.Position;
                Assert.True(float.IsFinite(point.Length() + vertex.Normal.Length()), $"{part.Name} has a corner nowhere");
                // The lane is 1.2 to either side of the middle, from z -12 to 0. What stays below
                // a height of -1 may lie in it.
                Assert.False(MathF.Abs(point.X) < 1.2f && point.Z is > -12 and < 0 && point.Y > WaterLevel + 0.2f, $"{part.Name} is in the way at {point}");
            }
        for (var z = -12f; z < 0; z++)
            Assert.True(place.Ground(0, z) < -1, $"only {-place.Ground(0, z)} m of water at {z}");
    }
}
