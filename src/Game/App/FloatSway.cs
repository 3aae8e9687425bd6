using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A float on the waves: it sways and bobs while the player waits.</summary>
public sealed class FloatSway : Component
{
    /// <summary>1 for a small float, less for what lies heavier in the water.</summary>
    public float Strength { get; set; } = 1;

    float time;
    float height;

    public override void Start() => height = Object.LocalPosition.Y;

    public override void Update()
    {
        time += GameTime.RealDelta;
        Object.LocalPosition = Object.LocalPosition with { Y = height + Strength * 7 * MathF.Sin(time * 2.4f) };
        Object.LocalAngles = new(0, 0, Strength * 6 * MathF.Sin(time * 1.7f));
    }
}
