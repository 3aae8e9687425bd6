/*
 * Composes the calm pieces heard at home: a title tune in three beats, and a morning and an
 * evening piece in four. Each method builds its own Score, fills it in blocks of four or eight
 * bars, and returns the Tape. In a block the chord names come first, one for each bar, and the
 * tune, broken chords, bass and held chords are laid over them. Drums mostly have their own From
 * calls, since their stretches run across several blocks. Much of the form comes from layers
 * entering and leaving, so moving a block means checking the drum stretches too.
 */
using static Ostrelle.Game.Art.Instruments;

namespace Ostrelle.Game.Art;

// At home: the title and the lobby's two pieces.
static partial class Songs
{
    /// <summary>Setting sail, in a rocking six.</summary>
    static Tape Title()
    {
        // Six half-beat steps fill a bar of three beats. A dash prolongs the note before it, so a
        // bar must keep its six signs to fit. The A4 that ends the fourth bar leads into the
        // repeat of the opening.
        const string tune = """
            F#5 - E5 D5 - A4 | B4 - D5 G5 - -  | F#5 - E5 D5 - F#5 | E5 - -  -  - A4
            F#5 - E5 D5 - F#5| G5 - F#5 E5 - D5 | C#5 - D5 E5 - C#5 | D5 - -  -  - -
            """;
        const string home = "D | G | D | A | Bm | G | A | D";
        const string wave = "0 2 3 4 3 2";
        var score = new Score(100, 3, 32);
        score.From(0, 8, home).Melody(Flute, -2, 0.1f, 0.5f, tune)
            .Chords(Harp, -10, -0.35f, 0.5f, wave).Carpet(Pad, -8).Bass(-6, 1.5f, "R -");
        // D/F# is chord notation for D over an F# bass, which lets the bass walk down G, F#, E
        // before the A that leads home.
        score.From(8, 8, "G | A | F#m | Bm | G | D/F# | Em | A").Melody(Strings, -2, 0.2f, 0.5f, """
            B5 - A5 G5 - B5  | A5 - G5 E5 - -  | A5 - F#5 C#5 - F#5 | F#5 - E5 D5 - -
            G5 - F#5 G5 - B5 | A5 - -  F#5 - D5 | E5 - F#5 G5 - E5  | A5 - -  -  - -
            """)
            .Chords(Harp, -10, -0.35f, 0.5f, wave).Chords(Guitar, -7, 0.35f, 1.5f, "0 1234").Carpet(Pad, -7).Bass(-4, 0.5f, "R - - 5 - -");
        // The opening returns with the same chords and tune, now in three instruments at once, so
        // an edit to tune changes both blocks.
        score.From(16, 8, home).Melody(Flute, -3, 0.1f, 0.5f, tune).Melody(Strings, -6, 0.3f, 0.5f, tune)
            .Melody(Marimba, -6, -0.1f, 0.5f, tune)
            .Chords(Harp, -10, -0.35f, 0.5f, wave).Chords(Guitar, -7, 0.35f, 1.5f, "0 1234").Carpet(Pad, -7).Bass(-4, 0.5f, "R - - 5 - -");
        // The last bar climbs A4, C#5, E5, all notes of A7. That chord pulls towards D, so the
        // opening can follow the end without a break.
        score.From(24, 8, "Bm | G | D | A | Bm | G | A | A7").Melody(Marimba, -2, 0.1f, 0.5f, """
            D5 - F#5 B5 - F#5| D5 - G5 B5 - -  | A5 - F#5 D5 - F#5 | E5 - C#5 A4 - -
            D5 - F#5 B5 - F#5| G5 - B5 D6 - B5 | A5 - -  E5 - -    | A4 - -  C#5 - E5
            """)
            .Chords(Harp, -11, -0.35f, 0.5f, "0 1 2 3 4 3").Carpet(Strings, -13).Carpet(Pad, -8).Bass(-4, 0.5f, "R - - 8 - 5");
        // Enters at bar 8 and runs to the end, 8 + 24 = 32, which leaves the first block without
        // drums. The low drum plays steps 0 and 2 and the high one 3 and 5, so they alternate and
        // never strike together.
        score.From(8, 24).Beat(Drums.HandLow, -6, -0.1f, 0.5f, "x . o . . .").Beat(Drums.Hand, -8, 0.2f, 0.5f, ". . . x . o")
            .Beat(Drums.Shaker, -17, 0.4f, 0.5f, "x o o x o o");
        return score.Tape.Room(0.18f, 2).Open(7);
    }

