namespace Ostrelle.Server;

/// <summary>What time alone changes: energy grows, days begin, mail expires. Runs before every request.</summary>
public sealed class Upkeep(GameClock clock, IReadOnlyList<ICatchUp> features)
{
    public void Run(Account account)
    {
        Energy.Grow(account, clock.Now);
        if (account.Missions.Day != clock.Today)
            account.Missions = new MissionCard { Day = clock.Today };
        if (account.Purchases.Day != clock.Today)
            account.Purchases = new DailyPurchases { Day = clock.Today };
        if (account.Packages.Week != clock.Week)
            account.Packages = new WeeklyPackages { Week = clock.Week };
        foreach (var feature in features)
            feature.CatchUp(account);
        account.Mail.RemoveAll(mail => mail.Expires < clock.In(-Mail.KeptAfterwards));
    }
}
