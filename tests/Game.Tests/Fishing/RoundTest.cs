/*
 * Drives the round through its states, Idle, Cast, Lure, Battle and the results, and checks what
 * starts, stops or outlives each of them. Swipe posts real input for casts, while Hook jumps into
 * a fight when the cast doesn't matter. Tests steer a fight by writing Distance, Tension and the
 * fish's strength between ticks: 0 lands the fish, 200 loses it and 60 keeps it going. State
 * changes are often asked for before a tick and checked after it, so the number of steps in
 * between is part of the test.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>The order of the round: from the swipe to the next one, with pauses in between.</summary>
public sealed class RoundTest : FishingTest
{
    public RoundTest() => GoTo(101);

    static StateManager Round => StateManager.Instance!;
    static GameData Numbers => GameData.Instance;

    /// <summary>
    /// From -100 to 92 is 192 and too short, 193 is enough. A downward swipe doesn't count, nor
    /// does one that ends because the window lost its focus.
    /// </summary>
    [Theory]
    [InlineData(-100, 92, InputKind.PointerUp, eState.Idle)]
    [InlineData(-100, 93, InputKind.PointerUp, eState.Cast)]
    [InlineData(100, -100, InputKind.PointerUp, eState.Idle)]
    [InlineData(-100, 200, InputKind.FocusLost, eState.Idle)]
    public void Only_a_long_swipe_upwards_casts(float from, float to, InputKind end, eState expected)
    {
        GameLoop.Step(40);
        Swipe(from, to, end);
        Assert.Equal(expected, State);
    }

    /// <summary>
    /// Kept as actions so that they run inside the test, when the gear they spoil has been
    /// equipped.
    /// </summary>
    public static TheoryData<int, Action> Obstacles => new()
    {
        { 71, () => Player.energy = 0 },
        { 9, () => Player.GetEquippedRodData()!.curDuration = 0 },
        { 28, () => Player.GetEquippedLineData()!.curDuration = 0 },
        { 38, () => Player.GetEquippedLureData()!.Quantity = 0 },
    };

    [Theory, MemberData(nameof(Obstacles), DisableDiscoveryEnumeration = true)]
    public void Without_energy_or_gear_a_message_says_so(int message, Action obstacle)
    {
        // Casting must cost something here, or an energy of 0 would be enough.
        Hub.spendEnergy[1] = 1;
        obstacle();
        GameLoop.Step(40);
        Swipe(-100, 200);
        Assert.Equal((eState.Idle, message), (State, Hub.popup_control.m_iGeneral_kind));
    }

    [Fact]
    public void A_cast_wears_the_gear_and_ends_in_the_water()
    {
        Player.GetEquippedRodData()!.curDuration = 1.5f;
        var line = Player.GetEquippedLineData()!.curDuration;
        GameLoop.Step(40);
        Swipe(-100, 200);
        // The rod had 1.5 left and ends at 0, neither at 0.5 nor below zero; the line loses
        // exactly 1.
        Assert.Equal((0f, line - 1), (Player.GetEquippedRodData()!.curDuration, Player.GetEquippedLineData()!.curDuration));
        Assert.InRange(Numbers.Distance, 60, 75);
        GoOnTo(eState.Lure);
        GoOnTo(eState.Battle);
        // A fish may begin its fight with less than its full strength, but not with none.
        Assert.InRange(Numbers.fishdata.hp, 1, Numbers.fishdata.fullHp);
    }

    /// <summary>
    /// A duel and a contest share a result of their own. Kind 902 is written over the hooked fish
    /// and adds the Reward state after the result.
    /// </summary>
    public static TheoryData<string, Action> Endings => new()
    {
        { "Catch Result Idle", () => Numbers.Distance = 0 },
        { "Failed Idle", () => Numbers.Distance = 200 },
        { "Catch RivalBattleResult Idle", () => (Hub.rival_Manager.m_bIsRivalBattle, Numbers.Distance) = (true, 0) },
        { "Catch RivalBattleResult Idle", () => (Hub.timeAttack_Manager.m_bisTimeAttackBattle, Numbers.Distance) = (true, 0) },
        { "Catch Result Reward Idle", () => (FishManager.Instance!.fishId, Numbers.Distance) = (902, 0) },
    };

    [Theory, MemberData(nameof(Endings), DisableDiscoveryEnumeration = true)]
    public void A_fight_leads_back_to_the_next_cast(string expected, Action ending)
    {
        Hook(fish: 2, grade: 0);
        ending();
        // Begins with the fight itself, so that a state is noted only when it differs from the
        // last; that first entry is dropped before comparing.
        var seen = new List<eState> { eState.Battle };
        for (var frames = 0; State != eState.Idle && frames < 400; frames++)
        {
            GameLoop.Step();
            if (State == eState.Result)
                LeaveResult();
            if (seen[^1] != State)
                seen.Add(State);
        }
        Assert.Equal(expected, string.Join(' ', seen.Skip(1)));
    }

    [Fact]
    public void A_pause_stops_the_fight_and_nothing_is_lost()
    {
        Hook(fish: 2, grade: 0);
        GameLoop.Step(20);
        // Compared exactly later on: a single tick of the fight during the pause would change one
        // of them.
        var before = (Numbers.Distance, Numbers.Tension, Numbers.fishdata.hp);
        Round.SavedChangeState(eState.Pause);
        GameLoop.Step(200);
        Assert.Equal(before, (Numbers.Distance, Numbers.Tension, Numbers.fishdata.hp));

        Round.ChangePrevState();
        GameLoop.Step(3);
        Assert.Equal(eState.Battle, State);
        // Nobody holds the reel, so the fish draws line again as soon as the fight goes on.
        Assert.True(Numbers.Distance > before.Distance);
        Fight(new());
        Assert.Equal(eState.Catch, State);
    }

    /// <summary>The fight is set up before the pause covers it.</summary>
    [Fact]
    public void A_pause_waits_for_a_state_that_is_just_beginning()
    {
        Hook(fish: 2, grade: 0);
        Round.ChangeState(eState.Idle);
        GameLoop.Step(2);
        // Fish 4 differs from the fish 2 hooked before, so the log and the model below can't be
        // left over from the first fight.
        Numbers.SetFishData(Data.GetFishDataOriginal(4)!, 1);
        FishManager.Instance!.SelectFish(Numbers.fishdata);
        Round.ChangeState(eState.Battle);
        // No tick lies between the two changes. If the pause simply replaced the fight, its setup
        // would never run.
        Round.SavedChangeState(eState.Pause);
        GameLoop.Step(3);
        Assert.Equal((eState.Pause, 4), (State, Net.BattleLogJson.fishid));
        Assert.Equal((true, "FS_004"), (Hub.TensionGague_grp.FishPrf.Object.ActiveSelf, Hub.TensionGague_grp.FishPrf.Model));
        Round.ChangePrevState();
        // Checked without a tick: going back takes effect at once.
        Assert.Equal(eState.Battle, State);
    }

    [Fact]
    public void A_second_pause_takes_the_place_of_the_first()
    {
        Hook(fish: 2, grade: 0);
        Round.SavedChangeState(eState.Pause);
        GameLoop.Step(2);
        Round.SavedChangeState(eState.HelpPause);
        GameLoop.Step(2);
        Round.ChangePrevState();
        // Two calls with no tick between them leave the second pause in place; the next call,
        // after some ticks, leads to the fight and not to the first pause.
        Round.ChangePrevState();
        GameLoop.Step(2);
        Assert.Equal(eState.HelpPause, State);
        Round.ChangePrevState();
        GameLoop.Step(2);
        Assert.Equal(eState.Battle, State);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_casts_through_a_prize_or_the_goal_of_a_contest(bool isGoal)
    {
        var window = isGoal ? Living<QuestPopup>.One!.root : Hub.popup_control.Popup_Reward.Object;
        window.SetActive(true);
        GameLoop.Step(40);
        Swipe(-100, 200);
        Assert.Equal(eState.Idle, State);
        // The same swipe has to work once the window is closed, which shows that the window alone
        // had stopped it.
        window.SetActive(false);
        GameLoop.Step(40);
        Swipe(-100, 200);
        Assert.Equal(eState.Cast, State);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(20)]
    public void The_guide_talks_into_no_cast(int ticksLater)
    {
        const int freeFishing = 15;
        // Marks the lesson as not yet seen, so that entering Idle starts it.
        TutorialMgr.Instance!.SetEndFlag(freeFishing, false);
        Round.ChangeState(eState.Idle);
        Wait(static () => TutorialMgr.IsPlayingTutorial);
        // Swipes once right after the guide has begun and once well into its talk.
        GameLoop.Step(ticksLater);
        Swipe(-100, 200);
        // The swipe is not swallowed: it casts, ends the talk and leaves the lesson marked as
        // seen.
        Assert.Equal((eState.Cast, false, true), (State, TutorialMgr.IsPlayingTutorial, TutorialMgr.Instance!.isEndTutorial(freeFishing)));
    }

    [Fact]
    public void Who_gives_up_the_cast_of_a_lesson_casts_again()
    {
        const int firstFish = 1, giveUp = 5011;
        // Giving up asks the server, and the round goes on when it has agreed.
        Server.Replies[giveUp] = """{"ret":1,"data":{}}""";
        TutorialMgr.Instance!.SetEndFlag(firstFish, false);
        GameLoop.Step(40);
        TutorialMgr.Instance.StartTutorial(firstFish);
        Swipe(-100, 200);
        GoOnTo(eState.Lure);
        Round.SavedChangeState(eState.Pause);
        GameLoop.Step(2);
        var pause = Living<Pause_Panel>.One!;
        pause.OnClickQuestInfo(pause.GiveUp.Object);
        GoOnTo(eState.Idle);
        GameLoop.Step(40);
        // The lesson was broken off in the middle, and must not keep the player from casting.
        Swipe(-100, 200);
        Assert.Equal(eState.Cast, State);
    }

    /// <summary>It is given up in a pause, or a duel's time is over: then the player begins again, or leaves the water.</summary>
    [Theory]
    [InlineData(eState.Failed)]
    [InlineData(eState.Idle)]
    [InlineData(null)]
    public void Nothing_of_a_fight_outlives_it(eState? next)
    {
        Hook(fish: 2, grade: 0);
        // Leaves three traces of a fight: the tension warning, the sign of a rage and a pause
        // button that takes no input.
        TutorialMgr.Instance!.ShowTensionWarning();
        Hub.TensionGague_grp.crazyIndicator.FinishScaleGauge();
        var pause = Hub.Root_Battle_Pause_Btn.Get<Widget>()!;
        pause.TakesInput = false;
        Round.SavedChangeState(eState.Pause);
        GameLoop.Step(2);
        if (next is { } state)
        {
            Round.ChangeState(state);
            GameLoop.Step(2);
        }
        else
        {
            // Unloads in the reverse order of GoTo. The pause button is not fetched again
            // afterwards, so the same one must have been set free.
            Scenes.Unload("SceneBattle");
            Scenes.Unload("Scene_Map_101");
            GoTo(101);
        }
        Assert.Equal((false, false, true), (TutorialMgr.Instance.tensionWaringGrp.ActiveSelf, BattleUI.Instance!.BlockCrazy_indicator.ActiveSelf, pause.TakesInput));
    }

    /// <summary>The result of a duel lies over the water; the lure must not fall into it and go on fishing.</summary>
    [Fact]
    public void Time_that_is_over_during_a_cast_stops_the_lure()
    {
        GameLoop.Step(40);
        Swipe(-100, 200);
        Round.SavedChangeState(eState.FinishRivalBattle);
        GameLoop.Step(200);
        // A lure that went on flying would have moved the round to Lure within these ticks.
        Assert.Equal(eState.FinishRivalBattle, State);
        Round.ChangeState(eState.Idle);
        GameLoop.Step(40);
        // After the broken cast the lure has to be visible again, and the next cast must get as
        // far as the water.
        Assert.True(LureManager.Instance!.lureObject!.ActiveSelf);
        Swipe(-100, 200);
        Assert.Equal(eState.Cast, State);
        GoOnTo(eState.Lure);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_rage_that_is_not_blocked_gives_strength_back(bool isBlocked)
    {
        LetFishRage();
        Hook(fish: 2, grade: 0);
        // At half strength there is room to gain, so a rage that isn't blocked can be seen in the
        // number.
        Numbers.fishdata.hp /= 2;
        Numbers.Distance = 60;
        var (half, fever) = (Numbers.fishdata.hp, Player.SetTheHookBarValue);
        var sign = Hub.TensionGague_grp.crazyIndicator;
        for (var frames = 0; sign.GetState() == 0; frames++)
        {
            Assert.True(frames < 800, "no rage comes");
            // Keeps the fish from being landed or lost before a rage comes.
            Numbers.Distance = 60;
            // Tried on each tick, because the tick on which the rage can be blocked isn't known
            // beforehand.
            if (isBlocked)
                sign.CancelCrazy();
            GameLoop.Step();
        }
        GameLoop.Step(60);
        Assert.Equal(isBlocked ? (1, 0) : (0, 1), (Net.BattleLogJson.crazySuc, Net.BattleLogJson.crazyFail));
        Assert.Equal(isBlocked, Numbers.fishdata.hp == half);
        // A blocked rage also fills the hook bar; a missed one doesn't.
        Assert.Equal(isBlocked, Player.SetTheHookBarValue > fever);
    }

    [Fact]
    public void A_line_at_its_limit_breaks_within_a_moment()
    {
        LetFishRage();
        Hook(fish: 2, grade: 0);
        new Angler().Hold();
        var ticksAtLimit = 0;
        for (var ticks = 0; State == eState.Battle; ticks++)
        {
            Assert.True(ticks < 400, "the line holds for ever");
            GameLoop.Step();
            // Counted after the step, so the tick on which the line breaks is among the five.
            ticksAtLimit += Numbers.Tension >= Player.Tension ? 1 : 0;
        }
        Assert.Equal((eState.Failed, 5), (State, ticksAtLimit));
    }

    /// <summary>A slack line brings in half, and the last tenth of the way goes three times as fast.</summary>
    [Theory]
    [InlineData(60, 0.5f, 1f)]
    [InlineData(60, 0.3f, 0.5f)]
    [InlineData(10, 0.5f, 3f)]
    public void Winding_brings_in_more_on_a_tight_line_and_most_at_the_end(float distance, float tension, float times)
    {
        Hook(fish: 2, grade: 0);
        new Angler().Hold();
        // Winds for a while first, so that both measurements start from a reel already in motion.
        GameLoop.Step(60);
        Assert.Equal(times * Wind(60, 0.5f), Wind(distance, tension), 3);

        static float Wind(float distance, float tension)
        {
            // the gauge shows the tension of the tick before
            for (var tick = 0; tick < 2; tick++)
            {
                (Numbers.Distance, Numbers.Tension, Numbers.fishdata.hp) = (distance, tension * Player.Tension, Numbers.fishdata.fullHp);
                // The values are set before both ticks, so the difference returned is what the
                // second one alone brought in.
                GameLoop.Step();
            }
            return distance - Numbers.Distance;
        }
    }

    [Fact]
    public void Some_fish_rage_twice_without_a_rest()
    {
        LetFishRage();
        // Certain instead of by chance. The rows are copied with the new ratio, so LetFishRage has
        // to fill the list first.
        Hub.crazyRatioList = [.. Hub.crazyRatioList!.Select(row => row with { crazy2Ratio = 100 })];
        Hook(fish: 2, grade: 0);
        var first = 0;
        for (var frames = 0; Net.BattleLogJson.crazySuc < 2; frames++)
        {
            // Once the first rage is blocked, the second must be blocked within 100 ticks.
            Assert.True(first == 0 || frames < first + 100, "it rages once only");
            Numbers.Distance = 60;
            Hub.TensionGague_grp.crazyIndicator.CancelCrazy();
            GameLoop.Step();
            if (first == 0 && Net.BattleLogJson.crazySuc == 1)
                first = frames;
        }
    }

    [Fact]
    public void Each_mark_that_is_reached_brings_a_higher_one()
    {
        LetFishRage();
        Hook(fish: 2, grade: 0);
        var marks = SetTheHookMgr.Instance!;
        var places = new List<float>();
        for (var frames = 0; places.Count < 3; frames++)
        {
            Assert.True(frames < 400, "no mark comes");
            Numbers.Distance = 60;
            GameLoop.Step();
            if (!marks.PointSprite.ActiveSelf)
                continue;
            places.Add(marks.PointSprite.Position.X);
            // Tension goes from nothing to the full, so it passes the mark wherever it stands.
            marks.checkTention(0);
            marks.checkTention(1);
        }
        Assert.Equal(places.Order(), places);
    }

    [Fact]
    public void A_charm_lengthens_power_mode_by_two_seconds()
    {
        var time = FlickActionManager.Instance!;
        Assert.Equal(2, Length(withCharm: true) - Length(withCharm: false), 0.1f);

        float Length(bool withCharm)
        {
            Player.UseOneLuckyItem = withCharm;
            time.SetFlickActionNew();
            // Cleared before the start, so that both measurements begin from the same state.
            time.bFlickAction_Before = false;
            time.FlickActionStart();
            var ticks = 0;
            // The manager is updated by hand, without the game loop, so nothing else can end power
            // mode.
            for (; time.bPowerMode; ticks++)
                time.Update();
            // Clears the first measurement away before the second.
            time.FlickActionReset();
            return ticks * GameTime.Delta;
        }
    }

    [Fact]
    public void Until_power_mode_ends_the_fish_takes_no_line()
    {
        Hook(fish: 2, grade: 0);
        GameLoop.Step(20);
        Hub.ShowFever();
        GameLoop.Step(2);
        var before = Numbers.Distance;
        GameLoop.Step(40);
        Assert.Equal(before, Numbers.Distance);
        for (var seconds = 0; BattleUI.Instance!.reelPanel._isFlickVignette; seconds++)
        {
            // Power mode must be over after at most five rounds of 40 ticks.
            Assert.InRange(seconds, 0, 4);
            GameLoop.Step(40);
        }
        GameLoop.Step(10);
        Assert.True(Numbers.Distance > before);
    }

    [Fact]
    public void Casting_spots_favour_more_grades_at_higher_levels() =>
        Assert.Equal([2, 2, 3, 4, 5, 6, 7], new[] { 0, 10, 11, 22, 31, 45, 57 }.Select(VFX_CastingSpotMgr.GradesAt));

    static void Swipe(float from, float to, InputKind end = InputKind.PointerUp)
    {
        Input.Post(new(InputKind.PointerDown, new Vector2(0, from)));
        GameLoop.Step(3);
        Input.Post(new(InputKind.PointerMove, new Vector2(0, to)));
        // Move and end arrive in the same tick, three ticks after the touch; six more let the
        // round react.
        Input.Post(new(end, new Vector2(0, to)));
        GameLoop.Step(6);
    }
}
