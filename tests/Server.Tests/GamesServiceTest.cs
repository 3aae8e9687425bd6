/*
 * Runs two server processes in one temporary directory, each with its own profile folder and both
 * with the same games folder, and checks how accounts and progress are shared between them. The
 * constructor starts both pairs of server and client, and Dispose stops the servers before it
 * deletes the directory. LinkFirst is the usual first step: it turns the guest of the first
 * profile into the player Mara. Tests of an interrupted link stop the first server, change its
 * accounts.db and call Start again with the old device.
 */
using System.Text;
using Ostrelle.Files;
using Ostrelle.Protocol;
using Ostrelle.Server;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>Two profiles of one user, each with its server, and the games service that they share.</summary>
public sealed class GamesServiceTest : IDisposable
{
    const int Purchases = 20;
    const string Password = "herring-and-chips";

    readonly string folder = Directory.CreateTempSubdirectory("ostrelle-games-").FullName;
    readonly ServerProcess secondServer;
    readonly TestClient second;
    /// <summary>
    /// Tests that stop and restart the first profile replace both of these, and Dispose then ends
    /// the newer server.
    /// </summary>
    ServerProcess firstServer;
    TestClient first;

    public GamesServiceTest()
    {
        (firstServer, first) = Start("first");
        (secondServer, second) = Start("second");
    }

    string Games => Path.Combine(folder, "games");

