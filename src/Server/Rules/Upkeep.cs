/*
 * Brings an account up to the present: energy first, then an ended day, an ended week and CatchUp,
 * each time asking the features in the order of their list. Expired mail goes last.
 */
namespace Ostrelle.Server;

/// <summary>What time alone changes: energy grows, days and weeks end, mail expires. Runs before every request.</summary>
public sealed class Upkeep(GameClock clock, IReadOnlyList<ICatchUp> features)
{
    readonly FutureTimes future = new(clock);

    public void Run(Account account)
    {
        future.BringBack(account);
        Energy.Grow(account, clock.Now);
        // Several missed days end in one call, and a day that isn't before today ends nothing.
        if (account.Day < clock.Today)
            EndDay(account);
        if (account.Week < clock.Week)
            EndWeek(account);
        foreach (var feature in features)
            feature.CatchUp(account);
        account.Mail.RemoveAll(mail => mail.IsGone(clock));
    }

    void EndDay(Account account)
    {
        foreach (var feature in features)
            feature.EndDay(account);
        account.Purchases = new();
        // Moves on only now, since features read the old day: HarbourClub counts the missed
        // deliveries from it.
        account.Day = clock.Today;
    }

    void EndWeek(Account account)
    {
        foreach (var feature in features)
            feature.EndWeek(account);
        account.Packages = new();
        account.Week = clock.Week;
    }
}
