namespace Ostrelle.Game.Art;

/// <summary>What several effects are made of: water, metal, wood.</summary>
static class Matter
{
    /// <summary>
    /// Something falls into water: the slap, the crown of drops, and the air it took down with it. Size 1 is a large fish.
    /// </summary>
    public static Tape Splash(this Tape tape, float at, float level, float size, int seed = 3)
    {
        var slap = 1500 - 900 * size;
        tape.Add(at, 0.8f * level, Tone.Rush(slap, 0.3f * slap, new(0.004f, 0.12f + 0.3f * size), 0.7f, seed), -0.2f);
        tape.Add(at, 0.7f * level * size, Tone.Glide(120, 55, new(0.004f, 0.25f), 0.5f));
        tape.Spray(at + 0.02f, 0.7f * level, (int)(60 + 200 * size), 0.35f + 0.8f * size, seed + 1);
        return tape.Bubbles(at + 0.04f, 0.45f * level, (int)(16 + 50 * size), 0.3f + 0.7f * size, 900 - 550 * size,
            2600 - 900 * size, seed + 2);
    }

    /// <summary>Drops that fall back: hundreds of tiny slaps, dense and bright at first, then single ones.</summary>
    static Tape Spray(this Tape tape, float at, float level, int count, float seconds, int seed)
    {
        var chance = new Chance(seed);
        for (var i = 0; i < count; i++)
        {
            var when = chance.Next() * chance.Next();
            var hz = chance.Between(900, 4200) * (1 - 0.4f * when);
            tape.Add(at + when * seconds, level * chance.Between(0.1f, 0.6f) * (1 - when),
                Tone.Rush(hz, 0.7f * hz, new(0.002f, chance.Between(0.01f, 0.05f)), 1.2f, seed + i), 0.8f * chance.EitherWay());
        }
        return tape;
    }

    public static Tape Bubbles(this Tape tape, float at, float level, int count, float seconds, float low, float high, int seed = 9)
    {
        var chance = new Chance(seed);
        for (var i = 0; i < count; i++)
        {
            var when = chance.Next();
            var hz = low * MathF.Pow(high / low, chance.Next());
            tape.Add(at + when * seconds, level * chance.Between(0.25f, 1) * (1 - 0.6f * when), Tone.Bubble(hz, 40 / hz + 0.015f),
                0.7f * chance.EitherWay());
        }
        return tape;
    }

    public static float[] Coin(float hz) =>
        Tone.Struck(hz, new(1, 0.8f, 0.2f), new(1.51f, 0.7f, 0.24f), new(2.43f, 0.4f, 0.14f), new(3.29f, 0.2f, 0.07f));

    /// <summary>Coins that fall one after the other, from one pitch towards another.</summary>
    public static Tape Coins(this Tape tape, float at, float level, int count, float seconds, float from, float to, int seed = 12)
    {
        var chance = new Chance(seed);
        for (var i = 0; i < count; i++)
        {
            var part = i / (float)count;
            var hz = from + (to - from) * part + chance.Between(-120, 120);
            tape.Add(at + seconds * part + chance.Between(0, 0.015f), level * chance.Between(0.5f, 1), Coin(hz), 0.5f * chance.EitherWay());
        }
        return tape;
    }

    /// <summary>A knock on wood.</summary>
    public static float[] Knock(float hz) =>
        Tone.Struck(hz, new(1, 1, 0.1f), new(2.57f, 0.45f, 0.05f), new(4.3f, 0.2f, 0.025f), new(0.5f, 0.3f, 0.12f));

    /// <summary>One tooth of a ratchet: a small steel spring on brass.</summary>
    public static float[] Tooth(float hz) =>
        Tone.Struck(hz, new(1, 1, 0.022f), new(1.73f, 0.7f, 0.016f), new(2.9f, 0.35f, 0.01f), new(0.31f, 0.5f, 0.03f));

    /// <summary>Rising or falling glitter of small bells.</summary>
    public static Tape Glitter(this Tape tape, float at, float level, float seconds, params ReadOnlySpan<int> pitches)
    {
        for (var i = 0; i < pitches.Length; i++)
        {
            var part = i / (float)pitches.Length;
            tape.Add(at + seconds * part, level * (0.6f + 0.4f * part), Instruments.Celesta(Pitch.Hz(pitches[i]), 0),
                i % 2 == 0 ? -0.4f : 0.4f);
        }
        return tape;
    }

    public static Tape Notes(this Tape tape, Instrument instrument, float at, float level, float step, params ReadOnlySpan<int> pitches)
    {
        for (var i = 0; i < pitches.Length; i++)
            tape.Add(at + step * i, level, instrument(Pitch.Hz(pitches[i]), 2 * step), 0.15f * (i % 3 - 1));
        return tape;
    }
}
