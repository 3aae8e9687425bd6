using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;

namespace Ostrelle.Engine;

/// <summary>Who this machine is.</summary>
public sealed class DeviceFacts(DataFolder folder)
{
    string? id;

    /// <summary>Made once and kept. The player's account hangs on it.</summary>
    public string Id => id ??= Kept() ?? Make();

    public string Model => "Desktop";
    public string System => RuntimeInformation.OSDescription;

    /// <summary>The system's language as one word: "English", "German", "ChineseSimplified".</summary>
    public string Language => LanguageOf(CultureInfo.CurrentUICulture);

    public static string LanguageOf(CultureInfo culture)
    {
        if (culture.Name.Contains("Hant") || culture.Name is "zh-TW" or "zh-HK" or "zh-MO")
            return "ChineseTraditional";
        if (culture.TwoLetterISOLanguageName == "zh")
            return "ChineseSimplified";
        while (!culture.IsNeutralCulture && !culture.Equals(CultureInfo.InvariantCulture))
            culture = culture.Parent;
        return culture.Equals(CultureInfo.InvariantCulture) ? "English" : culture.EnglishName;
    }

    string? Kept() => folder.Read("device") is { Length: >= 8 } bytes ? Encoding.ASCII.GetString(bytes).Trim() : null;

    string Make()
    {
        var fresh = Guid.NewGuid().ToString("N");
        folder.Write("device", Encoding.ASCII.GetBytes(fresh));
        return fresh;
    }
}
