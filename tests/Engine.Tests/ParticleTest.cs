/*
 * Runs particle systems and a bending spine and checks their counts and lengths. Make hangs a
 * system on a new object, and GameLoop.Step moves it on by ticks of 1/40 second. The game loop is
 * shared static state, so it is reset before and after each test.
 */
using System.Numerics;
using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

public sealed class ParticleTest : IDisposable
{
    static readonly ParticleStyle Style = new() { Sprite = "none", Burst = 5, Duration = 0.5f, StartDelay = 0.25f, Life = (1, 1) };

    public ParticleTest() => GameLoop.Reset();

    public void Dispose() => GameLoop.Reset();

    static ParticleSystem Make(ParticleStyle style)
    {
        var system = new SceneObject("shower").Add<ParticleSystem>();
        system.Style = style;
        return system;
    }

    [Fact]
    public void A_burst_comes_after_its_delay_once_and_dies()
    {
        var system = Make(Style);
        // The delay of 0.25 s is 10 ticks: nothing after 9, the burst of 5 after 13. After 73
        // ticks, 1.8 s, the particles' one second is over too.
        GameLoop.Step(9);
        Assert.Equal(0, system.Count);
        GameLoop.Step(4);
        Assert.Equal(5, system.Count);
        GameLoop.Step(60);
        Assert.Equal((0, false), (system.Count, system.IsPlaying));
    }

    [Fact]
    public void A_loop_goes_on_until_it_is_stopped_and_what_flies_flies_on()
    {
        var system = Make(Style with { Loops = true, Rate = 20, StartDelay = 0, Burst = 0 });
        GameLoop.Step(100);
        // At 20 a second and one second of life, about 20 are in flight. Half a second after the
        // stop about 10 are left.
        Assert.InRange(system.Count, 18, 21);
        system.Stop();
        GameLoop.Step(20);
        Assert.InRange(system.Count, 8, 12);
        system.Clear();
        Assert.Equal(0, system.Count);
    }

    [Fact]
    public void Shown_again_it_begins_again()
    {
        var system = Make(Style);
        GameLoop.Step(80);
        system.Object.SetActive(false);
        system.Object.SetActive(true);
        // Hiding and showing starts the delay anew, so 13 ticks again bring the burst.
        GameLoop.Step(13);
        Assert.Equal(5, system.Count);
    }

    [Theory, InlineData(0f), InlineData(0.5f), InlineData(0.92f)]
    public void A_bent_rod_keeps_its_length(float load)
    {
        var spine = new Spine { End = 2 };
        spine.Bend(-Vector3.UnitY, load);
        // The length is summed over the straight pieces between neighbouring points.
        var length = spine.Points.Zip(spine.Points.Skip(1), Vector3.Distance).Sum();
        Assert.Equal(2, length, 0.001f);
        // Without load the rod stays level, hence 0 is allowed.
        Assert.True(spine.At(2).Y <= 0);
    }
}
