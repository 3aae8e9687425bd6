/*
 * Shows the quest of each species with the player's own counts, and pays for those that are
 * reached. Claim makes its checks before it changes anything, then raises the number of claims and
 * lets Rewards hand out the prize.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The fish album: so many of a species pay a reward, again and again.</summary>
public sealed class AlbumPackets(GameTables tables, Rewards rewards) : IPackets
{
    public void Register(PacketTable packets)
    {
        packets.Ask(4015, account => new Result_4015 { data = { f_list = [.. tables.AlbumQuests.Values.Select(quest => Describe(account, quest))] } });
        packets.Change<Json_4016>(4016, Claim);
    }

    static Result_4015.Result_4015_Data Describe(Account account, Result_4015.Result_4015_Data quest)
    {
        // A species that was never caught has no record, and shows as zero catches and zero
        // claims.
        var record = account.Album.GetValueOrDefault(quest.fId);
        return new()
        {
            fId = quest.fId, fName = quest.fName, fGoal = quest.fGoal, rewardId = quest.rewardId, rewardValue = quest.rewardValue,
            f_count = record?.Caught ?? 0, get_reward = record?.Claims ?? 0,
        };
    }

    Result_4016 Claim(Account account, Json_4016 request)
    {
        var quest = Rule.Find(tables.AlbumQuests.GetValueOrDefault(request.fid), $"fish {request.fid} has no quest");
        var record = Rule.Find(account.Album.GetValueOrDefault(request.fid), "the player never caught one");
        // Catches are not used up by a claim, so the goal grows instead: with a goal of 10 and two
        // claims made, the third needs 30 catches.
        Rule.Require(record.Caught >= quest.fGoal * (record.Claims + 1), "its goal is not reached");
        record.Claims++;
        rewards.Give(account, PrizeIds.OfQuest(quest.rewardId), quest.rewardValue);
        return new() { data = { get_count = record.Claims } };
    }
}
