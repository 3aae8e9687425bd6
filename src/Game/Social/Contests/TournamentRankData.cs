using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The ranking of a contest, as it was asked for last.</summary>
public sealed class TournamentRankData
{
    public int myRanking;
    public float myScore;
    public List<RankData> rankList = [];
}

public sealed record RankData(string userName, int userLv, float score, string country, string profileURL);

/// <summary>Who gets how much; a row reaches down to its last rank.</summary>
public sealed record TournamentPrizeData(int rRank, int rewardId, int rReward);

public sealed partial class VeskUI_Control
{
    public TournamentRankData? TournamentRanking;
    public List<TournamentPrizeData> TournamentPrizeList = [];
}

public sealed partial class VeskUI_Popup_Control
{
    public void ShowTournamentRanking() => OpenOnce<TournamentRankingPopup>("TournamentRanking")?.ShowPopup();
    public void ShowTournamentReward() => OpenOnce<TournamentPrizePopup>("TournamentPrize")?.ShowPopup();
}
