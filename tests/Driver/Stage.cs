using System.Numerics;
using System.Text.RegularExpressions;
using Ostrelle.Desktop;
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Tests;

namespace Ostrelle.Driver;

/// <summary>The running game with hands on it. A window opens only when a picture is asked for.</summary>
sealed partial class Stage : IDisposable
{
    readonly string? ownProfile;
    readonly GameSession session;
    readonly PatientWeb web = new(Platform.Web);
    GameWindow? window;
    SoundRecorder? recorder;
    string soundFile = "";
    (string Folder, double Every, double Next)? film;

    public Stage(DriverOptions options)
    {
        if (options.Profile is null)
            ownProfile = Directory.CreateTempSubdirectory("ostrelle-").FullName;
        Seed = options.Seed;
        (Platform.Web, Platform.Clock) = (web, Clock);
        EngineDemo.Register();
        session = GameSession.Start(new Options(options.Profile ?? ownProfile, options.Language, options.Verbose) { Seed = options.Seed, FirstPort = 0, GamesFolder = options.Games }) ?? throw new IOException("this profile is being played");
    }

    public int Seed { get; }

    /// <summary>That of the game and of its server.</summary>
    public PlayedClock Clock { get; } = new();

    /// <summary>What a tick does. Measurements put more into it.</summary>
    public Action Step { get; set; } = GameLoop.Step;

    /// <summary>Game time since the start.</summary>
    public double Seconds => GameTime.RealNow;

    /// <summary>One tick. Answers on their way take no game time, as on a fast network; a silent server keeps the game at its real speed.</summary>
    public void Tick()
    {
        web.WaitForAnswers();
        Step();
        recorder?.Step();
        if (film is not { } reel || Seconds < reel.Next - 1e-4)
            return;
        Shoot(Path.Combine(reel.Folder, $"{Seconds:0000.00}.png"));
        film = reel with { Next = reel.Next + reel.Every };
    }

    /// <summary>From now on a picture every so many seconds, by the time of its moment; without a folder no more.</summary>
    public void Film(string? folder, double every) => film = folder is null ? null : (folder, every, Seconds);

    /// <summary>What is heard from now on becomes a file, when the script ends or the next recording begins.</summary>
    public void Record(string file)
    {
        KeepRecording();
        (recorder, soundFile) = (new SoundRecorder(), file);
    }

    void KeepRecording()
    {
        if (recorder is null)
            return;
        recorder.Save(soundFile);
        Console.WriteLine($"{soundFile}: {recorder.Length:0} s, {Loudness.Of(recorder.Samples, 2):0.0} LUFS");
        recorder.Dispose();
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
        Complete(); // what came after the postcards would still be fading in
        TakePostcards([.. UiTree.Shown.OfType<Sprite>().Select(static sprite => WaterPicture().Match(sprite.Name)).Where(static name => name.Success)
            .Select(static name => int.Parse(name.Groups[1].Value)).Distinct()]);
        Complete();
    }

    void Complete()
    {
        do
            Frame.Draw(Window);
        while (Frame.IsIncomplete(Window));
    }

    [GeneratedRegex(@"^(?:backdrop/|stage_)(\d+)$")]
    private static partial Regex WaterPicture();

    /// <summary>What the game does by and by while a player looks on.</summary>
    public void TakePostcards(IEnumerable<int> maps)
    {
        int[] missing = [.. maps.Where(Postcards.IsMissing)];
        if (missing.Length == 0)
            return;
        foreach (var work in missing.Select(Postcards.Take).Prepend(Postcards.Finish()))
            while (work.MoveNext())
                Thread.Sleep(1);
        Run(1); // they melt into what was there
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
        KeepRecording();
        window?.Dispose();
        session.Dispose();
        if (ownProfile is not null)
            Directory.Delete(ownProfile, recursive: true);
    }
}
