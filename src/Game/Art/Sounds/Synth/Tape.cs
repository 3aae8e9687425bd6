using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>
/// A stereo recording that sounds are laid on. What runs over the end of a loop goes on at its beginning, so no seam is heard.
/// </summary>
sealed class Tape(float seconds, bool isLoop = false) : IDisposable
{
    public const int Rate = 44100;

    readonly Track left = new(Frames(seconds)), right = new(Frames(seconds));

    public Span<float> Left => left.Samples;
    public Span<float> Right => right.Samples;

    public static int Frames(float seconds) => (int)MathF.Ceiling(seconds * Rate);

    /// <summary>Lays a mono sound on the tape; <c>side</c> runs from -1 (left) to 1 (right).</summary>
    public Tape Add(float at, float level, float[] sound, float side = 0)
    {
        var (toRight, toLeft) = MathF.SinCos((side + 1) * MathF.PI / 4);
        var start = (int)(at * Rate);
        for (var done = 0; done < sound.Length;)
        {
            var place = isLoop ? (start + done) % Left.Length : start + done;
            var count = Math.Min(sound.Length - done, Left.Length - place);
            if (count <= 0)
                break;
            Lay(sound.AsSpan(done, count), Left[place..], level * toLeft);
            Lay(sound.AsSpan(done, count), Right[place..], level * toRight);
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
        using var clear = new Track(left.Length);
        foreach (var track in (ReadOnlySpan<Track>)[left, right])
        {
            track.Samples.CopyTo(clear.Samples);
            var filter = new Filter(hz, 0.6f);
            if (isLoop)
                filter.KeepHigh([.. clear.Samples[^Math.Min(Rate, clear.Length)..]]);
            filter.KeepHigh(clear.Samples);
            Lay(clear.Samples, track.Samples, Level.Factor(decibels) - 1);
        }
        return this;
    }

    /// <summary>
    /// The finished samples: at the given loudness, and cut where a sound that ends can't be heard any more.
    /// The tape is empty afterwards.
    /// </summary>
    public PackedSamples Finish(float loudness, bool isMusic)
    {
        using var both = Interleave();
        var samples = isLoop ? both.Samples : Audible(both.Samples);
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
        return new(samples, channels: 2);
    }

    Track Interleave()
    {
        var both = new Track(2 * left.Length);
        Weave(Left, both.Samples);
        Weave(Right, both.Samples[1..]);
        Dispose();
        return both;

        static void Weave(ReadOnlySpan<float> track, Span<float> both)
        {
            for (var i = 0; i < track.Length; i++)
                both[2 * i] = track[i];
        }
    }

    public void Dispose()
    {
        left.Dispose();
        right.Dispose();
    }

    static Span<float> Audible(Span<float> samples)
    {
        var peak = 0f;
        foreach (var sample in samples)
            peak = MathF.Max(peak, MathF.Abs(sample));
        var end = samples.Length;
        while (end > 2 && MathF.Max(MathF.Abs(samples[end - 1]), MathF.Abs(samples[end - 2])) < 0.003f * peak)
            end -= 2;
        return samples[..end];
    }

    static void FadeEnds(Span<float> samples)
    {
        const int rise = 2 * 22;
        var fall = Math.Min(2 * Frames(0.25f), samples.Length / 4);
        for (var i = 0; i < rise && i < samples.Length; i++)
            samples[i] *= i / 2 / (rise / 2f);
        for (var i = 0; i < fall; i++)
            samples[^(i + 1)] *= i / 2 / (fall / 2f);
    }
}
