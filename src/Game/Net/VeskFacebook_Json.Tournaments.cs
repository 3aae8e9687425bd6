/*
 * Asks for tournament entry, prizes, rankings and champions, and leaves the answers in Hub, from
 * where the popups can show them. Ask takes one handler for an answer and another for when that
 * fails, whose reply may be null. The champion list goes through SetJsonData instead, and its
 * handler opens no window.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Tournaments and the championship.
public sealed partial class VeskFacebook_Json
{
    /// <summary>The trip waits for the answer, or for the news that there is none.</summary>
    public void ReqEnterTournament(int mapIndex) => Ask(this, 7101, new Json_7101 { mapNum = mapIndex },
        static reply => Hub.EnterTournament(reply.Code, reply.Data.Int("getEnergy"), reply.Data.Int("myEnergy")),
        static reply => Hub.EnterTournament(reply?.Code ?? 0, 0, 0));

    public void ReqTournamentPrize(int mapIndex)
    {
        // Without a current tournament this is false, so 7103 is asked rather than 7107.
        var isOver = Hub.mTournamentDataMgr.CurrentTournament?.tIsResult == true;
        Ask(this, isOver ? 7107 : 7103, new Json_7103 { mapNum = mapIndex }, ApplyTournamentPrizes, static _ => { });
    }

    /// <param name="rankType">0 while it runs, 1 when it is over.</param>
    public void ReqTournamentRaking(int mapIndex, int rankType) =>
        Ask(this, 7104, new Json_7104 { mapNum = mapIndex, type = rankType }, ApplyTournamentRanking, reply =>
        {
            if (reply is not null)
                ApplyTournamentRanking(reply);
        });

    public void GetChampTopRankerList() => SetJsonData(7303, false);

    void ApplyTournamentPrizes(Reply reply)
    {
        Hub.TournamentPrizeList = [.. reply.Data.List("list").Select(row => new TournamentPrizeData(row.Int("rRank"), row.Int("rewardId"), row.Int("rReward")))];
        Popups.ShowTournamentReward();
    }

    /// <summary>
    /// With a code other than 1 or 2 the last ranking stays in Hub, and the window opens all the
    /// same. The contest's own rank and score are brought up to date only while a tournament is
    /// current.
    /// </summary>
    void ApplyTournamentRanking(Reply reply)
    {
        if (reply.Code is 1 or 2)
        {
            Hub.TournamentRanking = new()
            {
                myRanking = reply.Data.Int("myRank"),
                myScore = reply.Data.Float("myScore"),
                rankList =
                [
                    .. reply.Data.List("list").Select(row =>
                        new RankData(row.Text("userName"), row.Int("userLv"), row.Float("score"), row.Text("country"), row.Text("profileURL"))),
                ],
            };
            if (Hub.mTournamentDataMgr.CurrentTournament is { } contest)
                (contest.myRanking, contest.myScore) = (Hub.TournamentRanking.myRanking, Hub.TournamentRanking.myScore);
        }
        Popups.ShowTournamentRanking();
    }

    void ApplyChampions(Reply reply)
    {
        // Cleared first, so a refused request leaves null and not the last list.
        Hub.champsTopRanker = null;
        if (!reply.IsOk)
            return;
        var champions = reply.Read<Result_7303>();
        ChampionShipPopup.SetRanks(champions.data.list);
        Hub.champsTopRanker = champions;
    }
}
