/*
 * Shows the gold bars held and the prizes they win, and claims the next prize. The overrides hand
 * PrizeTrackPopup its marks and numbers, taken from the shared GoldBarEvent at each read, so this
 * class keeps no copy of them. Claim asks the server, and Count puts the totals from the reply
 * back into that event.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The gold bars of this week, and what they win.</summary>
public sealed class GoldBarEventPopup : PrizeTrackPopup
{
    Picture title = null!, body = null!;

    protected override EventBase Event => Gold;
    protected override IReadOnlyList<Mark> Track => [.. Gold.EventInfo.event_reward_list.Select(tier => new Mark(tier.eventCoin, (tier.rewardID, tier.rewardCount)))];
    protected override int Collected => Gold.GetMyEventGoldBar();
    /// <summary>
    /// Counted from the threshold last claimed: with prizes at 10, 30 and 60 and a stored 30, two
    /// are taken. The list must rise for this to hold.
    /// </summary>
    protected override int Claimed => Gold.GetReceiveRewardCount();

    static GoldBarEvent Gold => Events.mGoldBarEvent;

    [Template("Assets/AB_Prefab/Popup2/GoldBarEvent")]
    static SceneObject Build()
    {
        var popup = Hull<GoldBarEventPopup>("GoldBarEvent", 846, static texts => texts.GetGoldBarEvent(0), "coral");
        var window = popup.eventWindow;
        popup.body = window.Group("Texture_body", (0, 208)).Add<Picture>();
        popup.body.SetSize(520, 230);
        popup.title = window.Group("Texture_title", (0, 320)).Add<Picture>();
        popup.title.SetSize(540, 60);
        popup.BuildTime(94);
        popup.BuildTrack("icon/gold_bar", -30, prizesAtMark: 1);
        window.Label("labInfo", "", (0, -250), TextStyles.Soft with { Size = 17 }, 520, 66)
            .Says(static texts => string.Join('\n', texts.GetGoldBarEvent(1), texts.GetGoldBarEvent(2), texts.GetGoldBarEvent(3)));
        popup.BuildReceive(-330);
        window.Label("labMail", "", (0, -386), TextStyles.Soft with { Size = 15 }, 520).Says(static texts => texts.GetGoldBarEvent(6));
        return popup.Object;
    }

    /// <summary>
    /// Load fetches them in this order, and one that fails closes the window.
    /// </summary>
    public override void Created() => pictures = [(title, Gold.EventInfo.event_header_img), (body, Gold.EventInfo.event_body_img)];

    protected override void Claim() => Events.ReveiveReward(this, ReceiveRewardResult, OnRefused);

    protected override void Count(Reply reply)
    {
        var now = reply.Read<Result_3017>().data;
        // Both numbers come from the server; a higher claimed threshold is what moves Claimed on
        // to the next prize.
        Gold.Count(now.myECoin, now.getEventCoinReward);
    }
}
