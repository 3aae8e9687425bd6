using System.Runtime.Versioning;

namespace Ostrelle.Files;

/// <summary>
/// The one folder that holds what the game keeps on this machine. What is missing reads as none; what is there and can't be
/// read or written raises an <see cref="IOException"/> that names it, so that nobody takes it for missing and writes over it.
/// </summary>
public sealed class DataFolder(string path)
{
    /// <summary>Points the game at another profile; an empty or new folder is a new player.</summary>
    public const string Variable = "OSTRELLE_DATA";

    const UnixFileMode OwnFile = UnixFileMode.UserRead | UnixFileMode.UserWrite;
    const UnixFileMode OwnFolder = OwnFile | UnixFileMode.UserExecute;

    /// <summary>A virus scanner or a backup holds a file for a moment only.</summary>
    const int Tries = 10, PauseMilliseconds = 30;

    /// <summary>The database takes this much for its own files and calls a lack of it an input error.</summary>
    const int LeastSpace = 64 << 10;

    /// <summary>Where this user's games service keeps its players, whichever profile they play.</summary>
    public static string GamesPath() => System.IO.Path.Combine(HomePath(), "games");

    public string Path { get; } = System.IO.Path.GetFullPath(path);

    /// <summary>Its disk has no room for more progress.</summary>
    public bool IsFull
    {
        get
        {
            try
            {
                return new DriveInfo(Path).AvailableFreeSpace < LeastSpace;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ArgumentException)
            {
                return false; // a Windows share is no drive
            }
        }
    }

    public static string DefaultPath() => Environment.GetEnvironmentVariable(Variable) is { Length: > 0 } chosen ? chosen : HomePath();

    public string File(string name) => System.IO.Path.Combine(Path, name);

    /// <summary>
    /// Makes the folder if need be. Other users of the machine can't enter it, unless the player chose a folder that was there
    /// before and may hold other things; in any case they can't open the files.
    /// </summary>
    public void Claim() => Try(Path, "used", () =>
    {
        if (OperatingSystem.IsWindows())
        {
            Directory.CreateDirectory(Path);
            return;
        }
        Directory.CreateDirectory(Path, OwnFolder);
        if (Path == HomePath())
            TakeFromOthers(Path, OwnFolder);
    });

    /// <summary>The file's bytes, or null when there is no such file.</summary>
    public byte[]? Read(string name)
    {
        try
        {
            return Patiently(() => System.IO.File.ReadAllBytes(File(name)));
        }
        catch (Exception exception) when (exception is FileNotFoundException or DirectoryNotFoundException)
        {
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw Trouble(name, "read", exception);
        }
    }

    /// <summary>Replaces the file as a whole: a crash leaves the old one or the new one. Only the owner may read it.</summary>
    public void Write(string name, ReadOnlySpan<byte> bytes)
    {
        Claim();
        var fresh = $"{name}.{Environment.ProcessId}.new";
        try
        {
            using (var file = OpenOwn(fresh, FileMode.Create, FileShare.None))
            {
                file.Write(bytes);
                file.Flush(flushToDisk: true);
            }
            Move(fresh, name);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Drop(fresh);
            throw Trouble(name, "written", exception);
        }
    }

    /// <summary>Opens a file for reading and writing, and makes it if need be. Only the owner may open it.</summary>
    public FileStream Open(string name, FileMode mode = FileMode.OpenOrCreate, FileShare share = FileShare.ReadWrite)
    {
        try
        {
            return OpenOwn(name, mode, share);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw Trouble(name, "opened", exception);
        }
    }

    /// <summary>Makes room for a new file. The damaged one stays under another name, which is returned.</summary>
    public string SetAside(string name)
    {
        var stem = $"{name}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss}";
        var other = stem;
        for (var copy = 2; System.IO.File.Exists(File(other)); copy++)
            other = $"{stem}-{copy}";
        Try(name, "set aside", () => Move(name, other));
        return other;
    }

    static string HomePath() =>
        System.IO.Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Ostrelle");

    FileStream OpenOwn(string name, FileMode mode, FileShare share)
    {
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.ReadWrite, Share = share };
        if (OperatingSystem.IsWindows())
            return new(File(name), options);
        options.UnixCreateMode = OwnFile;
        var file = new FileStream(File(name), options);
        TakeFromOthers(file.Name, OwnFile);
        return file;
    }

    void Drop(string name)
    {
        try
        {
            System.IO.File.Delete(File(name));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // It could not even be made.
        }
    }

    /// <summary>Memory sticks and the like know no owners.</summary>
    [UnsupportedOSPlatform("windows")]
    static void TakeFromOthers(string path, UnixFileMode mode)
    {
        try
        {
            System.IO.File.SetUnixFileMode(path, mode);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Then there is nobody to keep out.
        }
    }

    void Move(string name, string other) => Patiently(() =>
    {
        System.IO.File.Move(File(name), File(other), overwrite: true);
        return true;
    });

    static T Patiently<T>(Func<T> work)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                return work();
            }
            catch (Exception exception) when (attempt < Tries
                && exception is IOException and not (FileNotFoundException or DirectoryNotFoundException) or UnauthorizedAccessException)
            {
                Thread.Sleep(PauseMilliseconds);
            }
        }
    }

    static void Try(string name, string what, Action work)
    {
        try
        {
            work();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw Trouble(name, what, exception);
        }
    }

    static IOException Trouble(string name, string what, Exception exception) =>
        new($"'{System.IO.Path.GetFileName(name)}' can't be {what}: {exception.Message}", exception) { HResult = exception.HResult };
}
