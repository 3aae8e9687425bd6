namespace Ostrelle.Engine;

/// <summary>All sounds by name.</summary>
public static class AudioClips
{
    static readonly Dictionary<string, AudioClip> Known = [];

    public static IEnumerable<string> Names => Known.Keys;

    public static void Register(AudioClip clip) => Known[clip.Name] = clip;

    /// <summary>The clip, or half a second of silence and one line in the log.</summary>
    public static AudioClip Get(string name)
    {
        if (Known.TryGetValue(name, out var clip))
            return clip;
        Log.Warning($"no sound is called '{name}'");
        return Known[name] = new AudioClip(name, new float[AudioClip.StandardRate / 2]);
    }
}
