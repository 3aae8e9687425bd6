/*
 * Shows one stage of the road as an offer, as a reminder or as a result. ShowQuest and ShowResult
 * set the view and the quest first, then fill the parts and show the window that fits. The view is
 * the state shared with the button handlers: it decides which buttons are seen, what closing does
 * and whether the back key is used. The parts are made by Build, which has to run before anything
 * is shown.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// The window of one stage of the road: what it asks for, the same again as a reminder on the water, and what the player has won
/// there. What its buttons do stands in the file beside this one.
/// </summary>
public sealed partial class StageInfoPopup : Component, IBackKey
{
    /// <summary>
    /// The qType that is won star by star; the star row is hidden for other types.
    /// </summary>
    const int ThreeStars = 1;

    public enum QuestView { NONE, Info, Result, Descript }

    public SceneObject goQuestInfo { get; set; } = null!;
    public QuestResult questResult { get; set; } = null!;
    public RoadFeast roadFeast { get; set; } = null!;
    public Label labStageNum { get; set; } = null!;
    public SceneObject goStarGrp { get; set; } = null!;
    public SceneObject[] goStar { get; set; } = [];
    public Label labTarget { get; set; } = null!;
    public Label labFishName { get; set; } = null!;
    public Sprite sprTargetGrade { get; set; } = null!;
    public SceneObject goRareIcon { get; set; } = null!;
    public ModelView FishPoint { get; set; } = null!;
    public Sprite sprMapImg { get; set; } = null!;
    public Label labMapName { get; set; } = null!;
    public IconText labRewardCount { get; set; } = null!;
    public SceneObject goRewardMap { get; set; } = null!;
    public SceneObject goRewardCompleted { get; set; } = null!;
    public Button goBtnGo { get; set; } = null!;
    public Button goBtnDone { get; set; } = null!;
    public Button goBtnClose { get; set; } = null!;
    public SceneObject goBtnCompleted { get; set; } = null!;

    public static StageInfoPopup? Instance => Living<StageInfoPopup>.One;

    /// <summary>
    /// Changed by ShowQuest, ShowResult and ClosePoupup. NONE means that the popup is closed.
    /// </summary>
    public QuestView mQuestView { get; private set; }
    public bool IsActive => mQuestView != QuestView.NONE;

    /// <summary>The road's own record, so that it is always up to date.</summary>
    public QuestData? mQuestData { get; private set; }

    static MainQuestMgr Quests => Hub.mainQuest_Mamanger;

    /// <param name="stageNum">From 0.</param>
    /// <param name="bIsDescript">Only a reminder, with nothing to do but to close it.</param>
    public void ShowQuest(int stageNum, bool bIsDescript)
    {
        // An unknown stage leaves the popup as it was.
        if (Quests.GetQuestData(stageNum + MainQuestMgr.FirstQuestID) is not { } quest)
            return;
        // The reminder that GoOn asked for before a change of map is now given, so the request is
        // taken back.
        if (bIsDescript)
            Quests.m_bIsShowDescInMap = false;
        // Has to be set before ShowButtons, which reads it.
        mQuestView = bIsDescript ? QuestView.Descript : QuestView.Info;
        mQuestData = quest;
        questResult.Root.SetActive(false);
        ShowGoal(quest);
        ShowButtons(quest);
        ShowPrize(quest);
        // Shown last, when the parts are filled.
        goQuestInfo.SetActive(true);
    }

    /// <summary>The player has just won a star here.</summary>
    public void ShowResult(int questID)
    {
        mQuestView = QuestView.Result;
        mQuestData = Quests.GetQuestData(questID);
        goQuestInfo.SetActive(false);
        // The feast is for the first clear of the last stage. A later star there has endCount 2 or
        // more and gets the usual window.
        if (Quests.GetResultQuestData() is { endCount: 1 } won && RoadRules.StageOf(won.questID) == RoadRules.Stages)
            roadFeast.Show(won);
        else
        {
            questResult.SetInfo(questID);
            questResult.Root.SetActive(true);
        }
        // Only the lobby has a road to redraw; on the water the method ends here.
        if (SelectMapPanel.Instance is not { } lobby)
            return;
        lobby.UpdateRoadPoint();
        Server.CheckChangeInfo();
    }

    void ShowGoal(QuestData quest)
    {
        labStageNum.Text = $"{Texts.GetStage()} {RoadRules.StageOf(quest.questID)}";
        goStarGrp.SetActive(quest.qType == ThreeStars);
        // With endCount 1 the first star is full, the second pale at 0.4 and the third off. With 3
        // all are full. The alpha is set each time, since the same stars serve every quest.
        for (var i = 0; i < goStar.Length; i++)
        {
            goStar[i].SetActive(i <= quest.endCount);
            // the one that is played for is pale
            goStar[i].Get<Widget>()!.Alpha = i < quest.endCount ? 1 : 0.4f;
        }
        // The text holds ## where the number to reach goes.
        labTarget.Text = Texts.GetMainQuestDesc(quest.questID).Replace("##", $"{quest.goalCount}");
        labFishName.Text = Texts.getFishName(quest.f_id);
        sprTargetGrade.Name = GlobalData.getGradeSmallIconName(quest.f_grade);
        goRareIcon.SetActive(GlobalData.IsRareFish(quest.f_id));
        sprMapImg.Name = $"stage_{quest.mapNum}";
        labMapName.Text = Hub.m_SourceTextData.Get_MapName(quest.mapNum);
        var fish = GlobalData.Instance().GetFishLoadPathFromID(quest.f_id);
        // A fish that isn't found leaves an empty model name and the default rotation.
        FishPoint.Model = fish?.prefabPath ?? "";
        FishPoint.Rotation = fish?.fishAlbumRotation ?? default;
    }

    void ShowButtons(QuestData quest)
    {
        // Exactly one of the four is shown, as they share one place. A reminder or result gives
        // close. An offer gives the completed label when all stars are won, else claim or go: a
        // count of 3 with a goal of 5 shows go, 5 of 5 shows claim.
        var isInfo = mQuestView == QuestView.Info;
        var isCompleted = MainQuestMgr.HasAllStars(quest);
        var isReached = quest.questCount >= quest.goalCount;
        goBtnClose.Object.SetActive(!isInfo);
        goBtnCompleted.SetActive(isInfo && isCompleted);
        goBtnGo.Object.SetActive(isInfo && !isCompleted && !isReached);
        goBtnDone.Object.SetActive(isInfo && !isCompleted && isReached);
        // An earlier claim may have left the button without input.
        goBtnDone.TakesInput = true;
    }

    void ShowPrize(QuestData quest)
    {
        var isCompleted = MainQuestMgr.HasAllStars(quest);
        goRewardCompleted.SetActive(isCompleted);
        // Once all stars are won, -1 goes in place of the reward kind, because the done mark takes
        // that spot.
        PrizeIcons.Show(labRewardCount, isCompleted ? -1 : quest.rewardID, quest.rewardCount);
        goRewardMap.SetActive(!isCompleted && quest.rewardID == PrizeIcons.NewMap);
    }
}
