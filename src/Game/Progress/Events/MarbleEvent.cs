using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Dice move the player around a board, square by square.</summary>
public sealed class MarbleEvent() : TurnEvent(3018)
{
    /// <summary>The player's square; 0 is the start.</summary>
    public int myStep { get; set; }

    protected override (long, long) Accept(Reply reply)
    {
        var info = reply.Read<Result_3018>().data;
        (event_body_img, resetTime, myStep) = (info.event_body_img, info.resetTime, info.myStep);
        (Turns, EarnedToday, MostADay) = (info.myDice, info.dayGetDice, info.maxDayDice);
        (finishCount, step_reward_list, finish_reward_list) = (info.finishCount, info.step_reward_list, info.finish_reward_list);
        return (info.startTime, info.endTime);
    }

    protected override void OpenPopup() => EventPopup.Open("MarbleEvent");
}
