using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Reads how things look from Data/Art. A name that nothing reads is an error, so that no entry is silently without effect.</summary>
static class ArtData
{
    static readonly JsonSerializerOptions Options = new()
    {
        Converters = { new JsonStringEnumConverter(), new HexColor() },
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    public static JsonObject File(string name) =>
        JsonNode.Parse(Packaged.Text($"Data/Art/{name}") ?? throw new FileNotFoundException($"Data/Art/{name} is missing"))!.AsObject();

    /// <summary>One entry as a shape; a fault names the entry.</summary>
    public static T Read<T>(JsonNode entry, string file, string key)
    {
        try
        {
            return entry.Deserialize<T>(Options)!;
        }
        catch (JsonException fault)
        {
            throw new InvalidDataException($"Data/Art/{file}: {key}: {fault.Message}", fault);
        }
    }

    sealed class HexColor : JsonConverter<Color>
    {
        public override Color Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Color.Hex(reader.GetString()!);
        public override void Write(Utf8JsonWriter writer, Color value, JsonSerializerOptions options) => throw new NotSupportedException();
    }
}
