/*
 * Starts whole game sessions on harmed copies of a profile and checks what the title says and
 * whose coins are there. Play makes the two source folders, for a guest and for an account, once
 * each; a HarmedProfile copies one of them for a test. A case harms the copy and goes through
 * Start, which begins a session, steps it to the lobby or to the end of the game, and closes it.
 * If the harm could be undone, the game is started a second time. Sessions use static state, so
 * one has to be closed before the next begins, save where two at once are the point.
 */
using System.Text;
using Ostrelle.Desktop;
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Server;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>
/// Whatever has become of the profile since the last time, the game starts: to the old progress, or to a message that says
/// what is wrong. No message costs the progress: once the trouble has gone, it is there again.
/// </summary>
[Collection("Game")]
public sealed class StartTest : IDisposable
{
    /// <summary>
    /// Play stores these, and the tests know the old progress by them, so a new game must not have
    /// the same values.
    /// </summary>
    const int Coins = 7654, Casts = 321;
    const float Volume = 0.25f;

    /// <summary>The folder of somebody who has played, made once.</summary>
    static readonly Lazy<string> Played = new(() => Play());

    /// <summary>The same with an account.</summary>
    static readonly Lazy<string> SignedIn = new(() => Play(static () =>
    {
        // Runs in the second session of Play, with the lobby up and a FaultyWeb in place, which
        // the cast needs. The wait makes sure that the account is linked before the session
        // closes.
        AccountForm.Send((FaultyWeb)Platform.Web, "NewAccountBtn");
        Run(static () => GlobalData.Instance().login_SocialType == 2);
    }));

    /// <summary>
    /// xUnit makes an instance per test, so each test harms its own copy. The first use of Played
    /// plays the game here.
    /// </summary>
    HarmedProfile profile = new(Played.Value);

    /// <summary>
    /// A name, the harm, and a part of the message that the title must show. An empty text means
    /// that the game has to start without a message.
    /// </summary>
    public static readonly TheoryData<string, Action<HarmedProfile>, string> Cases = new()
    {
        { "nothing has happened", _ => { }, "" },
        { "the database is cut", profile => profile.Cut("accounts.db"), "The last good copy" },
        { "the database is empty", profile => profile.Replace("accounts.db", []), "The last good copy" },
        { "the database is gone", profile => profile.Delete("accounts.db"), "The last good copy" },
        { "the database is something else", profile => profile.Replace("accounts.db", new byte[9000]), "The last good copy" },
        { "an account in the database is damaged", profile => profile.Garble("accounts.db", "\"Coins\":"), "The last good copy" },
        { "an account in the database has no gear", profile => profile.Put("accounts.db", "$.Gear", "null"), "The last good copy" },
        { "a list in an account has a hole", profile => profile.Put("accounts.db", "$.Gear[0]", "null"), "The last good copy" },
        { "an account knows fewer items than there are now", profile => profile.Put("accounts.db", "$.Items", "[3]"), "" },
        { "the database can't be read", profile => profile.Hide("accounts.db"), "'accounts.db' can't be opened" },
        { "key and ports are empty", profile => profile.Replace("server.json", []), "" },
        { "key and ports are cut", profile => profile.Cut("server.json"), "" },
        { "key and ports are missing in their file", profile => profile.Replace("server.json", "{}"u8), "" },
        { "key and ports can't be read", profile => profile.Hide("server.json"), "'server.json' can't be read" },
        { "the identity is cut", profile => profile.Cut("device"), "" },
        { "the identity is gone", profile => profile.Delete("device"), "" },
        { "the identity and its copy are gone", profile => profile.Delete("device", "device.copy"), "" },
        { "the identity can't be read", profile => profile.Hide("device"), "" },
        { "the identity and its copy can't be read", HideIdentity, "'device' can't be read" },
        { "the seal's key is cut", profile => profile.Cut("key"), "Your settings were damaged" },
        { "the seal's key can't be read", profile => profile.Hide("key"), "Your settings can't be read" },
        { "the settings are cut", profile => profile.Cut("preferences.sealed"), "Your settings were damaged" },
        { "the settings can't be read", profile => profile.Hide("preferences.sealed"), "Your settings can't be read" },
        { "the folder is a file", profile => profile.HideAll(), "'profile' can't be used" },
        { "the folder is read-only", profile => profile.ProtectDisk(), "Read-only file system" },
        { "the disk is full", profile => profile.FillDisk(), "The disk is full" },
    };

