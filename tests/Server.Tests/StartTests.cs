/*
 * Checks how a server starts in a folder: it moves to other ports if the first is taken, joins a
 * server already running there, keeps its key and serves the game tables. Each test starts servers
 * through the helper at the end, which collects their log lines.
 */
using System.Net;
using System.Net.Sockets;
using Ostrelle.Protocol;
using Ostrelle.Server;
using Xunit;

namespace Ostrelle.Tests;

public sealed class StartTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("ostrelle-start-").FullName;
    readonly List<string> log = [];

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_taken_port_is_reported_and_others_are_found()
    {
        using var other = new TcpListener(IPAddress.Loopback, 0);
        other.Start();
        var taken = ((IPEndPoint)other.LocalEndpoint).Port;
        // The start must succeed although the port is held; the single log line names the port
        // that was refused.
        using var server = Start(taken);
        Assert.Contains($"{taken}", Assert.Single(log));
        Assert.Equal(server.Ports.First, ServerFile.Read(new(folder))!.FirstPort);
        new TestClient(server.Ports, server.Key).LogIn();
    }

    [Fact]
    public void A_folder_has_one_server_and_one_key()
    {
        string key;
        using (var first = Start(0))
        {
            // Closed before the first one, as using variables end with the inner block.
            using var second = Start(0);
            Assert.False(second.IsOwn);
            Assert.Equal((first.Key, first.Ports), (second.Key, second.Ports));
            key = first.Key;
        }
        using var later = Start(0);
        Assert.Equal(key, later.Key);
    }

    [Fact]
    public async Task Tables_are_there_for_the_asking()
    {
        using var server = Start(0);
        using var http = new HttpClient { BaseAddress = new($"http://127.0.0.1:{server.Ports.First}") };
        Assert.StartsWith("{", await http.GetStringAsync("/game_data/fish.txt", TestContext.Current.CancellationToken));
        using var secret = await http.GetAsync("/game_data/../../server.json", TestContext.Current.CancellationToken);
        Assert.Equal(HttpStatusCode.NotFound, secret.StatusCode);
    }

    /// <summary>
    /// Port 0 leaves the choice to the server, so tests read server.Ports afterwards.
    /// </summary>
    GameServer Start(int port) => GameServer.Start(new ServerOptions(folder) { FirstPort = port, Log = log.Add });
}
