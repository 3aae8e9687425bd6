using System.Text;
using System.Text.Json;
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;

namespace Ostrelle.Tests;

/// <summary>Answers each packet with a text of its own and keeps what was asked. A packet without a text gets no answer until one is given.</summary>
public sealed class CannedServer : IWebRequests
{
    readonly List<(int Packet, WebRequest Request)> open = [];

    public Dictionary<int, string> Replies { get; } = [];
    public List<(int Packet, JsonElement Body)> Asked { get; } = [];
    public IEnumerable<int> Packets => Asked.Select(asked => asked.Packet);

    public WebRequest Post(string address, byte[] body, IEnumerable<KeyValuePair<string, string>>? headers = null, TimeSpan? limit = null)
    {
        var packet = int.Parse(address[(address.LastIndexOf('/') + 1)..]);
        Asked.Add((packet, JsonTree.Parse(ServerLink.Cipher.Decrypt256(Encoding.UTF8.GetString(body)))));
        var request = new WebRequest();
        open.Add((packet, request));
        if (Replies.TryGetValue(packet, out var reply))
            Answer(packet, reply);
        return request;
    }

    /// <summary>Answers the oldest open request of a packet.</summary>
    public void Answer(int packet, string reply) => Take(packet).Succeed(Encoding.UTF8.GetBytes(ServerLink.Cipher.AESEncrypt256(reply)));

    public void Fail(int packet) => Take(packet).Fail("no connection");

    /// <summary>Every picture is this one.</summary>
    public WebRequest Get(string address, TimeSpan? limit = null)
    {
        var request = new WebRequest();
        request.Succeed(Convert.FromBase64String("iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg=="));
        return request;
    }

    WebRequest Take(int packet)
    {
        var found = open.Find(one => one.Packet == packet);
        open.Remove(found);
        return found.Request;
    }
}
