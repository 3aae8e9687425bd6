using System.Numerics;
using Ostrelle.Desktop;
using Ostrelle.Engine;

namespace Ostrelle.Driver;

/// <summary>The running game with hands on it. A window opens only when a picture is asked for.</summary>
sealed class Stage : IDisposable
{
    readonly string? ownProfile;
    readonly GameSession session;
    readonly PatientWeb web = new(Platform.Web);
    GameWindow? window;

    public Stage(DriverOptions options)
    {
        if (options.Profile is null)
            ownProfile = Directory.CreateTempSubdirectory("ostrelle-").FullName;
        Seed = options.Seed;
        Platform.Web = web;
        EngineDemo.Register();
        session = new GameSession(new Options(options.Profile ?? ownProfile, options.Language, options.Verbose) { Seed = options.Seed, FirstPort = 0 });
    }

    public int Seed { get; }

    /// <summary>What a tick does. Measurements put more into it.</summary>
    public Action Step { get; set; } = GameLoop.Step;

    /// <summary>Game time since the start.</summary>
    public double Seconds => GameTime.RealNow;

    /// <summary>One tick. Answers on their way take no game time, as on a fast network; a silent server keeps the game at its real speed.</summary>
    public void Tick()
    {
        web.WaitForAnswers();
        Step();
    }

    public void Run(float seconds)
    {
        for (var end = Seconds + seconds - 1e-4; Seconds < end;)
            Tick();
    }

    public bool RunUntil(Func<bool> condition, float seconds)
    {
        for (var end = Seconds + seconds; Seconds < end; Tick())
            if (condition())
                return true;
        return condition();
    }

    public void Press(Vector2 at, float seconds = 0.05f)
    {
        Input.Post(new(InputKind.PointerMove, at));
        Input.Post(new(InputKind.PointerDown, at));
        Run(seconds);
        Input.Post(new(InputKind.PointerUp, at));
        Run(0.05f);
    }

    public void Swipe(Vector2 from, Vector2 to, float seconds)
    {
        Input.Post(new(InputKind.PointerDown, from));
        Tick();
        for (var (time, start) = (0f, Seconds); time < seconds; time = (float)(Seconds - start))
        {
            Input.Post(new(InputKind.PointerMove, Vector2.Lerp(from, to, time / seconds)));
            Tick();
        }
        Input.Post(new(InputKind.PointerMove, to));
        Input.Post(new(InputKind.PointerUp, to));
        Run(0.05f);
    }

    public GameWindow Window => window ??= new GameWindow(new WindowOptions(Hidden: true));

    /// <summary>The present frame, with all that loading screens would have prepared.</summary>
    public void Draw()
    {
        do
            Frame.Draw(Window);
        while (Frame.IsIncomplete(Window));
    }

    /// <summary>Draws the present frame and keeps it.</summary>
    public void Shoot(string file)
    {
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
            Directory.CreateDirectory(folder);
        Draw();
        File.WriteAllBytes(file, Window.TakePicture());
    }

    public void Dispose()
    {
        window?.Dispose();
        session.Dispose();
        if (ownProfile is not null)
            Directory.Delete(ownProfile, recursive: true);
    }
}
