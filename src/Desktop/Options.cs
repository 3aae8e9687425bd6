using Ostrelle.Game;

namespace Ostrelle.Desktop;

/// <summary>What the program was started with.</summary>
public sealed record Options(string? Profile = null, string? Language = null, bool Verbose = false)
{
    public string FirstScene { get; init; } = "Splash";

    /// <summary>The first of the server's ports; 0 takes any that are free.</summary>
    public int FirstPort { get; init; } = 33000;

    /// <summary>Where the games service keeps its players; none keeps them inside the profile.</summary>
    public string? GamesFolder { get; init; }

    /// <summary>The same seed plays the same game.</summary>
    public int? Seed { get; init; }

    /// <summary>The language's number in the game, none when it wasn't given.</summary>
    public int? LanguageSlot => Language is null ? null : Math.Max(Array.IndexOf(GlobalData.langStrPath, Language), 0);

    public static string Help => $"""
        Ostrelle takes [--profile FOLDER] [--lang En] [--verbose]
          --profile FOLDER   keep settings and progress there; a new folder is a new player
          --lang En          one of {string.Join(' ', Languages)}, until it is changed in the game
          --verbose          write debug lines
        """;

    static IEnumerable<string> Languages => GlobalData.SpokenLanguages.Select(slot => GlobalData.langStrPath[slot]);

    /// <summary>None when an argument makes no sense.</summary>
    public static Options? Parse(IReadOnlyList<string> arguments)
    {
        var options = new Options();
        for (var i = 0; i < arguments.Count; i++)
        {
            var value = i + 1 < arguments.Count ? arguments[i + 1] : null;
            switch (arguments[i])
            {
                case "--verbose":
                    options = options with { Verbose = true };
                    continue;
                case "--profile" when value is { Length: > 0 }:
                    options = options with { Profile = value };
                    break;
                case "--lang" when Languages.Contains(value):
                    options = options with { Language = value };
                    break;
                default:
                    return null;
            }
            i++;
        }
        return options;
    }
}
