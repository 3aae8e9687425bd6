/*
 * Stands in as the game's IWebRequests and passes requests on to WebRequests, but spoils posts
 * whose address ends in the chosen Packet, in the way Fault says. Post only parks silent and late
 * requests; Step completes them, so tests have to step through this class and not through
 * GameLoop. Step also waits a little in real time for requests that are still open.
 */
using System.Text;
using Ostrelle.Engine;
using Ostrelle.Game;

namespace Ostrelle.Tests;

public enum Fault { Dead, Silent, Garbled, Refusing, Unheard, Late }

/// <summary>Asks the real server, except for one packet: there something goes wrong.</summary>
public sealed class FaultyWeb : IWebRequests
{
    readonly WebRequests web = new();
    readonly List<WebRequest> open = [];
    readonly List<(WebRequest Request, double End)> unanswered = [];
    readonly List<(WebRequest Answer, WebRequest Request, double End)> late = [];

    public int Packet { get; set; }
    public Fault Fault { get; set; }

    /// <summary>How long a late answer takes.</summary>
    public int Ticks { get; set; }

    /// <summary>What a refusing server says.</summary>
    public string Refusal { get; set; } = """{"ret":0,"error":0,"data":{}}""";

    public WebRequest Get(string address, TimeSpan? limit = null) => Watch(web.Get(address, limit));

    public WebRequest Post(string address, byte[] body, IEnumerable<KeyValuePair<string, string>>? headers = null, TimeSpan? limit = null)
    {
        if (!address.EndsWith($"/{Packet}", StringComparison.Ordinal))
            return Watch(web.Post(address, body, headers, limit));
        var request = new WebRequest();
        switch (Fault)
        {
            case Fault.Dead: request.Fail("no connection"); break;
            // Needs a limit from the caller, as the end is reckoned from it; Step fails the
            // request once that time has come.
            case Fault.Silent: unanswered.Add((request, GameTime.RealNow + limit!.Value.TotalSeconds)); break;
            case Fault.Garbled: request.Succeed("what?"u8.ToArray()); break;
            // The server does get this packet. Only the game is told at once that it failed.
            case Fault.Unheard: Watch(web.Post(address, body, headers, limit)); request.Fail("the answer was lost"); break;
            // Half a tick is taken off so that rounding can't cost a tick: with Ticks = 3 the end
            // lies 2.5 ticks ahead, and the third tick is past it.
            case Fault.Late: late.Add((Watch(web.Post(address, body, headers, limit)), request, GameTime.RealNow + (Ticks - 0.5) / GameTime.TicksPerSecond)); break;
            case Fault.Refusing: request.Succeed(Encoding.UTF8.GetBytes(ServerLink.Cipher.AESEncrypt256(Refusal))); break;
        }
        return request;
    }

    /// <summary>A tick of the game, and as much time as the server needs.</summary>
    public void Step()
    {
        GameLoop.Step();
        // FindAll returns a new list, so entries can be removed from the field within the loop.
        foreach (var silent in unanswered.FindAll(one => one.End <= GameTime.RealNow))
        {
            unanswered.Remove(silent);
            silent.Request.Fail("out of time");
        }
        foreach (var held in late.FindAll(one => one.Answer.IsDone && one.End <= GameTime.RealNow))
        {
            late.Remove(held);
            held.Request.Succeed(held.Answer.Bytes);
        }
        open.RemoveAll(request => request.IsDone);
        // At most 20 sleeps of a millisecond, so a slow request delays a tick but can't hang it.
        for (var wait = 0; wait < 20 && open.Count > 0; wait++)
        {
            Thread.Sleep(1);
            open.RemoveAll(request => request.IsDone);
        }
    }

    WebRequest Watch(WebRequest request)
    {
        open.Add(request);
        return request;
    }
}
