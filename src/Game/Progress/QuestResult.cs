/*
 * Fills the result window from the quest that was just won and plays its sound. SetInfo leads: it
 * takes the won quest from the road manager, then sets the stars, the prize, the buttons and the
 * notice in turn. The parts it writes to come from Build, which must have run first. It doesn't
 * show the window; the caller activates Root afterwards.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A star of the road is won: what it paid, what it opens, and where to go from here.</summary>
public sealed partial class QuestResult : Component
{
    /// <summary>
    /// The qType whose first clear already lights the whole star row, see ShowStars.
    /// </summary>
    const int SingleClear = 3;

    /// <summary>The first clear of these stages opens something new. The texts are their names.</summary>
    static readonly Dictionary<int, int> NewContent = new()
    {
        [RoadRules.OpensFreeFishing] = 23, [RoadRules.OpensContests] = 24, [RoadRules.OpensLeague] = 25, [RoadRules.OpensDailyCard] = 27,
        [RoadRules.OpensTimeAttack] = 26,
    };

    public SceneObject Root { get; set; } = null!;
    public Label labQuestNumber { get; set; } = null!;
    public SceneObject[] goStars { get; set; } = [];
    public Label labGetTxt { get; set; } = null!;
    public IconText labRewardCount { get; set; } = null!;
    public SceneObject goRewardMap { get; set; } = null!;
    public Sprite sprRewardMap { get; set; } = null!;
    public Label labRewardMapTxt { get; set; } = null!;
    public Button goNextStar { get; set; } = null!;
    public Button goNextStage { get; set; } = null!;
    public Button goCloseBtn { get; set; } = null!;
    public SceneObject goNewContent { get; set; } = null!;
    public Label labNewContent { get; set; } = null!;
    public AudioSource mAudio { get; set; } = null!;

    public void SetInfo(int questNumber)
    {
        // With no result waiting, the window keeps its old content and no sound is played.
        if (Hub.mainQuest_Mamanger.GetResultQuestData() is not { } won)
            return;
        var hasAll = MainQuestMgr.HasAllStars(won);
        labQuestNumber.Text = $"{Texts.GetStage()} {RoadRules.StageOf(won.questID)}";
        ShowStars(won);
        labGetTxt.Text = Texts.GetRoadAdd(hasAll ? 11 : 12);
        ShowPrize(won);
        // The argument serves only to find the next quest; the rest is read from the won record.
        ShowWays(hasAll, Hub.mainQuest_Mamanger.GetNextQuest(questNumber));
        CheckNewContent(won.questID, won.endCount);
        PlaySound();
    }

    public void CheckNewContent(int qID, int endCount)
    {
        // A second clear of the same stage has endCount 2 and hides the notice again. The lookup
        // stands first so that text is assigned whatever endCount is.
        var isNew = NewContent.TryGetValue(qID, out var text) && endCount == 1;
        goNewContent.SetActive(isNew);
        if (isNew)
            labNewContent.Text = Texts.GetLocalString(text);
    }

    public void PlaySound()
    {
        // The volume is read at each play, so a changed setting holds from the next result on.
        mAudio.Volume = SettingData.Instance.soundVolume;
        mAudio.Play();
    }

    void ShowStars(QuestData won)
    {
        // For a single clear, endCount 0 gives 0 stars and 1 or more gives 3 * 1 = 3. For other
        // types endCount is the number itself: 2 lights the first two.
        var stars = won.qType == SingleClear ? goStars.Length * Math.Min(won.endCount, 1) : won.endCount;
        for (var i = 0; i < goStars.Length; i++)
            goStars[i].SetActive(i < stars);
    }

    void ShowPrize(QuestData won)
    {
        PrizeIcons.Show(labRewardCount, won.rewardID, won.rewardCount, "× ");
        // For a map, rewardCount is the number of the map, not an amount: 102 picks the picture
        // stage_102 and the name of map 102.
        var isMap = won.rewardID == PrizeIcons.NewMap;
        goRewardMap.SetActive(isMap);
        if (!isMap)
            return;
        sprRewardMap.Name = $"stage_{won.rewardCount}";
        labRewardMapTxt.Text = Texts.GetRoadAdd(21).Replace("@", Hub.m_SourceTextData.Get_MapName(won.rewardCount));
    }

    /// <summary>The next star here, the next stage, or only the way out when there is none.</summary>
    void ShowWays(bool hasAllStars, int nextQuest)
    {
        // Next stage and close exclude each other, so they can share a side. With stars left to
        // win, the star button stands left and one of those two right; with all stars won, that
        // one stands alone in the middle.
        var hasNext = nextQuest > 0;
        goNextStar.Object.SetActive(!hasAllStars);
        goNextStage.Object.SetActive(hasNext);
        goCloseBtn.Object.SetActive(!hasNext);
        Place(goNextStar, hasAllStars ? 0 : -1);
        Place(goNextStage, hasAllStars ? 0 : 1);
        Place(goCloseBtn, hasAllStars ? 0 : 1);
        goNextStage.Caption().Text = $"{Texts.GetRoadAdd(9)} {RoadRules.StageOf(nextQuest)}";
    }

    /// <summary>
    /// Only X changes; the height given by the layout is kept.
    /// </summary>
    static void Place(Button button, int side) => button.Object.LocalPosition = button.Object.LocalPosition with { X = side * ButtonX };
}
