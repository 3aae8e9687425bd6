/*
 * Plays a time attack on the water with a clock that the test moves by hand, so minutes pass
 * without waiting. The constructor sets the clock and the list of fish before it goes to the
 * water, then steps until the round has been announced. Each test hooks the fish that the run asks
 * for and then ends, or tries to end, the run.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>A time attack on the water: its clock, its fish, and the ways out.</summary>
public sealed class TimeAttackRunTest : FishingTest
{
    readonly SetClock clock = new(new(2026, 12, 25, 12, 0, 0));

    static TimeAttackBattleUI Overlay => TimeAttackBattleUI.Instance!;
    static FishRun Run => Hub.timeAttack_Manager.Run;
    static bool IsOver => Overlay.Object.Find("ResultGrp")!.ActiveSelf;

    public TimeAttackRunTest()
    {
        Platform.Clock = clock;
        Hub.timeAttack_Manager.SetTimeAttackFish(7, "1,0,2,0,3,0,4,0,5,0");
        Hub.timeAttack_Manager.m_bisTimeAttackBattle = Hub.NoUIBattle = true;
        GoTo(201);
        for (var frames = 0; !Overlay.bRoundAniEnd; frames++)
        {
            Assert.True(frames < 400, "the round is never announced");
            GameLoop.Step();
        }
    }

    [Fact]
    public void When_time_is_up_a_fight_ends_but_a_landed_fish_counts()
    {
        Hook(Run.Fish, Run.Grade);
        // One second before the limit of five minutes: the fish is landed in time, and the two
        // seconds added later pass the limit while it is still being shown.
        clock.Move(TimeSpan.FromSeconds(299));
        GameLoop.Step(2);
        Assert.False(IsOver);
        Fight(new());
        Assert.Equal(eState.Catch, State);
        GameLoop.Step(2);
        Assert.False(Hub.IsRootShown(VeskUI_Control.RootGauges), "the gauges lie over the catch");
        clock.Move(TimeSpan.FromSeconds(2));
        GameLoop.Step(2);
        // Time is up, yet the run waits for the catch to finish and keeps the 299 seconds of the
        // landing.
        Assert.Equal((false, 1, 299_000), (IsOver, Run.Landed, Run.currentBattleLastTime));
        for (var frames = 0; !IsOver; frames++)
        {
            Assert.True(frames < 1000, $"the run goes on in {State}");
            GameLoop.Step();
        }
        Assert.Equal(1, Run.Landed);
    }

    [Fact]
    public void Only_the_answer_to_its_own_question_ends_it()
    {
        Hook(Run.Fish, Run.Grade);
        // A question with another number: its "no" must neither end the run nor disturb the fight.
        Hub.popup_control.ShowGeneralPopup(PopupType.YesNo, 71);
        Hub.popup_control.SetPopup_KeyPressEvent("2_negative_btn");
        GameLoop.Step(2);
        Assert.Equal((eState.Battle, false), (State, IsOver));

        Overlay.StopBattlePopup();
        GameLoop.Step(2);
        Assert.Equal(eState.Pause, State);
        Hub.popup_control.SetPopup_KeyPressEvent("2_negative_btn");
        GameLoop.Step(2);
        Assert.Equal((eState.Battle, false), (State, IsOver));

        Overlay.StopBattlePopup();
        GameLoop.Step(2);
        Hub.popup_control.SetPopup_KeyPressEvent("2_positive_btn");
        // No tick in between: the answer itself ends the run.
        Assert.True(IsOver);
    }

    public override void Dispose()
    {
        // The clock belongs to the whole program and must not stay set for the next test.
        Platform.Clock = new();
        base.Dispose();
    }
}
