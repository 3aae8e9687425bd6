/*
 * Tests AudioSource, the Sound mixer, loudness measuring and sample packing. Run moves playback on
 * in ticks of 1/40 second, while Sound.Mix takes the part of the audio device and fills a buffer
 * of left and right samples in turn. HasListener tells Sound whether such a device is there;
 * without it, clips end by ticks alone. Both it and the game loop are static, so Dispose resets
 * them after each test.
 */
using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

public sealed class SoundTest : IDisposable
{
    const float Tick = 1 / 40f;

    readonly AudioSource source = new SceneObject("speaker").Add<AudioSource>();
    readonly List<int> ends = [];
    /// <summary>
    /// Counts the ticks of Run, so that an end callback can note when it came.
    /// </summary>
    int tick;

    public void Dispose()
    {
        Sound.HasListener = false;
        GameLoop.Reset();
    }

    [Fact]
    public void Clips_end_on_their_length_without_a_device()
    {
        source.Clip = Steady("one second", 1);
        source.Play(() => ends.Add(tick));
        // The delay of 10 ticks and the 20 ticks of the clip bring this end in tick 29, before
        // that of the one-second clip in tick 40.
        source.PlayOnce(Steady("half", 0.5f), delay: 0.25f, ended: () => ends.Add(tick));
        Run(100);
        Assert.Equal([29, 40], ends);
        Assert.False(source.IsPlaying);

        // Double pitch halves the second to 20 ticks: still playing after 19, over after 20.
        source.Pitch = 2;
        source.Play(() => ends.Add(tick));
        Run(19);
        Assert.True(source.IsPlaying);
        Run(1);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Stopped_hidden_and_restarted_sounds_do_not_call_their_end()
    {
        source.Clip = Steady("clip", 0.5f);
        // Stop, hiding the object and a new Play each drop the waiting callback, so only the
        // fourth is called.
        source.Play(() => ends.Add(1));
        source.Stop();
        source.Play(() => ends.Add(2));
        source.Object.SetActive(false);
        source.Object.SetActive(true);
        source.Play(() => ends.Add(3));
        source.Play(() => ends.Add(4));
        Run(100);
        Assert.Equal([4], ends);
    }

    [Fact]
    public void A_loop_plays_until_it_is_stopped()
    {
        source.Clip = Steady("loop", 0.1f);
        source.Loop = true;
        source.Play();
        Run(100);
        Assert.True(source.IsPlaying);
        // Time runs on over the repeats: 100 ticks are 2.5 s, though the clip lasts 0.1 s.
        Assert.Equal(2.5f, source.Time, 0.001f);
        source.Stop();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void The_mix_follows_volume_pitch_and_side()
    {
        Sound.HasListener = true;
        var leftOnly = new AudioClip("left", [.. Enumerable.Range(0, 4410).SelectMany(_ => new[] { 0.5f, 0 })], channels: 2);
        source.Volume = 0.5f;
        source.Pitch = 2;
        source.PlayOnce(leftOnly);
        var frames = new float[2 * 4410];
        // The left level is 0.5 * 0.5 = 0.25. At double pitch the 4410 frames are used up after
        // 2205, so from sample 4410 on there is silence.
        Sound.Mix(frames);
        Assert.All(Enumerable.Range(0, 2205), i => Assert.Equal(0.25f, frames[2 * i], 0.001f));
        Assert.All(Enumerable.Range(0, 2205), i => Assert.Equal(0, frames[2 * i + 1]));
        Assert.All(frames[4410..], sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void Many_loud_sounds_stay_in_range_and_a_stop_fades_out()
    {
        Sound.HasListener = true;
        var loud = Steady("loud", 1);
        // Plainly added, 20 sounds of 0.5 would give 10; the mix has to stay within 1 and still be
        // loud.
        for (var i = 0; i < 20; i++)
            source.PlayOnce(loud);
        var frames = new float[2 * 441];
        Sound.Mix(frames);
        Assert.InRange(frames.Max(), 0.9f, 1);

        source.Stop();
        // The stop is heard as a fade over this buffer of 441 frames, 10 ms, and the next buffer
        // is silent.
        Sound.Mix(frames);
        Assert.True(frames[^1] < 0.1f);
        Sound.Mix(frames);
        Assert.All(frames, sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void A_device_that_stops_asking_holds_no_voices()
    {
        Sound.HasListener = true;
        Run(1);
        // The device asks for a single frame and then no more. Voices must still be given back by
        // the ticks, or the 30 effects would pile up.
        Sound.Mix(new float[2]);
        var most = 0;
        for (var second = 0; second < 30; second++)
        {
            source.PlayOnce(Steady("effect", 0.1f));
            Run(40);
            most = Math.Max(most, Sound.VoicesInUse);
        }
        Assert.InRange(most, 1, 4);
    }

    [Fact]
    public void Music_that_cannot_be_made_is_silence_and_a_line_in_the_log()
    {
        var lines = new List<string>();
        Log.Written += lines.Add;
        Sound.HasListener = true;
        (source.Clip, source.Loop) = (new("torn song", () => throw new InvalidOperationException("torn")), true);
        source.Play();
        // The samples may be made in the background, so the test waits for the log line, at most
        // 10 s.
        Assert.True(SpinWait.SpinUntil(() => lines.Count > 0, TimeSpan.FromSeconds(10)));
        Run(40);
        Log.Written -= lines.Add;
        // After 40 more ticks there is still one line, so the failure isn't reported again and
        // again.
        Assert.Contains("torn song", Assert.Single(lines));
        Assert.True(source.IsPlaying);
    }

    [Fact]
    public void Music_dies_away_after_its_source_and_goes_on_where_it_was()
    {
        Sound.HasListener = true;
        (source.Clip, source.Loop, source.FadeTime) = (Steady("music", 10), true, 0.5f);
        // Asking for the samples here has them ready before the first Mix.
        _ = source.Clip.Samples;
        source.Play();
        Run(80);
        Sound.Mix(new float[2 * 441]);
        Objects.DestroyNow(source.Object);
        var frames = new float[2 * 11025];
        Sound.Mix(frames);
        // The buffer holds 0.25 s, half of the fade, so 0.5 has sunk to 0.25. The second buffer
        // ends the fade.
        Assert.Equal(0.25f, frames[^1], 0.01f);
        Sound.Mix(frames);
        Assert.Equal(0, frames[^1], 0.01f);

        var next = new SceneObject("next scene").Add<AudioSource>();
        (next.Clip, next.Loop) = (source.Clip, true);
        // The clip, not the destroyed source, remembers the place: 80 ticks are 2 s.
        next.Play(from: next.Clip!.LeftAt);
        Assert.Equal(2, next.Time, 0.001f);
    }

    /// <summary>A full tone of 997 Hz in one channel is -3.01 by definition, in both 3 more.</summary>
    [Theory]
    [InlineData(997, 1, 1, -3.01f)]
    [InlineData(997, 1, 2, 0)]
    [InlineData(997, 0.1f, 1, -23.01f)]
    [InlineData(40, 1, 1, -9.27f)]
    [InlineData(997, 0, 1, Loudness.Silence)]
    public void Loudness_is_measured_as_in_broadcasting(float hz, float level, int channels, float units)
    {
        // i / channels is a whole-number division, so both channels of a frame get the same value.
        // A level of 0.1 is 20 dB less, from -3.01 to -23.01.
        float[] tone = [.. Enumerable.Range(0, 5 * 44100 * channels).Select(i => level * MathF.Sin(MathF.Tau * (i / channels) * (hz / 44100)))];
        Assert.Equal(units, Loudness.Of(tone, channels), 0.1f);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 255)]
    [InlineData(2, 256)]
    [InlineData(2, 1000)]
    public void Packed_samples_come_back_as_they_were(int channels, int length)
    {
        var luck = new Random(3);
        // silence, a wave, and the wildest there can be
        float[] samples = [.. Enumerable.Range(0, length * channels).Select(i => (i / 150 % 3) switch
        {
            0 => 0,
            1 => MathF.Sin(i * 0.05f),
            _ => luck.Next(2) * 2 - 1,
        })];
        var packed = new PackedSamples(samples, channels);
        // Packing keeps 16 bits, so the samples are compared after the same cut to short.
        short[] expected = [.. samples.Select(sample => (short)(sample * short.MaxValue))];
        Assert.Equal(expected, packed.ReadAll());

        // There is room for one frame more than a piece, as Read also gives the frame that
        // follows.
        var last = new short[(PackedSamples.PieceLength + 1) * channels];
        packed.Read((length - 1) / PackedSamples.PieceLength, last);
        // Frames in the last piece, from 1 to PieceLength; a plain remainder would give 0 for a
        // full piece. With length 1 it is 1.
        var end = (length - 1) % PackedSamples.PieceLength + 1;
        // What follows the last frame is the first one of the clip, so the end joins onto the
        // beginning.
        Assert.Equal(expected[..channels], last[(end * channels)..((end + 1) * channels)]);
    }

    [Fact]
    public void A_steady_tick_makes_no_garbage()
    {
        source.Clip = Steady("loop", 0.1f);
        source.Loop = true;
        source.Play();
        var shot = Steady("click", 0.05f);
        // The warm-up lets buffers grow and first-time work happen before the bytes are counted.
        Run(10, () => source.PlayOnce(shot));
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 1000; i++)
        {
            // Called directly, since a lambda that captures the shot would itself allocate while
            // counting.
            source.PlayOnce(shot);
            Sound.Step(Tick);
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    static AudioClip Steady(string name, float seconds) => new(name, [.. Enumerable.Repeat(0.5f, (int)(seconds * 44100))]);

    void Run(int ticks, Action? each = null)
    {
        for (var i = 0; i < ticks; i++)
        {
            tick++;
            // Runs after the count goes up and before the step, so sounds started here already
            // play in this tick.
            each?.Invoke();
            Sound.Step(Tick);
        }
    }
}