    [Theory]
    [MemberData(nameof(Cases))]
    public void The_game_starts_or_says_why_it_cannot(string what, Action<HarmedProfile> harm, string told)
    {
        harm(profile);
        var (message, coins) = Start(profile.Folder);
        // Any message contains the empty text, so cases that expect none are checked by length.
        Assert.True(told.Length == 0 ? message.Length == 0 : message.Contains(told), $"{what}, and the title says '{message}'");
        // With nothing to undo, the coins of the first start count, so a restored copy must have
        // brought them back at once.
        if (profile.Repair())
            (_, coins) = Start(profile.Folder);
        Assert.Equal(Coins, coins);
    }

    /// <summary>
    /// The last value says whether the old coins are there in the end, after a repair if one was
    /// possible.
    /// </summary>
    public static readonly TheoryData<string, Action<HarmedProfile>, string, bool> CasesOfMembers = new()
    {
        { "nothing has happened", _ => { }, "", true },
        { "the database is cut", profile => profile.Cut("games/accounts.db"), "The last good copy", true },
        { "the database can't be read", profile => profile.Hide("games/accounts.db"), "'accounts.db' can't be opened", true },
        { "the database and its copy are cut", CutGames, "You begin anew", false },
        { "the folder is gone", profile => Directory.Delete(profile.File("games"), recursive: true), "Your account's progress isn't here", false },
        { "the seal's key is cut", profile => profile.Cut("key"), "sign in again", false },
    };

    /// <summary>Their progress lies elsewhere, and they are told as well as guests where that is.</summary>
    [Theory]
    [MemberData(nameof(CasesOfMembers))]
    public void Who_has_an_account_plays_on_or_is_told_why_not(string what, Action<HarmedProfile> harm, string told, bool isKept)
    {
        // The field already holds a guest's copy, whose temporary folder would otherwise stay
        // behind.
        profile.Dispose();
        profile = new(SignedIn.Value);
        harm(profile);
        var (message, coins) = Start(profile.Folder);
        Assert.True(told.Length == 0 ? message.Length == 0 : message.Contains(told) && message.Contains(profile.Folder), $"{what}, and the title says '{message}'");
        if (profile.Repair())
            (_, coins) = Start(profile.Folder);
        // Checked both ways: where progress is not kept, the coins must differ from 7654.
        Assert.Equal(isKept, coins == Coins);
    }

    /// <summary>Also from a version that named its records by the folder.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("/home/mara/fishing/")]
    public void A_copied_profile_keeps_its_options_and_its_logbook(string folder)
    {
        var records = File.ReadAllText(profile.File("preferences.json"));
        // Puts the folder in front of names that begin with 1/. With an empty folder the text
        // stays as it is, which is the case of a plain copy.
        profile.Replace("preferences.json", Encoding.UTF8.GetBytes(records.Replace("\"1/", $"\"{folder}1/")));
        // Start would close the session before the values are read, so its two halves are called
        // here.
        using var session = Begin(profile.Folder);
        Arrive();
        Assert.Equal((Volume, Casts), (SettingData.Instance.soundVolume, GameCenterData.fishingCount));
    }

    [Fact]
    public void Progress_without_a_good_copy_is_kept_aside_and_a_new_game_begins()
    {
        // The copy is cut as well, or the game would go back to it as in the cases above.
        profile.Cut("accounts.db");
        profile.Cut("accounts.copy.db");
        var (message, coins) = Start(profile.Folder);
        Assert.Contains("You begin anew", message);
        Assert.NotEqual(Coins, coins);
        // Two files were cut, and two must be found set aside.
        Assert.Equal(2, Directory.GetFiles(profile.Folder, "accounts.db.damaged-*").Length);
    }

