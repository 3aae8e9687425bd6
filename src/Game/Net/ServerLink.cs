using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The ports and the key of the game server that this client talks to. The program sets them before the first scene.</summary>
public static class ServerLink
{
    public static Ports Ports { get; private set; } = new();
    public static Cipher Cipher { get; private set; } = new(Cipher.NewKey());

    public static void Use(Ports ports, string key) => (Ports, Cipher) = (ports, new Cipher(key));
}
