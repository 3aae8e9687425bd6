using Ostrelle.Engine;
using Ostrelle.Game;

namespace Ostrelle.Desktop;

/// <summary>A running game: its profile, its server when that lives on this machine, and its first scene. The driver plays the same one without a window.</summary>
public sealed class GameSession : IDisposable
{
    public GameSession(Options options)
    {
        Log.Verbose = options.Verbose;
        if (options.Profile is not null)
            Platform.UseProfile(options.Profile);
        GameContent.Register();
        if (options.FirstScene is { } scene)
            Scenes.LoadAlone(scene);
    }

    /// <summary>Until the player leaves.</summary>
    public void Play(GameWindow window)
    {
        GameLoop.Draw = () => Picture.Draw(window);
        while (!GameLoop.IsQuitting)
            for (var ticks = window.ShowAndWait(); ticks > 0 && !GameLoop.IsQuitting; ticks--)
                GameLoop.Step();
    }

    public void Dispose() => GameLoop.Reset();
}
