using System.Text.Json;
using Ostrelle.Files;

namespace Ostrelle.Protocol;

/// <summary>Where the game server of this machine listens, and the key it shares with its clients: a small file in the data folder.</summary>
public sealed record ServerFile(string Key, int FirstPort)
{
    public const string Name = "server.json";

    /// <summary>None while no server has ever started for this folder.</summary>
    /// <exception cref="JsonException">The file is damaged.</exception>
    public static ServerFile? Read(DataFolder folder)
    {
        if (folder.Read(Name) is not { } bytes)
            return null;
        return Json.Read<ServerFile>(bytes) is { Key.Length: Cipher.KeyLength, FirstPort: > 0 and <= Ports.HighestFirst } file
            ? file
            : throw new JsonException($"'{Name}' holds no key or no port");
    }

    public void Write(DataFolder folder) => folder.Write(Name, Json.WriteBytes(this));
}
