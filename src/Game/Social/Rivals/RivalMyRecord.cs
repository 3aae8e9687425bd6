/*
 * Shows the player's own line on a strip: league icon, place, points and an arrow for the last
 * move. Build creates the parts once; showInfo takes the figures from RivalManager and ShowWorld
 * from its caller, and both draw them through Show.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The player's own standing in the league: place, points, and whether it went up or down lately.</summary>
public sealed class RivalMyRecord : Component
{
    Sprite sprLeagueIcon = null!;
    Label labRanking = null!, labRecord = null!;
    SceneObject rank_up_arrow = null!, rank_down_arrow = null!;

    static RivalManager League => Hub.rival_Manager;

    public static RivalMyRecord Build(SceneObject strip)
    {
        var record = strip.Add<RivalMyRecord>();
        record.sprLeagueIcon = strip.Icon("sprLeagueIcon", "ico_rival_g4", (-256, 0), 60);
        strip.Label("labRivalText", "", (-216, 15), TextStyles.Soft, 56, align: TextAlign.Left).Says(static texts => texts.GetYou());
        record.labRanking = strip.Label("labRanking", "", (-156, 15), TextStyles.Value with { Size = 20 }, 84, align: TextAlign.Left);
        record.rank_up_arrow = strip.Icon("rank_up_arrow", "icon/up", (-60, 15), 22).Object;
        record.rank_down_arrow = strip.Icon("rank_down_arrow", "icon/down", (-60, 15), 22).Object;
        record.labRecord = strip.Label("labRecord", "", (-38, 15), TextStyles.Value with { Size = 20 }, 150, align: TextAlign.Left);
        return record;
    }

    /// <summary>In the player's own group.</summary>
    public void showInfo() => Show(League.rivalRank, League.rivalRankBefore, League.rivalPoint);

    /// <summary>
    /// The place is passed as its own predecessor, so neither arrow shows.
    /// </summary>
    public void ShowWorld(int rank, int score) => Show(rank, rank, score);

    /// <summary>
    /// A place of 0 or less means none: dashes and no arrows.
    /// </summary>
    void Show(int rank, int before, int score)
    {
        sprLeagueIcon.Name = $"ico_rival_g{League.myLeagueGrade}";
        (labRanking.Text, labRecord.Text) = rank > 0 ? (PersonCard.RankText(rank), $"{GlobalData.Amount(score)} P") : (" - ", " ---");
        // A smaller number is a better place, so going from 7 to 4 points up.
        rank_up_arrow.SetActive(rank > 0 && before > rank);
        // Without the check on before, a first place in the group, from 0 to 12, would look like a
        // fall.
        rank_down_arrow.SetActive(rank > 0 && before > 0 && before < rank);
    }
}
