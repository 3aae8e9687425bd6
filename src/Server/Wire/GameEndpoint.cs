using System.Globalization;
using System.Security.Cryptography;
using Microsoft.AspNetCore.Http;
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>
/// The way in: encrypted requests by POST, tables and pictures by GET.
/// Also a refusal goes out as a good answer, since the client repeats what fails. Where the server itself fails there is none.
/// </summary>
sealed class GameEndpoint(Cipher cipher, Dispatcher dispatcher, ContentFiles content, Action<string> log, Action<string> logError)
{
    /// <summary>The longest honest request, a purchase with its receipt, has a few thousand bytes.</summary>
    const int LongestBody = 64 * 1024;

    public async Task Answer(HttpContext http)
    {
        try
        {
            await (HttpMethods.IsGet(http.Request.Method) ? content.Answer(http) : AnswerPost(http));
        }
        catch (Exception exception) when (exception is not (IOException or OperationCanceledException)) // the client has gone
        {
            logError($"{http.Request.Path} failed: {exception}");
            http.Abort();
        }
    }

    async Task AnswerPost(HttpContext http)
    {
        if (await AnswerPacket(http.Request) is not { } text)
        {
            http.Response.StatusCode = StatusCodes.Status503ServiceUnavailable;
            return;
        }
        var answer = cipher.AESEncrypt256(text);
        http.Response.ContentType = "application/json";
        http.Response.ContentLength = answer.Length;
        await http.Response.Body.WriteAsync(answer);
    }

    async Task<byte[]?> AnswerPacket(HttpRequest request)
    {
        if (!int.TryParse(request.Path.Value.AsSpan().TrimStart('/'), NumberStyles.None, null, out var number))
            return Refuse("a request without a packet number");
        var body = await ReadBody(request);
        if (body == null)
            return Refuse($"packet {number}: its body is too long");
        try
        {
            return await dispatcher.Answer(number, cipher.Decrypt256(body));
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException)
        {
            return Refuse($"packet {number}: its body can't be read");
        }
    }

    static async Task<byte[]?> ReadBody(HttpRequest request)
    {
        if (request.ContentLength > LongestBody)
            return null;
        var buffer = new MemoryStream((int)(request.ContentLength ?? 1024));
        var part = new byte[4096];
        while (await request.Body.ReadAsync(part) is > 0 and var length)
        {
            buffer.Write(part, 0, length);
            if (buffer.Length > LongestBody)
                return null;
        }
        return buffer.ToArray();
    }

    byte[] Refuse(string reason)
    {
        log($"refused: {reason}");
        return Dispatcher.Refusal(0);
    }
}
