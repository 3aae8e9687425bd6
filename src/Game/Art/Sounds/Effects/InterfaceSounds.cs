/*
 * Builds the sounds of the interface from short mixes of strikes, noise sweeps, coins and notes. A
 * recipe in the table pairs a name and a number with a function that makes a Tape, either a lambda
 * or one of the private methods below it. Those methods lay sounds on the tape at given seconds
 * and levels, using the helpers of Matter, Instruments and Drums, and finish by handing the tape
 * back. What looks random comes from Chance with a fixed seed, so a sound is built from the same
 * draws on every run.
 */
using static Ostrelle.Game.Art.Matter;
using static Ostrelle.Game.Art.Instruments;

namespace Ostrelle.Game.Art;

/// <summary>Buttons, windows, money, gear and prizes.</summary>
static class InterfaceSounds
{
    /// <summary>
    /// Direction carries meaning here: GetCoins climbs from 2100 to 2900 Hz while SpendCoins falls
    /// from 2600 to 1900, and the gems do the same with their pitches. The last number of a Coins,
    /// Bubbles or Rush call is its seed, and Coins without one uses 12. A single Kalimba or Marimba
    /// note is given 0 seconds because those players ignore the length.
    /// </summary>
    public static readonly SoundRecipe[] All =
    [
        new("Click", -25, () => Tap(76)),
        new("Back", -26, () => Tap(69)),
        new("Tab", -27, () => Tap(81)),
        new("Toggle", -26, () => Tap(74).Add(0.055f, 0.8f, Marimba(Pitch.Hz(79), 0))),
        new("PressButton", -23, () => Tap(72).Add(0, 0.5f, Knock(330))),
        new("WindowOpen", -22, () => Window(500, 1500, 67, 74)),
        new("WindowClose", -24, () => Window(1300, 450, 74, 67)),
        new("SystemMessage", -21, () => new Tape(2).Notes(Kalimba, 0, 1, 0.13f, 76, 71).Room(0.12f, 0.8f)),
        new("GetCoins", -20, () => new Tape(1.6f).Coins(0, 1, 14, 0.7f, 2100, 2900).Room(0.06f, 0.5f)),
        new("SpendCoins", -21, () => new Tape(1.3f).Coins(0, 1, 6, 0.3f, 2600, 1900, 13).Add(0.3f, 0.6f, Knock(260))),
        new("GetGems", -20, () => new Tape(2.2f).Glitter(0, 1, 0.55f, 79, 83, 86, 90, 91, 95).Room(0.15f, 1)),
        new("SpendGems", -21, () => new Tape(1.8f).Glitter(0, 1, 0.3f, 91, 86, 83, 79).Room(0.12f, 0.8f)),
        new("BuySell", -19, () => new Tape(1.2f).Add(0, 0.8f, Knock(210)).Add(0.05f, 0.4f, Knock(340))
            .Coins(0.09f, 1, 5, 0.2f, 2200, 2700, 14)),
        new("EnterPee", -20, () => new Tape(1.2f).Coins(0, 1, 3, 0.24f, 2500, 2100, 15).Add(0.3f, 1, Knock(180))
            .Add(0.34f, 0.5f, Knock(260))),
        new("Equipment", -19, Equipment),
        new("Upgrade", -17, Upgrade),
        new("Repair", -20, Repair),
        new("UseItem", -19, () => new Tape(1.4f).Add(0, 1, Tone.Glide(240, 900, new(0.002f, 0.07f)))
            .Bubbles(0.06f, 0.5f, 9, 0.3f, 500, 1500, 71).Notes(Kalimba, 0.12f, 0.5f, 0.07f, 74, 79).Room(0.08f, 0.6f)),
        new("TresureBox", -17, TreasureBox),
        new("CheckStemp", -19, () => new Tape(0.7f).Add(0, 0.2f, Drums.Kick).Add(0, 0.6f, Knock(170)).Add(0, 1, Knock(480))
            .Add(0.004f, 0.5f, Tone.Rush(1500, 700, new(0.002f, 0.08f), 0.6f, 72))),
        new("StarIn", -20, () => new Tape(1.8f).Glitter(0, 1, 0.16f, 83, 88, 95)
            .Add(0, 0.25f, Tone.Rush(1500, 4500, new(0.08f, 0.2f), 1.5f, 73)).Room(0.14f, 0.9f)),
        new("BoxBounce", -18, BoxBounce),
        new("Dice", -19, Dice),
        new("WheelLoop", -23, WheelLoop),
        new("PointPop", -21, () => new Tape(0.6f).Add(0, 1, Tone.Bubble(520, 0.1f))
            .Add(0.03f, 0.5f, Kalimba(Pitch.Hz(79), 0)).Room(0.05f, 0.4f)),
        new("PointGet", -20, () => new Tape(1.3f).Notes(Kalimba, 0, 1, 0.06f, 79, 86).Glitter(0.08f, 0.25f, 0.1f, 91)
            .Room(0.1f, 0.7f)),
        new("GaugeBlink", -24, () => new Tape(0.8f).Notes(Celesta, 0, 1, 0.1f, 79, 83, 79, 83)),
        new("GaugeShot", -18, () => new Tape(2).Glitter(0, 1, 0.25f, 79, 83, 86, 91, 95)
            .Add(0, 0.5f, Tone.Rush(600, 3000, new(0.2f, 0.3f), 1.2f, 74)).Room(0.14f, 0.9f)),
        new("MeterStart", -18, () => new Tape(1.6f).Add(0, 1, Tone.Rush(200, 1600, new(0.3f, 0.3f), 1.3f, 75))
            .Add(0.3f, 0.7f, Drums.Hand).Notes(Strings, 0.28f, 0.12f, 0.01f, 52, 59, 64).Room(0.1f, 0.8f)),
        new("MeterEnd", -19, () => new Tape(1.6f).Add(0, 0.6f, Knock(500)).Bubbles(0, 0.8f, 22, 0.7f, 500, 2200, 76)
            .Glitter(0, 0.2f, 0.4f, 91, 88, 83, 79).Room(0.1f, 0.7f)),
    ];

