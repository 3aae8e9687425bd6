namespace Ostrelle.Server;

/// <summary>An hour each evening in which casts cost no energy.</summary>
public sealed class HotTime(GameClock clock)
{
    public const int CastCost = 0;

    /// <summary>As parts of the day.</summary>
    const double Start = 20 / 24.0, Finish = 21 / 24.0, AMinute = 1 / 1440.0;

    bool IsOn => clock.DayProgress is >= Start and < Finish;

    /// <summary>0 while there is none.</summary>
    public long End => IsOn ? clock.In(TimeSpan.FromDays(Finish - clock.DayProgress)) : 0;

    /// <summary>What casts cost now, by the code of the water.</summary>
    public IReadOnlyDictionary<int, int> CastCosts(Account account)
    {
        var usual = Energy.CastCosts(account);
        return IsOn ? usual.Keys.ToDictionary(water => water, _ => CastCost) : usual;
    }

    /// <summary>A line that is in the water was cast at the price of a moment ago.</summary>
    public int PriceOf(int castCost) => clock.DayProgress is >= Start and < Finish + AMinute ? CastCost : castCost;
}
