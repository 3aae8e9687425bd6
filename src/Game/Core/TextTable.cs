using System.Text.Json;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// The texts of one file in the current language. What a translation lacks comes in English; what nobody has written is empty,
/// with one line in the log. "^n" in a file breaks the line, "{Name}" is a number of the rules.
/// </summary>
public sealed class TextTable
{
    const string Fallback = "En";
    static readonly HashSet<string> Reported = [];

    readonly Dictionary<string, string> known = [];
    readonly string path;
    readonly JsonElement? own;
    readonly JsonElement? english;

    TextTable(string path, JsonElement? own, JsonElement? english) => (this.path, this.own, this.english) = (path, own, english);

    /// <summary>"Data/FishName/" gives the file of the current language in that folder.</summary>
    public static TextTable Load(string path)
    {
        var isEnglish = GlobalData.langStrPath[GlobalData.AppLanguage] == Fallback;
        return new(path, FileIO.loadJsonData(path), isEnglish ? null : FileIO.loadJsonDataTxt(path + Fallback));
    }

    /// <summary>The table that an object inside this one makes.</summary>
    public TextTable getJsonObject(string name) => new($"{path}{name}/", Member(own, name), Member(english, name));

    public string this[int key] => this[key.ToString()];

    /// <summary>Screens ask for the same text in every frame, so it is kept.</summary>
    public string this[string key]
    {
        get
        {
            if (!known.TryGetValue(key, out var text))
                known[key] = text = Read(key, static value => value.ToString());
            return text;
        }
    }

    /// <summary>An entry of the list under a key.</summary>
    public string Entry(string key, int position) => Read(key, value => value.ValueKind == JsonValueKind.Array
        && position >= 0 && position < value.GetArrayLength() ? value[position].ToString() : null, position);

    public string[] List(string key) => Find(key) is { ValueKind: JsonValueKind.Array } list
        ? [.. list.EnumerateArray().Select(value => Finished(value.ToString()))]
        : [];

    /// <summary>How many entries the fullest language has.</summary>
    public int Count => Math.Max(Size(own), Size(english));

    string Read(string key, Func<JsonElement, string?> read, int position = -1)
    {
        foreach (var language in (JsonElement?[])[own, english])
            if (Member(language, key) is { } value && read(value) is { } text)
                return Finished(text);
        var name = position < 0 ? $"{path}{key}" : $"{path}{key}[{position}]";
        if (Reported.Add(name))
            Log.Warning($"no text '{name}'");
        return "";
    }

    static string Finished(string text) => RuleNumbers.Fill(text.Replace("^n", "\n"));

    JsonElement? Find(string key) => Member(own, key) ?? Member(english, key);

    static JsonElement? Member(JsonElement? table, string key) =>
        table is { ValueKind: JsonValueKind.Object } all && all.TryGetProperty(key, out var value) ? value : null;

    static int Size(JsonElement? table) => table is { ValueKind: JsonValueKind.Object } all ? all.GetPropertyCount() : 0;
}
