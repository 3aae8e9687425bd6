using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Prizes and rules of the weekly events. The pictures of their boards show the same prizes, which EventArt lists again.</summary>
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
