/*
 * Fills and shows the line about the stage's fish before a cast. ShowQuestInfoWindow switches
 * visibility by the mode of the round, while SetQuestInfo writes the contents and ends in
 * WarnOfLure, which compares the lure with the fish's grade. BuildQuestInfo must have made the
 * fields before.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Before a cast: which fish the stage asks for, how many are caught, and whether the lure suits them.
public sealed partial class BattleUI
{
    const int LureTooLow = 29, LureTooHigh = 30, LureTab = 2;

    public SceneObject QuestInfoWindow = null!;
    ContestInfo ContestInfo = null!;
    public Label labQuestInfo_Num = null!, labQuestInfo_FishName = null!, labQuestInfo_Count = null!;
    public Sprite sprQuestInfo_Grade = null!;
    public SceneObject goQuestInfo_RareIcon = null!;
    public Sprite goLureWarning = null!;
    public Label labLureWaring = null!;

    /// <summary>A contest has its own line in the same place.</summary>
    public void ShowQuestInfoWindow(bool bShow)
    {
        QuestInfoWindow.SetActive(bShow && Hub.m_bIsBattleQuest);
        ContestInfo.Object.SetActive(bShow && Hub.m_bIsTournament);
    }

    public void SetQuestInfo()
    {
        // Without a battle quest or a current quest the box is hidden and its old texts stay
        // untouched.
        if (!Hub.m_bIsBattleQuest || Hub.mainQuest_Mamanger.GetCurrentQuest() is not { } quest)
        {
            QuestInfoWindow.SetActive(false);
            return;
        }
        labQuestInfo_Num.Text = $"{RoadRules.StageOf(quest.questID)}";
        labQuestInfo_FishName.Text = Texts.getFishName(quest.f_id);
        sprQuestInfo_Grade.Name = GlobalData.getGradeSmallIconName(quest.f_grade);
        labQuestInfo_Count.Text = $"{quest.questCount} / {quest.goalCount}";
        goQuestInfo_RareIcon.SetActive(GlobalData.IsRareFish(quest.f_id));
        WarnOfLure(quest.f_grade);
    }

    void WarnOfLure(int grade)
    {
        // Without lure data the fish's own grade is taken, so no warning appears.
        var lure = Player.Instance.GetEquippedLureData()?.mainTarget ?? grade;
        goLureWarning.Object.SetActive(lure != grade);
        // For a fish of grade 3, a lure for 2 gives coral and text 29, one for 4 gives sea and
        // text 30.
        goLureWarning.Name = lure < grade ? "notice/coral" : "notice/sea";
        labLureWaring.Text = Texts.GetLocalString(lure < grade ? LureTooLow : LureTooHigh);
    }
}
