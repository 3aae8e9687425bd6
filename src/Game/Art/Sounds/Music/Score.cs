namespace Ostrelle.Game.Art;

/// <summary>
/// A piece of music written as text. Each mark is one step: a note, <c>-</c> to hold the note before, <c>.</c> for a rest;
/// <c>|</c> stands between bars for the reader. What is shorter than its section is repeated.
/// </summary>
sealed class Score(float beatsPerMinute, int beatsPerBar, float bars, float ring = 0, float swing = 0)
{
    /// <summary>Every note of every instrument comes at this loudness, so that levels in a piece mean the same for all.</summary>
    public const float NoteLoudness = -20;

    const char Hold = '-', Rest = '.';

    readonly float beat = 60 / beatsPerMinute;
    readonly Dictionary<(Instrument, int, float), float[]> played = [];
    Chance chance = new(7);

    /// <summary>A piece that ends has some seconds in which its last notes ring; without them it is a loop.</summary>
    public Tape Tape { get; } = new(60 / beatsPerMinute * beatsPerBar * bars + ring, isLoop: ring == 0);

    public Section From(float bar, float bars, string chords = "") => new(this, bar * beatsPerBar, bars * beatsPerBar, chords);

    void Play(Instrument instrument, int pitch, float at, float beats, float level, float side)
    {
        var seconds = beats * beat * 0.95f;
        if (!played.TryGetValue((instrument, pitch, seconds), out var sound))
        {
            sound = instrument(Pitch.Hz(pitch), seconds);
            Level.BringPeak(sound, 1, NoteLoudness);
            played[(instrument, pitch, seconds)] = sound;
        }
        Strike(sound, at, level, side);
    }

    /// <summary>People are never quite on time and never equally loud.</summary>
    void Strike(float[] sound, float at, float level, float side)
    {
        var late = at % 1 is > 0.4f and < 0.9f ? swing : 0;
        var time = (at + late) * beat + chance.Between(0, 0.009f);
        Tape.Add(time, Level.Factor(level + chance.Between(-1.2f, 0.6f)), sound, side);
    }

    /// <summary>Some bars of the piece, with their chords.</summary>
    public sealed class Section(Score score, float start, float length, string chords)
    {
        readonly (string Name, float Start, float Beats)[] chords = ReadChords(chords, start, length);

        /// <summary>Notes by name; several at once are joined by +.</summary>
        public Section Melody(Instrument instrument, float level, float side, float step, string notes)
        {
            foreach (var (mark, at, beats) in Marks(notes, step))
            {
                foreach (var note in mark.Split('+'))
                    score.Play(instrument, Pitch.Note(note), at, beats, level, side);
            }
            return this;
        }

        /// <summary>The chord's voices by number: 0 is the bass, 1 to 4 go up. Several at once are played like a strum.</summary>
        public Section Chords(Instrument instrument, float level, float side, float step, string pattern, int middle = 55)
        {
            foreach (var (mark, at, beats) in Marks(pattern, step))
            {
                var voices = Pitch.Chord(ChordAt(at), middle - 15, middle);
                for (var i = 0; i < mark.Length; i++)
                    score.Play(instrument, voices[mark[i] - '0'], at + 0.02f * i, beats, level - 1.5f * (mark.Length - 1), side);
            }
            return this;
        }

        /// <summary>All voices of each chord, held until the next one.</summary>
        public Section Carpet(Instrument instrument, float level, int middle = 57)
        {
            foreach (var (name, at, beats) in chords)
            {
                var voices = Pitch.Chord(name, middle - 12, middle);
                for (var i = 1; i < voices.Length; i++)
                    score.Play(instrument, voices[i], at, beats, level - 6, 0.5f * (i - 2.5f));
            }
            return this;
        }

        /// <summary>R is the chord's bass note, 5 the fifth above it and 8 the octave.</summary>
        public Section Bass(float level, float step, string pattern)
        {
            foreach (var (mark, at, beats) in Marks(pattern, step))
            {
                var root = Pitch.Chord(ChordAt(at), 31, 55)[0];
                score.Play(Instruments.Bass, root + mark[0] switch { '5' => 7, '8' => 12, _ => 0 }, at, beats, level, 0);
            }
            return this;
        }

        /// <summary>x is a beat and o a soft one.</summary>
        public Section Beat(float[] drum, float level, float side, float step, string pattern)
        {
            foreach (var (mark, at, _) in Marks(pattern, step))
                score.Strike(drum, at, mark == "x" ? level : level - 7, side);
            return this;
        }

        string ChordAt(float beat) => Array.FindLast(chords, chord => chord.Start <= beat + 0.01f).Name;

        IEnumerable<(string Mark, float At, float Beats)> Marks(string text, float step)
        {
            var marks = text.Split([' ', '\n', '\r', '|'], StringSplitOptions.RemoveEmptyEntries);
            var count = (int)MathF.Round(length / step);
            if (count % marks.Length != 0)
                throw new FormatException($"{marks.Length} marks don't fill {count} steps: {text}");
            for (var i = 0; i < count; i++)
            {
                var mark = marks[i % marks.Length];
                if (mark[0] is Hold or Rest)
                    continue;
                var held = 1;
                while (i + held < count && marks[(i + held) % marks.Length][0] == Hold)
                    held++;
                yield return (mark, start + i * step, held * step);
            }
        }

        static (string, float, float)[] ReadChords(string text, float start, float length)
        {
            var names = text.Split([' ', '\n', '\r', '|'], StringSplitOptions.RemoveEmptyEntries);
            var beats = length / Math.Max(names.Length, 1);
            return [.. names.Select((name, i) => (name, start + i * beats, beats))];
        }
    }
}
