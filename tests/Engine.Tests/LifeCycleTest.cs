/*
 * Checks the order in which objects and components wake, run and die, and how copies, routines,
 * scenes and places in the world behave. Most of the order is read from Calls, a static list into
 * which Diary components write each life cycle call under their Mark. Template builds the small
 * tree that several tests register with Packaged and copy. Time moves only through GameLoop.Step,
 * so the frame in which something happens can be stated exactly.
 */
using System.Collections;
using System.Numerics;
using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

public class LifeCycleTest : EngineTest
{
    static readonly List<string> Calls = [];

    sealed class Diary : Component
    {
        public string Mark = "";
        public Diary? Friend;
        public Action<string>? Handler;
        public void Handle(string text) => Calls.Add($"{Mark} handles {text}");

        public override void Created() => Calls.Add($"{Mark} created");
        public override void OnEnabled() => Calls.Add($"{Mark} enabled");
        public override void Start() => Calls.Add($"{Mark} start");
        public override void Update() => Calls.Add($"{Mark} update");
        public override void OnDisabled() => Calls.Add($"{Mark} disabled");
        public override void OnDestroyed() => Calls.Add($"{Mark} destroyed");
    }

    /// <summary>
    /// The list outlives the single test, and the runner makes a new instance for each, so it is
    /// emptied here.
    /// </summary>
    public LifeCycleTest() => Calls.Clear();

    /// <summary>
    /// The parent holds a reference and a delegate to its child, the two kinds of link that a copy
    /// has to turn towards itself. The hidden part lies between them, so its place in the order of
    /// calls can be seen.
    /// </summary>
    static SceneObject Template()
    {
        var root = new SceneObject("root");
        var parent = root.Add<Diary>();
        parent.Mark = "parent";
        var hidden = new SceneObject("hidden", root);
        hidden.Add<Diary>().Mark = "hidden";
        hidden.SetActive(false);
        var child = new SceneObject("child", root).Add<Diary>();
        child.Mark = "child";
        parent.Friend = child;
        parent.Handler = child.Handle;
        return root;
    }

    [Fact]
    public void A_built_tree_wakes_as_a_whole_and_hidden_parts_wait_until_they_are_shown()
    {
        Packaged.Register("tree", Template);
        var root = Packaged.Copy("tree")!;
        // Everything is created before anything is enabled, so a component can rely on its
        // neighbours in OnEnabled. The hidden part is silent, though its component was added
        // before it was switched off.
        Assert.Equal(["parent created", "child created", "parent enabled", "child enabled"], Calls);

        Calls.Clear();
        GameLoop.Step();
        Assert.Equal(["parent start", "child start", "parent update", "child update"], Calls);

        Calls.Clear();
        root.Find("hidden")!.SetActive(true);
        root.SetActive(false);
        GameLoop.Step();
        // Showing the hidden part creates and enables it at once. It gets no start, because the
        // root is switched off before the next frame comes.
        Assert.Equal(["hidden created", "hidden enabled", "parent disabled", "hidden disabled", "child disabled"], Calls);
    }

    [Fact]
    public void A_destroyed_object_answers_until_the_frame_ends_and_then_reads_as_none()
    {
        Packaged.Register("tree", Template);
        var root = Packaged.Copy("tree")!;
        var diary = root.Get<Diary>();
        Objects.Destroy(root);
        // Destroy waits for the end of the frame, whereas DestroyNow below takes effect at once.
        Assert.NotNull(diary.Alive());
        GameLoop.Step();
        Assert.Null(diary.Alive());
        Assert.Null(Scenes.FindByType<Diary>());

        var other = Packaged.Copy("tree")!;
        Objects.DestroyNow(other.Find("child"));
        Assert.Equal(["hidden"], other.Children.Select(thing => thing.Name));
        // The field still holds the dead component; only Alive turns it into null.
        Assert.Null(other.Get<Diary>()!.Friend.Alive());
    }

    [Fact]
    public void A_copy_points_into_itself()
    {
        Packaged.Register("tree", Template);
        var source = Packaged.Copy("tree")!;
        var copy = Objects.Copy(source);
        // Renamed after the copy was made, so that the two children can be told apart: a handler
        // still bound to the source would write "old child handles hello".
        source.Get<Diary>()!.Friend!.Mark = "old child";
        Assert.Same(copy.Find("child")!.Get<Diary>(), copy.Get<Diary>()!.Friend);
        Calls.Clear();
        copy.Get<Diary>()!.Handler!("hello");
        Assert.Equal(["child handles hello"], Calls);
    }

