using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// The road of main quests, one stage each. How far the player has come on it (<see cref="lastQuestID"/>) opens maps and
/// features all over the game. Reports and claims lie in the file beside this one, star missions in another.
/// </summary>
public sealed partial class MainQuestMgr : Component
{
    public const int FirstQuestID = RoadRules.FirstQuest;

    const int NoQuest = 0, SingleClear = 3;

    static Player Player => Player.Instance;

    /// <summary>The quest that opens each map, from 101 on.</summary>
    public int[] openMapQuestNumber = RoadRules.OpeningStages;

    /// <summary>The quest that the player is fishing for.</summary>
    public int currentQuestNumber = FirstQuestID;

    /// <summary>
    /// The end of the unbroken run of cleared stages, 1000 before the first. The last stage never counts, so that there is
    /// always a next one.
    /// </summary>
    public int lastQuestID = FirstQuestID - 1;

    /// <summary>The next Idle on the water explains the stage.</summary>
    public bool m_bIsShowDescInMap;

    public Result_6019? mQuestData { get; private set; }

    IReadOnlyList<QuestData> Quests => mQuestData?.data.questList ?? [];

    /// <summary>The answer to 6019: the whole road.</summary>
    public void SetQuestData(string wwwdata)
    {
        mQuestData = Json.Read<Result_6019>(wwwdata);
        if (mQuestData.ret == 1)
            FindLastQuest();
        Server.NextSetQuestData(mQuestData.ret);
    }

    /// <summary>None before the road is known, and for a number that isn't on it.</summary>
    public QuestData? GetQuestData(int questNumber) => Quests.ElementAtOrDefault(questNumber - FirstQuestID);

    public QuestData? GetCurrentQuest() => GetQuestData(currentQuestNumber);

    public bool IsMapOpen(int mIndex) => mIndex >= 0 && mIndex < openMapQuestNumber.Length && lastQuestID >= openMapQuestNumber[mIndex];

    /// <summary>Some of them live elsewhere and come for their stage.</summary>
    public IEnumerable<int> FishAskedForOn(int map) => Quests.Where(quest => quest.mapNum == map).Select(quest => quest.f_id);

    /// <summary>Does this fish count for the quest that the player is fishing for?</summary>
    public bool IsQuestFish(int mapID, int fish_grade, int fish_ID) =>
        Hub.m_bIsBattleQuest && GetCurrentQuest() is { } quest && quest.mapNum == mapID && quest.f_id == fish_ID && fish_grade >= quest.f_grade;

    public bool IsEndCurrentQuest() => GetCurrentQuest() is { } quest && quest.questCount >= quest.goalCount;

    /// <summary>The first stage from here on that has no star yet, -1 when there is none.</summary>
    public int GetNextQuest(int currentNum) => GetNextQuestData(currentNum)?.questID ?? -1;

    public QuestData? GetNextQuestData(int currentNum) =>
        Quests.FirstOrDefault(quest => quest.questID >= currentNum && quest is { endCount: < 1, qType: >= 0 });

    public void StartQuest(int qID)
    {
        currentQuestNumber = qID;
        m_bSendEndQuest = false;
    }

    public void EndQuest() => currentQuestNumber = NoQuest;

    /// <summary>What the road asks for: the next stage and, after the last, the first one with a star left. None for who has them all.</summary>
    public QuestData? GetNextOnRoad() =>
        GetQuestData(lastQuestID + 1) is { endCount: < 1 } next ? next : Quests.FirstOrDefault(static quest => !HasAllStars(quest));

    public static bool HasAllStars(QuestData quest) => quest.endCount >= StarsOf(quest);

    /// <summary>All stages are cleared; some may have stars left.</summary>
    public bool IsRoadDone => Quests.Count > 0 && Quests.All(static quest => quest.endCount > 0);

    /// <summary>Those that the player has won, and those that there are.</summary>
    public int Stars => Quests.Sum(static quest => Math.Min(quest.endCount, StarsOf(quest)));
    public int AllStars => Quests.Sum(StarsOf);

    static int StarsOf(QuestData quest) => quest.qType == SingleClear ? 1 : 3;

    void FindLastQuest() =>
        lastQuestID = Quests.SkipLast(1).TakeWhile(quest => quest.endCount > 0).LastOrDefault()?.questID ?? FirstQuestID - 1;
}
