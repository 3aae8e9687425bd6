using Ostrelle.Engine;

namespace Ostrelle.Game;

// What the road asks for next, told in the menu so that the way onto the water is always one look away.
public sealed partial class SelectMapPanel
{
    public Sprite nextStagePicture { get; set; } = null!;
    public Label labNextStage { get; set; } = null!;
    public Label labNextGoal { get; set; } = null!;
    public Label labNextCount { get; set; } = null!;

    void ShowNextStage()
    {
        if (Hub.mainQuest_Mamanger.GetNextOnRoad() is not { } quest)
        {
            labNextStage.Text = Texts.GetRoadAdd(2);
            labNextGoal.Text = Texts.GetRoadAdd(11);
            labNextCount.Text = "";
            return;
        }
        nextStagePicture.Name = $"stage_{quest.mapNum}";
        labNextStage.Text = Texts.GetLobby(5).Replace("#", $"{CurrentStage + 1}");
        labNextGoal.Text = Texts.GetMainQuestDesc(quest.questID).Replace("##", $"{quest.goalCount}");
        labNextCount.Text = $"{quest.questCount}/{quest.goalCount}";
    }
}
