using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Game.Art;
using Ostrelle.Server;

namespace Ostrelle.Desktop;

/// <summary>A running game: its profile, its server when that lives on this machine, and its first scene. The driver plays the same one without a window.</summary>
public sealed class GameSession : IDisposable
{
    const string LocalHost = "127.0.0.1";

    /// <summary>Starts beside the first picture; the title is the first to need it.</summary>
    readonly Task<GameServer>? server;

    public GameSession(Options options)
    {
        Log.Verbose = options.Verbose;
        if (options.Profile is not null)
            Platform.UseProfile(options.Profile);
        if (options.LanguageSlot is { } language)
            Platform.EncryptedPreferences.SetInt("APPLanguage", language);
        if (options.Seed is { } seed)
            ExtRandom.Seed(seed);
        if (GlobalData.SERVER_URL == LocalHost)
        {
            var wanted = new ServerOptions(Platform.Data.Path) { FirstPort = options.FirstPort, Time = Platform.Clock, Log = Log.Debug, Picture = PaintedPictures.Find };
            server = Task.Run(() => GameServer.Start(wanted));
            ServerLink.Use(() => (server.GetAwaiter().GetResult().Ports, server.Result.Key));
        }
        GameContent.Register();
        Scenes.LoadAlone(options.FirstScene);
    }

    public void Dispose()
    {
        GameLoop.Reset();
        Platform.Preferences.Save();
        Platform.EncryptedPreferences.Save();
        if (server is { IsFaulted: false })
            server.Result.Dispose();
    }
}
