using System.Diagnostics;
using Ostrelle.Protocol;
using Ostrelle.Server;
using Ostrelle.Tests;

namespace Ostrelle.Driver;

/// <summary>Measures the game server over its real ports: the login that a player waits for, and many players at once.</summary>
static class ServerBench
{
    const int Connections = 16;
    static readonly TimeSpan Duration = TimeSpan.FromSeconds(5);

    /// <summary>Nobody logs in sooner: the title and its loading bar take twice as long.</summary>
    static readonly TimeSpan Title = TimeSpan.FromSeconds(2);

    /// <summary>Everything that is asked from the title to the lobby, the login itself after the first six.</summary>
    static readonly int[] BeforeLogin = [2080, 2003, 2081, 2050, 2010, 2020];
    static readonly int[] AfterLogin = [6019, 4000, 6012, 7303, 2090, 5017, 7404, 7100, 4017, 6002, 5002, 5003, 4009, 4008, 4013, 2040];

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("ostrelle-bench-").FullName;
        using (var server = GameServer.Start(new ServerOptions(folder) { FirstPort = 0 }))
        {
            Thread.Sleep(Title);
            Bench.Say("first login after a start", $"{LogIn(server):0} ms");
            Bench.Say("later logins", $"{Enumerable.Range(0, 20).Select(_ => LogIn(server)).Order().ElementAt(10):0} ms median");
            Load(server);
        }
        Directory.Delete(folder, recursive: true);
    }

    static double LogIn(GameServer server)
    {
        var start = Stopwatch.GetTimestamp();
        var client = new TestClient(server.Ports, server.Key);
        foreach (var packet in BeforeLogin)
            client.Code(packet);
        client.LogIn();
        foreach (var packet in AfterLogin)
            client.Code(packet, packet == 5003 ? new Json_5003 { type = -1 } : null);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Every request changes its player, so each is a stored transaction.</summary>
    static void Load(GameServer server)
    {
        var start = Stopwatch.GetTimestamp();
        var players = Enumerable.Range(0, Connections).Select(_ => Task.Factory.StartNew(() => Cast(server), TaskCreationOptions.LongRunning)).ToArray();
        var times = players.SelectMany(player => player.Result).Order().ToArray();
        Bench.Say("stored requests", $"{times.Length / Stopwatch.GetElapsedTime(start).TotalSeconds:0} a second, {Connections} connections");
        Bench.Say("answered, 99 of 100", $"within {times[times.Length * 99 / 100]:0.0} ms, half within {times[times.Length / 2]:0.0} ms");
    }

    static List<double> Cast(GameServer server)
    {
        var client = new TestClient(server.Ports, server.Key);
        client.LogIn();
        var times = new List<double>();
        for (var begin = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(begin) < Duration;)
        {
            var start = Stopwatch.GetTimestamp();
            client.Ask<Result_6003>(6003, new Json_6003 { fishing_type = 4 });
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return times;
    }
}
