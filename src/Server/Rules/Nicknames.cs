using System.Security.Cryptography;
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Which names a player may have.</summary>
public static class Nicknames
{
    /// <summary>The client refuses a name that holds one of these; the server looks again.</summary>
    public static readonly string[] RefusedWords = ["admin", "moderator", "ostrelle", "idiot", "stupid", "bastard", "damn", "hitler", "nazi"];

    public static bool IsProper(string? name) =>
        name is { Length: >= PeopleRules.ShortestName and <= PeopleRules.LongestName }
        && name.All(PeopleRules.IsForNames)
        && !RefusedWords.Any(word => name.Contains(word, StringComparison.OrdinalIgnoreCase));

    /// <summary>For a player who has not chosen one yet.</summary>
    public static string Free(AccountStore store)
    {
        while (true)
            if ($"Angler{RandomNumberGenerator.GetInt32(1000, 10000)}" is var name && store.IsNicknameFree(name))
                return name;
    }
}
