/*
 * Turns a pitch and a length into the samples of one note, for scores and for effects that call a
 * player directly. Struck and plucked players shape tones from Tone, some with a short noise laid
 * over the start, while Flute and the bowed ones compute their samples in loops and shape them
 * with Held. Score.Play changes the returned array in place and keeps it for the same player,
 * pitch and length, so a player must return an array of its own and depend on nothing but its
 * arguments.
 */
namespace Ostrelle.Game.Art;

/// <summary>Plays one note. Plucked and struck instruments ring as long as they like, blown and bowed ones for the given seconds.</summary>
delegate float[] Instrument(float hz, float seconds);

/// <summary>The players of the game's music and jingles.</summary>
static class Instruments
{
    const float Turn = 2 * MathF.PI;
    const int WaveLength = 1024;

    public static float[] Marimba(float hz, float seconds)
    {
        // Higher bars ring shorter: 1.9 s at 220 Hz, 0.95 s at 880 Hz, and the 2.2 s limit holds
        // below about 164 Hz.
        var ring = Math.Clamp(1.9f * MathF.Sqrt(220 / hz), 0.5f, 2.2f);
        var bar = Tone.Struck(hz, new(1, 1, ring), new(4, 0.15f, 0.3f * ring), new(9.9f, 0.03f, 0.08f * ring));
        return Over(bar, Tone.Rush(1900, 900, new(0.001f, 0.03f), seed: 5), 0.3f);
    }

    /// <summary>A thumb piano: metal tongues on a wooden box.</summary>
    public static float[] Kalimba(float hz, float seconds)
    {
        var ring = Math.Clamp(1.8f * MathF.Sqrt(300 / hz), 0.6f, 2.2f);
        var tongue = Tone.Struck(hz, new(1, 1, ring), new(2, 0.12f, 0.5f * ring), new(5.3f, 0.08f, 0.15f), new(0.5f, 0.06f, 0.15f));
        return Over(tongue, Tone.Rush(2800, 1200, new(0.001f, 0.025f), seed: 6), 0.25f);
    }

    /// <summary>A keyboard of small bells, soft enough for high notes.</summary>
    public static float[] Celesta(float hz, float seconds)
    {
        var ring = Math.Clamp(2.2f * MathF.Sqrt(500 / hz), 0.7f, 2.5f);
        return Tone.Struck(hz, new(1, 1, ring), new(2.005f, 0.1f, 0.6f * ring), new(4.1f, 0.12f, 0.2f * ring), new(6.7f, 0.03f, 0.06f));
    }

    public static float[] Guitar(float hz, float seconds) => Body(Tone.Pluck(hz, Math.Clamp(3.4f * MathF.Sqrt(150 / hz), 1.2f, 4), 0.4f));

    public static float[] Harp(float hz, float seconds) => Tone.Pluck(hz, Math.Clamp(4 * MathF.Sqrt(200 / hz), 1.2f, 4), 0.5f, 0.3f);

    public static float[] Bass(float hz, float seconds)
    {
        // Unlike the other plucked players, the bass heeds the length: a note of 0.25 s rings 0.85
        // s, and from one second on it stays at 1.9 s.
        var ring = 0.5f + 1.4f * Math.Min(seconds, 1);
        var wood = Tone.Struck(hz, new(1, 1, ring), new(2, 0.55f, 0.7f * ring), new(3, 0.28f, 0.5f * ring), new(4, 0.12f, 0.3f * ring),
            new(5, 0.05f, 0.15f));
        return Over(wood, Tone.Rush(500, 200, new(0.002f, 0.04f), seed: 8), 0.2f);
    }

    public static float[] Flute(float hz, float seconds)
    {
        // The extra 0.14 s is the fall passed to Held below; keep the two equal or the note is cut
        // off or ends in silence.
        var samples = new float[Tape.Frames(seconds + 0.14f)];
        // The array first holds the breath, noise narrowed around twice the pitch. The loop reads
        // each value before it writes the finished sample over it.
        new Chance((int)hz).Fill(samples);
        new Filter(2 * hz, 2).KeepBand(samples);
        var phase = 0f;
        for (var i = 0; i < samples.Length; i++)
        {
            var time = i / (float)Tape.Rate;
            // The vibrato waits 0.25 s and reaches full depth at 0.65 s, so short notes stay
            // straight.
            var shake = Math.Clamp((time - 0.25f) / 0.4f, 0, 1) * MathF.Sin(Turn * 5.1f * time);
            phase += hz * (1 + 0.004f * shake) / Tape.Rate;
            phase -= (int)phase;
            var (sin, cos) = MathF.SinCos(Turn * phase);
            // Double and triple angle formulas give the second and third harmonics from one SinCos
            // call.
            var second = 2 * sin * cos;
            var third = sin * (3 - 4 * sin * sin);
            var tone = sin + 0.22f * second + 0.1f * third + 0.08f * samples[i];
            samples[i] = tone * (1 + 0.08f * shake) * Held(time, seconds, 0.07f, 0.14f);
        }
        return samples;
    }

