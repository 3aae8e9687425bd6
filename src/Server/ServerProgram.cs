/*
 * Turns the command line into options, starts a server and blocks until the process is told to
 * end. Run reads the arguments and starts the server, and Serve waits for SIGINT or SIGTERM and
 * gives exit code 0. Bad arguments, a folder that is already served and an IOException go through
 * Complain to the error stream, with exit code 1.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using Ostrelle.Files;

namespace Ostrelle.Server;

/// <summary>Runs the server alone, until it is told to stop.</summary>
static class ServerProgram
{
    const string Usage = "usage: serve [--profile FOLDER] [--port FIRST] [--games FOLDER]   (port 0: any that are free; games: where signed-in players are kept)";

    public static int Run(string[] args)
    {
        var options = new ServerOptions(DataFolder.DefaultPath()) { GamesFolder = DataFolder.GamesPath() };
        // Arguments come in pairs. A flag at the end has a null value and so falls through to the
        // usage text; of a repeated flag the last one counts.
        for (var i = 0; i < args.Length; i += 2)
        {
            var value = args.ElementAtOrDefault(i + 1);
            if (args[i] == "--profile" && value != null)
                options = options with { DataFolder = value };
            else if (args[i] == "--games" && value != null)
                options = options with { GamesFolder = value };
            else if (args[i] == "--port" && int.TryParse(value, NumberStyles.None, null, out var port))
                options = options with { FirstPort = port };
            else
                return Complain(Usage);
        }

        try
        {
            using var server = GameServer.Start(options);
            return server.IsOwn ? Serve(server) : Complain($"A server runs for this folder already, at port {server.Ports.First}.");
        }
        catch (IOException exception)
        {
            return Complain($"The server did not start. {exception.Message}");
        }
    }

    static int Serve(GameServer server)
    {
        Console.WriteLine($"The game server listens on 127.0.0.1, ports {string.Join(", ", server.Ports.All)}. Ctrl+C ends it.");

        using var stop = new ManualResetEventSlim();
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
        stop.Wait();
        return 0;

        void Stop(PosixSignalContext signal)
        {
            // Without this the default handling would end the process before Serve returns and Run
            // disposes the server.
            signal.Cancel = true;
            stop.Set();
        }
    }

    static int Complain(string text)
    {
        Console.Error.WriteLine(text);
        return 1;
    }
}
