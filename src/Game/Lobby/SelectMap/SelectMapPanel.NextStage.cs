/*
 * Fills the picture and the three labels for the next quest of the road. ShowNextStage branches on
 * whether the quest manager still has a quest to offer, and each branch sets the picture and all
 * three labels, so nothing of an earlier quest stays behind.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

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
        var road = Hub.mainQuest_Mamanger;
        if (road.IsRoadDone || road.GetNextOnRoad() is not { } quest)
        {
            nextStagePicture.Name = $"stage_{RoadRules.LastMap}";
            labNextStage.Text = Texts.GetRoadAdd(37);
            // The road is done but stars may be missing: with 40 of 45, the # of text 39 becomes
            // the amount 5. With none missing, text 11 stands instead.
            labNextGoal.Text = road.Stars < road.AllStars ? Texts.GetRoadAdd(39).Replace("#", GlobalData.Amount(road.AllStars - road.Stars)) : Texts.GetRoadAdd(11);
            labNextCount.Text = "";
            return;
        }
        nextStagePicture.Name = $"stage_{quest.mapNum}";
        labNextStage.Text = Texts.GetLobby(5).Replace("#", $"{CurrentStage + 1}");
        labNextGoal.Text = Texts.GetMainQuestDesc(quest.questID).Replace("##", $"{quest.goalCount}");
        labNextCount.Text = $"{quest.questCount}/{quest.goalCount}";
    }
}