    /// <summary>An idle morning on the jetty: guitar and marimba, later a flute, brushes underneath.</summary>
    static Tape Morning()
    {
        const string home = "Gmaj7 | Em7 | Cmaj7 | D9 | Gmaj7 | Em7 | Am7 | D9";
        const string homeTune = """
            D5 -  B4 -   A4 B4 -  -  | G4 -  -  A4  B4 -  -  .  | E5 -  D5 -   B4 D5 -  -  | A4 -  -  -   .  .  D4 E4
            G4 A4 B4 -   D5 -  B4 -  | E5 -  -  D5  B4 -  -  -  | C5 -  B4 -   A4 -  G4 -  | A4 -  -  -   -  -  .  .
            """;
        var score = new Score(84, 4, 40, swing: 0.06f);
        // Covers bars 0 to 31 of 40; the last block has no drums of its own and so falls quiet.
        score.From(0, 32).Beat(Drums.Shaker, -17, 0.5f, 0.5f, "o o x o o o x o").Beat(Drums.Kick, -8, 0, 0.5f, "x . . o x . . .");
        score.From(0, 8, home).Melody(Marimba, 0, 0.15f, 0.5f, homeTune)
            .Chords(Guitar, -9, -0.35f, 0.5f, "0 1 3 2 4 2 3 1").Bass(-4, 0.5f, "R - - 5 R - - -").Carpet(Pad, -10);
        // The chords step down from C through B and A to G, twice, ending on D9 the second time.
        // The kalimba's B4 D5 falls on the last two steps of its second bar, where the flute
        // rests.
        score.From(8, 8, "Cmaj7 | Bm7 | Am7 | Gmaj7 | Cmaj7 | Bm7 | Am7 | D9").Melody(Flute, -3, 0.2f, 0.5f, """
            E5 -  -  -   D5 E5 G5 -  | F#5 - -  D5  -  -  .  .  | E5 -  -  -   C5 D5 E5 -  | D5 -  -  B4  -  -  .  .
            E5 -  -  -   D5 E5 G5 -  | A5 -  F#5 -  D5 -  -  -  | E5 -  D5 -   C5 -  B4 -  | A4 -  -  -   -  -  .  .
            """)
            .Chords(Guitar, -9, -0.35f, 0.5f, "0 . 234 . 0 234 . 234").Bass(-4, 0.5f, "R - - 5 - - 8 -").Carpet(Pad, -9)
            .Melody(Kalimba, -7, -0.1f, 0.5f, ". . . . . . . . | . . . . . . B4 D5").Beat(Drums.Brush, -15, -0.2f, 0.5f, ". . x . . . x o");
        // A variation of homeTune, written out in full: the second bar leaps up to G5 instead of
        // falling to G4, while the fifth and sixth bars are unchanged. An edit to homeTune does
        // not reach this copy.
        score.From(16, 8, home).Melody(Marimba, 0, 0.15f, 0.5f, """
            D5 -  B4 -   A4 B4 -  D5 | G5 -  -  F#5 E5 -  -  .  | E5 -  D5 -   B4 D5 -  E5 | D5 -  -  -   -  -  D4 E4
            G4 A4 B4 -   D5 -  B4 -  | E5 -  -  D5  B4 -  -  -  | C5 -  B4 -   A4 -  C5 -  | A4 -  -  -   F#4 - -  .
            """)
            .Chords(Guitar, -9, -0.35f, 0.5f, "0 2 3 4 1 4 3 2").Bass(-4, 0.5f, "R - - 5 R - 5 -").Carpet(Pad, -9)
            .Beat(Drums.Brush, -15, -0.2f, 0.5f, ". . x . . o x .");
        // Cm6 and E7 step outside G major, and the tune goes with them: Eb5 over Cm6, G#4 over E7.
        // Changing either chord alone would make its note clash.
        score.From(24, 8, "Em7 | A9 | Cmaj7 | Cm6 | Gmaj7 | E7 | Am7 | D9").Melody(Flute, -4, 0.2f, 0.5f, """
            B4 -  -  -   E5 -  -  F#5| G5 -  -  F#5 E5 -  -  -  | E5 -  -  D5  -  E5 -  -  | D5 -  -  -   Eb5 - D5 -
            B4 -  -  -   D5 -  -  -  | B4 -  -  -   G#4 - -  -  | A4 -  C5 -   E5 -  G5 -  | F#5 - -  E5  D5 -  -  .
            """)
            .Chords(Guitar, -9, -0.35f, 0.5f, "0 1 2 3 4 3 2 3").Bass(-4, 0.5f, "R - - - R - 5 -").Carpet(Pad, -7)
            .Chords(Harp, -9, 0.4f, 1, ". 2 3 4", 67);
        // The bass takes one step of four beats, a whole bar, in place of the moving figure. The
        // final D4 E4 is the same upbeat that homeTune uses between its halves.
        score.From(32, 8, "Em7 | Cmaj7 | Gmaj7 | Bm7 | Em7 | Cmaj7 | Am7 | D9").Melody(Kalimba, 0, 0.1f, 0.5f, """
            B4 -  -  -   D5 -  -  -  | E5 -  -  -   -  -  B4 -  | D5 -  -  -   -  -  -  -  | .  .  A4 -   F#4 - -  -
            G4 -  -  -   B4 -  -  -  | E5 -  D5 -   -  -  -  -  | C5 -  -  -   E5 -  -  -  | A4 -  -  -   -  -  D4 E4
            """)
            .Chords(Harp, -7, -0.3f, 0.5f, "0 - 2 - 3 - 4 -").Bass(-7, 4, "R").Carpet(Pad, -8);
        return score.Tape.Room(0.13f, 1.6f).Open(7);
    }

