namespace Ostrelle.Server;

/// <summary>One contest of a time slot, for the players of one part of the road.</summary>
/// <param name="Index">Names it for ever.</param>
/// <param name="Type">1 most of one fish, 2 most fish, 3 the heaviest of one fish, 4 the heaviest fish.</param>
/// <param name="Start">Time of day as HHMMSS, in the time zone that the packets use.</param>
public sealed record Tournament(int Index, int Map, FishRow Fish, int Type, int Start, int End)
{
    public bool IsForWeight => Type >= 3;

    public float AddCatch(float score, Catch caught)
    {
        if (caught.Map != Map || !Catches.IsFish(caught.Fish) || Type is 1 or 3 && caught.Fish != Fish.Id)
            return score;
        return IsForWeight ? Math.Max(score, caught.Weight) : score + 1;
    }

    /// <summary>What another player has at some point of the contest.</summary>
    public float ScoreOf(SimulatedPlayer player, double progress)
    {
        const int GoodCount = 40;
        var form = player.Form(Index);
        return IsForWeight ? (float)Math.Round(Fish.BaseSize * (1 + 0.5 * form * progress), 2) : (int)(GoodCount * form * progress);
    }
}
