/*
 * Gives fixed answers about tournaments: it is not tournament time, the remaining time reads zero,
 * and a list request does nothing. A menu click only shows ComingSoon.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The tournaments of the day.</summary>
public sealed partial class TournamentDataMgr : Component
{
    public IReadOnlyList<int> tTimeList = [];
    public TournamentData? CurrentTournament;
    public TOURNAMENT_STATUS mStatus;
    public bool IsTournamentTime() => false;
    public string GetRemainTimeString() => "0:00:00";
    public void ClickTournamentMenu() => ComingSoon.Show();
    public bool CheckCurrentTournamentTime() => false;
    public void RequestTournamentList(bool open) { }
}
