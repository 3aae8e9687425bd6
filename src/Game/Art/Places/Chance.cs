using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Repeatable luck: the same seed always grows the same tree.</summary>
struct Chance(int seed)
{
    int count;

    /// <summary>From 0 to 1.</summary>
    public float Next() => Noise.Hash(++count, seed, 77);

    public float Between(float low, float high) => float.Lerp(low, high, Next());

    public Vector3 Way()
    {
        var (sin, cos) = MathF.SinCos(Next() * MathF.Tau);
        var up = Between(-1, 1);
        var flat = MathF.Sqrt(1 - up * up);
        return new(flat * cos, up, flat * sin);
    }
}
