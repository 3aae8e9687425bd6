using System.Diagnostics;
using Ostrelle.Engine;

namespace Ostrelle.Driver;

/// <summary>Knows which answers are still on their way.</summary>
sealed class PatientWeb(IWebRequests web) : IWebRequests
{
    readonly List<WebRequest> open = [];

    public WebRequest Get(string address, TimeSpan? limit = null) => Watch(web.Get(address, limit));

    public WebRequest Post(string address, byte[] body, IEnumerable<KeyValuePair<string, string>>? headers = null, TimeSpan? limit = null) =>
        Watch(web.Post(address, body, headers, limit));

    /// <summary>Until all are there, but no longer than a tick really lasts.</summary>
    public void WaitForAnswers()
    {
        var start = Stopwatch.GetTimestamp();
        while (open.Count > 0 && Stopwatch.GetElapsedTime(start).TotalSeconds < GameTime.RealDelta)
        {
            Platform.Step();
            open.RemoveAll(request => request.IsDone);
            Thread.Yield();
        }
    }

    WebRequest Watch(WebRequest request)
    {
        open.Add(request);
        return request;
    }
}
