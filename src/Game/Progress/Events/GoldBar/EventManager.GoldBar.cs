using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The gold bar event has no button of its own in the lobby.</summary>
public sealed partial class EventManager
{
    public GoldBarEvent mGoldBarEvent { get; } = new();

    public void ClickGoldBarEvent() => mGoldBarEvent.CheckEvent(true);

    /// <summary>1 while the event wears its winter dress; the texts of all events follow it.</summary>
    public int GetGoldBarEventType() => mGoldBarEvent.bIsExistEvent ? mGoldBarEvent.EventInfo.event_type : 0;

    /// <summary>How many bars there are by now.</summary>
    public void SeendGetGoldBar() => Server.Send(new(3016)
    {
        Apply = reply =>
        {
            if (reply.IsOk && reply.Read<Result_3016>().data is var now)
                mGoldBarEvent.Count(now.myECoin, now.getEventCoinReward);
            else
                mGoldBarEvent.End();
        },
    });

    /// <summary>The next prize.</summary>
    public void ReveiveReward(Component asker, Action<Reply> done, Action<Reply?> refused) =>
        Server.Ask(asker, 3017, null, done, refused);
}