    /// <summary>
    /// Three partials make the tap: pitch 69 gives 440 Hz, a short 1760 Hz on top and a weaker 220
    /// Hz below.
    /// </summary>
    static Tape Tap(int pitch) =>
        new Tape(0.3f).Add(0, 1, Tone.Struck(Pitch.Hz(pitch), new(1, 1, 0.11f), new(4, 0.18f, 0.04f), new(0.5f, 0.35f, 0.07f)));

    /// <summary>
    /// The sweep and the two notes have to move the same way: opening goes 500 to 1500 Hz with 67
    /// then 74, closing comes down. The notes fall at 0.03 and 0.1 s.
    /// </summary>
    static Tape Window(float from, float to, int first, int second) => new Tape(1)
        .Add(0, 1, Tone.Rush(from, to, new(0.08f, 0.16f), 1.1f, 70)).Notes(Marimba, 0.03f, 0.35f, 0.07f, first, second)
        .Room(0.06f, 0.5f);

    /// <summary>A rod clicks into its holder.</summary>
    static Tape Equipment() => new Tape(0.9f)
        .Add(0, 0.5f, Tone.Rush(900, 2200, new(0.07f, 0.08f), 1, 77)).Add(0.1f, 0.9f, Knock(420)).Add(0.1f, 0.6f, Tooth(1700))
        .Add(0.17f, 1, Knock(290)).Add(0.17f, 0.5f, Coin(1900)).Room(0.07f, 0.5f);

    /// <summary>
    /// The harp's eight notes start 0.05 s apart, the last at 0.35 s, and lead into the tom and the
    /// bells at 0.45 s. The sweep's first envelope time is 0.45 as well, so change these together.
    /// </summary>
    static Tape Upgrade() => new Tape(2.6f)
        .Add(0, 0.4f, Tone.Rush(300, 2400, new(0.45f, 0.3f), 1.2f, 78))
        .Notes(Harp, 0, 0.6f, 0.05f, 55, 59, 62, 67, 71, 74, 79, 83)
        .Add(0.45f, 0.8f, Drums.Tom).Glitter(0.45f, 0.5f, 0.2f, 83, 86, 91).Room(0.14f, 1.1f);

