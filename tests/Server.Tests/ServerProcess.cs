using System.Diagnostics;
using Ostrelle.Protocol;

namespace Ostrelle.Tests;

/// <summary>The server as a program of its own, which a test can kill.</summary>
sealed class ServerProcess : IDisposable
{
    readonly Process process;

    public ServerProcess(string folder, string games = "")
    {
        var start = new ProcessStartInfo("dotnet", ["exec", Path.Combine(AppContext.BaseDirectory, "Ostrelle.Server.dll"), "--profile", folder, "--port", "0", "--games", games.Length > 0 ? games : Path.Combine(folder, "games")])
        {
            RedirectStandardOutput = true,
        };
        process = Process.Start(start)!;
        if (process.StandardOutput.ReadLine() == null)
            throw new InvalidOperationException("the server did not start");
        File = ServerFile.Read(new(folder))!;
    }

    public ServerFile File { get; }

    /// <summary>Ends it in the middle of whatever it does, as kill -9.</summary>
    public void Dispose()
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
    }
}
