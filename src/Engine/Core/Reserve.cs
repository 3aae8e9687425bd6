namespace Ostrelle.Engine;

/// <summary>Something that keeps what it has made, and can make it again.</summary>
abstract class Reserve
{
    static readonly List<Reserve> All = [];

    protected Reserve() => All.Add(this);

    /// <summary>Grows with each release.</summary>
    protected static int Round { get; private set; } = 1;

    /// <summary>Frees what nobody has asked for since the last release.</summary>
    public static void ReleaseAll()
    {
        foreach (var reserve in All)
            reserve.Release();
        Round++;
    }

    protected abstract void Release();
}

/// <summary>Keeps one thing for each key, and knows when it was last asked for.</summary>
sealed class Reserve<TKey, TThing>(Func<TKey, TThing> make, Action<TThing> free, IEqualityComparer<TKey>? comparer = null) : Reserve where TKey : notnull
{
    sealed class Entry(TThing thing)
    {
        public TThing Thing => thing;
        public int Used;
    }

    readonly Dictionary<TKey, Entry> kept = new(comparer);

    /// <summary>The thing, made now if it isn't there.</summary>
    public TThing Of(TKey key)
    {
        if (!kept.TryGetValue(key, out var entry))
            kept[key] = entry = new(make(key));
        entry.Used = Round;
        return entry.Thing;
    }

    /// <summary>Saves it from the next release, if it is there.</summary>
    public void Keep(TKey key)
    {
        if (kept.TryGetValue(key, out var entry))
            entry.Used = Round;
    }

    protected override void Release()
    {
        foreach (var (key, entry) in kept)
            if (entry.Used < Round && kept.Remove(key))
                free(entry.Thing);
    }
}
