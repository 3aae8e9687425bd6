using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A value that is pulled towards its goal and swings past it, as rods and lines do.</summary>
struct Spring
{
    /// <summary>In seconds; with a longer step it would swing ever wider.</summary>
    const float LongestStep = 1f / GameTime.TicksPerSecond, Rest = 1e-4f;

    public float Value, Speed;

    /// <summary>One tick. Calm 1 comes to rest without swinging, 0 never rests.</summary>
    public float Follow(float goal, float swingsASecond, float calm)
    {
        var strength = swingsASecond * MathF.Tau;
        // a hurried game has longer ticks
        for (var left = GameTime.Delta; left > Rest; left -= LongestStep)
        {
            var step = MathF.Min(left, LongestStep);
            Speed += ((goal - Value) * strength - 2 * calm * Speed) * strength * step;
            Value += Speed * step;
        }
        return Value;
    }
}
