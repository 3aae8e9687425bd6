/*
 * Loads and applies the player's progress: quests, maps, lessons, daily missions and the two
 * albums. Several replies start the next request, so their order matters: NextSetQuestData leads
 * to the spot quests (4017) and these to the fish album list, while the maps (5017) lead to the
 * lessons (4013) and these to the notices (2040). A refusal that returns early ends its chain
 * there. The state lives in Player and in the managers of Hub, which are filled from the rows
 * before a screen is opened or a check is run.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The road, its maps and lessons, daily missions, albums.
public sealed partial class VeskFacebook_Json
{
    public void Game_GetQuestList() => SetJsonData(6019, false);
    public void Game_SpotAlubmQuestList() => SetJsonData(4017, false);

    public void GetDailyMissionList() => SetJsonData(6012, false);

    /// <summary>Lessons count from 0 here and from 1 on the server.</summary>
    public void ReqHelpEnd(int num) => SetJsonData(4014, new Json_4014 { helpNum = num + 1 }, false);

    /// <summary>Opens the fish album when its list is there.</summary>
    public void ReqAlbumQuest() => Ask(this, 4015, null, ApplyAlbum);

    /// <summary>Only looks whether a reward waits in the album.</summary>
    public void CheckAlbumQuest() => Send(new(4015) { Apply = ApplyAlbumCheck });

    /// <param name="ended">Called whatever came of it.</param>
    public void SendDoneAlbumQuest(int fID, Action ended) => Send(new(4016, new Json_4016 { fid = fID })
    {
        // Apply runs before OnReturn, so the reward or the failure message is there when ended is
        // called.
        Apply = Or(MessageBook.Failed, reply => Hub.RewardAlbumQuest(fID, reply.Data.Int("get_count"))), OnReturn = _ => ended(), OnNoReply = ended,
    });

    /// <param name="ended">Called whatever came of it.</param>
    public void SendSpotAlbumDone(int qIndex, Action ended) => Send(new(4018, new Json_4018 { qIndex = qIndex })
    {
        // Without an Apply here the reply goes to ApplySpotQuestDone, and ended follows it.
        OnReturn = _ => ended(), OnNoReply = ended,
    });

    public void ReqSpotAlbumCatchFish(int mapIndex) => Ask(this, 4019, new Json_4019 { mapIndex = mapIndex }, ApplySpotCatches);

    /// <summary>The list of quests has been read; the start of the game goes on.</summary>
    public void NextSetQuestData(int code)
    {
        if (code == 1)
            Game_SpotAlubmQuestList();
        else
            Popup(MessageBook.ConnectionLost);
    }

    void ApplyMaps(Reply reply)
    {
        var quests = Hub.mainQuest_Mamanger;
        // A map's slot is mapIndex minus FirstMap, and indexes outside mMapOpen are skipped. A
        // slot becomes 1 if the server says opened or the quests have reached the map, provided
        // that openMapQuestNumber has an entry for it; otherwise it becomes 0. This reads quest
        // data, so the quests should be loaded first.
        foreach (var map in reply.Read<Result_5017>().data.map_list)
            if (map.mapIndex - RoadRules.FirstMap is >= 0 and var i && i < Player.mMapOpen.Length)
                Player.mMapOpen[i] = i < quests.openMapQuestNumber.Length && (map.opened == 1 || quests.IsMapOpen(i)) ? 1 : 0;
        SetJsonData(4013, false);
    }

    void ApplyLessons(Reply reply)
    {
        // Code 0 ends the chain; any other code goes on to the notices.
        if (reply.Code == 0)
        {
            Popup(MessageBook.ConnectionLost);
            return;
        }
        var lesson = 0;
        // Flags are matched to lessons by position, the first being lesson 0.
        foreach (var flag in reply.Data.List("helpList"))
            TutorialMgr.Instance?.SetEndFlag(lesson++, flag.GetInt32() == 1);
        SetJsonData(2040, false);
    }

    void ApplyDailyMissions(Reply reply)
    {
        var missions = Hub.mDailyMissionEvent;
        // The server numbers seven missions from 1 and the slots start at 0, so mProgress3 goes to
        // slot 2. Slot 7 holds the reward for all of them.
        for (var i = 1; i <= 7; i++)
            missions.SetSyncDataToServer(i - 1, reply.Data.Int($"mProgress{i}"), reply.Data.Int($"getReward{i}"));
        missions.SetSyncDataToServer(7, reply.Data.Int("allChallengeProgress"), reply.Data.Int("getRewardAll"));
    }

    void ApplyAlbum(Reply reply)
    {
        Player.albumQuest.SetList(ReadAlbum(reply));
        Hub.ShowFishAlbum();
    }

    void ApplyAlbumCheck(Reply reply)
    {
        Player.albumQuest.SetList(ReadAlbum(reply));
        FishAlbum_Panel.CheckIsExistComplete();
    }

    /// <summary>
    /// A refused reply gives an empty sequence, so SetList gets no quests instead of the call
    /// failing on missing data.
    /// </summary>
    static IEnumerable<AlbumQuestData> ReadAlbum(Reply reply) => !reply.IsOk ? [] : reply.Read<Result_4015>().data.f_list.Select(static row =>
        new AlbumQuestData(row.fId, row.fGoal, row.f_count, row.rewardId, row.rewardValue) { get_reward = row.get_reward });

    void ApplySpotQuests(Reply reply)
    {
        if (!reply.IsOk)
        {
            Popup(MessageBook.ConnectionLost);
            return;
        }
        SetSpotQuests(reply);
        Game_GetFishAlbumList();
    }

    static void SetSpotQuests(Reply reply)
    {
        var quests = Hub.spotAlbumQuestt_Mgr;
        // The old quests are cleared before the rows are added, or they would be listed twice;
        // CheckEndQuest then looks at the full list.
        quests.ClearList();
        foreach (var row in reply.Read<Result_4017>().data.q_list)
            quests.AddList(new(row.qIndex, row.qGoal, row.rewardID, row.rewardValue));
        quests.CheckEndQuest();
    }

    static void ApplySpotCounts(int[] counts)
    {
        var quests = Hub.spotAlbumQuestt_Mgr;
        // The counts belong to quests by position, and the store is reset to their number before
        // it is filled.
        quests.ResetCatchCount(counts.Length);
        for (var i = 0; i < counts.Length; i++)
            quests.SetCatchCount(i, counts[i]);
        quests.CheckEndQuest();
    }

    void ApplySpotQuestDone(Reply reply)
    {
        if (!reply.IsOk)
        {
            Popup(MessageBook.Failed);
            // it may have been claimed on another machine
            Send(new(4017)
            {
                Apply = IfOk(static list =>
                {
                    SetSpotQuests(list);
                    Popups.ChangeSpotAlbumQuest();
                }),
            });
            return;
        }
        var quests = Hub.spotAlbumQuestt_Mgr;
        // Type and value are read before ChangeCurrentQuest below, which puts the next quest in
        // place of the one just claimed.
        var (prize, value) = (PrizeIds.OfQuest(quests.GetCurrentRewardType()), quests.GetCurrentRewardValue());
        // The new sums are worked out here from the reward: 100 coins and a prize of 50 coins give
        // 150, with bucks unchanged. A prize of another kind leaves both as they are.
        Player.SetPendingMoney(Player.coins + (prize == PrizeIds.Coins ? value : 0), Player.bucks + (prize == PrizeIds.Bucks ? value : 0));
        var next = reply.Read<Result_4018>().data;
        quests.ChangeCurrentQuest(new(next.qIndex, next.qGoal, next.rewardID, next.rewardValue));
        Popups.ChangeSpotAlbumQuest();
        Popups.ShowRewardPopup(prize, value);
    }

    void ApplySpotCatches(Reply reply)
    {
        var quests = Hub.spotAlbumQuestt_Mgr;
        // Without this the catches of the map viewed before would stay in the list.
        quests.ClearCatchFishList();
        foreach (var row in reply.Read<Result_4019>().data.fish_list)
            quests.AddCatchFish(row.f_id);
        Popups.ShowSpotAlbum(reply.Sent<Json_4019>().mapIndex);
    }
}
