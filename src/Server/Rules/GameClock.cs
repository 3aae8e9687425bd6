using System.Globalization;

namespace Ostrelle.Server;

/// <summary>The one clock of the rules, so that tests can turn it.</summary>
public sealed class GameClock(TimeProvider time)
{
    /// <summary>UTC in milliseconds, as the packets carry times.</summary>
    public long Now => time.GetUtcNow().ToUnixTimeMilliseconds();

    /// <summary>The player's day as yyyyMMdd; server and player share this machine and its calendar.</summary>
    public int Today => int.Parse(time.GetLocalNow().ToString("yyyyMMdd", CultureInfo.InvariantCulture), CultureInfo.InvariantCulture);

    /// <summary>When the player's next day begins.</summary>
    public long NextDay
    {
        get
        {
            var tomorrow = time.GetLocalNow().Date.AddDays(1);
            return new DateTimeOffset(tomorrow, time.LocalTimeZone.GetUtcOffset(tomorrow)).ToUnixTimeMilliseconds();
        }
    }

    /// <summary>From 0 at midnight to 1.</summary>
    public double DayProgress => time.GetLocalNow().TimeOfDay.TotalDays;

    public long In(TimeSpan span) => Now + (long)span.TotalMilliseconds;
}
