using System.Collections;
using System.Numerics;
using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>
/// A place to fish at, as seen from the viewer's spot: x to the right, the view towards -z. It is made once, a piece in each
/// step of <see cref="Build"/>, and can then be shown again at any time.
/// </summary>
public sealed class Landscape
{
    public required SkyLook Sky { get; init; }
    public required Light Light { get; init; }
    public required Water Water { get; init; }
    public required Air Air { get; init; }

    /// <summary>What floats in the air around the viewer: petals, snow, fireflies.</summary>
    public ParticleStyle? Drift { get; init; }

    /// <summary>Height above the water at a point (x, z), for shores and shallows; below it deep under water.</summary>
    public required Func<float, float, float> Ground { get; init; }

    /// <summary>Makes the land and what stands on it. Runs beside the game, so it must not draw.</summary>
    public required Func<LandscapeShapes> Shapes { get; init; }

    public bool IsReady { get; private set; }

    public int Triangles { get; private set; }

    internal Panorama Panorama { get; } = new();
    internal LandscapeShapes Made { get; private set; } = null!;
    internal uint Bottom { get; private set; }

    /// <summary>Does nothing as long as there is no window to show it in.</summary>
    /// <param name="only">The picture that it is built for, when nobody goes there.</param>
    public IEnumerator Build(LandscapeShot? only = null)
    {
        if (IsReady || !Raylib.IsWindowReady())
            yield break;
        var shapes = Task.Run(() =>
        {
            var made = Shapes();
            return (Made: made, Corners: made.All.Select(part => MeshBuffer.Pack(part.Mesh)).ToArray());
        });
        var bottom = Task.Run(() => WaterBottom.Measure(Ground, Water));
        var sky = Panorama.Bake(Sky, Light, only?.SkyShare ?? 1);
        while (sky.MoveNext())
            yield return null;
        while (!shapes.IsCompleted || !bottom.IsCompleted)
            yield return null;
        Made = shapes.Result.Made;
        Bottom = WaterBottom.Upload(bottom.Result);
        foreach (var (part, corners) in Made.All.Zip(shapes.Result.Corners))
        {
            MeshBuffer.Upload(part.Mesh, corners);
            yield return null;
        }
        var rest = WorldView.Prepare(this, only);
        while (rest.MoveNext())
            yield return null;
        Triangles = Made.All.Sum(part => part.Mesh.Indices.Count / 3);
        foreach (var part in Made.All)
            part.Mesh.Clear();
        IsReady = true;
    }

    /// <summary>Gives the graphics card's memory back. It can be built again.</summary>
    public void Free()
    {
        if (!IsReady)
            return;
        IsReady = false;
        WorldView.Forget(this);
        Panorama.Free();
        GlTexture.Free(Bottom);
        foreach (var part in Made.All)
            MeshBuffer.Forget(part.Mesh);
    }
}

/// <summary>The built shapes of a place.</summary>
/// <param name="Land">The ground with its grain.</param>
/// <param name="Props">Everything large enough to be seen in the water.</param>
/// <param name="Details">Small things that the mirror picture can do without.</param>
/// <param name="Halos">Soft discs of light around lamps.</param>
public sealed record LandscapeShapes(ModelPart Land, ModelPart Props, ModelPart Details, IReadOnlyList<Halo> Halos)
{
    internal IReadOnlyList<ModelPart> All => [Land, Props, Details];
}

/// <summary>A soft disc of light around a lamp, always facing the viewer.</summary>
public readonly record struct Halo(Vector3 At, Color Color, float Radius = 0.95f);
