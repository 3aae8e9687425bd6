namespace Ostrelle.Engine;

/// <summary>All sounds by name.</summary>
public static class AudioClips
{
    /// <summary>In seconds. Shorter sounds must be there at once, and weigh little.</summary>
    const float Long = 10;

    static readonly Dictionary<string, AudioClip> Known = [];

    public static IEnumerable<string> Names => Known.Keys;

    public static void Register(AudioClip clip) => Known[clip.Name] = clip;

    /// <summary>The clip, or half a second of silence and one line in the log.</summary>
    public static AudioClip Get(string name)
    {
        if (Known.TryGetValue(name, out var clip))
            return clip;
        Log.Warning($"no sound is called '{name}'");
        return Known[name] = new AudioClip(name, () => AudioClip.Silence);
    }

    /// <summary>Frees songs and the like that no source has any more.</summary>
    internal static void ReleaseUnused()
    {
        foreach (var clip in Known.Values)
            if (clip is { IsMade: true, Length: > Long } && !AudioSource.All.Any(source => source.Clip == clip) && !Sound.IsHeard(clip))
                clip.Release();
    }
}
