namespace Ostrelle.Files;

/// <summary>Keeps a data folder for one program. The system lets go of it when the process ends, however it ends.</summary>
public sealed class FolderLock : IDisposable
{
    /// <summary>What the systems answer when another process holds a file: Linux, macOS, Windows.</summary>
    static readonly int[] Held = [11, 35, unchecked((int)0x80070020)];

    readonly FileStream file;

    FolderLock(FileStream file) => this.file = file;

    /// <summary>None when another program has it.</summary>
    public static FolderLock? TryTake(DataFolder folder, string name)
    {
        folder.Claim();
        try
        {
            return new(folder.Open(name, share: FileShare.None));
        }
        catch (IOException exception) when (Held.Contains(exception.HResult))
        {
            return null;
        }
    }

    public void Dispose() => file.Dispose();
}
