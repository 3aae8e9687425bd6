/*
 * Readies the water for a new cast, then waits for the swipe. Start clears the last fight and lays
 * out spots, screen and quest; Update then passes a row of gates before IsReady turns true. From
 * there Arm counts up to the swipe prompt and Cast carries a swipe on to the rod. The touch
 * methods only measure the swipe: StartFishing leaves its wish in bSetCastTrue, and a later Update
 * acts on it. Once the rod reports the cast, energy and equipment decide between the Cast state
 * and a refusal that leaves the player here.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The rod is ready: a swipe up casts.</summary>
public sealed class cSystemIdle : GameSystem
{
    /// <summary>
    /// With a height of 1000, a way of more than 200 casts, one over 15 and up to 200 brings the
    /// hint about short swipes, and 15 or less does nothing.
    /// </summary>
    const float ArmingTime = 0.3f, SwipeLength = Ostrelle.Engine.Screen.Height / 5, Twitch = 15;

    /// <summary>
    /// Start leaves bIsLoadingMap and isGoalDue alone. The first stays true from the first check of
    /// the map on, and so tells the arrival from later rounds.
    /// </summary>
    bool bIsLoadingMap, bBegenTouch, bSetCastTrue, isArmed, isGoalDue;
    float begin_y, fCanCastTime;

    /// <summary>All that the water has to tell first is told.</summary>
    public bool IsReady { get; private set; }

    /// <summary>The swipe was made, and the rod is on its way.</summary>
    public bool IsCasting => bSetCastTrue || Rod.CheckCast();

    static MainQuestMgr Quests => Hub.mainQuest_Mamanger;
    static bool IsCovered => !Hub.IsEnableSceneTouchEvent() || Hub.IsSetting;

    public override void Start()
    {
        bBegenTouch = bSetCastTrue = isArmed = IsReady = false;
        fCanCastTime = 0;
        Screen.ResetBattleCameraView();
        LiftAniManager.Instance!.RemoveLiftFish();
        GlobalData.UnLoadResource();
        Server.Energy_Sync();
        Screen.ShowCastPanel(false);
        RunOverlay.Current?.InitRound();
        ClearFight();
        ShowSpots();
        ShowScreen();
        ContinueQuest();
    }

    public override void Update()
    {
        IsReady = false;
        // The order matters, as the checks stop at the first that holds and some of them act:
        // IsTournamentOver may open a popup, and IsMapLoading starts the zoom and marks the map as
        // visited. While a quest is busy, the zoom therefore isn't started.
        if (IsTournamentOver() || IsQuestBusy() || IsMapLoading() || Hub.bLoadingFadeOn || Screen.IsArriving)
            return;
        // The goal waits until the arrival has passed, as Screen.IsArriving returns above. The
        // flag falls first, so the window is asked for once.
        if (isGoalDue)
        {
            isGoalDue = false;
            StageInfoPopup.Instance?.ShowQuest(Quests.currentQuestNumber - MainQuestMgr.FirstQuestID, true);
            return;
        }
        if (!QuestPopup.CheckViewQuest() || !Screen.IsBattleStart)
            return;
        IsReady = true;
        Hub.m_bBlockCheck = Popups.bRankUpBlock = false;
        // a finger that was down on a window begins its way where the window closes
        if (IsCovered && Input.Touches.Count > 0)
            begin_y = Input.Touches[0].Position.Y;
        // While a lesson plays or the prompt's parent is hidden, the count stands still but keeps
        // its value.
        if (!TutorialMgr.IsPlayingTutorial && Screen.Swpie_prf.ActiveSelf)
            Arm();
        // Runs even when Arm is skipped, so a cast already under way goes on.
        Cast();
    }

    public override void End(eState nextState)
    {
        Screen.EquipmentWindow_grp.Object.SetActive(false);
        Screen.ShowQuestInfoWindow(false);
        Hub.SetBuffIcon(-1, false);
        // At the end of a duel or time attack the line stays joined to the rod; on other ways out
        // it is let go, and ClearFight joins it again on return.
        if (nextState != eState.FinishRivalBattle)
            Lure.ConnectRodEdge(false);
        Screen.EnergyBarInfo.Show(false);
    }

    public override void TouchBegin(Touch touch)
    {
        if (!CanSwipe())
            return;
        begin_y = touch.Position.Y;
        bBegenTouch = true;
    }

    public override void TouchEnded(Touch touch)
    {
        // Read before the flag falls: one begin serves one end, and a finger that went down before
        // the prompt was armed never casts.
        var isSwipe = bBegenTouch && CanSwipe() && !IsCovered;
        bBegenTouch = false;
        // Positive is upwards. A swipe down gives a negative way and meets neither limit.
        var way = touch.Position.Y - begin_y;
        if (isSwipe && way > SwipeLength)
            StartFishing();
        else if (isSwipe && way > Twitch)
            Screen.InviteToSwipe(wasTooShort: true);
    }

    /// <summary>Asks for a cast. Before the prompt has been seen it is not heard.</summary>
    public void StartFishing()
    {
        if (fCanCastTime < ArmingTime)
            return;
        // Only notes the wish; Cast hands it to the rod in Update, once the gates there are open.
        // The collider goes off now, and Refuse or the next Start turns it on again.
        bSetCastTrue = true;
        Screen.BattleSceneCollder.SetActive(false);
        Screen.OnPress_BattleScene();
    }

    /// <summary>
    /// Without lessons the comparison gives true, so only a lesson that says no holds the swipe
    /// back.
    /// </summary>
    bool CanSwipe() => fCanCastTime >= ArmingTime && Lessons?.IsPossSwipe() != false;

    // ---- the beginning

    static void ClearFight()
    {
        Screen.StopBGMSoundAll();
        Sounds?.StopSnd_ReelWind();
        Screen.Swipe_Ani.SetActive(false);
        Screen.InviteToSwipe(wasTooShort: false);
        Screen.ShowUIReel(false);
        Lure.ConnectRodEdge(true);
        Effects.DestoryAllParticle();
        Fish_Preview.Instance!.ShowOffBattleFishOrItem();
        Hub.ShowBattleBase();
        // the last trip may have ended in the middle of a fight, as when a duel's time is over
        HideHints();
        EndPowerMode();
        Player.TempPowerUpStr = 0;
        Player.PowerUpDistanceKeepTime = Player.SavedSetTheHookBarValue = 0;
        (Screen.castBonusType, Screen.checkNewFish) = (-1, 0);
    }

    static void ShowSpots()
    {
        // Deals the bonuses anew on each call. StartLesson calls this a second time, so it must
        // bear being repeated within one round.
        if (Spots is { } spots)
        {
            spots.resetBonusPoint();
            spots.Object.SetActive(true);
            Screen.Tween_TXT_Bonus.SetActive(false);
            Hub.ShowOffSetTheHookSlider();
        }
        Screen.Tween_TXT_PermonBonus.SetActive(false);
    }

    static void ShowScreen()
    {
        Screen.EquipmentWindow_grp.Object.SetActive(!Hub.NoUIBattle);
        Screen.ShowQuestInfoWindow(!Hub.NoUIBattle);
        Screen.BattleSceneCollder.SetActive(true);
        Screen.OnRelease_BattleScene();
        Screen.SetQuestInfo();
        Screen.EquipmentWindow_grp.ChangeData();
        // Stays up until Arm takes it down together with showing the prompt.
        Screen.BlockPanel.SetActive(true);
        Hub.InitMeterFlickAction();
        Hub.HideBuffMarks();
        View.ResetLookAtLure();
        Hub.TensionGague_grp.QuickItemSlot.TurnOff();
        Screen.ResetVipAuto();
        Screen.EnergyBarInfo.Show(true);
        Player.UseOnePeromon = Player.UseOneLuckyItem = false;
        Hub.SetBuffIcon(-1, true);
        EventManager.Instance?.ResetFishing();
    }

    void ContinueQuest()
    {
        if (!Hub.m_bIsBattleQuest)
            return;
        var map = Hub.GetGameMain.SelectMap;
        // Holds only before the first map check of this state, on a map beyond the first, with
        // nothing caught there yet. The album counts from the first map: FirstMap + 2 asks for
        // entry 2.
        var isNew = !bIsLoadingMap && map > RoadRules.FirstMap && Hub.spotAlbumQuestt_Mgr.GetCatchFishCount(map - RoadRules.FirstMap) == 0;
        if (Quests.IsEndCurrentQuest())
            Quests.SendQuestDone(Quests.currentQuestNumber);
        else if (isNew || Quests.m_bIsShowDescInMap)
        {
            // A new map without a description still gets its arrival, but no goal window
            // afterwards.
            isGoalDue = Quests.m_bIsShowDescInMap;
            Screen.ShowArrival(map, isNew);
        }
    }

    // ---- waiting for the swipe

    /// <summary>It is said when nothing else is open or on its way: the answer to a repair would take its place.</summary>
    bool IsTournamentOver()
    {
        // Gives true even while the popup can't be opened yet, so Update stays blocked and asks
        // again in the next frame.
        if (!Hub.mTournamentDataMgr.IsCurrentOver)
            return false;
        if (Hub.IsEnableSceneTouchEvent() && !Server.NetworkLocked)
            Hub.EndTournamentPopup();
        return true;
    }

    static bool IsQuestBusy() => Hub.m_bIsBattleQuest && (Quests.m_bSendEndQuest || StageInfoPopup.Instance is { IsActive: true });

    /// <summary>Once on each trip the view draws back from the water while the loading picture fades.</summary>
    bool IsMapLoading()
    {
        var fish = Fish_Preview.Instance!;
        // Must come before the flag is set. If no fade is running at the first check, this state
        // never starts the zoom.
        if (!bIsLoadingMap && Hub.bLoadingFadeOn)
            fish.StartLoadingZoom();
        bIsLoadingMap = true;
        return fish.m_bIsPlayingLoadingZoom;
    }

    void Arm()
    {
        // The frame that fills the count only adds to it; the prompt comes with the next call, and
        // isArmed keeps it from coming twice in one round.
        if (fCanCastTime < ArmingTime)
            fCanCastTime += GameTime.Delta;
        else if (!isArmed)
        {
            isArmed = true;
            Screen.BlockPanel.SetActive(false);
            StartLesson();
            Screen.Swipe_Ani.SetActive(true);
            Hub.ShowSwipeNew();
        }
    }

    static void StartLesson()
    {
        if (Lessons is not { } lessons)
            return;
        if (!Hub.m_bIsBattleQuest)
        {
            if (Hub.IsFreeFishing())
                lessons.StartTutorial(LessonRules.FreeFishing);
            return;
        }
        // The stage number of the quest serves as the lesson number, so only stages listed in
        // OfStages have a lesson.
        var lesson = RoadRules.StageOf(Quests.currentQuestNumber);
        if (!LessonRules.OfStages.Contains(lesson))
            return;
        lessons.StartTutorial(lesson);
        // StartTutorial alone doesn't prove that the lesson runs, so IsLesson is asked before the
        // spots are laid out again.
        if (lesson != LessonRules.Spots || !IsLesson(LessonRules.Spots))
            return;
        Screen.CheckCastingSpot();
        ShowSpots();
    }

    void Cast()
    {
        // The cast takes several frames: the first hands the wish to the rod, the later ones ask
        // CheckCast until it answers true.
        if (bSetCastTrue)
        {
            bSetCastTrue = false;
            Rod.SetCastState(true);
            return;
        }
        if (!Rod.CheckCast())
            return;
        Rod.SetCast();
        // Energy equal to the cost is enough: with a cost of 5, 5 passes and 4 is refused.
        if (Player.energy < Hub.spendEnergy[Hub.selectMapControl.energyCode])
        {
            Refuse(PopupType.YesNo, MessageBook.EnergyShort);
            return;
        }
        if (Hub.IsCheckBattleEquip() && !CheckEquipment())
            return;
        Round.ChangeState(eState.Cast);
    }

    static bool CheckEquipment()
    {
        // The pattern fails for a missing rod as well as for one with a duration of 0. Only the
        // first fault in the order rod, line, lure is told.
        if (Player.GetEquippedRodData() is not { curDuration: > 0 })
            Refuse(PopupType.YesNo, MessageBook.BrokenRod);
        else if (Player.GetEquippedLineData() is not { curDuration: > 0 })
            Refuse(PopupType.YesNo, MessageBook.BrokenLine);
        else if (!Player.inventory.IsEquippedLure())
            Refuse(PopupType.OK, MessageBook.NoLure);
        else
            return true;
        return false;
    }

    static void Refuse(PopupType buttons, int message)
    {
        // Undoes what StartFishing did to the collider and the press. The state stays Idle, so the
        // player can swipe again.
        Screen.BattleSceneCollder.SetActive(true);
        Screen.OnRelease_BattleScene();
        Popups.ShowGeneralPopup(buttons, message);
    }
}
