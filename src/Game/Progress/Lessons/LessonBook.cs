using Ostrelle.Engine;
using static Ostrelle.Game.TUTO_Action;

namespace Ostrelle.Game;

/// <summary>What each lesson consists of. The texts lie in "Help", numbered by lesson.</summary>
static class LessonBook
{
    const int FeverDistance = 40;
    const float FirstTension = 0.3f;
    const string RepairButton = "220_2_0_orange_btn";

    // pictures of the panel
    const int Badges = 0, Grades = 1, Tension = 2, Line = 3;

    static BattleUI Water => BattleUI.Instance!;
    static CrazyIndicate Rage => Hub.TensionGague_grp.crazyIndicator;
    static eState Round => StateManager.Instance?.gameState ?? eState.None;

    public static TUTO_DATA[] Open()
    {
        var lessons = new TUTO_DATA[TutorialMgr.Lessons];
        lessons[0] = new(Say(0), Press("7_Btn_Road"), Press(NextStage), Press("15_Enter_btn"));
        lessons[1] = new(FirstFish());
        lessons[2] = new(
            Try(static () => CanPress("3_Aqua_btn")), Say(202, "3_Aqua_btn"), Press("3_Aqua_btn"),
            Say(205, "20_NormalGrowBtn"), Say(206, "20_EnergyGrowBtn"), Press("20_EnergyGrowBtn"), Press("15_NextStage_btn"));
        lessons[3] = new(Say(300, "162_Aqua_btn"), Press("162_Aqua_btn"), Press("AquariumBackBtn") with { IsClear = true });
        lessons[4] = new(
            Say(400, "160_Gacha_btn"), Press("160_Gacha_btn"), Say(403), Say(404, "NormalGotchaBtn"), Press("NormalGotchaBtn"), Press("GotchaBackBtn"),
            Say(408, "160_Inven_btn"), Press("160_Inven_btn"), Press("220_rod_equp_btn"),
            Say(413, "countBar"), Say(414, "220_rod_upgrade_btn"), Press("220_rod_upgrade_btn"), Press("181_xBtn"));
        lessons[5] = new(Try(static () => Round == eState.Cast), Watch(IsFishHooked), Say(502, "Badge_1"), Say(503) with { Content = Badges });
        lessons[6] = new(Say(600, RepairButton), Press(RepairButton), Try(static () => Living<RepairPanel>.One is null));
        lessons[7] = new(Say(700, RageGauge), Say(701, RageGauge), Try(static () => !Rage.IsWaitBlockInput()));
        lessons[8] = new(Say(800, "Rare"), Say(801), Say(802));
        lessons[9] = new(Say(900, "Grade"), Say(901) with { Content = Grades }, Say(902, "equip_slot_2"));
        lessons[10] = new(Say(1000), Press("7_Btn_Road"), Press(NextStage), Press("15_Enter_btn"));
        lessons[11] = new(Say(1100), Say(1101));
        lessons[12] = new(Say(1200, "160_Inven_btn"));
        lessons[13] = new(Say(1300) with { IsClear = true }, Say(1301) with { IsClear = true }, Say(1302) with { IsClear = true });
        lessons[TutorialMgr.GearShop] = new(Say(1400));
        lessons[15] = new(Say(1500));
        lessons[TutorialMgr.League] = new(Say(1600));
        lessons[17] = new(Say(1700) with { Content = Tension });
        lessons[18] = new(Say(1800) with { Content = Line });
        lessons[TutorialMgr.PowerItem] = new(Watch(static () => false));
        lessons[TutorialMgr.FeverItem] = new(Watch(static () => false));
        return lessons;
    }

    static TUTO_Action[] FirstFish() =>
    [
        Watch(static () => !Water.Swipe_v01.ActiveSelf),
        Say(101, "equip_slot_1"),
        Say(102, "166_Plus_btn_ticket"),
        Try(static () => Round == eState.Cast),
        Watch(IsFishHooked),
        Say(105) with { Demo = LessonDemo.Hold, EndsWithPress = true },
        Try(static () => Round != eState.Battle || GameData.Instance.Tension >= FirstTension * Player.Instance.Tension),
        Say(106) with { Demo = LessonDemo.LetGo },
        Try(static () => GameData.Instance.Distance <= FeverDistance),
        Say(108),
        Say(109) with { Demo = LessonDemo.PassMarks },
        Say(110) with { Demo = LessonDemo.PassMarks },
        Try(static () => Water.slider.Object.ActiveInHierarchy) with
        {
            Begin = static () => TutorialMgr.Instance!.AllowFever(), Help = static () => TutorialMgr.Instance!.FillFever(),
        },
        Say(112, "SetTheHook_Slider"),
        Try(static () => FlickActionManager.Instance!.bPowerMode) with { Help = static () => Water.slider.ShowDrag() },
        Say(114) with { Begin = static () => TutorialMgr.Instance!.AllowLanding() },
        Try(static () => Round == eState.Result),
        Press("2_CATCH_btn"),
        Say(118, "15_NextStage_btn"),
        Say(119, "21_NextStar_btn"),
        Say(120),
        Press("15_NextStage_btn"),
    ];

    /// <summary>It has come into the picture, and no celebration lies over it any more.</summary>
    static bool CanPress(string button) =>
        Named(button)() is { Object.Position: var place } found && MathF.Abs(place.Y) < Screen.Height / 2 && UiTree.Hit(new(place.X, place.Y)) == found;

    /// <summary>The gauges are there, and the first leap is over.</summary>
    static bool IsFishHooked() => Hub.IsRootShown(VeskUI_Control.RootGauges)
        && !Water.Tween_TXT_FishOn.ActiveSelf && Fish_Preview.Instance!.IsPossMoveFish();

    static Widget RageGauge() => Rage.sprGauge;

    static Widget? NextStage() =>
        SelectMapPanel.Instance?.mRoadPoint[Hub.mainQuest_Mamanger.lastQuestID + 1 - MainQuestMgr.FirstQuestID].Object.Get<Widget>();
}
