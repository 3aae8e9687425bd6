/*
 * Sends each request on a pool thread and returns its WebRequest at once, still unfinished. Get
 * and Post supply only a function that builds the message; Start runs Ask, which turns every
 * outcome into bytes or an error text, and passes the result through Platform.Later. The request
 * is therefore finished on the game's thread, in a later step.
 */
namespace Ostrelle.Engine;

/// <summary>Web requests over the network. They run beside the game; nothing here waits.</summary>
public sealed class WebRequests : IWebRequests
{
    /// <summary>
    /// In bytes: 64 &lt;&lt; 20 is 67,108,864. A longer body makes the client throw, which Ask
    /// reports as an error.
    /// </summary>
    const int LargestAnswer = 64 << 20;
    static readonly TimeSpan UsualLimit = TimeSpan.FromSeconds(10);

    // A proxy set on this machine can't reach the machine's own servers.
    static readonly HttpClient Near = Client(useProxy: false);
    static readonly HttpClient Far = Client(useProxy: true);

    public WebRequest Get(string address, TimeSpan? limit = null) =>
        Start(address, limit, uri => new HttpRequestMessage(HttpMethod.Get, uri));

    public WebRequest Post(string address, byte[] body, IEnumerable<KeyValuePair<string, string>>? headers = null,
        TimeSpan? limit = null) =>
        Start(address, limit, uri =>
        {
            var message = new HttpRequestMessage(HttpMethod.Post, uri) { Content = new ByteArrayContent(body) };
            foreach (var (name, value) in headers ?? [])
            {
                // Request headers refuse names that belong to the body, such as Content-Type;
                // those go to the content instead.
                if (!message.Headers.TryAddWithoutValidation(name, value))
                    message.Content.Headers.TryAddWithoutValidation(name, value);
            }
            return message;
        });

    static HttpClient Client(bool useProxy) => new(new SocketsHttpHandler { UseProxy = useProxy })
    {
        // The token in Ask sets the limit. The client's own default of 100 seconds would cut
        // longer limits short.
        Timeout = Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = LargestAnswer,
    };

    static WebRequest Start(string address, TimeSpan? limit, Func<Uri, HttpRequestMessage> write)
    {
        var request = new WebRequest();
        Task.Run(async () =>
        {
            var (bytes, error) = await Ask(address, limit, write);
            Platform.Later(() =>
            {
                if (error == null)
                    request.Succeed(bytes);
                else
                    request.Fail(error);
            });
        });
        return request;
    }

    static async Task<(byte[] Bytes, string? Error)> Ask(string address, TimeSpan? limit, Func<Uri, HttpRequestMessage> write)
    {
        try
        {
            // Inside the try, so a malformed address also ends as a failed request.
            var uri = new Uri(address);
            using var timer = new CancellationTokenSource(limit ?? UsualLimit);
            using var message = write(uri);
            using var answer = await (uri.IsLoopback ? Near : Far).SendAsync(message, timer.Token);
            // The body of an unsuccessful answer is dropped: a 404 gives no bytes and "HTTP 404".
            return answer.IsSuccessStatusCode
                ? (await answer.Content.ReadAsByteArrayAsync(timer.Token), null)
                : ([], $"HTTP {(int)answer.StatusCode}");
        }
        catch (OperationCanceledException)
        {
            return ([], "out of time");
        }
        catch (Exception exception)
        {
            return ([], exception.Message);
        }
    }
}
