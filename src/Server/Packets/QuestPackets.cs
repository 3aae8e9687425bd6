/*
 * Keeps track of four kinds of goals: stages of the road with their stars, daily missions, star
 * missions and map quests. Progress takes both steps and claims and sends them to a mission or a
 * stage by the quest's id. Star missions and map quests are only claimed, one after the other,
 * with the number already done serving as the position of the next. Except for daily missions,
 * which DailyMissions handles, rewards go through Pay. Replies are built from the account after
 * the change.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The road, its stars, the quests of the maps and the daily missions.</summary>
public sealed class QuestPackets(GameTables tables, Road road, DailyMissions missions, Rewards rewards) : IPackets
{
    /// <summary>A count may arrive before the report of the catch that it counts.</summary>
    const int ReportsOnTheirWay = 1;

    public void Register(PacketTable packets)
    {
        packets.Ask(6019, account => new Result_6019 { data = { questList = [.. tables.Stages.Values.Select(stage => Describe(account, stage))] } });
        packets.Change<Json_6020>(6020, Progress);
        packets.Ask(6012, Missions);
        packets.Ask(6025, StarMission);
        packets.Change<Json_6026>(6026, ClaimStarMission);
        packets.Ask(4017, account => new Result_4017 { data = { q_list = [.. Road.Maps.Select(map => MapQuest(account, map))] } });
        packets.Change<Json_4018>(4018, ClaimMapQuest);
        packets.Ask<Json_4019>(4019, SpeciesOfMap);
    }

    Result_6020 Progress(Account account, Json_6020 request)
    {
        Rule.Require(request.qEnd is 0 or 1, "it is neither a step nor a claim");
        // The id decides: what is not found among the daily missions is taken for a stage. The two
        // kinds must therefore not share ids.
        var quest = tables.Missions.TryGetValue(request.qID, out var mission)
            ? ProgressMission(account, mission, request.qEnd == 1)
            : ProgressStage(account, request);
        return new()
        {
            data =
            {
                SC = account.Coins, bucks = account.Bucks, token = account.GotchaPoints, fPoint = account.FriendPoints,
                myLv = account.Level, uExp = account.Experience, nextExp = Levels.Needed(account.Level), totalExp = account.TotalExperience,
                myEnergy = account.Energy, myEnergyTime = Energy.NextPoint(account), questInfo = quest,
            },
        };
    }

    QuestData ProgressStage(Account account, Json_6020 request)
    {
        var stage = Rule.Find(tables.Stages.GetValueOrDefault(request.qID), $"there is no quest {request.qID}");
        // With stage 4 as the last one cleared, stages up to 5 are accepted and 6 is refused.
        Rule.Require(stage.questID <= road.LastCleared(account) + 1, "the player has not come that far");
        // The entry is made only after both checks, so a refused request leaves none behind. The
        // assignment yields the new object itself, and what is changed below is what the account
        // keeps.
        var progress = account.Quests.Stages.TryGetValue(stage.questID, out var begun) ? begun : account.Quests.Stages[stage.questID] = new();
        if (request.qEnd == 1)
            ClaimStar(account, stage, progress);
        else
            Count(account, stage, progress, request.qCount);
        return Describe(account, stage);
    }

    /// <summary>
    /// Adds at most one catch per request, whatever number is reported. With 3 caught, a report of
    /// 9 gives 4.
    /// </summary>
    static void Count(Account account, StageRow stage, StageProgress progress, int reported)
    {
        // A report that is not higher than the known count is a repetition and is passed over
        // without using up a catch. The test for the last star also keeps the index below within
        // the list.
        if (progress.Stars == stage.stars.Count || reported <= progress.Caught)
            return;
        // Uncounted may fall to -1 but no lower: at 0 the sum is 1 and passes, at -1 it is 0 and
        // is refused. A later report of the catch can then make up for it.
        Rule.Require(account.Trip.Uncounted + ReportsOnTheirWay > 0, "no catch is left to count");
        account.Trip.Uncounted--;
        progress.Caught = Math.Min(progress.Caught + 1, stage.stars[progress.Stars].goalCount);
    }

    /// <summary>
    /// Stars is both the number taken and the index of the next star, so the star is read and paid
    /// before the number goes up.
    /// </summary>
    void ClaimStar(Account account, StageRow stage, StageProgress progress)
    {
        Rule.Require(progress.Stars < stage.stars.Count, "all its stars are taken", Json_6020.NotReached);
        var star = stage.stars[progress.Stars];
        Rule.Require(progress.Caught >= star.goalCount, "its goal is not reached", Json_6020.NotReached);
        Pay(account, star.rewardID, star.rewardCount);
        progress.Stars++;
        // The next star starts from nothing; catches are not carried over.
        progress.Caught = 0;
    }

    /// <summary>The stage as the player's screen shows it: with goal and reward of the next star, or of the last when all are taken.</summary>
    static QuestData Describe(Account account, StageRow stage)
    {
        var progress = account.Quests.Stage(stage.questID);
        // With three stars all taken, Stars is 3 and the index stays at 2.
        var star = stage.stars[Math.Min(progress.Stars, stage.stars.Count - 1)];
        return new()
        {
            questID = stage.questID, mapNum = stage.mapNum, qType = stage.qType, f_id = stage.f_id, f_grade = stage.f_grade, stat = stage.stat,
            goalCount = star.goalCount, rewardID = star.rewardID, rewardCount = star.rewardCount,
            questCount = progress.Caught, endCount = progress.Stars,
        };
    }

    /// <summary>
    /// The reported number is not used for a mission: a step and a claim are both left to
    /// DailyMissions, and the reply reads the count afterwards from the mission's place.
    /// </summary>
    QuestData ProgressMission(Account account, MissionRow mission, bool isClaim)
    {
        if (isClaim)
            missions.Claim(account, mission);
        else
            DailyMissions.Count(account, mission);
        return new()
        {
            questID = mission.Id, rewardID = mission.RewardKind, rewardCount = mission.RewardAmount, goalCount = mission.Goal,
            questCount = account.Missions.Counts[mission.Place],
        };
    }

    static Result_6012 Missions(Account account)
    {
        // Places 0 to 6 are the single missions and place 7 is the one for all of them, so both
        // lists need eight entries in this order.
        var counts = account.Missions.Counts;
        int[] claimed = [.. account.Missions.Claimed.Select(claimed => claimed ? 1 : 0)];
        return new()
        {
            data =
            {
                mProgress1 = counts[0], mProgress2 = counts[1], mProgress3 = counts[2], mProgress4 = counts[3],
                mProgress5 = counts[4], mProgress6 = counts[5], mProgress7 = counts[6], allChallengeProgress = counts[7],
                getReward1 = claimed[0], getReward2 = claimed[1], getReward3 = claimed[2], getReward4 = claimed[3],
                getReward5 = claimed[4], getReward6 = claimed[5], getReward7 = claimed[6], getRewardAll = claimed[7],
            },
        };
    }

    Result_6025 StarMission(Account account) => new()
    {
        data =
        {
            starCount = account.Quests.Stars, token = account.GotchaPoints,
            // No goal means that all star missions are done.
            questInfo = tables.StarMissions.ElementAtOrDefault(account.Quests.StarMissionsDone) ?? new(),
        },
    };

    Result_6025 ClaimStarMission(Account account, Json_6026 request)
    {
        var mission = tables.StarMissions.ElementAtOrDefault(account.Quests.StarMissionsDone);
        // When no star mission is left, mission is null and equals no id, so the claim ends here.
        Rule.Require(mission?.questID == request.qID, "this is not the star mission in hand");
        // Stars are compared and not spent, so the same stars count towards the later missions
        // too.
        Rule.Require(account.Quests.Stars >= mission.goalCount, "too few stars");
        Pay(account, mission.rewardID, mission.rewardCount);
        account.Quests.StarMissionsDone++;
        return StarMission(account);
    }

    /// <summary>
    /// Gives a blank quest when the map has no quests or all of them are done, so callers needn't
    /// test for null.
    /// </summary>
    SpotQuestData MapQuest(Account account, int map)
    {
        var done = account.Quests.MapQuestsDone.GetValueOrDefault(map);
        return tables.MapQuests.GetValueOrDefault(map)?.ElementAtOrDefault(done) ?? new();
    }

    Result_4018 ClaimMapQuest(Account account, Json_4018 request)
    {
        // Finds the map whose present quest has this index; no match gives 0. The next line
        // refuses that, and also an index of 0, which could otherwise match a blank quest.
        var map = Road.Maps.FirstOrDefault(map => MapQuest(account, map).qIndex == request.qIndex);
        Rule.Require(request.qIndex > 0 && map > 0, "this is no map's quest in hand");
        var quest = MapQuest(account, map);
        // What counts is the number of species caught on this map.
        Rule.Require(account.SpeciesCaughtOn(map).Count() >= quest.qGoal, "its goal is not reached");
        Pay(account, quest.rewardID, quest.rewardValue);
        account.Quests.MapQuestsDone[map] = account.Quests.MapQuestsDone.GetValueOrDefault(map) + 1;
        // The count has gone up by now, so this is the map's next quest, or a blank one after the
        // last.
        return new() { data = MapQuest(account, map) };
    }

    static Result_4019 SpeciesOfMap(Account account, Json_4019 request) => new()
    {
        data = { fish_list = [.. account.SpeciesCaughtOn(request.mapIndex).Select(fish => new Result_4019.CaughtFishData { f_id = fish })] },
    };

    /// <summary>Other kinds, such as a new map, open by themselves.</summary>
    void Pay(Account account, int kind, int amount)
    {
        // A kind that maps to no prize pays nothing, but the caller still counts the quest as
        // done.
        if (PrizeIds.OfQuest(kind) is > 0 and var prize)
            rewards.Give(account, prize, amount);
    }
}
