using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A float on the waves: it sways and bobs while the player waits.</summary>
public sealed class FloatSway : Component
{
    float time;
    float height;

    public override void Start() => height = Object.LocalPosition.Y;

    public override void Update()
    {
        time += GameTime.RealDelta;
        Object.LocalPosition = Object.LocalPosition with { Y = height + 7 * MathF.Sin(time * 2.4f) };
        Object.LocalAngles = new(0, 0, 6 * MathF.Sin(time * 1.7f));
    }
}
