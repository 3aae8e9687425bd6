/*
 * Answers a request by its path: a known table path gives that table's file, and any other path is
 * looked up among the pictures. Where that finds null, the answer is a 404 without a body.
 */
using Microsoft.AspNetCore.Http;

namespace Ostrelle.Server;

/// <summary>What the game fetches by plain GET: its tables, as "/game_data/Rod.txt", and pictures.</summary>
public sealed class ContentFiles(GameTables tables, Pictures pictures)
{
    /// <summary>
    /// Matched exactly, case included: "/game_data/Fish.txt" is not in here and goes to the
    /// pictures.
    /// </summary>
    static readonly Dictionary<string, string> Tables = new()
    {
        ["/game_data/fish.txt"] = "Fish", ["/game_data/Rod.txt"] = "Rod", ["/game_data/Line.txt"] = "Line", ["/game_data/Lure.txt"] = "Lure",
    };

    public async Task Answer(HttpContext http)
    {
        var path = http.Request.Path.Value ?? "";
        var (type, content) = Tables.TryGetValue(path, out var table)
            ? ("text/plain; charset=utf-8", tables.ItemTable(table))
            : ("image/png", await pictures.Find(path));
        if (content == null)
        {
            http.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        http.Response.ContentType = type;
        http.Response.ContentLength = content.Length;
        await http.Response.Body.WriteAsync(content);
    }
}
