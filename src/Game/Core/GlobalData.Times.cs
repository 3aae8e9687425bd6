/*
 * Turns an end time into countdown texts, and moves a server time of day into this machine's zone.
 * The time left is asked of ServerClock.Until and formatted at once, so a screen has to call again
 * to see it move. A negative rest counts as ended and gets a fixed text; a rest of exactly zero is
 * still formatted as running.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Countdown texts, and the server's times of day.</summary>
public sealed partial class GlobalData
{
    const int MinutesADay = 1440;

    /// <summary>The largest units that are left, "2d 03h 04m" or "3h 04m"; a word for what has ended.</summary>
    public static string GetRemainTime(long endTime, bool bEndTxtOn)
    {
        var left = ServerClock.Until(endTime);
        if (left < TimeSpan.Zero)
            return Texts.GetInBox(22);
        string Unit(int unit) => Hub.m_SourceTextData.Get_TimeName(unit);
        // The arms are tried from the top, so Hours is reached only with no whole day left. 1 day,
        // 3 hours, 4 minutes and 50 seconds shows 1, 03 and 04; the seconds are dropped.
        var text = left switch
        {
            { Days: > 0 } => $"{left.Days}{Unit(0)} {left.Hours:D2}{Unit(1)} {left.Minutes:D2}{Unit(2)}",
            { Hours: > 0 } => $"{left.Hours}{Unit(1)} {left.Minutes:D2}{Unit(2)}",
            { Minutes: > 0 } => $"{left.Minutes}{Unit(2)} {left.Seconds:D2}{Unit(3)}",
            _ => $"{left.Seconds}{Unit(3)}",
        };
        return bEndTxtOn ? text + Texts.GetInBox(21) : text;
    }

    public static string getReminTime(long endTime) => GetRemainTime(endTime, true);

    /// <summary>
    /// TotalHours keeps whole days in the hours: 1 day and 3 hours reads 27:00:00.
    /// </summary>
    public static string getReminTimeHHMMSS(long endTime) =>
        ServerClock.Until(endTime) is var left && left < TimeSpan.Zero ? "0:00:00" : $"{(int)left.TotalHours}:{left.Minutes:D2}:{left.Seconds:D2}";

    public static string getReminTimeHHMM(long endTime) =>
        ServerClock.Until(endTime) is var left && left < TimeSpan.Zero ? "" : $"{(int)left.TotalHours}:{left.Minutes:D2}";

    public static string getReminTimeMMSS(long endTime) =>
        ServerClock.Until(endTime) is var left && left < TimeSpan.Zero ? "" : $"{(int)left.TotalMinutes}:{left.Seconds:D2}";

    public static string getReminTimeMMSSWithTxt(long endTime)
    {
        var words = Hub.m_SourceTextData;
        var left = ServerClock.Until(endTime);
        return left < TimeSpan.Zero
            ? $"0{words.Get_TimeName(2)} 0{words.Get_TimeName(3)}"
            : $" {(int)left.TotalMinutes}{words.Get_TimeName(2)} {left.Seconds}{words.Get_TimeName(3)}";
    }

    /// <summary>From the server's time of day (HHMMSS) to this machine's. 24 o'clock stays: it is the end of the day.</summary>
    public static int GetLocalTime(int orgTime)
    {
        // 93000 is 570 minutes; with the server at +9:00 and the machine at +1:00 that is 570 -
        // 540 + 60 = 90, so 13000. For 10000 it is -420, which the second loop lifts to 1020, so
        // 170000.
        var minutes = orgTime / 10000 * 60 + orgTime / 100 % 100 - (int)ContestRules.Zone.TotalMinutes + (int)Platform.Clock.UtcOffset.TotalMinutes;
        while (minutes > MinutesADay)
            minutes -= MinutesADay;
        while (minutes < 0)
            minutes += MinutesADay;
        return minutes / 60 * 10000 + minutes % 60 * 100 + orgTime % 100;
    }
}
