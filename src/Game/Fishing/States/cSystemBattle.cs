/*
 * Runs the fight from bite to landing or loss. Start clears what an earlier fight left in the
 * fields, because StateManager keeps one object for all rounds. Update turns the reel's angle into
 * turns and passes them to Struggle, unless the distance has already decided the fight. Land and
 * Lose only ask for the next state, which begins on the following frame, where End cleans up.
 * Power mode runs alongside, switched after the struggle by CheckSetTheHookAction.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// The fight. Every frame reads the reel, lands or loses the fish, and then looks at rage, distance, tension and stamina, in
/// this order. Each of these has a file of its own.
/// </summary>
public sealed partial class cSystemBattle : GameSystem
{
    const float HintDelay = 1.5f;

    // why a fight was lost, for the player and for the log
    const int TooFar = 1, TooFarCause = 3, TooTight = 2;

    /// <summary>
    /// The reel's angle in degrees at the last frame, and the seconds the reel has been let go in
    /// power mode.
    /// </summary>
    float prevRollCnt, fPowerModeIdelTime;

    /// <summary>The fish has neither pull nor speed, and no rage.</summary>
    bool powerMode;

    /// <summary>In the first quests the fight stands still where the line would snap.</summary>
    bool bFreezeBattle;

    static ReelControl Reel => Screen.reelControl;
    static SetTheHookMgr Marks => SetTheHookMgr.Instance!;
    static FlickActionManager PowerClock => FlickActionManager.Instance!;
    static MapSetting Map => MapManager.Instance!.mapSetting!;

    /// <summary>
    /// Rival battles don't count as early game, so there the line can snap even in the first
    /// quests.
    /// </summary>
    static bool IsEarlyGame => Hub.mainQuest_Mamanger.lastQuestID <= 1006 && !Hub.rival_Manager.m_bIsRivalBattle;

    public override void Start()
    {
        FishStateManager.Instance.StartState();
        PowerClock.exMaxFlickTime = (Lure.lureData?.flickTimePlus ?? 0) + Hub.GetReelPlus(3);
        Screen.SetMsgManager(2, true);
        Effects.bite.Show();
        Effects.fishBattle.Show();
        Hub.ResetFerverValue();
        UseItems();
        vibrate = false;
        // Takes the present angle as zero point; otherwise the first frame would count all the
        // turning done before the bite.
        prevRollCnt = Reel.rotateAngle;
        Hub.ShowBattleGauge();
        Hub.SetLineFeet((int)Fight.Distance);
        Hub.SetTensionValue(0, false);
        Popups.m_iPopupState_Battle = 0;
        Screen.PlaySoundBattle();
        Marks.ResetHook();
        ResetCrazy();
        OpenLog();
        vipChance = reelChance = bFreezeBattle = false;
        // Goes through the method so that the rod's flag is cleared along with the field.
        SetPowerMode(false);
        (maxTension_stTime, fFishMoveTime, fPowerModeIdelTime, sinceBite) = (0, 0, 0, 0);
        Hub.ShakeTensionOnce();
        Hub.PrepareFight();
        Screen.Touch_indicator.SetActive(false);
        // Comparing with false lets a missing Lessons count as a finished tutorial, so the slot is
        // on then too.
        if (!TutorialMgr.IsPlayingTutorial && Lessons?.isEndTutorial(LessonRules.FirstFish) != false)
            Hub.TensionGague_grp.QuickItemSlot.TurnOn();
    }

    public override void Update()
    {
        var state = Reel.reelState;
        if (state == 0)
            Reel.ReleaseReel();
        // A quarter turn of 90 degrees gives 0.25.
        var turns = (Reel.rotateAngle - prevRollCnt) / 360;
        // Stored before the early return below, so that after a backward turn the next frame
        // measures from the new angle.
        prevRollCnt = Reel.rotateAngle;
        // turned backwards, as after a pause
        if (turns < 0)
            return;
        Server.BattleLogReeling(turns);
        // Judges the distance that the previous frame's struggle left, so a fish brought to 0 is
        // landed one frame later.
        if (Fight.Distance <= 0)
            Land();
        else if (Fight.Distance > Map.lineSnapDistance)
            Lose(TooFar, TooFarCause);
        else
            Struggle(turns, state);
        // Runs even when the fight was decided just above, since the state changes only on the
        // next frame.
        CheckSetTheHookAction();
        Line.SetLinePoint(2, Lure.Object.Position);
    }

    /// <summary>
    /// Also called when the round is given up under a pause, but not when a pause is merely laid
    /// over the fight, which keeps its fields.
    /// </summary>
    public override void End(eState nextState)
    {
        Screen.Touch_indicator.SetActive(false);
        Hub.SetTensionValue(0, false);
        Marks.EndBattle();
        Hub.RestoreSetTheHook();
        HideHints();
        Screen.ShowUIReel(false);
        Screen.ShowReelIcon(false);
        Effects.DestoryAllParticle();
        Hub.ShowOFF_FlickAction();
        Reel.ReelChangeColor(0);
        EndPowerMode();
        prevRollCnt = 0;
        SetPowerMode(false);
        Fight.Tension = 0;
        // After a catch the lure stays where it is, because the lift starts from there.
        if (nextState is eState.Failed or eState.FinishRivalBattle)
        {
            HangLure();
            Sounds?.StopSnd_ReelWind();
        }
        Hub.EndBuffs();
        // Boosters last for one fight; UseItems sets them anew.
        Player.StrengthBooster = Player.TensionBooster = false;
        Hub.TensionGague_grp.QuickItemSlot.TurnOff();
    }

    /// <summary>
    /// The order matters. CheckGuard sets guardEnable, which distance and tension read in the same
    /// frame. CheckDistance refreshes the fish's pull, which CheckTension needs. Stamina comes
    /// last, so tiring weakens the fish from the next frame on.
    /// </summary>
    void Struggle(float turns, int state)
    {
        ShowHint(state);
        CheckGuard();
        CheckDistance(turns, state);
        CheckTension(turns, state);
        CheckFishHP(turns, state);
    }

    static void Land()
    {
        Fight.Distance = Fight.Tension = 0;
        Round.ChangeState(eState.Catch);
        Hub.Root_Battle_Pause_Btn.SetActive(false);
        Sounds?.StopSnd_ReelWind();
    }

    /// <summary>
    /// The two numbers differ by reader: a fish too far away is 1 for the popup and 3 for the log,
    /// while a snapped line is 2 for both.
    /// </summary>
    static void Lose(int why, int cause)
    {
        Popups.m_iPopupState_Battle = why;
        Server.m_iLogFailCause = cause;
        Fight.Tension = 0;
        Round.ChangeState(eState.Failed);
    }

    void UseItems()
    {
        // Reel items are only counted here; each is taken from the inventory when it saves the
        // line.
        reelChanceCnt = Player.UseReelItem ? Player.inventory.GetItemCountFromID(PrizeIds.ReelItem) : 0;
        if (Player.UseLineCoating && Use(PrizeIds.LineCoating))
            Player.SetTheHookBarValue = 1;
        // The switch is tested first, so an item is used up only if the player has turned it on.
        // With none in stock the booster stays off.
        Player.StrengthBooster = Player.UseStrengthBooster && Use(PrizeIds.StrengthBooster);
        Player.TensionBooster = Player.UseTensionBooster && Use(PrizeIds.TensionBooster);

        static bool Use(int item)
        {
            if (Player.inventory.GetItemCountFromID(item) <= 0)
                return false;
            Player.RemoveItemFromID(item, 1);
            return true;
        }
    }

    static void OpenLog()
    {
        var fish = Fight.fishdata;
        Fight.battleTime = 0;
        // Items are logged by id alone; fish add grade, size, price and whether they exceed their
        // base size.
        if (fish.id >= FishRules.FirstItem)
            Server.InitBattleLog(fish.id);
        else
            Server.InitBattleLog(fish.id, fish.level, fish.Size, fish.baseSize < fish.Size, Hub.GetFishPrice(fish.id, fish.priceRatio, fish.Size));
    }

    // ---- power mode

    /// <summary>Who lets go of the reel in power mode is reminded of it.</summary>
    void ShowHint(int state)
    {
        // Touching the reel starts the count again, so only 1.5 seconds of letting go without a
        // break bring the hint.
        if (!powerMode || state != 0)
            fPowerModeIdelTime = 0;
        else
            fPowerModeIdelTime += GameTime.Delta;
        Screen.Touch_indicator.SetActive(fPowerModeIdelTime >= HintDelay);
    }

    /// <summary>Power mode begins with the glowing edge of the screen and ends with its clock.</summary>
    void CheckSetTheHookAction()
    {
        // While the edge glows, the first frame begins power mode, later ones show the clock,
        // where 50 fills the gauge to 0.5, and the stopped clock ends it.
        if (!Screen.reelPanel._isFlickVignette)
            return;
        if (!powerMode)
            BeginPowerMode();
        else if (PowerClock.bFlickAction)
            Screen.flickActionUI.SetFlickGaugeValue(PowerClock.actionValue * 0.01f);
        else
            LeavePowerMode();
    }

    void BeginPowerMode()
    {
        // Struggle has already run in this frame, so the fish loses its pull and speed from the
        // next one.
        SetPowerMode(true);
        Reel.ReelChangeColor(1);
        Screen.flickActionUI.prf_ficksuccess.Object.SetActive(true);
        Screen.flickActionUI.prf_ficksuccess.SetFlickSucceEnable();
        Screen.PlaySetTheHookExplosion();
        Screen.Reel_Spin_Indicate.SetActive(false);
        Marks.ResetHook();
        Server.BattleLogAddFeverCount();
    }

    void LeavePowerMode()
    {
        Hub.ShowOFF_FlickAction();
        Screen.flickActionUI.EndFlickAnim();
        Screen.flickActionUI.EndFlickGuage();
        SetPowerMode(false);
        Reel.ReelChangeColor(0);
        Hub.RestoreSetTheHook();
        Screen.Reel_Spin_Indicate.SetActive(false);
    }

    /// <summary>
    /// The rod keeps its own copy of the flag; setting both here keeps them equal.
    /// </summary>
    void SetPowerMode(bool on) => powerMode = Rod.m_bIsPowerMode = on;
}
