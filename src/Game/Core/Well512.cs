namespace Ostrelle.Game;

/// <summary>The WELL512 generator: a long period from sixteen words, without the short cycles that simple ones show in low digits.</summary>
public sealed class Well512
{
    const int Last = 15;

    readonly uint[] state = new uint[Last + 1];
    int index;

    public Well512(int seed)
    {
        var start = new Random(seed);
        for (var i = 0; i < state.Length; i++)
            state[i] = (uint)start.NextInt64(1, 1L << 32);
    }

    public uint Next()
    {
        var a = state[index];
        var c = state[(index + 13) & Last];
        var b = a ^ c ^ (a << 16) ^ (c << 15);
        c = state[(index + 9) & Last];
        c ^= c >> 11;
        a = state[index] = b ^ c;
        var d = a ^ ((a << 5) & 0xDA442D24);
        index = (index + Last) & Last;
        a = state[index];
        return state[index] = a ^ b ^ d ^ (a << 2) ^ (b << 18) ^ (c << 28);
    }

    /// <summary>From min up to, but without, max.</summary>
    public int Range(int min, int max) => min + (int)(Next() % (uint)(max - min));
}
