using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Which names a player may choose. The server looks again.</summary>
public static class NicknameRules
{
    /// <summary>The key of the text that says what is wrong, or null when the name will do.</summary>
    public static string? Fault(string name, IEnumerable<string> refusedWords)
    {
        if (name.Length == 0)
            return "InputNick";
        if (name.Length is < PeopleRules.ShortestName or > PeopleRules.LongestName)
            return "ErrorNick";
        if (!name.All(PeopleRules.IsForNames))
            return "SpecialNick";
        return refusedWords.Any(word => word.Length > 0 && name.Contains(word, StringComparison.OrdinalIgnoreCase)) ? "BadNick" : null;
    }
}
