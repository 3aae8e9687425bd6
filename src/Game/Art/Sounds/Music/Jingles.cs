/*
 * Builds the short musical phrases, most of them as a Score that lasts a bar or a few. A method
 * makes the score, opens one section with From and chains its parts, which go onto the score's
 * Tape at once; then it takes that tape, adds loose effects where wanted and applies Room. Bright
 * and Drummed serve several recipes, and a few recipes skip the score and fill a Tape directly.
 * The order of the parts matters slightly, because they draw their small shifts in time and level
 * from one Chance.
 */
using static Ostrelle.Game.Art.Instruments;

namespace Ostrelle.Game.Art;

/// <summary>A few notes that say what has just happened. Good news is in G, like the lobby's music, so that they fit over it.</summary>
static class Jingles
{
    /// <summary>
    /// For Bright the second number is the length in bars, and the marks must divide its half-beat
    /// steps or Score throws: 1 bar takes 8 marks, 1.25 takes 10 and 1.5 takes 12. Trailing dashes
    /// hold the last note while filling the phrase.
    /// </summary>
    public static readonly SoundRecipe[] All =
    [
        new("QuestMissionStart", -18, () => Bright(132, 1, "D4 G4 B4 D5 - - - -", "G")),
        new("NewQuest", -18, () => Bright(126, 1, "B4 - D5 - G5 - - -", "G")),
        new("QuestClear", -16, () => Bright(144, 1.25f, "G4 G4 G4 D5 - B4 D5 G5 - -", "C G")),
        new("Reward", -17, () => Bright(132, 1.5f, "D5 B4 D5 G5 - B5 - - - - - -", "G")),
        new("RankUp", -16, () => Bright(168, 1.5f, "G4 B4 D5 G5 C5 E5 G5 C6 B5 - - -", "G C G")),
        new("NewFish", -16, () => Bright(150, 1.5f, "B4 D5 G5 B5 - A5 B5 - - - - -", "G")),
        new("Failed", -17, LossPhrase),
        new("FishOn", -18, FishOn),
        new("BonusZone", -20, () => Bright(150, 1, "G5 D5 G5 B5 - - - -", "G")),
        new("ResultOpen", -20, () => Bright(116, 1, "D5+G5 - - - - - - -", "G")),
        new("ResultBadge", -21, () => Bright(160, 1, "G5 D6 - - - - - -", "G")),
        new("ResultRecord", -18, () => Bright(150, 1, "D5 G5 B5 D6 - - - -", "G")),
        new("ResultEnd", -21, () => Bright(120, 1, "B4 G4 - - - - - -", "G")),
        new("RoadDone", -16, RoadDone),
        new("EFF_VS", -17, Versus),
        new("EFF_SUCC", -19, () => new Tape(1.8f).Glitter(0, 1, 0.25f, 79, 83, 86, 91, 98).Room(0.12f, 0.9f)),
        new("EFF_ROUND", -17, () => Drummed(new Score(126, 4, 1, ring: 1.2f), "x . x x - - - -", "G4+D5 . G4+D5 D5+G5 - - - -")),
        new("EFF_LIGHTON", -21, () => new Tape(1).Notes(Celesta, 0, 1, 0.05f, 79, 86).Room(0.08f, 0.6f)),
        new("EFF_ROUNDON", -19, () => new Tape(1.2f).Add(0, 0.7f, Drums.Hand).Notes(Marimba, 0, 0.7f, 0.06f, 67, 74, 79).Room(0.08f, 0.6f)),
        new("EFF_WIN", -17, WinFanfare),
        new("EFF_LOSE", -17, LossPhrase),
        new("TitleSplash", -19, TitleSplash),
    ];

    /// <summary>Marimba and bells over a strummed guitar.</summary>
    static Tape Bright(float beatsPerMinute, float bars, string notes, string chords)
    {
        // A ring above zero also tells Score that the piece ends; with zero its tape would be a
        // loop.
        var score = new Score(beatsPerMinute, 4, bars, ring: 1.2f);
        // One strum per chord: five beats with "C G" give 2.5 beats each. The chords must be
        // parted by single spaces, since this Split counts empty names too. Five voices at once
        // also lower each one by a further 6.
        score.From(0, bars, chords)
            .Melody(Marimba, 0, 0, 0.5f, notes).Melody(Celesta, -9, 0.3f, 0.5f, notes)
            .Chords(Guitar, -6, -0.3f, 4 * bars / chords.Split(' ').Length, "01234");
        return score.Tape.Room(0.12f, 1);
    }

    static Tape WinFanfare()
    {
        var score = new Score(150, 4, 1.5f, ring: 1.2f);
        const string tune = "D5 D5 D5 G5 - D5 G5 - B5 - - -";
        // Six beats hold three chords of two beats. The last chord, the held B5, a tom beat and
        // the only brush stroke meet on beat 4, at about 1.6 s.
        score.From(0, 1.5f, "G C G")
            .Melody(Marimba, 0, 0, 0.5f, tune).Melody(Strings, -5, 0.3f, 0.5f, tune).Melody(Celesta, -8, -0.3f, 0.5f, tune)
            .Chords(Guitar, -5, -0.3f, 2, "01234").Bass(-4, 2, "R").Beat(Drums.Tom, -3, 0, 0.5f, "x o o x . o x . x . . .")
            .Beat(Drums.Brush, -14, 0.3f, 2, ". . x");
        return score.Tape.Room(0.14f, 1.2f);
    }

