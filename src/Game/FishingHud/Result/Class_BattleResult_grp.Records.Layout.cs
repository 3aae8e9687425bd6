/*
 * Builds the strip of records: two tabs that report to the hub, a line for errors, and a grid of
 * cards. The cards are only laid out here; HighScoreCard.Show fills and names them, and
 * Sort_High_Grp then spaces those in sight.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class Class_BattleResult_grp
{
    /// <summary>
    /// Places on the strip without the player's own card, so six cards are built. With five shown a
    /// cell is 88 * 6 / 5 = 105.6 wide, with six it is 88.
    /// </summary>
    const int Places = 5;
    const float CardWidth = 88;

    void BuildRecords(VeskUI_Control hub, SceneObject row)
    {
        HighScore_Root = row.Card("HighScore_Root", default, Wide, 152).Object;
        RankTabs = HighScore_Root.Segments("RankTabs", (0, 49), 380, "", "");
        RankTabs.Options[0].Says(static texts => texts.GetRivalLeague());
        RankTabs.Options[1].Says(static texts => texts.GetFriends());
        RankTabs.Changed = hub.ChooseRankTab;
        ErrorMsg_Label = HighScore_Root.Label("ErrorMsg_Label", "", (0, -20), TextStyles.Soft, 500, 60);
        ErrorMsg_Label.Object.SetActive(false);

        HighScore_Grid = HighScore_Root.Group("HighScore_Grid", (0, -22)).Add<Grid>();
        // Cards are all called "HighScore" until Show puts the place in front, as in
        // "01_HighScore"; the order comes from that.
        HighScore_Grid.SortsByName = HighScore_Grid.IsCentered = true;
        HighScore_grp = [.. Enumerable.Range(0, Places + 1).Select(place => BuildCard(HighScore_Grid.Object, isOwn: place == 0))];
    }

    static HighScoreCard BuildCard(SceneObject grid, bool isOwn)
    {
        var card = grid.Area("HighScore", default, CardWidth, 88).Object.Add<HighScoreCard>();
        if (isOwn)
            card.Object.Sprite("Own", "notice/sun", default, CardWidth - 4, 88);
        card.Picture = card.Object.Group("3_friend_picture").Add<ProfileImageLoader>();
        card.Picture.Picture = card.Picture.Object.Icon("Picture", "avatar/none", (-23, 6), 36);
        card.Crown = card.Object.Icon("5_crown", "", (-23, 27), 24);
        card.Ranking = card.Object.Label("4_ranking", "", (-3, 17), TextStyles.Caption, 42, align: TextAlign.Left);
        card.Weight = card.Object.Label("3_lbs_Value", "", (-3, 0), TextStyles.Value with { Size = 17 }, 42, align: TextAlign.Left);
        card.Name = card.Object.Label("4_name_Label", "", (0, -30), TextStyles.Caption, CardWidth - 12);
        return card;
    }
}
