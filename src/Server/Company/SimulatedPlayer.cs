using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>One of the hundred others who fish here, for nobody else plays on this machine. He is made from his index, so he is always the same.</summary>
public sealed record SimulatedPlayer(int Index, string Name, int Level, int Avatar, string Country)
{
    /// <summary>Far above the index of any real player.</summary>
    const int FirstIndex = 900001;
    const int Count = 100;
    const int HighestLevel = 30;
    const double LuckShare = 0.4;

    static readonly string[] Starts = ["Blue", "Lucky", "Old", "Quiet", "Swift", "Salty", "Misty", "Sunny", "Coral", "River"];
    static readonly string[] Ends = ["Otter", "Heron", "Pike", "Gull", "Anna", "Theo", "Mara", "Finn", "Juno", "Carp"];
    static readonly string[] Countries = ["US", "KR", "JP", "DE", "FR", "ES", "BR", "GB", "CA", "IT"];

    public static readonly IReadOnlyList<SimulatedPlayer> All = [.. Enumerable.Range(0, Count).Select(i => new SimulatedPlayer(
        FirstIndex + i, Starts[i / 10] + Ends[i % 10], 1 + i * 37 % HighestLevel, i * 7 % 12, Countries[i * 3 % 10]))];

    public static bool IsNameTaken(string name) => All.Any(player => player.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    public static SimulatedPlayer? Find(int index) => index is >= FirstIndex and < FirstIndex + Count ? All[index - FirstIndex] : null;

    /// <summary>All since the first level. No two of a level have the same.</summary>
    public int Experience => Levels.ExperienceFor(Level) + Levels.Needed(Level) * (Index * 37 % Count) / Count;

    /// <summary>The stage that he has cleared last, about as far along the road as players of his level are.</summary>
    public int Stage => RoadRules.FirstQuest - 1 + Math.Min(Level * (Level + 1), RoadRules.Stages);

    /// <summary>How well he does in a contest, from 0 to 1. The experienced ones usually do better.</summary>
    public double Form(long contest) => Skill + LuckShare * Luck(contest).NextDouble();

    /// <summary>What nobody has seen him surpass.</summary>
    public double BestForm => Skill + LuckShare;

    double Skill => (1 - LuckShare) * Level / HighestLevel;

    /// <summary>The same draws for the same contest, however often somebody looks.</summary>
    public Random Luck(long contest) => new(Scattered(contest * 7919 + Index));

    /// <summary>Neighbouring seeds begin with neighbouring numbers, and all rivals of a day would be lucky together.</summary>
    static int Scattered(long seed)
    {
        var bits = unchecked((ulong)seed * 0x9E3779B97F4A7C15);
        bits = unchecked((bits ^ bits >> 30) * 0xBF58476D1CE4E5B9);
        return unchecked((int)(bits ^ bits >> 31));
    }
}
