using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Puts a place around the viewer: sky, land and water. The cameras that show its object's layer draw it.</summary>
public sealed class LandscapeView : Component
{
    readonly Ring[] rings = new Ring[3];

    /// <summary>Must be built before it is seen; until then the screen stays empty.</summary>
    public Landscape? Landscape { get; set; }

    /// <summary>
    /// Rings run out from a point of the water for a few seconds. Size 1.25 for a float, 1.15 x length for a jumping fish.
    /// The oldest of three gives way.
    /// </summary>
    public void AddRings(Vector3 at, float size, float strength = 1)
    {
        var oldest = Array.IndexOf(rings, rings.MinBy(ring => ring.Strength));
        rings[oldest] = new(at, size, strength);
    }

    /// <summary>Rings that stay where something floats: call it every frame with the same number.</summary>
    public void HoldRings(int number, Vector3 at, float size, float strength = 1) => rings[number] = new(at, size, strength);

    internal ReadOnlySpan<Ring> Rings => rings;

    public override void Update()
    {
        foreach (ref var ring in rings.AsSpan())
            ring.Strength = MathF.Max(0, ring.Strength - GameTime.Delta * 0.45f);
    }

    internal record struct Ring(Vector3 At, float Size, float Strength);
}
