using Ostrelle.Engine;

namespace Ostrelle.Tests;

/// <summary>Runs with the time of the game, however fast that is played, and goes on to a later hour at once. Game and server share it.</summary>
public sealed class PlayedClock : Clock
{
    static readonly TimeSpan Day = TimeSpan.FromDays(1);

    long start = DateTime.UtcNow.Ticks - Played;

    static long Played => TimeSpan.FromSeconds(GameTime.RealNow).Ticks;

    public override DateTimeOffset GetUtcNow() => new(Interlocked.Read(ref start) + Played, TimeSpan.Zero);

    public void Move(TimeSpan by) => Interlocked.Add(ref start, by.Ticks);

    /// <summary>The next time that it is so late here, on that day of the week if one is named.</summary>
    public void GoOnTo(TimeSpan hour, DayOfWeek? day = null)
    {
        var now = GetLocalNow();
        var next = now.Date + hour;
        while (next <= now.DateTime || day is not null && next.DayOfWeek != day)
            next += Day;
        Move(next - now.DateTime);
    }
}
