namespace Ostrelle.Game.Art;

/// <summary>How loud people find a sound: its strongest fifth of a second, with the weight the ear gives to low and high tones.</summary>
static class Loudness
{
    const float LoudestPeak = 0.9f;

    /// <summary>In decibels below full scale.</summary>
    public static float Of(ReadOnlySpan<float> samples, int channels)
    {
        var block = Tape.Rate / 20;
        var blocks = new float[samples.Length / channels / block + 1];
        for (var channel = 0; channel < channels; channel++)
            AddHeard(samples[channel..], channels, blocks, block);
        var strongest = 0f;
        for (var i = 0; i < blocks.Length; i++)
            strongest = MathF.Max(strongest, blocks.Skip(i).Take(4).Sum());
        return 10 * MathF.Log10(strongest / (4 * channels * block) + 1e-12f);
    }

    /// <summary>The ear hardly hears the lowest tones, and the clear ones best.</summary>
    static void AddHeard(ReadOnlySpan<float> samples, int stride, float[] blocks, int block)
    {
        const float deep = 0.013f, clear = 0.22f;
        var (low, middle) = (0f, 0f);
        for (var i = 0; i < samples.Length; i += stride)
        {
            low += deep * (samples[i] - low);
            var audible = samples[i] - low;
            middle += clear * (audible - middle);
            var heard = 1.6f * audible - 0.6f * middle;
            blocks[i / stride / block] += heard * heard;
        }
    }

    public static float PeakOf(ReadOnlySpan<float> samples)
    {
        var peak = 0f;
        foreach (var sample in samples)
            peak = MathF.Max(peak, MathF.Abs(sample));
        return peak;
    }

    /// <summary>Scales to the loudness. Single peaks that would pass full scale are rounded off.</summary>
    public static void Bring(Span<float> samples, int channels, float loudness)
    {
        var factor = MathF.Pow(10, (loudness - Of(samples, channels)) / 20);
        foreach (ref var sample in samples)
            sample *= factor;
        if (PeakOf(samples) <= LoudestPeak)
            return;
        const float knee = 0.6f * LoudestPeak;
        foreach (ref var sample in samples)
        {
            var over = MathF.Abs(sample) - knee;
            if (over > 0)
                sample = MathF.CopySign(knee + (LoudestPeak - knee) * MathF.Tanh(over / (LoudestPeak - knee)), sample);
        }
    }
}
