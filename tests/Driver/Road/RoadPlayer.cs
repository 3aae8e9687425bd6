/*
 * Walks the quest road until the wanted number of stages is cleared, one tick at a time. Play
 * repeats Act, a stage tick and Watch: Act hands a change of state to Turn, then either fights or,
 * every few frames, looks at the screen for something to press. Turn must come before Fight,
 * because it makes the hand that plays the new fight. Fights run at normal speed and the rest
 * hurried, and the lead so gained is passed to the stage's clock at each cast. Watch ends a walk
 * on which nothing changes any more.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Tests;

namespace Ostrelle.Driver;

/// <summary>Somebody on the quest road: opens the lobby, goes from stage to stage and answers whatever is open.</summary>
sealed class RoadPlayer(Stage stage, Habits habits, RoadReport report)
{
    /// <summary>
    /// In seconds of stage.Seconds, counted from the last change that Watch noticed.
    /// </summary>
    const float Patience = 300;

    /// <summary>How much faster everything but a fight goes by; a fight counts ticks.</summary>
    const float Hurry = 8;

    /// <summary>Ticks between two looks at the screen, and how many of them a window without an answer may stay.</summary>
    const int LookEvery = 4, LooksAtWindow = 60;

    /// <summary>
    /// Either is given to the Angler as its first argument; a restless player gets Never in about
    /// one fight of ten.
    /// </summary>
    const float LetGo = 0.75f, Never = 2;
    const string NextStar = "21_NextStar_btn";

    /// <summary>What a player presses when it is there, the most urgent first.</summary>
    static readonly string[] Answers =
    [
        "2_Close_NewFish_btn", "620_positive_btn", "15_Done_btn", NextStar, "15_NextStage_btn", "15_Enter_btn", "2_Back_btn_Paused", "3_positive_btn_ok",
        "2_positive_btn", "Use_Btn", "OK_btn", "OK", "15_Close_btn", "181_xBtn_Recharge", "2_CATCH_Item_btn", "2_CATCH_btn", "Start", "7_Btn_Road",
        "2_xBtn_DailyBonus",
    ];

    /// <summary>
    /// Seeded by the stage, so the same seed draws the same numbers as long as the calls to Chance
    /// come in the same order.
    /// </summary>
    readonly Random whim = new(stage.Seed);
    readonly Outfitter outfitter = new(stage, report);
    Angler hand = new();
    eState before;
    double moved, hurried;
    string seen = "";
    int looks;

    static VeskUI_Control? Hub => VeskUI_Control.instance;

    /// <summary>
    /// Counts the unbroken run of finished stages from the start of the list: end counts of 3, 1,
    /// 0, 2 give 2. Without a hub or quest data it is 0, so Play can begin before the lobby is
    /// there.
    /// </summary>
    static int Cleared => Hub?.mainQuest_Mamanger.mQuestData?.data.questList.TakeWhile(stage => stage.endCount > 0).Count() ?? 0;

    public void Play(int goal)
    {
        moved = stage.Seconds;
        // The lead that the game time already has is the baseline, so KeepClock passes on only
        // what this walk adds.
        hurried = GameTime.Now - GameTime.RealNow;
        // A fight that is under way when the goal is reached is still played out, so that its end
        // gets into the report.
        while (Angler.State == eState.Battle || Cleared < goal)
        {
            Act();
            stage.Tick();
            Watch();
        }
        hand.LetGo();
        GameTime.Scale = 1;
    }

    void Act()
    {
        var state = Angler.State;
        if (state != before)
            Turn(state);
        if (state == eState.Battle)
            Fight();
        else if (GameTime.Frame % LookEvery == 0 && (Scenes.IsLoaded("SceneMapSelect_New") || Scenes.IsLoaded("SceneBattle")))
            Look(state);
    }

    /// <summary>
    /// Runs once for each change of state that Act sees. The field before is set last, since the
    /// branches above compare it with the new state.
    /// </summary>
    void Turn(eState state)
    {
        if (state == eState.Battle)
        {
            GameTime.Scale = 1;
            // Chance is drawn only for a restless player; the others use up no random number here.
            hand = new(habits.IsRestless && Chance(10) ? Never : LetGo, delay: habits.Delay) { Surprise = habits.Surprise, MissedRage = habits.MissedRage };
            // Only a fight that comes out of Lure restarts the count of ticks; one that is entered
            // from another state goes on with the old count.
            if (before == eState.Lure)
                report.Hook();
        }
        else if (before == eState.Battle)
            hand.LetGo();
        if (state is eState.Catch or eState.Failed && before == eState.Battle)
            report.EndFight(state == eState.Catch);
        if (state == eState.Cast)
        {
            KeepClock();
            report.Cast();
        }
        before = state;
    }

    /// <summary>The clock runs with the ticks; here it catches up with the hurry.</summary>
    void KeepClock()
    {
        // If the lead was 10 seconds at the last cast and is 45 now, the clock moves by 35.
        var ahead = GameTime.Now - GameTime.RealNow;
        stage.Clock.Move(TimeSpan.FromSeconds(ahead - hurried));
        hurried = ahead;
    }

    void Fight()
    {
        hand.Play();
        report.Tick();
        if (!habits.IsRestless)
            return;
        // Drawn on every tick of a fight, so about once in 300 ticks; it is counted only if the
        // button could be pressed.
        if (Chance(300) && Press(Chance(2) ? "102_Power_btn" : "102_Hook_btn"))
            report.Count("quick item");
        if (Chance(400))
            Escape(eState.Battle);
    }

    /// <summary>
    /// Restless escapes are drawn per look, not per tick. While a lure is cast or out nothing is
    /// pressed. The count of looks goes back to 0 whenever something was done or nothing was
    /// needed, so it measures only looks in a row without an answer.
    /// </summary>
    void Look(eState state)
    {
        GameTime.Scale = Hurry;
        if (habits.IsRestless && (state is eState.Idle ? Chance(400) : state is eState.Cast or eState.Lure or eState.Catch && Chance(100)))
            Escape(state);
        else if (state is eState.Cast or eState.Lure || Answer())
            looks = 0;
        else if (state == eState.Idle && BattleUI.Instance is { Swpie_prf.ActiveSelf: true })
        {
            looks = 0;
            // While the outfitter is not ready there is no cast; the next look asks again.
            if (outfitter.IsReady())
                stage.Swipe(new(0, -150), new(0, 150), 0.1f);
        }
        else if (++looks > LooksAtWindow && Hub!.UI_Root_prefab_Popup.Children.Any(popup => popup.ActiveSelf))
            PressEscape();
    }

    /// <summary>
    /// Besides Escape, Look comes here on the 61st look in a row without an answer, if a popup is
    /// open. The tick after each event keeps press and release apart.
    /// </summary>
    void PressEscape()
    {
        Input.Post(new(InputKind.KeyDown, Key: Key.Escape));
        stage.Tick();
        Input.Post(new(InputKind.KeyUp, Key: Key.Escape));
        stage.Tick();
        looks = 0;
    }

    /// <summary>
    /// The ticks that pass in here do not go through Fight, so they are missing from the reported
    /// length of a fight.
    /// </summary>
    void Escape(eState state)
    {
        hand.LetGo();
        PressEscape();
        report.Count($"escape in {state}");
        stage.Run(whim.NextSingle() * 2);
        if (Chance(20) && Press("2_negative_btn_pauseToidle"))
            report.Count("given up");
    }

    bool Answer()
    {
        // a message lies over the guide, too
        if (Press("3_positive_btn_ok"))
        {
            report.Count("3_positive_btn_ok");
            return true;
        }
        if (TutorialMgr.Instance is { IsWaiting: true } guide)
        {
            LessonSteps.Obey(stage, guide);
            return true;
        }
        // a prize of the lucky draw goes with a tap anywhere
        if (LessonSteps.PressIfShown(stage, "touchLabel"))
            return true;
        // One snapshot serves all the names; a name that is not shown gives an empty group. The
        // order of Answers decides, not the order on the screen.
        var shown = UiTree.Shown.ToLookup(widget => widget.Object.Name);
        foreach (var name in Answers)
            if ((name != NextStar || habits.TakesAllStars) && shown[name].Any(Press))
            {
                report.Count(name);
                return true;
            }
        return false;
    }

    /// <summary>
    /// Copied first, so that a press that changes the tree cannot disturb the search. Of several
    /// widgets with this name, the first that takes the press ends it.
    /// </summary>
    bool Press(string name) => UiTree.Shown.Where(widget => widget.Object.Name == name).ToArray().Any(Press);

    bool Press(Widget found) => Steps.TryPress(stage, found, out _);

    bool Chance(int oneIn) => whim.Next(oneIn) == 0;

    void Watch()
    {
        // One look per second of ticks is enough against a patience of 300.
        if (GameTime.Frame % GameTime.TicksPerSecond != 0)
            return;
        // A change in any part counts as progress, so going from Cast to Lure starts the wait anew
        // even if no stage is cleared.
        var now = $"{Angler.State}, {Cleared} stages, {string.Join(' ', Scenes.Loaded.Select(scene => scene.Name))}";
        if (now != seen)
            (seen, moved) = (now, stage.Seconds);
        else if (stage.Seconds > moved + Patience)
            throw new StepFailed($"the game stands still at {now}{(Angler.State == eState.Battle ? $", with fish {FishManager.Instance!.fishId} at {GameData.Instance.Distance:0} m" : "")}");
    }
}
