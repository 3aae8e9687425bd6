using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Repeatable randomness over the plane, for skins, land and clouds: the same place always gives the same value, 0 to 1.</summary>
public static class Noise
{
    /// <summary>A random number for a whole-numbered place.</summary>
    public static float Hash(int x, int y = 0, int seed = 0)
    {
        var h = (uint)x * 0x9E3779B1u ^ (uint)y * 0x85EBCA77u ^ (uint)seed * 0xC2B2AE3Du;
        h = (h ^ h >> 15) * 0x2C1B3C6Du;
        h = (h ^ h >> 12) * 0x297A2D39u;
        return ((h ^ h >> 15) >> 8) / 16777216f;
    }

    /// <summary>Soft hills, one to a unit.</summary>
    public static float Value(float x, float y, int seed = 0)
    {
        var (column, row) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        var (u, v) = (Smooth(x - column), Smooth(y - row));
        var near = float.Lerp(Hash(column, row, seed), Hash(column + 1, row, seed), u);
        var far = float.Lerp(Hash(column, row + 1, seed), Hash(column + 1, row + 1, seed), u);
        return float.Lerp(near, far, v);
    }

    /// <summary>Hills on hills, each octave twice as fine, half as high and turned, so that no grid shows.</summary>
    public static float Fractal(float x, float y, int octaves, int seed = 0)
    {
        var (sum, weight, height) = (0f, 0f, 1f);
        for (var octave = 0; octave < octaves; octave++)
        {
            sum += height * Value(x, y, seed + octave);
            weight += height;
            height /= 2;
            (x, y) = (1.6f * x - 1.2f * y + 17.3f, 1.2f * x + 1.6f * y - 9.1f);
        }
        return sum / weight;
    }

    /// <summary>Distances to the nearest and second nearest of randomly placed points, one to a unit. Their difference is 0 on the edges between cells.</summary>
    public static (float Nearest, float Second) Cells(Vector2 at, int seed = 0)
    {
        var (column, row) = ((int)MathF.Floor(at.X), (int)MathF.Floor(at.Y));
        var (nearest, second) = (9f, 9f);
        for (var y = row - 1; y <= row + 1; y++)
            for (var x = column - 1; x <= column + 1; x++)
            {
                var distance = Vector2.DistanceSquared(at, new(x + Hash(x, y, seed), y + Hash(x, y, seed + 1)));
                if (distance < nearest)
                    (nearest, second) = (distance, nearest);
                else if (distance < second)
                    second = distance;
            }
        return (MathF.Sqrt(nearest), MathF.Sqrt(second));
    }

    /// <summary>0 below the first edge, 1 above the second, a soft slope between them.</summary>
    public static float Step(float from, float to, float value) => Smooth(Math.Clamp((value - from) / (to - from), 0, 1));

    static float Smooth(float t) => t * t * (3 - 2 * t);
}
