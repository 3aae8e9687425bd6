using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Who is a member, until when, and the badge in the lobby that tells so.</summary>
public sealed class MemberShipMgr : Component
{
    SceneObject badge = null!;
    Label label = null!;

    /// <summary>The member's switch for winding by itself, as the last fight left it.</summary>
    public bool SetAutoOn { get; set; }

    static Player Player => Player.Instance;

    public void BuildBadge(SceneObject menus)
    {
        badge = menus.SideIcon("164_MemberShip_btn", "vip", (-274, 84), static texts => texts.GetMembership(16), static _ => Hub.ShowRecharge(RechargePurchase.MembershipTab));
        label = badge.Find("Label")!.Get<Label>()!;
        badge.SetActive(false);
    }

    public void SetVip(bool isMember, long endTime, long freeEndTime)
    {
        (Player.VipEndTime, Player.VipFreeEndTime) = (endTime, freeEndTime);
        (Player.IsVIP, Player.IsFreeVIP) = (isMember, freeEndTime > ServerClock.UtcNowMilliseconds);
        if (!Player.IsTotalVIP)
            ChangeLang();
    }

    public void ShowMembership(bool on) => badge.SetActive(on);

    public void ChangeLang() => label.Text = Texts.GetMembership(16);

    /// <summary>A membership ends by itself, the paid part before the free one.</summary>
    public override void Update()
    {
        if (!Player.IsTotalVIP)
            return;
        var (now, end, freeEnd) = (ServerClock.UtcNowMilliseconds, Player.VipEndTime, Player.VipFreeEndTime);
        if (now > Math.Max(end, freeEnd))
            SetVip(false, 0, 0);
        else if (now > end && Player.IsVIP)
            SetVip(false, 0, freeEnd);
        else if (badge.ActiveInHierarchy)
            label.Text = GlobalData.GetRemainTime(Math.Max(end, freeEnd), false);
    }
}
