using Ostrelle.Engine;
using static Ostrelle.Game.TUTO_Action;

namespace Ostrelle.Game;

/// <summary>What each lesson consists of. The texts lie in "Help", numbered by lesson.</summary>
static class LessonBook
{
    const int FeverDistance = 40;

    static BattleUI Water => BattleUI.Instance!;
    static eState Round => StateManager.Instance?.gameState ?? eState.None;

    public static TUTO_DATA[] Open()
    {
        var lessons = new TUTO_DATA[TutorialMgr.Lessons];
        lessons[0] = new(Say(0), Press("7_Btn_Road"), Press(NextStage), Press("15_Enter_btn"));
        lessons[1] = new(FirstFish());
        lessons[10] = new(Say(1000), Press("7_Btn_Road"), Press(NextStage), Press("15_Enter_btn"));
        lessons[TutorialMgr.PowerItem] = new(Try());
        lessons[TutorialMgr.FeverItem] = new(Try());
        for (var i = 0; i < lessons.Length; i++)
            lessons[i] ??= new();
        return lessons;
    }

    static TUTO_Action[] FirstFish() =>
    [
        Watch(static () => !Water.Swipe_v01.ActiveSelf),
        Say(101, "equip_slot_1"),
        Say(102, "166_Plus_btn_ticket"),
        Try(static () => Round == eState.Cast),
        Watch(IsFishHooked),
        Say(105) with { Demo = LessonDemo.Hold },
        Say(106) with { Demo = LessonDemo.LetGo },
        Try(static () => GameData.Instance.Distance <= FeverDistance),
        Say(108),
        Say(109) with { Demo = LessonDemo.PassMarks },
        Say(110) with { Demo = LessonDemo.PassMarks },
        Try(static () => Water.slider.Object.ActiveInHierarchy) with { Begin = static () => TutorialMgr.Instance!.AllowFever() },
        Say(112, "SetTheHook_Slider"),
        Try(static () => FlickActionManager.Instance!.bPowerMode),
        Say(114) with { Begin = static () => TutorialMgr.Instance!.AllowLanding() },
        Try(static () => Round == eState.Result),
        Press("2_CATCH_btn"),
        Say(118, "15_NextStage_btn"),
        Say(119, "21_NextStar_btn"),
        Say(120),
        Press("15_NextStage_btn"),
    ];

    /// <summary>The gauges are there, and the first leap is over.</summary>
    static bool IsFishHooked() => VeskUI_Control.instance.IsRootShown(VeskUI_Control.RootGauges)
        && !Water.Tween_TXT_FishOn.ActiveSelf && Fish_Preview.Instance!.IsPossMoveFish();

    static Widget? NextStage() =>
        SelectMapPanel.Instance?.mRoadPoint[VeskUI_Control.instance.mainQuest_Mamanger.lastQuestID + 1 - MainQuestMgr.FirstQuestID].Object.Get<Widget>();
}
