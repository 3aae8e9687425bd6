namespace Ostrelle.Engine;

/// <summary>A sound made by code: mono or stereo samples (interleaved) from -1 to 1. They are made when first asked for, and kept.</summary>
public sealed class AudioClip(string name, Func<float[]> make, int channels = 1, int rate = AudioClip.StandardRate)
{
    public const int StandardRate = 44100;

    readonly Lazy<float[]> samples = new(make);

    public AudioClip(string name, float[] samples, int channels = 1, int rate = StandardRate) : this(name, () => samples, channels, rate)
    {
    }

    public string Name { get; } = name;
    public int Channels { get; } = channels;
    public int Rate { get; } = rate;
    public float[] Samples => samples.Value;

    /// <summary>In seconds.</summary>
    public float Length => Samples.Length / (float)(Channels * Rate);

    public bool IsMade => samples.IsValueCreated;

    /// <summary>Makes the samples beside the game, for what is long and may start a little later.</summary>
    public void Prepare()
    {
        if (!IsMade)
            Task.Run(() => samples.Value);
    }
}
