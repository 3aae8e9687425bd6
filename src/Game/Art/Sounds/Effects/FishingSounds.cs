/*
 * Builds the sounds of casting, reeling, biting and landing from short synthetic pieces. All ties
 * each name to a function that makes a new Tape, lays noise, tones, knocks and splashes on it at
 * set times in seconds, and in many cases ends with Room. The chance and noise seeds are fixed
 * numbers, so a change to one alters the character of its sound. Lift and Growl are shared by two
 * recipes each, so a change there is heard in both.
 */
using static Ostrelle.Game.Art.Matter;
using static Ostrelle.Game.Art.Instruments;

namespace Ostrelle.Game.Art;

/// <summary>Rod, reel, line, water and fish.</summary>
static class FishingSounds
{
    /// <summary>
    /// FishPowerUp adds its drums to the tape that Growl returns, after Growl has called Room. The
    /// drum times therefore count from the start of the growl.
    /// </summary>
    public static readonly SoundRecipe[] All =
    [
        new("RodCast", -20, RodCast),
        new("LureShot", -22, LureShot),
        new("LureFall", -20, () => new Tape(1.2f).Splash(0, 1, 0.3f).Room(0.1f, 0.6f)),
        new("ReelWind", -28, ReelWind),
        new("ReelRelease", -29, ReelRelease),
        new("ReelClick", -25, ReelClick),
        new("Bite", -19, Bite),
        new("FishUp", -19, () => new Tape(2).Splash(0, 1, 0.65f, 31).Room(0.12f, 0.8f)),
        new("Catch", -16, Catch),
        new("LiftBig", -18, () => Lift(1)),
        new("LiftSmall", -19, () => Lift(0.45f)),
        new("FishGuard", -17, FishGuard),
        new("BlockCrazy", -16, BlockCrazy),
        new("FishStateUp", -18, () => Growl(95, 190)),
        new("FishPowerUp", -16, () => Growl(80, 210).Add(0.35f, 0.9f, Drums.Hand).Add(0.5f, 1, Drums.HandLow).Add(0.5f, 0.6f, Knock(460))),
        new("ReelChance", -18, ReelChance),
        new("SetTheHookExplosion", -16, Explosion),
        new("LineCreak", -16, LineCreak),
        new("LineSnapped", -16, LineSnapped),
    ];

    static Tape RodCast()
    {
        var tape = new Tape(0.7f);
        tape.Add(0, 1, Tone.Rush(350, 1500, new(0.16f, 0.22f), 1.6f, 41), -0.3f);
        // Starts 0.05 s later and on the other side, so the swish passes from left to right.
        tape.Add(0.05f, 0.5f, Tone.Rush(900, 2600, new(0.13f, 0.16f), 2.5f, 42), 0.3f);
        return tape.Add(0.02f, 0.25f, Knock(240));
    }

    /// <summary>The spool runs free: its hum climbs and sinks while the line sings through the guides.</summary>
    static Tape LureShot()
    {
        var tape = new Tape(1.6f);
        tape.Add(0, 1, Tone.Rush(2400, 1300, new(0.12f, 1.25f), 3, 43), 0.2f);
        tape.Add(0, 0.5f, Tone.Rush(700, 420, new(0.2f, 1.1f), 2, 44), -0.2f);
        var chance = new Chance(45);
        // Each gap is 2.2% longer than the last, from 16 ms to about 41 ms, so the spool slows
        // from some 62 ticks a second to about 25. The loudness would reach 0 at 1.3 s; the loop
        // must end before that, or it turns negative.
        for (float at = 0.02f, gap = 0.016f; at < 1.15f; at += gap, gap *= 1.022f)
            tape.Add(at, 0.3f * (1 - at / 1.3f), Tooth(chance.Between(2300, 2600)));
        return tape;
    }

    /// <summary>One tick of fast winding; many in a row purr.</summary>
    static Tape ReelWind() => new Tape(0.12f)
        .Add(0, 1, Tooth(1250)).Add(0.012f, 0.5f, Tooth(1600)).Add(0, 0.5f, Knock(520))
        .Add(0, 0.25f, Tone.Rush(900, 700, new(0.004f, 0.06f), 1.5f, 46));

