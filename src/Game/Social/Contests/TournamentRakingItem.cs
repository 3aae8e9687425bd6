/*
 * Writes one ranking entry into its card and score label; the place comes in as a list index from
 * 0, hence the added 1.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A row of a contest's ranking.</summary>
public sealed class TournamentRakingItem : Component
{
    public PersonCard Person { get; set; } = null!;
    public Label labScore { get; set; } = null!;

    public void SetInfo(int ranking, RankData row, int type, bool isOwn)
    {
        Person.Show(ranking + 1, row.userName, row.userLv, row.profileURL, isOwn);
        labScore.Text = ContestTexts.Record(type, row.score);
    }
}
