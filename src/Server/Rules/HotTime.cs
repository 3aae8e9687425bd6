namespace Ostrelle.Server;

/// <summary>An hour each evening in which casts cost no energy.</summary>
public sealed class HotTime(GameClock clock)
{
    public const int CastCost = 0;
    const int Hour = 20;

    public bool IsOn => clock.Hour == Hour;

    /// <summary>0 while there is none.</summary>
    public long End => IsOn ? clock.NextHour : 0;

    /// <summary>What a cast costs now, by the code of the water.</summary>
    public IReadOnlyDictionary<int, int> CastCosts => IsOn ? Energy.CastCosts.Keys.ToDictionary(water => water, _ => CastCost) : Energy.CastCosts;
}
