using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;
using Ostrelle.Files;

namespace Ostrelle.Engine;

/// <summary>Who this machine is.</summary>
public sealed class DeviceFacts(DataFolder folder)
{
    /// <summary>The second is a copy, for a first one that is damaged or held by another program.</summary>
    static readonly string[] IdFiles = ["device", "device.copy"];

    string? id;

    /// <summary>Made once and kept. The player's account hangs on it.</summary>
    /// <exception cref="IOException">It is there and can't be read now, or a new one can't be kept.</exception>
    public string Id => id ??= Find();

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

    string Find()
    {
        var (kept, trouble) = (default(string), default(IOException));
        var wrong = new List<string>();
        foreach (var file in IdFiles)
        {
            try
            {
                var text = Encoding.ASCII.GetString(folder.Read(file) ?? []).Trim();
                if (kept is null && Guid.TryParseExact(text, "N", out _))
                    kept = text;
                if (text != kept)
                    wrong.Add(file);
            }
            catch (IOException exception)
            {
                Log.Error(exception.Message);
                trouble ??= exception;
            }
        }
        if (kept is null && trouble is not null)
            throw trouble;
        var found = kept ?? Guid.NewGuid().ToString("N");
        foreach (var file in wrong)
            Keep(file, found, isNew: kept is null);
        return found;
    }

    void Keep(string file, string id, bool isNew)
    {
        try
        {
            if (File.Exists(folder.File(file)))
                Log.Warning($"'{file}' is damaged and kept as '{folder.SetAside(file)}'");
            folder.Write(file, Encoding.ASCII.GetBytes(id));
        }
        catch (IOException exception) when (!isNew)
        {
            Log.Error(exception.Message);
        }
    }
}
