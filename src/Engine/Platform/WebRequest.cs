using System.Text;

namespace Ostrelle.Engine;

/// <summary>A question to a web server, and its answer once it is done.</summary>
public sealed class WebRequest : Operation
{
    /// <summary>Why it failed: no connection, out of time, or an HTTP status that is not a success. Null when all went well.</summary>
    public string? Error { get; private set; }

    /// <summary>The answer's body; empty when there was none.</summary>
    public byte[] Bytes { get; private set; } = [];

    public string Text => Encoding.UTF8.GetString(Bytes);

    public void Succeed(byte[] bytes)
    {
        Bytes = bytes;
        Finish();
    }

    public void Fail(string error)
    {
        Error = error;
        Finish();
    }
}
