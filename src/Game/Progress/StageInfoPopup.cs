using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The window of a stage of the road.</summary>
public sealed partial class StageInfoPopup : Component, IBackKey
{
    public static StageInfoPopup? Instance => Living<StageInfoPopup>.One;
    static VeskUI_Control Hub => VeskUI_Control.instance;

    public void ShowQuest(int stageNum, bool bIsDescript)
    {
        if (!bIsDescript && Hub.mainQuest_Mamanger.GetQuestData(stageNum + 1001) is { } quest)
            Hub.GoStageMap(quest.questID, quest.mapNum);
    }

    public void ShowResult(int questID) { }
    public void FailQuestDone() { }
    public bool CheckBackKey() => false;
}
