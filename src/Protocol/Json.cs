using System.Text.Json;
using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

/// <summary>Writes and reads the records of both sides: compact, keys in the order of the fields, plain ASCII.</summary>
public static class Json
{
    static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        Encoder = new AsciiEncoder(),
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
    };

    public static string Write(object record) => JsonSerializer.Serialize(record, record.GetType(), Options);

    public static byte[] WriteBytes(object record) => JsonSerializer.SerializeToUtf8Bytes(record, record.GetType(), Options);

    /// <summary>Keys without a field are ignored, fields without a key keep their defaults.</summary>
    public static T Read<T>(string text) => JsonSerializer.Deserialize<T>(text, Options) ?? throw NoRecord();

    /// <inheritdoc cref="Read{T}(string)"/>
    public static T Read<T>(ReadOnlySpan<byte> text) => JsonSerializer.Deserialize<T>(text, Options) ?? throw NoRecord();

    internal static T Read<T>(JsonElement element) => element.Deserialize<T>(Options) ?? throw NoRecord();

    /// <summary>For a caller that knows the record's type only at run time.</summary>
    public static object Read(ReadOnlySpan<byte> text, Type type) => JsonSerializer.Deserialize(text, type, Options) ?? throw NoRecord();

    static JsonException NoRecord() => new("The text holds no record.");
}