    static Tape ReelRelease()
    {
        // Keep this even: the two pitches alternate, and tooth 33 has the higher one, so the lower
        // one of tooth 0 follows it correctly when the loop starts again.
        const int teeth = 34;
        var tape = new Tape(1, isLoop: true);
        var chance = new Chance(47);
        // Teeth lie about 29 ms apart and chance moves each by 2 ms at most, so they never change
        // order. Without the cast to float, whole division would put them all at 0.
        for (var i = 0; i < teeth; i++)
            tape.Add(i / (float)teeth + chance.Between(0, 0.002f), chance.Between(0.7f, 1), Tooth(i % 2 == 0 ? 1080 : 1210),
                0.15f * chance.EitherWay());
        return tape;
    }

    static Tape ReelClick()
    {
        var tape = new Tape(0.3f);
        // Clicks at 0, 0.09 and 0.18 s; the middle one is softer, 0.85 against 1, and higher, 1590
        // Hz against 1500.
        for (var i = 0; i < 3; i++)
            tape.Add(0.09f * i, 1 - 0.15f * (i % 2), Tooth(1500 + 90 * (i % 2))).Add(0.09f * i, 0.2f, Knock(420));
        return tape;
    }

    /// <summary>The float goes under and the bell on the rod rings.</summary>
    static Tape Bite()
    {
        var tape = new Tape(1.3f);
        tape.Add(0, 1, Tone.Bubble(330, 0.16f)).Add(0.09f, 0.7f, Tone.Bubble(460, 0.12f), 0.2f).Splash(0.02f, 0.35f, 0.1f, 51);
        // Four strokes of the bell, 85 ms apart from 0.12 s on, fading from 0.4 to 0.25. They
        // begin after both bubbles have started, so the float is heard to go first.
        for (var i = 0; i < 4; i++)
            tape.Add(0.12f + 0.085f * i, 0.4f - 0.05f * i,
                Tone.Struck(2093, new(1, 1, 0.5f), new(1.5f, 0.4f, 0.3f), new(2.67f, 0.2f, 0.15f)), 0.3f);
        return tape.Room(0.08f, 0.6f);
    }

    static Tape Catch() => new Tape(2.2f).Splash(0, 1, 0.5f, 52).Notes(Marimba, 0.12f, 0.5f, 0.07f, 67, 71, 74, 79)
        .Room(0.1f, 0.9f);

    /// <summary>The fish leaves the water, and the water runs off it. The notes come from the fanfare.</summary>
    static Tape Lift(float size)
    {
        // Size reaches only the splash; the rush and the dripping are the same for LiftBig and
        // LiftSmall.
        var tape = new Tape(3).Splash(0, 1, size, 53);
        tape.Add(0.02f, 0.35f, Tone.Rush(300, 1200, new(0.35f, 0.5f), 1.2f, 54));
        return tape.Bubbles(0.5f, 0.25f, 30, 1.2f, 900, 2600, 66).Room(0.12f, 1.1f);
    }

    static Tape FishGuard()
    {
        // The layers all start within 0.03 s, so the ear takes them as one blow. Moving one much
        // later would split it in two.
        var tape = new Tape(1.2f);
        tape.Add(0, 0.4f, Drums.HandLow).Add(0, 0.5f, Tone.Glide(190, 95, new(0.004f, 0.35f), 0.5f));
        tape.Bubbles(0.03f, 0.35f, 12, 0.4f, 260, 700, 55);
        tape.Add(0, 0.9f, Knock(520)).Splash(0.01f, 0.4f, 0.3f, 65);
        return tape.Add(0.01f, 0.22f, Tone.Struck(392, new(1, 1, 0.7f), new(2.41f, 0.5f, 0.4f), new(3.9f, 0.2f, 0.2f))).Room(0.12f, 0.8f);
    }

    static Tape BlockCrazy()
    {
        var tape = new Tape(1.2f);
        // Drum, knock and rush start within 10 ms as the hit, and the marimba follows at 0.03 s.
        tape.Add(0, 1, Drums.Tom).Add(0, 0.7f, Knock(310)).Add(0.01f, 0.5f, Tone.Rush(1800, 500, new(0.003f, 0.2f), 0.7f, 56));
        return tape.Notes(Marimba, 0.03f, 0.5f, 0.05f, 64, 71, 76).Room(0.1f, 0.7f);
    }

