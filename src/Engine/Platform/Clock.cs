namespace Ostrelle.Engine;

/// <summary>The device's own clock and zone. Tests put a <see cref="SetClock"/> in its place.</summary>
public class Clock
{
    public virtual DateTime UtcNow => DateTime.UtcNow;

    /// <summary>What the local time is ahead of UTC now, minutes included.</summary>
    public virtual TimeSpan UtcOffset => TimeZoneInfo.Local.GetUtcOffset(UtcNow);

    public DateTime LocalNow => DateTime.SpecifyKind(UtcNow + UtcOffset, DateTimeKind.Local);
}

/// <summary>A clock that stands still until it is moved.</summary>
public sealed class SetClock(DateTime utc, TimeSpan offset = default) : Clock
{
    DateTime now = DateTime.SpecifyKind(utc, DateTimeKind.Utc);

    public override DateTime UtcNow => now;
    public override TimeSpan UtcOffset => offset;

    public void Move(TimeSpan by) => now += by;
}
