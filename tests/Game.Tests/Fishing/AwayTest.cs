/*
 * Tests what becomes of a fight when the player leaves the window or asks to close it. The
 * constructor brings each case into the battle scene with a fish on the hook. The tests then post
 * window events through Post and compare the fish's distance before and after many frames, which
 * shows whether the fight stood still. The tests of the cross also check whether the game asks
 * first or quits at once.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>A fish on the hook waits for a player who is elsewhere.</summary>
public sealed class AwayTest : FishingTest
{
    /// <summary>
    /// The number of the lesson. It happens to equal the number of the fish that the constructor
    /// hooks, but the two are unrelated.
    /// </summary>
    const int FirstFish = 1;

    public AwayTest()
    {
        GameMain.Instance!.ChangeScene(GameMain.SceneNum.Battle);
        // The scene change takes frames, and Hook needs a battle that has started and finished
        // loading.
        Wait(static () => BattleUI.Instance is { IsBattleStart: true } && GameMain.Instance is { LoadingEnd: true });
        Hook(fish: 1, grade: 0);
    }

    static float Distance => GameData.Instance.Distance;

    /// <summary>In a lesson there is no pause window, and the fight goes on by itself.</summary>
    [Theory]
    [InlineData(InputKind.FocusLost, InputKind.FocusGained, false)]
    [InlineData(InputKind.Minimised, InputKind.Restored, false)]
    [InlineData(InputKind.FocusLost, InputKind.FocusGained, true)]
    [InlineData(InputKind.Minimised, InputKind.Restored, true)]
    public void The_fight_rests_until_the_player_is_back(InputKind leaves, InputKind returns, bool inLesson)
    {
        if (inLesson)
            StartLesson();
        // Post runs three frames of its own, so the distance is read only after the game has taken
        // in the event.
        Post(leaves);
        var before = Distance;
        // Half a minute of game time, in which a fight that went on would have changed the
        // distance.
        GameLoop.Step(30 * GameTime.TicksPerSecond);
        Assert.Equal(before, Distance);

        Post(returns);
        Assert.Equal(inLesson ? eState.Battle : eState.Pause, State);
        // Outside a lesson, the back key has a pause window to close, and only then does the fight
        // go on. In a lesson the state is already Battle and the key finds nothing to do.
        Assert.Equal(!inLesson, BackKey.Press());
        GameLoop.Step(20);
        Assert.Equal(eState.Battle, State);
        Assert.True(Distance > before);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_cross_asks_before_the_fish_is_lost(bool inLesson)
    {
        if (inLesson)
            StartLesson();
        Post(InputKind.CloseAsked);
        var before = Distance;
        GameLoop.Step(100);
        Assert.Equal((true, false, before), (Hub.popup_control.IsGeneralPopupShown, GameLoop.IsQuitting, Distance));

        // The question from the first request is still open, and asking again counts as a yes.
        Post(InputKind.CloseAsked);
        Assert.True(GameLoop.IsQuitting);
    }

    /// <summary>Until the player has sold it, or let it go.</summary>
    [Fact]
    public void The_cross_asks_before_a_landed_fish_is_lost()
    {
        // An Angler with its default values lands the fish.
        Fight(new());
        foreach (var state in new[] { eState.Catch, eState.Result })
        {
            // The question must be declined at the end of each pass: a second request while it is
            // open would quit the game, and the state Result could no longer be tested.
            GoOnTo(state);
            Post(InputKind.CloseAsked);
            Assert.Equal((true, false), (Hub.popup_control.IsGeneralPopupShown, GameLoop.IsQuitting));
            Hub.popup_control.SetPopup_KeyPressEvent("2_negative_btn");
            GameLoop.Step(2);
        }
        // Once the result has been left there is nothing to lose, so the same request quits
        // without a question.
        LeaveResult();
        GameLoop.Step(2);
        Post(InputKind.CloseAsked);
        Assert.True(GameLoop.IsQuitting);
    }

    /// <summary>It asks about leaving, not about giving up, and only until the result is on its way.</summary>
    [Fact]
    public void The_cross_asks_before_a_run_is_lost()
    {
        var run = TimeAttackBattleUI.Instance!;
        // Set by hand, so that the fight on the hook counts as part of a run without one having
        // been started.
        Hub.timeAttack_Manager.m_bisTimeAttackBattle = true;
        run.StopBattlePopup();
        Close();
        // The question about giving up was opened before the cross was used. The fight goes on and
        // no result shows after the negative answer, so that answer went to the question about
        // leaving.
        Assert.Equal((eState.Battle, false), (State, run.Object.Find("ResultGrp")!.ActiveSelf));

        // A result that is shown but not yet sent can still be lost, so the cross must ask here
        // too.
        run.ShowResult();
        Close();
        Server.Replies[9012] = """{"ret":0}""";
        run.OnClickSendResult(run.Object);
        // LoadingEnd turns false when the game moves on after sending the result; from then on the
        // cross needs no question.
        Wait(static () => !GameMain.Instance!.LoadingEnd);
        Post(InputKind.CloseAsked);
        Assert.True(GameLoop.IsQuitting);

        // Asks to close, checks that the fight rests behind the question for 20 frames, then
        // declines, so that the caller can go on with the run.
        static void Close()
        {
            Post(InputKind.CloseAsked);
            var before = Distance;
            GameLoop.Step(20);
            Assert.Equal((true, false, before), (Hub.popup_control.IsGeneralPopupShown, GameLoop.IsQuitting, Distance));
            Hub.popup_control.SetPopup_KeyPressEvent("2_negative_btn");
            GameLoop.Step(3);
        }
    }

    /// <summary>One that lets the player try something.</summary>
    static void StartLesson()
    {
        // The end flag is taken back first, so that the lesson starts as one that isn't finished
        // yet.
        TutorialMgr.Instance!.SetEndFlag(FirstFish, false);
        TutorialMgr.Instance.StartTutorial(FirstFish);
        // Clicks through the talk until three things hold at once: the lesson runs, the state is
        // Battle and its panel is hidden. The limit of 1000 rounds of 10 frames turns a lesson
        // that is stuck into a failure with a message, where the loop would otherwise never end.
        for (var patience = 0; !(TutorialMgr.IsPlayingTutorial && State == eState.Battle && !TutorialMgr.Instance.goTutorialPanel.IsShown); patience++)
        {
            Assert.True(patience < 1000, "the lesson never lets the player try");
            GameLoop.Step(10);
            TutorialMgr.Instance.OnClickTalk(BattleUI.Instance!.Object);
        }
    }

    /// <summary>
    /// The three frames let the game handle the event before the caller looks at the result.
    /// </summary>
    static void Post(InputKind what)
    {
        Input.Post(new(what));
        GameLoop.Step(3);
    }
}
