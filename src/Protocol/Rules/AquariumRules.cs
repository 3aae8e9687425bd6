namespace Ostrelle.Protocol;

/// <summary>What it takes to raise a fish, and what it brings.</summary>
public static class AquariumRules
{
    public const int NormalEnergy = 3, FastEnergy = 10;

    /// <summary>Rare fish sell for bucks.</summary>
    public const int RareNormalBucks = 2, RareFastBucks = 4;

    const float NormalGrowth = 1.5f, FastGrowth = 2;
    const int FreeSeconds = 120, SecondsForOneBuck = 300, DearestFinish = 20;
    const int ShortestMinutes = 10, LongestMinutes = 200, FastSeconds = 20;

    static readonly TimeSpan RareNormalTime = TimeSpan.FromHours(4), RareFastTime = TimeSpan.FromMinutes(90);

    /// <param name="experience">That its catch brought: who is worth more grows longer.</param>
    public static TimeSpan GrowingTime(bool isRare, bool isFast, int experience)
    {
        var minutes = Math.Clamp(experience, ShortestMinutes, LongestMinutes);
        return (isRare, isFast) switch
        {
            (true, false) => RareNormalTime,
            (true, true) => RareFastTime,
            (false, false) => TimeSpan.FromMinutes(minutes),
            (false, true) => TimeSpan.FromSeconds(minutes * FastSeconds),
        };
    }

    /// <summary>How many times heavier it becomes.</summary>
    public static float Growth(bool isFast) => isFast ? FastGrowth : NormalGrowth;

    /// <summary>In coins, for a common fish.</summary>
    public static int GrownPrice(int price, bool isFast) => (int)MathF.Round(price * Growth(isFast));

    /// <summary>In bucks. The last two minutes are free; before, each five minutes begun cost one.</summary>
    public static int PriceToFinish(long seconds) =>
        seconds <= FreeSeconds ? 0 : (int)Math.Min((seconds - 1) / SecondsForOneBuck + 1, DearestFinish);
}