    public void Dispose()
    {
        firstServer.Dispose();
        secondServer.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    (ServerProcess, TestClient) Start(string profile, string? device = null, string? member = null)
    {
        var server = new ServerProcess(Path.Combine(folder, profile), Games);
        var client = new TestClient(new Ports(server.File.FirstPort), server.File.Key);
        (client.Device, client.Member) = (device ?? client.Device, member);
        // Callers read Index right after Start, so the log-in belongs here. Without a member the
        // client is the guest of its device.
        client.LogIn();
        return (server, client);
    }

    static Json_4101 Mara(int isNew, string password = Password) => new() { name = "Mara", password = password, isNew = isNew };

    /// <summary>
    /// Returns the balance after the purchase, not the amount bought. The new signdata makes each
    /// call a payment of its own.
    /// </summary>
    static int Buy(TestClient client) =>
        client.Ask<Result_8001>(8001, new Json_8001 { productID = 1, tabID = 1, signdata = Guid.NewGuid().ToString("N") }).data.bucks;

    void LinkFirst()
    {
        var id = first.Ask<Result_4101>(4101, Mara(isNew: 1)).data.id;
        // Signed once and posted twice, because a repeat must carry the very same body to get the
        // same answer.
        var link = first.Sign(new Json_4024 { userid = id, socialType = 2 });
        var answer = first.Post(4024, link);
        Assert.Equal(answer, first.Post(4024, link));
        // The client still speaks as the guest here, and that guest has moved away. The Member and
        // Index set below make it the player.
        Assert.Equal(0, first.Code(4000));
        first.Member = id;
        first.Index = Json.Read<Result_4024>(answer).data.userindex;
    }

    [Fact]
    public async Task Progress_goes_with_the_player_and_counts_from_both_profiles_at_once()
    {
        first.Catch(fish: 1, weight: 0.8f);
        LinkFirst();
        second.Member = second.Ask<Result_4101>(4101, Mara(isNew: 0)).data.id;
        Assert.Equal(10, second.LogIn().totalExp);

        var start = Buy(first);
        // The difference of two balances is the worth of one purchase, and it holds only if the
        // second profile sees what the first one bought.
        var each = Buy(second) - start;
        await Task.WhenAll(new[] { first, second }.Select(client => Task.Run(() =>
        {
            for (var i = 0; i < Purchases; i++)
                Buy(client);
        })));
        // Counted after start: one purchase by the second client, 2 * 20 in parallel and the one
        // made here, 42 in all. An update lost between the servers would leave less.
        Assert.Equal(start + each * (2 * Purchases + 2), Buy(first));

        second.Catch(fish: 1, weight: 0.82f);
        first.Ask<Result_JsonBase>(4102, new Json_4102 { mark = "experience", value = first.LogIn().totalExp });
        var own = second.Ask<Result_4104>(4104, new Json_4104 { mark = "experience" }).data.list.Single(row => row.uIndex == second.Index);
        Assert.Equal(20, own.score);

        // a repeated report counts once
        var report = first.Sign(new Json_4102 { mark = "catches", value = 1, adds = 1 });
        Assert.Equal(first.Post(4102, report), first.Post(4102, report));
        Assert.Equal(1, first.Ask<Result_4103>(4103).data.marks.Single(mark => mark.name == "catches").value);

        // the profile that was linked begins anew
        (first.Member, first.Index) = (null, -1);
        Assert.Equal(0, first.LogIn().totalExp);
    }

    [Fact]
    public void Only_the_password_opens_an_account()
    {
        LinkFirst();
        // 2 is a wrong password, 3 a name already taken. The last password is turned down with 0
        // although the name is taken too.
        Assert.Equal(2, second.Code(4101, Mara(isNew: 0, "herring-and-ships")));
        Assert.Equal(3, second.Code(4101, Mara(isNew: 1)));
        Assert.Equal(0, second.Code(4101, Mara(isNew: 1, "short")));

        // neither its number nor a guessed id helps
        (second.Index, second.Member) = (first.Index, new string('0', 32));
        Assert.Equal(0, second.Code(4000));
        Assert.Equal(3, second.Code(4022, new Json_4022 { userid = second.Member, socialType = 2 }));

        foreach (var file in Directory.GetFiles(Games))
            Assert.Equal(-1, File.ReadAllBytes(file).AsSpan().IndexOf(Encoding.UTF8.GetBytes(Password)));
    }

    /// <summary>The service has stored the link, the guest's own server was stopped before it could.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_link_that_was_cut_short_leaves_the_progress_in_one_place(bool isPlayed)
    {
        first.Catch(fish: 1, weight: 0.8f);
        LinkFirst();
        firstServer.Dispose();
        using (var store = new AccountStore(Path.Combine(folder, "first", "accounts.db")))
        {
            var guest = store.FindByDevice(first.Device)!;
            (guest.HasMoved, guest.MovesTo) = (false, first.Member);
            store.Save(guest);
        }
        second.Member = first.Member;
        if (isPlayed)
        {
            second.LogIn();
            second.Catch(fish: 1, weight: 0.8f);
        }

        (firstServer, first) = Start("first", first.Device);
        // Unplayed, the progress stays with the guest: 10 and 0. Once the player has caught a
        // fish, the link is carried through: 0 and 10 + 10.
        Assert.Equal(isPlayed ? 0 : 10, first.LogIn().totalExp);
        Assert.Equal(isPlayed ? 20 : 0, second.LogIn().totalExp);
    }

    /// <summary>Killed at each step between a new account and its link. Then the game starts again, still signed in.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void Who_was_stopped_before_the_link_goes_on_as_the_new_player(bool isAnnounced, bool isStoredByTheService)
    {
        first.Catch(fish: 1, weight: 0.8f);
        var (device, guest) = (first.Device, first.Index);
        string id;
        // The three cases: account made but unknown to the guest's record, target noted there, and
        // link stored by the service as well.
        if (isStoredByTheService)
        {
            LinkFirst();
            id = first.Member!;
        }
        else
            id = first.Ask<Result_4101>(4101, Mara(isNew: 1)).data.id;
        firstServer.Dispose();
        using (var store = new AccountStore(Path.Combine(folder, "first", "accounts.db")))
        {
            var stopped = store.FindByDevice(device)!;
            (stopped.HasMoved, stopped.MovesTo) = (false, isAnnounced ? id : null);
            store.Save(stopped);
        }

        (firstServer, first) = Start("first", device, id);
        var player = first.LogIn();
        // The progress has arrived and guestindex names the guest it came from, though this test
        // sent no link request after the restart.
        Assert.Equal((10, guest), (player.totalExp, player.guestindex));
        first.Catch(fish: 1, weight: 0.8f);
        Assert.Equal(20, first.LogIn().totalExp);
        (first.Member, first.Index) = (null, guest);
        Assert.Equal(0, first.Code(4000));
        Assert.Equal(0, first.LogIn().totalExp);
    }

    [Fact]
    public async Task Others_play_on_while_passwords_are_checked()
    {
        LinkFirst();
        // ToArray runs the lazy query at once and just once, so four sign-ins are under way and
        // are awaited later as the same tasks.
        var signIns = Enumerable.Range(0, 4).Select(_ => second.Sign(Mara(isNew: 0))).Select(body => Task.Run(() => second.Post(4101, body))).ToArray();
        await Task.Delay(20, TestContext.Current.CancellationToken);
        for (var i = 0; i < 3; i++)
            second.Balance();
        // Holds only while checking the passwords takes longer than the pause and three balance
        // requests, which shows that these didn't have to queue.
        Assert.Contains(signIns, static signIn => !signIn.IsCompleted);
        await Task.WhenAll(signIns);
    }

    [Fact]
    public async Task Others_play_on_while_the_service_opens()
    {
        Task<string> signIn;
        using (FolderLock.TryTake(new(Games), "opening.lock"))
        {
            signIn = Task.Run(() => first.Post(4101, first.Sign(Mara(isNew: 1))));
            await Task.Delay(100, TestContext.Current.CancellationToken);
            first.Balance();
            Assert.False(signIn.IsCompleted);
        }
        // Awaited after the block, since the sign-in can't end before the lock taken above is
        // released.
        Assert.Equal(1, Json.Read<Result_4101>(await signIn).ret);
    }

    [Fact]
    public void Both_profiles_of_a_player_can_fish_at_once()
    {
        LinkFirst();
        second.Member = first.Member;
        second.LogIn();
        first.Cast();
        second.Cast();
        first.Land(fish: 1);
        second.Land(fish: 2);
        var caught = new[] { (first, 1), (second, 2) }.Select(hand =>
            hand.Item1.Ask<Result_6023>(6023, new Json_6023 { fishid = hand.Item2, fishwe = 0.5f }).data.album);
        Assert.Equal([1, 2], caught);
        // Sell returns the balance, so the later sale must build on the earlier one.
        Assert.True(first.Sell(fish: 1) < second.Sell(fish: 2));
    }

    [Fact]
    public void An_account_with_progress_keeps_it()
    {
        LinkFirst();
        var id = second.Ask<Result_4101>(4101, Mara(isNew: 0)).data.id;
        var index = second.Index;
        // The second client is still its guest here, so this tries to link another guest to an
        // account that has progress.
        Assert.Equal(2, second.Code(4024, new Json_4024 { userid = id, socialType = 2 }));
        Assert.Equal(index, second.LogIn().userindex);

        // nor does the next guest of the same profile take its place
        index = first.Index;
        (first.Member, first.Index) = (null, -1);
        first.LogIn();
        Assert.Equal(2, first.Code(4024, new Json_4024 { userid = id, socialType = 2 }));
        first.Member = id;
        Assert.Equal(index, first.LogIn().userindex);
    }
}
