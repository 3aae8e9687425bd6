using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Repeatable luck: the same seed always grows the same tree and makes the same splash.</summary>
struct Chance(int seed)
{
    int count;

    /// <summary>From 0 to 1.</summary>
    public float Next() => Noise.Hash(++count, seed, 77);

    public float Between(float low, float high) => float.Lerp(low, high, Next());

    /// <summary>From -1 to 1.</summary>
    public float EitherWay() => Between(-1, 1);

    /// <summary>White noise.</summary>
    public void Fill(Span<float> samples)
    {
        foreach (ref var sample in samples)
            sample = EitherWay();
    }

    public Vector3 Way()
    {
        var (sin, cos) = MathF.SinCos(Next() * MathF.Tau);
        var up = EitherWay();
        var flat = MathF.Sqrt(1 - up * up);
        return new(flat * cos, up, flat * sin);
    }
}
