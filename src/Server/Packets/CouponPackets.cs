/*
 * Redeems a coupon once per account: Redeem finds its code regardless of case, notes it and gives
 * each of its presents.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Coupons, and the presents that they bring.</summary>
public sealed class CouponPackets(GameTables tables, Rewards rewards) : IPackets
{
    public void Register(PacketTable packets) => packets.Change<Json_4105>(4105, Redeem);

    Result_4004 Redeem(Account account, Json_4105 request)
    {
        var coupon = Rule.Find(tables.Coupons.FirstOrDefault(row => row.code.Equals(request.coupon, StringComparison.OrdinalIgnoreCase)),
            "there is no such coupon", Json_4105.Unknown);
        // The table's spelling is compared and stored, not the player's, so ABC and abc count as
        // the same used coupon.
        Rule.Require(!account.Coupons.Contains(coupon.code), "the coupon was used before", Json_4105.Used);
        account.Coupons.Add(coupon.code);
        foreach (var present in coupon.presents)
            rewards.Give(account, present.pIndex, present.amount);
        return new() { GetData = coupon.presents };
    }
}
