/*
 * Defines the steps of each lesson as a table indexed by the LessonRules constants. Open builds it
 * from presses, conditions and spoken texts, in the order in which a lesson lists them; FirstFish
 * supplies the longest one. The private helpers below answer what the steps ask about the game:
 * whether a button can be reached, a fish is hooked or gear is worn. They are handed over as
 * functions, so they look at the game when called and not when the table is built.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;
using static Ostrelle.Game.TUTO_Action;

namespace Ostrelle.Game;

/// <summary>What each lesson consists of. The texts lie in "Help", numbered by lesson.</summary>
static class LessonBook
{
    /// <summary>
    /// The first-fish lesson goes on to the marks once the distance is down to 40.
    /// </summary>
    const int FeverDistance = 40;
    /// <summary>
    /// FirstTension is a share of the player's own Tension: with 100, the lesson waits for 30.
    /// </summary>
    const float FirstTension = 0.3f, ReadingTime = 4, CarefulTime = 6;
    const string RepairButton = "220_2_0_orange_btn";

    // pictures of the panel
    const int Badges = 0, Grades = 1, Tension = 2, Line = 3;

    /// <summary>
    /// Looked up on each read, so the table can be built without a battle on screen. Reading a
    /// member through it does need one: the ! only quiets the compiler.
    /// </summary>
    static BattleUI Water => BattleUI.Instance!;
    static CrazyIndicate Rage => Hub.TensionGague_grp.crazyIndicator;
    /// <summary>
    /// None stands in when there is no StateManager, so the conditions compare unequal instead of
    /// failing.
    /// </summary>
    static eState Round => StateManager.Instance?.gameState ?? eState.None;

    public static TUTO_DATA[] Open()
    {
        // A lesson without a line below would stay null in its slot, so a new constant needs its
        // entry here.
        var lessons = new TUTO_DATA[LessonRules.Count];
        lessons[LessonRules.FirstSteps] = new(Press("7_Btn_Road", 0), Press(NextStage), Press("15_Enter_btn"));
        lessons[LessonRules.FirstFish] = new(FirstFish());
        // The first step waits until the aquarium button can really be hit, and only then does the
        // next one ask for it. CanBegin demands a free slot and enough energy, without which the
        // fish could not be kept.
        lessons[LessonRules.Aquarium] = new(
            Try(static () => CanPress("3_Aqua_btn")), Press("3_Aqua_btn", 202), Press("20_EnergyGrowBtn", 206),
            Try(static () => FishTankToAquaPanel.Instance is null), Press("15_NextStage_btn") with { IsWayOn = true })
        { CanBegin = CanKeepFish };
        lessons[LessonRules.GrownFish] = new(Press("162_Aqua_btn", 300), Press("AquariumBackBtn") with { IsClear = true, IsWayOn = true }) { CanBegin = HasFish };
        // The equip step has its own test of being done, by the id of the rod that is worn, and
        // the upgrade step comes after it.
        lessons[LessonRules.Draw] = new(
            Press("160_Gacha_btn", 400), Press("NormalGotchaBtn", 404), Press("GotchaBackBtn"),
            Press("160_Inven_btn", 408), Press("220_rod_equp_btn") with { IsDone = WearsLessonRod }, Press("220_rod_upgrade_btn", 414), Press("181_xBtn"));
        // The badge is explained only after a cast and a hooked fish, when the gauges are shown.
        lessons[LessonRules.Badge] = new(Try(static () => Round == eState.Cast), Watch(IsFishHooked), Say(502, "Badge_1") with { Content = Badges });
        // The second step is met once no RepairPanel is alive.
        lessons[LessonRules.Repair] = new(Press(RepairButton, 600), Try(static () => Living<RepairPanel>.One is null)) { CanBegin = IsGearWorn };
        lessons[LessonRules.Rage] = new(Say(701, RageGauge) with { EndsWithPress = true }, Try(static () => !Rage.IsWaitBlockInput()));
        lessons[LessonRules.RareFish] = new(Say(800, "Rare"));
        lessons[LessonRules.Grades] = new(Say(901, "Grade") with { Content = Grades });
        // The same way as in FirstSteps with a text of its own; NextStage is evaluated again and
        // finds the stage that is next by then.
        lessons[LessonRules.Guide] = new(Press("7_Btn_Road", 1000), Press(NextStage), Press("15_Enter_btn"));
        lessons[LessonRules.Guard] = new(Say(1101));
        lessons[LessonRules.NewLures] = new(Say(1200, "160_Inven_btn"));
        lessons[LessonRules.Spots] = new(Say(1301) with { IsClear = true });
        lessons[LessonRules.GearShop] = new(Say(1400)) { CanBegin = static () => Round != eState.Pause };
        lessons[LessonRules.FreeFishing] = new(Say(1500));
        lessons[LessonRules.League] = new(Say(1600));
        // Content is one of the picture numbers above: 2 for the tension here, 3 for the line in
        // the next lesson.
        lessons[LessonRules.TooTight] = new(Say(1700) with { Content = Tension });
        lessons[LessonRules.TooFar] = new(Say(1800) with { Content = Line });
        // This condition never comes true, so nothing in the table itself completes this lesson or
        // the next.
        lessons[LessonRules.PowerItem] = new(Watch(static () => false));
        lessons[LessonRules.FeverItem] = new(Watch(static () => false));
        return lessons;
    }

    /// <summary>
    /// The order matters: AllowFever is called in the step that waits for the slider, AllowLanding
    /// only after power mode has begun. The tension step also passes when the round leaves Battle,
    /// so a fish that is landed or lost early does not hold it up.
    /// </summary>
    static TUTO_Action[] FirstFish() =>
    [
        Try(static () => Round == eState.Cast, 102),
        Watch(IsFishHooked),
        Say(105) with { Demo = LessonDemo.Hold, EndsWithPress = true },
        // careful hands never get there, and would land the fish before the guide has explained anything
        Try(static () => Round != eState.Battle || GameData.Instance.Tension >= FirstTension * Player.Instance.Tension) with { Lasts = CarefulTime },
        Say(106) with { Demo = LessonDemo.LetGo, EndsWithPress = true },
        Try(static () => GameData.Instance.Distance <= FeverDistance),
        Say(109) with { Demo = LessonDemo.PassMarks, EndsWithPress = true },
        Try(static () => Water.slider.Object.ActiveInHierarchy) with
        {
            Begin = static () => TutorialMgr.Instance!.AllowFever(), Help = static () => TutorialMgr.Instance!.FillFever(),
        },
        Try(static () => FlickActionManager.Instance!.bPowerMode, 112) with { Help = static () => Water.slider.ShowDrag() },
        Try(static () => Round is eState.Catch or eState.Result, 114) with { Begin = static () => TutorialMgr.Instance!.AllowLanding(), Lasts = ReadingTime },
        Try(static () => Round == eState.Result),
        Press("2_CATCH_btn"),
        Press(NextStageOnceStarred, 118),
    ];

    /// <summary>It has come into the picture, and no celebration lies over it any more.</summary>
    static bool CanPress(string button) =>
        Named(button)() is { Object.Position: var place } found && MathF.Abs(place.Y) < Screen.Height / 2 && UiTree.Hit(new(place.X, place.Y)) == found;

    /// <summary>The words would lie over the first star of all while it lands.</summary>
    static Widget? NextStageOnceStarred() => Named("Star_0")() is { Object.LocalScale.X: >= 1 } ? Named("15_NextStage_btn")() : null;

    /// <summary>The gauges are there, and the first leap is over.</summary>
    static bool IsFishHooked() => Hub.IsRootShown(VeskUI_Control.RootGauges)
        && !Water.Tween_TXT_FishOn.ActiveSelf && Fish_Preview.Instance!.IsPossMoveFish();

    /// <summary>An earlier draw may have brought the lesson's rod.</summary>
    static bool WearsLessonRod() => Player.Instance.GetEquippedRodData()?.id == LessonRules.Rod;

    /// <summary>The cast takes some energy, too.</summary>
    static bool CanKeepFish() => AquariumUI.Instance!.EmptySlotState() == AquaRoom.Free && Player.Instance.energy > AquariumRules.FastEnergy;

    /// <summary>
    /// Needs a living AquariumUI, and counts the fish of the aquarium it has on show.
    /// </summary>
    static bool HasFish() => AquariumUI.Instance!.Shown.aqua_list.Count > 0;

    /// <summary>
    /// Rod or line is enough. With nothing equipped the comparison is null &gt; 0, which is false.
    /// </summary>
    static bool IsGearWorn() => Player.Instance.GetEquippedRodData()?.RepairCoins > 0 || Player.Instance.GetEquippedLineData()?.RepairCoins > 0;

    static Widget RageGauge() => Rage.sprGauge;

    /// <summary>
    /// Null without a SelectMapPanel, as the ?. skips the rest of the chain. The index counts from
    /// the first quest: if that were 1001 and the last one 1004, it would be 4, the fifth point on
    /// the road.
    /// </summary>
    static Widget? NextStage() =>
        SelectMapPanel.Instance?.mRoadPoint[Hub.mainQuest_Mamanger.lastQuestID + 1 - MainQuestMgr.FirstQuestID].Object.Get<Widget>();
}
