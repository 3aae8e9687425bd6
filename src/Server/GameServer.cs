/*
 * Starts a server for a data folder, or finds the one that another process runs there. Start tries
 * the folder's lock: with it, the long constructor opens the accounts, sets up the services and
 * begins to listen; without it, the short one takes key and port from the server file. That file
 * is written once the listener has its ports. Whatever must be released goes onto a stack as it is
 * created, so Dispose and a failed start undo it in reverse order.
 */
using System.Text.Json;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Ostrelle.Files;
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>
/// The game server of one data folder. It runs inside the process that started it; when another process
/// serves the folder already, this object only tells where.
/// </summary>
public sealed class GameServer : IDisposable
{
    const string Lock = "server.lock";

    readonly Stack<IDisposable> parts = new();
    readonly KestrelServer? host;

    GameServer(ServerFile file)
    {
        Key = file.Key;
        Ports = new Ports(file.FirstPort);
    }

    GameServer(ServerOptions options, DataFolder folder, FolderLock folderLock)
    {
        // Pushed first and so released last: the folder becomes free only after the accounts here
        // are closed.
        parts.Push(folderLock);
        try
        {
            // A kept key stays the same over restarts; a new one is made only when none can be
            // read, and is stored with the port below.
            Key = KeptKey(folder, options.LogError) ?? Cipher.NewKey();
            var accounts = new AccountFile(folder, options.LogError);
            parts.Push(accounts);
            var store = accounts.Open();
            if (options.Device is { } device)
                store.Recognize(device);
            var gamesFolder = new DataFolder(options.GamesFolder ?? folder.File("games"));
            var games = new GamesService(gamesFolder, options.LogError);
            parts.Push(games);
            (Progress, ProgressFolder) = (accounts.Progress, folder.Path);
            // Find blocks until the games service is open, so only a start with a member waits for
            // it. Intact leaves the profile's own values in place; Missing, for example, replaces
            // them and points to the games folder.
            if (options.Member is { } member && games.Find(member) is not SavedProgress.Intact and var found)
                (Progress, ProgressFolder) = (found, gamesFolder.Path);
            var queue = new TransactionQueue(store);
            // Pushed after accounts and games, so it is disposed before the stores it works on.
            parts.Push(queue);

            var tables = new GameTables(options.Tables ?? Path.Combine(AppContext.BaseDirectory, "assets", "Data"));
            var pictures = new Pictures(options.Picture);
            var clock = new GameClock(options.Time);
            var dispatcher = new Dispatcher(new Features(tables, store, games, queue, pictures, clock), store, games, queue, options.Log, options.LogError);
            var endpoint = new GameEndpoint(new Cipher(Key), dispatcher, new ContentFiles(tables, pictures), options.Log, options.LogError);
            (host, Ports) = Listener.Start(endpoint, options.FirstPort, options.Log);
            // The port is known only once the listener has started, so both the address and the
            // server file have to wait for it.
            pictures.Address = $"http://127.0.0.1:{Ports.First}";
            new ServerFile(Key, Ports.First).Write(folder);
            Rehearsal.Start(this, tables, games, clock);
        }
        catch
        {
            // The caller gets no object from a constructor that throws, so the lock and the opened
            // parts must be released here.
            Dispose();
            throw;
        }
    }

    /// <summary>The 32 characters that client and server share.</summary>
    public string Key { get; }

    public Ports Ports { get; }

    /// <summary>False when another process serves the folder.</summary>
    public bool IsOwn => host != null;

    public SavedProgress Progress { get; }

    /// <summary>Where that progress lies.</summary>
    public string ProgressFolder { get; } = "";

    public static GameServer Start(ServerOptions options)
    {
        var folder = new DataFolder(options.DataFolder);
        if (FolderLock.TryTake(folder, Lock) is { } folderLock)
            return new GameServer(options, folder, folderLock);
        // The lock is taken but no server file tells where its holder listens, so there is nothing
        // to return.
        return new GameServer(ServerFile.Read(folder) ?? throw new IOException($"Another program holds '{folder.Path}'."));
    }

    /// <summary>The key of earlier starts, none when there is none or its file is damaged.</summary>
    static string? KeptKey(DataFolder folder, Action<string> logError)
    {
        // Only damaged JSON is survived, by setting the file aside; other errors end the start.
        try
        {
            return ServerFile.Read(folder)?.Key;
        }
        catch (JsonException exception)
        {
            logError($"'{ServerFile.Name}' is damaged and kept as '{folder.SetAside(ServerFile.Name)}': {exception.Message}");
            return null;
        }
    }

    public void Dispose()
    {
        // The host stops first, so that requests end before the parts they use are gone, and gets
        // ten seconds for it. For a folder served elsewhere, host is null and the stack empty, so
        // nothing happens to that server.
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(10));
        host?.StopAsync(patience.Token).GetAwaiter().GetResult();
        while (parts.TryPop(out var part))
            part.Dispose();
    }
}
