/*
 * Kills a real server process again and again while four players fish, and checks that no catch is
 * lost or counted twice. The successive servers share one folder, so what was saved must carry
 * over. The test counts landings through a shared counter to time its kills, and at the end
 * compares each player's own count with the experience the server reports.
 */
using System.Security.Cryptography;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

public sealed class CrashTest : IDisposable
{
    const int Players = 4;
    const int Crashes = 5;
    const int CatchesBetween = 20;
    const int Experience = 10;

    readonly string folder = Directory.CreateTempSubdirectory("ostrelle-crash-").FullName;
    ServerProcess server;
    volatile bool isOver;
    volatile int landed;

    public CrashTest() => server = new ServerProcess(folder);

    /// <summary>
    /// The process must be gone before its folder is deleted, as it works in it.
    /// </summary>
    public void Dispose()
    {
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Players catch fish while the server is killed again and again. What was not answered is sent again, as the game does.</summary>
    [Fact]
    public async Task Every_catch_counts_exactly_once()
    {
        var clients = Enumerable.Range(0, Players).Select(_ => new TestClient(new Ports(server.File.FirstPort), server.File.Key)).ToArray();
        foreach (var client in clients)
            client.LogIn();
        var players = clients.Select(client => Task.Run(() => Fish(client))).ToArray();
        for (var i = 0; i < Crashes; i++)
        {
            // Waits for 20 more landings by all players together, so that each server does some
            // work before it is killed.
            for (var goal = landed + CatchesBetween; landed < goal;)
                await Task.Delay(1, TestContext.Current.CancellationToken);
            server.Dispose();
            server = new ServerProcess(folder);
        }
        // Players look at this only between catches, so a catch already begun is finished and
        // counted.
        isOver = true;
        foreach (var (caught, experience) in await Task.WhenAll(players))
            Assert.Equal(caught * Experience, experience);
    }

    (int Caught, int Experience) Fish(TestClient client)
    {
        var caught = 0;
        while (!isOver)
        {
            Insist(client, 6003, new Json_6003 { fishing_type = 4 });
            Insist(client, 2060, new Json_2060 { fishid = 1, mapIndex = 101, bSuccess = 1 });
            Insist(client, 6023, new Json_6023 { fishid = 1, fishwe = 0.8f, gExp = Experience });
            caught++;
            Interlocked.Increment(ref landed);
        }
        return (caught, client.LogIn().totalExp);
    }

    void Insist(TestClient client, int packet, ShortHeader request)
    {
        // Signed once, outside the loop, so that each repetition carries the same request and not
        // a new one. A refusal fails the assertion, which the filter below does not catch, so only
        // lost connections and unreadable answers are retried.
        var body = client.Sign(request);
        while (true)
        {
            try
            {
                Assert.Equal(1, Json.Read<Result_JsonBase>(client.Post(packet, body)).ret);
                return;
            }
            catch (Exception exception) when (exception is HttpRequestException or CryptographicException)
            {
                // While the server is away, another test's server may answer at its port.
                Thread.Sleep(20);
                client.Ports = new Ports(ServerFile.Read(new(folder))!.FirstPort);
            }
        }
    }
}
