using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>
/// The paid membership: a delivery on the day of joining and on each day after it, as many as were promised. What arrives while the player
/// is away waits in one parcel.
/// </summary>
public sealed class HarbourClub(Rewards rewards, GameClock clock) : ICatchUp
{
    public void Join(Account account, int days)
    {
        var own = account.Membership;
        var isFirst = own.Deliveries == 0;
        own.Days = days;
        own.Deliveries += days;
        own.Prolong(clock.Now, TimeSpan.FromDays(days));
        if (isFirst)
            Deliver(account, 1);
    }

    public void EndDay(Account account)
    {
        if (account.Membership.Deliveries > 0)
            Deliver(account, Math.Min(account.Membership.Deliveries, clock.DaysSince(account.Day)));
    }

    void Deliver(Account account, int times)
    {
        var own = account.Membership;
        own.Deliveries -= times;
        rewards.Send(account, MailTitle.ClubDelivery, PrizeIds.Bucks, times * ClubRules.BucksADay);
        rewards.Send(account, MailTitle.ClubDelivery, PrizeIds.Energy, times * ClubRules.EnergyADay(own.Days));
    }
}
