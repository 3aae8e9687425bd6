/*
 * Plays rounds, contests, level-ups and a change of day on the client, with a game server started
 * by the test behind it. The constructor gives one hand-moved clock to server and platform, so
 * both sides agree on the time, and then brings the game past its lessons. A test acts on the
 * client and lets Wait or GoOnTo run until the expected state or answer is there. Contest tests
 * start with EnterContest, which needs the list of contests before it can set the clock.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>A whole round with the game server behind it.</summary>
public sealed class ServedRoundTest : FishingTest
{
    readonly PlayedClock clock = new();

    public ServedRoundTest()
    {
        StartServer(options => options with { Time = clock });
        Platform.Clock = clock;
        // One minute before midnight, so that a small move reaches the next day: 23:59 plus two
        // minutes is 00:01.
        clock.GoOnTo(new(23, 59, 0));
        Player.Reset();
        StartGame();
        SkipLessons();
    }

    [Fact]
    public void A_round_costs_its_energy_one_lure_a_little_wear_and_the_help_that_was_called()
    {
        GoTo(101);
        // worn is already the expected value, one below the present curDuration, while energy and
        // lures are the counts before the round and are lowered in the checks.
        var (energy, lures, worn) = (Player.energy, Player.GetRemainLureCount(301), Player.GetEquippedRodData()!.curDuration - 1);
        ExtRandom.Seed(3);
        GameLoop.Step(40);
        StateManager.Instance!.StartFishing();
        GoOnTo(eState.Battle);
        var bucks = Player.bucks;
        Assert.Equal(0, Player.QuickItemCount417);
        // The count of item 417 is zero, so the help has to be paid for: bucks, read just before,
        // must fall by 5.
        Hub.StartTempPower();
        Fight(new());
        Assert.Equal(eState.Catch, State);
        GoOnTo(eState.Idle);
        Wait(() => Player.GetRemainLureCount(301) == lures - 1);

        // With the inventory emptied first, the lures and the rod compared below must come from
        // the server's answer and not from what the client counted itself.
        Player.inventory.Reset();
        Net.SetJsonData(5002, new Protocol.Json_5002 { type = 0 }, false);
        Net.Energy_Sync();
        Wait(() => Player.GetEquippedRodData()?.IsOwned == true && Player.energy == energy - 1);
        Assert.Equal((lures - 1, worn), (Player.GetRemainLureCount(301), Player.GetEquippedRodData()!.curDuration));
        // the first of its kind has brought one
        Assert.Equal(bucks - 5 + 1, Player.bucks);
    }

    /// <summary>A result may stay open until another one runs at the same hour.</summary>
    [Fact]
    public void A_contest_is_over_with_its_last_second_and_for_good()
    {
        EnterContest();
        Assert.False(Contests.IsCurrentOver);
        clock.Move(TimeSpan.FromDays(1));
        AskForContests();
        Assert.True(Contests.IsCurrentOver);

        EnterContest();
        // The end time itself no longer belongs to the contest: one second before tEndTime it
        // still runs, at tEndTime it is over.
        clock.GoOnTo(Hour(Contests.CurrentTournament!.tEndTime) - TimeSpan.FromSeconds(1));
        Assert.False(Contests.IsCurrentOver);
        clock.Move(TimeSpan.FromSeconds(1));
        Assert.True(Contests.IsCurrentOver);
    }

    /// <summary>What opens by itself waits for free hands.</summary>
    [Fact]
    public void A_new_level_takes_no_cast()
    {
        GameMain.Instance!.ChangeScene(GameMain.SceneNum.Battle);
        Wait(static () => Hub.IsInBattle && BattleUI.Instance is { Swpie_prf.ActiveSelf: true });
        GameLoop.Step(40);
        // The pointer goes down before the rank is celebrated and is lifted after it, so a window
        // that did not wait would come in the middle of the gesture and take the cast.
        Input.Post(new(InputKind.PointerDown, new(0, -100)));
        GameLoop.Step(2);
        Hub.popup_control.CelebrateRank(1, 2);
        GameLoop.Step(10);
        Input.Post(new(InputKind.PointerMove, new(0, 200)));
        Input.Post(new(InputKind.PointerUp, new(0, 200)));
        GoOnTo(eState.Cast);
        Assert.Null(Living<RankUp_Panel>.One);

        StateManager.Instance!.ChangeState(eState.Idle);
        Wait(static () => Living<RankUp_Panel>.One is not null);
    }

    [Fact]
    public void A_new_level_comes_after_all_that_the_water_has_to_tell()
    {
        (Hub.m_bIsBattleQuest, Hub.mainQuest_Mamanger.m_bIsShowDescInMap) = (true, true);
        GameMain.Instance!.ChangeScene(GameMain.SceneNum.Battle);
        Hub.popup_control.CelebrateRank(1, 2);
        Wait(static () => StageInfoPopup.Instance!.IsActive);
        Assert.Null(Living<RankUp_Panel>.One);

        StageInfoPopup.Instance!.ClosePoupup();
        Wait(static () => Living<RankUp_Panel>.One is not null);
    }

    [Fact]
    public void A_new_level_lets_the_guide_finish()
    {
        const int freeFishing = 15;
        GameMain.Instance!.ChangeScene(GameMain.SceneNum.Battle);
        Wait(static () => Hub.IsInBattle && BattleUI.Instance is { Swpie_prf.ActiveSelf: true });
        var guide = TutorialMgr.Instance!;
        // The constructor has skipped the lessons, so the end flag is taken back before the guide
        // is started.
        guide.SetEndFlag(freeFishing, false);
        guide.StartTutorial(freeFishing);
        Wait(() => guide.IsWaiting);
        Hub.popup_control.CelebrateRank(1, 2);
        GameLoop.Step(10);
        Assert.Null(Living<RankUp_Panel>.One);

        guide.Leave();
        Wait(static () => Living<RankUp_Panel>.One is not null);
    }

    [Fact]
    public void A_new_day_begins_on_the_water_too()
    {
        GameMain.Instance!.ChangeScene(GameMain.SceneNum.Battle);
        Wait(() => Hub.IsInBattle);
        var missions = Hub.mDailyMissionEvent;
        missions.CheckDailyMission(MissionRules.RareFish);
        Wait(missions.CheckExistDailyMissionComplete);

        clock.Move(TimeSpan.FromMinutes(2));
        Wait(() => !missions.CheckExistDailyMissionComplete());
        // Completing the same mission again shows that the new day counts afresh.
        missions.CheckDailyMission(MissionRules.RareFish);
        Wait(missions.CheckExistDailyMissionComplete);
    }

    [Fact]
    public void A_time_attack_tells_its_place_and_leads_back_to_its_window()
    {
        Hub.popup_control.OpenTimeAttackPopup();
        Wait(() => !Net.IsAsked);
        Hub.popup_control.CelebrateRank(1, 2);
        TimeAttackPopup.Instance!.OnClickButton(new("11_bt_go"));
        Wait(() => TimeAttackBattleUI.Instance is { bRoundAniEnd: true });
        Assert.Null(Living<RankUp_Panel>.One);
        var (race, run, shells) = (TimeAttackBattleUI.Instance!, Hub.timeAttack_Manager.Run, Player.GotchaPoint);
        Hook(run.Fish, run.Grade);
        Fight(new());
        GoOnTo(eState.Idle);
        Wait(() => race.bRoundAniEnd);

        race.StopBattlePopup();
        Hub.popup_control.SetPopup_KeyPressEvent("2_positive_btn");
        race.OnClickSendResult(race.Object);
        Wait(() => Living<TimeAttackFinish>.One is not null);
        // The condition itself works the back key at each try. It holds once no window is left,
        // because the ?. then yields null.
        Wait(() => Living<TimeAttackFinish>.One?.CheckBackKey() is null);
        Assert.Equal(shells + 3, Player.GotchaPoint);
        Wait(() => Hub.IsInLobby && TimeAttackPopup.Instance is not null);
    }

    public override void Dispose()
    {
        base.Dispose();
        // Platform.Clock is shared by the whole process, so without this the next test would start
        // with the clock moved here.
        Platform.Clock = new();
    }

    static TournamentDataMgr Contests => Hub.mTournamentDataMgr;

    /// <summary>The player's own, at its beginning.</summary>
    void EnterContest()
    {
        // The list is asked for twice: the first answer gives the start time, the second is
        // fetched once the clock stands at it.
        AskForContests();
        clock.GoOnTo(Hour(Contests.GetMyTournamentData()!.tStTime));
        AskForContests();
        Contests.SetCurrentTournament(Contests.m_iMyTournamentIndex);
        Hub.m_bIsTournament = true;
    }

    static void AskForContests()
    {
        Contests.RequestTournamentList(false);
        Wait(static () => Contests.m_iMyTournamentIndex >= 0);
    }

    /// <summary>
    /// Splits a time packed as HHMMSS: 93005 gives 93005 / 10000 = 9, 930 % 100 = 30 and 93005 %
    /// 100 = 5, thus 09:30:05.
    /// </summary>
    static TimeSpan Hour(int time) => new(time / 10000, time / 100 % 100, time % 100);
}
