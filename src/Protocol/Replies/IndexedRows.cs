using System.Text.Json;
using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

/// <summary>Writes a list as an object with the keys "0", "1" and so on. A null row becomes an empty object.</summary>
sealed class IndexedRows<T> : JsonConverter<List<T>> where T : class
{
    public override List<T> Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        [.. JsonElement.ParseValue(ref reader).Rows().Select(row => row.Deserialize<T>(options)!)];

    public override void Write(Utf8JsonWriter writer, List<T> rows, JsonSerializerOptions options)
    {
        writer.WriteStartObject();
        for (var i = 0; i < rows.Count; i++)
        {
            writer.WritePropertyName(i.ToString());
            if (rows[i] is { } row)
                JsonSerializer.Serialize(writer, row, options);
            else
                writer.WriteRawValue("{}");
        }
        writer.WriteEndObject();
    }
}

/// <summary>A yes or no that travels as 1 or 0.</summary>
sealed class NumberFlag : JsonConverter<bool>
{
    public override bool Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.GetInt32() != 0;

    public override void Write(Utf8JsonWriter writer, bool value, JsonSerializerOptions options) => writer.WriteNumberValue(value ? 1 : 0);
}
