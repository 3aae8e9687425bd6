namespace Ostrelle.Game.Art;

/// <summary>
/// A stereo recording that sounds are laid on. What runs over the end of a loop goes on at its beginning, so no seam is heard.
/// </summary>
sealed class Tape(float seconds, bool isLoop = false)
{
    public const int Rate = 44100;

    public float[] Left { get; } = new float[Frames(seconds)];
    public float[] Right { get; } = new float[Frames(seconds)];

    public static int Frames(float seconds) => (int)MathF.Ceiling(seconds * Rate);

    /// <summary>Lays a mono sound on the tape; <c>side</c> runs from -1 (left) to 1 (right).</summary>
    public Tape Add(float at, float level, float[] sound, float side = 0)
    {
        var (right, left) = MathF.SinCos((side + 1) * MathF.PI / 4);
        var start = (int)(at * Rate);
        for (var done = 0; done < sound.Length;)
        {
            var place = isLoop ? (start + done) % Left.Length : start + done;
            var count = Math.Min(sound.Length - done, Left.Length - place);
            if (count <= 0)
                break;
            Lay(sound.AsSpan(done, count), Left.AsSpan(place), level * left);
            Lay(sound.AsSpan(done, count), Right.AsSpan(place), level * right);
            done += count;
        }
        return this;
    }

    static void Lay(ReadOnlySpan<float> sound, Span<float> track, float level)
    {
        for (var i = 0; i < sound.Length; i++)
            track[i] += level * sound[i];
    }

    /// <summary>Puts everything so far into a room that rings for some seconds.</summary>
    public Tape Room(float level, float seconds, float brightness = 5000)
    {
        var room = new Room(seconds, brightness);
        if (isLoop)
        {
            // The room must already ring with the end of the loop when the loop begins.
            var end = Math.Max(0, Left.Length - Frames(seconds));
            room.Play([.. Left[end..]], [.. Right[end..]], 0);
        }
        room.Play(Left, Right, level);
        return this;
    }

    /// <summary>Opens the sound: what gives it air and edge comes up by so much, the warmth below stays.</summary>
    public Tape Open(float decibels, float hz = 1300)
    {
        foreach (var track in (ReadOnlySpan<float[]>)[Left, Right])
        {
            float[] clear = [.. track];
            var filter = new Filter(hz, 0.6f);
            if (isLoop)
                filter.KeepHigh([.. track[^Math.Min(Rate, track.Length)..]]);
            filter.KeepHigh(clear);
            Lay(clear, track, Level.Factor(decibels) - 1);
        }
        return this;
    }

    /// <summary>
    /// The finished samples, interleaved: at the given loudness, and cut where a sound that ends can't be heard any more.
    /// </summary>
    public float[] Finish(float loudness, bool isMusic)
    {
        var length = isLoop ? Left.Length : AudibleLength();
        var samples = new float[2 * length];
        for (var i = 0; i < length; i++)
            (samples[2 * i], samples[2 * i + 1]) = (Left[i], Right[i]);
        if (!isLoop)
            FadeEnds(samples);
        if (isMusic)
        {
            if (isLoop)
                Level.Even(samples);
            Level.Bring(samples, 2, loudness);
        }
        else
            Level.BringPeak(samples, 2, loudness);
        return samples;
    }

    int AudibleLength()
    {
        var peak = 0f;
        for (var i = 0; i < Left.Length; i++)
            peak = MathF.Max(peak, MathF.Max(MathF.Abs(Left[i]), MathF.Abs(Right[i])));
        var end = Left.Length;
        while (end > 1 && MathF.Max(MathF.Abs(Left[end - 1]), MathF.Abs(Right[end - 1])) < 0.003f * peak)
            end--;
        return end;
    }

    static void FadeEnds(float[] samples)
    {
        const int rise = 2 * 22;
        var fall = Math.Min(2 * Frames(0.25f), samples.Length / 4);
        for (var i = 0; i < rise && i < samples.Length; i++)
            samples[i] *= i / 2 / (rise / 2f);
        for (var i = 0; i < fall; i++)
            samples[^(i + 1)] *= i / 2 / (fall / 2f);
    }
}
