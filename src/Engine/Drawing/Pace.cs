namespace Ostrelle.Engine;

/// <summary>
/// Brings ticks and pictures together: how many ticks go before a picture, and which moment it shows. Times are seconds of
/// the window's clock.
/// </summary>
sealed class Pace
{
    /// <summary>After a longer halt the game goes on where it stopped.</summary>
    const int MostTicksAPicture = 4;

    /// <summary>The share of its distance from the clock that the shown time makes up for in each picture.</summary>
    const double Pull = 0.04;

    const double Tick = 1d / GameTime.TicksPerSecond;

    /// <summary>A clock read a little early must not cost a tick.</summary>
    const double Rounding = 1e-6;

    readonly double[] gaps = new double[32], sorted = new double[32];
    int pictures;
    double newest, shown, last;

    /// <summary>When the next tick is due where each tick has its one picture.</summary>
    public double NextTick => newest + Tick;

    public void Restart(double now) => (newest, shown, last) = (now - Tick, now, now);

    /// <summary>For a picture of the newest tick.</summary>
    public int TicksByClock(double now)
    {
        Moment.ShowNewest();
        (shown, last) = (now, now);
        return Take((int)Math.Floor((now - newest + Rounding) / Tick));
    }

    /// <summary>
    /// For a picture that follows the monitor's beat. The clock is read with a jitter that eyes would see as jitter of motion,
    /// so the shown time goes on by the usual time between two pictures, and is only pulled towards the clock.
    /// </summary>
    public int TicksByMonitor(double now)
    {
        var usual = Usual(now - last);
        last = now;
        shown += usual;
        var late = now - shown;
        shown += Math.Abs(late) > Tick ? late : late * Pull;
        var ticks = Take(Math.Max(0, (int)Math.Ceiling((shown - newest - Rounding) / Tick)));
        if (usual < Tick)
            Moment.ShowBefore((float)Math.Clamp((newest - shown) / Tick, 0, 1));
        else
            Moment.ShowNewest();
        return ticks;
    }

    int Take(int due)
    {
        newest += due * Tick;
        return Math.Min(due, MostTicksAPicture);
    }

    /// <summary>The middle half of the last ones: a missed picture doesn't count.</summary>
    double Usual(double gap)
    {
        gaps[pictures++ % gaps.Length] = gap;
        var count = Math.Min(pictures, gaps.Length);
        Array.Copy(gaps, sorted, count);
        Array.Sort(sorted, 0, count);
        var (sum, from, to) = (0d, count / 4, count - count / 4);
        for (var i = from; i < to; i++)
            sum += sorted[i];
        return sum / (to - from);
    }
}
