using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>What the places of a contest win. The last row is for everybody else.</summary>
public sealed class TournamentPrizePopup : Component, IBackKey
{
    const float RowWidth = 400, Pitch = 68;

    static VeskUI_Control Hub => VeskUI_Control.instance;

    [Template("Assets/AB_Prefab/Popup2/TournamentPrize")]
    static SceneObject Build()
    {
        var window = Ui.Window("TournamentPrize", 460, 470, Hub.m_UI_SystemFont.GetLang_Tournament(9), "sun");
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
                BuildRow(rows, i, i == prizes.Count - 1 ? Hub.m_UI_SystemFont.GetLang_Tournament(10) : Places(i > 0 ? prizes[i - 1].rRank + 1 : 1, prizes[i].rRank), prizes[i]);
            return rows;
        }, Object);
    }

    public void OnClickClose(SceneObject button) => Objects.Destroy(Object);

    public bool CheckBackKey()
    {
        Objects.Destroy(Object);
        return true;
    }

    static string Places(int first, int last) => first == last ? $"{first}" : $"{first} ~ {last}";

    static void BuildRow(SceneObject rows, int place, string who, TournamentPrizeData prize)
    {
        var row = rows.Group($"Prize_{place}", (0, 118 - place * Pitch));
        row.Card("Card", default, RowWidth, Pitch - 8);
        row.Icon("Medal", $"champs_tro{Math.Min(place, 4)}", (-168, 0), 44);
        row.Label("Places", who, (-132, 0), TextStyles.Body with { Size = 20 }, 180, align: TextAlign.Left);
        row.IconText("Prize", $"X {prize.rReward}", (136, 0), TextStyles.Value, $"icon_{prize.rewardId}", 40, 120);
    }
}
