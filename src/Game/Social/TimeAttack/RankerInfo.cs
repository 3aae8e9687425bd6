/*
 * Builds and fills one card of the time attack's podium. TimeAttackPopup.BuildStart calls Build
 * for each place and keeps the cards, and ShowStart then calls Show on each with the entry for
 * that place, or null. Show keeps the entry so that a later press can open that player's gear.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>One of the best three of a time attack. A press shows their gear.</summary>
public sealed class RankerInfo : Component
{
    TimeAttackRankData? ranker;
    Label labNickName = null!, labLv = null!, labRoundCount = null!, labTime = null!;
    ProfileImageLoader texProfile = null!;

    public static RankerInfo Build(SceneObject page, int place, (float X, float Y) at)
    {
        // The zero-based place picks both names: place 0 gives 14_Info_btn1 and champs_tro0.
        var card = page.Card($"14_Info_btn{place + 1}", at, 190, 244);
        var info = card.Object.Add<RankerInfo>();
        (card.TakesInput, card.Pressed) = (true, info.OnClickInfo);
        var root = card.Object;
        info.texProfile = root.Add<ProfileImageLoader>();
        info.texProfile.Picture = root.Icon("texProfile", "avatar/none", (0, 52), 92);
        root.Icon("Trophy", $"champs_tro{place}", (-62, 90), 54);
        info.labNickName = root.Label("labNickName", "", (0, -12), TextStyles.Body with { Size = 20 }, 170);
        info.labLv = root.Label("labLv", "", (0, -36), TextStyles.Caption with { Size = 15 }, 170);
        info.labRoundCount = root.IconText("labRoundCount", "", (-44, -78), TextStyles.Value with { Size = 20 }, "icon/fish", 32, 70).Label;
        info.labTime = root.IconText("labTime", "", (38, -78), TextStyles.Value with { Size = 18 }, "icon/clock", 28, 100).Label;
        return info;
    }

    public void Show(TimeAttackRankData? data)
    {
        ranker = data;
        labNickName.Text = data?.nickName ?? "---";
        labLv.Text = data is null ? "" : PersonCard.LevelText(data.userLv);
        labRoundCount.Text = data is null ? "-" : $"{data.round}";
        labTime.Text = data is null ? "-" : TimeAttackPopup.TimeText(data.time);
        // Without an entry the picture must be reset too, or the card would keep the face from an
        // earlier Show.
        if (data is null)
            texProfile.SetDefault();
        else
            texProfile.SetProfileWithUrl(data.so_userid, data.profileURL);
    }

    public void OnClickInfo(SceneObject card)
    {
        // A vacant place still takes presses, but has nobody whose gear could be shown.
        if (ranker is not null)
            Popups.ShowFriendEquip(ranker.nickName, ranker.uIndex);
    }
}
