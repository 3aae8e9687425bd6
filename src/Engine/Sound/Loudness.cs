namespace Ostrelle.Engine;

/// <summary>How loud people find a sound, in the units of broadcasting (LUFS, ITU-R BS.1770). Samples are at the standard rate.</summary>
public static class Loudness
{
    public const float Silence = -70;

    // energy is summed up in steps of a twentieth of a second
    const int Step = AudioClip.StandardRate / 20, StepsInBlock = 8, StepsBetweenBlocks = 2, StepsInMoment = 4;

    /// <summary>Of a whole piece. Pauses don't count.</summary>
    public static float Of(ReadOnlySpan<float> samples, int channels)
    {
        var energies = Energies(samples, channels);
        var blocks = new List<float>();
        for (var i = 0; i + StepsInBlock <= energies.Length; i += StepsBetweenBlocks)
            blocks.Add(Mean(energies, i, StepsInBlock));
        blocks.RemoveAll(block => Units(block) <= Silence);
        if (blocks.Count == 0)
            return Silence;
        var quiet = Units(blocks.Average()) - 10;
        return Units(blocks.Where(block => Units(block) > quiet).Average());
    }

    /// <summary>Of the strongest fifth of a second, which is what an effect is heard by.</summary>
    public static float OfPeak(ReadOnlySpan<float> samples, int channels)
    {
        var energies = Energies(samples, channels);
        var strongest = 0f;
        for (var i = 0; i < energies.Length; i++)
            strongest = MathF.Max(strongest, Mean(energies, i, StepsInMoment));
        return Units(strongest);
    }

    /// <summary>The course of a piece: its loudness around each tenth of a second, over so many seconds.</summary>
    public static float[] Course(ReadOnlySpan<float> samples, int channels, float seconds)
    {
        var energies = Energies(samples, channels);
        var width = (int)(20 * seconds);
        return [.. Enumerable.Range(0, Math.Max(0, (energies.Length - width) / 2 + 1)).Select(i => Units(Mean(energies, 2 * i, width)))];
    }

    static float Mean(float[] energies, int from, int count)
    {
        var sum = 0f;
        for (var i = from; i < Math.Min(from + count, energies.Length); i++)
            sum += energies[i];
        return sum / (count * Step);
    }

    static float Units(float energy) => -0.691f + 10 * MathF.Log10(energy + 1e-12f);

    static float[] Energies(ReadOnlySpan<float> samples, int channels)
    {
        var energies = new float[(samples.Length / channels + Step - 1) / Step];
        for (var channel = 0; channel < channels; channel++)
        {
            var ear = new Ear();
            for (int i = channel, frame = 0; i < samples.Length; i += channels, frame++)
            {
                var heard = ear.Hear(samples[i]);
                energies[frame / Step] += heard * heard;
            }
        }
        return energies;
    }

    /// <summary>The head makes clear tones louder, and the lowest ones are hardly heard. The standard's two filters, for 44100 samples a second.</summary>
    struct Ear
    {
        float head1, head2, deep1, deep2;

        public float Hear(float sample)
        {
            var bright = 1.5308412f * sample + head1;
            head1 = -2.6509800f * sample + 1.6636551f * bright + head2;
            head2 = 1.1690790f * sample - 0.7125954f * bright;
            var heard = bright + deep1;
            deep1 = -2 * bright + 1.9891697f * heard + deep2;
            deep2 = bright - 0.9891990f * heard;
            return heard;
        }
    }
}
