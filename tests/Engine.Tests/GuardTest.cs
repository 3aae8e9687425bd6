/*
 * Checks that an exception thrown by game code is logged and stops neither the game loop nor the
 * objects beside it. Tear and its kin throw the same message, "torn", from the many places where
 * the engine calls back: updates, routines, tweens, sounds, scenes, painting. The tests set such a
 * fault up, step or draw, and then read Problems, which EngineTest fills from the log. Seen and
 * SeenThing count their draws to show that a healthy neighbour is still reached.
 */
using System.Collections;
using System.Numerics;
using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>Wherever the game's own code is called from, its fault costs the object that it belongs to and nothing else.</summary>
public class GuardTest : EngineTest
{
    /// <summary>
    /// Fails both when updated and when drawn. A test that only draws never steps the loop, so
    /// there the fault of Draw alone is logged.
    /// </summary>
    sealed class Torn : Widget
    {
        public override void Update() => Tear();
        public override void Draw(IPainter2D painter) => Tear();
    }

    sealed class Seen : Widget
    {
        public int Drawn;
        public override void Draw(IPainter2D painter) => Drawn++;
    }

    sealed class SeenThing : WorldThing
    {
        public int Drawn;
        internal override void Draw(in WorldRound round) => Drawn++;
        internal override void Touch(TouchedParts parts) { }
    }

    /// <summary>
    /// Each cause gets a fresh object to hang the fault on; those that ignore it go through a
    /// static service. The name is only used in the message of a failed test.
    /// </summary>
    public static readonly TheoryData<string, Action<SceneObject>> Faults = new()
    {
        { "update", thing => thing.Add<Torn>() },
        { "routine", thing => thing.Add<Host>().Run(TornSteps()) },
        { "tween", thing => Tweens.Later(thing, 0, Tear) },
        { "answer of a service", _ => Platform.Later(Tear) },
        { "end of a sound", thing => thing.Add<AudioSource>().PlayOnce(new("click", new float[100]), ended: Tear) },
        { "samples of a sound", thing => thing.Add<AudioSource>().PlayOnce(new("broken", TornSamples), delay: 0.1f) },
        { "scroll list", Scroll },
        { "scene", _ => LoadScene(null) },
        { "preparation of a scene", _ => LoadScene(TornPreparation) },
        { "late copy", _ => Packaged.CopyAsync("torn") },
    };

    [Theory]
    [MemberData(nameof(Faults))]
    public void A_fault_is_written_down_and_the_game_goes_on(string where, Action<SceneObject> cause)
    {
        Packaged.Register("torn", () => throw new InvalidOperationException("torn"));
        cause(new SceneObject("faulty"));
        // Forty frames leave time for the faults that come late, such as the sound delayed by 0.1
        // s.
        GameLoop.Step(40);
        Assert.True(Problems.Count > 0, $"the fault in the {where} was not written down");
        Assert.All(Problems, problem => Assert.Contains("torn", problem));
        // The message itself does not hold this name, so finding it shows that the log tells where
        // the fault was thrown.
        Assert.Contains(nameof(GuardTest), Problems[0]);
    }

    [Fact]
    public void A_widget_that_cannot_be_drawn_is_left_out()
    {
        new SceneObject("faulty").Add<Torn>();
        var other = new SceneObject("whole").Add<Seen>();
        // Neither widget uses the painter, so null will do.
        UiTree.Draw(null!);
        UiTree.Draw(null!);
        Assert.Equal(2, other.Drawn);
        // Two draws give one line in the log, so a widget that fails does not fill it frame after
        // frame.
        Assert.Single(Problems);
    }

    [Fact]
    public void A_thing_of_the_world_that_cannot_be_drawn_is_left_out()
    {
        Models.Register("torn", static () => throw new InvalidOperationException("torn"));
        var (torn, other) = (new SceneObject("faulty").Add<ModelRenderer>(), new SceneObject("whole").Add<SeenThing>());
        torn.Model = "torn";
        for (var picture = 0; picture < 2; picture++)
            new WorldPicture { View = default, Eye = default, Seconds = 0, Things = [torn, other] }.DrawThings(default);
        Assert.Equal(2, other.Drawn);
        Assert.Single(Problems);
    }

    [Fact]
    public void Nobody_waits_for_ever_for_a_copy_that_fails()
    {
        Packaged.Register("torn", () => throw new InvalidOperationException("torn"));
        var copy = Packaged.CopyAsync("torn");
        GameLoop.Step(2);
        // A failed copy counts as done, with no asset; otherwise a routine waiting for IsDone
        // would hang.
        Assert.True(copy.IsDone);
        Assert.Null(copy.Asset);
    }

    [Fact]
    public void Sprites_that_cannot_be_painted_ahead_are_left_to_their_widgets()
    {
        using var atlas = new SpriteAtlas([]);
        // Asks for ever larger sprites until the atlas has work under way, so that there is
        // something to fail.
        for (var size = 1; !atlas.IsBusy; size++)
            atlas.Prepare(new(size, size, static (_, _, _) => Tear()), size, size, 1);
        // If a failed painting were never ticked off, the atlas would stay busy and this would
        // give up after ten seconds.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            atlas.NextFrame();
            return !atlas.IsBusy;
        }, TimeSpan.FromSeconds(10)));
    }

    static void Tear() => throw new InvalidOperationException("torn");
    static PackedSamples TornSamples() => throw new InvalidOperationException("torn");

    static IEnumerator TornSteps()
    {
        // The first stretch of a routine runs inside Run itself. Yielding once moves the fault
        // into a later frame, where the engine and not the test is the caller.
        yield return null;
        Tear();
    }

    static IEnumerable<object?> TornPreparation()
    {
        yield return null;
        Tear();
    }

    static void LoadScene(Func<IEnumerable<object?>>? prepare)
    {
        // Without a preparation the building of the scene fails; with one the building is empty,
        // so that the fault can only come from the preparation.
        Scenes.Register("torn", prepare is null ? Tear : static () => { }, prepare);
        Scenes.LoadAlone("torn");
    }

    static void Scroll(SceneObject thing)
    {
        var list = thing.Add<ScrollView>();
        list.SetSize(200, 200);
        list.ClipSize = new(200, 200);
        list.Moved = Tear;
        // A drag of 50 units that starts inside the list, so that it scrolls and calls Moved.
        Input.Post(new(InputKind.PointerDown, Vector2.Zero));
        Input.Post(new(InputKind.PointerMove, new(0, 50)));
        Input.Post(new(InputKind.PointerUp, new(0, 50)));
    }
}
