/*
 * Mirrors the count and state of each daily mission, indexed by kind. Steps and claims go out
 * through MainQuestMgr's queue, and only its accepted answers come back to
 * SetStateChangeDailyMission or SetStateChangeReceiveEnd, so nothing changes here at the moment of
 * sending. SetSyncDataToServer overwrites both values with the server's. After each accepted claim
 * the queue's owner reports a step for MissionRules.Claims, the mission that counts the others'
 * claims.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// Eight small tasks a day, with a prize each. The server counts and starts anew every day; this mirrors it, reports steps and claims prizes.
/// </summary>
public sealed partial class DailyMissionEvent : Component, IBackKey
{
    const int STATE_NOT_COMPLETE = 0, STATE_RECEIVE_READY = 2, STATE_RECEIVE_END = 4;

    readonly int[] m_iCurCount = new int[8];
    readonly int[] m_iCompeteState = new int[8];
    DailyMissionData[] missions = [];

    /// <summary>The last one claimed since the panel opened. Another press on it sends nothing, even when the claim has failed.</summary>
    int m_iSelect_Btn_num = -1;

    public SceneObject DailyMission_Panel { get; set; } = null!;
    public DailyMissionItem[] missionItem { get; set; } = [];
    public ProgressBar mSlider { get; set; } = null!;

    public bool isShow => DailyMission_Panel.ActiveSelf;

    /// <summary>
    /// The order of the table's rows gives the kinds. The table must be read before the first sync,
    /// which looks up the goal.
    /// </summary>
    public override void Created() => missions =
        [.. TableRow.ReadAll(null, "Data/DailyQuest/Data", static row => new DailyMissionData(PrizeIds.OfMission(row.Int(1)), row.Int(2), row.Int(4)))];

    /// <summary>Something that missions count has happened once.</summary>
    public void CheckDailyMission(int kind)
    {
        // The state changes only with the answer, so steps made in quick succession may all be
        // sent, even beyond the goal.
        if (m_iCompeteState[kind] == STATE_NOT_COMPLETE)
            Hub.mainQuest_Mamanger.UpdateDailyMission(MissionRules.First + kind, 0);
    }

    public void DailyMissionGetReceive(int kind)
    {
        if (m_iCompeteState[kind] == STATE_RECEIVE_READY)
            Hub.mainQuest_Mamanger.UpdateDailyMission(MissionRules.First + kind, 1);
    }

    /// <summary>What the server knows.</summary>
    public void SetSyncDataToServer(int kind, int count, int rewardState)
    {
        m_iCurCount[kind] = count;
        // The claimed case comes first, since a claimed mission has usually reached its goal too
        // and would look ready again. With a goal of 3, a count of 2 is not complete, 3 is ready,
        // and 3 with rewardState 1 is ended.
        m_iCompeteState[kind] = rewardState == 1 ? STATE_RECEIVE_END
            : count >= missions[kind].Goal ? STATE_RECEIVE_READY
            : STATE_NOT_COMPLETE;
        Hub.SetMissionButton();
        // A closed panel needs no drawing here; ShowDailyMission draws all rows when it opens.
        if (!isShow)
            return;
        ShowRow(kind);
        if (kind == MissionRules.Claims)
            ShowClaims(count);
    }

    /// <summary>The server has counted a step.</summary>
    public void SetStateChangeDailyMission(int kind)
    {
        var goal = missions[kind].Goal;
        // Capped for steps that were already waiting: with a goal of 3 and a count of 2, two
        // answers give 3 and again 3.
        m_iCurCount[kind] = Math.Min(m_iCurCount[kind] + 1, goal);
        if (m_iCurCount[kind] == goal && m_iCompeteState[kind] == STATE_NOT_COMPLETE)
            m_iCompeteState[kind] = STATE_RECEIVE_READY;
        ShowRow(kind);
        Hub.SetMissionButton();
    }

    /// <summary>The server has paid.</summary>
    public void SetStateChangeReceiveEnd(int kind)
    {
        m_iCompeteState[kind] = STATE_RECEIVE_END;
        ShowRow(kind);
        Popups.ShowRewardPopup(missions[kind].Prize, missions[kind].Reward);
        // Counted from the states, because the step for this claim is reported only after this
        // method returns. After a third claim this shows 3 while m_iCurCount may still hold 2.
        ShowClaims(m_iCompeteState.Take(MissionRules.Claims).Count(static state => state == STATE_RECEIVE_END));
        Hub.SetMissionButton();
    }

    public bool CheckExistDailyMissionComplete() => m_iCompeteState.Contains(STATE_RECEIVE_READY);

    public void ShowDailyMission()
    {
        m_iSelect_Btn_num = -1;
        DailyMission_Panel.SetActive(true);
        for (var kind = 0; kind < missionItem.Length; kind++)
            ShowRow(kind);
        ShowClaims(m_iCurCount[MissionRules.Claims]);
    }

    public void OnClickDailyMission(SceneObject button)
    {
        // A name ending in 5 gives '5' - '0' = 5, which holds for kinds 0 to 9 only.
        var kind = button.Name[^1] - '0';
        if (kind == m_iSelect_Btn_num)
            return;
        m_iSelect_Btn_num = kind;
        DailyMissionGetReceive(kind);
    }

    public bool CheckBackKey() => DailyMission_Panel.Close();

    void ShowRow(int kind)
    {
        var row = missionItem[kind];
        row.Show(missions[kind], Texts.GetDailyQuestDesc(MissionRules.First + kind), m_iCurCount[kind]);
        row.SetFace(m_iCompeteState[kind] == STATE_RECEIVE_READY, m_iCompeteState[kind] == STATE_RECEIVE_END);
        var opening = MissionRules.OpeningStage(kind);
        // The opening stage itself must be cleared: if it were 1010, a lastQuestID of 1009 would
        // lock the row and 1010 would free it. 0 stands for no lock.
        row.ShowLock(Hub.mainQuest_Mamanger.lastQuestID < opening ? opening : 0);
    }

    /// <summary>
    /// Draws the number in the row and on the big bar without storing it, so a later ShowRow falls
    /// back to m_iCurCount.
    /// </summary>
    void ShowClaims(int claims)
    {
        var goal = missions[MissionRules.Claims].Goal;
        missionItem[MissionRules.Claims].ShowProgress(claims, goal);
        mSlider.Value = claims / (float)goal;
    }
}
