using System.Text.Json.Nodes;

namespace Ostrelle.Game.Art;

/// <summary>
/// The look of every species, from Data/Art/FishModels: a species names the build that it is a variation of and says
/// only what is different.
/// </summary>
public static class FishShapes
{
    const string FileName = "FishModels";

    static readonly Lazy<JsonObject> File = new(() => ArtData.File(FileName));
    static readonly Dictionary<int, FishShape> Known = [];

    public static IEnumerable<int> Ids => File.Value["Fish"]!.AsObject().Select(entry => int.Parse(entry.Key));

    /// <summary>Safe from several threads: loading screens build many fish at once.</summary>
    public static FishShape Of(int id)
    {
        lock (Known)
            return Known.TryGetValue(id, out var shape) ? shape : Known[id] = Read(id);
    }

    static FishShape Read(int id)
    {
        var entry = File.Value["Fish"]![id.ToString()] as JsonObject
            ?? throw new InvalidDataException($"Data/Art/{FileName} has no fish {id}");
        var build = (string?)entry["Build"] ?? "";
        if (File.Value["Builds"]![build] is not JsonObject basis)
            throw new InvalidDataException($"Data/Art/{FileName}: fish {id} wants the build '{build}', which is not there");
        var whole = Merge(basis, entry);
        whole.Remove("Build");
        whole.TryAdd("Seed", id);
        return ArtData.Read<FishShape>(whole, FileName, $"fish {id}");
    }

    /// <summary>The basis with what the change says; objects inside are merged too, lists are replaced.</summary>
    static JsonObject Merge(JsonObject basis, JsonObject change)
    {
        var merged = basis.DeepClone().AsObject();
        foreach (var (name, value) in change)
            merged[name] = merged[name] is JsonObject inner && value is JsonObject other ? Merge(inner, other) : value?.DeepClone();
        return merged;
    }
}
