/*
 * Draws the membership banner of the store in one of two forms, chosen by IsTotalVIP: benefits and
 * days for guests, the time left for members. Everything is read once while building, so the
 * banner has to be built again to show a purchase, an expiry or a later time.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Invites to the club, or tells how long the membership lasts.</summary>
static class MembershipBanner
{
    public static void Build(SceneObject parent, (float, float) at)
    {
        var isMember = Player.Instance.IsTotalVIP;
        var banner = parent.Sprite("Membership", "banner/grape", at, 588, 132).Object;
        banner.Icon("Icon", "icon/vip", (-218, 0), 112);
        banner.Label("Title", Texts.GetMembership(0), (-140, 34), TextStyles.HeadOver with { Size = 26 }, 400, align: TextAlign.Left);
        banner.Label("Benefit", isMember ? Texts.GetMembership(7) : MembershipPopup.Deliveries(ClubRules.LongMembership), (-140, 7), TextStyles.OnDark with { Size = 16 }, 410, align: TextAlign.Left);
        // The later end counts, as in MemberShipMgr: once the paid part is over VipEndTime is 0,
        // and the end of the free part is what remains.
        var left = Math.Max(Player.Instance.VipEndTime, Player.Instance.VipFreeEndTime);
        if (isMember)
            banner.Sprite("Left", "chip/sky", (-52, -34), 180, 30).Object.Label("labRemain", GlobalData.getReminTime(left), (0, 1), TextStyles.OnDark with { Size = 15 }, 166);
        else
            banner.Label("Days", Texts.GetMembership(2).Replace("#", $"{ClubRules.LongMembership}"), (-140, -24), TextStyles.OnDarkSoft, 240, align: TextAlign.Left);
        // Only the caption differs; the popup itself decides whether it shows offers or what is
        // left.
        banner.Button("164_MemberShip_btn", isMember ? Texts.GetMembership(9) : Texts.GetMembership(13), (206, -34), ButtonSkins.Yellow, 146, 48)
            .Pressed = static _ => Popups.OpenMembershipPopup();
    }
}
