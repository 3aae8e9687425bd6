using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The game's one clock: this machine's, set right by the server. All times that the server names are compared with it.</summary>
public static class ServerClock
{
    /// <summary>Server time minus this machine's, in milliseconds.</summary>
    public static long TimeGap { get; set; }

    public static long UtcNowMilliseconds => (long)(Platform.Clock.UtcNow - DateTime.UnixEpoch).TotalMilliseconds + TimeGap;

    /// <summary>The player's day and hour.</summary>
    public static DateTime LocalNow => DeviceTimeZone.GetLocalZoneDateTime(UtcNowMilliseconds);

    /// <summary>Below zero when it has passed.</summary>
    public static TimeSpan Until(long time) => TimeSpan.FromMilliseconds(time - UtcNowMilliseconds);
}
