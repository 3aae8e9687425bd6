namespace Ostrelle.Server;

/// <summary>One of the hundred others who fish here. He is made from his index, so he is always the same.</summary>
public sealed record SimulatedPlayer(int Index, string Name, int Level, int Avatar, string Country);

/// <summary>The company on a machine where nobody else plays.</summary>
public static class SimulatedPlayers
{
    /// <summary>Far above the index of any real player.</summary>
    const int FirstIndex = 900001;
    const int Count = 100;

    static readonly string[] Starts = ["Blue", "Lucky", "Old", "Quiet", "Swift", "Salty", "Misty", "Sunny", "Coral", "River"];
    static readonly string[] Ends = ["Otter", "Heron", "Pike", "Gull", "Anna", "Theo", "Mara", "Finn", "Juno", "Carp"];
    static readonly string[] Countries = ["US", "KR", "JP", "DE", "FR", "ES", "BR", "GB", "CA", "IT"];

    public static readonly IReadOnlyList<SimulatedPlayer> All = [.. Enumerable.Range(0, Count).Select(i => new SimulatedPlayer(
        FirstIndex + i, Starts[i / 10] + Ends[i % 10], 1 + i * 37 % 60, i * 7 % 12, Countries[i * 3 % 10]))];

    public static bool IsNameTaken(string name) => All.Any(player => player.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
}
