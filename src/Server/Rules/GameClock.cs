namespace Ostrelle.Server;

/// <summary>The one clock of the rules, so that tests can turn it.</summary>
public sealed class GameClock(TimeProvider time)
{
    static readonly DateTime FirstMonday = new(2024, 1, 1);

    /// <summary>UTC in milliseconds, as the packets carry times.</summary>
    public long Now => time.GetUtcNow().ToUnixTimeMilliseconds();

    /// <summary>The player's day as yyyyMMdd; server and player share this machine and its calendar.</summary>
    public int Today => int.Parse(time.GetLocalNow().ToString("yyyyMMdd"));

    /// <summary>Midnights since that day.</summary>
    public int DaysSince(int day) =>
        (time.GetLocalNow().Date - new DateTime(day / 10000, day / 100 % 100, day % 100)).Days;

    public DateTimeOffset UtcNow => time.GetUtcNow();

    /// <summary>How far the player's clock is ahead of UTC.</summary>
    public TimeSpan Offset => time.GetLocalNow().Offset;

    /// <summary>When the player's next day begins.</summary>
    public long NextDay => Midnight(time.GetLocalNow().Date.AddDays(1));

    /// <summary>Weeks are counted from a Monday long ago.</summary>
    public int Week => DaysSinceFirstMonday / 7 + 1;

    public long ThisWeek => Midnight(FirstMonday.AddDays((Week - 1) * 7));

    public long NextWeek => Midnight(FirstMonday.AddDays(Week * 7));

    /// <summary>From 0 on Monday to 1.</summary>
    public double WeekProgress => (DaysSinceFirstMonday % 7 + DayProgress) / 7;

    /// <summary>From 0 at midnight to 1.</summary>
    public double DayProgress => time.GetLocalNow().TimeOfDay.TotalDays;

    public long In(TimeSpan span) => Now + (long)span.TotalMilliseconds;

    int DaysSinceFirstMonday => (int)(time.GetLocalNow().Date - FirstMonday).TotalDays;

    long Midnight(DateTime day) => new DateTimeOffset(day, time.LocalTimeZone.GetUtcOffset(day)).ToUnixTimeMilliseconds();
}
