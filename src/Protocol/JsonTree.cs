using System.Text.Json;

namespace Ostrelle.Protocol;

/// <summary>
/// Reads a reply key by key. A number may have arrived as text and a text as a number;
/// a key that is missing or does not convert raises, which ends the reply there.
/// </summary>
public static class JsonTree
{
    public static JsonElement Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        return document.RootElement.Clone();
    }

    public static int Int(this JsonElement row, string key) => int.Parse(row.Text(key));

    public static long Long(this JsonElement row, string key) => long.Parse(row.Text(key));

    public static float Float(this JsonElement row, string key) => float.Parse(row.Text(key));

    public static string Text(this JsonElement row, string key) => row.Value(key).ToString();

    /// <summary>A row as a record; see <see cref="Json.Read{T}(string)"/>.</summary>
    public static T Read<T>(this JsonElement row) => Json.Read<T>(row);

    /// <summary>The elements of the array under a key.</summary>
    public static IEnumerable<JsonElement> List(this JsonElement row, string key) => row.Value(key).EnumerateArray();

    /// <summary>The rows that an object holds under "0", "1" and so on, beside other keys or alone.</summary>
    public static IEnumerable<JsonElement> Rows(this JsonElement data)
    {
        for (var i = 0; data.TryGetProperty(i.ToString(), out var row); i++)
            yield return row;
    }

    static JsonElement Value(this JsonElement row, string key) =>
        row.TryGetProperty(key, out var value) ? value : throw new KeyNotFoundException($"the reply has no '{key}'");
}
