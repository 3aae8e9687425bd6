/*
 * Lists a map's species and shows the quest that pays for catching them. InitItem comes first: it
 * selects the map's quest, keeps the counts, adds one item per species and ends with
 * SetMissionInfo. That method draws the mission from the current quest and the kept counts, so it
 * can run again by itself after a claim. The claim sends the quest's index and hands Refresh to
 * the server call.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The fish of a map, the unknown ones as dark shapes, and what the map pays for knowing more of them.</summary>
public sealed partial class MapFishInfo : Component, IBackKey
{
    int m_iMapIndex;
    int m_iCatchCount;
    int m_iTotalFishCount;

    public Label labMapName { get; set; } = null!;
    public Label labFishCount { get; set; } = null!;
    public Label labMission { get; set; } = null!;
    public ProgressBar missionGauge { get; set; } = null!;
    public IconText labRewardCount { get; set; } = null!;
    public Button GoDoneButton { get; set; } = null!;
    public SceneObject GoClear { get; set; } = null!;
    public Grid mGrid { get; set; } = null!;
    public ScrollView mScrollView { get; set; } = null!;

    static SpotAlbumQuestMgr Quests => Hub.spotAlbumQuestt_Mgr;

    /// <summary>
    /// Needs a fresh popup, because it adds items to the grid and removes none. OpenSpotAlbum opens
    /// a new one each time.
    /// </summary>
    public void InitItem(int mapIndex)
    {
        m_iMapIndex = mapIndex;
        // Selected before the rest, because SetMissionInfo reads currentQuest, and the catch count
        // below is asked for without naming a map.
        Quests.SetCurrentQuest(mapIndex);
        var species = SelectMapPanel.SpeciesOf(mapIndex);
        (m_iCatchCount, m_iTotalFishCount) = (Quests.GetCatchFishCount(), species.Count);
        foreach (var fish in species)
            AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/prefabs/Map_Fish/", "MapFish_Item", mGrid.Object)
                .Get<MapFishItem>()!.SetInfo(fish, Quests.isCatchFish(fish));
        // The items are laid out once all are in the grid, and only then is the view set back.
        mGrid.Reposition();
        mScrollView.ResetPosition();
        labMapName.Text = Hub.m_SourceTextData.Get_MapNameOrg(mapIndex);
        labFishCount.Text = $"{m_iCatchCount} / {m_iTotalFishCount}";
        SetMissionInfo();
    }

    /// <summary>Also after a claim: the map has its next quest then.</summary>
    public void SetMissionInfo()
    {
        var quest = Quests.currentQuest;
        // A goal of 0 means that no quest is left on this map; the reward, button, gauge and text
        // below all follow from it.
        var isCompleted = quest.qGoal == 0;
        var isReady = !isCompleted && m_iCatchCount >= quest.qGoal;
        PrizeIcons.Show(labRewardCount, isCompleted ? -1 : quest.rewardID, quest.rewardValue);
        GoClear.SetActive(isCompleted);
        GoDoneButton.Object.SetActive(!isCompleted);
        (GoDoneButton.IsDisabled, GoDoneButton.TakesInput) = (!isReady, isReady);
        // A finished map gets a full gauge directly, as its goal of 0 can't be divided by.
        // Otherwise 3 caught of a goal of 4 gives 0.75.
        missionGauge.Value = isCompleted ? 1 : m_iCatchCount / (float)quest.qGoal;
        labMission.Text = isCompleted
            ? Texts.GetLang_SpotAlbumQuest(2).Replace("#", Hub.m_SourceTextData.Get_MapNameOrg(m_iMapIndex))
            : MissionText(quest.qGoal);
    }

    public void OnClickDone(SceneObject go)
    {
        // Blocks a second press while the claim is under way; the next SetMissionInfo decides anew
        // whether the button works.
        GoDoneButton.TakesInput = false;
        Server.SendSpotAlbumDone(Quests.currentQuest.qIndex, Refresh);
    }

    public void ClickClose(SceneObject go) => Objects.Destroy(Object);

    public bool CheckBackKey()
    {
        Objects.Destroy(Object);
        return true;
    }

    /// <summary>A refused claim can be tried again.</summary>
    void Refresh()
    {
        // The popup may have been closed before this is called, and then there is nothing left to
        // draw on.
        if (!IsDestroyed)
            SetMissionInfo();
    }

    /// <summary>
    /// Text 0 is for a goal below the number of species, text 1 for a goal that takes them all. The
    /// caught count stops at the goal: 7 caught for a goal of 5 reads (5 / 5), and the placeholder
    /// becomes 5.
    /// </summary>
    string MissionText(int goal)
    {
        var text = Texts.GetLang_SpotAlbumQuest(goal < m_iTotalFishCount ? 0 : 1);
        return $"{text} ({Math.Min(m_iCatchCount, goal)} / {goal})".Replace("#", $"{goal}");
    }
}
