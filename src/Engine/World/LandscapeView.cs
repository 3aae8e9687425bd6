using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Puts a place around the viewer: sky, land and water. The cameras that show its object's layer draw it.</summary>
public sealed class LandscapeView : Component
{
    readonly Ring[] rings = new Ring[3], shownRings = new Ring[3];

    SceneObject? drift;

    /// <summary>Build it before it is shown, or the first picture waits for it.</summary>
    public Landscape? Landscape
    {
        get;
        set
        {
            field = value;
            if (IsOn)
                ShowDrift();
        }
    }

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

    internal ReadOnlySpan<Ring> Rings
    {
        get
        {
            rings.CopyTo(shownRings, 0);
            Moment.Show(this, shownRings.AsSpan());
            return shownRings;
        }
    }

    public override void OnEnabled() => ShowDrift();

    public override void Update()
    {
        foreach (ref var ring in rings.AsSpan())
            ring.Strength = MathF.Max(0, ring.Strength - GameTime.Delta * 0.45f);
    }

    void ShowDrift()
    {
        Objects.Destroy(drift);
        drift = null;
        if (Landscape?.Drift is not { } style)
            return;
        drift = new SceneObject("drift", Object) { LocalPosition = new(0, 0.8f, -6) };
        drift.Add<ParticleSystem>().Style = style;
        drift.Add<WorldParticles>();
    }

    internal record struct Ring(Vector3 At, float Size, float Strength);
}
