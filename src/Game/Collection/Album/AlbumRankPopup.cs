/*
 * Shows the ranking of one species in a window of six rows. FishAlbum_Panel loads the window and
 * then calls ShowRanking with records it has already sorted, largest first, because a record's
 * position in the list is its place. The rows are built once and only filled or hidden afterwards.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The largest of a species, and whose they are: the first five, and the player wherever he stands.</summary>
public sealed class AlbumRankPopup : Component
{
    const int Top = 5;

    public AlbumRankingItem[] rankingItem { get; set; } = [];
    public SceneObject labNoRanking { get; set; } = null!;

    [Template("Assets/AB_Prefab/Popup2/AlbumRank")]
    static SceneObject Build()
    {
        var window = Ui.Window("AlbumRank", 520, 620);
        var popup = window.Add<AlbumRankPopup>();
        window.Title().Says(static texts => texts.GetRanking());
        window.CloseButton("2_xBtn_popup", popup.OnClickOK);
        // Rows 0 to 4 go down from 194 in steps of 84; row 5 lies at 194 - 420 - 10 = -236.
        popup.labNoRanking = window.Label("labNoRanking", "", (0, -30), TextStyles.Soft with { Size = 20 }, 420, 80)
            .Says(static texts => texts.GetLang_Tournament(11)).Object;
        // the player's own row stands a little apart
        popup.rankingItem = [.. Enumerable.Range(0, Top + 1).Select(place => AlbumRankingItem.Build(window, (0, 194 - place * 84 - (place == Top ? 10 : 0))))];
        return window;
    }

    /// <param name="myIndex">-1 for no place.</param>
    public void ShowRanking(List<AlbumRankingData> ranking, int myIndex)
    {
        labNoRanking.SetActive(ranking.Count == 0);
        for (var row = 0; row <= Top; row++)
        {
            var place = row < Top ? row : myIndex;
            // The last row appears only from index 5 on: a player among the first five is already
            // marked there, and -1 must not reach the list.
            var isShown = place < ranking.Count && (row < Top || myIndex >= Top);
            rankingItem[row].Object.SetActive(isShown);
            if (isShown)
                rankingItem[row].SetInfo(place, place == myIndex, ranking[place]);
        }
    }

    public void OnClickOK(SceneObject button) => Objects.Destroy(Object);
}
