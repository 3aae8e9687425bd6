using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>
/// The look of every species, from Data/Art/FishModels: a species names the build that it is a variation of and says
/// only what is different.
/// </summary>
public static class FishShapes
{
    static readonly JsonSerializerOptions Options = new()
    {
        Converters = { new JsonStringEnumConverter(), new HexColor() },
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    static readonly Lazy<Dictionary<int, FishShape>> Species = new(Read);

    public static IReadOnlyCollection<int> Ids => Species.Value.Keys;

    public static FishShape Of(int id) => Species.Value[id];

    static Dictionary<int, FishShape> Read()
    {
        var file = JsonNode.Parse(Packaged.Text("Data/Art/FishModels") ?? throw new FileNotFoundException("Data/Art/FishModels is missing"))!;
        var species = new Dictionary<int, FishShape>();
        foreach (var (key, entry) in file["Fish"]!.AsObject())
            species[int.Parse(key, CultureInfo.InvariantCulture)] = Shape(key, entry!.AsObject(), file["Builds"]!);
        return species;
    }

    static FishShape Shape(string key, JsonObject entry, JsonNode builds)
    {
        var build = (string?)entry["Build"] ?? "";
        if (builds[build] is not JsonObject basis)
            throw new InvalidDataException($"Data/Art/FishModels: fish {key} wants the build '{build}', which is not there");
        var whole = Merge(basis, entry);
        whole.Remove("Build");
        whole.TryAdd("Seed", int.Parse(key, CultureInfo.InvariantCulture));
        try
        {
            return whole.Deserialize<FishShape>(Options)!;
        }
        catch (JsonException fault)
        {
            throw new InvalidDataException($"Data/Art/FishModels: fish {key}: {fault.Message}", fault);
        }
    }

    /// <summary>The basis with what the change says; objects inside are merged too, lists are replaced.</summary>
    static JsonObject Merge(JsonObject basis, JsonObject change)
    {
        var merged = basis.DeepClone().AsObject();
        foreach (var (name, value) in change)
            merged[name] = merged[name] is JsonObject inner && value is JsonObject other ? Merge(inner, other) : value?.DeepClone();
        return merged;
    }

    sealed class HexColor : JsonConverter<Color>
    {
        public override Color Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Color.Hex(reader.GetString()!);
        public override void Write(Utf8JsonWriter writer, Color value, JsonSerializerOptions options) => throw new NotSupportedException();
    }
}
