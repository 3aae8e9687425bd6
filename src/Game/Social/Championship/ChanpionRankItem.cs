/*
 * Builds and fills one ranking row: Build lays out a person card with a score label near its right
 * edge, and SetInfo writes one ranking entry into both.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A row of the championship ranking.</summary>
public sealed class ChanpionRankItem : Component
{
    /// <summary>
    /// Kept from the last SetInfo, because the press handler receives only the card and has to know
    /// whose equipment to open.
    /// </summary>
    string mStrUserNickName = "";
    int m_iUserIndex;

    public PersonCard Person { get; set; } = null!;
    public Label labScore { get; set; } = null!;

    public static SceneObject Build(float width = PersonCard.Width)
    {
        var row = new SceneObject("ChampionShipItem");
        var item = row.Add<ChanpionRankItem>();
        item.Person = PersonCard.Build(row, width);
        item.Person.Card.TakesInput = true;
        item.Person.Card.Pressed = item.OnClickEquipInfo;
        // The label ends 22 short of the row's right edge, so a row 500 wide has it at 228.
        item.labScore = row.Label("labScore", "", (width / 2 - 22, 0), TextStyles.Value, 110, align: TextAlign.Right);
        return row;
    }

    /// <param name="myRanking">The player's own place on this board; their row stands out only there.</param>
    public void SetInfo(ChampsRankData row, int myRanking)
    {
        (mStrUserNickName, m_iUserIndex) = (row.nickName, row.uIndex);
        Person.Show(row.ranking, row.nickName, row.userLv, row.profileURL, myRanking == row.ranking && PersonCard.IsPlayer(row.uIndex));
        labScore.Text = GlobalData.Amount(row.score);
    }

    public void OnClickEquipInfo(SceneObject card) => Popups.ShowFriendEquip(mStrUserNickName, m_iUserIndex);
}
