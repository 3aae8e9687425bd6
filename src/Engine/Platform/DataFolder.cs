namespace Ostrelle.Engine;

/// <summary>The one folder that holds what the game keeps on this machine.</summary>
public sealed class DataFolder(string path)
{
    /// <summary>Points the game at another profile; an empty or new folder is a new player.</summary>
    public const string Variable = "OSTRELLE_DATA";

    public string Path { get; } = System.IO.Path.GetFullPath(path);

    public static string DefaultPath()
    {
        if (Environment.GetEnvironmentVariable(Variable) is { Length: > 0 } chosen)
            return chosen;
        var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return System.IO.Path.Combine(home, "Ostrelle");
    }

    public string File(string name) => System.IO.Path.Combine(Path, name);

    /// <summary>The file's bytes, or null when it is missing or can't be read.</summary>
    public byte[]? Read(string name)
    {
        try
        {
            return System.IO.File.Exists(File(name)) ? System.IO.File.ReadAllBytes(File(name)) : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"'{name}' in the data folder can't be read: {exception.Message}");
            return null;
        }
    }

    /// <summary>Replaces the file as a whole: a crash leaves the old one or the new one. Only the owner may read it.</summary>
    public void Write(string name, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(Path);
        var fresh = File($"{name}.{Environment.ProcessId}.new");
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var file = new FileStream(fresh, options))
        {
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }
        System.IO.File.Move(fresh, File(name), overwrite: true);
    }
}
