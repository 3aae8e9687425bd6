using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A stage of the road: how far the player is with it, and which friends stand there.</summary>
public sealed partial class RoadPoint : Component
{
    const int FirstQuest = MainQuestMgr.FirstQuestID, SingleClear = 3;

    readonly List<FriendsData> friendsList = [];

    /// <summary>From 0.</summary>
    public int index { get; set; }

    public Label labStageNumber { get; set; } = null!;

    /// <summary>In the colour of its water when cleared, violet for a special stage, grey before the player comes there.</summary>
    public Sprite disc { get; set; } = null!;

    /// <summary>A stage like the others, and the next one to play.</summary>
    public SceneObject[] goBg { get; set; } = [];

    /// <summary>One, two and three stars; a special stage before and after its clear.</summary>
    public SceneObject[] goStatus { get; set; } = [];
    public SceneObject goLock { get; set; } = null!;
    public SceneObject goRedDot { get; set; } = null!;
    public SceneObject goProfileGrp { get; set; } = null!;
    public SceneObject goMultiProfile { get; set; } = null!;
    public ProfileImageLoader myProfile { get; set; } = null!;

    /// <summary>The index of the next stage to clear; those after it are locked.</summary>
    static int Next => Hub.mainQuest_Mamanger.lastQuestID + 1 - FirstQuest;

    public override void OnEnabled()
    {
        SetStatus();
        SetFriendsProfile();
    }

    public void SetStatus()
    {
        if (Hub.mainQuest_Mamanger.GetQuestData(index + FirstQuest) is not { } quest)
            return;
        var isAsked = quest == Hub.mainQuest_Mamanger.GetNextOnRoad();
        goBg[0].SetActive(!isAsked);
        goBg[1].SetActive(isAsked);
        disc.Name = quest.qType == SingleClear ? "stage_disc/grape" : $"stone/{quest.mapNum}" + (quest.endCount > 0 ? "" : "/grey");
        var mark = Mark(quest);
        for (var i = 0; i < goStatus.Length; i++)
            goStatus[i].SetActive(i == mark);
        goLock.SetActive(index > Next && quest.qType != SingleClear);
        goRedDot.SetActive(HasPrize(quest));
        labStageNumber.Text = $"{index + 1}";
        var isBare = !goLock.ActiveSelf && quest.qType != SingleClear;
        labStageNumber.Style = isBare ? Number : SmallNumber;
        labStageNumber.Object.LocalPosition = new(0, isBare ? 5 : -16, 0);
    }

    /// <summary>Which of <see cref="goStatus"/> a quest shows, -1 for none.</summary>
    public static int Mark(QuestData quest) => quest.qType == SingleClear ? quest.endCount < 1 ? 3 : 4 : Math.Min(quest.endCount, 3) - 1;

    /// <summary>Its goal is reached and something is left to win.</summary>
    public static bool HasPrize(QuestData quest) =>
        quest.questCount >= quest.goalCount && !MainQuestMgr.HasAllStars(quest);

    public void OnSelect(SceneObject go)
    {
        if (index <= Next)
            StageInfoPopup.Instance?.ShowQuest(index, false);
    }

    public void ClearFriendList() => friendsList.Clear();
    public void AddFriends(string id, int type, string url) => friendsList.Add(new(id, type, url));

    public void SetFriendsProfile()
    {
        goProfileGrp.SetActive(friendsList.Count > 0);
        goMultiProfile.SetActive(friendsList.Count > 1);
        if (friendsList.Count > 0)
            myProfile.SetProfileWithUrl(friendsList[0].id, friendsList[0].picture);
    }
}
