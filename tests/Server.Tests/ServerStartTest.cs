/*
 * Checks what starting a server does to its folder and ports, and what it then serves over plain
 * HTTP. Each test has a temporary folder of its own, in which the server leaves its key, its ports
 * and its accounts. Servers are closed at the end of a test method, before Dispose deletes that
 * folder.
 */
using System.Net;
using System.Net.Sockets;
using Ostrelle.Protocol;
using Ostrelle.Server;
using Xunit;

namespace Ostrelle.Tests;

public sealed class ServerStartTest : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("ostrelle-start-").FullName;
    readonly List<string> log = [];

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_taken_port_is_reported_and_others_are_found()
    {
        // Port 0 makes the system pick a free port, and the listener holds it until the test ends,
        // so the server surely finds it taken.
        using var other = new TcpListener(IPAddress.Loopback, 0);
        other.Start();
        var taken = ((IPEndPoint)other.LocalEndpoint).Port;
        using var server = Start(taken);
        Assert.Contains($"{taken}", Assert.Single(log));
        // The file in the folder must name the port really in use, not the one asked for.
        Assert.Equal(server.Ports.First, ServerFile.Read(new(folder))!.FirstPort);
        new TestClient(server.Ports, server.Key).LogIn();
    }

    [Fact]
    public void A_folder_has_one_server_and_one_key()
    {
        string key;
        using (var first = Start(0))
        {
            // The first server is still running, so this start only joins it: IsOwn is false, and
            // key and ports are the same.
            using var second = Start(0);
            Assert.False(second.IsOwn);
            Assert.Equal((first.Key, first.Ports), (second.Key, second.Ports));
            key = first.Key;
        }
        // Both are closed by now, so an equal key must have been kept in the folder.
        using var later = Start(0);
        Assert.Equal(key, later.Key);
    }

    [Fact]
    public void The_first_session_leaves_a_copy_too()
    {
        // Declared outside the block because its Device is needed after the server has closed,
        // when the copy is opened.
        TestClient client;
        using (var server = Start(0))
        {
            client = new(server.Ports, server.Key);
            client.LogIn();
        }
        using var copy = new AccountStore(Path.Combine(folder, "accounts.copy.db"));
        Assert.NotNull(copy.FindByDevice(client.Device));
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

    [Fact]
    public async Task Only_pictures_that_a_reply_has_named_are_painted_and_once()
    {
        var painted = new List<string>();
        using var server = GameServer.Start(new ServerOptions(folder)
        {
            FirstPort = 0, Picture = name =>
            {
                painted.Add(name);
                return Task.FromResult<byte[]?>([1, 2, 3]);
            },
        });
        var client = new TestClient(server.Ports, server.Key);
        client.LogIn();
        // The address must come from a reply, since only a picture named in one is served.
        var address = client.Ask<Result_3026>(3026).data.event_body_img;
        using var http = new HttpClient();
        for (var i = 0; i < 2; i++)
            Assert.Equal([1, 2, 3], await http.GetByteArrayAsync(address, TestContext.Current.CancellationToken));
        using var other = await http.GetAsync(address.Replace("gold_fish", "pack_gear_901"), TestContext.Current.CancellationToken);
        Assert.Equal(HttpStatusCode.NotFound, other.StatusCode);
        // Two downloads led to one painting, and the name that was refused never reached the
        // painter.
        Assert.Equal(["gold_fish"], painted);
    }

    GameServer Start(int port) => GameServer.Start(new ServerOptions(folder) { FirstPort = port, Log = log.Add });
}
