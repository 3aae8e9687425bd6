/*
 * Plays a monitor against the game's fixed ticks and checks the places Moment shows between them.
 * NextPicture asks Pace how many ticks are due, runs them, moves the thing once in each, then
 * begins a picture and reads the thing's place in it. The tests compare those pictures with the
 * thing's real position, which changes only in ticks.
 */
using System.Numerics;
using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>Pictures between two ticks, on a monitor that exists only here.</summary>
public sealed class MotionTest : EngineTest, IDisposable
{
    const float Step = 4;

    readonly SceneObject thing = new("thing");
    readonly Pace pace = new();
    /// <summary>
    /// The fixed seed makes the jitter the same in each run.
    /// </summary>
    readonly Random luck = new(7);
    int beat;

    public MotionTest() => pace.Restart(0);

    /// <summary>
    /// Naming IDisposable again on this class makes the interface call land here, so the inherited
    /// Dispose has to be called by hand.
    /// </summary>
    void IDisposable.Dispose()
    {
        Moment.ShowNewest();
        Dispose();
    }

    /// <summary>The clock is read up to 3 ms after the monitor's beat.</summary>
    Vector3 NextPicture(int rate, Action<SceneObject> move)
    {
        // At 144 pictures a second the count is often 0, as there are only 40 ticks; the picture
        // is drawn all the same.
        for (var ticks = pace.TicksByMonitor(++beat / (double)rate + luck.NextDouble() * 0.003); ticks > 0; ticks--)
        {
            GameLoop.Step();
            move(thing);
        }
        Moment.Begin();
        return Moment.PlaceOf(thing).Translation;
    }

    [Theory]
    [InlineData(60)]
    [InlineData(75)]
    [InlineData(144)]
    public void What_moves_evenly_is_seen_to_move_evenly(int rate)
    {
        var start = GameTime.Frame;
        var places = Enumerable.Range(0, rate * 4).Select(_ => NextPicture(rate, static thing => thing.LocalPosition += new Vector3(Step, 0, 0)).X).ToArray();
        Assert.InRange(GameTime.Frame - start, 160, 162);
        // At 144 Hz this is 4 * 40 / 144, about 1.11 a picture. The first second is skipped before
        // the ways are compared.
        var even = Step * GameTime.TicksPerSecond / rate;
        Assert.All(places.Zip(places.Skip(1), (a, b) => b - a).Skip(rate), way => Assert.InRange(way, even * 0.85f, even * 1.15f));
    }

    [Fact]
    public void What_is_put_elsewhere_does_not_fly_there()
    {
        // The place jumps between 0 and 50 in each tick; a picture that blended the two would show
        // something between.
        var seen = Enumerable.Range(0, 60).Select(_ => NextPicture(144, static thing => thing.LocalPosition = new(50 - thing.LocalPosition.X, 0.1f, 0)).X);
        Assert.All(seen, x => Assert.True(x is 0 or 50));
    }

    [Fact]
    public void Only_pictures_lie_between_ticks()
    {
        for (var i = 0; i < 30; i++)
            NextPicture(144, static thing => thing.LocalPosition += Vector3.One);
        // Whole steps of 1 keep the real position whole, however many pictures were drawn.
        Assert.Equal(MathF.Round(thing.Position.X), thing.Position.X);
        Assert.NotEqual(thing.Position, NextPicture(144, static _ => { }));
        var unseen = new SceneObject("unseen") { LocalPosition = Vector3.One };
        Assert.Equal(unseen.World, Moment.PlaceOf(unseen));
        Moment.ShowNewest();
        Assert.Equal(thing.World, Moment.PlaceOf(thing));
    }
}
