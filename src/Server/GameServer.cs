using Microsoft.AspNetCore.Builder;
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>
/// The game server of one data folder. It runs inside the process that started it; when another process
/// serves the folder already, this object only tells where.
/// </summary>
public sealed class GameServer : IDisposable
{
    readonly Stack<IDisposable> parts = new();
    readonly WebApplication? host;

    GameServer(ServerFile file)
    {
        Key = file.Key;
        Ports = new Ports(file.FirstPort);
    }

    GameServer(ServerOptions options, FolderLock folderLock)
    {
        parts.Push(folderLock);
        try
        {
            var file = ServerFile.Read(options.DataFolder);
            Key = file?.Key ?? Cipher.NewKey();
            var store = new AccountStore(Path.Combine(options.DataFolder, "accounts.db"));
            parts.Push(store);
            var queue = new TransactionQueue(store);
            parts.Push(queue);

            var tables = new GameTables(options.Tables ?? Path.Combine(AppContext.BaseDirectory, "assets", "Data"));
            var pictures = new Pictures(options.Picture);
            var clock = new GameClock(options.Time);
            var dispatcher = new Dispatcher(new Features(tables, store, pictures, clock), store, queue, options.Log);
            var endpoint = new GameEndpoint(new Cipher(Key), dispatcher, new ContentFiles(tables, pictures), options.Log);
            (host, Ports) = Listener.Start(endpoint, options.FirstPort, options.Log);
            pictures.Address = $"http://127.0.0.1:{Ports.First}";
            new ServerFile(Key, Ports.First).Write(options.DataFolder);
            Rehearsal.Start(this, tables, clock);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>The 32 characters that client and server share.</summary>
    public string Key { get; }

    public Ports Ports { get; }

    /// <summary>False when another process serves the folder.</summary>
    public bool IsOwn => host != null;

    public static GameServer Start(ServerOptions options)
    {
        Directory.CreateDirectory(options.DataFolder);
        if (FolderLock.TryTake(options.DataFolder) is { } folderLock)
            return new GameServer(options, folderLock);
        return new GameServer(ServerFile.Read(options.DataFolder) ?? throw new IOException($"Another program holds '{options.DataFolder}'."));
    }

    public void Dispose()
    {
        host?.StopAsync().GetAwaiter().GetResult();
        while (parts.TryPop(out var part))
            part.Dispose();
    }
}
