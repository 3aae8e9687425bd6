using static Ostrelle.Game.Art.Instruments;

namespace Ostrelle.Game.Art;

/// <summary>
/// The long pieces, made to be heard for an hour. Names with BGM follow the music slider;
/// those with BGM_2 belong to a moment of the fight, and the slider does not start them.
/// </summary>
static class Songs
{
    public static readonly SoundRecipe[] All =
    [
        new("BGM_Lobby", -22, Lobby),
        new("BGM_Title", -21, Title),
        new("BGM_Waters", -25, Waters),
        new("BGM_2_Battle", -21, Battle),
        new("BGM_2_Result", -21, Result),
    ];

    /// <summary>An idle morning on the jetty: guitar and marimba, later a flute, brushes underneath.</summary>
    static Tape Lobby()
    {
        const string home = "Gmaj7 | Em7 | Cmaj7 | D9 | Gmaj7 | Em7 | Am7 | D9";
        const string homeTune = """
            D5 -  B4 -   A4 B4 -  -  | G4 -  -  A4  B4 -  -  .  | E5 -  D5 -   B4 D5 -  -  | A4 -  -  -   .  .  D4 E4
            G4 A4 B4 -   D5 -  B4 -  | E5 -  -  D5  B4 -  -  -  | C5 -  B4 -   A4 -  G4 -  | A4 -  -  -   -  -  .  .
            """;
        var score = new Score(84, 4, 40, swing: 0.06f);
        score.From(0, 32).Beat(Drums.Shaker, -13, 0.5f, 0.5f, "o o x o o o x o").Beat(Drums.Kick, -8, 0, 0.5f, "x . . o x . . .");
        score.From(0, 8, home).Melody(Marimba, 0, 0.15f, 0.5f, homeTune)
            .Chords(Guitar, -9, -0.35f, 0.5f, "0 1 3 2 4 2 3 1").Bass(-4, 0.5f, "R - - 5 R - - -").Carpet(Pad, -10);
        score.From(8, 8, "Cmaj7 | Bm7 | Am7 | Gmaj7 | Cmaj7 | Bm7 | Am7 | D9").Melody(Flute, -3, 0.2f, 0.5f, """
            E5 -  -  -   D5 E5 G5 -  | F#5 - -  D5  -  -  .  .  | E5 -  -  -   C5 D5 E5 -  | D5 -  -  B4  -  -  .  .
            E5 -  -  -   D5 E5 G5 -  | A5 -  F#5 -  D5 -  -  -  | E5 -  D5 -   C5 -  B4 -  | A4 -  -  -   -  -  .  .
            """)
            .Chords(Guitar, -9, -0.35f, 0.5f, "0 . 234 . 0 234 . 234").Bass(-4, 0.5f, "R - - 5 - - 8 -").Carpet(Pad, -9)
            .Melody(Kalimba, -7, -0.1f, 0.5f, ". . . . . . . . | . . . . . . B4 D5").Beat(Drums.Brush, -11, -0.2f, 0.5f, ". . x . . . x o");
        score.From(16, 8, home).Melody(Marimba, 0, 0.15f, 0.5f, """
            D5 -  B4 -   A4 B4 -  D5 | G5 -  -  F#5 E5 -  -  .  | E5 -  D5 -   B4 D5 -  E5 | D5 -  -  -   -  -  D4 E4
            G4 A4 B4 -   D5 -  B4 -  | E5 -  -  D5  B4 -  -  -  | C5 -  B4 -   A4 -  C5 -  | A4 -  -  -   F#4 - -  .
            """)
            .Chords(Guitar, -9, -0.35f, 0.5f, "0 2 3 4 1 4 3 2").Bass(-4, 0.5f, "R - - 5 R - 5 -").Carpet(Pad, -9)
            .Beat(Drums.Brush, -11, -0.2f, 0.5f, ". . x . . o x .");
        score.From(24, 8, "Em7 | A9 | Cmaj7 | Cm6 | Gmaj7 | E7 | Am7 | D9").Melody(Flute, -4, 0.2f, 0.5f, """
            B4 -  -  -   E5 -  -  F#5| G5 -  -  F#5 E5 -  -  -  | E5 -  -  D5  -  E5 -  -  | D5 -  -  -   Eb5 - D5 -
            B4 -  -  -   D5 -  -  -  | B4 -  -  -   G#4 - -  -  | A4 -  C5 -   E5 -  G5 -  | F#5 - -  E5  D5 -  -  .
            """)
            .Chords(Guitar, -9, -0.35f, 0.5f, "0 1 2 3 4 3 2 3").Bass(-4, 0.5f, "R - - - R - 5 -").Carpet(Pad, -7)
            .Chords(Harp, -9, 0.4f, 1, ". 2 3 4", 67);
        score.From(32, 8, "Em7 | Cmaj7 | Gmaj7 | Bm7 | Em7 | Cmaj7 | Am7 | D9").Melody(Kalimba, 0, 0.1f, 0.5f, """
            B4 -  -  -   D5 -  -  -  | E5 -  -  -   -  -  B4 -  | D5 -  -  -   -  -  -  -  | .  .  A4 -   F#4 - -  -
            G4 -  -  -   B4 -  -  -  | E5 -  D5 -   -  -  -  -  | C5 -  -  -   E5 -  -  -  | A4 -  -  -   -  -  D4 E4
            """)
            .Chords(Harp, -7, -0.3f, 0.5f, "0 - 2 - 3 - 4 -").Bass(-7, 4, "R").Carpet(Pad, -8);
        return score.Tape.Room(0.13f, 1.6f);
    }

