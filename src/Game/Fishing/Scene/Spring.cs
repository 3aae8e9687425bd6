using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A value that is pulled towards its goal and swings past it, as rods and lines do.</summary>
struct Spring
{
    public float Value, Speed;

    /// <summary>One tick. Calm 1 comes to rest without swinging, 0 never rests.</summary>
    public float Follow(float goal, float swingsASecond, float calm)
    {
        var strength = swingsASecond * MathF.Tau;
        Speed += ((goal - Value) * strength - 2 * calm * Speed) * strength * GameTime.Delta;
        return Value += Speed * GameTime.Delta;
    }
}
