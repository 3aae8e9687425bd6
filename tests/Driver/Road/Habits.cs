namespace Ostrelle.Driver;

/// <summary>How somebody plays.</summary>
sealed record Habits(string Name)
{
    /// <summary>Ticks between seeing and doing.</summary>
    public int Delay { get; init; } = 10;

    /// <summary>Ticks until the hand is on the reel after a bite.</summary>
    public int Surprise { get; init; } = 40;

    /// <summary>One rage of so many comes unnoticed.</summary>
    public int MissedRage { get; init; } = 4;

    public bool TakesAllStars { get; init; }

    /// <summary>Pauses, gives up, loses lines and tries buttons, all at odd moments.</summary>
    public bool IsRestless { get; init; }

    public static readonly Habits Sensible = new("sensible");

    static readonly Habits[] All =
    [
        Sensible,
        new("stars") { TakesAllStars = true },
        new("clumsy") { Delay = 14, Surprise = 80, MissedRage = 2 },
        new("restless") { IsRestless = true },
    ];

    public static string Names => string.Join('|', All.Select(habits => habits.Name));

    public static Habits Named(string name) =>
        Array.Find(All, habits => habits.Name == name) ?? throw new StepFailed($"there is no player '{name}', only {Names}");
}
