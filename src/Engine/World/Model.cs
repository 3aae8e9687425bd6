using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// A named piece of a model that can move on its own. Its mesh and pivot are in the model's own space (not the parent's),
/// so a model is built in one piece and taken apart afterwards.
/// </summary>
public sealed class ModelPart(string name, MeshData mesh, Material? material = null)
{
    public string Name { get; } = name;
    public MeshData Mesh { get; } = mesh;
    public Material Material { get; } = material ?? Material.Plain;

    /// <summary>The point the part turns about.</summary>
    public Vector3 Pivot { get; init; }

    /// <summary>Parts that move along with this one.</summary>
    public IReadOnlyList<ModelPart> Children { get; init; } = [];

    /// <summary>Whether the model's <see cref="Spine"/> bends this part. A reel on a rod says false.</summary>
    public bool Bends { get; init; } = true;

    /// <summary>A body without holes: nobody ever sees its inner side, so that half of it isn't drawn.</summary>
    public bool IsClosed { get; init; }

    /// <summary>Boxes around its stretches: a long thing that is seen askew fills little of the one box around it.</summary>
    internal Bounds[] Slices => field ??= Bounds.Along(Mesh, 8);
}

/// <summary>
/// A thing to show in the world or on a screen: x to the right, y up, z away from the viewer.
/// Parts are drawn in order, so fins and glass come last. What bends (fish, rods) lies along x.
/// </summary>
public sealed class Model
{
    public Model(params IReadOnlyList<ModelPart> parts)
    {
        var all = new List<(ModelPart, int)>();
        Flatten(parts, -1, all);
        Parts = [.. all.Select(entry => entry.Item1)];
        Parents = [.. all.Select(entry => entry.Item2)];
        Bounds = Bounds.Of(Parts.Select(part => part.Mesh));
        HasSoftEdges = Parts.All(part => part.Material.SeeThrough);
    }

    public Model(MeshData mesh, Material? material = null) : this(new ModelPart("body", mesh, material))
    {
    }

    /// <summary>All parts, a parent before its children.</summary>
    public IReadOnlyList<ModelPart> Parts { get; }

    /// <summary>For each part the place of its parent in <see cref="Parts"/>, or -1.</summary>
    public IReadOnlyList<int> Parents { get; }

    public Bounds Bounds { get; }

    /// <summary>All of it is spray or shadow, which fades out.</summary>
    internal bool HasSoftEdges { get; }

    static void Flatten(IReadOnlyList<ModelPart> parts, int parent, List<(ModelPart, int)> all)
    {
        foreach (var part in parts)
        {
            all.Add((part, parent));
            Flatten(part.Children, all.Count - 1, all);
        }
    }
}
