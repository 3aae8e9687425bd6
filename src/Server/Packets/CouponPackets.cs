using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Coupons, and the presents that they bring.</summary>
public sealed class CouponPackets(GameTables tables, Rewards rewards) : IPackets
{
    const int Unknown = 2, Used = 3;

    public void Register(PacketTable packets) => packets.Change<Json_4105>(4105, Redeem);

    Result_4004 Redeem(Account account, Json_4105 request)
    {
        var coupon = Rule.Find(tables.Coupons.FirstOrDefault(row => row.code.Equals(request.coupon, StringComparison.OrdinalIgnoreCase)),
            "there is no such coupon", Unknown);
        Rule.Require(!account.Coupons.Contains(coupon.code), "the coupon was used before", Used);
        account.Coupons.Add(coupon.code);
        foreach (var present in coupon.presents)
            rewards.Give(account, present.pIndex, present.amount);
        return new() { GetData = coupon.presents };
    }
}