    [Fact]
    public void Of_two_starts_at_once_one_plays_and_the_other_ends()
    {
        var empty = Path.Combine(profile.Folder, "new");
        using var first = Begin(empty);
        // The first session still holds the folder, so the second start gets null and must not
        // disturb the first, which goes on to the lobby without a message.
        Assert.Null(GameSession.Start(new Options(empty)));
        Assert.Equal("", Arrive().Message);
        // Windows has no Unix file modes to ask for.
        if (OperatingSystem.IsWindows())
            return;
        // The mask covers the rights of group and others: 0600 leaves 0 and passes, 0644 leaves
        // 044 and fails. The folder itself is checked along with its files.
        foreach (var path in Directory.GetFiles(empty).Append(empty))
            Assert.Equal(default, File.GetUnixFileMode(path) & (UnixFileMode)0b111_111);
    }

    public void Dispose()
    {
        // The game is reset before the profile's folder is taken away.
        GameLoop.Reset();
        Platform.Web = new WebRequests();
        profile.Dispose();
    }

    static void CutGames(HarmedProfile profile)
    {
        profile.Cut("games/accounts.db");
        profile.Cut("games/accounts.copy.db");
    }

    static void HideIdentity(HarmedProfile profile)
    {
        profile.Hide("device");
        profile.Hide("device.copy");
    }

    /// <summary>What the title said, and the coins of who plays now.</summary>
    static (string Message, int Coins) Start(string folder)
    {
        using var session = Begin(folder);
        return Arrive();
    }

    /// <summary>
    /// The FaultyWeb is left without a packet or fault and serves only for its Step, which Run
    /// relies on. A null session is ruled out by the callers, who never begin on a folder in use.
    /// </summary>
    static GameSession Begin(string folder)
    {
        GameLoop.Reset();
        Platform.Web = new FaultyWeb();
        return GameSession.Start(new Options(folder, "En") { FirstScene = "Title_New", FirstPort = 0 })!;
    }

    /// <summary>
    /// Presses away what the title shows and keeps the last message. If the game quits there is no
    /// player to ask, and -1 stands for the coins, which matches no real progress.
    /// </summary>
    static (string Message, int Coins) Arrive()
    {
        var message = "";
        Run(() =>
        {
            // Looked at before the end is, because the press itself may quit the game and its
            // message must be kept by then.
            if (Title.Instance is { PopupPanel.ActiveSelf: true } title)
            {
                message = title.PopupMsg.Text;
                title.OnClickPopup(title.PopupPanel);
            }
            return GameLoop.IsQuitting || SelectMapPanel.Instance is not null;
        });
        return (message, GameLoop.IsQuitting ? -1 : Player.Instance.coins);
    }

    /// <summary>
    /// Gives up after 30 seconds of game time, so a game that is stuck fails the test and doesn't
    /// hang it.
    /// </summary>
    static void Run(Func<bool> isDone)
    {
        for (var tick = 0; !isDone(); tick++)
        {
            if (tick > 30 * GameTime.TicksPerSecond)
                throw new TimeoutException("the game neither goes on nor says why");
            ((FaultyWeb)Platform.Web).Step();
        }
    }

    /// <summary>
    /// Takes three sessions. The first creates the account, the second saves settings and logbook
    /// and runs the optional end while the lobby is still up, and the third starts on the finished
    /// state. Cases that cut the database expect the coins from its copy, so the copy must have
    /// them too.
    /// </summary>
    static string Play(Action? end = null)
    {
        var folder = Directory.CreateTempSubdirectory("ostrelle-played-").FullName;
        // Many tests copy from this folder, so it goes only when the process ends.
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
        Start(folder);
        // Start has closed its session by now, so the coins can be written straight into the
        // database. The device's identity is still the one that session used.
        using (var store = new AccountStore(Path.Combine(folder, "accounts.db")))
        {
            var account = store.FindByDevice(Platform.Device.Id)!;
            account.Coins = Coins;
            store.Save(account);
        }
        using (Begin(folder))
        {
            Arrive();
            (SettingData.Instance.soundVolume, GameCenterData.fishingCount) = (Volume, Casts);
            SettingData.Instance.SaveData();
            FileIO.Instance()!.AchivementSave();
            end?.Invoke();
        }
        Start(folder);
        return folder;
    }
}
