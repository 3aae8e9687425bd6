namespace Ostrelle.Game.Art;

/// <summary>Water, wind and voices of animals, laid on a tape.</summary>
static class Nature
{
    /// <summary>
    /// An endless rushing whose strength comes and goes: surf, wind, a far waterfall. <c>Waves</c> is how often in one loop, at uneven distances.
    /// </summary>
    public static Tape Rushing(this Tape tape, float level, float hz, float focus, int waves, float depth, int seed)
    {
        AddRushing(tape.Left, level, hz, focus, waves, depth, seed, 0);
        AddRushing(tape.Right, level, hz, focus, waves, depth, seed + 1, 0.08f);
        return tape;
    }

    static void AddRushing(Span<float> track, float level, float hz, float focus, int waves, float depth, int seed, float shift)
    {
        const int stretch = 512, lead = 16 * stretch;
        var noise = new float[track.Length];
        new Chance(seed).Fill(noise);
        var filter = new Filter(hz, focus);
        // The filter first hears the end of the loop, so that the beginning joins on without a seam.
        float[] end = [.. noise[^lead..]];
        filter.KeepBand(end);
        for (var start = 0; start < track.Length; start += stretch)
        {
            var part = noise.AsSpan(start, Math.Min(stretch, track.Length - start));
            filter.KeepBand(part);
            var (from, to) = (Strength(start), Strength(start + part.Length));
            for (var i = 0; i < part.Length; i++)
                track[start + i] += level * (from + (to - from) * i / part.Length) * part[i];
        }

        float Strength(int at)
        {
            var turn = 2 * MathF.PI * (at / (float)noise.Length + shift);
            // no two swells lie equally far apart, or the ear would count them
            turn += 0.24f * MathF.Sin(2 * turn + 0.7f) + 0.13f * MathF.Sin(3 * turn + 2);
            var wave = 0.5f + 0.32f * MathF.Sin(waves * turn) + 0.18f * MathF.Sin((2 * waves + 1) * turn + seed);
            return 1 - depth + 2 * depth * wave * wave;
        }
    }

    /// <summary>Small waves that clap under a jetty.</summary>
    public static Tape Lapping(this Tape tape, float level, float seconds, int seed)
    {
        var chance = new Chance(seed);
        for (float at = 0; at < seconds; at += chance.Between(0.35f, 1.1f))
        {
            var side = 0.8f * chance.EitherWay();
            var hz = chance.Between(350, 750);
            tape.Add(at, level * chance.Between(0.4f, 1), Tone.Rush(hz, 0.6f * hz, new(0.09f, 0.4f), 1.1f, seed++), side);
            tape.Bubbles(at + 0.06f, 0.25f * level, 3, 0.35f, 380, 1100, seed++);
        }
        return tape;
    }

    public static Tape Stream(this Tape tape, float level, float seconds, int seed) => tape
        .Rushing(0.45f * level, 900, 0.6f, 6, 0.25f, seed).Rushing(0.25f * level, 2300, 0.8f, 10, 0.4f, seed + 5)
        .Bubbles(0, 0.3f * level, (int)(22 * seconds), seconds, 350, 1700, seed + 9)
        .Bubbles(0.5f * seconds, 0.3f * level, (int)(22 * seconds), seconds, 350, 1700, seed + 10);

    /// <summary>Many small singers in the grass, each with its own pitch and pace.</summary>
    public static Tape Crickets(this Tape tape, float level, float seconds, int singers, int seed)
    {
        var chance = new Chance(seed);
        for (var i = 0; i < singers; i++)
        {
            var song = Chirp(chance.Between(3600, 4700));
            var pace = seconds / MathF.Round(seconds / chance.Between(0.55f, 1.1f));
            var (side, loud, start) = (0.9f * chance.EitherWay(), chance.Between(0.3f, 1), chance.Next());
            for (var at = start; at < seconds + start - 0.01f; at += pace)
                tape.Add(at, level * loud, song, side);
        }
        return tape;
    }

    static float[] Chirp(float hz)
    {
        using var tape = new Tape(0.16f);
        for (var i = 0; i < 3; i++)
            tape.Add(0.034f * i, 1, Tone.Glide(hz, hz * 0.99f, new(0.01f, 0.035f)), -1);
        return [.. tape.Left];
    }

    /// <summary>A phrase of whistled notes, each given as from, to (Hz) and length.</summary>
    public static Tape Whistle(this Tape tape, float at, float level, float side,
        params ReadOnlySpan<(float From, float To, float Length)> notes)
    {
        foreach (var (from, to, length) in notes)
        {
            tape.Add(at, level, Tone.Glide(from, to, new(0.25f * length, 1.3f * length)), side);
            tape.Add(at, 0.12f * level, Tone.Glide(2 * from, 2 * to, new(0.25f * length, length)), side);
            at += length;
        }
        return tape;
    }

    public static Tape Warbler(this Tape tape, float at, float level, float side, int seed)
    {
        var chance = new Chance(seed);
        var hz = chance.Between(2500, 3300);
        for (var i = 0; i < 5; i++)
        {
            var top = hz * chance.Between(1, 1.35f);
            tape.Whistle(at, level, side, (top, hz * 0.85f, 0.07f));
            at += chance.Between(0.09f, 0.15f);
        }
        return tape;
    }

    /// <summary>A call with a rough throat, such as gulls have.</summary>
    public static Tape Gull(this Tape tape, float at, float level, float side, float hz)
    {
        for (var n = 1; n <= 5; n++)
        {
            var part = level * MathF.Pow(n, -0.9f);
            tape.Add(at, part, Tone.Glide(0.72f * hz * n, 1.05f * hz * n, new(0.05f, 0.12f)), side);
            tape.Add(at + 0.1f, part, Tone.Glide(1.1f * hz * n, 0.7f * hz * n, new(0.05f, 0.5f), 1.5f), side);
        }
        return tape;
    }

    public static Tape Frog(this Tape tape, float at, float level, float side, float hz)
    {
        for (var i = 0; i < 9; i++)
            tape.Add(at + 0.024f * i, level * MathF.Sin(0.33f * (i + 1)),
                Tone.Struck(hz * (1 + 0.03f * i), new(1, 1, 0.04f), new(2.1f, 0.5f, 0.03f)), side);
        return tape;
    }
}
