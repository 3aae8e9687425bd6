using Microsoft.AspNetCore.Http;

namespace Ostrelle.Server;

/// <summary>What the game fetches by plain GET: its tables, as "/game_data/Rod.txt".</summary>
public sealed class ContentFiles(GameTables tables)
{
    const string TableFolder = "/game_data/";

    static readonly Dictionary<string, string> Tables = new() { ["fish.txt"] = "Fish", ["Rod.txt"] = "Rod", ["Line.txt"] = "Line", ["Lure.txt"] = "Lure" };

    public async Task Answer(HttpContext http)
    {
        var path = http.Request.Path.Value ?? "";
        if (!path.StartsWith(TableFolder, StringComparison.Ordinal) || !Tables.TryGetValue(path[TableFolder.Length..], out var table))
        {
            http.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        http.Response.ContentType = "text/plain; charset=utf-8";
        await http.Response.Body.WriteAsync(tables.ItemTable(table));
    }
}
