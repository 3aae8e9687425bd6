/*
 * Tests that the parts of the fight screen, such as rage, fever slider, power mode, banners and
 * gauges, reach their next state by themselves, also when a pause or a lost fish comes in between.
 * The constructor goes to a map and hooks a fish, so each case begins in a running fight. Most
 * tests start an effect directly and then step the game loop, either for a fixed number of frames
 * or through Await until a condition holds. Rest puts a whole pause into the middle of an effect.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>What the fight waits for on the screen comes, whatever happens in between.</summary>
public sealed class FightScreenTest : FishingTest
{
    /// <summary>
    /// Properties and not fields, so each use takes the instance that exists at that moment.
    /// </summary>
    static BattleUI Screen => BattleUI.Instance!;
    static Class_TensionGauge_grp Gauges => Hub.TensionGague_grp;
    static FlickActionManager Power => FlickActionManager.Instance!;

    public FightScreenTest()
    {
        GoTo(101);
        Hook(fish: 1, grade: 0);
    }

    [Fact]
    public void The_end_of_each_animation_leads_on()
    {
        // Steps with an empty beginning rely on the one before: the rage runs out after it was
        // started, and power mode begins and ends after the slide. They can't be reordered or run
        // alone. GetState tells the two ends of a rage apart, 2 when it ran out and 1 when it was
        // blocked.
        var rage = Gauges.crazyIndicator;
        (string What, Action Begin, Func<bool> IsDone)[] steps =
        [
            ("the time to block a rage runs", rage.StartCrazy, () => rage.sprGauge.FillAmount < 1),
            ("the rage is over", () => { }, () => rage.GetState() == 2),
            ("a blocked rage is over", () => { rage.StartCrazy(); rage.CancelCrazy(); }, () => rage.GetState() == 1),
            ("a full gauge brings the slider", FillFever, () => Screen.slider.Object.ActiveSelf),
            ("the slide brings power mode", Screen.slider.ShowDrag, () => Screen.reelPanel._isFlickVignette),
            ("its time runs", () => { }, () => Power.bPowerMode),
            ("and runs out", () => { }, () => !Screen.reelPanel._isFlickVignette),
            ("the power item works", Gauges.QuickItemSlot.UsePowerItem, () => Gauges.QuickItemSlot.ActivePower.ActiveSelf),
            ("the prompt's banner goes", Hub.ShowSwipeNew, () => !Screen.Swipe_v01.ActiveSelf),
            ("the warning of a boss goes", () => Screen.goWarningBoss.SetActive(true), () => !Screen.goWarningBoss.ActiveSelf),
            ("the success banner goes", Hub.ShowSuccessNew, () => !Screen.Sucess_grp_new.ActiveSelf),
        ];
        // Await checks the condition before its first frame, so a step whose condition holds
        // already passes without any waiting.
        foreach (var (what, begin, isDone) in steps)
        {
            begin();
            Await(isDone, what);
        }
    }

    /// <summary>From the last point to the running power mode, rested once in every part of it.</summary>
    [Fact]
    public void A_pause_at_any_moment_loses_no_fever()
    {
        // Tries the pause in frames 0, 3, 6 and so on up to 129, with a fresh fish and a newly
        // filled gauge each time.
        for (var pause = 0; pause < 130; pause += 3)
        {
            Hook(fish: 1, grade: 0);
            FillFever();
            var frame = 0;
            // Await calls this condition once per frame, so it also serves as the player's hand:
            // it pauses in the chosen frame and pulls the slider when it appears. The frames
            // inside Rest aren't counted by Await.
            Await(() =>
            {
                if (frame++ == pause)
                    Rest();
                // A pull of 80 down is beyond the 75 that Only_a_long_slide_releases_the_fever
                // finds too short.
                if (Screen.slider.Object.ActiveSelf)
                    Screen.slider.CheckMoveDistance(-80);
                return Power.bPowerMode;
            }, $"power mode after a pause in frame {pause}");
        }
    }

    /// <summary>Words that came with the catch would lie over it.</summary>
    [Fact]
    public void The_guide_goes_on_for_careful_hands_too()
    {
        var lessons = TutorialMgr.Instance!;
        lessons.SetEndFlag(LessonRules.FirstFish, false);
        lessons.StartTutorial(LessonRules.FirstFish);
        // The constructor has already hooked a fish. The state goes back to Cast so that this one
        // bites within the lesson.
        StateManager.Instance!.ChangeState(eState.Cast);
        GameLoop.Step(3);
        Hook(fish: 1, grade: 0);
        Await(static () => State == eState.HelpPause, "the guide tells of the reel");
        lessons.OnClickTalk(Screen.Object);
        Await(static () => State == eState.Battle, "the player tries it");

        // Nobody touches the reel and the line is slack, so no tight line can prompt the guide. It
        // must speak again within eight seconds all the same.
        GameData.Instance.Tension = 0;
        GameLoop.Step(8 * GameTime.TicksPerSecond);
        Assert.Equal(eState.HelpPause, State);
    }

    [Fact]
    public void A_rage_waits_while_the_fight_rests()
    {
        Gauges.crazyIndicator.StartCrazy();
        GameLoop.Step(20);
        // The pause takes 91 frames. If they counted against the time to block, the rage would no
        // longer be waiting for the player.
        Rest();
        Assert.True(Gauges.crazyIndicator.IsWaitBlockInput());
    }

    [Fact]
    public void A_tight_line_is_silent_while_the_fight_rests()
    {
        Hub.SetTensionValue(1, false);
        StateManager.Instance!.SavedChangeState(eState.Pause);
        GameLoop.Step(80); // the window has been heard
        // Looks at each single frame, because clicks are short and one look at the end could fall
        // between two of them.
        for (var frame = 0; frame < 80; frame++, GameLoop.Step())
            Assert.False(Sound.Clicks.IsPlaying);
    }

    [Fact]
    public void Points_count_once_even_when_their_effect_is_needed_again()
    {
        var effect = SetTheHookMgr.Instance!.GaugeGet[0];
        effect.ShowGetPointEffect(3, Screen.Object);
        GameLoop.Step(5);
        // The same effect is started again after 5 frames, while its first points are still on
        // their way.
        effect.ShowGetPointEffect(5, Screen.Object);
        GameLoop.Step(60);
        // One point is 0.01 of the gauge, so 3 and 5 points make 0.08. Losing the first would
        // leave 0.05, counting it twice would give 0.11.
        Assert.Equal(0.08f, Player.SetTheHookBarValue, 4);
    }

    [Fact]
    public void The_longer_the_reel_is_held_the_faster_it_winds()
    {
        var reel = Screen.reelControl;
        // Only the touch is posted. Play is never called, so this hand doesn't let go, whatever
        // the tension.
        new Angler().Hold();
        Assert.Equal(18, Turn(), 2);
        GameLoop.Step(40);
        Assert.Equal(45, Turn(), 2);
        // Raises the speed reached by holding from 45 to 54 degrees a frame, a fifth more.
        reel.ReelChangeColor(1);
        Assert.Equal(54, Turn(), 2);

        // Runs one frame and returns how far the reel turned in it, so each measurement also moves
        // the game on.
        float Turn()
        {
            var before = reel.rotateAngle;
            GameLoop.Step();
            return reel.rotateAngle - before;
        }
    }

    /// <summary>
    /// Negative moves go down, and exactly 75 isn't enough. Going up 100 first doesn't spoil a
    /// slide of 76. Moves of -50, 40 and -60 fail although they go down 110 in all, so the way back
    /// up in between is not ignored.
    /// </summary>
    [Theory]
    [InlineData(false, -75f)]
    [InlineData(true, -75.1f)]
    [InlineData(true, 100f, -76f)]
    [InlineData(false, -50f, 40f, -60f)]
    public void Only_a_long_slide_releases_the_fever(bool expected, params float[] moves)
    {
        // Shown by hand, since no full gauge has brought the slider here.
        Screen.slider.Object.SetActive(true);
        foreach (var move in moves)
            Screen.slider.CheckMoveDistance(move);
        Assert.Equal(expected, Gauges.FeverDrag.ActiveSelf);
    }

    /// <summary>
    /// The price is 5 bucks. With no stock, 4 bucks buy nothing and stay, and 5 are spent to the
    /// last. With stock, the 3 bucks remain untouched.
    /// </summary>
    [Theory]
    [InlineData(0, 4, false, 4)]
    [InlineData(0, 5, true, 0)]
    [InlineData(2, 3, true, 3)]
    public void A_quick_fever_is_paid_from_stock_or_with_bucks_and_leaves_the_gauge_alone(int stock, int bucks, bool works, int left)
    {
        (Player.QuickItemCount418, Player.QuickItemPrice418, Player.bucks) = (stock, 5, bucks);
        Player.SetTheHookBarValue = 0.4f;
        Hub.StartQuickSetTheHook();
        GameLoop.Step(60);
        Assert.Equal((works, left), (Power.bPowerMode, Player.bucks));
        // Where the fever was refused, there is no power mode to wait for and this passes at once.
        Await(() => !Screen.reelPanel._isFlickVignette, "the end of power mode");
        Assert.Equal(0.4f, Player.SetTheHookBarValue, 4);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Points_that_fly_into_a_quick_fever_are_kept(bool isLost)
    {
        (Player.QuickItemCount418, Player.SetTheHookBarValue) = (1, 0.4f);
        // The points are sent off before the fever starts, so they arrive while it is under way:
        // 0.4 and 3 points of 0.01 make 0.43, whether or not the fish is lost meanwhile.
        SetTheHookMgr.Instance!.GaugeGet[0].ShowGetPointEffect(3, Screen.Object);
        Hub.StartQuickSetTheHook();
        if (isLost)
            StateManager.Instance!.ChangeState(eState.Failed);
        Await(() => !Screen.reelPanel._isFlickVignette, "the end of power mode");
        Assert.Equal(0.43f, Player.SetTheHookBarValue, 4);
    }

    /// <summary>
    /// A best size of 0 means that the fish was never caught and earns con_new. The tiny 0.01 is
    /// sure to be beaten and earns con_big, while 900 is out of reach and earns no badge.
    /// </summary>
    [Theory]
    [InlineData(1, 0, "con_new")]
    [InlineData(1, 0.01f, "con_big")]
    [InlineData(1, 900, "")]
    [InlineData(501, 0, "con_rare con_new")]
    [InlineData(701, 0, "con_boss con_new")]
    public void Badges_tell_what_is_special(int fish, float best, string expected)
    {
        // The record is kept by the fish's index, not by its number, and has to be set before the
        // fish is hooked.
        Player.SetBestFishSize(Data.GetFishDataOriginal(fish)!.index, best);
        Hook(fish, grade: 2);
        // Sorted by position, so the expected string also fixes which badge stands further left.
        var shown = Gauges.SprIndicateFish.Where(badge => badge.Object.ActiveSelf).OrderBy(badge => badge.Object.LocalPosition.X);
        Assert.Equal(expected, string.Join(' ', shown.Select(badge => badge.Name)));
    }

    /// <summary>
    /// Leaves the gauge one point short and lets a blocked rage bring the rest, so the game itself
    /// notices that it is full.
    /// </summary>
    static void FillFever()
    {
        Player.SetTheHookBarValue = 0.99f;
        SetTheHookMgr.Instance!.CreateBlockCrazyFever(Screen.Object);
    }

    /// <summary>
    /// A whole pause, from its start through 90 frames to the back key that ends it. The last frame
    /// lets the fight take over again.
    /// </summary>
    static void Rest()
    {
        StateManager.Instance!.SavedChangeState(eState.Pause);
        GameLoop.Step(90);
        Hub.popup_control.CheckBackKeyPause();
        GameLoop.Step();
    }

    /// <summary>
    /// The condition is called exactly once before each frame, which
    /// A_pause_at_any_moment_loses_no_fever relies on for its count. After 200 frames the test
    /// fails with the given words, so a state that never comes can't hang it.
    /// </summary>
    static void Await(Func<bool> isSo, string what)
    {
        for (var frames = 0; !isSo(); frames++)
        {
            Assert.True(frames < 200, $"not so: {what}");
            GameLoop.Step();
        }
    }
}
