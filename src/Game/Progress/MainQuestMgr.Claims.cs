using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Counted catches and claims go to the server one after the other: each is worked out from the answer to the one before.
public sealed partial class MainQuestMgr
{
    /// <summary>Percent by which a stage's fish bites more often after each catch that doesn't count.</summary>
    const int Patience = 3;

    readonly Queue<(int ID, bool IsClaim)> steps = [];
    bool m_bBlock6020;

    /// <summary>A stage is being claimed. The round on the water waits for the answer.</summary>
    public bool m_bSendEndQuest { get; private set; }

    /// <summary>The stage that was just cleared, with the goal and prize that it had.</summary>
    public QuestData? mResultQuestData { get; private set; }

    public QuestData? GetResultQuestData() => mResultQuestData;
    public void ResetResult() => mResultQuestData = null;

    /// <summary>A fish is landed; when its count has been stored, the result screen may go on.</summary>
    public void CheckQuest(int mapID, int fish_ID, int fish_grade)
    {
        if (IsQuestFish(mapID, fish_grade, fish_ID) && !IsEndCurrentQuest())
        {
            Send(currentQuestNumber, isClaim: false);
            return;
        }
        RewardPatience();
        Hub.EndCheckMainQuest();
    }

    /// <summary>Eases a run of bad luck. The answer to the stage's claim brings its own chance back.</summary>
    void RewardPatience()
    {
        if (GetCurrentQuest() is { } quest)
            quest.stat = MathF.Min(quest.stat + Patience, 100);
    }

    public void SendQuestDone(int questID)
    {
        if (m_bSendEndQuest)
            return;
        m_bSendEndQuest = true;
        Send(questID, isClaim: true);
    }

    /// <param name="qID">20000 and the kind of the mission.</param>
    /// <param name="qEnd">0 counts one step, 1 claims.</param>
    public void UpdateDailyMission(int qID, int qEnd) => Send(qID, isClaim: qEnd == 1);

    void Send(int id, bool isClaim)
    {
        steps.Enqueue((id, isClaim));
        SendNext();
    }

    void SendNext()
    {
        if (m_bBlock6020 || !steps.TryDequeue(out var step))
            return;
        m_bBlock6020 = true;
        var record = GetPacket6020(step.ID, step.IsClaim);
        Server.Send(new(6020, record) { OnReturn = text => Finish(record, text), OnNoReply = () => Finish(record, null) });
    }

    Json_6020 GetPacket6020(int id, bool isClaim) => new()
    {
        qID = id,
        qCount = IsMission(id) ? 1 : (GetQuestData(id)?.questCount ?? 0) + (isClaim ? 0 : 1),
        qEnd = isClaim ? 1 : 0,
        today = VeskFacebook_Json.nowDateToInt(),
    };

    /// <summary>Also when no answer came: nobody may wait for ever.</summary>
    void Finish(Json_6020 sent, string? text)
    {
        var reply = text is null ? null : Json.Read<Result_6020>(text);
        if (reply is { ret: 1 })
            Accept(sent, reply.data);
        else if (sent.qEnd == 1)
            Refuse(sent, reply);
        if (sent.qEnd == 0 && !IsMission(sent.qID))
            Hub.EndCheckMainQuest();
        m_bBlock6020 = false;
        SendNext();
    }

    void Accept(Json_6020 sent, Result_6020.Result_6020_Data data)
    {
        var isMission = IsMission(sent.qID);
        ApplyTotals(data, isPending: isMission && (sent.qEnd == 1 || sent.qID == MissionRules.First + MissionRules.Claims));
        if (isMission)
            TellMissions(sent.qID - MissionRules.First, sent.qEnd == 1);
        else if (sent.qEnd == 1)
            ReceiveQuestDone(data.questInfo);
        else if (GetQuestData(data.questInfo.questID) is { } quest)
            quest.questCount = data.questInfo.questCount;
    }

    /// <param name="isPending">A reward popup will show the money.</param>
    static void ApplyTotals(Result_6020.Result_6020_Data data, bool isPending)
    {
        if (isPending)
            Player.SetPendingMoney(data.SC, data.bucks);
        else
            (Player.coins, Player.bucks) = (data.SC, data.bucks);
        Player.SetProgress(data.myLv, data.uExp, data.nextExp, data.totalExp);
        Player.GotchaPoint = data.token;
        Hub.firend_Manager.SetFriendship_Point(data.fPoint);
        Player.SetEnergy(data.myEnergy, data.myEnergyTime);
    }

    static void TellMissions(int kind, bool isClaim)
    {
        if (!isClaim)
        {
            Hub.mDailyMissionEvent.SetStateChangeDailyMission(kind);
            return;
        }
        Hub.mDailyMissionEvent.SetStateChangeReceiveEnd(kind);
        Hub.mDailyMissionEvent.CheckDailyMission(MissionRules.Claims);
    }

    void ReceiveQuestDone(QuestData now)
    {
        if (GetQuestData(now.questID) is not { } quest)
            return;
        mResultQuestData = new()
        {
            questID = quest.questID, mapNum = quest.mapNum, qType = quest.qType, f_id = quest.f_id, f_grade = quest.f_grade, stat = quest.stat,
            goalCount = quest.goalCount, questCount = quest.questCount, rewardID = quest.rewardID, rewardCount = quest.rewardCount, endCount = now.endCount,
        };
        (quest.qType, quest.rewardID, quest.rewardCount) = (now.qType, now.rewardID, now.rewardCount);
        (quest.goalCount, quest.questCount, quest.endCount) = (now.goalCount, now.questCount, now.endCount);
        (quest.f_id, quest.f_grade, quest.stat) = (now.f_id, now.f_grade, now.stat);
        FindLastQuest();
        StageInfoPopup.Instance?.ShowResult(quest.questID);
        CheckStarQuest();
        DailyAlbum.Instance?.CheckDailyAlbum(-2, 0);
        m_bSendEndQuest = false;
    }

    /// <summary>A refused mission has nothing to do with the stage that may be open.</summary>
    void Refuse(Json_6020 sent, Result_6020? reply)
    {
        // a mission may have been yesterday's
        if (IsMission(sent.qID))
            Server.GetDailyMissionList();
        else
        {
            StageInfoPopup.Instance?.FailQuestDone();
            m_bSendEndQuest = false;
            // the star may have been won on another machine
            if (reply is not null)
                Server.Send(new(6019) { Apply = RenewRoad });
        }
        if (reply is not null && reply.ret != Json_6020.NotReached)
            Popups.ShowFailed();
    }

    void RenewRoad(Reply reply)
    {
        if (!reply.IsOk)
            return;
        mQuestData = reply.Read<Result_6019>();
        FindLastQuest();
        SelectMapPanel.Instance?.UpdateRoadPoint();
        BattleUI.Instance?.SetQuestInfo();
    }

    static bool IsMission(int id) => id >= MissionRules.First;
}
