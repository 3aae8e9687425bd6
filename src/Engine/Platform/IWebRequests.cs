namespace Ostrelle.Engine;

/// <summary>Asks web servers without holding up the frame. The caller looks at the request's <c>IsDone</c> now and then.</summary>
public interface IWebRequests
{
    WebRequest Get(string address, TimeSpan? limit = null);
    WebRequest Post(string address, byte[] body, IEnumerable<KeyValuePair<string, string>>? headers = null, TimeSpan? limit = null);
}
