namespace Ostrelle.Engine;

/// <summary>The device's own clock and zone. Tests put another in its place, and give the same one to a server of theirs.</summary>
public class Clock : TimeProvider
{
    public DateTime UtcNow => GetUtcNow().UtcDateTime;

    /// <summary>What the local time is ahead of UTC now, minutes included.</summary>
    public TimeSpan UtcOffset => LocalTimeZone.GetUtcOffset(UtcNow);
}

/// <summary>A clock that stands still until it is moved.</summary>
public sealed class SetClock(DateTime utc, TimeSpan offset = default) : Clock
{
    readonly TimeZoneInfo zone = TimeZoneInfo.CreateCustomTimeZone("set", offset, null, null);
    DateTimeOffset now = new(DateTime.SpecifyKind(utc, DateTimeKind.Utc));

    public override TimeZoneInfo LocalTimeZone => zone;
    public override DateTimeOffset GetUtcNow() => now;

    public void Move(TimeSpan by) => now += by;
}