    /// <summary>Something heavy gathers its strength under water.</summary>
    static Tape Growl(float from, float to)
    {
        var tape = new Tape(1.8f);
        // The upper two voices begin as exact octaves and end slightly sharp, which makes them
        // beat against the lowest. For 95 to 190 Hz they end at 383.8 and 769.5 instead of 380 and
        // 760.
        tape.Add(0, 0.3f, Tone.Glide(from, to, new(0.35f, 0.6f)))
            .Add(0, 0.4f, Tone.Glide(2 * from, 2.02f * to, new(0.4f, 0.5f))).Add(0, 0.4f, Tone.Glide(4 * from, 4.05f * to, new(0.4f, 0.5f)));
        // The rush and bubbles keep their own pitches whatever from and to are, so both growls
        // share the same water.
        tape.Add(0, 2, Tone.Rush(420, 880, new(0.4f, 0.5f), 1.5f, 57)).Bubbles(0.1f, 0.8f, 24, 0.7f, 400, 900, 58);
        return tape.Room(0.1f, 0.8f);
    }

    static Tape ReelChance()
    {
        var tape = new Tape(1.4f);
        // The gaps shrink by a tenth each time, so their sum can never pass 0.045 / 0.1 = 0.45 s.
        // The end at 0.4 s must stay below that or the loop would not stop; as it is, 21 ticks are
        // laid, rising from 1500 to about 1974 Hz.
        for (float at = 0, gap = 0.045f; at < 0.4f; at += gap, gap *= 0.9f)
            tape.Add(at, 0.5f, Tooth(1500 + 1200 * at));
        return tape.Notes(Kalimba, 0.3f, 0.8f, 0.07f, 76, 83).Room(0.1f, 0.7f);
    }

    static Tape Explosion()
    {
        var tape = new Tape(2.4f);
        // A rising rush that leads up to the bang at 0.15 s. The bang's layers share that time,
        // and the splash and glitter are set just after it, so they must be moved together.
        tape.Add(0, 0.5f, Tone.Rush(250, 1800, new(0.14f, 0.08f), 1.2f, 59));
        tape.Add(0.15f, 0.5f, Tone.Glide(130, 38, new(0.004f, 0.7f), 0.4f))
            .Add(0.15f, 1.4f, Tone.Rush(1300, 420, new(0.004f, 0.8f), 0.5f, 60)).Add(0.15f, 0.6f, Knock(430));
        return tape.Splash(0.17f, 1, 0.6f, 61).Glitter(0.22f, 0.12f, 0.4f, 76, 79, 83, 88, 91).Room(0.14f, 1.2f);
    }

    /// <summary>Line under load slips over the guides in tiny jerks that come faster and higher.</summary>
    static Tape LineCreak()
    {
        var tape = new Tape(1);
        var chance = new Chance(62);
        // The shrinking gaps add up to about 0.017 / 0.025 = 0.68 s on average, little more than
        // the 0.65 s to be filled. A new seed, a smaller first gap or a faster shrink needs a
        // check that the sum still gets there, or the loop would not end.
        for (float at = 0, gap = 0.017f; at < 0.65f; at += gap * chance.Between(0.8f, 1.2f), gap *= 0.975f)
        {
            var hz = 640 + 560 * at;
            // The loudness swells from about 0.21 to 1 at 0.325 s and sinks back to 0.21. The sine
            // reaches 0 only at 0.7 s, after the last jerk.
            tape.Add(at, MathF.Sin(MathF.PI * (at + 0.05f) / 0.75f),
                Tone.Struck(hz, new(1, 1, 0.045f), new(2.2f, 0.8f, 0.03f), new(3.6f, 0.4f, 0.02f)));
        }
        return tape;
    }

    static Tape LineSnapped()
    {
        var tape = new Tape(1.6f);
        tape.Add(0, 1, Tone.Rush(4200, 1500, new(0.001f, 0.06f), 0.6f, 63)).Add(0, 0.8f, Knock(900));
        // The crack comes first, then within 20 ms the plucked string and a falling tone, and last
        // the whip of the loose line on the other side.
        tape.Add(0.005f, 0.8f, Tone.Pluck(147, 0.9f, 0.4f)).Add(0.02f, 0.5f, Tone.Glide(900, 170, new(0.005f, 0.45f), 0.5f), 0.3f);
        return tape.Add(0.06f, 0.4f, Tone.Rush(1500, 500, new(0.06f, 0.3f), 2, 64), -0.4f).Room(0.08f, 0.7f);
    }
}
