/*
 * Parses an answer once into code and data and keeps its request, so a handler can compare both.
 */
using System.Text.Json;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>An answer of the game server, beside the request that it answers.</summary>
public sealed class Reply
{
    static readonly JsonElement Nothing = JsonTree.Parse("{}");

    readonly PacketItem request;

    public Reply(PacketItem request, string text)
    {
        this.request = request;
        Text = text;
        var all = JsonTree.Parse(text);
        Code = all.Int("ret");
        // Without "data", Data is an empty object, so handlers can still query it; HasData tells
        // the difference.
        HasData = all.TryGetProperty("data", out var data);
        Data = HasData ? data : Nothing;
    }

    public string Text { get; }
    public int Code { get; }
    public bool IsOk => Code == 1;
    public bool HasData { get; }
    public JsonElement Data { get; }

    public T Sent<T>() where T : ShortHeader => (T)request.Record;
    /// <summary>
    /// Parses the whole text again, so T must describe the envelope too.
    /// </summary>
    public T Read<T>() => Json.Read<T>(Text);
}
