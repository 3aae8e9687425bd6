using System.Text.RegularExpressions;

namespace Ostrelle.Game;

/// <summary>Which names a player may choose. The server looks again.</summary>
public static partial class NicknameRules
{
    /// <summary>The key of the text that says what is wrong, or null when the name will do.</summary>
    public static string? Fault(string name, IEnumerable<string> refusedWords)
    {
        if (name.Length == 0)
            return "InputNick";
        if (name.Length is < 2 or > 10)
            return "ErrorNick";
        if (Strange().IsMatch(name))
            return "SpecialNick";
        return refusedWords.Any(word => word.Length > 0 && name.Contains(word, StringComparison.OrdinalIgnoreCase)) ? "BadNick" : null;
    }

    [GeneratedRegex("[^a-zA-Z0-9가-힣]")]
    private static partial Regex Strange();
}
