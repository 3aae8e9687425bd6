using System.Runtime.InteropServices;

namespace Ostrelle.Engine;

/// <summary>Listens in place of a sound device, in game time: what the player would hear, however fast the game is played.</summary>
public sealed class SoundRecorder : IDisposable
{
    const int Channels = 2;

    readonly List<float> samples = [];
    double due;

    public SoundRecorder() => Sound.HasListener = true;

    /// <summary>Everything so far, interleaved.</summary>
    public ReadOnlySpan<float> Samples => CollectionsMarshal.AsSpan(samples);

    /// <summary>In seconds.</summary>
    public float Length => samples.Count / (float)(Channels * AudioClip.StandardRate);

    /// <summary>Call it after each tick.</summary>
    public void Step()
    {
        // music is made beside the game, which would be too late for a game that runs fast
        foreach (var source in AudioSource.All)
            if (source is { IsPlaying: true, Clip: { IsMade: false } clip })
                _ = clip.Samples;
        due += GameTime.RealDelta * AudioClip.StandardRate;
        var frames = (int)due;
        due -= frames;
        var start = samples.Count;
        CollectionsMarshal.SetCount(samples, start + Channels * frames);
        Sound.Mix(CollectionsMarshal.AsSpan(samples)[start..]);
    }

    /// <summary>From one moment to another, in seconds.</summary>
    public ReadOnlySpan<float> Between(float from, float to) => Samples[At(from)..At(to)];

    public void Save(string path) =>
        WaveFile.Write(path, Array.ConvertAll([.. samples], sample => (short)(sample * short.MaxValue)), Channels, AudioClip.StandardRate);

    public void Dispose()
    {
        Sound.StopAll();
        // nothing of it may be left for whoever listens next
        Sound.Mix(new float[Channels]);
        Sound.HasListener = false;
    }

    int At(float seconds) => Math.Min((int)(seconds * AudioClip.StandardRate) * Channels, samples.Count);
}
