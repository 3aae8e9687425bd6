using Ostrelle.Engine;
using Ostrelle.Files;
using Ostrelle.Game;
using Ostrelle.Game.Art;
using Ostrelle.Server;

namespace Ostrelle.Desktop;

/// <summary>A running game: its profile, its server when that lives on this machine, and its first scene. The driver plays the same one without a window.</summary>
public sealed class GameSession : IDisposable
{
    const string LocalHost = "127.0.0.1";
    const string Lock = "game.lock";

    readonly FolderLock? profile;

    /// <summary>Starts beside the first picture; the title is the first to need it.</summary>
    readonly Task<GameServer>? server;

    /// <summary>None when another window plays this profile.</summary>
    public static GameSession? Start(Options options)
    {
        Log.Verbose = options.Verbose;
        if (options.Profile is not null)
            Platform.UseProfile(options.Profile);
        try
        {
            return FolderLock.TryTake(Platform.Data, Lock) is { } profile ? new(options, profile) : null;
        }
        catch (IOException exception)
        {
            // the server's start meets the same, and the title tells the player
            Log.Error(exception.Message);
            return new(options, null);
        }
    }

    GameSession(Options options, FolderLock? profile)
    {
        this.profile = profile;
        if (options.LanguageSlot is { } language)
            Platform.EncryptedPreferences.SetInt("APPLanguage", language);
        if (options.Seed is { } seed)
            ExtRandom.Seed(seed);
        if (GlobalData.SERVER_URL == LocalHost)
        {
            var member = new HouseGames().PlayerId;
            server = Task.Run(() => StartServer(options, member.Length > 0 ? member : null));
            ServerLink.Use(() => (server.GetAwaiter().GetResult().Ports, server.Result.Key));
        }
        GameContent.Register();
        Scenes.LoadAlone(options.FirstScene);
    }

    static GameServer StartServer(Options options, string? member)
    {
        try
        {
            var server = GameServer.Start(new(Platform.Data.Path)
            {
                FirstPort = options.FirstPort, GamesFolder = options.GamesFolder, Time = Platform.Clock, Log = Log.Debug, LogError = Log.Error,
                Picture = PaintedPictures.Find,
                // whose identity or progress can't be read now must not begin as somebody else
                Device = Platform.Device.Id, Member = member,
            });
            GlobalData.ContentServer = $"http://{LocalHost}:{server.Ports.First}";
            Title.News = server.Progress switch
            {
                SavedProgress.Restored => ("restored", server.ProgressFolder),
                SavedProgress.Lost => ("lost", server.ProgressFolder),
                SavedProgress.Missing => ("missing", server.ProgressFolder),
                _ when Platform.Preferences.AreOutOfReach || Platform.EncryptedPreferences.AreOutOfReach => ("settings", Platform.Data.Path),
                _ when Platform.EncryptedPreferences.WereDamaged => ("signin", Platform.Data.Path),
                _ => null,
            };
            return server;
        }
        catch (Exception exception)
        {
            // a folder's trouble is told in its message
            Log.Error($"the game server did not start: {(exception is IOException ? exception.Message : exception)}");
            throw;
        }
    }

    public void Dispose()
    {
        GameLoop.Reset();
        Platform.Preferences.Save();
        Platform.EncryptedPreferences.Save();
        if (server is { IsFaulted: false })
            server.Result.Dispose();
        GlobalData.ContentServer = "";
        profile?.Dispose();
    }
}
