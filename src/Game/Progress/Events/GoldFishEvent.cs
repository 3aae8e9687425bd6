using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Two golden fish may bite on any cast, and those that were landed win prizes.</summary>
public sealed class GoldFishEvent() : EventBase(3026)
{
    const int LittleGrade = 0, GreatGrade = 2;

    public Result_3026.Result_3026_Data EventInfo { get; private set; } = new();

    /// <summary>Percent of the casts.</summary>
    public int GetRatio801() => EventInfo.F801;
    public int GetRatio802() => EventInfo.F802;

    /// <summary>It fights like the first ordinary fish of the map. None for a map without any.</summary>
    public FishData? GetEventFishData(int fishID)
    {
        var data = GlobalData.Instance();
        if (data.GetMapFishListNormal(GameData.Instance.mapIndex) is not [var first, ..] || data.GetFishDataOriginal(first) is not { } fish)
            return null;
        (fish.id, fish.prefabPath, fish.level) = (fishID, $"FS_{fishID}", fishID == FishRules.GoldFish ? LittleGrade : GreatGrade);
        return fish;
    }

    public void CatchGoldFish(int fishID)
    {
        if (!IsEventTime())
            return;
        Server.Send(new(3027)
        {
            Apply = reply =>
            {
                if (reply.IsOk && reply.Read<Result_3027>().data is var now)
                    Count(now.myGoldFish, now.getEventReward);
                else
                    End();
            },
        });
    }

    /// <summary>The next prize.</summary>
    public void ReceiveReward(Component asker, Action<Reply> done, Action<Reply?> refused) => Server.Ask(asker, 3028, null, done, refused);

    public void Count(int landed, int claimed) => (EventInfo.myGoldFish, EventInfo.getEventReward) = (landed, claimed);

    /// <summary>How many prizes have been taken.</summary>
    public int GetMyRewardCount() => EventInfo.event_reward_list.FindIndex(prize => prize.goldFish == EventInfo.getEventReward) + 1;

    protected override (long, long) Accept(Reply reply)
    {
        EventInfo = reply.Read<Result_3026>().data;
        return (EventInfo.startTime, EventInfo.endTime);
    }

    protected override void OpenPopup() => EventPopup.Open("GoldFishEvent");
}
