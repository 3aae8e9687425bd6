/*
 * Builds and fills one table row, used by both the league's rankings and the final result. Build
 * creates the parts once and connects the presses; SetInfo can then be called repeatedly as the
 * list hands the row other data. It keeps that data in rData, which the press handlers read, so a
 * press concerns the rival shown last.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A rival in the league: points, what the place wins, and how the duel with them stands.</summary>
public sealed class RivalRankItem : Component
{
    RivalRankData rData = new();
    PersonCard person = null!;
    Label labScore = null!;
    IconText labRewardCount = null!;
    Button battle = null!;
    Sprite outcome = null!;

    public static SceneObject Build()
    {
        var row = new SceneObject("RivalRankItem");
        var item = row.Add<RivalRankItem>();
        item.person = PersonCard.Build(row, nameWidth: 160);
        (item.person.Card.TakesInput, item.person.Card.Pressed) = (true, item.OnClickEquipInfo);
        item.labScore = row.Label("labScore", "", (132, 12), TextStyles.Value with { Size = 20 }, 90, align: TextAlign.Right);
        item.labRewardCount = row.IconText("labRewardCount", "", (96, -14), TextStyles.Caption with { Size = 16 }, "icon/bucks", 24, 90);
        item.battle = row.Button("227_Battle_btn", "", (216, 0), ButtonSkins.Blue, 138, 54);
        item.battle.Pressed = item.OnClickBattle;
        // Shares its place with the battle button; DuelButton.Show is given both and the duel's
        // kind.
        item.outcome = row.Icon("outcome", "icon/trophy_gold", (216, 0), 54);
        return row;
    }

    public void SetInfo(RivalRankData data, bool hasDuels)
    {
        rData = data;
        var isOwn = PersonCard.IsPlayer(data.uIndex);
        person.Show(data.ranking, data.nickName, data.userLv, data.profileURL, isOwn);
        labScore.Text = GlobalData.Amount(data.score) + " P";
        var hasReward = data.rewardCount > 0 && data.score > 0;
        // without duels there is no button beside them
        var right = hasDuels ? 132 : 268;
        // With duels the score sits at 132 and the prize at 96; without them at 268 and 232. A
        // score with no prize below it moves to the middle of the row.
        labScore.Object.LocalPosition = new(right, hasReward ? 12 : 0, 0);
        labRewardCount.Object.LocalPosition = new(right - 36, -14, 0);
        labRewardCount.Object.SetActive(hasReward);
        labRewardCount.Icon.Name = PrizeRow.Icon(data.rewardID);
        labRewardCount.Text = GlobalData.Amount(data.rewardCount);
        // The player's own row and tables without duels pass ExpiredTime in place of the row's own
        // battleKind.
        DuelButton.Show(battle, outcome, hasDuels && !isOwn ? data.battleKind : RivalBattleKind.ExpiredTime);
    }

    public void OnClickBattle(SceneObject button)
    {
        // A finished duel goes through the window, because the table must be loaded again after
        // its outcome is seen.
        if (rData.battleKind == RivalBattleKind.ViewResult)
            RivalPopup.Instance?.ViewDuel(rData);
        else
            Hub.rival_Manager.GoRivalBattle(rData);
    }

    public void OnClickEquipInfo(SceneObject card) => Popups.ShowFriendEquip(rData.nickName, rData.uIndex);
}
