/*
 * Tests which lesson starts in the lobby, what can be pressed while it runs, and how it ends,
 * waits or gives up. The constructor brings up the map selection scene, since the panels the tests
 * use live there. Lessons are started through the manager or by its lobby check, and presses go in
 * as pointer events, so they pass the same way as a player's. Requests are kept by the canned
 * server.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>Lessons come when they are due, and none of them can hold the game.</summary>
public sealed class TutorialTest : NetTest
{
    const int FirstSteps = 0, Guide = 10, Rare = 8;

    readonly CannedServer server = new();

    /// <summary>
    /// The server has to be in place before the scene loads, since loading may ask for data. Those
    /// requests are cleared afterwards, so that the tests find only their own.
    /// </summary>
    public TutorialTest()
    {
        Platform.Web = server;
        GameMain.Instance!.ChangeScene(GameMain.SceneNum.MapSelect);
        Wait(static () => SelectMapPanel.Instance is not null && GameMain.Instance is { LoadingEnd: true });
        server.Asked.Clear();
    }

    static TutorialMgr Lessons => TutorialMgr.Instance!;
    static TutorialPanel Panel => Lessons.goTutorialPanel;

    [Theory]
    [InlineData(1000, "", FirstSteps)]
    [InlineData(1000, "0", Guide)]
    [InlineData(1000, "0 1", -1)]
    [InlineData(1002, "", Guide)]
    [InlineData(1004, "0 1 10", Guide)]
    [InlineData(1006, "0", -1)]
    [InlineData(1009, "0", -1)]
    public void The_lobby_shows_the_way_to_stages_with_a_lesson(int cleared, string had, int expected)
    {
        foreach (var lesson in had.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            Lessons.SetEndFlag(int.Parse(lesson), true);
        Hub.mainQuest_Mamanger.lastQuestID = cleared;
        Lessons.CheckSelectMapTutorial();

        // DefaultIfEmpty turns "no lesson" into -1, and Single also fails if two lessons play at
        // once. The guide comes at 1004 although lesson 10 is marked as had, but not at 1006 or
        // 1009.
        Assert.Equal(expected, Enumerable.Range(0, TutorialMgr.Lessons).Where(Lessons.IsPlayingLesson).DefaultIfEmpty(-1).Single());
    }

    /// <summary>What the lesson points at is pressed itself; the press counts once for both.</summary>
    [Fact]
    public void Only_what_is_pointed_at_can_be_pressed()
    {
        Lessons.StartTutorial(FirstSteps);
        GameLoop.Step(3);
        Press(Panel.Guide.Find("OK_btn")!);
        GameLoop.Step(10);
        Assert.True(Panel.Hand.Object.ActiveSelf);

        // The hand points elsewhere, so this press must do nothing: the lobby stays and 5021 isn't
        // asked.
        Press(Widget("160_Inven_btn"));
        Assert.Equal(MapSelectKind.LOBBY, SelectMapPanel.Instance!.showKind);
        Assert.DoesNotContain(5021, server.Packets);
        Press(Widget("7_Btn_Road"));
        Assert.Equal(MapSelectKind.ROAD, SelectMapPanel.Instance.showKind);
    }

    /// <summary>A stage that asks for no rare fish shows no mark for one.</summary>
    [Fact]
    public void A_lesson_whose_subject_never_comes_gives_up()
    {
        Lessons.StartTutorial(Rare);
        GameLoop.Step(60);
        // The lesson counts as playing while it looks for its subject, but shows no panel yet.
        Assert.Equal((true, false), (TutorialMgr.IsPlayingTutorial, Panel.IsShown));

        GameLoop.Step(200);
        // Giving up doesn't set the end flag, so the lesson can come again when there is something
        // to show.
        Assert.Equal((false, false), (TutorialMgr.IsPlayingTutorial, Lessons.isEndTutorial(Rare)));
    }

    /// <summary>
    /// Each row names a lesson, an action that takes its subject away and one that gives it back.
    /// For lesson 2 energy 10 is too little and 11 is enough. Nothing is touched until the test
    /// calls the actions, when the scene stands.
    /// </summary>
    public static TheoryData<int, Action, Action> Subjects => new()
    {
        { 2, () => Aquarium.aquaMax = 0, () => Aquarium.aquaMax = 5 },
        { 2, () => Player.energy = 10, () => Player.energy = 11 },
        { 3, () => Aquarium.aqua_list.Clear(), () => Aquarium.aqua_list.Add(new()) },
        { 6, () => Wear(0), () => Wear(3) },
    };

    /// <summary>A full aquarium, too little energy to use it, an empty one, gear as good as new: there the guide would say what isn't so.</summary>
    [Theory, MemberData(nameof(Subjects), DisableDiscoveryEnumeration = true)]
    public void A_lesson_waits_for_its_subject(int lesson, Action take, Action give)
    {
        (Player.energy, Aquarium.aquaMax) = (50, 5);
        // The values set before this suit the lessons, so the action spoils just one condition.
        take();
        Lessons.StartTutorial(lesson);
        Assert.False(TutorialMgr.IsPlayingTutorial);
        give();
        Lessons.StartTutorial(lesson);
        Assert.True(Lessons.IsPlayingLesson(lesson));
    }

    [Fact]
    public void Who_leaves_a_lesson_has_had_it()
    {
        Lessons.StartTutorial(FirstSteps);
        Lessons.Leave();
        // The second start must be ignored, because leaving counts as having had the lesson.
        Lessons.StartTutorial(FirstSteps);

        Assert.False(TutorialMgr.IsPlayingTutorial);
        var told = Assert.Single(server.Asked, static asked => asked.Packet == 4014);
        // The server counts lessons from 1, so lesson 0 is told as helpNum 1.
        Assert.Equal(FirstSteps + 1, told.Body.Int("helpNum"));
    }

    static AquaInfoData.Result_9001_Data Aquarium => AquariumUI.Instance!.Shown;

    /// <summary>
    /// Equips a rod whose duration is the given number of casts below its maximum; 0 leaves it as
    /// new. It must be added before it can be equipped, and equipped before its data can be
    /// fetched.
    /// </summary>
    static void Wear(int casts)
    {
        Player.inventory.AddRodByID(101, 101, 1);
        Player.inventory.EquipRodByID(101);
        var rod = Player.GetEquippedRodData()!;
        rod.curDuration = rod.curMaxDuration - casts;
    }

    /// <summary>
    /// If several shown widgets share the name, the last one is taken; if there is none, Last
    /// throws and the test fails.
    /// </summary>
    static SceneObject Widget(string name) => UiTree.Shown.Last(widget => widget.Object.Name == name).Object;

    /// <summary>
    /// Presses and releases at the same point, with frames between, so that the game sees two
    /// separate events.
    /// </summary>
    static void Press(SceneObject thing)
    {
        var at = new System.Numerics.Vector2(thing.Position.X, thing.Position.Y);
        Input.Post(new(InputKind.PointerDown, at));
        GameLoop.Step(2);
        Input.Post(new(InputKind.PointerUp, at));
        GameLoop.Step(2);
    }
}