    /// <summary>Setting sail, in a rocking six.</summary>
    static Tape Title()
    {
        const string tune = """
            F#5 - E5 D5 - A4 | B4 - D5 G5 - -  | F#5 - E5 D5 - F#5 | E5 - -  -  - A4
            F#5 - E5 D5 - F#5| G5 - F#5 E5 - D5 | C#5 - D5 E5 - C#5 | D5 - -  -  - -
            """;
        const string home = "D | G | D | A | Bm | G | A | D";
        const string wave = "0 2 3 4 3 2";
        var score = new Score(100, 3, 32);
        score.From(0, 8, home).Melody(Flute, -2, 0.1f, 0.5f, tune)
            .Chords(Harp, -10, -0.35f, 0.5f, wave).Carpet(Pad, -8).Bass(-6, 1.5f, "R -");
        score.From(8, 8, "G | A | F#m | Bm | G | D/F# | Em | A").Melody(Strings, -2, 0.2f, 0.5f, """
            B5 - A5 G5 - B5  | A5 - G5 E5 - -  | A5 - F#5 C#5 - F#5 | F#5 - E5 D5 - -
            G5 - F#5 G5 - B5 | A5 - -  F#5 - D5 | E5 - F#5 G5 - E5  | A5 - -  -  - -
            """)
            .Chords(Harp, -10, -0.35f, 0.5f, wave).Chords(Guitar, -7, 0.35f, 1.5f, "0 1234").Carpet(Pad, -7).Bass(-4, 0.5f, "R - - 5 - -");
        score.From(16, 8, home).Melody(Flute, -3, 0.1f, 0.5f, tune).Melody(Strings, -6, 0.3f, 0.5f, tune)
            .Melody(Marimba, -6, -0.1f, 0.5f, tune)
            .Chords(Harp, -10, -0.35f, 0.5f, wave).Chords(Guitar, -7, 0.35f, 1.5f, "0 1234").Carpet(Pad, -7).Bass(-4, 0.5f, "R - - 5 - -");
        score.From(24, 8, "Bm | G | D | A | Bm | G | A | A7").Melody(Marimba, -2, 0.1f, 0.5f, """
            D5 - F#5 B5 - F#5| D5 - G5 B5 - -  | A5 - F#5 D5 - F#5 | E5 - C#5 A4 - -
            D5 - F#5 B5 - F#5| G5 - B5 D6 - B5 | A5 - -  E5 - -    | A4 - -  C#5 - E5
            """)
            .Chords(Harp, -11, -0.35f, 0.5f, "0 1 2 3 4 3").Carpet(Strings, -13).Carpet(Pad, -8).Bass(-4, 0.5f, "R - - 8 - 5");
        score.From(8, 24).Beat(Drums.HandLow, -6, -0.1f, 0.5f, "x . o . . .").Beat(Drums.Hand, -8, 0.2f, 0.5f, ". . . x . o")
            .Beat(Drums.Shaker, -13, 0.4f, 0.5f, "x o o x o o");
        return score.Tape.Room(0.18f, 2);
    }

