using Ostrelle.Engine;
using static Ostrelle.Game.TUTO_Action;

namespace Ostrelle.Game;

/// <summary>What each lesson consists of. The texts lie in "Help", numbered by lesson.</summary>
static class LessonBook
{
    public static TUTO_DATA[] Open()
    {
        var lessons = new TUTO_DATA[TutorialMgr.Lessons];
        lessons[0] = new(Say(0), Press("7_Btn_Road"), Press(NextStage), Press("15_Enter_btn"));
        lessons[10] = new(Say(1000), Press("7_Btn_Road"), Press(NextStage), Press("15_Enter_btn"));
        for (var i = 0; i < lessons.Length; i++)
            lessons[i] ??= new();
        return lessons;
    }

    static Widget? NextStage() =>
        SelectMapPanel.Instance?.mRoadPoint[VeskUI_Control.instance.mainQuest_Mamanger.lastQuestID + 1 - MainQuestMgr.FirstQuestID].Object.Get<Widget>();
}
