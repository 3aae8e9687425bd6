namespace Ostrelle.Engine;

/// <summary>Asks web servers without holding up the frame. A request is done on a later frame, and within seconds whatever the server does.</summary>
public interface IWebRequests
{
    WebRequest Get(string address, TimeSpan? limit = null);
    WebRequest Post(string address, byte[] body, IEnumerable<KeyValuePair<string, string>>? headers = null, TimeSpan? limit = null);
}
