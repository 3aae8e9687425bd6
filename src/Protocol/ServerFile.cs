namespace Ostrelle.Protocol;

/// <summary>Where the game server of this machine listens, and the key it shares with its clients: a small file in the data folder.</summary>
public sealed record ServerFile(string Key, int FirstPort)
{
    const string Name = "server.json";

    /// <summary>None while no server has ever started for this folder.</summary>
    public static ServerFile? Read(string folder)
    {
        var file = Path.Combine(folder, Name);
        return File.Exists(file) ? Json.Read<ServerFile>(File.ReadAllText(file)) : null;
    }

    /// <summary>Replaces the file as a whole. Only its owner may read it.</summary>
    public void Write(string folder)
    {
        var fresh = Path.Combine(folder, $"{Name}.new");
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var stream = new FileStream(fresh, options))
        {
            stream.Write(Json.WriteBytes(this));
            stream.Flush(flushToDisk: true);
        }
        File.Move(fresh, Path.Combine(folder, Name), overwrite: true);
    }
}
