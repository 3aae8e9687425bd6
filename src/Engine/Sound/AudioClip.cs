namespace Ostrelle.Engine;

/// <summary>A sound made by code: mono or stereo samples (interleaved) from -1 to 1.</summary>
public sealed record AudioClip(string Name, float[] Samples, int Channels = 1, int Rate = 44100)
{
    public float Length => Samples.Length / (float)(Channels * Rate);
}

/// <summary>Sounds by name. A maker runs on first use (or when a loading screen asks early) and its result is kept.</summary>
public static class AudioClips
{
    static readonly Dictionary<string, Lazy<AudioClip>> Known = [];

    public static IEnumerable<string> Names => Known.Keys;

    public static void Register(string name, Func<AudioClip> make) => Known[name] = new(make);

    /// <summary>The clip, or half a second of silence and one line in the log.</summary>
    public static AudioClip Get(string name)
    {
        if (Known.TryGetValue(name, out var clip))
            return clip.Value;
        Log.Warning($"no sound is called '{name}'");
        Known[name] = new(new AudioClip(name, new float[22050]));
        return Known[name].Value;
    }
}
