/*
 * Composes three sparse pieces for waiting: one for still water, one cold, one dark. Each is 24
 * bars of four beats in three blocks of eight, and the same eight chords return in every block
 * while tune and accompaniment change instruments. That keeps the harmony steady and lets the
 * colour change slowly. Rests are part of the tunes, so filling them in would undo the stillness.
 */
using static Ostrelle.Game.Art.Instruments;

namespace Ostrelle.Game.Art;

// Hardly music: single notes over still water, for the time until something bites.
static partial class Songs
{
    static Tape Waters()
    {
        // 96 beats at 66 a minute last about 87 seconds.
        var score = new Score(66, 4, 24);
        const string chords = "Dmaj7 | Dmaj7 | Gmaj7 | Gmaj7 | Bm7 | Bm7 | Gmaj7 | A9";
        // Steps are whole beats, four to a bar. The harp figure spans two bars, as long as each of
        // the first three chords stays.
        score.From(0, 8, chords).Melody(Kalimba, -1, 0.2f, 1, """
            A4 - F#5 - | E5 - - -  | D5 - B4 - | .  -  - -  | F#5 - D5 - | A4 - - -  | B4 - D5 - | E5 - - -
            """)
            .Carpet(Pad, -10).Chords(Harp, -6, -0.3f, 1, "0 2 3 4 | 3 . 2 .").Bass(-9, 4, "R");
        // The harp now has the tune, so the guitar takes over its figure; in the last block the
        // harp gets it back.
        score.From(8, 8, chords).Melody(Harp, 0, 0.2f, 1, """
            .  . A4 -  | F#5 - A5 -| .  - B4 D5| -  -  - -  | .  . D5 -  | E5 F#5 - -| D5 - - -  | .  - C#5 -
            """)
            .Carpet(Pad, -10).Chords(Guitar, -8, -0.3f, 1, "0 2 3 4 | 3 . 2 .").Bass(-9, 4, "R");
        score.From(16, 8, chords).Melody(Celesta, -2, 0.2f, 1, """
            A5 - F#5 - | E5 - D5 - | .  - - -  | B4 - D5 -  | A4 - - -   | .  - D5 - | F#5 - E5 -| C#5 - - -
            """)
            .Carpet(Pad, -10).Chords(Harp, -6, -0.3f, 1, "0 2 3 4 | 3 . 2 .").Bass(-9, 4, "R");
        return score.Tape.Room(0.3f, 3).Open(7);
    }

    /// <summary>Fjord and ice: small bells in clear air, and steps so long that one forgets them.</summary>
    static Tape ColdWaters()
    {
        var score = new Score(60, 4, 24);
        // G6 has the same four notes as Em7, so between them the harmony hardly moves and mainly
        // the bass changes.
        const string chords = "Em7 | Em7 | Cmaj7 | Cmaj7 | G6 | G6 | Am7 | Bm7";
        // One bass step lasts eight beats, or two bars. This suits the chords that stay for two,
        // while Am7 and Bm7 share a single step.
        score.From(0, 8, chords).Melody(Celesta, 0, 0.25f, 1, """
            B5 - G5 -  | F#5 - E5 -| .  - - -  | .  . G5 -  | D6 - B5 -  | A5 - - -  | .  - - -  | .  . F#5 -
            """)
            .Carpet(Pad, -9).Chords(Harp, -6, -0.3f, 1, "0 - 2 - | 4 - 3 -", 62).Bass(-10, 8, "R");
        // The harp runs in half beats, eight to a bar, and the celesta in whole beats. The
        // celesta's B5 and E6 sound while the harp rests, and the harp returns halfway through
        // that fourth bar.
        score.From(8, 8, chords).Melody(Harp, 1, -0.2f, 0.5f, """
            E4 B4 E5 -  G5 - - - | F#5 - - - -  - .  .  | .  .  .  .  .  . .  . | .  .  .  .  E5 -  G5 -
            G4 D5 G5 -  B5 - - - | A5 -  - - G5 - -  -  | E5 -  -  -  -  - .  . | D5 -  -  -  -  -  .  .
            """)
            .Carpet(Pad, -9).Melody(Celesta, -7, 0.4f, 1, ". . . . | . . . . | . . . B5 | E6 - . . | . . . . | . . . . | . . . . | . . F#6 D6")
            .Chords(Kalimba, -7, 0.1f, 1, "0 - 2 - | 4 - 3 -", 62).Bass(-10, 8, "R");
        // No bass in this block, which leaves the tune and harp over the pad alone.
        score.From(16, 8, chords).Melody(Celesta, -2, 0.1f, 1, """
            .  . B5 -  | -  - - -  | .  . G5 -  | -  - - -  | .  . D6 -  | -  - B5 - | C6 - - -  | A5 - F#5 -
            """)
            .Carpet(Pad, -10).Chords(Harp, -5, -0.3f, 1, "0 2 3 4 | - 3 - 2", 64);
        return score.Tape.Room(0.4f, 4, 7000).Open(7);
    }

