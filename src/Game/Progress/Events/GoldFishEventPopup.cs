/*
 * Feeds the golden fish event into the prize track of the base class: tiers become marks, and
 * landed and claimed counts are read from the event. A claim goes through GoldFishEvent to the
 * server, and the base class passes a granted reply to Count. The window holds no counts of its
 * own, so whatever changes them must write to the event.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>How many golden fish the player has landed, and what they win.</summary>
public sealed class GoldFishEventPopup : PrizeTrackPopup
{
    public Picture Texture_body { get; set; } = null!;

    protected override EventBase Event => Gold;
    protected override IReadOnlyList<Mark> Track =>
        [.. Gold.EventInfo.event_reward_list.Select(tier => new Mark(tier.goldFish, (tier.rewardID, tier.rewardCount), (tier.rewardID2, tier.rewardCount2)))];
    protected override int Collected => Gold.EventInfo.myGoldFish;
    /// <summary>
    /// A position in the tier list: with goals 5, 10 and 20 and 10 as the last one claimed, this is
    /// 2; without a match it is 0.
    /// </summary>
    protected override int Claimed => Gold.GetMyRewardCount();

    static GoldFishEvent Gold => Events.mGoldFishEvent;

    [Template("Assets/AB_Prefab/Popup2/GoldFishEvent")]
    static SceneObject Build()
    {
        var popup = Hull<GoldFishEventPopup>("GoldFishEvent", 760, static texts => texts.getFishName(FishRules.BigGoldFish), "sun");
        popup.Texture_body = popup.eventWindow.Group("Texture_body", (0, 174)).Add<Picture>();
        popup.Texture_body.SetSize(520, 260);
        popup.BuildTime(46);
        // Two places for the two prizes of each Mark; the base class pairs them with Zip, which
        // drops a prize that has no place.
        popup.BuildTrack("icon/gold_fish", -76, prizesAtMark: 2);
        popup.BuildReceive(-322);
        return popup.Object;
    }

    public override void Created() => pictures = [(Texture_body, Gold.EventInfo.event_body_img)];

    protected override void Claim() => Gold.ReceiveReward(this, ReceiveRewardResult, OnRefused);

    protected override void Count(Reply reply)
    {
        var now = reply.Read<Result_3028>().data;
        Gold.Count(now.myGoldFish, now.getEventReward);
    }
}
