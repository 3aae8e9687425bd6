/*
 * Reads the command line into one immutable record, and holds the help text that explains it.
 * Parse walks the arguments once, from left to right, and a later value replaces an earlier one.
 * It returns null when there is nothing to play or an option isn't known.
 */
namespace Ostrelle.Driver;

/// <summary>What the driver was started with.</summary>
sealed record DriverOptions(string Script, int Seed, string? Profile, string? Language, bool Verbose, string? Games)
{
    public static readonly string Help = $"""
        ./drive [--seed N] [--profile DIR] [--lang En] [--games DIR] [--verbose] 'step; step; ...'   or   -f FILE

        It plays the real game, in game time as fast as this machine can, with a new empty profile unless told otherwise. --games has the signed-in players, for several profiles.
        The steps:
        {string.Join('\n', Steps.All.Select(step => $"  {step.Usage,-44} {step.Meaning}"))}
        """;

    public static DriverOptions? Parse(string[] arguments)
    {
        // Without --seed the seed is 1, so plain runs share it. The script starts empty, which the
        // last line takes as a refusal.
        var (script, seed, profile, language, verbose, games) = ("", 1, default(string), default(string), false, default(string));
        for (var i = 0; i < arguments.Length; i++)
        {
            if (arguments[i] == "--verbose")
            {
                verbose = true;
                continue;
            }
            if (!arguments[i].StartsWith('-'))
            {
                script = arguments[i];
                continue;
            }
            if (i + 1 >= arguments.Length)
                return null;
            // Stepping on here keeps the loop from reading the value as a script, and lets it
            // begin with a dash: in "--seed -5", i goes from 0 to 1, the value is "-5" and the
            // name is arguments[0].
            var value = arguments[++i];
            switch (arguments[i - 1])
            {
                case "--seed": seed = int.Parse(value); break;
                case "--profile": profile = value; break;
                case "--games": games = value; break;
                case "--lang": language = value; break;
                case "-f": script = File.ReadAllText(value); break;
                default: return null;
            }
        }
        return script.Trim().Length == 0 ? null : new(script, seed, profile, language, verbose, games);
    }
}
