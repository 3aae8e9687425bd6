using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// The ports and the key of the game server that this client talks to. The program names the server before the first scene;
/// it may still be starting, and is waited for when the first request leaves.
/// </summary>
public static class ServerLink
{
    static Lazy<(Ports Ports, Cipher Cipher)> server = new(() => (new Ports(), new Cipher(Cipher.NewKey())));

    public static Ports Ports => server.Value.Ports;
    public static Cipher Cipher => server.Value.Cipher;

    /// <summary>Why there is no server to talk to; none when it has started.</summary>
    public static string? Trouble
    {
        get
        {
            try
            {
                _ = server.Value;
                return null;
            }
            catch (Exception exception)
            {
                return exception.Message;
            }
        }
    }

    public static void Use(Ports ports, string key) => Use(() => (ports, key));
    public static void Use(Func<(Ports Ports, string Key)> find) => server = new(() =>
    {
        var (ports, key) = find();
        return (ports, new Cipher(key));
    });
}
