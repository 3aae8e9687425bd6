/*
 * Builds and fills one row of the prize table, which is either a league's heading or a range of
 * places within it. Both forms use the same parts: SetInfo chooses by IsLeagueInfo and sets the
 * card, texts and positions anew, so a row can change from one form to the other.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A row of the leagues' prizes: the heading of a league, or some of its places.</summary>
public sealed class RivalRewardItem : Component
{
    static readonly string[] bgColor = ["notice/grape", "notice/sun", "notice/slate", "notice/amber", "notice/sky"];

    Sprite card = null!, sprLeagueIcon = null!;
    Label labLeagueName = null!, labRank = null!;
    IconText labRewardCount = null!;

    public static SceneObject Build()
    {
        var row = new SceneObject("RivalRewardItem");
        var item = row.Add<RivalRewardItem>();
        item.card = row.Sprite("Card", "card", default, PersonCard.Width, PrizeRow.Pitch - 8);
        item.sprLeagueIcon = row.Icon("sprLeagueIcon", "ico_rival_g0", (-256, 0), 52);
        item.labLeagueName = row.Label("labLeagueName", "", (-216, 0), TextStyles.Head with { Size = 22 }, 270, align: TextAlign.Left);
        item.labRank = row.Label("labRank", "", default, TextStyles.Body, 230, align: TextAlign.Left);
        item.labRewardCount = row.IconText("labRewardCount", "", (220, 0), TextStyles.Value, "icon/bucks", 38, 130);
        return row;
    }

    public void SetInfo(RivalRewardData data)
    {
        // Leagues beyond the last colour share it: groupID 7 is cut to index 4, notice/sky.
        card.Name = data.IsLeagueInfo ? bgColor[Math.Min(data.groupID, bgColor.Length - 1)] : "card";
        sprLeagueIcon.Name = $"ico_rival_g{data.groupID}";
        labLeagueName.Text = data.IsLeagueInfo ? LeagueName(data) : "";
        // An endRank of 0 means the range has no end, which Places is told with -1.
        var places = PrizeRow.Places(data.stRank, data.endRank == 0 ? -1 : data.endRank);
        labRank.Text = data.IsLeagueInfo ? $"{Texts.GetRival(16)} {places}" : places;
        labRank.Object.LocalPosition = new(data.IsLeagueInfo ? 54 : -200, 0, 0);
        labRewardCount.Object.SetActive(data.rewardCount > 0);
        labRewardCount.Icon.Name = PrizeRow.Icon(data.rerawdID);
        labRewardCount.Text = $"× {GlobalData.Amount(data.rewardCount)}";
    }

    static string LeagueName(RivalRewardData data)
    {
        var name = Texts.GetRival(6 + data.groupID);
        if (data.endRank == 0)
            return $"{name} {Texts.GetRival(17)}";
        // Places 1 to 100 with 20 users a group give 100 / 20 = 5 groups, and 5 replaces the @ in
        // the text. The division drops any remainder, and the lower bound of 1 prevents dividing
        // by zero. Open ranges have returned above, as they have no size to divide.
        var groups = (data.endRank - data.stRank + 1) / Math.Max(Hub.rival_Manager.MaxUserByGroup, 1);
        return groups > 1 ? $"{name} {Texts.GetRival(15).Replace("@", $"{groups}")}" : name;
    }
}
