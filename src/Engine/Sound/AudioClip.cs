namespace Ostrelle.Engine;

/// <summary>A sound made by code: mono or stereo (interleaved). Its samples are made when first asked for, and kept in 16 bits.</summary>
public sealed class AudioClip(string name, Func<short[]> make, int channels = 1, int rate = AudioClip.StandardRate)
{
    public const int StandardRate = 44100;

    Lazy<short[]> samples = new(make);
    Task? making;

    public AudioClip(string name, float[] samples, int channels = 1, int rate = StandardRate) : this(name, () => Pack(samples), channels, rate)
    {
    }

    public string Name { get; } = name;
    public int Channels { get; } = channels;
    public int Rate { get; } = rate;
    public short[] Samples => samples.Value;

    /// <summary>In seconds.</summary>
    public float Length => Samples.Length / (float)(Channels * Rate);

    /// <summary>Where a source that played it as its own stopped it last, in seconds: music can go on there.</summary>
    public float LeftAt { get; set; }

    public bool IsMade => samples.IsValueCreated;

    /// <summary>Makes the samples beside the game, so that they are there when they are needed. Where nobody listens they aren't.</summary>
    public void Prepare()
    {
        if (!IsMade && Sound.HasListener)
            making ??= Task.Run(() =>
            {
                _ = samples.Value;
                SpareMemory.IsMuch = true;
            });
    }

    /// <summary>Lets go of the samples. They are made again when somebody asks for them.</summary>
    internal void Release() => (samples, making) = (new(make), null);

    /// <summary>From samples between -1 and 1.</summary>
    public static short[] Pack(ReadOnlySpan<float> samples)
    {
        var packed = new short[samples.Length];
        for (var i = 0; i < packed.Length; i++)
            packed[i] = (short)(Math.Clamp(samples[i], -1, 1) * short.MaxValue);
        return packed;
    }
}
