using Ostrelle.Files;

namespace Ostrelle.Engine;

/// <summary>What the game asks of the machine it runs on. Every service can be replaced, by a test or by another platform.</summary>
public static class Platform
{
    static readonly Lock Gate = new();
    static List<Action> waiting = [];
    static List<Action> running = [];

    public static DataFolder Data { get; private set; } = null!;
    public static Preferences Preferences { get; private set; } = null!;
    public static Preferences EncryptedPreferences { get; private set; } = null!;
    public static DeviceFacts Device { get; private set; } = null!;

    public static Clock Clock { get; set; } = new();
    public static IWebRequests Web { get; set; } = new WebRequests();
    public static Clipboard Clipboard { get; set; } = new();
    public static Links Links { get; set; } = new();
    public static Notifications Notifications { get; set; } = new();
    public static IGamesService Games { get; set; } = new NoGamesService();
    public static IAdverts Adverts { get; set; } = new HouseAdverts();
    public static IStoreBilling Store { get; set; } = new PracticeStore();

    /// <summary>The frame that was just drawn, as a PNG; to be asked at the end of a frame. None without a window.</summary>
    public static Func<byte[]>? TakePicture { get; set; }

    static Platform() => UseProfile(DataFolder.DefaultPath());

    /// <summary>Everything kept on this machine is read from and written to this folder from now on.</summary>
    public static void UseProfile(string folder)
    {
        Data = new DataFolder(folder);
        Preferences = new Preferences(Data, "preferences.json");
        EncryptedPreferences = new Preferences(Data, "preferences.sealed", new Seal(Data, "key"));
        Device = new DeviceFacts(Data);
    }

    /// <summary>A personal computer has nothing to shake.</summary>
    public static void Vibrate()
    {
    }

    /// <summary>Runs the call at the next step, on the game's thread: no answer arrives inside its question. Any thread may ask.</summary>
    public static void Later(Action call)
    {
        lock (Gate)
            waiting.Add(call);
    }

    /// <summary>Once a frame.</summary>
    public static void Step()
    {
        Guard.Run(Notifications, static reminders => reminders.Step());
        lock (Gate)
            (running, waiting) = (waiting, running);
        foreach (var call in running)
            Guard.Run("the answer of a platform service", call, static (_, call) => call());
        running.Clear();
    }
}
