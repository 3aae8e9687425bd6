using System.Text.Json;

namespace Ostrelle.Game;

/// <summary>
/// A row of a game table, read by position. A value may be a number or a text that holds one; always with a point, whatever
/// the player's country writes.
/// </summary>
public readonly struct TableRow(string id, JsonElement values)
{
    public int Id { get; } = int.Parse(id);
    public int Length => values.GetArrayLength();

    /// <summary>Whole, halves to the even neighbour.</summary>
    public int Int(int position) => (int)Math.Round(Number(position), MidpointRounding.ToEven);
    public float Float(int position) => (float)Number(position);
    public string Text(int position) => values[position].ToString();
    public System.Numerics.Vector3 getListDataPos(int position) => new(Float(position), Float(position + 1), Float(position + 2));

    double Number(int position) => values[position].ValueKind == JsonValueKind.Number
        ? values[position].GetDouble()
        : double.Parse(Text(position));

    /// <summary>
    /// Reads a whole table: the downloaded text if every one of its rows can be read, else the packaged one. In written order.
    /// </summary>
    public static List<T> ReadAll<T>(string? downloaded, string packaged, Func<TableRow, T> read, int limit = int.MaxValue)
    {
        if (!string.IsNullOrEmpty(downloaded))
            try
            {
                return Read(JsonDocument.Parse(downloaded).RootElement, read, limit) is { Count: > 0 } rows ? rows : throw new FormatException("it is empty");
            }
            catch (Exception exception) when (exception is JsonException or FormatException or InvalidOperationException
                or IndexOutOfRangeException or OverflowException)
            {
                Engine.Log.Warning($"the downloaded table for {packaged} is broken ({exception.Message}); the packaged one serves");
            }
        return FileIO.loadJsonDataTxt(packaged) is { } table ? Read(table, read, limit) : [];
    }

    static List<T> Read<T>(JsonElement table, Func<TableRow, T> read, int limit) =>
        [.. table.EnumerateObject().Take(limit).Select(member => read(new TableRow(member.Name, member.Value)))];
}
