/*
 * Starts a real server on free ports in a temporary folder and hands tests its client, clock and
 * log. The clock belongs to the fixture, so its time lasts through a restart.
 */
using Ostrelle.Protocol;
using Ostrelle.Server;

namespace Ostrelle.Tests;

/// <summary>A server with an empty data folder of its own, a clock that tests turn, and one client.</summary>
public sealed class TestServer : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("ostrelle-server-").FullName;
    GameServer server;

    public TestServer()
    {
        server = Start();
        Client = new TestClient(server.Ports, server.Key);
    }

    public TestClock Clock { get; } = new();
    public List<string> Log { get; } = [];
    public TestClient Client { get; private set; }
    public string Key => server.Key;
    public string Database => Path.Combine(folder, "accounts.db");

    /// <summary>
    /// The old server must close first, or the new start would join it. The new client keeps the
    /// Device, which leads back to the same account; a client fetched earlier is out of date.
    /// </summary>
    public void Restart()
    {
        server.Dispose();
        server = Start();
        Client = new TestClient(server.Ports, server.Key) { Device = Client.Device };
        Client.LogIn();
    }

    public void Dispose()
    {
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    GameServer Start() => GameServer.Start(new ServerOptions(folder) { FirstPort = 0, Time = Clock, Picture = _ => Task.FromResult<byte[]?>([1, 2, 3]), Log = Write, LogError = Write });

    void Write(string line)
    {
        // The server may log from several threads at once, which a List does not allow for.
        lock (Log)
            Log.Add(line);
    }
}

/// <summary>Stands still until a test moves it.</summary>
public sealed class TestClock : TimeProvider
{
    /// <summary>
    /// A Wednesday noon: one day stays within the week, seven cross into the next.
    /// </summary>
    DateTimeOffset now = new(2030, 5, 1, 12, 0, 0, TimeSpan.Zero);

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
    /// <summary>Whoever asks it fails.</summary>
    public bool IsBroken { get; set; }

    public override DateTimeOffset GetUtcNow() => IsBroken ? throw new InvalidOperationException("the clock is broken") : now;
    public void Pass(TimeSpan time) => now += time;
}
