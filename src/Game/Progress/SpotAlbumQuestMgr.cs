using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What each map asks for in its album, and the species that were caught on the map whose list is open.</summary>
public sealed class SpotAlbumQuestMgr : Component
{
    readonly List<SpotAlbumQuestData> questList = [];
    readonly HashSet<int> catchFishList = [];
    int[] m_iCatchCount = [];
    int m_iCurrnetMapIndex = RoadRules.FirstMap;

    public SpotAlbumQuestData currentQuest => questList.ElementAtOrDefault(m_iCurrnetMapIndex - RoadRules.FirstMap) ?? new(0, 0, 0, 0);

    public void ClearList() => questList.Clear();
    public void AddList(SpotAlbumQuestData quest) => questList.Add(quest);
    public void SetCurrentQuest(int mapIndex) => m_iCurrnetMapIndex = mapIndex;
    public int GetCurrentRewardType() => currentQuest.rewardID;
    public int GetCurrentRewardValue() => currentQuest.rewardValue;

    public void ChangeCurrentQuest(SpotAlbumQuestData quest)
    {
        if (m_iCurrnetMapIndex - RoadRules.FirstMap is var map && map >= 0 && map < questList.Count)
            questList[map] = quest;
        CheckEndQuest();
    }

    public void ClearCatchFishList() => catchFishList.Clear();
    public void AddCatchFish(int f_id) => catchFishList.Add(f_id);
    public bool isCatchFish(int fishID) => catchFishList.Contains(fishID);
    public int GetCatchFishCount() => catchFishList.Count;

    public void ResetCatchCount(int count) => m_iCatchCount = new int[count];
    public void SetCatchCount(int spotNum, int catchCount) => m_iCatchCount[spotNum] = catchCount;

    /// <summary>The species known of a map, counted from 0.</summary>
    public int GetCatchFishCount(int mapID) => m_iCatchCount.ElementAtOrDefault(mapID);

    /// <summary>Marks the map page when its quest is reached.</summary>
    public void CheckEndQuest()
    {
        for (var map = 0; map < questList.Count && map < m_iCatchCount.Length; map++)
            SelectMapPanel.Instance?.SetEndSpotQuest(map, questList[map].qGoal >= 1 && m_iCatchCount[map] >= questList[map].qGoal);
    }
}
