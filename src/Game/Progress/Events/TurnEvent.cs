using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>An event that is played in turns. Landed fish earn them, only so many a day; finishing often wins prizes of its own.</summary>
public abstract class TurnEvent(int packet) : EventBase(packet)
{
    public string event_body_img { get; protected set; } = "";

    /// <summary>Turns of today can be earned until then.</summary>
    public long resetTime { get; protected set; }

    /// <summary>Turns that can be played now, and those earned today of all that can be.</summary>
    public int Turns { get; protected set; }
    public int EarnedToday { get; protected set; }
    public int MostADay { get; protected set; }
    public int finishCount { get; protected set; }

    /// <summary>What each square or sector wins, in their order.</summary>
    public List<MarbleStepReward> step_reward_list { get; protected set; } = [];
    public List<MarbleFinishReward> finish_reward_list { get; protected set; } = [];

    /// <summary>Of a square or sector, from 1.</summary>
    public (int Id, int Count) PrizeAt(int place) =>
        step_reward_list.ElementAtOrDefault(place - 1) is { } prize ? (prize.rewardID, prize.rewardCount) : default;

    /// <summary>For having finished once more.</summary>
    public (int Id, int Count) FinishPrize =>
        finish_reward_list.ElementAtOrDefault(finishCount - 1) is { } prize ? (prize.rewardID, prize.rewardCount) : default;

    public void Play(int turnsLeft, int finished) => (Turns, finishCount) = (turnsLeft, finished);
}
