using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Landed fish bring gold bars, and bars win prizes.</summary>
public sealed class GoldBarEvent() : EventBase(3015)
{
    public Result_3015.Result_3015_Data EventInfo { get; private set; } = new();

    public int GetMyEventGoldBar() => EventInfo.myECoin;

    /// <summary>How many prizes have been taken.</summary>
    public int GetReceiveRewardCount() => EventInfo.event_reward_list.TakeWhile(prize => prize.eventCoin <= EventInfo.getEventCoinReward).Count();

    /// <summary>0 past the last prize.</summary>
    public int GetNeedGoldBarCount(int index) => EventInfo.event_reward_list.ElementAtOrDefault(index)?.eventCoin ?? 0;

    public void Count(int held, int claimed) => (EventInfo.myECoin, EventInfo.getEventCoinReward) = (held, claimed);

    protected override (long, long) Accept(Reply reply)
    {
        EventInfo = reply.Read<Result_3015>().data;
        return (EventInfo.startTime, EventInfo.endTime);
    }

    protected override void OpenPopup() => EventPopup.Open("GoldBarEvent");
}
