using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>
/// A clock that was ahead for a while leaves times behind that would hold the player's calendar still until they come. Each is brought back
/// to what it can at most be. Nothing ends by that, so nothing is paid. Whoever stores a new time adds it here, unless it only says until when
/// the player may have something: a clock that was behind for a while must take nothing away.
/// </summary>
sealed class FutureTimes(GameClock clock)
{
    /// <summary>Earlier than this game, so a clock that says so is itself wrong, as after an empty battery.</summary>
    static readonly DateTimeOffset BeforeTheGame = new(2026, 1, 1, 0, 0, 0, TimeSpan.Zero);

    public void BringBack(Account account)
    {
        if (clock.UtcNow < BeforeTheGame)
            return;
        // a small correction after midnight, or a journey west, brings yesterday once more; it isn't ended twice
        if (account.Day > clock.Today && clock.DaysSince(account.Day) < -1)
        {
            account.Day = clock.Today;
            account.Week = Math.Min(account.Week, clock.Week);
            account.League.Day = DayOf(account.League.Day);
            account.TimeAttack.Day = DayOf(account.TimeAttack.Day);
            account.Attendance.Day = DayOf(account.Attendance.Day);
            foreach (var friend in account.Friends.Friends)
                friend.GiftDay = DayOf(friend.GiftDay);
        }
        account.JoinedAt = AtMost(account.JoinedAt);
        account.LastAdvert = AtMost(account.LastAdvert);
        account.NextFreeDraw = AtMost(account.NextFreeDraw, GachaPackets.FreePause);
        account.NextFreeSpecialDraw = AtMost(account.NextFreeSpecialDraw, GachaPackets.FreeSpecialPause);
        account.DailyCard.ResetTime = AtMost(account.DailyCard.ResetTime, DailyCardRules.Life);
        foreach (var fish in account.Aquarium.Fish)
            fish.Move(AtMost(fish.Start) - fish.Start);
        foreach (var (index, when) in account.Friends.Asked)
            account.Friends.Asked[index] = AtMost(when);
    }

    int DayOf(int day) => Math.Min(day, clock.Today);

    long AtMost(long time, TimeSpan ahead = default) => Math.Min(time, clock.In(ahead));
}
