/*
 * Shows a contest's prizes as a column of rows, taken from the hub's prize list when ShowPopup
 * runs, so that list has to be set before.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>What the places of a contest win. The last row is for everybody else.</summary>
public sealed class TournamentPrizePopup : Component, IBackKey
{
    const float RowWidth = 400;

    [Template("Assets/AB_Prefab/Popup2/TournamentPrize")]
    static SceneObject Build()
    {
        var window = Ui.Window("TournamentPrize", 460, 470, Texts.GetPrizes(), "sun");
        window.CloseButton("10_xBtn_prize", window.Add<TournamentPrizePopup>().OnClickClose);
        return window;
    }

    public void ShowPopup()
    {
        var prizes = Hub.TournamentPrizeList;
        Packaged.Make(() =>
        {
            var rows = new SceneObject("Prizes");
            for (var i = 0; i < prizes.Count; i++)
            {
                // A row stores only its last rank and begins one after the row above: with last
                // ranks 1, 3 and 10, the second covers 2 to 3, and the third gets the text for the
                // rest.
                var who = i == prizes.Count - 1 ? Texts.GetLang_Tournament(10) : PrizeRow.Places(i > 0 ? prizes[i - 1].rRank + 1 : 1, prizes[i].rRank);
                PrizeRow.Build(rows, i, 118 - i * PrizeRow.Pitch, RowWidth, who, prizes[i].rewardId, prizes[i].rReward);
            }
            return rows;
        }, Object);
    }

    public void OnClickClose(SceneObject button) => Objects.Destroy(Object);

    public bool CheckBackKey()
    {
        Objects.Destroy(Object);
        return true;
    }
}
