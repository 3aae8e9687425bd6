using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Prizes and rules of the weekly events. EventArt paints the boards from a list of its own: who changes one changes both.</summary>
public sealed class EventTable
{
    public List<GoldFishRewardData> goldFish = [];
    public List<EventRewardData> goldBars = [];
    /// <summary>The ten sectors of the wheel.</summary>
    public List<MarbleStepReward> wheel = [];
    public List<MarbleFinishReward> wheelPrizes = [];
    /// <summary>The squares of the dice board beside its start.</summary>
    public List<MarbleStepReward> board = [];
    public List<MarbleFinishReward> boardPrizes = [];
    public List<BingoTicketRatio> ticketOdds = [];
    /// <summary>Two boards of 25 squares.</summary>
    public List<BingoQuest> bingo = [];
}
