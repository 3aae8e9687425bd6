/*
 * Shows the ranking that the hub holds, with the player's own place above the list. Build makes
 * the window, the two own labels and one row as the pattern for the list; ShowPopup then takes the
 * data and hands the list a count and Fill, which writes the entry for a given index into a row.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Who leads a contest.</summary>
public sealed class TournamentRankingPopup : Component, IBackKey
{
    const float RowWidth = 532;

    UIDraggablePanel2 list = null!;
    Label labEmptyRanking = null!, labMyRank = null!, labMyRecord = null!;
    /// <summary>
    /// Starts empty, and ShowPopup falls back to an empty ranking too, so the code below needs no
    /// null check.
    /// </summary>
    TournamentRankData ranking = new();
    int type;

    [Template("Assets/AB_Prefab/Popup2/TournamentRanking")]
    static SceneObject Build()
    {
        var window = Ui.Window("TournamentRanking", 584, 820, Texts.GetRanking());
        var popup = window.Add<TournamentRankingPopup>();
        window.CloseButton("10_xBtn_ranking", popup.OnClickClose);
        var own = window.Sprite("goMyRankGrp", "inset", (0, 302), RowWidth, 52).Object;
        popup.labMyRank = own.Label("labMyRank", "", (-250, 0), TextStyles.Body with { Size = 20 }, 300, align: TextAlign.Left);
        popup.labMyRecord = own.Label("labMyRecord", "", (250, 0), TextStyles.Value, 180, align: TextAlign.Right);
        popup.labEmptyRanking = window.Label("labEmptyRanking", Texts.GetLang_Tournament(11), (0, 0), TextStyles.Soft with { Size = 20 }, 440, 90);
        var row = new SceneObject("TournamentRakingItem");
        var item = row.Add<TournamentRakingItem>();
        item.Person = PersonCard.Build(row, RowWidth, 200);
        item.labScore = row.Label("labScore", "", (250, 0), TextStyles.Value, 140, align: TextAlign.Right);
        popup.list = PersonCard.List(window, "Ranking", -60, 648, row, RowWidth);
        return window;
    }

    public void ShowPopup()
    {
        ranking = Hub.TournamentRanking ?? new();
        // The ranking does not carry its type, which decides between weight and count, so it comes
        // from the contest chosen on the card.
        type = Hub.mTournamentDataMgr.CurrentTournament?.tType ?? 0;
        // Places count from 1, so 0 means that the player has none, and the record stays blank.
        var isRanked = ranking.myRanking > 0;
        labMyRank.Text = isRanked ? Hub.m_SourceTextData.Pair(Texts.GetYou(), PersonCard.RankText(ranking.myRanking)) : Texts.GetNotRanked();
        labMyRecord.Text = isRanked ? ContestTexts.Record(type, ranking.myScore) : "";
        labEmptyRanking.Object.SetActive(ranking.rankList.Count == 0);
        list.Init(ranking.rankList.Count, Fill);
    }

    public void OnClickClose(SceneObject button) => Objects.Destroy(Object);

    public bool CheckBackKey()
    {
        Objects.Destroy(Object);
        return true;
    }

    /// <summary>
    /// The index counts from 0 and the player's place from 1: with place 3, the entry at index 2
    /// stands out.
    /// </summary>
    void Fill(UIListItem item, int index) =>
        item.Target.Get<TournamentRakingItem>()!.SetInfo(index, ranking.rankList[index], type, index + 1 == ranking.myRanking);
}
