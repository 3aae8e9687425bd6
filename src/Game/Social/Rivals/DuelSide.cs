/*
 * Shows one player of a duel with picture, name and level, and in the league also rank, score and
 * trophy. Build creates the empty labels and icons on a panel, and Show fills them from a
 * BattleUserInfo. Show sets every label again, so the same side can be used for another player.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>One of the two who meet, before a duel and at its end.</summary>
public sealed class DuelSide : Component
{

    Label labNickName = null!, labLevel = null!, labRanking = null!, labScore = null!;
    Sprite sprTrophy = null!;
    ProfileImageLoader picture = null!;

    public static DuelSide Build(SceneObject parent, string name, (float X, float Y) at, string art)
    {
        var root = parent.Sprite(name, art, at, 440, 170).Object;
        var side = root.Add<DuelSide>();
        side.picture = root.Add<ProfileImageLoader>();
        side.picture.Picture = root.Icon("picture", "avatar/none", (-140, 0), 110);
        side.labNickName = root.Label("labNickName", "", (-68, 32), TextStyles.Head with { Size = 26 }, 200, align: TextAlign.Left);
        side.labLevel = root.Label("labLevel", "", (-68, 2), TextStyles.Soft, 150, align: TextAlign.Left);
        side.sprTrophy = root.Icon("sprTrophy", "champs_tro0", (168, 20), 54);
        side.labRanking = root.Label("labRanking", "", (-68, -32), TextStyles.Body, 100, align: TextAlign.Left);
        side.labScore = root.Label("labScore", "", (190, -32), TextStyles.Value, 150, align: TextAlign.Right);
        return side;
    }

    /// <param name="isLeague">Among friends places and points don't matter.</param>
    public void Show(BattleUserInfo player, bool isLeague)
    {
        labNickName.Text = player.nickName;
        labLevel.Text = PersonCard.LevelText(player.userLv);
        picture.SetProfileWithUrl(player.so_userid, player.profileURL);
        // A ranking of 0 or less counts as unranked: no rank and no trophy, though in the league
        // the score is still written.
        var isRanked = isLeague && player.ranking > 0;
        labRanking.Text = isRanked ? PersonCard.RankText(player.ranking) : "";
        labScore.Text = isLeague ? GlobalData.Amount(player.score) + " P" : "";
        // The trophy also needs a rank within the group size. Its name is set even while hidden;
        // rank 2 gives "champs_tro1" and rank 7 "champs_tro3".
        sprTrophy.Object.SetActive(isRanked && player.ranking <= LeagueRules.GroupSize);
        sprTrophy.Name = PersonCard.Trophy(player.ranking);
    }
}
