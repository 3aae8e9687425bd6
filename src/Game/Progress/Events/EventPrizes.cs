/*
 * Shows up to six prizes with the number of finishes each needs, its reward and a stamp when it is
 * reached. Build lays out six rows in a hidden window and keeps their parts in the rows list. Show
 * fills those same rows from the given prizes on each call and then opens the window, so nothing
 * is built again.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The prizes for playing an event often.</summary>
public sealed class EventPrizes : Component
{
    const int Rows = 6;
    const float RowHeight = 88;

    readonly List<(Sprite Card, Label Goal, Sprite Icon, Label Prize, SceneObject Reached)> rows = [];

    public static EventPrizes Build(SceneObject parent, Func<UI_SystemFont, string> title)
    {
        var window = Ui.Window("rewardInfoGrp", 460, Rows * RowHeight + 116, color: "grape");
        window.SetParent(parent);
        window.Title().Says(title);
        var prizes = window.Add<EventPrizes>();
        window.CloseButton("2_reward_close_btn", prizes.OnClickClose);
        for (var i = 0; i < Rows; i++)
        {
            // The rows are centred and then moved down by 26: the first lies at 2.5 * 88 - 26 =
            // 194, the last at -246.
            var card = window.Card($"Prize_{i}", (0, (Rows - 1) / 2f * RowHeight - 26 - i * RowHeight), 410, RowHeight - 8);
            card.Object.Icon("Sign", "icon/star", (-166, 0), 40);
            prizes.rows.Add((card, card.Object.Label("labFinishCount", "", (-116, 0), TextStyles.Value, 70),
                card.Object.Icon("Icon", "icon_900", (-52, 0), 52),
                card.Object.Label("Reward", "", (-16, 0), TextStyles.Body with { Size = 20 }, 130, RowHeight - 20, TextAlign.Left), card.Object.Icon("goGetGrp", "icon/stamp", (146, 0), 66).Object));
        }
        window.SetActive(false);
        return prizes;
    }

    /// <summary>The next one to come is framed.</summary>
    public void Show(List<MarbleFinishReward> prizes, int finished)
    {
        for (var i = 0; i < rows.Count; i++)
        {
            // Rows beyond the list are hidden, and prizes beyond the sixth get no row.
            rows[i].Card.Object.SetActive(i < prizes.Count);
            if (i >= prizes.Count)
                continue;
            var isReached = finished >= prizes[i].finishCount;
            // Relies on rising finish counts. With goals of 5, 10 and 20 and 7 finished, the first
            // is stamped, the second is framed because the one before it is reached, and the third
            // stays plain.
            rows[i].Card.Name = !isReached && (i == 0 || finished >= prizes[i - 1].finishCount) ? "card/selected" : "card";
            rows[i].Goal.Text = GlobalData.Amount(prizes[i].finishCount);
            rows[i].Icon.Name = RewardIconMgr.NameOf(prizes[i].rewardID);
            rows[i].Prize.Text = PrizeNames.Of(prizes[i].rewardID, prizes[i].rewardCount);
            rows[i].Reached.SetActive(isReached);
        }
        Object.SetActive(true);
    }

    public void OnClickClose(SceneObject button) => Close();

    /// <summary>False when it wasn't open.</summary>
    public bool Close() => Object.Close();
}
