using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Server;

namespace Ostrelle.Desktop;

/// <summary>A running game: its profile, its server when that lives on this machine, and its first scene. The driver plays the same one without a window.</summary>
public sealed class GameSession : IDisposable
{
    readonly GameServer server;

    public GameSession(Options options)
    {
        Log.Verbose = options.Verbose;
        if (options.Profile is not null)
            Platform.UseProfile(options.Profile);
        server = GameServer.Start(new ServerOptions(Platform.Data.Path));
        ServerLink.Use(server.Ports, server.Key);
        GameContent.Register();
        Scenes.LoadAlone(options.FirstScene);
    }

    public void Dispose()
    {
        GameLoop.Reset();
        server.Dispose();
    }
}
