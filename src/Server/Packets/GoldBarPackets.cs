/*
 * Runs a weekly event in which landed fish add gold bars and reaching certain totals brings prizes
 * by mail. Show makes the event known to the account, and from then on Count adds bars. Claim and
 * EndWeek both hand out prizes through TakePrize, which moves Claimed up to the prize just sent.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The gold bar event: every landed fish brings a bar, and so many bars a prize by mail.</summary>
public sealed class GoldBarPackets(GameTables tables, Rewards rewards, Pictures pictures, GameClock clock) : IPackets, ICatchUp, ILandedFish
{
    const int PercentOfFish = 100, BarsForFish = 1;
    const int Plain = 0, Winter = 1;

    public void Register(PacketTable packets)
    {
        packets.Change(3015, Show);
        packets.Ask(3016, account => new Result_3016 { data = { myECoin = account.GoldBars.Bars, getEventCoinReward = account.GoldBars.Claimed } });
        packets.Change(3017, Claim);
    }

    public void Count(Account account, Catch fish)
    {
        if (account.GoldBars.IsKnown)
            account.GoldBars.Bars += BarsForFish;
    }

    /// <summary>Prizes that were reached are sent, to those who have seen the event. Bars were once counted for everybody.</summary>
    public void EndWeek(Account account)
    {
        // The work is done in the condition. Each prize raises Claimed, so the loop ends when the
        // next one is out of reach or the list is through.
        while (account.GoldBars.IsKnown && TakePrize(account) is not null)
        {
        }
        // Bars and claims are dropped together, after the prizes they had earned were sent.
        account.GoldBars = new();
    }

    Result_3015 Show(Account account)
    {
        // Checked before IsKnown is set, so that an event that can't be shown doesn't begin to
        // count bars.
        Rule.Require(pictures.AreThere, "an event can't be shown without its pictures", EventRules.Over);
        account.GoldBars.IsKnown = true;
        var isWinter = clock.UtcNow.Month == 12;
        return new()
        {
            data =
            {
                startTime = clock.ThisWeek, endTime = clock.NextWeek, eventRatio = PercentOfFish, eventCount = BarsForFish,
                myECoin = account.GoldBars.Bars, getEventCoinReward = account.GoldBars.Claimed,
                event_header_img = pictures.Url(isWinter ? "gold_bar_lights" : "gold_bar_title"),
                event_body_img = pictures.Url(isWinter ? "gold_bar_winter" : "gold_bar"),
                event_type = isWinter ? Winter : Plain, event_reward_list = tables.Events.goldBars,
            },
        };
    }

    Result_3017 Claim(Account account)
    {
        var prize = Rule.Find(TakePrize(account), "the next prize is not reached", EventRules.NotYet);
        return new()
        {
            data =
            {
                myECoin = account.GoldBars.Bars, getEventCoinReward = account.GoldBars.Claimed, rewardID = prize.rewardID, rewardCount = prize.rewardCount,
            },
        };
    }

    EventRewardData? TakePrize(Account account)
    {
        var own = account.GoldBars;
        // Finds the first prize above the last one claimed, which needs the table in rising order.
        // Bars are not spent: with prizes at 10 and 30, 10 claimed and 25 bars, the next is 30 and
        // nothing is sent yet.
        var prize = tables.Events.goldBars.Find(prize => prize.eventCoin > own.Claimed);
        if (prize is null || own.Bars < prize.eventCoin)
            return null;
        own.Claimed = prize.eventCoin;
        rewards.Send(account, MailTitle.EventPrize, prize.rewardID, prize.rewardCount);
        return prize;
    }
}
