namespace Ostrelle.Engine;

/// <summary>Shows the 3D world from its object's place, looking along the z axis. Switch it off by disabling it or hiding its object.</summary>
public sealed class Camera : Component
{
    /// <summary>Height of the picture in degrees; smaller brings things nearer.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>One bit for each layer of objects it shows.</summary>
    public uint Layers { get; set; } = uint.MaxValue;

    /// <summary>Where several cameras are on, higher ones draw over lower ones.</summary>
    public int Depth { get; set; }

    /// <summary>A soft backdrop, as behind a landed fish. Things on it stay sharp.</summary>
    public bool SoftLandscape { get; set; }

    public bool Shows(SceneObject thing) => (Layers >> thing.Layer & 1) != 0;
}
