using Ostrelle.Files;

namespace Ostrelle.Engine;

/// <summary>What the game asks of the machine it runs on. Every service can be replaced, by a test or by another platform.</summary>
public static class Platform
{
    static readonly Lock Gate = new();
    static List<Action> waiting = [];
    static List<Action> running = [];

    /// <summary>The usual one, unless another was chosen before: a profile that isn't played is never opened.</summary>
    static Lazy<Profile> profile = new(static () => new(new DataFolder(DataFolder.DefaultPath())));

    public static DataFolder Data => profile.Value.Data;
    public static Preferences Preferences => profile.Value.Preferences;
    public static Preferences EncryptedPreferences => profile.Value.EncryptedPreferences;
    public static DeviceFacts Device => profile.Value.Device;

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

    /// <summary>Everything kept on this machine is read from and written to this folder from now on.</summary>
    public static void UseProfile(string folder) => profile = new(new Profile(new DataFolder(folder)));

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

    sealed class Profile(DataFolder data)
    {
        public DataFolder Data => data;
        public Preferences Preferences { get; } = new(data, "preferences.json");
        public Preferences EncryptedPreferences { get; } = new(data, "preferences.sealed", new Seal(data, "key"));
        public DeviceFacts Device { get; } = new(data);
    }
}
