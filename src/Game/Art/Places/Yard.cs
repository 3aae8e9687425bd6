using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Where a place's props are put: large ones that the water mirrors, small ones, and the halos of its lamps.</summary>
sealed class Yard(Terrain ground)
{
    public MeshData Props { get; } = new();
    public MeshData Details { get; } = new();
    public List<Halo> Halos { get; } = [];

    /// <summary>A point on the ground.</summary>
    public Vector3 On(float x, float z) => ground.At(x, z);

    /// <summary>A point on the water.</summary>
    public static Vector3 Afloat(float x, float z, float above = 0) => new(x, Water.Level + above, z);

    public bool IsDry(float x, float z, float above = 0.3f) => ground.Height(x, z) > above;

    public LandscapeShapes Finish() => new(ground.Mesh(), new("props", Props), new("details", Details), Halos);
}