    [Fact]
    public void A_routine_that_destroys_its_own_object_finishes_the_step_and_is_not_resumed()
    {
        var host = new SceneObject("host").Add<Host>();
        var seen = new List<string>();
        host.Run(Steps());
        GameLoop.Step(5);
        // Destroying the host cannot break off code that is already running, so the step goes on
        // to its next yield and ends there.
        Assert.Equal(["first", "after destroy"], seen);

        IEnumerator Steps()
        {
            seen.Add("first");
            yield return null;
            Objects.DestroyNow(host.Object);
            seen.Add("after destroy");
            yield return null;
            seen.Add("never");
        }
    }

    [Fact]
    public void Waits_take_the_frames_they_say()
    {
        var host = new SceneObject("host").Add<Host>();
        var start = GameTime.Frame;
        var seen = new List<(string, long)>();
        var condition = false;
        host.Run(Steps());
        GameLoop.Step(8);
        GameTime.Scale = 0;
        GameLoop.Step(4);
        GameTime.Scale = 1;
        condition = true;
        GameLoop.Step(8);
        // Frames are counted from the start. An end of frame awaited in frame 1 comes in that same
        // frame, and the next one in frame 2. Inner starts in frame 2 and goes on in 3, and the
        // outer routine continues without losing a frame. Frames count on while Scale is 0, so 8 +
        // 4 have gone by when the condition turns true, and the wait ends in frame 13.
        Assert.Equal([("start", 0), ("frame", 1), ("end", 1), ("end again", 2), ("inner", 3), ("seconds", 7), ("condition", 13)], seen);

        void Note(string what) => seen.Add((what, GameTime.Frame - start));
        IEnumerator Steps()
        {
            Note("start");
            yield return null;
            Note("frame");
            yield return Wait.EndOfFrame;
            Note("end");
            yield return Wait.EndOfFrame;
            Note("end again");
            yield return Inner();
            yield return Wait.Seconds(0.1f);
            Note("seconds");
            yield return Wait.Until(() => condition);
            Note("condition");
        }
        IEnumerator Inner()
        {
            yield return null;
            Note("inner");
        }
    }

    [Fact]
    public void Scenes_come_on_top_and_alone_and_objects_move_with_their_parents()
    {
        Scenes.Register("MainScene", () => new SceneObject("main"));
        Scenes.Register("lobby", () => new SceneObject("lobby").Add<Host>());
        Scenes.LoadAlone("MainScene");
        var load = Scenes.LoadOnTopAsync("lobby");
        Assert.False(load.IsDone);
        GameLoop.Step();
        Assert.True(load.IsDone);

        var orphan = new SceneObject("loading panel");
        // A new object goes to the main scene, even though the lobby was loaded last.
        Assert.Equal("MainScene", orphan.Scene!.Name);
        // Under its new parent the host belongs to the main scene, so unloading the lobby no
        // longer takes it along.
        Scenes.FindByType<Host>()!.Object.SetParent(orphan);
        Scenes.Unload("lobby");
        GameLoop.Step();
        Assert.NotNull(Scenes.FindByType<Host>());
        Assert.Equal(["MainScene"], Scenes.Loaded.Select(scene => scene.Name));

        var survivor = new SceneObject("survivor");
        // A kept object survives LoadAlone, which destroys the orphan together with its scene.
        Scenes.Keep(survivor);
        Scenes.LoadAlone("lobby");
        GameLoop.Step();
        Assert.False(survivor.IsDestroyed);
        Assert.True(orphan.IsDestroyed);
    }

    [Fact]
    public void World_places_follow_their_parents()
    {
        var parent = new SceneObject("parent") { LocalPosition = new(10, 0, 0), LocalAngles = new(0, 90, 0) };
        var child = new SceneObject("child", parent) { LocalPosition = new(0, 0, 2) };
        // A turn of 90 degrees about y points the child's z axis along x, so 2 units ahead of (10,
        // 0, 0) is (12, 0, 0).
        Assert.True(Vector3.Distance(new(12, 0, 0), child.Position) < 1e-4f);
        child.Position = new(10, 1, 0);
        Assert.True(Vector3.Distance(new(0, 1, 0), child.LocalPosition) < 1e-4f);
        child.LocalAngles = new(20, 200, 300);
        // Angles must read back as they were set, not as an equal turn such as -160 for 200.
        Assert.True(Vector3.Distance(new(20, 200, 300), child.LocalAngles) < 0.01f);
    }
}
