namespace Ostrelle.Game;

/// <summary>Chances and choices, from a generator that can be seeded to play the same game twice.</summary>
public static class ExtRandom
{
    static Random generator = new();

    static Well512 well = new(Environment.TickCount);

    public static void Seed(int seed)
    {
        generator = new Random(seed);
        well = new(seed);
    }

    /// <summary>0 to 99.</summary>
    public static int Percent() => well.Range(0, 100);

    /// <summary>From min up to, but without, max; min when there is no room.</summary>
    public static int Range(int min, int max) => max <= min ? min : generator.Next(min, max);
    public static float Range(float min, float max) => min + (max - min) * generator.NextSingle();

    /// <summary>True in so many cases out of the whole.</summary>
    public static bool Chance(int nProbabilityFactor, int nProbabilitySpace) => Range(0, nProbabilitySpace) < nProbabilityFactor;

    public static T Choice<T>(IReadOnlyList<T> items) => items[Range(0, items.Count)];

    /// <summary>The same items in another order; the input stays as it is.</summary>
    public static T[] Shuffle<T>(IReadOnlyList<T> items)
    {
        T[] shuffled = [.. items];
        generator.Shuffle(shuffled);
        return shuffled;
    }
}