    /// <summary>The same jetty when the lamps are lit: a thumb piano and a flute tell each other about the day.</summary>
    static Tape Evening()
    {
        const string walk = "0 2 3 4 1 3 4 2", lilt = "R - - 5 R - - -";
        var score = new Score(92, 4, 40, swing: 0.05f);
        // The shaker stops after bar 19 and comes back only for the dialogue in bars 24 to 31,
        // where it is added within the block. Bars 20 to 23 and 32 to 39 therefore have no drums.
        score.From(0, 20).Beat(Drums.Shaker, -18, 0.5f, 0.5f, "o o x o");
        score.From(4, 16).Beat(Drums.Brush, -16, -0.2f, 0.5f, ". . x . . . x .");
        score.From(0, 4, "Gmaj7 | Cmaj7 | Em7 | D9")
            .Chords(Guitar, -6, -0.35f, 0.5f, walk).Bass(-5, 0.5f, lilt).Carpet(Pad, -9);
        // The tune is silent for its whole third bar and half of the fourth, then F#4 A4 leads
        // into the second phrase. The flute's block at bar 12 has the same gap.
        score.From(4, 8, "Gmaj7 | Cmaj7 | Em7 | D9 | Gmaj7 | Bm7 | Cmaj7 | D9").Melody(Kalimba, 0, 0.15f, 0.5f, """
            B4 -  D5 -   F#5 - -  D5 | E5 -  D5 -   B4 -  .  .  | .  .  .  .   .  .  .  .  | .  .  .  .   F#4 - A4 -
            D5 -  -  B4  A4 -  -  -  | F#4 - A4 -   D5 -  -  -  | E5 -  D5 -   B4 -  -  -  | A4 -  -  -   .  .  .  .
            """)
            .Chords(Guitar, -8, -0.35f, 0.5f, walk).Bass(-5, 0.5f, lilt).Carpet(Pad, -9);
        score.From(12, 8, "Cmaj7 | D9 | Bm7 | Em7 | Cmaj7 | D9 | Gmaj7 | Gmaj7").Melody(Flute, -3, 0.2f, 0.5f, """
            G5 -  -  -   -  -  E5 -  | F#5 - -  -   D5 -  -  -  | .  .  .  .   .  .  .  .  | .  .  .  .   B4 -  D5 -
            E5 -  -  G5  -  -  E5 -  | F#5 - E5 -   D5 -  -  -  | B4 -  -  -   -  -  -  -  | -  -  -  -   .  .  .  .
            """)
            .Chords(Guitar, -8, -0.35f, 0.5f, "0 . 234 . 0 234 . 234").Bass(-5, 0.5f, "R - - 5 - - 8 -").Carpet(Pad, -8);
        // Four bars without a tune part the two solos from the dialogue; only harp, bass and held
        // chords remain.
        score.From(20, 4, "Em7 | Cmaj7 | Am7 | D9")
            .Chords(Harp, -5, 0.35f, 0.5f, "0 2 3 4 3 2 3 4", 62).Bass(-7, 4, "R").Carpet(Pad, -7);
        // Kalimba and flute take turns, two bars each. The bars of dots in one line stand exactly
        // where the other plays, so both texts must keep all eight bars to stay in step.
        score.From(24, 8, "Em7 | Bm7 | Cmaj7 | Gmaj7 | Am7 | Bm7 | Cmaj7 | D9").Melody(Kalimba, 0, 0.15f, 0.5f, """
            E5 -  G5 -   B5 -  A5 -  | F#5 - D5 -   -  -  -  -  | .  .  .  .   .  .  .  .  | .  .  .  .   .  .  .  .
            C5 -  E5 -   G5 -  E5 -  | D5 -  F#5 -  A5 -  -  -  | .  .  .  .   .  .  .  .  | .  .  .  .   .  .  .  .
            """)
            .Melody(Flute, -4, -0.1f, 0.5f, """
            .  .  .  .   .  .  .  .  | .  .  .  .   .  .  .  .  | E5 -  -  D5  E5 -  G5 -  | D5 -  -  -   -  -  .  .
            .  .  .  .   .  .  .  .  | .  .  .  .   .  .  .  .  | G5 -  -  F#5 E5 -  -  -  | A4 -  -  -   -  -  .  .
            """)
            .Chords(Guitar, -8, -0.35f, 0.5f, walk).Bass(-5, 0.5f, "R - - 5 R - 5 -").Carpet(Pad, -8)
            .Beat(Drums.Shaker, -18, 0.5f, 0.5f, "o o x o");
        // Three chords last two bars each and the harp moves in whole beats instead of half beats,
        // so the piece slows down without a change of tempo. D9 then points back to the opening
        // Gmaj7.
        score.From(32, 8, "Gmaj7 | Gmaj7 | Em7 | Em7 | Cmaj7 | Cmaj7 | Am7 | D9").Melody(Kalimba, -1, 0.1f, 0.5f, """
            D5 -  -  -   -  -  -  -  | .  .  .  .   B4 -  D5 -  | G5 -  -  -   -  -  -  -  | .  .  .  .   .  .  .  .
            E5 -  -  -   -  -  -  -  | .  .  .  .   D5 -  B4 -  | C5 -  -  -   -  -  -  -  | A4 -  -  -   -  -  .  .
            """)
            .Chords(Harp, -6, -0.3f, 1, "0 2 3 4", 60).Bass(-8, 4, "R").Carpet(Pad, -6);
        return score.Tape.Room(0.15f, 1.8f).Open(7);
    }
}
