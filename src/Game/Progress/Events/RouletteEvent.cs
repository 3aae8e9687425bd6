/*
 * Copies the server's reply for the wheel into the fields of TurnEvent and returns the event's
 * start and end. The sector prizes go into step_reward_list, where PrizeAt finds them by sector
 * number from 1.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A wheel of ten prizes.</summary>
public sealed class RouletteEvent() : TurnEvent(3020)
{
    protected override (long, long) Accept(Reply reply)
    {
        var info = reply.Read<Result_3020>().data;
        (event_body_img, resetTime) = (info.event_body_img, info.resetTime);
        (Turns, EarnedToday, MostADay) = (info.myCount, info.dayGetCount, info.maxDayRoulette);
        (finishCount, step_reward_list, finish_reward_list) = (info.finishCount, info.roulette_reward_list, info.finish_reward_list);
        return (info.startTime, info.endTime);
    }

    protected override void OpenPopup() => EventPopup.Open("RouletteEvent");
}
