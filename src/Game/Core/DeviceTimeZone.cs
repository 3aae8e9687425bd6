using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Server times (UTC milliseconds) as this machine's zone writes them.</summary>
public static class DeviceTimeZone
{
    public static DateTime GetLocalZoneDateTime(long milli) => DateTime.UnixEpoch.AddMilliseconds(milli) + Platform.Clock.UtcOffset;
    public static string GetDate(long ldate) => GetLocalZoneDateTime(ldate).ToString("yyyy-MM-dd HH:mm");
    public static string GetTime(long ltime) => GetLocalZoneDateTime(ltime).ToString("HH:mm");
}
