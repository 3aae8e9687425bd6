/*
 * Keeps the day's counts and claims in account.Missions. Count raises a counter up to its goal,
 * Claim pays for a reached mission on request, and EndDay mails what is left and starts a new
 * card. Both pay through Pay, which marks the claim and is told by a delegate how to hand over the
 * prize.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Eight small tasks a day with a prize each. The last one counts the claims of the others.</summary>
public sealed class DailyMissions(GameTables tables, Rewards rewards) : ICatchUp
{
    public static void Count(Account account, MissionRow mission)
    {
        var counts = account.Missions.Counts;
        // The mission that counts claims is left out, as Pay sets its counter from the flags.
        if (mission.Place != MissionRules.Claims)
            counts[mission.Place] = Math.Min(counts[mission.Place] + 1, mission.Goal);
    }

    public void Claim(Account account, MissionRow mission)
    {
        Rule.Require(IsWon(account, mission), "the mission is not done, or paid already", Json_6020.NotReached);
        Pay(account, mission, (reward, amount) => rewards.Give(account, reward, amount));
    }

    /// <summary>What was won and not claimed comes by mail.</summary>
    public void EndDay(Account account)
    {
        var unclaimed = new Dictionary<int, int>();
        // IsWon is tested between the payments, so paying here can still win the mission for
        // claims if its Id comes last. Equal rewards are summed: 100 and 200 make one mail of 300.
        foreach (var mission in tables.Missions.Values.OrderBy(mission => mission.Id).Where(mission => IsWon(account, mission)))
            Pay(account, mission, (reward, amount) => unclaimed[reward] = unclaimed.GetValueOrDefault(reward) + amount);
        foreach (var (reward, amount) in unclaimed)
            rewards.Send(account, MailTitle.Present, reward, amount);
        account.Missions = new();
    }

    static bool IsWon(Account account, MissionRow mission) =>
        !account.Missions.Claimed[mission.Place] && account.Missions.Counts[mission.Place] >= mission.Goal;

    static void Pay(Account account, MissionRow mission, Action<int, int> hand)
    {
        var card = account.Missions;
        card.Claimed[mission.Place] = true;
        // The last flag is skipped, so the mission for claims doesn't count itself.
        card.Counts[MissionRules.Claims] = card.Claimed.SkipLast(1).Count(claimed => claimed);
        // Experience goes straight to the player, even at the end of the day, and so never by
        // mail.
        if (PrizeIds.OfMission(mission.RewardKind) is not PrizeIds.Experience and var prize)
            hand(prize, mission.RewardAmount);
        else
            Levels.AddExperience(account, mission.RewardAmount);
    }
}
