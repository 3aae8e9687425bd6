/*
 * Builds and fills one row of the ranking list. TimeAttackPopup.BuildRanking passes a built row to
 * the list, and RankItemChanged calls SetTimeAttackRankInfo with the entry, its place and the
 * prize band for that place. The entry is kept, so that a press on the row opens that player's
 * gear.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A row of the time attack's ranking: how many fish in which time, and what that place wins.</summary>
public sealed class TimeAttackRankItem : Component
{
    PersonCard person = null!;
    Label labTimeAttackRound = null!, labTimeAttackTime = null!;
    IconText labRewardCount = null!;
    /// <summary>
    /// Starts as a blank entry, so a press before the row is filled doesn't meet null.
    /// </summary>
    TimeAttackRankData timeAttackRData = new();

    public static SceneObject Build()
    {
        var row = new SceneObject("TimeAttackRankItem");
        var item = row.Add<TimeAttackRankItem>();
        item.person = PersonCard.Build(row, nameWidth: 160);
        (item.person.Card.TakesInput, item.person.Card.Pressed) = (true, item.OnClickEquipInfo);
        row.Icon("Fish", "icon/fish", (66, 0), 32);
        item.labTimeAttackRound = row.Label("labTimeAttackRound", "", (88, 0), TextStyles.Value, 30, align: TextAlign.Left);
        item.labTimeAttackTime = row.Label("labTimeAttackTime", "", (178, 0), TextStyles.Value with { Size = 20 }, 76, align: TextAlign.Right);
        item.labRewardCount = row.IconText("labRewardCount", "", (238, 0), TextStyles.Soft with { Size = 17 }, "icon/bucks", 30, 92);
        return row;
    }

    public void SetTimeAttackRankInfo(TimeAttackRankData data, int ranking, TimeAttackRewardData? reward)
    {
        timeAttackRData = data;
        person.Show(ranking, data.nickName, data.userLv, data.profileURL, PersonCard.IsPlayer(data.uIndex));
        labTimeAttackRound.Text = $"{data.round}";
        labTimeAttackTime.Text = TimeAttackPopup.TimeText(data.time);
        // Hidden when there is no band or the round is negative; set on every call, so no prize is
        // left over from an entry shown before.
        labRewardCount.Object.SetActive(reward is not null && data.round >= 0);
        if (reward is null)
            return;
        labRewardCount.Icon.Name = PrizeRow.Icon(reward.rewardID);
        labRewardCount.Text = GlobalData.Amount(reward.rewardCount);
    }

    public void OnClickEquipInfo(SceneObject card) =>
        Popups.ShowFriendEquip(timeAttackRData.nickName, timeAttackRData.uIndex);
}
