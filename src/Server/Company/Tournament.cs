using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>One contest of a time slot, for the players of one part of the road.</summary>
/// <param name="Index">Names it for ever.</param>
/// <param name="Prey">What counts in it, the lightest species first.</param>
/// <param name="Type">One of those in <see cref="ContestRules"/>.</param>
/// <param name="Start">Time of day as HHMMSS, in the time zone that the packets use.</param>
public sealed record Tournament(int Index, int Map, FishRow Fish, IReadOnlyList<FishRow> Prey, int Type, int Start, int End)
{
    public bool IsForWeight => ContestRules.IsForWeight(Type);

    public float AddCatch(float score, Catch caught)
    {
        if (caught.Map != Map || !Catches.IsFish(caught.Fish) || ContestRules.IsForOneFish(Type) && caught.Fish != Fish.Id)
            return score;
        return IsForWeight ? Math.Max(score, caught.Weight) : score + 1;
    }

    /// <summary>What another player has at some point of the contest: nothing before his first fish.</summary>
    public float ScoreOf(SimulatedPlayer player, double progress)
    {
        const int GoodCount = 40;
        var reached = player.Form(Index) * progress;
        var count = (int)(GoodCount * reached);
        if (!IsForWeight || count == 0)
            return count;
        var heaviest = Prey[Math.Min((int)(reached * Prey.Count), Prey.Count - 1)];
        return (float)Math.Round(heaviest.BaseSize * (1 + 0.5 * reached), 2);
    }
}
