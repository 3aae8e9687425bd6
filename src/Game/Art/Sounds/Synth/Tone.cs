namespace Ostrelle.Game.Art;

/// <summary>One partial of a struck body: its frequency as a factor, its level, and the seconds until it has died away.</summary>
readonly record struct Mode(float Ratio, float Level, float Decay);

/// <summary>The raw material of every sound, as mono samples.</summary>
static class Tone
{
    const float Turn = 2 * MathF.PI;

    /// <summary>Samples for which a moving pitch stands still.</summary>
    const int Stretch = 32;

    /// <summary>Wood, metal, glass, skin: a body that rings in its own partials.</summary>
    public static float[] Struck(float hz, params ReadOnlySpan<Mode> modes)
    {
        var seconds = 0f;
        foreach (var mode in modes)
            seconds = MathF.Max(seconds, mode.Decay);
        var samples = new float[Tape.Frames(seconds)];
        foreach (var mode in modes)
        {
            if (hz * mode.Ratio < 0.45f * Tape.Rate)
                AddPartial(samples, hz * mode.Ratio, mode.Level, mode.Decay);
        }
        return samples;
    }

    /// <summary>A decaying sine, made by turning a pointer: no call of the sine function for each sample.</summary>
    static void AddPartial(float[] samples, float hz, float level, float decay)
    {
        var (sin, cos) = MathF.SinCos(Turn * hz / Tape.Rate);
        var fade = MathF.Exp(-6.9f / (decay * Tape.Rate));
        (sin, cos) = (sin * fade, cos * fade);
        var (x, y) = (level, 0f);
        var count = Math.Min(samples.Length, Tape.Frames(decay));
        for (var i = 0; i < count; i++)
        {
            samples[i] += y;
            (x, y) = (x * cos - y * sin, x * sin + y * cos);
        }
    }

    /// <summary>A pure tone on its way from one pitch to another. A bend above 1 keeps it near the first pitch for longer.</summary>
    public static float[] Glide(float from, float to, Swell swell, float bend = 1)
    {
        var samples = swell.Blank();
        var (phase, step) = (0f, 0f);
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % Stretch == 0)
                step = from * MathF.Pow(to / from, MathF.Pow(i / (float)samples.Length, bend)) / Tape.Rate;
            phase += step;
            phase -= (int)phase;
            samples[i] = MathF.Sin(Turn * phase);
        }
        swell.Shape(samples);
        return samples;
    }

    /// <summary>
    /// Moving air or water: noise around a pitch that wanders from one place to another. A high focus whistles, a low one rushes.
    /// </summary>
    public static float[] Rush(float from, float to, Swell swell, float focus = 0.7f, int seed = 1)
    {
        var samples = swell.Blank();
        new Chance(seed).Fill(samples);
        Filter filter = new(from, focus), soft = new(2.5f * from);
        for (var i = 0; i < samples.Length; i += Stretch)
        {
            var hz = from * MathF.Pow(to / from, i / (float)samples.Length);
            var part = samples.AsSpan(i, Math.Min(Stretch, samples.Length - i));
            filter.Tune(hz, focus);
            filter.KeepBand(part);
            soft.Tune(2.5f * hz);
            soft.KeepLow(part);
        }
        swell.Shape(samples);
        return samples;
    }

    /// <summary>Air closing under water rings like a small bell whose pitch rises while it dies.</summary>
    public static float[] Bubble(float hz, float seconds) => Glide(hz, hz * 1.7f, new(0.002f, seconds), 1.6f);

    /// <summary>A string pulled and let go. <c>Softness</c> from 0 (wire) to 1 (wool).</summary>
    public static float[] Pluck(float hz, float seconds, float softness, float place = 0.18f)
    {
        var samples = new float[Tape.Frames(seconds)];
        var period = Tape.Rate / hz;
        const float blur = 0.5f;
        var whole = (int)(period - blur - 0.2f);
        var rest = period - blur - whole;
        var tuning = (1 - rest) / (1 + rest);
        var keep = MathF.Exp(-6.9f / (hz * seconds));
        var line = PulledString(whole, softness, place);

        float before = 0, passIn = 0, passOut = 0;
        for (int i = 0, at = 0; i < samples.Length; i++)
        {
            var sample = line[at];
            samples[i] = sample;
            var smooth = keep * (blur * sample + (1 - blur) * before);
            before = sample;
            passOut = tuning * (smooth - passOut) + passIn;
            passIn = smooth;
            line[at] = passOut;
            at = at + 1 == whole ? 0 : at + 1;
        }
        return samples;
    }

    static float[] PulledString(int length, float softness, float place)
    {
        var line = new float[length];
        var chance = new Chance(length);
        var smooth = 0f;
        var weight = 1 - 0.93f * softness;
        for (var round = 0; round < 2; round++)
        {
            for (var i = 0; i < length; i++)
            {
                var pull = i < place * length ? 1 - place : -place;
                smooth += weight * (pull + 0.12f * chance.EitherWay() - smooth);
                line[i] = smooth;
            }
        }
        return line;
    }
}
