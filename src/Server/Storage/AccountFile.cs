using System.Text.Json;
using Microsoft.Data.Sqlite;
using Ostrelle.Files;

namespace Ostrelle.Server;

/// <summary>
/// The file of the accounts, and a copy of it from the last start or end that found it whole. A damaged file makes room for the copy
/// and stays beside it; one that only can't be opened stays where it is, and the start fails.
/// </summary>
sealed class AccountFile(DataFolder folder, Action<string> logError, int firstIndex = 1) : IDisposable
{
    const string Name = "accounts.db", Copy = "accounts.copy.db", FreshCopy = "accounts.copy.db.new";
    const int Corrupt = 11, NoDatabase = 26;

    /// <summary>Belong to the file and must not meet another one.</summary>
    static readonly string[] Journals = [$"{Name}-wal", $"{Name}-shm"];

    AccountStore? accounts;

    public SavedProgress Progress { get; private set; }

    public AccountStore Open()
    {
        // what was cut to nothing opens as a new database
        var store = IsThere(Name) || !IsThere(Copy) ? TryOpen() : null;
        if (store == null && IsThere(Copy))
        {
            SetAside();
            File.Copy(folder.File(Copy), folder.File(Name));
            Progress = SavedProgress.Restored;
            store = TryOpen();
        }
        if (store == null)
        {
            SetAside();
            Progress = SavedProgress.Lost;
            store = OpenStore();
        }
        KeepCopy(store, isWhole: true);
        return accounts = store;
    }

    /// <summary>Keeps a copy of what was played, too: the first session would have none at all. What was deleted meanwhile stays deleted.</summary>
    public void Dispose()
    {
        if (accounts == null)
            return;
        if (IsThere(Name))
            KeepCopy(accounts, isWhole: false);
        accounts.Dispose();
    }

    bool IsThere(string name) => new FileInfo(folder.File(name)) is { Exists: true, Length: > 0 } || Directory.Exists(folder.File(name));

    /// <summary>None when the file is damaged.</summary>
    AccountStore? TryOpen()
    {
        AccountStore? store = null;
        try
        {
            store = OpenStore();
            store.Check();
            return store;
        }
        catch (Exception exception) when (exception is InvalidDataException or JsonException or SqliteException { SqliteErrorCode: Corrupt or NoDatabase })
        {
            logError($"'{Name}' is damaged: {exception.Message}");
            store?.Dispose();
            return null;
        }
        catch
        {
            store?.Dispose();
            throw;
        }
    }

    AccountStore OpenStore()
    {
        // made here, it belongs to its owner alone, and so do the journals
        folder.Open(Name).Dispose();
        try
        {
            return new AccountStore(folder.File(Name), firstIndex);
        }
        catch (SqliteException exception) when (exception.SqliteErrorCode is not (Corrupt or NoDatabase))
        {
            throw new IOException($"'{Name}' can't be opened: {(folder.IsFull ? "The disk is full." : exception.Message)}\n{folder.Path}", exception);
        }
    }

    void SetAside()
    {
        foreach (var name in (string[])[Name, .. Journals])
            if (File.Exists(folder.File(name)))
                logError($"'{name}' is kept as '{folder.SetAside(name)}'");
    }

    void KeepCopy(AccountStore store, bool isWhole)
    {
        try
        {
            using var turn = FolderLock.TryTake(folder, "copy.lock");
            if (turn == null)
                return; // another server makes one
            if (!isWhole)
                store.Check();
            folder.Open(FreshCopy, FileMode.Create).Dispose();
            store.CopyTo(folder.File(FreshCopy));
            File.Move(folder.File(FreshCopy), folder.File(Copy), overwrite: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or SqliteException or InvalidDataException or JsonException)
        {
            logError($"the accounts were not copied: {exception.Message}");
        }
    }
}
