/*
 * Copies a player's folder into a temporary one and harms only the copy, so one source can serve
 * many tests. Changes to the contents of files are final, while hiding, moving or mounting pushes
 * its undo onto a shared stack. Repair runs that stack, and Dispose repairs before it deletes. The
 * two disk faults mount a tmpfs over the folder and skip the test where that can't be done.
 */
using System.Diagnostics;
using System.Text;
using Microsoft.Data.Sqlite;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>A player's folder to which bad things happen, and from which most of them can be taken again.</summary>
public sealed class HarmedProfile : IDisposable
{
    /// <summary>
    /// 8 &lt;&lt; 20 is 8,388,608 bytes. It is both the size of the mounted disk and the bound of
    /// the loop that fills it.
    /// </summary>
    const int SmallDisk = 8 << 20;

    readonly DirectoryInfo home = Directory.CreateTempSubdirectory("ostrelle-start-");
    /// <summary>
    /// A stack, because a later harm may build on an earlier one and has to be undone first.
    /// </summary>
    readonly Stack<Action> repairs = [];

    public HarmedProfile(string source)
    {
        Folder = Path.Combine(home.FullName, "profile");
        Copy(source, Folder);
    }

    public string Folder { get; }

    public string File(string name) => Path.Combine(Folder, name);

    /// <summary>
    /// Drops half the length, rounded down, from the end: of 9 bytes the first 5 stay.
    /// </summary>
    public void Cut(string name) => Replace(name, System.IO.File.ReadAllBytes(File(name))[..^(int)(new FileInfo(File(name)).Length / 2)]);

    public void Replace(string name, ReadOnlySpan<byte> content) => System.IO.File.WriteAllBytes(File(name), content);

    /// <summary>Spoils a text in the file and nothing else.</summary>
    public void Garble(string name, string text) =>
        Replace(name, Encoding.Latin1.GetBytes(Encoding.Latin1.GetString(System.IO.File.ReadAllBytes(File(name))).Replace(text, new string('?', text.Length))));

    public void Delete(params string[] names)
    {
        foreach (var name in names)
            System.IO.File.Delete(File(name));
    }

    /// <summary>Every account in the database goes on to read well, but with something else in it.</summary>
    public void Put(string name, string path, string json)
    {
        // Without pooling the file is let go on dispose, so that it can be moved or deleted
        // afterwards.
        using var database = new SqliteConnection($"Data Source={File(name)};Pooling=False");
        database.Open();
        using var change = database.CreateCommand();
        // The document is kept as a blob, hence the casts there and back. json() makes "null" or
        // "[3]" a JSON value, where the bare parameter would be stored as a string.
        change.CommandText = "UPDATE accounts SET document = CAST(json_set(CAST(document AS TEXT), $path, json($json)) AS BLOB)";
        change.Parameters.AddWithValue("$path", path);
        change.Parameters.AddWithValue("$json", json);
        change.ExecuteNonQuery();
    }

    /// <summary>Puts a folder in the file's place. No permission would keep an administrator from reading it, this does.</summary>
    public void Hide(string name)
    {
        var aside = File(name) + ".hidden";
        System.IO.File.Move(File(name), aside);
        Directory.CreateDirectory(File(name));
        repairs.Push(() =>
        {
            Directory.Delete(File(name));
            System.IO.File.Move(aside, File(name));
        });
    }

    /// <summary>A file lies where the folder should be.</summary>
    public void HideAll()
    {
        var aside = Folder + ".hidden";
        Directory.Move(Folder, aside);
        System.IO.File.WriteAllText(Folder, "");
        repairs.Push(() =>
        {
            System.IO.File.Delete(Folder);
            Directory.Move(aside, Folder);
        });
    }

    public void FillDisk()
    {
        MoveToSmallDisk();
        // Without a buffer each write goes straight to the file, so a full disk shows up inside
        // the try and not on dispose.
        using var rest = new FileStream(File("rest"), FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
        try
        {
            while (rest.Length <= SmallDisk)
                rest.Write(new byte[4096]);
        }
        catch (IOException)
        {
            // That was the last free block.
        }
    }

    public void ProtectDisk()
    {
        // The files have to be copied onto the small disk before it is remounted read-only.
        MoveToSmallDisk();
        Run("mount", "-o", "remount,ro", Folder);
    }

    /// <summary>False when there was nothing to repair.</summary>
    public bool Repair()
    {
        var isHarmed = repairs.Count > 0;
        while (repairs.TryPop(out var repair))
            repair();
        return isHarmed;
    }

    public void Dispose()
    {
        // The undo comes first, since a folder that is still a mount point could not be deleted.
        Repair();
        home.Delete(recursive: true);
    }

    void MoveToSmallDisk()
    {
        // The new disk starts empty and covers the folder, so the files are set aside first and
        // then copied onto it. Unmounting uncovers the files beneath, without whatever was written
        // on the small disk.
        var origin = Folder + ".origin";
        Copy(Folder, origin);
        if (!OperatingSystem.IsLinux() || !Run("mount", "-t", "tmpfs", "-o", $"size={SmallDisk}", "ostrelle", Folder))
            Assert.Skip("Only the administrator of a Linux machine can make a small disk.");
        repairs.Push(() => Run("umount", "-l", Folder));
        Copy(origin, Folder);
    }

    static bool Run(string program, params string[] arguments)
    {
        using var process = Process.Start(program, arguments);
        process.WaitForExit();
        return process.ExitCode == 0;
    }

    /// <summary>
    /// File.Copy doesn't overwrite, so the target must not hold files of the same names yet.
    /// </summary>
    static void Copy(string from, string to)
    {
        Directory.CreateDirectory(to);
        foreach (var file in Directory.GetFiles(from))
            System.IO.File.Copy(file, Path.Combine(to, Path.GetFileName(file)));
        foreach (var folder in Directory.GetDirectories(from))
            Copy(folder, Path.Combine(to, Path.GetFileName(folder)));
    }
}
