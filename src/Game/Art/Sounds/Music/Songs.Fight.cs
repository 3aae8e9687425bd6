/*
 * Composes the two pieces of a fight, the struggle and the landed catch, from short texts of
 * notes, chords and drum strokes. Each method opens a Score with its tempo, beats per bar and
 * number of bars, layers instruments over the stretches of bars named by From, and returns the
 * score's Tape. Stretches may overlap, which is how one drum layer runs beneath several tunes. The
 * battle's tempo and part length are constants, so its timing can be read without composing it;
 * the methods share no changing state.
 */
using static Ostrelle.Game.Art.Instruments;

namespace Ostrelle.Game.Art;

// On the hook, and out of the water.
static partial class Songs
{
    public const float BattleTempo = 138;
    public const int BattleParts = 4;
    /// <summary>
    /// Eight bars of 4 beats at 138 beats a minute give 8 * 4 * 60 / 138, about 13.9 seconds a part
    /// and 55.7 for all four. The From calls in Battle spell their bars out as numbers, so a new
    /// length here must be carried over there by hand.
    /// </summary>
    const int BarsInPart = 8;

    /// <summary>In seconds.</summary>
    public const float BattlePart = BarsInPart * 4 * 60 / BattleTempo;

    /// <summary>The fish pulls: an urgent figure that never rests, drums by hand, and a tune that climbs.</summary>
    static Tape Battle()
    {
        const string home = "Em | Em | C | D | Em | Em | C | B7";
        const string homeTune = """
            E5 -  -  -   -  -  F#5 G5| F#5 - -  E5  -  -  B4 -  | E5 -  -  -   G5 -  -  -  | F#5 - -  -   A5 -  -  -
            B5 -  -  -   -  -  A5 G5 | A5 -  -  G5  -  -  E5 -  | C5 -  -  E5  -  -  G5 -  | F#5 - -  -   D#5 - -  -
            """;
        const string climb = """
            G4 -  -  E4  -  -  G4 -  | A4 -  -  F#4 -  -  A4 -  | B4 -  -  G4  -  -  B4 -  | E5 -  -  -   B4 -  -  -
            C5 -  -  G4  -  -  C5 -  | D5 -  -  A4  -  -  D5 -  | D#5 - -  B4  -  -  F#4 - | B4 -  -  -   -  -  .  .
            """;
        // The same line as climb, each note an octave higher. Both sound together in the last
        // part, so a note changed in one must be changed in the other.
        const string above = """
            G5 -  -  E5  -  -  G5 -  | A5 -  -  F#5 -  -  A5 -  | B5 -  -  G5  -  -  B5 -  | E6 -  -  -   B5 -  -  -
            C6 -  -  G5  -  -  C6 -  | D6 -  -  A5  -  -  D6 -  | D#6 - -  B5  -  -  F#5 - | B5 -  -  -   -  -  .  .
            """;
        // Eight half-beat steps fill a bar and fall into 3 + 3 + 2: the 1 returns on steps 0, 3
        // and 6, where the tom strikes as well.
        const string engine = "1 3 4 1 3 4 1 3";
        var score = new Score(BattleTempo, 4, BattleParts * BarsInPart);
        score.From(0, 32).Beat(Drums.Tom, -7, -0.1f, 0.5f, "x . . x . . x . | x . . x . . x x")
            .Beat(Drums.Shaker, -15, 0.4f, 0.25f, "x o o o");
        score.From(0, 8, home).Chords(Marimba, -6, -0.3f, 0.5f, engine, 59).Bass(-5, 0.5f, "R - - R - - 5 -")
            .Melody(Strings, -1, 0.2f, 0.5f, homeTune).Beat(Drums.Hand, -8, 0.3f, 0.5f, ". . x . . x . x");
        // The closing B4 B4 leads into the E5 that opens homeTune at bar 16, as B7 leads back to
        // Em.
        score.From(8, 8, "Am | Em | Am | Em | C | G | B7 | B7").Chords(Marimba, -7, -0.3f, 0.5f, engine, 59)
            .Bass(-5, 0.5f, "R - R - - R 5 -")
            .Melody(Guitar, 1, 0.2f, 0.5f, """
            C5 -  B4 A4  -  E4 A4 -  | B4 -  A4 G4  -  E4 -  -  | C5 -  B4 A4  -  C5 E5 -  | B4 -  -  -   -  -  .  .
            E4 -  G4 C5  -  B4 G4 -  | D5 -  B4 -   G4 -  -  -  | D#4 - F#4 -  A4 -  B4 -  | B4 -  -  -   .  .  B4 B4
            """).Carpet(Strings, -11).Beat(Drums.Hand, -7, 0.3f, 0.5f, "o . x . o x . x");
        score.From(16, 8, home).Chords(Marimba, -7, -0.3f, 0.5f, engine, 59).Bass(-5, 0.5f, "R - - R - - 5 -")
            .Chords(Harp, -8, 0.4f, 0.25f, "1 2 3 4 3 2 3 4", 71)
            .Melody(Strings, -2, 0.2f, 0.5f, homeTune).Melody(Flute, -7, 0, 0.5f, homeTune)
            .Beat(Drums.Hand, -7, 0.3f, 0.5f, ". . x . . x . x");
        score.From(24, 8, "C | D | Em | Em | C | D | B7 | B7").Chords(Marimba, -7, -0.3f, 0.5f, engine, 59)
            .Bass(-5, 0.5f, "R R - R R - R 5")
            .Melody(Strings, -2, 0.1f, 0.5f, climb).Melody(Strings, -7, -0.2f, 0.5f, above)
            .Carpet(Strings, -13).Beat(Drums.Hand, -6, 0.3f, 0.5f, "x . x x . x x x");
        return score.Tape.Room(0.12f, 1.2f).Open(3);
    }

