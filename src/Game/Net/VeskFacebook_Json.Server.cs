/*
 * Takes the player from the start to the login and keeps the lobby's state up to date. A request
 * method sends a numbered question, and an Apply method puts the reply into GlobalData, Player,
 * Hub or a manager. Before the login the questions form a chain: the server address leads to 2010,
 * the access answer to 2020, and the adverts answer sets the check step to 1. A closed server or a
 * newer version stops the chain, and CancelUpdate takes it up again at 2020.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The server's state at the start of the game, and the lobby's status.
public sealed partial class VeskFacebook_Json
{
    /// <summary>The last list of notices; the login waits for it.</summary>
    public Result_2040? result_Json_2040 { get; private set; }

    /// <summary>The last attendance check.</summary>
    public Result_4012? result_Json_4012 { get; private set; }

    /// <summary>Starts the checks before the login: 2050, 2010, 2020.</summary>
    public void GetServerStateAndAd()
    {
        // Back to 0 first, since ApplyLoginAdverts raises it to 1 when the chain has come through.
        GlobalData.m_iServer_State_check_Step = 0;
        SetJsonData(2050, false);
    }

    /// <summary>The player goes on without the new version.</summary>
    public void CancelUpdate()
    {
        // Skipping the update joins the chain where ApplyAccess would have gone on.
        bBlackOrMain = false;
        SetJsonData(2020, false);
    }

    public void CheckMessageCount() => SetJsonData(2070, new Json_2070 { today = nowDateToInt() }, false);

    /// <summary>Looks at all live events again, and then at the status.</summary>
    public void CheckChangeInfo() => EventManager.Instance?.CheckAllEvent();

    public void GetNowPlayMission() => SetJsonData(2090, false);

    /// <summary>The lobby waits for its end, also for one without an answer.</summary>
    public void DailyConnectCheck() => Send(new(4012, new Json_4012 { UTC = Platform.Clock.UtcOffset.Hours * 100 })
    {
        // No answer sets the same 2 as ApplyAttendance does, so the lobby is not held up.
        OnNoReply = static () => Hub.CheckDailyFlow = 2,
    });

    void ApplyServerAddress(Reply reply)
    {
        if (reply.Code == 0)
        {
            Popup(MessageBook.ConnectionLost);
            return;
        }
        GlobalData.Str_Server_Ip = reply.Data.Text("serverIP");
        SetJsonData(2010, false);
    }

    /// <summary>
    /// Code 0, or an OK without data, ends here with a popup. An OK with data goes on only if
    /// MayEnter agrees; a reply with another code goes straight to 2020.
    /// </summary>
    void ApplyAccess(Reply reply)
    {
        if (reply.Code == 0 || reply.IsOk && !reply.HasData)
        {
            Popup(MessageBook.ServerClosed);
            return;
        }
        if (reply.IsOk && !MayEnter(reply))
            return;
        SetJsonData(2020, false);
    }

    /// <summary>
    /// Entry needs an access other than 0 and a server version no newer than the client's. With
    /// access 1, server 12 and client 12 may enter, while server 13 opens the notice as an optional
    /// update. Access 0 forces the update whatever the versions.
    /// </summary>
    bool MayEnter(Reply reply)
    {
        var data = reply.Data;
        GlobalData.m_iServer_State_Ad = data.Int("adStatus");
        GlobalData.m_iServer_FBState_Ad = 1;
        var access = data.Int("access");
        GlobalData.ServerVersion = data.Int("curServerVer");
        if (access != 0 && GlobalData.ServerVersion <= GlobalData.ClientVersion)
            return true;
        ShowNotice(notice => notice.OpenUpdateNotice(isForceUpdate: access == 0));
        bBlackOrMain = access == 0;
        return false;
    }

    void ApplyLoginAdverts(Reply reply)
    {
        if (ApplyAdverts(reply))
            GlobalData.m_iServer_State_check_Step = 1;
    }

    /// <summary>False when the server is not to be reached; the player has been told.</summary>
    static bool ApplyAdverts(Reply reply)
    {
        if (reply.Code == 0 || reply.IsOk && !reply.HasData)
        {
            Popup(MessageBook.ServerClosed);
            return false;
        }
        if (reply.IsOk)
        {
            AdManager.Instance?.SetAdStatus(reply.Data.Int("adStatus"), reply.Data.Int("adTime"));
            AdManager.Instance?.ADRewardValue = reply.Data.Int("freeBucks");
        }
        // A reply that is neither OK nor code 0 also gets here, with the AdManager left as it was,
        // so the login still goes on.
        return true;
    }

    void ApplyAdvertReward(Reply reply)
    {
        if (reply.Code == 0)
        {
            Popups.ShowFailed();
            return;
        }
        // The reply carries the new balance, not the gain; the popup shows the reward that
        // ApplyAdverts stored, or 0 without an AdManager.
        Player.bucks = reply.Data.Int("bucks");
        Popups.ShowGetFreeBucksPopup(AdManager.Instance?.ADRewardValue ?? 0);
    }

    void ApplyNotices(Reply reply)
    {
        // Set before the code is looked at, so that a failed request also ends the login's wait,
        // with an empty result in place of null.
        result_Json_2040 = new();
        NoticeMgr.Instance?.clearList();
        if (reply.IsOk)
        {
            result_Json_2040 = reply.Read<Result_2040>();
            NoticeMgr.Instance?.setNotice(result_Json_2040.data.notice);
        }
        else
            Popup(MessageBook.ConnectionLost);
    }

    void ApplyAttendance(Reply reply)
    {
        // the server calls a stamp new only once, but the player may not have seen it yet
        if (reply.HasData && (reply.IsOk || !Hub.bShowDailyPopUp))
            result_Json_4012 = reply.Read<Result_4012>();
        if (reply.IsOk && reply.HasData)
            Hub.bShowDailyPopUp = true;
        // Reached on every code, so a refusal releases the lobby too.
        Hub.CheckDailyFlow = 2;
    }

    void ApplyStatus(Reply reply)
    {
        var status = reply.Data;
        Player.HotTimeEndTime = status.Long("end_hot_time");
        Player.HotTimeHotEnergy = status.Int("hot_time_energy");
        Player.HotTimeOrgEnergy = status.Int("original_energy");
        Player.HotTimeRareRatio = status.Int("rare_fish_ratio");
        Hub.firend_Manager.SetMessageCount(status.Int("mailCount"), status.Int("fInviteCount"), status.Int("fMessageCount"));
        ApplySpotCounts([.. status.List("spot_fish").Select(count => count.GetInt32())]);
        ReddotManager.Instance?.Init();
        Hub.rival_Manager.UpdateRivalGroupInfo(status.Int("rivalGroup"), status.Int("rivalRank"), status.Int("rivalPoint"),
            status.Int("rivalResult"), status.Int("rivalTimes"), status.Long("rivalEndTime"));
        Hub.rareCrazy2Ratio = status.Int("rareCrazy2Ratio");
        Hub.crazyRatioList = [.. status.List("fish_List").Select(row => new CrazyRatio(row.Int("fGrade"), row.Int("crazyTime"),
            row.Int("crazyRandomTime"), row.Int("crazy2Ratio"), row.Int("crazy3Ratio")))];
        GetDailyMissionList();
        SelectMapPanel.Instance?.SetTimeAttack(status.Int("timeAttackRank"), status.Long("timeAttackEndTime"));
    }
}
