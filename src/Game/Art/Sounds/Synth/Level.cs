using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Brings sounds to the loudness they are meant to have.</summary>
static class Level
{
    const float LoudestPeak = 0.9f;

    /// <summary>An effect or a note: its strongest moment counts.</summary>
    public static void BringPeak(Span<float> samples, int channels, float loudness) =>
        Raise(samples, loudness - Loudness.OfPeak(samples, channels));

    /// <summary>A piece of music: all of it counts.</summary>
    public static void Bring(Span<float> samples, int channels, float loudness) =>
        Raise(samples, loudness - Loudness.Of(samples, channels));

    /// <summary>The hand on the fader: what is loud for seconds comes down, what is soft comes up. For stereo loops.</summary>
    public static void Even(Span<float> samples)
    {
        const int seconds = 4, half = seconds * AudioClip.StandardRate, step = 2 * AudioClip.StandardRate / 10;
        const float share = 0.8f;
        using var around = new Track(samples.Length + 2 * half);
        samples[^half..].CopyTo(around.Samples);
        samples.CopyTo(around.Samples[half..]);
        samples[..half].CopyTo(around.Samples[^half..]);
        var course = Loudness.Course(around.Samples, 2, seconds);
        var usual = course.Average();
        float[] hand = [.. course.Select(now => Factor(share * (usual - now)))];
        for (var i = 0; i < samples.Length; i++)
        {
            var at = Math.Min(i / step, hand.Length - 2);
            samples[i] *= float.Lerp(hand[at], hand[at + 1], Math.Min(i - at * step, step) / (float)step);
        }
    }

    public static float Factor(float decibels) => MathF.Pow(10, decibels / 20);

    /// <summary>Single peaks that would pass full scale are rounded off.</summary>
    static void Raise(Span<float> samples, float decibels)
    {
        var (factor, peak) = (Factor(decibels), 0f);
        foreach (ref var sample in samples)
        {
            sample *= factor;
            peak = MathF.Max(peak, MathF.Abs(sample));
        }
        if (peak <= LoudestPeak)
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
