/*
 * Tests the Platform services: preferences, device id, language, links, reminders, shop, adverts
 * and web requests. The constructor points Platform at a temporary folder, and calling UseProfile
 * on that folder again stands for a restart of the program, since the stores are then read from
 * disk. Answers that come later are delivered by Platform.Step, which the tests call by hand. The
 * static Clock is put back and the folder deleted when a test ends.
 */
using System.Globalization;
using System.Net;
using System.Net.Sockets;
using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

public sealed class PlatformTest : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so no test sees the files of another.
    /// </summary>
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("ostrelle");

    public PlatformTest() => Platform.UseProfile(folder.FullName);

    public void Dispose()
    {
        // Clock is static; without this the hand-moved clock of the reminder test would stay in
        // place for later tests.
        Platform.Clock = new Clock();
        folder.Delete(recursive: true);
    }

    [Fact]
    public void Preferences_outlive_the_program()
    {
        foreach (var store in new[] { Platform.Preferences, Platform.EncryptedPreferences })
        {
            store.SetInt("count", -7);
            store.SetFloat("volume", 0.1f);
            store.SetText("name", "Grüße, 낚시");
            store.Save();
            // Set after Save and therefore lost: the reloaded store must still say -7.
            store.SetInt("count", 8);
        }

        Platform.UseProfile(folder.FullName);
        foreach (var store in new[] { Platform.Preferences, Platform.EncryptedPreferences })
        {
            Assert.Equal(-7, store.GetInt("count"));
            Assert.Equal(0.1f, store.GetFloat("volume"));
            Assert.Equal("Grüße, 낚시", store.GetText("name"));
            // The stored text is no number, so the given fallback comes back instead of an
            // exception.
            Assert.Equal(3, store.GetInt("name", 3));
            Assert.Equal("none", store.GetText("other", "none"));
        }
    }

    [Fact]
    public void Sealed_preferences_hide_their_text_and_open_only_with_the_key()
    {
        Platform.EncryptedPreferences.SetText("secret", "salmon");
        Platform.EncryptedPreferences.Save();
        Assert.DoesNotContain("salmon", File.ReadAllText(Platform.Data.File("preferences.sealed")));
        // Unix file modes can't be read on Windows. Elsewhere only the owner may read or write the
        // key.
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Platform.Data.File("key")));

        // With the key gone, the sealed file can't be opened, and the store starts without the
        // entry instead of failing.
        File.Delete(Platform.Data.File("key"));
        Platform.UseProfile(folder.FullName);
        Assert.False(Platform.EncryptedPreferences.Has("secret"));
    }

    /// <summary>
    /// The cases are a cut-off object, a list where an object belongs, an empty file, a sealed file
    /// that is very short, and a longer one with unsealed content.
    /// </summary>
    [Theory]
    [InlineData("preferences.json", "{\"a\": \"1\"")]
    [InlineData("preferences.json", "[1, 2]")]
    [InlineData("preferences.json", "")]
    [InlineData("preferences.sealed", "short")]
    [InlineData("preferences.sealed", "long enough for a head, but never sealed by anybody")]
    public void Damaged_preferences_count_as_empty_and_say_so(string file, string content)
    {
        File.WriteAllText(Platform.Data.File(file), content);
        var lines = new List<string>();
        Log.Written += lines.Add;
        Platform.UseProfile(folder.FullName);
        // A second lines.Add makes a new delegate, but it equals the first in target and method,
        // so it does remove the handler.
        Log.Written -= lines.Add;

        // One line in all: the damaged store reports itself, while the other store, whose file is
        // missing, stays quiet.
        Assert.Single(lines);
        Platform.Preferences.SetInt("a", 2);
        Platform.Preferences.Save();
        // A fresh store reads the file from disk, which proves that the damaged content was
        // replaced on saving.
        Assert.Equal(2, new Preferences(Platform.Data, "preferences.json").GetInt("a"));
    }

    /// <summary>
    /// The id belongs to the profile folder: the same folder gives the same id, another folder a
    /// new one.
    /// </summary>
    [Fact]
    public void The_device_keeps_its_id()
    {
        var id = Platform.Device.Id;
        Assert.True(id.Length >= 8);
        Platform.UseProfile(folder.FullName);
        Assert.Equal(id, Platform.Device.Id);
        Platform.UseProfile(Path.Combine(folder.FullName, "other"));
        Assert.NotEqual(id, Platform.Device.Id);
    }

    /// <summary>
    /// The empty name is the invariant culture and counts as English. Chinese is divided by script,
    /// which has to be found from the region when the name has only that, as in zh-TW.
    /// </summary>
    [Theory]
    [InlineData("", "English")]
    [InlineData("en-GB", "English")]
    [InlineData("ko-KR", "Korean")]
    [InlineData("pt-BR", "Portuguese")]
    [InlineData("zh-CN", "ChineseSimplified")]
    [InlineData("zh-Hans", "ChineseSimplified")]
    [InlineData("zh-TW", "ChineseTraditional")]
    [InlineData("zh-Hant-HK", "ChineseTraditional")]
    public void The_system_language_is_one_word(string culture, string language) =>
        Assert.Equal(language, DeviceFacts.LanguageOf(new CultureInfo(culture)));

    /// <summary>
    /// A null means refused: Open returns false and the opener is never called. Accepted addresses
    /// arrive in normal form, with the blank as %20 and a slash after the bare host. On Unix a
    /// plain path like /usr/bin/true also parses as a file address, so the scheme has to be
    /// checked.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/a b", "https://example.org/a%20b")]
    [InlineData("http://example.org", "http://example.org/")]
    [InlineData("file:///usr/bin/true", null)]
    [InlineData("/usr/bin/true", null)]
    [InlineData("mailto:a@example.org", null)]
    [InlineData("example.org", null)]
    [InlineData("", null)]
    public void Only_web_addresses_open(string address, string? opened)
    {
        string? seen = null;
        Assert.Equal(opened != null, new Links(text => seen = text).Open(address));
        Assert.Equal(opened, seen);
    }

    [Fact]
    public void Reminders_appear_once_their_time_has_come()
    {
        var clock = new SetClock(new DateTime(2030, 1, 1));
        Platform.Clock = clock;
        var shown = new List<string>();
        Platform.Notifications = new Notifications((_, text) => shown.Add(text));
        Platform.Notifications.Post("", "soon", clock.UtcNow.AddSeconds(5));
        Platform.Notifications.Post("", "late", clock.UtcNow.AddSeconds(50));

        Platform.Step();
        Assert.Empty(shown);
        clock.Move(TimeSpan.FromSeconds(6));
        Platform.Step();
        // The second step at the same time must not show the reminder again.
        Platform.Step();
        Assert.Equal(["soon"], shown);

        Platform.Notifications.CancelAll();
        // The clock now stands at 66 s, past the 50 s of "late", which stays away only because it
        // was cancelled.
        clock.Move(TimeSpan.FromSeconds(60));
        Platform.Step();
        Assert.Equal(["soon"], shown);
    }

    [Fact]
    public void Shop_and_advert_answer_on_a_later_frame()
    {
        var answers = new List<string>();
        // The window answers at once, yes for "gems" and no for the rest, so any delay in the
        // answers comes from the store itself.
        var store = new PracticeStore { Window = (product, answer) => answer(product.Id == "gems") };
        var adverts = new HouseAdverts();
        // The store must know its products before a purchase; "unknown" is left out to get
        // ProductUnavailable.
        store.Open([new("gems", "1 €", 1, "EUR"), new("pack", "2 €", 2, "EUR")], _ => { });
        adverts.Load(ready => answers.Add($"film {ready}"));
        Platform.Step();

        foreach (var id in new[] { "gems", "pack", "unknown" })
            store.Buy(id, purchase => answers.Add(purchase.Product.Id), answers.Add);
        adverts.Show(end => answers.Add($"{end}"));
        // Purchases and advert have been asked for, but nothing may answer within the call. The
        // next step delivers the answers in the order of asking.
        Assert.Equal(["film False"], answers);
        Platform.Step();
        Assert.Equal(["film False", "gems", IStoreBilling.Cancelled, "ProductUnavailable", "Failed"], answers);
    }

    /// <summary>
    /// One request succeeds; the others fail by status, by time, by a port where nobody listens and
    /// by an address that can't be read. Failures end up in Error and don't throw here.
    /// </summary>
    [Fact]
    public void Web_requests_tell_success_from_every_kind_of_failure()
    {
        using var server = new TinyServer();
        var post = Platform.Web.Post(server.Address + "echo", [1, 2, 3], [new("Content-Type", "text/plain"), new("X-Kind", "test")]);
        var missing = Platform.Web.Get(server.Address + "missing");
        // The server never answers /slow, so only the limit of 200 ms can end this request.
        var slow = Platform.Web.Get(server.Address + "slow", TimeSpan.FromMilliseconds(200));
        var nobody = Platform.Web.Get("http://127.0.0.1:1/");
        var nonsense = Platform.Web.Get("not an address");
        var all = new Operation[] { post, missing, slow, nobody, nonsense };
        // The condition steps the platform on each try. If the requests aren't done in 20 s,
        // SpinUntil returns false and the test fails instead of hanging.
        Assert.True(SpinWait.SpinUntil(() => IsDoneAfterStep(all), TimeSpan.FromSeconds(20)));

        Assert.Null(post.Error);
        // The server echoes content type, X-Kind header and body length, so this one line proves
        // that all three arrived.
        Assert.Equal("text/plain test 3", post.Text);
        Assert.Equal("HTTP 404", missing.Error);
        Assert.Equal("out of time", slow.Error);
        Assert.NotNull(nobody.Error);
        Assert.NotNull(nonsense.Error);
    }

    static bool IsDoneAfterStep(Operation[] requests)
    {
        Platform.Step();
        return requests.All(request => request.IsDone);
    }

    /// <summary>
    /// Answers on the loopback address: /echo with 200, /slow not at all, anything else with 404.
    /// The constructor starts it, and Answer keeps itself going by asking for the next request.
    /// </summary>
    sealed class TinyServer : IDisposable
    {
        readonly HttpListener listener = new();

        public string Address { get; }

        public TinyServer()
        {
            // HttpListener needs a port number in its prefix. Port 0 lets the system pick a free
            // one, and the probe is closed before the listener takes it over.
            using (var probe = new TcpListener(IPAddress.Loopback, 0))
            {
                probe.Start();
                Address = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}/";
            }
            listener.Prefixes.Add(Address);
            listener.Start();
            listener.BeginGetContext(Answer, null);
        }

        public void Dispose() => listener.Abort();

        void Answer(IAsyncResult result)
        {
            // Abort also ends the waiting call and brings it here, where EndGetContext would
            // throw.
            if (!listener.IsListening)
                return;
            var context = listener.EndGetContext(result);
            // Waiting for the next request starts before this one is answered, so the requests
            // don't hold each other up.
            listener.BeginGetContext(Answer, null);
            var request = context.Request;
            // The response is left open on purpose; the client sees neither an answer nor a closed
            // connection.
            if (request.Url!.AbsolutePath == "/slow")
                return;
            context.Response.StatusCode = request.Url.AbsolutePath == "/echo" ? 200 : 404;
            using var body = new MemoryStream();
            request.InputStream.CopyTo(body);
            context.Response.Close(System.Text.Encoding.UTF8.GetBytes($"{request.ContentType} {request.Headers["X-Kind"]} {body.Length}"), false);
        }
    }
}