    /// <summary>The longest of all, since it is heard once.</summary>
    static Tape RoadDone()
    {
        var score = new Score(138, 4, 5, ring: 2);
        // Five bars of eight marks fill the 40 half-beat steps exactly. Line breaks and bar lines
        // are dropped when the text is split.
        const string tune = """
            D5 D5 G5 - B5 - A5 G5 | E5 G5 C6 - B5 - G5 - | D5 G5 A5 - B5 - A5 - |
            G5 B5 D6 - C6 B5 A5 B5 | G5+D6 - - - - - - -
            """;
        score.From(0, 5, "G C D G G")
            .Melody(Marimba, 0, 0, 0.5f, tune).Melody(Strings, -4, 0.3f, 0.5f, tune).Melody(Celesta, -8, -0.3f, 0.5f, tune)
            .Chords(Guitar, -5, -0.3f, 2, "01234").Bass(-4, 2, "R").Beat(Drums.Tom, -5, 0, 0.5f, "x . o o x . o o").Beat(Drums.Brush, -14, 0.3f, 1, ". x");
        // Twenty beats at 138 a minute last about 8.7 s, so the bells start as the written music
        // ends and sound in the 2 s of ring. The time is in seconds, and must be moved by hand if
        // tempo or bars change.
        return score.Tape.Glitter(8.7f, 0.5f, 0.2f, 79, 83, 86, 91).Room(0.15f, 1.4f);
    }

    /// <summary>Not a scolding: a shrug, and the line hangs loose.</summary>
    static Tape LossPhrase()
    {
        // Two beats of each minor chord lie under a line that falls one note per beat, D5 to E4.
        // Failed and EFF_LOSE share this phrase.
        var score = new Score(120, 4, 1, ring: 1.4f);
        score.From(0, 1, "Em7 Am7")
            .Melody(Marimba, 0, 0, 0.5f, "D5 - B4 - G4 - E4 -").Melody(Flute, -8, 0.3f, 0.5f, "D5 - B4 - G4 - E4 -")
            .Chords(Guitar, -6, -0.3f, 2, "01234");
        return score.Tape.Room(0.15f, 1.3f);
    }

    /// <summary>In the time and key of the fight's music, which begins with it.</summary>
    static Tape FishOn()
    {
        var score = new Score(Songs.BattleTempo, 4, 1, ring: 1.2f);
        // The section has no chords, so only Melody and Beat fit here; Chords or Bass would find
        // no chord name to read.
        score.From(0, 1).Melody(Strings, -2, 0.2f, 0.5f, "E4+B4 . E4+B4 B4+E5 - E5+B5 - -")
            .Melody(Marimba, 0, -0.2f, 0.5f, "E4 G4 B4 E5 - E5 - -")
            .Beat(Drums.Tom, 0, 0, 0.5f, "x . x x . x . .");
        return score.Tape.Splash(0, 0.25f, 0.5f, 92).Room(0.12f, 0.9f);
    }

    static Tape Versus()
    {
        var score = new Score(120, 4, 1, ring: 1.2f);
        // The sweep's first envelope time, 0.9 s, leads up to the accent on beat 2, which falls at
        // 1 s at this tempo.
        return Drummed(score, "x . . x x - - -", "E4+B4 . . E4+B4 B4+E5 - - -")
            .Add(0, 0.15f, Tone.Rush(300, 2500, new(0.9f, 0.2f), 1.2f, 93));
    }

    /// <summary>
    /// The score must have at least one bar, as the section covers just the first. Tom and hand
    /// play the same pattern, in which a dash is as silent as a dot; only in the notes does it
    /// hold.
    /// </summary>
    static Tape Drummed(Score score, string beats, string notes)
    {
        score.From(0, 1).Melody(Strings, -3, 0.2f, 0.5f, notes).Melody(Marimba, -2, -0.2f, 0.5f, notes)
            .Beat(Drums.Tom, -6, 0, 0.5f, beats).Beat(Drums.Hand, -1, 0, 0.5f, beats);
        return score.Tape.Room(0.14f, 1.1f);
    }

    /// <summary>A float comes up: the water swells, lets go of it and runs off.</summary>
    static Tape TitleSplash()
    {
        // The order tells the story: swell at 0, bubbles from 0.1 s, one large bubble at 0.16, the
        // splash at 0.24 and the harp from 0.3.
        var tape = new Tape(2.8f).Add(0, 0.7f, Tone.Rush(260, 900, new(0.22f, 0.4f), 0.9f, 90)).Add(0.16f, 0.6f, Tone.Bubble(340, 0.2f))
            .Bubbles(0.1f, 0.5f, 18, 0.6f, 380, 1400, 92);
        // Size 0.2 keeps the splash small, with 100 drops and 26 bubbles; FishOn's 0.5 gives 160
        // and 41.
        return tape.Splash(0.24f, 0.3f, 0.2f, 91).Notes(Harp, 0.3f, 0.5f, 0.09f, 62, 69, 74, 78).Room(0.2f, 1.4f);
    }
}
