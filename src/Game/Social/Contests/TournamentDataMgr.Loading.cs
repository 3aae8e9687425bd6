using Ostrelle.Protocol;

namespace Ostrelle.Game;

// How the contests come from the server. The menu asks for the schedule, the player's place, the finished contests and the place there,
// one after the other, and opens the window at the end; in the background the schedule alone is enough.
public sealed partial class TournamentDataMgr
{
    const int Running = 0, Over = 1;

    public void ClickTournamentMenu()
    {
        if (RechargePurchase.Instance is { IsActive: true })
            return;
        RequestTournamentList(true);
    }

    public void RequestTournamentList(bool bOnMenu)
    {
        m_bTimerOn = m_bUpdateTimerOn = false;
        m_iMyTournamentIndex = -1;
        if (!bOnMenu)
            Server.Send(new(7100) { Apply = OnTournamentList });
        else
            Ask(7200, reply =>
            {
                OnTournamentList(reply);
                if (m_iMyTournamentIndex >= 0)
                    RequestMyRanking(Running, RequestTournamentResultList);
                else
                    RequestTournamentResultList();
            });
    }

    void OnTournamentList(Reply reply)
    {
        (Schedule, m_iMyTournamentIndex) = Load(reply, isOver: false);
        SetRamainTime();
        Hub.SetTournamentAlram();
    }

    void RequestTournamentResultList() => Ask(7106, OnTournamentResultList);

    void OnTournamentResultList(Reply reply)
    {
        (Finished, m_iMyTournamentResultIndex) = Load(reply, isOver: true);
        if (m_iMyTournamentIndex >= 0)
            RequestMyRanking(Over, Hub.tournamentMgr.showTournament);
        else
            Hub.tournamentMgr.showTournament();
    }

    /// <summary>For a finished contest the server knows itself which was the player's.</summary>
    void RequestMyRanking(int type, Action next) => Ask(7105, reply =>
    {
        var own = type == Running ? GetMyTournamentData() : Finished.ElementAtOrDefault(m_iMyTournamentResultIndex);
        if (own is not null && reply.IsOk)
            (own.myRanking, own.myScore) = (reply.Data.Int("myRank"), reply.Data.Float("myScore"));
        next();
    }, new Json_7105 { type = type, tIndex = GetMyTournamentData()!.tIndex });

    /// <summary>What isn't a success is an empty list.</summary>
    void Ask(int packet, Action<Reply> answer, GameJsonDataHeader? record = null) => Server.Ask(this, packet, record, answer, reply =>
    {
        if (reply is not null)
            answer(reply);
    });

    /// <summary>Their order is that of their waters, and their place in it is their cup.</summary>
    static (List<TournamentData> List, int Own) Load(Reply reply, bool isOver)
    {
        var data = reply.IsOk && reply.HasData ? reply.Read<Result_7100>().data : new();
        List<TournamentData> list = [.. data.list.OrderBy(static contest => contest.tMap)];
        for (var i = 0; i < list.Count; i++)
        {
            (list[i].tKind, list[i].tIsResult) = (i, isOver);
            if (!isOver)
                (list[i].tStTime, list[i].tEndTime) = (GlobalData.GetLocalTime(list[i].tStTime), GlobalData.GetLocalTime(list[i].tEndTime));
        }
        return (list, list.FindLastIndex(contest => contest.tIndex == data.myTournament));
    }
}
