using System.Collections;
using System.Text;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>One request to the game server: the same body up to three times, until an answer comes.</summary>
public sealed class ServerCall(string host, int packet, string text)
{
    const int Tries = 3;
    const float Pause = 0.1f;

    /// <summary>For all tries together: a server that takes the request and stays silent must not hold up the game.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    static readonly KeyValuePair<string, string>[] Headers = [new("Content-Type", "application/json")];

    byte[]? answer;

    /// <summary>False after <see cref="Run"/> when all tries have failed.</summary>
    public bool IsAnswered => answer != null;

    /// <summary>The answer in the clear. Raises when it was written with another key.</summary>
    public string Read() => Encoding.UTF8.GetString(ServerLink.Cipher.Decrypt256(answer));

    /// <summary>The first try leaves inside the call that starts this as a routine.</summary>
    public IEnumerator Run()
    {
        if (ServerLink.Trouble != null)
            yield break;
        var address = $"http://{host}:{ServerLink.Ports.Of(packet)}/{packet}";
        var body = ServerLink.Cipher.AESEncrypt256(Encoding.UTF8.GetBytes(text));
        var end = GameTime.RealNow + Patience.TotalSeconds;
        for (var attempt = 1; ; attempt++)
        {
            var request = Platform.Web.Post(address, body, Headers, Patience);
            yield return Wait.Until(() => request.IsDone);
            if (request.Error == null)
            {
                answer = request.Bytes;
                yield break;
            }
            Log.Error($"FJON_ERROR_www.error : {packet} : {request.Error}");
            if (attempt == Tries || GameTime.RealNow >= end)
                yield break;
            Log.Error($"@@@@@@@@@@@@@@@@@@ Net Error : {packet} : {attempt}");
            yield return Wait.RealSeconds(Pause);
        }
    }
}
