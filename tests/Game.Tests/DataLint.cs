using System.Text.Json;
using Ostrelle.Game;

namespace Ostrelle.Tests;

/// <summary>Reads every table and text that the game ships and says, by file and entry, what is wrong with it.</summary>
public sealed partial class DataLint
{
    static readonly string[] Languages = [.. GlobalData.langStrPath.Distinct()];

    readonly string folder;
    readonly Dictionary<string, JsonElement> files = [];
    readonly List<string> problems = [];

    DataLint(string folder) => this.folder = folder;

    /// <param name="folder">The folder "Data" with its tables and texts.</param>
    /// <returns>One line for each problem, none when all is well.</returns>
    public static IReadOnlyList<string> Check(string folder)
    {
        var lint = new DataLint(folder);
        lint.ReadFiles();
        lint.CheckTables();
        lint.CheckTexts();
        return lint.problems;
    }

    void ReadFiles()
    {
        foreach (var path in Directory.EnumerateFiles(folder, "*.json", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var name = Path.ChangeExtension(Path.GetRelativePath(folder, path), null).Replace('\\', '/');
            try
            {
                using var document = JsonDocument.Parse(File.ReadAllBytes(path));
                files[name] = document.RootElement.Clone();
                FindDoubles(name, "", files[name]);
            }
            catch (JsonException fault)
            {
                Report(name, $"line {fault.LineNumber + 1}", "is not JSON");
            }
        }
    }

    /// <summary>A reader keeps only the last of two entries with one name.</summary>
    void FindDoubles(string file, string place, JsonElement element)
    {
        if (element.ValueKind == JsonValueKind.Object)
        {
            foreach (var name in element.EnumerateObject().GroupBy(member => member.Name).Where(group => group.Count() > 1))
                Report(file, place + name.Key, "stands there twice");
            foreach (var member in element.EnumerateObject())
                FindDoubles(file, $"{place}{member.Name}.", member.Value);
        }
    }

    /// <summary>The members of a file's object in their order; nothing, and a problem, when the file is missing.</summary>
    IEnumerable<JsonProperty> Members(string file)
    {
        if (files.TryGetValue(file, out var root) && root.ValueKind == JsonValueKind.Object)
            return root.EnumerateObject();
        Report(file, "", "is missing or holds no object");
        return [];
    }

    IEnumerable<JsonElement> Rows(string file)
    {
        if (files.TryGetValue(file, out var root) && root.ValueKind == JsonValueKind.Array)
            return root.EnumerateArray();
        Report(file, "", "is missing or holds no list");
        return [];
    }

    bool Has(string file, string entry) => files.TryGetValue(file, out var root) && root.TryGetProperty(entry, out _);

    void Require(bool isRight, string file, string entry, string problem)
    {
        if (!isRight)
            Report(file, entry, problem);
    }

    void Report(string file, string entry, string problem) => problems.Add($"{file}.json{(entry == "" ? "" : $", {entry}")}: {problem}");
}
