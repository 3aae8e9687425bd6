using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>How the water lifts what floats on it: two trains of waves that cross. What lies on the water everywhere shares them.</summary>
static class WaterWave
{
    static readonly (float Height, float Speed, float Length, Vector2 Way)[] Trains =
        [(0.030f, 1.9f, 3, Vector2.Normalize(new(5, 4))), (0.020f, 2.7f, 1.9f, Vector2.Normalize(new(5, -4)))];

    /// <summary>Metres above the still water.</summary>
    public static float HeightAt(Vector3 place)
    {
        var height = 0f;
        foreach (var (size, speed, length, way) in Trains)
            height += size * (float)Math.Cos(MathF.Tau / length * Vector2.Dot(way, new(place.X, place.Z)) - speed * GameTime.Now);
        return height;
    }

    /// <summary>The surface's lean at a point, as a rotation.</summary>
    public static Quaternion LeanAt(Vector3 place)
    {
        const float step = 0.2f;
        var here = HeightAt(place);
        var (right, far) = (HeightAt(place + new Vector3(step, 0, 0)) - here, HeightAt(place + new Vector3(0, 0, step)) - here);
        return Quaternion.CreateFromYawPitchRoll(0, -far / step * 2, right / step * 2);
    }
}
