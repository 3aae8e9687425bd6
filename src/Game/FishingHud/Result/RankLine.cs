using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A place in a ranking, and whether the last catch moved the player up or down.</summary>
public sealed class RankLine : Component
{
    public Sprite Icon { get; set; } = null!;
    public Label Title { get; set; } = null!;
    public Label World_Rank { get; set; } = null!;
    public SceneObject World_Rank_up { get; set; } = null!;
    public SceneObject World_Rank_down { get; set; } = null!;

    /// <summary>The place is the level's, or it would read as that of the fish.</summary>
    public void ShowWorld()
    {
        var player = Player.Instance;
        Show("icon/globe", PersonCard.LevelText(player.Rank + 1), player.WorldRanking, player.BeforeWorldRanking);
    }

    /// <summary>The title is the record that holds the place: a number of fish, or the heaviest.</summary>
    public void ShowContest(int kind, int rank, float score)
    {
        var record = ContestTexts.Record(kind, score);
        var title = rank <= 0 ? Texts.GetYou()
            : ContestRules.IsForWeight(kind) ? record
            : Hub.m_SourceTextData.Pair(Texts.GetRival(22), record);
        Show("icon/contest", title, rank, Player.Instance.BeforeTournamentRanking);
    }

    void Show(string icon, string title, int rank, int before)
    {
        Icon.Name = icon;
        Title.Text = title;
        World_Rank.Text = rank > 0 ? PersonCard.RankText(rank) : "-";
        World_Rank_up.SetActive(before > 0 && rank > 0 && rank < before);
        World_Rank_down.SetActive(before > 0 && rank > before);
        Object.SetActive(true);
    }
}
