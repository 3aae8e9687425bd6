using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>How many golden fish the player has landed, and what they win.</summary>
public sealed partial class GoldFishEventPopup : EventPopup
{
    public Picture Texture_body { get; set; } = null!;
    public IconText labCountValue { get; set; } = null!;
    public ProgressBar Gauge { get; set; } = null!;

    /// <summary>One for each prize: reached, and taken.</summary>
    public SceneObject[] GaugeDot { get; set; } = [];
    public SceneObject[] GetIcon { get; set; } = [];
    public Label[] Goals { get; set; } = [];
    public RewardIconMgr[] Prizes { get; set; } = [];
    public Button Receive { get; set; } = null!;

    protected override EventBase Event => Gold;
    static GoldFishEvent Gold => Events.mGoldFishEvent;

    public override void Created() => pictures = [(Texture_body, Gold.EventInfo.event_body_img)];

    public void OnClickReceive(SceneObject button)
    {
        if (IsBusy)
            return;
        IsBusy = true;
        Hub.facebook_json.Send(new(3028) { Locks = true, Waits = true, Apply = OnResultRecevieReward, OnNoReply = () => IsBusy = false });
    }

    protected override void Show()
    {
        var tiers = Gold.EventInfo.event_reward_list;
        for (var i = 0; i < Goals.Length && i < tiers.Count; i++)
        {
            Goals[i].Text = $"{tiers[i].goldFish}";
            Prizes[2 * i].SetIcon(tiers[i].rewardID, tiers[i].rewardCount);
            Prizes[2 * i + 1].SetIcon(tiers[i].rewardID2, tiers[i].rewardCount2);
        }
        UpdateGetRewardInfo();
    }

    protected override void ShowEnd() => Receive.IsDisabled = true;

    void OnResultRecevieReward(Reply reply)
    {
        IsBusy = false;
        if (!IsGranted(reply))
            return;
        var now = reply.Read<Result_3028>().data;
        Gold.Count(now.myGoldFish, now.getEventReward);
        Tell(Rewarded);
        UpdateGetRewardInfo();
    }

    /// <summary>One claim takes the next prize.</summary>
    void UpdateGetRewardInfo()
    {
        var (landed, tiers, claimed) = (Gold.EventInfo.myGoldFish, Gold.EventInfo.event_reward_list, Gold.GetMyRewardCount());
        labCountValue.Text = $"{landed}";
        var reached = tiers.Count(tier => landed >= tier.goldFish);
        for (var i = 0; i < GaugeDot.Length; i++)
        {
            GaugeDot[i].SetActive(i < reached);
            GetIcon[i].SetActive(i < claimed);
        }
        var before = reached == 0 ? 0 : tiers[reached - 1].goldFish;
        var part = reached == tiers.Count ? 0 : (landed - before) / (float)(tiers[reached].goldFish - before);
        Gauge.Value = (reached + part) / Math.Max(tiers.Count, 1);
        Receive.IsDisabled = claimed >= reached;
    }
}
