using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The player's place in the rival league, the prizes of all leagues, and the duel that is fought.</summary>
public sealed partial class RivalManager : Component, IBackKey
{
    const int Computing = -1;

    RivalState rivalState;
    int rivalGroup, rivalResult;
    long rivalEndTime, shownSecond;
    bool m_bIsCheckResult, TimerOn;
    int[] groupIDX = [];

    /// <summary>What the window opens with.</summary>
    public RivalViewKind rivalOpenView { get; set; }
    public int myLeagueGrade { get; private set; }
    public int MaxUserByGroup { get; private set; }

    /// <summary>The player's place in the group, and the one before it last changed; 0 for none.</summary>
    public int rivalRank { get; private set; }
    public int rivalRankBefore { get; private set; }
    public int rivalPoint { get; private set; }

    /// <summary>All leagues with their prizes, each under its heading.</summary>
    public List<RivalRewardData> allRewardList { get; } = [];

    /// <summary>The prizes are known; the lobby opens only then.</summary>
    public bool IsInitRival { get; private set; }

    public bool OpenAfterLoading;

    static Player Player => Player.Instance;

    // ---- leagues and their prizes

    public void RequestRewardData() => Server.Send(new(7404)
    {
        Apply = reply =>
        {
            if (reply.IsOk)
                OnReceiveRewardData(reply);
        },
    });

    void OnReceiveRewardData(Reply reply)
    {
        var table = reply.Read<Result_7404>().data;
        (MaxUserByGroup, groupIDX) = (table.max_user, [.. table.groupIDX]);
        allRewardList.Clear();
        var before = 0;
        for (var grade = 0; grade < groupIDX.Length; grade++)
        {
            var last = grade == groupIDX.Length - 1 ? 0 : MaxUserByGroup * groupIDX[grade];
            allRewardList.Add(new() { IsLeagueInfo = true, groupID = grade, stRank = before + 1, endRank = last });
            before = last;
            foreach (var band in reply.Data.List($"{grade}").Where(band => band.Int("stRank") < MaxUserByGroup))
                allRewardList.Add(new()
                {
                    groupID = grade, stRank = band.Int("stRank"), endRank = band.Int("endRank"), rerawdID = band.Int("rewardID"), rewardCount = band.Int("rewardCount"),
                });
        }
        IsInitRival = true;
        SetRivalGrp();
    }

    /// <summary>The league of a group; beyond the last bound it is the last one.</summary>
    public int getLeagueGrade(int groupNum)
    {
        var grade = Array.FindIndex(groupIDX, last => last >= groupNum);
        return grade < 0 ? Math.Max(groupIDX.Length - 1, 0) : grade;
    }

    /// <summary>The prize of a place in the player's league.</summary>
    public RivalRewardData? getRewards(int ranking) =>
        allRewardList.Find(band => !band.IsLeagueInfo && band.groupID == myLeagueGrade && band.endRank >= ranking);

    // ---- the player's place

    public void UpdateRivalGroupInfo(int group, int rank, int point, int result, int times, long endTime)
    {
        // in another league the old place means nothing
        if (endTime != rivalEndTime)
            rivalRankBefore = rivalRank = rank;
        (rivalGroup, rivalResult, rivalEndTime) = (group, result, endTime);
        SetPlace(rank, point);
        (m_bIsCheckResult, TimerOn) = (false, true);
        rivalState = group == 0 ? RivalState.NoRival : rank == Computing ? RivalState.WaitResult : RivalState.Rival;
        SetRivalGrp();
    }

    /// <summary>A catch has brought points.</summary>
    public void UpdatePoint(int rank, int point, int gained) => SetPlace(rank, point);

    public void SetPlace(int rank, int point)
    {
        if (rank != rivalRank)
            (rivalRankBefore, rivalRank) = (rivalRank, rank);
        rivalPoint = point;
        SelectMapPanel.Instance?.SetRivalRank(rank);
    }

    public void SetRivalGrp()
    {
        if (rivalState == RivalState.Rival)
            myLeagueGrade = getLeagueGrade(rivalGroup);
        SelectMapPanel.Instance?.SetRivalGrp(rivalState, rivalState == RivalState.Rival ? rivalRank : 0, rivalState == RivalState.Rival ? myLeagueGrade : 0);
    }

    /// <summary>In the lobby: the time that is left.</summary>
    public override void Update()
    {
        var second = (long)GameTime.RealNow + 1;
        if (!TimerOn || second == shownSecond || !Hub.Root_Menu_Sub_SelectMap.ActiveInHierarchy)
            return;
        shownSecond = second;
        SelectMapPanel.Instance?.SetRivalEndTime(rivalEndTime);
    }

    // ---- the window

    public void OnClickRival()
    {
        if (rivalGroup != 0)
            ShowRivalPopup();
        else
            Open(RivalViewKind.Desc);
    }

    /// <summary>The last league's result comes first, once.</summary>
    public void ShowRivalPopup()
    {
        var hasNews = IsCheckResult();
        m_bIsCheckResult |= hasNews;
        Open(hasNews ? RivalViewKind.Result : RivalViewKind.RivalRank);
    }

    /// <summary>A league has ended, and the player hasn't seen how.</summary>
    bool IsCheckResult() => rivalResult == 1 && !m_bIsCheckResult;

    void Open(RivalViewKind view)
    {
        if (RivalPopup.Instance is not null)
            return;
        rivalOpenView = view;
        AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "RivalPopup", Hub.UI_Root_prefab_Popup).Get<RivalPopup>()!.Open(view);
    }

    /// <summary>The board of a duel's end takes the key for itself.</summary>
    public bool CheckBackKey() => RivalBattlFinalResult.Instance is { } board && board.CheckBackKey();
}
