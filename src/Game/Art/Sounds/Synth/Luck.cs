namespace Ostrelle.Game.Art;

/// <summary>Random numbers that come out the same for the same seed, so that a sound never changes between two starts.</summary>
struct Luck(uint seed)
{
    uint state = seed * 2654435761 + 1013904223;

    /// <summary>From 0 to 1.</summary>
    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state >> 8) * (1f / (1 << 24));
    }

    /// <summary>White noise, from -1 to 1.</summary>
    public float Noise() => Next() * 2 - 1;

    public float Between(float low, float high) => low + (high - low) * Next();

    public void Fill(Span<float> noise)
    {
        foreach (ref var sample in noise)
            sample = Noise();
    }
}
