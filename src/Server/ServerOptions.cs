namespace Ostrelle.Server;

public sealed record ServerOptions(string DataFolder)
{
    /// <summary>The game's tables; none takes those beside the program.</summary>
    public string? Tables { get; init; }

    /// <summary>The first of the eight ports; 0 takes any that are free.</summary>
    public int FirstPort { get; init; } = 33000;

    /// <summary>Paints the pictures of events, news and packages as PNG, by name. Without it, what shows them stays closed.</summary>
    public Func<string, Task<byte[]?>>? Picture { get; init; }

    /// <summary>Where the games service keeps its players; one folder for all profiles of a user. None keeps them inside the profile.</summary>
    public string? GamesFolder { get; init; }

    /// <summary>By which id this profile's guest will log in. A player who is alone in the folder is that guest, whatever their id was.</summary>
    public string? Device { get; init; }

    /// <summary>Who is signed in on this profile. The server starts only when their progress can be reached.</summary>
    public string? Member { get; init; }

    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Gets a line for each refused request. It never holds keys, receipts or whole requests.</summary>
    public Action<string> Log { get; init; } = Console.Error.WriteLine;

    /// <summary>Gets what went wrong in the server itself.</summary>
    public Action<string> LogError { get; init; } = static text => Console.Error.WriteLine($"error: {text}");
}
