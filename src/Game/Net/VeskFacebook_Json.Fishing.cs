/*
 * Sends the requests around a cast and applies their replies to Player and Hub. Game_Start opens
 * the cast, FishingCancel gives it up, and ApplyCatch enters what a catch brought. The ranking for
 * the result screen takes two requests, the second sent from the first one's reply, and is shown
 * after both. Handlers take what was asked from the reply's own request or from captured values,
 * since the shared fields may belong to a later call by then.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// A cast, its catch and what both cost.
public sealed partial class VeskFacebook_Json
{
    /// <summary>The weight of the fish whose ranking was asked for last.</summary>
    public float m_Fish_Lbs, m_Fish_Lbs_base;

    /// <summary>The result screen, not the album, asked for the ranking.</summary>
    public bool m_bResult_Rank;

    /// <summary>The player's id at a social network; a guest has none.</summary>
    public long facebook_Long_Id => Hub.GetFaceBookUserID_Long;

    /// <summary>A cast begins: it costs energy and perhaps a pheromone.</summary>
    public void Game_Start()
    {
        // Needs both the player's wish and one in stock. The outcome is kept for the whole cast,
        // as the battle log reports it again.
        Player.UseOnePeromon = Player.UsePeromon && Player.inventory.GetItemCountFromID(PrizeIds.Pheromone) > 0;
        Player.UseOneLuckyItem = false;
        // Nothing is deducted here; ApplyCast sets energy and item counts from the server's
        // numbers.
        SetJsonData(6003, new Json_6003
        {
            item1 = Player.UseOnePeromon ? 1 : 0,
            fishing_type = Hub.selectMapControl.energyCode,
        }, false);
    }

    /// <summary>The heaviest catch of each species.</summary>
    public void Game_GetFishAlbumList() => SetJsonData(6002, false);

    public void UseUserItemType(int itemType) => SetJsonData(6013, new Json_6013 { useItem = itemType }, false);

    /// <summary>Gives up a cast. In a fight the fish is lost; before the bite the server is told.</summary>
    public void FishingCancel()
    {
        TutorialMgr.Instance?.CloseTutorial();
        if (Popups.pause_show_state != 0)
        {
            // Only leaves a mark for the pause to act on; request 5011 is not sent in this case.
            Popups.pause_end_destory_lure = true;
            return;
        }
        SetJsonData(5011, new Json_5011
        {
            rodID = Player.GetEquippedRodData()?.id ?? 0,
            lineID = Player.GetEquippedLineData()?.id ?? 0,
        }, true);
    }

    /// <summary>Asks for the size ranking of a species.</summary>
    /// <param name="bResult">For the result screen, which also shows a second board.</param>
    public void Game_GetFishRankInfo(int fishid, float getFishLbs, bool bResult, OnServerReturn? serverReturn)
    {
        m_Fish_Lbs = m_Fish_Lbs_base = getFishLbs;
        m_bResult_Rank = bResult;
        // The old boards are emptied before the request leaves, so the previous fish's rows can't
        // pass for this one's.
        if (bResult)
        {
            (Hub.result_RankList_friend, Hub.result_RankList_rival) = ([], []);
            Hub.BattleResult_grp?.HideRanking();
        }
        Send(new(6006, new Json_6006 { fishid = fishid, world = bResult ? 0 : 1 })
        {
            Waits = bResult,
            OnReturn = serverReturn,
            Apply = bResult ? reply => ApplyResultRanking(reply, fishid, getFishLbs) : SetFishAlbumRank,
        });
    }

    /// <summary>
    /// The caller's OnReturn follows this method, so it can run while the second board is still on
    /// its way.
    /// </summary>
    void ApplyResultRanking(Reply reply, int fish, float size)
    {
        Hub.result_RankList_friend = RankingRows(reply, size);
        Send(new(6024, new Json_6006 { fishid = fish })
        {
            Apply = rivals =>
            {
                Hub.result_RankList_rival = RankingRows(rivals, size);
                // A refusal shows the boards as well, since RankingRows then yields the player's
                // own row.
                Hub.ShowResultRank(true);
            },
        });
    }

    /// <summary>When the server refuses, the player stands alone.</summary>
    static List<Result_6006.Result_6006_Data> RankingRows(Reply reply, float size) => reply.IsOk
        ? reply.Read<Result_6006>().GetData
        :
        [
            new()
            {
                userid = "-1",
                firstname = GameMain.NICKNAME,
                fishrecord = size.ToString(),
                so_userid = "",
                soType = GlobalData.login_SocialType,
            },
        ];

    /// <summary>When the server refuses, the species has no ranking.</summary>
    static void SetFishAlbumRank(Reply reply) => FishAlbum_Panel.instance?.SetFishRankInfo(reply.Sent<Json_6006>().fishid, !reply.IsOk
        ? []
        : reply.Data.Rows().Select(static row => new AlbumRankingData(row.Text("nickName"), row.Float("fishrecord"), row.Text("profileURL"))));

    void ApplyBestSizes(Reply reply)
    {
        // Only a larger size replaces the local one: with 12.5 stored, a row of 11 is ignored and
        // one of 13 is taken. Unknown species are skipped.
        if (reply.IsOk)
            foreach (var row in reply.Data.Rows())
                if (GlobalData.GetFishLoadPathFromID(row.Int("fishid")) is { } fish && row.Float("fishrecord") is var size
                    && size > Player.GetBestFishSize(fish.index))
                    Player.SetBestFishSize(fish.index, size);
        // Runs after a refusal too, so that the start goes on without the album.
        Equip_List(StartUp);
    }

    void ApplyCast(Reply reply)
    {
        Player.SetEnergy(reply.Data.Int("energy"), reply.Data.Long("energyTime"));
        // Relies on the item numbers from ReelItem to LuckyItem being consecutive, as each number
        // also forms the name of its field in the reply.
        for (var item = PrizeIds.ReelItem; item <= PrizeIds.LuckyItem; item++)
            Player.SetItem(item, reply.Data.Int($"item{item}"));
        Hub.SetBuffIcon(-1, true);
    }

    /// <summary>
    /// The row comes from the request and the count from the reply, so a lure changed since then
    /// isn't touched by mistake.
    /// </summary>
    static void ApplyLureUsed(Reply reply) =>
        Player.inventory.SetLureCountByLongIndex(reply.Sent<Json_6009>().rIndex, reply.Data.Int("rCount"));

    void ApplyItemUsed(Reply reply)
    {
        var item = reply.Data.Int("itemIndex");
        var counts = reply.Read<Result_6013>().data.itemAmounts;
        // The amounts are listed from FirstItem on: that item is at position 0, the next at 1. An
        // item outside the list changes nothing.
        if (item - PrizeIds.FirstItem is >= 0 and var i && i < counts.Count)
            Player.SetItem(item, counts[i]);
        if (PrizeIds.IsForCasts(item))
            Hub.SetBuffIcon(-1, true);
    }

    void ApplyFishingCancelled(Reply reply)
    {
        Popups.pause_end = true;
        ShowBattleGear();
    }

    void ApplyTournamentCatch(Reply reply)
    {
        // Over is let through with 1: the catch still counts, and the tournament is closed
        // afterwards. Other codes change nothing.
        if (reply.Code is not (1 or Json_7402.Over))
            return;
        if (Hub.mTournamentDataMgr.CurrentTournament is { } tournament)
        {
            // The old rank must be kept before the next line overwrites it.
            Player.BeforeTournamentRanking = tournament.myRanking;
            tournament.myRanking = reply.Data.Int("myRank");
            tournament.myScore = reply.Data.Float("myScore");
            if (reply.Code == Json_7402.Over)
                tournament.tIsOpen = false;
        }
        // The catch is entered even when no tournament is current by now.
        ApplyCatch(reply);
    }

    static void ApplyCatch(Reply reply)
    {
        var data = reply.Data;
        // Also fits a tournament catch, because Json_7402 derives from Json_6023.
        var fish = reply.Sent<Json_6023>().fishid;
        Player.SetProgress(data.Int("myLv"), data.Int("uExp"), data.Int("nExp"), data.Int("tExp"));

        // The treasure box shows its money when it opens.
        Player.SetPendingMoney(data.Int("SC"), data.Int("bucks"));
        if (fish != FishRules.TreasureBox)
            Player.ShowPendingMoney();
        Player.GotchaPoint = data.Int("myRing");
        SetItems(reply);
        // Reads the progress that SetProgress stored above, so it can't move ahead of it.
        Hub.BattleResult_grp?.ShowLevel(Player.CurExp / Player.NextExp, Player.Rank + 1);
        Player.SetEnergy(data.Int("myEnergy"), data.Long("myEnergyTime"));
        // Things on the hook, numbered from FirstItem up, count neither for the daily mission nor
        // for rival points.
        if (fish < FishRules.FirstItem)
        {
            Hub.mDailyMissionEvent.CheckDailyMission(MissionRules.AnyFish);
            Hub.rival_Manager.UpdatePoint(data.Int("rivalRank"), data.Int("rivalPoint"), data.Int("curRivalPoint"));
        }
        Player.BeforeWorldRanking = Player.WorldRanking;
        Player.WorldRanking = data.Int("worldRank");
    }
}
