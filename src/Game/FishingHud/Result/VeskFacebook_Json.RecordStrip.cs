/*
 * Merges the player's catch into a ranking and fills the cards of the strip from it. Card 0 is
 * kept for the player, and cards 1 to 5 stand for the first five places. The list itself is
 * changed, so a later call with it finds the player's row already there.
 */
using Ostrelle.Protocol;
using Row = Ostrelle.Protocol.Result_6006.Result_6006_Data;

namespace Ostrelle.Game;

// The best of a species on the result: the first five, and the player's own place.
public sealed partial class VeskFacebook_Json
{
    const int ShownPlaces = 5;

    /// <summary>Takes the catch into the list, sorts it, and shows it.</summary>
    public void SetFishRankInfo(Class_BattleResult_grp strip, List<Row> ranking)
    {
        strip.HideRanking();
        var own = ranking.Find(IsOwn);
        if (own is null)
            ranking.Add(own = new()
            {
                userid = $"{facebook_Long_Id}", firstname = GameMain.NICKNAME, so_userid = GlobalData.facebookID, soType = GlobalData.login_SocialType,
            });
        // A row without a readable record counts as 0, so a new row takes the weight of the catch.
        // A heavier old record stays.
        if (Size(own) < m_Fish_Lbs_base)
            own.fishrecord = m_Fish_Lbs_base.ToString();
        ranking.Sort(FishRankSort);

        // Sorting has moved the rows, so the player's place is looked up anew.
        var me = ranking.FindIndex(IsOwn);
        // With the player at index 2, the places go to cards 1, 2, 0, 4 and 5, and card 3 stays
        // unused.
        for (var place = 0; place < Math.Min(ranking.Count, ShownPlaces); place++)
            ShowRow(strip.HighScore_grp[place == me ? 0 : place + 1], ranking[place], place);
        // Below the first five, the player is shown as an extra row.
        if (me >= ShownPlaces)
            ShowRow(strip.HighScore_grp[0], ranking[me], me);
        strip.Sort_High_Grp();
    }

    /// <summary>Heaviest first.</summary>
    public static int FishRankSort(Row a, Row b) => Size(b).CompareTo(Size(a));

    static bool IsOwn(Row row) => row.firstname == GameMain.NICKNAME;

    static float Size(Row row) => float.TryParse(row.fishrecord, out var size) ? size : 0;

    static void ShowRow(HighScoreCard card, Row row, int place)
    {
        card.Show(place, row.firstname, VeskUI_Control.GetWeightText(Size(row)));
        card.Picture.SetDefault();
        if (IsOwn(row))
            card.Picture.SetProfileByPlayer(row.so_userid);
        else
            card.Picture.SetProfileWithUrl(row.so_userid, row.profileURL);
    }
}
