/*
 * Checks playback timing, end callbacks, mixing and memory use of one AudioSource. Run counts a
 * tick, calls an optional action and steps Sound by 1/40 second; end callbacks write that count
 * into ends. Tests that listen set HasListener and pull samples with Sound.Mix. Dispose takes the
 * listener away and resets the game loop, as both outlive the test instance.
 */
using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

public sealed class SoundTests : IDisposable
{
    const float Tick = 1 / 40f;

    readonly AudioSource source = new SceneObject("speaker").Add<AudioSource>();
    readonly List<int> ends = [];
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
        source.PlayOnce(Steady("half", 0.5f), delay: 0.25f, ended: () => ends.Add(tick));
        Run(100);
        // 29 belongs to the half-second clip with its delay of 0.25 s, 40 to the full second at 40
        // ticks a second.
        Assert.Equal([29, 40], ends);
        Assert.False(source.IsPlaying);

        source.Pitch = 2;
        source.Play(() => ends.Add(tick));
        // At pitch 2 the clip lasts 20 ticks, so tick 19 is the last in which it still plays.
        Run(19);
        Assert.True(source.IsPlaying);
        Run(1);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Stopped_hidden_and_restarted_sounds_do_not_call_their_end()
    {
        source.Clip = Steady("clip", 0.5f);
        source.Play(() => ends.Add(1));
        source.Stop();
        source.Play(() => ends.Add(2));
        // Hiding ends the second play for good; showing the object again doesn't bring its
        // callback back.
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
        // The clip has gone round 25 times, and Time gives the sum, not the place within the clip.
        Assert.Equal(2.5f, source.Time, 0.001f);
        source.Stop();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void The_mix_follows_volume_pitch_and_side()
    {
        Sound.HasListener = true;
        // Samples lie left, right, left, right: 4410 frames with 0.5 on the left and nothing on
        // the right.
        var leftOnly = new AudioClip("left", [.. Enumerable.Range(0, 4410).SelectMany(_ => new[] { 0.5f, 0 })], channels: 2);
        source.Volume = 0.5f;
        source.Pitch = 2;
        source.PlayOnce(leftOnly);
        var frames = new float[2 * 4410];
        Sound.Mix(frames);
        Assert.All(Enumerable.Range(0, 2205), i => Assert.Equal(0.25f, frames[2 * i], 0.001f));
        Assert.All(Enumerable.Range(0, 2205), i => Assert.Equal(0, frames[2 * i + 1]));
        // Index 4410 is frame 2205, where the clip, read at double speed, has ended.
        Assert.All(frames[4410..], sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void Many_loud_sounds_stay_in_range_and_a_stop_fades_out()
    {
        Sound.HasListener = true;
        var loud = Steady("loud", 1);
        for (var i = 0; i < 20; i++)
            source.PlayOnce(loud);
        var frames = new float[2 * 441];
        Sound.Mix(frames);
        // The lower bound matters too: a limiter that made the 20 sounds quiet would fail.
        Assert.InRange(frames.Max(), 0.9f, 1);

        source.Stop();
        Sound.Mix(frames);
        // Looks at the last sample only, since the fade begins at the old level.
        Assert.True(frames[^1] < 0.1f);
        Sound.Mix(frames);
        Assert.All(frames, sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void A_steady_tick_makes_no_garbage()
    {
        source.Clip = Steady("loop", 0.1f);
        source.Loop = true;
        source.Play();
        var shot = Steady("click", 0.05f);
        Run(10, () => source.PlayOnce(shot));
        // Counts this thread alone, so work on other threads doesn't disturb the result.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 1000; i++)
        {
            source.PlayOnce(shot);
            Sound.Step(Tick);
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>
    /// A constant 0.5 in one channel at 44100 samples a second makes levels easy to work out.
    /// </summary>
    static AudioClip Steady(string name, float seconds) => new(name, [.. Enumerable.Repeat(0.5f, (int)(seconds * 44100))]);

    void Run(int ticks, Action? each = null)
    {
        for (var i = 0; i < ticks; i++)
        {
            // Counted before the step, so an end in the first step is noted as tick 1.
            tick++;
            each?.Invoke();
            Sound.Step(Tick);
        }
    }
}