    /// <summary>Hardly music: single notes over still water, for the time until something bites.</summary>
    static Tape Waters()
    {
        var score = new Score(66, 4, 24);
        const string chords = "Dmaj7 | Dmaj7 | Gmaj7 | Gmaj7 | Bm7 | Bm7 | Gmaj7 | A9";
        score.From(0, 24).Melody(Kalimba, -3, 0.2f, 1, """
            A4 - F#5 - | E5 - - -  | D5 - B4 - | .  -  - -  | F#5 - D5 - | A4 - - -  | B4 - D5 - | E5 - - -
            .  . A4 -  | F#5 - A5 -| .  - B4 D5| -  -  - -  | .  . D5 -  | E5 F#5 - -| D5 - - -  | .  - C#5 -
            A5 - F#5 - | E5 - D5 - | .  - - -  | B4 - D5 -  | A4 - - -   | .  - D5 - | F#5 - E5 -| C#5 - - -
            """);
        for (var verse = 0; verse < 3; verse++)
        {
            score.From(8 * verse, 8, chords).Carpet(Pad, -5).Chords(Harp, -8, -0.3f, 1, "0 2 3 4 | . . . .")
                .Bass(-9, 4, "R");
        }
        return score.Tape.Room(0.3f, 3);
    }

    /// <summary>The fish pulls: an urgent figure that never rests, drums by hand, and a tune that climbs.</summary>
    static Tape Battle()
    {
        const string home = "Am | Am | F | G | Am | Am | F | E7";
        const string homeTune = """
            A4 -  -  -   -  -  B4 C5 | B4 -  -  A4  -  -  E4 -  | A4 -  -  -   C5 -  -  -  | B4 -  -  -   D5 -  -  -
            E5 -  -  -   -  -  D5 C5 | D5 -  -  C5  -  -  A4 -  | F4 -  -  A4  -  -  C5 -  | B4 -  -  -   G#4 - -  -
            """;
        const string engine = "1 3 4 1 3 4 1 3";
        var score = new Score(138, 4, 32);
        score.From(0, 32).Beat(Drums.Tom, -5, -0.1f, 0.5f, "x . . x . . x . | x . . x . . x x")
            .Beat(Drums.Shaker, -13, 0.4f, 0.25f, "x o o o");
        score.From(0, 8, home).Chords(Marimba, -7, -0.3f, 0.5f, engine, 57).Bass(-2, 0.5f, "R - - R - - 5 -")
            .Melody(Strings, -1, 0.2f, 0.5f, homeTune).Beat(Drums.Hand, -8, 0.3f, 0.5f, ". . x . . x . x");
        score.From(8, 8, "Dm | Am | Dm | Am | F | C | E7 | E7").Chords(Marimba, -8, -0.3f, 0.5f, engine, 57)
            .Bass(-2, 0.5f, "R - R - - R 5 -")
            .Melody(Guitar, 1, 0.2f, 0.5f, """
            F5 -  E5 D5  -  A4 D5 -  | E5 -  D5 C5  -  A4 -  -  | F5 -  E5 D5  -  F5 A5 -  | E5 -  -  -   -  -  .  .
            A4 -  C5 F5  -  E5 C5 -  | G5 -  E5 -   C5 -  -  -  | G#4 - B4 -   D5 -  E5 -  | E5 -  -  -   .  .  E5 E5
            """).Carpet(Strings, -13).Beat(Drums.Hand, -7, 0.3f, 0.5f, "o . x . o x . x");
        score.From(16, 8, home).Chords(Marimba, -7, -0.3f, 0.5f, engine, 57).Bass(-2, 0.5f, "R - - R - - 5 -")
            .Chords(Harp, -9, 0.4f, 0.25f, "1 2 3 4 3 2 3 4", 69)
            .Melody(Strings, -1, 0.2f, 0.5f, homeTune).Melody(Flute, -7, 0, 0.5f, homeTune)
            .Beat(Drums.Hand, -7, 0.3f, 0.5f, ". . x . . x . x");
        score.From(24, 8, "F | G | Am | Am | F | G | E7 | E7").Chords(Marimba, -7, -0.3f, 0.5f, engine, 57)
            .Bass(-2, 0.5f, "R R - R R - R 5")
            .Melody(Strings, -1, 0.1f, 0.5f, """
            C5 -  -  A4  -  -  C5 -  | D5 -  -  B4  -  -  D5 -  | E5 -  -  C5  -  -  E5 -  | A5 -  -  -   E5 -  -  -
            F5 -  -  C5  -  -  F5 -  | G5 -  -  D5  -  -  G5 -  | G#5 - -  E5  -  -  B4 -  | E5 -  -  -   -  -  .  .
            """).Carpet(Strings, -12).Beat(Drums.Hand, -6, 0.3f, 0.5f, "x . x x . x x x");
        return score.Tape.Room(0.12f, 1.2f);
    }

