/*
 * Tests tweens started from code, the TweenScale component and timed calls of a ClipPlayer. Time
 * passes only through GameLoop.Step, at 40 ticks a second, so 0.1 s is 4 ticks. The tests change
 * or hide the object between steps and then check where it stands and which callbacks came.
 */
using System.Numerics;
using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

public class TweenTest : EngineTest
{
    [Fact]
    public void A_value_tween_reads_its_start_when_the_delay_ends()
    {
        var thing = new SceneObject("thing");
        var steps = 0;
        Tweens.Move(thing, new Vector2(100, 0), new(0.1f, 0.1f, Eases.Linear));
        Tweens.Value(thing, 0, 1, _ => steps++, new(0.1f, 0.2f));
        GameLoop.Step(3);
        // Tick 3 still lies in the delay of 4. Two ticks of moving later the thing is halfway from
        // 50 to 100, at 75; a start read at creation would give 50.
        thing.LocalPosition = new(50, 0, 7);
        Assert.Equal(0, steps);
        GameLoop.Step(3);
        Assert.InRange(thing.LocalPosition.X, 74, 76);
        GameLoop.Step(10);
        // The target has only two dimensions, so Z keeps its 7.
        Assert.Equal(new Vector3(100, 0, 7), thing.LocalPosition);
        Assert.False(Tweens.Has(thing));
    }

    [Fact]
    public void A_tween_that_fails_ends_alone()
    {
        var thing = new SceneObject("thing");
        Tweens.Value(thing, 0, 1, _ => throw new InvalidOperationException("torn"), new(1));
        Tweens.Move(thing, new Vector2(100, 0), new(0.1f));
        GameLoop.Step(10);
        Assert.Equal(100, thing.LocalPosition.X);
        // One line after 10 ticks shows that the failed tween was taken out and not called again,
        // while its neighbour reached the end.
        Assert.Contains("torn", Assert.Single(Problems));
    }

    [Fact]
    public void A_widget_tween_turns_back_from_where_it_stands_and_runs_while_time_stands_still()
    {
        // Game time stands still, yet the widget tween must run on.
        GameTime.Scale = 0;
        var thing = new SceneObject("thing");
        var tween = thing.Add<TweenScale>();
        (tween.From, tween.To, tween.Duration) = (Vector3.Zero, Vector3.One, 0.5f);
        var ends = 0;
        tween.Finished = () => ends++;
        GameLoop.Step(10);
        Assert.InRange(thing.LocalScale.X, 0.45f, 0.55f);
        tween.PlayBackward();
        // 10 of 20 ticks led to 0.5; 5 ticks back give 0.25. A jump to the end before turning
        // would give 0.75.
        GameLoop.Step(5);
        Assert.InRange(thing.LocalScale.X, 0.2f, 0.3f);
        GameLoop.Step(10);
        // Finished is called on arrival at either end, so the way back counts as one and the way
        // forward makes two.
        Assert.Equal((0f, 1), (thing.LocalScale.X, ends));
        tween.PlayForward();
        GameLoop.Step(30);
        Assert.Equal((1f, 2), (thing.LocalScale.X, ends));
    }

    [Fact]
    public void A_hidden_clip_never_ends_and_starts_clean_when_shown()
    {
        var calls = new List<string>();
        var thing = new SceneObject("thing");
        thing.Add<ClipPlayer>().With(new("jump", 0.2f, null, (0.1f, _ => calls.Add("splash")), (0.2f, _ => calls.Add("end"))));
        GameLoop.Step();
        thing.SetActive(false);
        GameLoop.Step(20);
        // 20 ticks would cover the whole clip of 8 ticks, so calls could only be missing because
        // the object is hidden.
        Assert.Empty(calls);
        thing.SetActive(true);
        thing.Get<ClipPlayer>()!.Play("jump");
        GameLoop.Step(20);
        // Each call comes once and in order, also the one at 0.2 s, exactly on the clip's end.
        Assert.Equal(["splash", "end"], calls);
    }
}