    /// <summary>Volcano and jungle night: something wooden calls, and somewhere a hand answers on a drum.</summary>
    static Tape DarkWaters()
    {
        var score = new Score(60, 4, 24);
        const string chords = "Dm7 | Dm7 | Am7 | Am7 | Cmaj7 | G6 | Dm7 | Am7";
        // The two patterns span two bars and interlock: low drum on steps 0, 14 and 15, high drum
        // on 5 and 11, so no two strokes coincide. They stop after bar 15.
        score.From(0, 16).Beat(Drums.HandLow, -9, -0.5f, 0.5f, "x . . . . . . . | . . . . . . o x").Beat(Drums.Hand, -13, -0.4f, 0.5f, ". . . . . o . . | . . . x . . . .");
        score.From(0, 8, chords).Melody(Marimba, 0, 0.2f, 0.5f, """
            D4 -  -  F4  A4 -  -  -  | G4 -  E4 -   D4 -  -  -  | .  .  .  .   .  .  .  .  | .  .  .  .   C4 -  E4 -
            G4 -  -  E4  B4 -  -  -  | A4 -  G4 -   D4 -  -  -  | F4 -  E4 -   D4 -  -  -  | .  .  .  .   .  .  .  .
            """)
            .Carpet(Pad, -9).Chords(Harp, -8, -0.3f, 1, ". 2 3 4 | . 3 . 2", 62).Bass(-9, 4, "R");
        // The flute takes the tune and the marimba moves to the broken chords, placed off the beat
        // in many steps.
        score.From(8, 8, chords).Melody(Flute, -4, 0.1f, 0.5f, """
            A4 -  -  -   -  -  C5 -  | D5 -  -  -   -  -  -  -  | .  .  .  .   .  .  .  .  | .  .  .  .   E5 -  D5 -
            B4 -  -  -   -  -  G4 -  | B4 -  -  -   D5 -  -  -  | A4 -  -  -   -  -  -  -  | .  .  .  .   .  .  .  .
            """)
            .Carpet(Pad, -9).Chords(Marimba, -6, 0.3f, 0.5f, "1 . . 2 . . 3 . | . . 4 . . . 3 .", 52).Bass(-9, 4, "R");
        score.From(16, 8, chords).Melody(Marimba, -1, 0.1f, 0.5f, """
            D4 -  -  -   -  -  -  -  | .  .  .  .   .  .  A4 -  | E4 -  -  -   -  -  -  -  | .  .  .  .   .  .  .  .
            G4 -  -  -   -  -  -  -  | .  .  .  .   .  .  B4 -  | F4 -  -  -   -  -  E4 -  | C4 -  -  -   -  -  .  .
            """)
            .Carpet(Pad, -9).Chords(Kalimba, -7, -0.3f, 1, ". 4 . 3 | . 2 . 3", 67).Bass(-9, 4, "R");
        return score.Tape.Room(0.35f, 3.2f).Open(7);
    }
}
