namespace Ostrelle.Engine;

/// <summary>A sound made by code: mono or stereo. Its samples are made when first asked for, and kept packed.</summary>
public sealed class AudioClip(string name, Func<PackedSamples> make, int rate = AudioClip.StandardRate)
{
    public const int StandardRate = 44100;

    /// <summary>Half a second, for sounds that aren't there.</summary>
    internal static readonly PackedSamples Silence = new(new float[StandardRate / 2], channels: 1);

    /// <summary>One after the other, so that pictures hardly notice.</summary>
    static readonly TaskFactory Beside = new(new ConcurrentExclusiveSchedulerPair().ExclusiveScheduler);

    Lazy<PackedSamples> samples = Once(name, make);
    Task? making;

    /// <summary>From samples between -1 and 1, interleaved.</summary>
    public AudioClip(string name, float[] samples, int channels = 1, int rate = StandardRate) : this(name, () => new(samples, channels), rate)
    {
    }

    public string Name { get; } = name;
    public int Rate { get; } = rate;
    public PackedSamples Samples => samples.Value;

    /// <summary>In seconds.</summary>
    public float Length => Samples.Length / (float)Rate;

    /// <summary>Where a source that played it as its own stopped it last, in seconds: music can go on there.</summary>
    public float LeftAt { get; set; }

    public bool IsMade => samples.IsValueCreated;

    /// <summary>Makes the samples beside the game, so that they are there when they are needed. Where nobody listens they aren't.</summary>
    public void Prepare()
    {
        if (!IsMade && Sound.HasListener)
            making ??= Beside.StartNew(() =>
            {
                _ = samples.Value;
                SpareMemory.IsMuch = true;
            });
    }

    /// <summary>Lets go of the samples. They are made again when somebody asks for them.</summary>
    internal void Release() => (samples, making) = (Once(Name, make), null);

    /// <summary>What can't be made is silence and a line in the log, whoever asks for it first.</summary>
    static Lazy<PackedSamples> Once(string name, Func<PackedSamples> make) => new(() =>
    {
        try
        {
            return make();
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"the sound '{name}' can't be made");
            return Silence;
        }
    });
}
