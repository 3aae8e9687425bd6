using Ostrelle.Protocol;

namespace Ostrelle.Tests;

/// <summary>Speaks the protocol without a game around it.</summary>
public sealed class TestClient(Ports ports, string key)
{
    static readonly HttpClient Http = new();

    public Ports Ports { get; set; } = ports;

    readonly Cipher cipher = new(key);
    long requests;

    public string Device { get; set; } = Guid.NewGuid().ToString("N");
    public int Index { get; set; } = -1;
    /// <summary>What the games service calls the player; none for a guest.</summary>
    public string? Member { get; set; }

    public Result_4020.Result_4020_Data LogIn()
    {
        var player = Ask<Result_4020>(4022, new Json_4022 { userid = Member ?? "-1", socialType = Member == null ? -1 : 2 }).data;
        Index = player.userindex;
        return player;
    }

    /// <summary>Sends a request that must be granted.</summary>
    public TReply Ask<TReply>(int packet, ShortHeader? request = null) where TReply : Result_JsonBase
    {
        var reply = Json.Read<TReply>(Send(packet, request ?? new GameJsonDataHeader()));
        return reply.ret == 1 ? reply : throw new InvalidOperationException($"packet {packet} was answered with {reply.ret}");
    }

    /// <summary>Sends a request and tells the code of its answer.</summary>
    public int Code(int packet, ShortHeader? request = null) => Json.Read<Result_JsonBase>(Send(packet, request ?? new GameJsonDataHeader())).ret;

    public string Send(int packet, ShortHeader request) => Post(packet, Sign(request));

    /// <summary>The body as it travels; the same one can be sent twice.</summary>
    public byte[] Sign(ShortHeader request)
    {
        request.idfa = Device;
        request.facebookid = Member;
        request.userIndex = Index;
        request.time = ++requests;
        return cipher.AESEncrypt256(Json.WriteBytes(request));
    }

    public string Post(int packet, byte[] body)
    {
        using var reply = Http.PostAsync($"http://127.0.0.1:{Ports.Of(packet)}/{packet}", new ByteArrayContent(body)).GetAwaiter().GetResult();
        reply.EnsureSuccessStatusCode();
        return cipher.Decrypt256(reply.Content.ReadAsStringAsync().GetAwaiter().GetResult());
    }
}