    /// <summary>The catch is landed: one flourish, then a relaxed tune that comes to rest.</summary>
    static Tape Result()
    {
        var score = new Score(116, 4, 10, ring: 4, swing: 0.05f);
        const string flourish = "D4 G4 B4 D5 -  B4 D5 -  | E5 - - D5 - - - -", above = "D5 G5 B5 D6 -  B5 D6 -  | E6 - - D6 - - - -";
        score.From(0, 2, "G G C G").Melody(Marimba, 1, 0.1f, 0.5f, flourish).Melody(Strings, -4, 0.3f, 0.5f, flourish)
            .Melody(Celesta, -6, -0.3f, 0.5f, above).Chords(Guitar, -6, -0.3f, 1, "01234 234 01234 234").Bass(-5, 0.5f, "R - - R - - 5 -")
            .Beat(Drums.Tom, -8, 0, 0.5f, "x . . x . . x .");
        score.From(2, 8, "G | Em7 | C | D | G | Em7 | C | G").Melody(Marimba, 0, 0.1f, 0.5f, """
            B4 -  -  A4  G4 -  -  -  | G4 -  A4 -   B4 -  -  -  | C5 -  -  B4  A4 -  G4 -  | A4 -  -  -   D4 -  -  -
            B4 -  -  A4  G4 -  -  -  | G4 -  A4 -   B4 -  D5 -  | E5 -  D5 -   C5 -  A4 -  | G4 -  -  -   -  -  -  -
            """)
            .Chords(Guitar, -6, -0.35f, 0.5f, "0 . 234 . 0 234 . 234").Bass(-5, 0.5f, "R - - 5 R - - -").Carpet(Pad, -8);
        // Nine of the ten bars: shaker and brush stop early, so the last G4 is held without them.
        score.From(0, 9).Beat(Drums.Shaker, -14, 0.4f, 0.5f, "o o x o").Beat(Drums.Brush, -10, -0.2f, 0.5f, ". . x . . . x .");
        return score.Tape.Room(0.14f, 1.4f).Open(3);
    }
}
