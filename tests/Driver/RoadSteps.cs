/*
 * Drives the game along the quest road with random disturbances, until the last quest's number
 * reaches the goal. Play repeats Act, one tick and Watch; Act fights, escapes, answers an open
 * window or casts, and all chances come from one generator seeded by the stage. Complaints in the
 * log are gathered through Listen and fail the step only after the walk, whereas a standstill
 * fails it at once from Watch.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Tests;

namespace Ostrelle.Driver;

/// <summary>
/// A restless player on the quest road: stage after stage, but with pauses, lost lines, quick items and ways home at odd moments.
/// Whatever is open is answered; a game that stands still or complains fails the step.
/// </summary>
sealed class RoadSteps(Stage stage, int goal)
{
    /// <summary>
    /// In seconds of stage.Seconds without a change in state, stages or scenes.
    /// </summary>
    const float Patience = 150;

    /// <summary>What a player presses when it is there, the most urgent first.</summary>
    static readonly string[] Answers =
    [
        "2_Close_NewFish_btn", "620_positive_btn", "15_Done_btn", "15_NextStage_btn", "21_NextStar_btn", "15_Enter_btn", "2_Back_btn_Paused", "3_positive_btn_ok",
        "2_positive_btn", "Use_Btn", "OK_btn", "OK", "15_Close_btn", "181_xBtn_Recharge", "2_CATCH_Item_btn", "2_CATCH_btn", "Start", "7_Btn_Road",
        "2_xBtn_DailyBonus",
    ];

    readonly Random whim = new(stage.Seed);
    readonly Dictionary<string, int> done = [];
    readonly List<string> complaints = [];
    Angler hand = new();
    double moved;
    string seen = "";

    /// <summary>
    /// Quest numbers are taken to start above 1000: a last quest of 1012 means 12 stages.
    /// </summary>
    static int Cleared => VeskUI_Control.instance.mainQuest_Mamanger.lastQuestID - 1000;

    public static void Run(Stage stage, Words words) => new RoadSteps(stage, (int)words.Number("a number of stages")).Play();

    void Play()
    {
        // Subscribed before the first tick, so that complaints from the very start are gathered
        // too.
        Log.Written += Listen;
        moved = stage.Seconds;
        while (Cleared < goal)
        {
            Act();
            stage.Tick();
            Watch();
        }
        hand.LetGo();
        Log.Written -= Listen;
        // Printed before the complaints are judged, so the tally appears even when they fail the
        // step.
        Console.WriteLine($"stage {Cleared} after {stage.Seconds / 60:0} min: {string.Join(", ", done.OrderBy(pair => pair.Key).Select(pair => $"{pair.Value} x {pair.Key}"))}");
        if (complaints.Count > 0)
            throw new StepFailed(string.Join('\n', complaints.Distinct()));
    }

    /// <summary>With --verbose the server also tells what it refused.</summary>
    void Listen(string line)
    {
        // Any of these three beginnings will do; case matters, and other lines are ignored.
        if (line.StartsWith("error", StringComparison.Ordinal) || line.StartsWith("warning", StringComparison.Ordinal) || line.StartsWith("debug: refused", StringComparison.Ordinal))
            complaints.Add(line);
    }

    void Act()
    {
        var state = Angler.State;
        if (state == eState.Battle)
            Fight();
        else
            hand.LetGo();
        // Renewed on every tick in Cast, so the draw of the last such tick decides how the coming
        // fight is played.
        if (state == eState.Cast)
            hand = new(Chance(10) ? 2 : 0.75f);
        // Drawn on every tick: about one in 1500 when idle, one in 400 in the other states listed,
        // fights included. Otherwise every 20th frame outside a fight looks for an answer, and the
        // swipe that casts comes only when there was none, so that it does not go into an open
        // window.
        if (state is eState.Idle ? Chance(1500) : state is eState.Cast or eState.Lure or eState.Battle or eState.Catch && Chance(400))
            Escape(state);
        else if (state != eState.Battle && GameTime.Frame % 20 == 0 && !Answer() && BattleUI.Instance is { Swpie_prf.ActiveSelf: true })
            stage.Swipe(new(0, -150), new(0, 150), 0.2f);
    }

    void Fight()
    {
        hand.Play();
        // The inner draw chooses between the two buttons evenly; a button that cannot be pressed
        // is not counted.
        if (Chance(300) && Press(Chance(2) ? "102_Power_btn" : "102_Hook_btn"))
            Count("quick item");
    }

    /// <summary>
    /// The tick between the two events keeps the key down for a moment; the release is left to the
    /// run that follows, which lasts up to two seconds.
    /// </summary>
    void Escape(eState state)
    {
        hand.LetGo();
        Input.Post(new(InputKind.KeyDown, Key: Key.Escape));
        stage.Tick();
        Input.Post(new(InputKind.KeyUp, Key: Key.Escape));
        Count($"escape in {state}");
        stage.Run(whim.NextSingle() * 2);
        if (Chance(20) && Press("2_negative_btn_pauseToidle"))
            Count("given up");
    }

    bool Answer()
    {
        // The guide goes before all buttons, and while it is current no other answer is tried.
        if (TutorialMgr.Instance is { goTutorialPanel: { IsCurrent: true } guide })
        {
            LessonSteps.Obey(stage, guide);
            return true;
        }
        // The first name in the list that can be pressed wins, and one press is all that a call
        // does.
        foreach (var button in Answers)
            if (Press(button))
            {
                Count(button);
                return true;
            }
        return false;
    }

    /// <summary>
    /// A widget that is not a Button needs only to take input; a Button must also be enabled.
    /// </summary>
    static bool IsPressable(Widget widget) => widget.TakesInput && widget is not Button { IsDisabled: true };

    bool Press(string name)
    {
        // Only the first match is tried; if it is covered or off the screen, others of the same
        // name are not looked at.
        if (UiTree.Shown.FirstOrDefault(widget => widget.Object.Name == name && IsPressable(widget)) is not { } found)
            return false;
        // The widget's own origin, carried to the screen, whose middle is 0, 0: at a width of 720,
        // x may go from -360 to 360.
        var at = Vector2.Transform(default, found.Place);
        // The hit test must find this very widget, so a button under another window is not pressed
        // through it.
        if (MathF.Abs(at.X) > Screen.Width / 2 || MathF.Abs(at.Y) > Screen.Height / 2 || UiTree.Hit(at) != found)
            return false;
        stage.Press(at);
        return true;
    }

    void Count(string what) => done[what] = done.GetValueOrDefault(what) + 1;

    /// <summary>
    /// Next gives 0 up to oneIn - 1, so Chance(20) is true for one value of twenty.
    /// </summary>
    bool Chance(int oneIn) => whim.Next(oneIn) == 0;

    void Watch()
    {
        var now = $"{Angler.State}, {Cleared} stages, {string.Join(' ', Scenes.Loaded.Select(scene => scene.Name))}";
        // Any change restarts the wait. The message carries the tally and the complaints itself,
        // because the exception skips the end of Play, where they would be told.
        if (now != seen)
            (seen, moved) = (now, stage.Seconds);
        else if (stage.Seconds > moved + Patience)
            throw new StepFailed($"the game stands still at {now}: {string.Join(", ", done.Select(pair => $"{pair.Value} x {pair.Key}"))}\n{string.Join('\n', complaints.Distinct())}\n{ShownTree.Describe(null)}");
    }
}
