namespace Ostrelle.Game.Art;

/// <summary>Reads the names of notes and chords. Pitches count half tones; 69 is the A of 440 Hz.</summary>
static class Pitch
{
    /// <summary>The upper voices of each kind of chord, above its root. Where the root would rub, it is left to the bass.</summary>
    static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["9"] = [2, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["m9"] = [2, 3, 7, 10],
        ["maj7"] = [2, 4, 7, 11],
        ["add9"] = [0, 2, 4, 7],
        ["sus"] = [0, 5, 7, 10],
        ["dim"] = [0, 3, 6, 9],
    };

    public static float Hz(int pitch) => 440 * MathF.Pow(2, (pitch - 69) / 12f);

    /// <summary>"F#4" is a pitch.</summary>
    public static int Note(ReadOnlySpan<char> text)
    {
        var name = Name(ref text);
        return name + 12 * (int.Parse(text) + 1);
    }

    /// <summary>"Am7" or "D/F#": the bass from <c>lowest</c> up, then the other voices within the octave above <c>middle</c>.</summary>
    public static int[] Chord(ReadOnlySpan<char> text, int lowest, int middle)
    {
        var slash = text.IndexOf('/');
        var kind = slash < 0 ? text : text[..slash];
        var root = Name(ref kind);
        var low = text[(slash + 1)..];
        var bass = slash < 0 ? root : Name(ref low);
        var voices = Kinds[kind.ToString()].Select(step => Above(middle, root + step)).Order().ToList();
        if (voices.Count < 4)
            voices.Add(voices[0] + 12);
        return [Above(lowest, bass), .. voices];
    }

    static int Above(int lowest, int name) => lowest + (name - lowest % 12 + 24) % 12;

    static int Name(ref ReadOnlySpan<char> text)
    {
        var name = "C D EF G A B".IndexOf(text[0]);
        text = text[1..];
        if (text.Length > 0 && text[0] is '#' or 'b')
        {
            name += text[0] == '#' ? 1 : -1;
            text = text[1..];
        }
        return name;
    }
}
