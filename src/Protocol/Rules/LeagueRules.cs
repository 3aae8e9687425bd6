namespace Ostrelle.Protocol;

/// <summary>Who wins something in the rival league and in the championship of the week.</summary>
public static class LeagueRules
{
    public const int GroupSize = 20;

    /// <summary>As many go up at the end of a day, and as many down.</summary>
    public const int Movers = 6;

    /// <summary>The last place that wins a prize.</summary>
    public const int LeaguePrizes = GroupSize - 1, ChampionPrizes = 10;
}