    /// <summary>A few teeth of a wrench, a wipe, and it shines.</summary>
    static Tape Repair()
    {
        var tape = new Tape(1.5f).Add(0, 0.5f, Tone.Rush(700, 1700, new(0.1f, 0.14f), 1.2f, 79));
        // Four teeth at 0, 0.04, 0.08 and 0.12 s rise from 1400 to 1580 Hz, and are over before
        // the notes at 0.2 s.
        for (var i = 0; i < 4; i++)
            tape.Add(0.04f * i, 0.6f, Tooth(1400 + 60 * i));
        return tape.Notes(Kalimba, 0.2f, 0.8f, 0.09f, 74, 81).Room(0.1f, 0.7f);
    }

    static Tape TreasureBox()
    {
        var tape = new Tape(2.8f).Add(0, 0.9f, Knock(160)).Add(0.06f, 0.6f, Tooth(1100));
        var chance = new Chance(80);
        // The lid creaks in roughly 18 small strikes with uneven gaps of about 0.02 s. Pitch
        // follows time, from about 334 Hz to just under 420. The loop ends at 0.5 s because the
        // bells come in at 0.48 and the coins at 0.5.
        for (float at = 0.14f; at < 0.5f; at += chance.Between(0.014f, 0.026f))
            tape.Add(at, 0.3f, Tone.Struck(300 + 240 * at, new(1, 1, 0.05f), new(2.3f, 0.5f, 0.03f)));
        return tape.Coins(0.5f, 0.35f, 7, 0.4f, 2200, 2700, 16).Glitter(0.48f, 0.6f, 0.5f, 74, 79, 83, 86, 91, 95).Room(0.14f, 1);
    }

    /// <summary>A wooden box with something inside lands on its corner.</summary>
    static Tape BoxBounce()
    {
        var tape = new Tape(0.9f).Add(0, 0.7f, Drums.Kick).Add(0, 0.7f, Knock(145)).Add(0.004f, 1, Knock(460));
        var chance = new Chance(81);
        // The rattle fades in even steps, from level 0.3 at 0.03 s to 0.12 at 0.17 s. The pitch is
        // drawn before the side, so swapping the draws changes the sound.
        for (var i = 0; i < 5; i++)
            tape.Add(0.03f + 0.035f * i, 0.3f * (1 - 0.15f * i), Knock(chance.Between(600, 1100)), 0.5f * chance.EitherWay());
        return tape;
    }

    static Tape Dice()
    {
        var tape = new Tape(1.2f);
        var chance = new Chance(82);
        // Gaps grow by 14 percent, so the dice slow down: hits at 0, 0.03, 0.064 s and so on,
        // twelve in all, the last near 0.69 s. Level 1 - at stays positive because the loop stops
        // at 0.75.
        for (float at = 0, gap = 0.03f; at < 0.75f; at += gap, gap *= 1.14f)
            tape.Add(at, 1 - at, Knock(chance.Between(900, 1500)), 0.4f * chance.EitherWay())
                .Add(at, 0.3f * (1 - at), Knock(250));
        return tape;
    }

    /// <summary>The pointer of a turning wheel over its pins; the game bends its pitch with the speed.</summary>
    static Tape WheelLoop()
    {
        var tape = new Tape(1, isLoop: true);
        // Twelve pins share the one second evenly, so the step from the last pin back to the first
        // is also 1/12 s. Every third knock is higher, which gives four accents a turn.
        for (var i = 0; i < 12; i++)
            tape.Add(i / 12f, 1, Knock(i % 3 == 0 ? 760 : 700)).Add(i / 12f, 0.4f, Tooth(1500));
        return tape;
    }
}