    /// <summary>A soft carpet of many voices.</summary>
    public static float[] Pad(float hz, float seconds) => Bowed(hz, seconds, rise: 0.5f, fall: 0.9f, darkness: 1.6f);

    public static float[] Strings(float hz, float seconds) => Bowed(hz, seconds, rise: 0.07f, fall: 0.28f, darkness: 1.35f);

    /// <summary>Three players of one note, none quite in tune with the others and none quite steady.</summary>
    static float[] Bowed(float hz, float seconds, float rise, float fall, float darkness)
    {
        var wave = Wave(hz, darkness);
        var samples = new float[Tape.Frames(seconds + fall)];
        // At 440 Hz the players sit near 438.7, 440 and 441.4 Hz. The start value sets where each
        // begins in the wave and also the speed of its vibrato, from 4.4 to 5.1 Hz, so they drift
        // apart.
        foreach (var (detune, start) in (ReadOnlySpan<(float, float)>)[(0.997f, 0.1f), (1, 0.45f), (1.0032f, 0.8f)])
        {
            var (phase, step) = (start, 0f);
            for (var i = 0; i < samples.Length; i++)
            {
                // The vibrato is slow enough to update every 64 samples, which saves a sine per
                // sample. Sample 0 sets the step before its first use.
                if (i % 64 == 0)
                    step = hz * detune * (1 + 0.0022f * MathF.Sin(Turn * (start + (4.3f + start) * i / Tape.Rate))) / Tape.Rate;
                phase += step;
                phase -= (int)phase;
                var place = phase * WaveLength;
                var at = (int)place;
                // Blends two neighbouring table values. Phase stays below 1, so at is 1023 at most
                // and at + 1 reaches the repeated first value.
                samples[i] += wave[at] + (wave[at + 1] - wave[at]) * (place - at);
            }
        }
        for (var i = 0; i < samples.Length; i++)
            samples[i] *= Held(i / (float)Tape.Rate, seconds, rise, fall);
        return samples;
    }

    /// <summary>One period of a string's tone, and its first value again.</summary>
    static float[] Wave(float hz, float darkness)
    {
        var wave = new float[WaveLength + 1];
        // Harmonics stop below 9000 Hz: 440 Hz gets all 18, 1000 Hz only 8. A larger darkness
        // weakens the upper ones faster.
        for (var n = 1; n <= 18 && n * hz < 9000; n++)
        {
            for (var i = 0; i <= WaveLength; i++)
                wave[i] += MathF.Pow(n, -darkness) * MathF.Sin(Turn * n * i / WaveLength);
        }
        return wave;
    }

    /// <summary>
    /// Rises from the start, falls from the given seconds on and is zero at seconds + fall. A Pad
    /// of 0.2 s is already falling while it rises, and gets to only 0.67 before smoothing.
    /// </summary>
    static float Held(float time, float seconds, float rise, float fall)
    {
        var level = Math.Clamp(time / rise, 0, 1) * Math.Clamp((seconds + fall - time) / fall, 0, 1);
        return level * level * (3 - 2 * level);
    }

    /// <summary>The wooden box under the strings: its own low tones, and less of the highest ones.</summary>
    static float[] Body(float[] strings)
    {
        // KeepBand works in place, so each band needs its own copy, taken before the highs are cut
        // from the strings.
        float[] air = [.. strings], top = [.. strings];
        new Filter(110, 3).KeepBand(air);
        new Filter(230, 3).KeepBand(top);
        new Filter(7000).KeepLow(strings);
        for (var i = 0; i < strings.Length; i++)
            strings[i] += 0.5f * air[i] + 0.4f * top[i];
        return strings;
    }

    /// <summary>
    /// Mixes into tone itself and returns it; a strike that outlasts the tone is cut at the tone's
    /// end.
    /// </summary>
    static float[] Over(float[] tone, float[] strike, float level)
    {
        for (var i = 0; i < Math.Min(tone.Length, strike.Length); i++)
            tone[i] += level * strike[i];
        return tone;
    }
}