    /// <summary>The catch is landed: a flourish, then a relaxed tune that comes to rest.</summary>
    static Tape Result()
    {
        var score = new Score(116, 4, 12, ring: 4, swing: 0.05f);
        const string flourish = "G4 C5 E5 G5 - E5 G5 - | A5 - - G5 - - - - | A5 - G5 - F5 - A5 - | G5 - - - - - - -";
        score.From(0, 4, "C | F | F | C").Melody(Marimba, 0, 0.1f, 0.5f, flourish).Melody(Strings, -6, 0.3f, 0.5f, flourish)
            .Melody(Celesta, -10, -0.3f, 0.5f, flourish).Chords(Guitar, -7, -0.3f, 1, "01234 234 234 234").Bass(-4, 0.5f, "R - - R - - 5 -")
            .Beat(Drums.Tom, -7, 0, 0.5f, "x . . x . . x .");
        score.From(4, 8, "C | Am7 | F | G | C | Am7 | F | C").Melody(Marimba, -1, 0.1f, 0.5f, """
            E5 -  -  D5  C5 -  -  -  | C5 -  D5 -   E5 -  -  -  | F5 -  -  E5  D5 -  C5 -  | D5 -  -  -   G4 -  -  -
            E5 -  -  D5  C5 -  -  -  | C5 -  D5 -   E5 -  G5 -  | A5 -  G5 -   F5 -  D5 -  | C5 -  -  -   -  -  -  -
            """)
            .Chords(Guitar, -8, -0.35f, 0.5f, "0 . 234 . 0 234 . 234").Bass(-5, 0.5f, "R - - 5 R - - -").Carpet(Pad, -9);
        score.From(0, 11).Beat(Drums.Shaker, -13, 0.4f, 0.5f, "o o x o").Beat(Drums.Brush, -10, -0.2f, 0.5f, ". . x . . . x .");
        return score.Tape.Room(0.14f, 1.4f);
    }
}
